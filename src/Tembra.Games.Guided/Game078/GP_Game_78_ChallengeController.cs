namespace Tembra.Games.Guided.Game078;

/// <summary>The card game, with its second option demonstrated.</summary>
public class GP_Game_78_ChallengeController : GuidedCardController
{
    public override int? FixedDemoOption => 1;
    protected override bool ShowsOnlyChallengeChild => true;
}
