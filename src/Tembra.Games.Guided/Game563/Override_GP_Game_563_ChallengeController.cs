namespace Tembra.Games.Guided.Game563;

/// <summary>The right picture keeps its size: only its frame turns green.</summary>
public sealed class Override_GP_Game_563_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 1,
            WiggleTime = Wiggler.ShakeTime,
        };
}
