using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// What a child does who knows no answer: she taps any, or carries it anywhere, in one round quickly and in another
/// slowly, with a finger or with Enter, until the round is over. A plain tap on a wrong answer has to be judged at once,
/// and as wrong. So she is right as often as chance has it.
/// </summary>
internal sealed class Guesses(Playtester tester, AnswerKey key, int seed)
{
    private const double Quick = 0.4;

    /// <summary>Longer than somebody rests who counts.</summary>
    private const double Slow = 1.6;
    private const double AtOnce = 0.5;

    /// <summary>For so long she waits for what comes next, before she does again what she has done already.</summary>
    private const double Patience = 4;
    private const double LongestRound = 900;

    private readonly Hands hands = new(tester.Host);
    private readonly Random chance = new(seed);
    private readonly List<string> faults = [];

    /// <summary>How often in this round she has taken up each thing, and brought something to each place.</summary>
    private readonly Dictionary<object, int> tried = [];
    private int round;
    private double roundBegan;
    private double pause;
    private bool usesKeys;
    private int next;
    private double lastMove;

    /// <summary>The answer that she has tapped and that is still to be judged.</summary>
    private Tapped? tapped;

    public IReadOnlyList<string> Faults => faults;

    private TestHost Host => tester.Host;
    private List<EventNameValues> Answers => tester.Record.queAnsData;
    private static bool MayBeCounting => World.Find<CountedAnswers>() is { IsUndecided: true };

    /// <summary>One touch, and the pause after it.</summary>
    public void Touch()
    {
        if (tester.Course.ChallengeId != round)
            BeginRound();
        if (Clock.RealTime - roundBegan > LongestRound)
            throw tester.Failure("keeps a child who guesses for ever");
        var move = round >= key.FirstTurn ? NextMove() : null;
        if (move is not null)
            Make(move);
        // To carry something takes long enough.
        var rest = move is { Way: null } ? pause : Quick;
        for (var end = Clock.RealTime + rest; Clock.RealTime < end && !tester.IsOver; )
        {
            Host.Step();
            Look();
        }
    }

    private void BeginRound()
    {
        (round, roundBegan, next) = (tester.Course.ChallengeId, Clock.RealTime, 0);
        (pause, usesKeys) = (chance.Next(2) == 0 ? Quick : Slow, chance.Next(4) == 0);
        tried.Clear();
    }

    /// <summary>
    /// How far the round has come is not known after a guess, so its turns are taken one after another, again and again.
    /// </summary>
    private Move? NextMove()
    {
        var turns = tester.TurnsOfRound;
        var reach = Clock.RealTime - lastMove > Patience ? turns.Count : Math.Min(1, turns.Count);
        for (var ahead = 0; ahead < reach; ahead++)
        {
            var turn = turns[(next + ahead) % turns.Count];
            // Who is asked for a tap does not wait until the host has finished.
            var isOpen = tester.IsOpen(turn) || turn is { When: null, Wrong.Way: null };
            if (!isOpen || turn.IsMade?.Invoke() == true || Guess(turn) is not { } move)
                continue;
            (next, lastMove) = (next + ahead + 1, Clock.RealTime);
            return move;
        }
        return null;
    }

    /// <summary>Any answer in place of the right one. What is no answer, such as a button, is used as it should be.</summary>
    private Move? Guess(Turn turn)
    {
        var isCarried = turn.Right.Way is not null;
        if (turn.Wrong is null && !(isCarried && IsAnswer(turn.Right)))
            return Fingers.CanReach(turn.Right) ? turn.Right : null;
        var moves = tester
            .TurnsOfRound.SelectMany(other => new[] { other.Right, other.Wrong })
            .OfType<Move>()
            .Where(move => move.Way is not null == isCarried)
            .Where(move => move == turn.Right || move == turn.Wrong || IsAnswer(move))
            .ToList();
        var things = moves.Concat(isCarried ? [] : tester.Course.Answers.Select(Move.Tap)).Where(Fingers.CanReach);
        if (LeastTried(things, move => move.Thing) is not { } thing)
            return null;
        return isCarried ? thing with { Way = LeastTried(moves, PlaceOf)!.Way } : thing;

        static object PlaceOf(Move move) => Vector2.Round(10 * move.Way!()[^1]);
    }

    private bool IsAnswer(Move move) => tester.Course.Answers.Contains(move.Thing);

    private Move? LeastTried(IEnumerable<Move> moves, Func<Move, object> aspect)
    {
        var choices = moves.DistinctBy(aspect).ToLookup(move => tried.GetValueOrDefault(aspect(move)));
        if (choices.MinBy(group => group.Key)?.ToList() is not { } least)
            return null;
        var chosen = least[chance.Next(least.Count)];
        tried[aspect(chosen)] = tried.GetValueOrDefault(aspect(chosen)) + 1;
        return chosen;
    }

    private void Make(Move move)
    {
        if (tapped is null && tester.Course.AwaitsAnswer && !MayBeCounting && PlainAnswer(move.Thing) is { } answer)
            tapped = new(answer, Answers.Count, Clock.RealTime);
        if (usesKeys && move.Way is null)
            Hands.TakeByKey(Host, move.Thing);
        else
            hands.Perform(move);
        Look();
    }

    /// <summary>An answer by itself: not marked first and then handed in, nor one of several steps.</summary>
    private OptionDataContainer? PlainAnswer(SceneObject thing) =>
        tester.Course is ChallengeController { QuestionId: > 0 } game
        && tester.TurnsOfRound
            is [{ Right.Way: null, Wrong.Way: null, HandIn: null, WrongIsRecorded: true, When: null }]
            ? game.Options.FirstOrDefault(option => option.interactionObject == thing && !option.tappedOnce)
            : null;

    private void Look()
    {
        if (tapped is not { } answer)
            return;
        var isJudged = Answers.Count > answer.Before;
        if (!isJudged && (Clock.RealTime - answer.At < AtOnce || MayBeCounting))
            return;
        tapped = null;
        if (answer.Option.IsCorrect)
            return;
        if (isJudged ? Answers[answer.Before].Values[0] == ChallengeRecorder.Right : tester.Course.AwaitsAnswer)
            faults.Add(
                $"{(isJudged ? "takes for right" : "does not judge")} {answer.Option.interactionObject.Name} in challenge {round}"
            );
    }

    private sealed record Tapped(OptionDataContainer Option, int Before, double At);
}
