/*
 * Copies each round's reminder starts into its challenge data and ties the round's signals to the
 * controller. The reminder lists are read by round index, so each must reach as far as the rounds
 * do.
 */
namespace Tembra.Games.Drawing.Painting.Hints;

public static class LetterHintStaging
{
    /// <summary>Gives a game with a letter helper its times, and opens and clears its canvas in each round.</summary>
    public static void WriteLetterRounds(
        this Stage stage,
        LetterHintController game,
        Reminders reminders,
        SceneObject helper
    )
    {
        foreach (var round in stage.Rounds)
        {
            var (times, hint) = (round.Data.challangeData, reminders.Hints[round.Index]);
            // PromptTime in LetterHintController takes this value once something is drawn and the
            // auto-complete value until then, hence press here and draw below.
            times.challangeSkiptTime = reminders.ToPress[round.Index].Start;
            times.challangeAutoCompleteTime = reminders.ToDraw[round.Index].Start;
            times.challengeSpecialAnimTime = hint.Start;
            hint.Before.Play(helper, Motions.Hop);
            round.Question.Before.Signal(game.EnableBrushInputOnCanvas).Signal(game.CheckForGreenButton);
            round.Correct.After.Signal(() => game.drawingGameManager.ClearCanvasAndBlockInput(), "clear the canvas");
        }
        stage.Intro.After.Signal(() => game.ChangeMouthSprite(1), "keep the hands still");
    }
}
