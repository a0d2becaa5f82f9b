namespace Tembra.Games.Guided.Game505;

/// <summary>The right picture grows a little as its frame turns green.</summary>
public sealed class Override_GP_Game_505_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 0,
            GrowTime = 0.15,
            PointingTime = Wiggler.ShakeTime,
        };
}
