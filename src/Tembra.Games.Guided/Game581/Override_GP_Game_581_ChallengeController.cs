namespace Tembra.Games.Guided.Game581;

/// <summary>
/// The timeline reveals the framed options and chooses which one rocks. The avatar only turns to a right answer.
/// </summary>
public sealed class Override_GP_Game_581_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 1,
            PointingTime = Wiggler.ShakeTime,
            WiggleTime = Wiggler.ShakeTime,
        };
}
