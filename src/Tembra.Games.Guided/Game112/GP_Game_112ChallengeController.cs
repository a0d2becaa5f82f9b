namespace Tembra.Games.Guided.Game112;

/// <summary>
/// A right option flies to its place with a sparkle, and goes there by itself after three wrong drops.
/// </summary>
public sealed class GP_Game_112ChallengeController : GuidedDragController
{
    public override PlayRules PlayRules { get; } = PlayRules.GuidedDrag with { DemonstrationLands = true };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    protected override void ReactToWrongAnswer() { }

    protected override double WrongDropTime(Answer answer) => answer.Option.targetObjData[0].targetObjIntTime;

    protected override void CarryToTarget(Answer answer)
    {
        if (IsDemonstrating)
            Land(answer);
        else
            FlyToPlace(
                answer.Option,
                place =>
                {
                    SparkleAt(place.Position);
                    Land(answer);
                }
            );
    }

    protected override Task ShowAnswer()
    {
        var right = Options.First(option => option.IsCorrect);
        var (tool, home) = (right.interactionObject, right.interactionObject.Position);
        FlyToPlace(right, place => (place.Active, tool.Active, tool.Position) = (true, false, home));
        return WaitForSecondAsync(FadeSpeed);
    }

    /// <summary>What hangs on the board stays there, whoever has hung it.</summary>
    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    private static void FlyToPlace(OptionDataContainer option, Action<SceneObject> arrived)
    {
        var place = option.targetObjData[0].spriteObject!;
        TransformAnimation.Fly(option.interactionObject, place.Position, withScaling: false, _ => arrived(place));
    }
}
