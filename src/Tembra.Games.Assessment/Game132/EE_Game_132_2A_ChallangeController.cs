namespace Tembra.Games.Assessment.Game132;

/// <summary>
/// Each letter sits on leaves. They swell under the right one and rustle under any other, while it keeps its size.
/// </summary>
public sealed class EE_Game_132_2A_ChallangeController : CheckUpController
{
    public const string Leaves = "Leaves";

    private const double SwellTime = 1.1;
    private const float SwollenSize = 1.1f;
    private const float SparkSize = 0.7f;

    public required SceneObject spark;

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    protected override void OnCorrect(Answer answer)
    {
        StartRoutine(() => ScaleLeave(answer.Object.Parent!.Child(Leaves)!));
        (spark.Position, spark.Scale, spark.Active) = (answer.Object.Position, new Vector2(SparkSize), true);
    }

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object.Parent);

    private static async Task ScaleLeave(SceneObject leaves)
    {
        var rest = leaves.Scale;
        leaves.Scale = new Vector2(SwollenSize);
        await Wait.Seconds(SwellTime);
        leaves.Scale = rest;
    }
}
