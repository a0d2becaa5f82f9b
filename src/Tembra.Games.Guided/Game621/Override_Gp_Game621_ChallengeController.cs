namespace Tembra.Games.Guided.Game621;

/// <summary>
/// A number word stands over cards of figures. The right card turns green and swells with its figure.
/// </summary>
public sealed class Override_Gp_Game621_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintMoments = HintMoments.AfterQuestion,
            FullMarks = FullMarks.AtEnd,
            HintTime = 0.8,
            GrowTime = 0.45,
        };

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
