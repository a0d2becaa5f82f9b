namespace Tembra.Games.Guided.Game588;

/// <summary>
/// The child plays the first challenge too. Options rock by their parents, the hint is whichever is right, and the
/// avatar does not turn away from a mistake.
/// </summary>
public sealed class Override_GP_Game_588_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintMoments = HintMoments.AfterQuestion,
            FullMarks = FullMarks.AtEnd,
        };

    public void WiggleOptionByTimeLine(SceneObject option)
    {
        StopInfiniteWiggle();
        Wiggles.Shake(option);
    }

    protected override void ReactToWrongAnswer() { }

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
