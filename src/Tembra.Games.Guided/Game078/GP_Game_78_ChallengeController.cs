namespace Tembra.Games.Guided.Game078;

/// <summary>The card game, with its second option demonstrated.</summary>
public class GP_Game_78_ChallengeController : GuidedController
{
    protected static readonly PlayRules GPGame78Rules = PlayRules.Card with
    {
        DemoOption = 1,
        ShowsOnlyChallengeChild = true,
    };

    public override PlayRules PlayRules => GPGame78Rules;
}
