namespace Tembra.Games.Challenge.Sets.Penguins;

public static class ParadeStaging
{
    private const double EntryTime = 2.2;
    private const double ExitTime = 1;

    /// <summary>
    /// The penguins come into view, wait while the story is told, and set out once the first question has been asked.
    /// </summary>
    public static void WaitForStory(this Stage stage, PenguinController game)
    {
        stage.Intro.Before.Signal(() => game.After(EntryTime, () => game.IsMoving = false), "the penguins come in");
        stage.Rounds[0].Question.After.Signal(() => game.IsMoving = true, "the penguins set out");
    }

    /// <summary>
    /// Writes a question that lasts for as long as the penguins walk, and returns the praise that follows a right one.
    /// </summary>
    /// <param name="clearing">How far to either side a penguin can well be tapped.</param>
    public static Section WalksBy(this StagedRound round, PenguinController game, double seconds, float clearing)
    {
        var found = round.Section("found", flow => flow.QuestionFinished);
        found.Speech.Say(Patter.Praise(round.Number) + round.Lesson.Explanation);
        foreach (var wrong in round.Options.Where(option => !option.IsRight))
            found.Before.Fade(wrong.Object, 0);
        found.After.Signal(() => game.IsMoving = true, "the penguins dash off").Wait(ExitTime);
        // The first ones wait until the question has been asked; the others are on their way meanwhile.
        (round.Number == 1 ? round.Question.After : round.Question.Before).Signal(game.AcceptOptionInput);
        round.Question.After.Wait(seconds);
        game.PraiseTimes[round.Number] = found.Start;
        round.TapsItsAnswer(turn =>
            turn with
            {
                When = () =>
                    StaticGameValues.CanClickGameOptions
                    && !game.challengeCompleted
                    && round.Options.All(option => Math.Abs(option.Object.Position.X) < clearing),
            }
        );
        return found;
    }
}
