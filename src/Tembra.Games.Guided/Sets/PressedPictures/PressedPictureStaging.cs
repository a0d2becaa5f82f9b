namespace Tembra.Games.Guided.Sets.PressedPictures;

/// <summary>The signals of a <see cref="PressedPictureController"/>.</summary>
public static class PressedPictureStaging
{
    /// <summary>Every question runs on into the hand that shows how to answer, and then the game waits.</summary>
    public static void RunsOnAfterQuestions(this Stage stage, PressedPictureController game)
    {
        stage.RevealOptions = game.FadeInOptions;
        stage.PointsOutAfterHint(game.OptionWiggle);
        foreach (var round in stage.Rounds)
        {
            var waiting = round.Question.RunsOnInto = round.Section("how to answer", _ => game.PromptFinished);
            waiting.Speech.Signal(() => game.TutHandSwitch(true), "show the hand");
        }
    }
}
