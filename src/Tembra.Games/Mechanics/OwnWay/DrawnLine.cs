namespace Tembra.Games.Mechanics;

/// <summary>
/// What a finger draws on the stage from where it comes down, as on paper. While something comes along it draws nothing but
/// a ring, which ends where it began.
/// </summary>
internal sealed class DrawnLine
{
    /// <summary>In radians. A child's ring need not close.</summary>
    private const float MostOfATurn = 1.5f * MathF.PI;

    /// <summary>How wide its opening may be, as a part of its size.</summary>
    private const float WidestGap = 0.75f;

    /// <summary>In units. A line that comes so near the middle of a thing goes over it, and not around.</summary>
    private const float Over = 0.4f;

    /// <summary>In units. A wider ring is drawn around several things.</summary>
    private const float WidestRing = 3.5f;

    /// <summary>In units. So wide is a ring around a row on a shelf, or around a large basket.</summary>
    public const float WidestGroup = 7.5f;

    /// <summary>In units from its edge. A line that comes no further into a thing has only grazed it.</summary>
    private const float Graze = 0.4f;

    /// <summary>In units from its edge. What ticks it, underlines it or crosses it out goes no further away.</summary>
    public const float Beside = 1;

    /// <summary>In units from its lower edge. A line that underlines a thing lies no further from there.</summary>
    public const float Under = 0.6f;

    /// <summary>In units. What is let go no further from where it was taken up is back there at once.</summary>
    private const float Back = 0.7f;

    /// <summary>Of a quick hand, each frame sees only where it has come to.</summary>
    private const int StepsBetween = 20;

    /// <summary>In units, how far down a tick goes at least before it rises, which it does higher.</summary>
    private const float Dip = 0.2f;

    /// <summary>In units, all strokes together.</summary>
    private const float ShortestRub = 1.2f;

    /// <summary>How many strokes make a rub.</summary>
    private const float Rubs = 2.7f;

    /// <summary>In units. A hand that goes straight from one thing to another strays no further.</summary>
    private const float Bow = 1;

    /// <summary>In units. No finger that rests is quite still.</summary>
    private const float Still = 0.25f;

    /// <summary>A straight stroke is no longer than so many times its reach.</summary>
    private const float Straight = 1.2f;

    /// <summary>And a scribble is at least so much longer.</summary>
    private const float Scribble = 3.2f;

    /// <summary>How much a stroke rises or falls on its way across, unless it is level.</summary>
    private const float Slant = 0.3f;

    /// <summary>How much of a thing a level line goes over at least that crosses it out.</summary>
    private const float Across = 0.75f;

    private readonly List<Vector2> way = [];

    /// <summary>Where the answers were in the last frame.</summary>
    private Dictionary<SceneObject, Vector2> places = [];

    /// <summary>Where lay what the finger came down on.</summary>
    private (SceneObject Thing, Bounds Area)? start;

    /// <summary>The finger was lifted in the last frame. A hand that rested beside it may be lifted later.</summary>
    private bool hasEnded;

    /// <summary>Where the finger has stayed, and since when.</summary>
    private (Vector2 Place, double Since) rest;

    /// <summary>In seconds, for how long it has hardly moved.</summary>
    public double Rest => Clock.Time - rest.Since;

    /// <summary>Something has come along with the finger.</summary>
    public bool HasCarried { get; private set; }

    public IReadOnlyList<Vector2> Points => HasCarried ? [] : way;

    /// <summary>All that it has gone over, however quick it was.</summary>
    public IEnumerable<Vector2> Trace =>
        from part in Points.Zip(Points.Skip(1))
        from step in Enumerable.Range(0, StepsBetween + 1)
        select Vector2.Lerp(part.First, part.Second, (float)step / StepsBetween);

    public float Length => Points.Zip(Points.Skip(1), Vector2.Distance).Sum();

    /// <summary>How far it gets from where it began.</summary>
    private float Reach => Points.Max(point => Vector2.Distance(point, way[0]));

    /// <summary>Else the finger has only touched something.</summary>
    public bool IsDrawn => Points.Any(point => Vector2.Distance(point, way[0]) > Over);

