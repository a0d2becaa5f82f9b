/*
 * Gives rounds with several right answers a follow-up question, which the controller jumps to
 * after the first right tap.
 */
namespace Tembra.Games.Challenge.Sets.TwoAnswers;

public static class TwoAnswerStaging
{
    private static readonly Line FindTheOther = new("Yes! Now find the other one.", "¡Sí! Busca uno más.");

    /// <summary>Writes the second question of every round that has two right answers.</summary>
    public static void AsksForSecondAnswers(this Stage stage, TwoAnswerController game)
    {
        foreach (var round in stage.Rounds.Where(round => round.Lesson.Right.Count > 1))
        {
            var second = round.Section("second question", flow => flow.QuestionFinished);
            second.Speech.Say(FindTheOther);
            // The controller drops this flag at the first right tap, so every such question has to
            // set it again.
            round.Question.Before.Signal(game.EnableVarr);
            // Either right option may be found first, so each carries the same jump time.
            foreach (var option in round.Options.Where(option => option.IsRight))
                option.Data.overrideQuestionTimeOnTimeline = second.Start;
        }
    }
}
