namespace Tembra.Games.Guided.Game437;

/// <summary>A card game in which every wrong card wiggles, and a card shows only the current challenge's child.</summary>
public class GP_Game_437_ChallengeController : GuidedCardController
{
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;
    protected override bool ShowsOnlyChallengeChild => true;
}