    /// <summary>It has gone elsewhere before it came to its end.</summary>
    public bool IsBent
    {
        get
        {
            if (Points is not [var from, .., var to])
                return false;
            var across = Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X));
            return Points.Any(point => Math.Abs(Vector2.Dot(point - from, across)) > Bow);
        }
    }

    /// <summary>Of a finger that need not be the pointer.</summary>
    public void Add(Vector2 point)
    {
        GoAlong();
        HasCarried |= Pointer.IsCarrying;
        way.Add(point);
    }

    /// <summary>To be told in each frame.</summary>
    public void Follow()
    {
        if (Pointer.WentDown || hasEnded)
        {
            way.Clear();
            HasCarried = false;
            start = Pointer.LastTarget is { } thing && thing.Get<HitArea>() is { } area ? (thing, area.Bounds) : null;
            places = [];
        }
        if (Pointer.WentDown || Vector2.Distance(Pointer.Position, rest.Place) > Still)
            rest = (Pointer.Position, Clock.Time);
        if (Pointer.IsDown || Pointer.WentUp)
            GoAlong();
        hasEnded = Pointer.WentUp && !Pointer.IsDown;
        HasCarried |= Pointer.Target?.IsInHand == true;
        // What she has hardly moved is back at once, and so seems the finger.
        if (Pointer.IsDown || (Pointer.WentUp && (way is not [var first, ..] || Pointer.Position != first)))
            way.Add(Pointer.Position);
    }

    public bool IsAround(SceneObject thing) =>
        thing.IsActive
        && thing.Get<HitArea>()?.Bounds.Center is { } middle
        && way.TrueForAll(point => Vector2.Distance(point, middle) > Over)
        && GoesRound(middle)
        && Vector2.Distance(way[0], way[^1]) < (HasCarried ? Back : WidestGap * Size);

    /// <summary>
    /// The middle of what has been ringed, which may be a part of something. Who goes along the hours of a clock stops at one.
    /// </summary>
    public Vector2? Ringed => RingedIn(WidestRing);

    /// <param name="widest">In units.</param>
    public Vector2? RingedIn(float widest) =>
        IsDrawn
        && Bounds.Of([.. way]) is { Center: var middle } area
        && Math.Max(area.Width, area.Height) < widest
        && GoesRound(middle)
        && Vector2.Distance(way[0], way[^1]) < area.Width / 2
            ? middle
            : null;

    /// <summary>It may go on below the next one, and a child's line is wider than what it is for, or shorter.</summary>
    public bool Underlines(SceneObject thing) =>
        IsDrawn
        && thing.IsActive
        && thing.Get<HitArea>()?.Bounds is { } area
        && Points.All(point => Math.Abs(point.Y - area.Min.Y) < Under)
        && Bounds.Of([.. way]) is var line
        && Math.Min(line.Max.X, area.Max.X) - Math.Max(line.Min.X, area.Min.X) > Math.Min(line.Width, area.Width) / 2;

    public bool Crosses(SceneObject thing) =>
        thing.IsActive && thing.Get<HitArea>()?.Bounds.Grown(-Graze) is { } inside && Trace.Any(inside.Contains);

    /// <summary>It goes from one edge over the thing and out beyond the other, but not away from there.</summary>
    public bool IsHalfACrossOn(SceneObject thing) =>
        Crosses(thing)
        && thing.Get<HitArea>()!.Bounds is var area
        && !area.Grown(-Graze).Contains(way[0])
        && area.Grown(Math.Min(area.Width, area.Height) / 2).Contains(way[^1]);

    /// <summary>Whoever ticks, underlines or strokes a thing that can be carried takes it along, but not away.</summary>
    public bool Marks(SceneObject thing) =>
        HasCarried
        && start is var (first, area)
        && first == thing
        && area.Grown(Beside).Contains(way[^1])
        && (
            IsTick
            || IsRub
            || (
                Bounds.Of([.. way]) is var line
                && line.Width > area.Width / 2
                && line.Max.Y < area.Center.Y - area.Height / 4
            )
        );

    /// <summary>
    /// As on paper, or by pulling the thing away. Who reads a word, traces a letter or counts the dots on a card does not cross
    /// that out.
    /// </summary>
    public bool StrikesOut(SceneObject thing) =>
        Crosses(thing)
        && thing.Get<HitArea>()!.Bounds is var area
        && (
            !area.Grown(Under).Contains(way[^1])
            || (
                Reach > Math.Min(area.Width, area.Height) / 2
                && (
                    Length > Scribble * Reach || (Length < Straight * Reach && (IsSteep || Reach > Across * area.Width))
                )
            )
        );

    /// <summary>Words are read along a level line, which is no longer than they are.</summary>
    private bool IsSteep => Math.Abs(way[^1].Y - way[0].Y) > Slant * Math.Abs(way[^1].X - way[0].X);

    /// <summary>However far its tail reaches.</summary>
    public bool IsTickOn(SceneObject thing) =>
        IsTick && thing.Get<HitArea>()?.Contains(way.MinBy(point => point.Y)) == true;

    /// <summary>It goes to and fro, as over fur. Who has only put a thing back has gone there and back once.</summary>
    private bool IsRub =>
        way.Zip(way.Skip(1), Vector2.Distance).Sum() is > ShortestRub and var length
        && length > Rubs * way.Max(point => Vector2.Distance(point, way[0]));

    private bool IsTick =>
        way is not []
        && way.MinBy(point => point.Y) is var turn
        && way[0].Y - turn.Y is > Dip and var dip
        && way[^1].Y - turn.Y > dip
        && way[0].X < turn.X
        && turn.X < way[^1].X;

    /// <summary>Where the answers march by, she draws on them, and not on the ground.</summary>
    private void GoAlong()
    {
        var answers = World.Find<IGameCourse>()!.Answers.Where(answer => !answer.IsInHand).Distinct().ToList();
        var steps = answers.FindAll(places.ContainsKey).ConvertAll(answer => answer.Position - places[answer]);
        places = answers.ToDictionary(answer => answer, answer => answer.Position);
        if (steps is [var step, ..] && step != Vector2.Zero && steps.TrueForAll(other => IsSame(other, step)))
            for (var point = 0; point < way.Count; point++)
                way[point] += step;
    }

    private static bool IsSame(Vector2 step, Vector2 other) => Vector2.Distance(step, other) < 0.001f;

    private float Size => Bounds.Of([.. way]) is var area ? Math.Min(area.Width, area.Height) : 0;

    private bool GoesRound(Vector2 middle) =>
        Math.Abs(way.Zip(way.Skip(1), (from, to) => Turn(from - middle, to - middle)).Sum()) > MostOfATurn;

    private static float Turn(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to));
}
