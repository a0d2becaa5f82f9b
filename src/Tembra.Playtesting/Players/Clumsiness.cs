using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// What a child does who knows the answers and not how to give them: it only taps the first thing that is to be
/// carried, and pulls at the first that is to be tapped, until the game speaks. A tap on what is to be carried must not
/// be judged.
/// </summary>
internal sealed class Clumsiness
{
    private const double BetweenTries = 2.5;
    private const double UntilHelped = 20;
    private const float Pull = 300;

    private readonly Playtester tester;
    private readonly HashSet<bool> tried = [];
    private readonly List<string> faults = [];
    private bool isHelped;

    public Clumsiness(Playtester tester)
    {
        this.tester = tester;
        AudioMixer.Current.Started += (_, clip) => isHelped |= clip is VoiceClip;
    }

    public IReadOnlyList<string> Faults => faults;

    /// <summary>Some things answer as they are let go, wherever that is.</summary>
    public bool HasAnswered { get; private set; }

    private TestHost Host => tester.Host;

    /// <summary>Whether the child did something else than its turn, which is then looked at afresh.</summary>
    public bool Fumbles(Turn turn)
    {
        var (move, isCarried) = (turn.Right, turn.Right.Way is not null);
        if (turn.Wrong is null || move.Brush is not null || tester.IsEnding || !tried.Add(isCarried))
            return false;

        var deed = $"{(isCarried ? "taps" : "pulls at")} {move.Thing.Name} in challenge {tester.Course.ChallengeId}";
        var (answers, end) = (tester.Record.queAnsData.Count, Clock.RealTime + UntilHelped);
        (isHelped, HasAnswered) = (false, false);
        while (!isHelped && !HasAnswered && tester.OpenTurn == turn)
        {
            if (Clock.RealTime > end)
            {
                faults.Add($"leaves a child alone who {deed}");
                break;
            }
            var grip = Camera.WorldToStage(move.Grip, move.Thing.ScreenSpace);
            if (isCarried)
                Host.TapAt(grip);
            else
                Host.Drag(grip, grip with { X = grip.X + (grip.X < Screen.Width / 2 ? Pull : -Pull) });
            Host.Run(BetweenTries);
            HasAnswered = tester.Record.queAnsData.Count > answers;
        }
        if (HasAnswered && isCarried)
            faults.Add($"judges a child who {deed}");
        return true;
    }
}
