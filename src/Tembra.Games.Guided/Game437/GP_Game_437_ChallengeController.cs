namespace Tembra.Games.Guided.Game437;

/// <summary>
/// A card game in which every wrong card wiggles, and a card shows only the current challenge's child.
/// </summary>
public sealed class GP_Game_437_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            WrongWiggle = WiggleMoment.AfterScore,
            ShowsOnlyChallengeChild = true,
        };
}
