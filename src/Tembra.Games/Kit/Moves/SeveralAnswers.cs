namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Where a check-up asks for several answers, each is marked only once the finger rests, and the host has asked. Whoever
/// has gone along all of them has only read them. Whoever has read on from the first to one of the next means that one.
/// Else the last ones count.
/// </summary>
internal sealed class SeveralAnswers(Stage stage) : Component
{
    private readonly List<InteractionManager> touched = [];

    /// <summary>In this round.</summary>
    private readonly HashSet<InteractionManager> given = [];

    /// <summary>What was touched just as it was named, before the question had been heard to its end.</summary>
    private readonly HashSet<InteractionManager> named = [];

    /// <summary>What she may as well have put aside.</summary>
    private readonly HashSet<InteractionManager> vague = [];

    private double touchedAt;
    private StagedRound? round;

    /// <summary>What was touched is given, one after the other.</summary>
    private bool isDecided;

    /// <summary>The question has been heard to its end.</summary>
    public bool IsAsked { get; private set; }

    public bool IsUndecided => touched.Count > 0;

    public int Given => given.Count;

    private bool HasReadAll => touched.Count + Given == round?.Options.Count && !touched.Exists(vague.Contains);

    private double Patience =>
        touched is [.., var last] && vague.Contains(last) ? CountedAnswers.LongestPause : CountedAnswers.Pause;

    private bool HasReadOn =>
        touched
            .Select(answer => answer.Owner)
            .SequenceEqual(round!.Options.Take(touched.Count).Select(option => option.Object));

    public static bool AreWanted(StagedRound? round) => round?.Lesson is { IsInOrder: false, Right.Count: > 1 };

    public bool IsGiven(InteractionManager answer) => given.Contains(answer);

    public void Touch(InteractionManager answer, bool isVague = false)
    {
        PointedAt.Answer();
        // Who pulls at it again means it.
        if (!isVague || !vague.Add(answer))
            vague.Remove(answer);
        if (IsGiven(answer))
            return;
        // Who has read them all, and goes back to one, begins to choose.
        if (HasReadAll && touched[^1] != answer)
            touched.Clear();
        touched.Remove(answer);
        touched.Add(answer);
        (touchedAt, isDecided) = (Clock.Time, false);
    }

    /// <summary>She may only read along, unless these are just the right ones.</summary>
    public void Follow(InteractionManager answer) => named.Add(answer);

    /// <summary>She may still touch others.</summary>
    public void Wait() => touchedAt = Clock.Time;

    /// <summary>What she has touched was none.</summary>
    public void Forget() => touched.Clear();

    protected override void OnUpdate()
    {
        if (stage.CurrentRound is var current && current != round)
        {
            (round, IsAsked) = (current, false);
            touched.Clear();
            given.Clear();
            named.Clear();
        }
        if (!IsAsked && stage.Course.AwaitsAnswer)
        {
            IsAsked = true;
            if (IsRight([.. named.Union(touched)]))
                touched.AddRange(named.Except(touched).ToList());
            // Nobody is wrong who has not heard the question to its end.
            if (HasReadAll)
                touched.Clear();
            touched.RemoveAll(answer =>
                round?.Options.Find(option => option.Object == answer.Owner) is { IsRight: false }
            );
        }
        if (stage.Course.IsChallengeOver || (!IsAsked && Clock.Time - touchedAt > EarlyAnswer.LastWords))
            touched.Clear();
        if (!isDecided && Clock.Time - touchedAt > Patience)
        {
            isDecided = true;
            var wanted = round?.Lesson.Right.Count - Given;
            // Of the last one, there is no doubt.
            if (touched.Count > wanted)
                touched.RemoveRange(
                    0,
                    touched.Count
                        - (
                            wanted == 1 ? 1
                            : HasReadAll ? 0
                            : HasReadOn ? 1
                            : wanted.Value
                        )
                );
        }
        if (!isDecided || touched is not [{ AwaitsTap: true } next, ..])
            return;
        touched.RemoveAt(0);
        given.Add(next);
        next.Tap();
    }

    private bool IsRight(List<InteractionManager> answers) =>
        answers.Count == round?.Lesson.Right.Count
        && answers.TrueForAll(answer =>
            round.Options.Exists(option => option.IsRight && option.Object == answer.Owner)
        );
}
