/*
 * Plays mistakes and repeated moves into a game that a Playtester is running, and collects what
 * the game did wrong in response. Misplays is asked about a turn and may act in its place, in
 * which case it returns true; Repeat does a right move a second time. Both work through Hands and
 * let time pass through the host, so the round may change or the game end during any wait. That is
 * why the state is checked again after waiting.
 */
namespace Tembra.Testing.App.Playtesting;

/// <summary>
/// What a hasty child does beside the right moves: it repeats each of them at once, in its first round it errs just
/// before a prompt ends and then answers rightly, and in its second it errs until the game moves on.
/// </summary>
internal sealed class Haste(Playtester tester, AnswerKey key, Hands hands)
{
    private const double BetweenTaps = 0.2;
    private const double BeforePromptEnds = 0.3;
    private const double UntilPrompt = 20;
    private const double UntilMovedOn = 60;
    private const double LookTime = 0.6;
    private const int MostMistakes = 6;

    private readonly List<string> surprises = [];
    /// <summary>
    /// This flag and the next are set before the child acts, so each kind of misplay is tried at
    /// most once, even if it comes to nothing.
    /// </summary>
    private bool hasAnsweredTwice;
    private bool hasGivenUp;

    public IReadOnlyList<string> Surprises => surprises;

    private TestHost Host => tester.Host;
    private int Round => tester.Course.ChallengeId;
    private static bool IsCheckUp => World.Find<GameController>()?.gameData.IsCheckUp == true;
    /// <summary>
    /// An answer record whose first value is empty counts as unanswered.
    /// </summary>
    private int Unanswered => tester.Record.queAnsData.Count(answer => answer.Values[0] == "");

    /// <summary>Whether the child did something else than its turn, which is then looked at afresh.</summary>
    public bool Misplays(Turn turn)
    {
        // Erring needs a wrong move that doesn't end the turn, and a challenge that is under way
        // outside a check-up.
        if (turn is not { Wrong: { } wrong, WrongEndsIt: false } || tester.IsEnding || Round == 0 || IsCheckUp)
            return false;
        // In the first round the child waits for the last turn, as the right move that follows the
        // mistake should complete the answer.
        var isLast = tester.TurnsOfRound[^1] == turn;
        if (Round == key.FirstTurn && isLast && !hasAnsweredTwice)
        {
            hasAnsweredTwice = true;
            AnswerTwiceAsPromptEnds(wrong, turn.Right);
            return true;
        }
        if (Round <= key.FirstTurn || hasGivenUp)
            return false;
        hasGivenUp = true;
        ErrUntilMovedOn(turn);
        return true;
    }

    public void Repeat(Turn turn, Turn? next)
    {
        // If the next turn uses the same thing, a repeated move would already play that turn.
        if (tester.IsOver || !turn.Right.Thing.IsAlive() || next?.Right.Thing == turn.Right.Thing)
            return;
        Host.Run(BetweenTaps);
        if (!tester.IsOver && turn.Right.Thing.IsAlive())
            hands.Perform(turn.Right);
    }

    private void AnswerTwiceAsPromptEnds(Move wrong, Move right)
    {
        var round = Round;
        var timeline = World.Find<TimeLineManager>()!.playableDirector;
        // While no prompt is playing, EndOfPrompt is null and the comparison is false, so the wait
        // goes on. With a prompt ending at 12, it stops once the time is past 11.7.
        if (!Await(() => EndOfPrompt(timeline) - timeline.Time < BeforePromptEnds, UntilPrompt))
            return;
        hands.Perform(wrong);
        Host.Run(BetweenTaps);
        // The mistake may already have moved the game on, and the right move would then land in
        // another round.
        if (!tester.IsOver && Round == round)
            hands.Perform(right);
    }

    /// <summary>
    /// Takes the nearest signal ahead and gives its time if it ends a prompt; any other signal, or
    /// a stopped timeline, gives null.
    /// </summary>
    private static double? EndOfPrompt(TimelinePlayer timeline)
    {
        var next = timeline
            .Tracks.OfType<SignalTrack>()
            .SelectMany(track => track.Signals)
            .Where(signal => signal.Time > timeline.Time)
            .MinBy(signal => signal.Time);
        return timeline.IsPlaying && next?.Name.EndsWith(nameof(ChallengeFlow.PromptFinished)) == true
            ? next.Time
            : null;
    }

    private void ErrUntilMovedOn(Turn turn)
    {
        var (round, unanswered) = (Round, Unanswered);
        for (var mistakes = 0; mistakes < MostMistakes && IsStillAsked(); mistakes++)
        {
            // The wait also ends when the question is no longer asked, so that is checked again
            // before the next mistake.
            if (!Await(() => !IsStillAsked() || tester.IsOpen(turn)) || !IsStillAsked())
                break;
            Host.Run(LookTime);
            hands.Perform(turn.Wrong!);
            if (turn.HandIn is { } handIn && Await(() => !IsStillAsked() || tester.IsOpen(turn)) && IsStillAsked())
                hands.Perform(handIn);
            Host.Run(LookTime);
        }
        // Leaving the round is expected, and so is one more unanswered record. Going from 2 to 3
        // passes, while 2 to 4 is reported as 2 times.
        if (!Await(() => tester.IsOver || tester.IsEnding || Round != round))
            surprises.Add($"never moved a stuck child on from challenge {round}");
        else if (tester.IsOver && !tester.IsEnding)
            surprises.Add($"was left while a child was stuck in challenge {round}");
        else if (Unanswered - unanswered is > 1 and var times)
            surprises.Add($"recorded the question that was given up {times} times as unanswered");

        bool IsStillAsked() => !tester.IsOver && !tester.IsEnding && Round == round && !tester.Course.IsChallengeOver;
    }

    /// <summary>
    /// Steps the host until the condition holds, the time is up or the game is over. The condition
    /// is evaluated once more at the end, so the result tells whether it holds now, not why the
    /// wait stopped.
    /// </summary>
    private bool Await(Func<bool> condition, double within = UntilMovedOn)
    {
        var deadline = Clock.RealTime + within;
        while (!condition() && Clock.RealTime < deadline && !tester.IsOver)
            Host.Step();
        return condition();
    }
}
