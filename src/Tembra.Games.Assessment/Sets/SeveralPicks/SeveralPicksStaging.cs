/*
 * Rewrites each round's turns so that a right pick is paired with a wrong one as its alternative.
 */
namespace Tembra.Games.Assessment.Sets.SeveralPicks;

public static class SeveralPicksStaging
{
    /// <summary>Gives every round a turn for each right option, which a wrong pick uses up just as well.</summary>
    public static void TakesSeveralPicks(this Stage stage)
    {
        stage.HowToPlay = Line.Empty;
        stage.Rounds[0].Question.Before.Say(new Line("Tap two answers.", "Toca dos respuestas."));
        foreach (var round in stage.Rounds)
        {
            // Zip stops at the shorter list, so a turn without a wrong option to pair with is
            // dropped.
            var wrong = round.Options.Where(option => !option.IsRight);
            var turns = round
                .Turns.Zip(
                    wrong,
                    (turn, option) => turn with { Wrong = Move.Tap(option.Object), WrongEndsIt = true, When = IsOpen }
                )
                .ToList();
            // ToList above has already read the old turns; a lazy query would find them cleared.
            round.Turns.Clear();
            round.Turns.AddRange(turns);
        }

        bool IsOpen() => StaticGameValues.CanClickGameOptions && stage.Game.timeLineControllerInstance.isTimelinePaused;
    }
}
