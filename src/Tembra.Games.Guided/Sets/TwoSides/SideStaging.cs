namespace Tembra.Games.Guided.Sets.TwoSides;

public static class SideStaging
{
    /// <summary>Tells the two cards which side they are on, and has each prompt point them out.</summary>
    public static void TakesSides(this Stage stage, GuidedController game, Action<int> wiggle)
    {
        foreach (var round in stage.Rounds)
            round.Options[1].Data.optionId = 1;
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(wiggle);
    }
}
