namespace Tembra.Games.Mechanics;

/// <summary>
/// Who touches a thing and then its place, or the place first, has brought it there. Who counts or reads what she touches has
/// not.
/// </summary>
internal sealed class TouchedPlaces(Stage stage, FetchedAnswers fetched) : Component
{
    /// <summary>In units. What moves further has not just touched something.</summary>
    private const float Still = 0.2f;

    /// <summary>
    /// Seconds for which a further thing waits that she has touched after its place. She may now have come to the next pair.
    /// </summary>
    private const double Thought = 1;

    /// <summary>Who touches so many in a row, each of which has a place of its own, reads them.</summary>
    private const int Several = 3;

    /// <summary>
    /// What she has touched lately, the last one last. Several things may go to the place that follows, which then waits for no
    /// more, or to one before them.
    /// </summary>
    private readonly List<Touched> touched = [];

    /// <summary>
    /// How many things she has touched in a row, and whether it was she who had brought them. She counts them, or reads them, and
    /// what she then touches of the others stays where it is, too.
    /// </summary>
    private (int Count, bool AreBrought) row;

    private readonly DrawnLine line = new();

    private StagedRound? Round => stage.CurrentRound;

    /// <summary>She has just touched that place.</summary>
    public bool IsTouchedAgain =>
        touched is [.., var last]
        && Clock.Time - last.Time < 1
        && Vector2.Distance(last.Place, Pointer.Position) < Still;

    protected override void OnUpdate()
    {
        line.Follow();
        if (stage.Course.IsChallengeOver)
            touched.Clear();
        // Who hears the host out before she goes on has not forgotten what she touched.
        else if (!stage.Course.AwaitsAnswer)
            for (var touch = 0; touch < touched.Count; touch++)
                if (!IsTapped(touched[touch].Place))
                    touched[touch] = touched[touch] with { Time = touched[touch].Time + Clock.Delta };
        foreach (var touch in Pointer.Lifted)
            Pair(Camera.StageToWorld(touch.PressedAt), Camera.StageToWorld(touch.StagePosition));
    }

    /// <summary>A spinner, for instance, has done what it is for.</summary>
    private bool IsTapped(Vector2 place) =>
        Round?.Turns.Exists(turn =>
            turn.Right is { Way: null, Thing: var thing } && thing.Get<HitArea>()?.Contains(place) == true
        ) == true;

    private void Pair(Vector2 from, Vector2 to)
    {
        // Who rings a thing or a place has touched its middle.
        var ringed = line.HasCarried ? null : line.Ringed;
        var now = ringed ?? to;
        touched.RemoveAll(touch => Clock.Time - touch.Time > FetchedAnswers.Pairing);
        if (ringed is null && (Vector2.Distance(from, now) >= Still || line.IsDrawn))
        {
            touched.Clear();
            return;
        }
        var isOther = touched is not [.., var last] || Vector2.Distance(now, last.Place) > Still;
        var isBrought = Round?.Progress.HasBrought(now) == true;
        if (row.Count > 1 && isBrought != row.AreBrought)
            touched.Clear();
        row =
            touched is [] || isBrought != row.AreBrought ? (1, isBrought) : (row.Count + (isOther ? 1 : 0), isBrought);
        var meant = Meant;
        // She has only counted them, up to the last one.
        if (touched.Count > 1 && fetched.AreTooMany(row.Count - 1))
        {
            touched.RemoveRange(0, touched.Count - 1);
            meant = [.. touched];
        }
        var place = touched.FindLastIndex(touch =>
            touch is { IsFree: true, HasTaken: false } && meant.Contains(touch) && fetched.Add(now, touch.Place)
        );
        Touched? belongsTo = null;
        var isUsed = place >= 0;
        if (isUsed)
            touched[place] = touched[place] with { HasTaken = true };
        else
            // It may as well be the first of the next pair.
            belongsTo = meant.FindLast(touch => touch.HasTaken && fetched.Add(now, touch.Place, Thought));
        // Nor has she counted who touches a single one before those that lie in their place, if their number is not asked for.
        var isAlone = touched.Count(touch => !touch.IsUsed) == 1 && Round?.GreenButton is null;
        // What belongs elsewhere still waits for its place.
        isUsed |=
            touched.RemoveAll(touch =>
                touch.IsFree && meant.Contains(touch) && fetched.Add(touch.Place, now, isOverOther: isAlone)
            ) > 0;
        touched.Add(new(now, Clock.Time, isUsed) { FreeUntil = belongsTo is null ? null : Clock.Time + Thought });
        if (isUsed)
            row.Count = 0;
    }

    /// <summary>
    /// What she has only counted or thought about stays where it is. Who has touched just what is missing has chosen it.
    /// </summary>
    private List<Touched> Meant =>
        fetched.IsMatching && row.Count > Several ? [.. touched.TakeLast(1)]
        : (!fetched.IsHandedIn && Round?.Lesson.IsInOrder != true)
        || fetched.AreAllMissing(touched.FindAll(touch => !touch.IsUsed).ConvertAll(touch => touch.Place))
            ? [.. touched]
        : touched.FindLast(IsNext) is { } next ? [next]
        : touched.TakeLast(1).ToList();

    private bool IsNext(Touched touch) =>
        !fetched.IsHandedIn && !touch.IsUsed && fetched.Next?.Get<HitArea>()?.Contains(touch.Place) == true;

    /// <param name="IsUsed">It has gone to its place, or taken what belongs there.</param>
    private sealed record Touched(Vector2 Place, double Time, bool IsUsed)
    {
        /// <summary>A place that takes several things has taken one.</summary>
        public bool HasTaken { get; init; }

        /// <summary>From then on, it belongs to the place that she touched before.</summary>
        public double? FreeUntil { get; init; }

        public bool IsFree => !IsUsed && !(Clock.Time > FreeUntil);
    }
}
