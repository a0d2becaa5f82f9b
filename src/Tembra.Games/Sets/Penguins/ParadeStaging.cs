namespace Tembra.Games.Sets.Penguins;

public static class ParadeStaging
{
    private const double EntryTime = 2.2;
    private const double ExitTime = 1;

    /// <summary>What is touched of a penguin from here on, just before its middle, is never meant for the one ahead.</summary>
    private const float Front = -0.3f;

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
        AllowForLateFingers(round);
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

    /// <summary>
    /// A finger comes down half a second after it has set out, and the right penguin has gone on by then. So what it leaves
    /// behind still belongs to it, though the next one may be there.
    /// </summary>
    private static void AllowForLateFingers(StagedRound round)
    {
        var targets = round.Options.ConvertAll(penguin => penguin.Object.Require<BoxCollider>());
        var (min, max) = targets[0].LocalBounds;
        var apart = targets[1].Owner.Position.X - targets[0].Owner.Position.X;
        round.Prepare(() =>
        {
            foreach (var (place, target) in targets.Index())
            {
                var followsRight = place > 0 && round.Options[place - 1].IsRight;
                var area = new Bounds(
                    min with
                    {
                        X = followsRight ? Front : min.X,
                    },
                    max with
                    {
                        X = round.Options[place].IsRight ? apart + Front : max.X,
                    }
                );
                (target.Size, target.Offset) = (area.Size, area.Center);
            }
        });
    }
}
