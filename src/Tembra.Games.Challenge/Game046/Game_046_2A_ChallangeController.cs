namespace Tembra.Games.Challenge.Game046;

/// <summary>
/// A right letter's leaf swells under it, and a wrong one shakes. No letter grows: its size is what tells it from its
/// capital.
/// </summary>
public sealed class Game_046_2A_ChallangeController : ChallengeTapController
{
    private const double PopTime = 1.1;
    private const double FadeTime = 0.3;
    private const float SparkSize = 0.7f;

    public required SceneObject spark;

    /// <summary>By option.</summary>
    public required SceneObject[] leaves;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    /// <summary>The letter that was tapped last.</summary>
    private SceneObject isSelectedLatter => OptionObject(ansId);
    private SceneObject leavesGameObject => leaves[ansId];

    public void FadeOutCorrectAns() => FadeEach([isSelectedLatter, leavesGameObject], 0, FadeTime);

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override void OnCorrect(Answer answer)
    {
        StartRoutine(() => ScaleLeave(leavesGameObject));
        (spark.Position, spark.Scale, spark.Active) = (isSelectedLatter.Position, new Vector2(SparkSize), true);
    }

    private async Task ScaleLeave(SceneObject latter)
    {
        var resting = latter.Scale;
        latter.Scale = new Vector2(Grown);
        await Delay(PopTime);
        latter.Scale = resting;
    }
}
