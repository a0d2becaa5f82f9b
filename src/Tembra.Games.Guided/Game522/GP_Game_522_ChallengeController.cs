namespace Tembra.Games.Guided.Game522;

/// <summary>
/// Each option holds a picture for every challenge, and a green frame that a right tap shows. Nothing hints.
/// </summary>
public sealed class GP_Game_522_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            Cheer = Cheer.Reward | Cheer.Mark,
            SkipFadeTime = 0.75,
            ShowsOnlyChallengeChild = true,
            GrowTime = 0,
        };
}
