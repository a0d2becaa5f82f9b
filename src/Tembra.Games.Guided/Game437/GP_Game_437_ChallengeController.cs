namespace Tembra.Games.Guided.Game437;

/// <summary>A card game in which every wrong card wiggles, and a card shows only the current challenge's child.</summary>
public class GP_Game_437_ChallengeController : GuidedController
{
    protected static readonly PlayRules GPGame437Rules = PlayRules.Card with
    {
        WrongWiggle = WiggleMoment.AfterScore,
        ShowsOnlyChallengeChild = true,
    };

    public override PlayRules PlayRules => GPGame437Rules;
}
