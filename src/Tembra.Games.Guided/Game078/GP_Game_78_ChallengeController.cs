namespace Tembra.Games.Guided.Game078;

/// <summary>The card game, with its second option demonstrated.</summary>
public sealed class GP_Game_78_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            DemoOption = 1,
            ShowsOnlyChallengeChild = true,
        };
}
