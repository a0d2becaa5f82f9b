namespace Tembra.Games.Guided.Game170;

/// <summary>The card game just as it comes.</summary>
public sealed class GP_Game_170_ChallengeController : GuidedCardController
{
    protected override bool ShowsOnlyChallengeChild => true;
}
