namespace Tembra.Games.Mechanics;

/// <summary>
/// What a finger draws on the stage from where it comes down, as on paper. While something comes along it draws nothing but
/// a ring, which ends where it began.
/// </summary>
internal sealed class DrawnLine
{
    /// <summary>In radians. A child's ring need not close.</summary>
    private const float MostOfATurn = 1.5f * MathF.PI;

    /// <summary>In units. A line that comes so near the middle of a thing goes over it, and not around.</summary>
    private const float Over = 0.4f;

    /// <summary>In units. A wider ring is drawn around several things.</summary>
    private const float WidestRing = 3.5f;

    /// <summary>In units from its edge. A line that comes no further into a thing has only grazed it.</summary>
    private const float Graze = 0.4f;

    /// <summary>In units from its edge. A line that underlines a thing goes no further.</summary>
    public const float Under = 0.6f;

    /// <summary>In units. What is let go no further from where it was taken up is back there at once.</summary>
    private const float Back = 0.7f;

    /// <summary>Of a quick hand, each frame sees only where it has come to.</summary>
    private const int StepsBetween = 20;

    private readonly List<Vector2> way = [];

    /// <summary>The finger was lifted in the last frame. A hand that rested beside it may be lifted later.</summary>
    private bool hasEnded;

    /// <summary>Something has come along with the finger.</summary>
    public bool HasCarried { get; private set; }

    public IReadOnlyList<Vector2> Points => HasCarried ? [] : way;

    /// <summary>Else the finger has only touched something.</summary>
    public bool IsDrawn => Points.Any(point => Vector2.Distance(point, way[0]) > Over);

    /// <summary>To be told in each frame.</summary>
    public void Follow()
    {
        if (Pointer.WentDown || hasEnded)
        {
            way.Clear();
            HasCarried = false;
        }
        hasEnded = Pointer.WentUp && !Pointer.IsDown;
        HasCarried |= Pointer.Target?.IsInHand == true;
        if (Pointer.IsDown || Pointer.WentUp)
            way.Add(Pointer.Position);
    }

    public bool IsAround(SceneObject thing) =>
        thing.IsActive
        && thing.Get<HitArea>()?.Bounds.Center is { } middle
        && way.TrueForAll(point => Vector2.Distance(point, middle) > Over)
        && (!HasCarried || Vector2.Distance(way[0], way[^1]) < Back)
        && GoesRound(middle);

    /// <summary>
    /// The middle of what has been ringed, which may be a part of something. Who goes along the hours of a clock stops at one.
    /// </summary>
    public Vector2? Ringed =>
        IsDrawn
        && Bounds.Of([.. way]) is { Width: < WidestRing, Height: < WidestRing, Center: var middle } area
        && GoesRound(middle)
        && Vector2.Distance(way[0], way[^1]) < area.Width / 2
            ? middle
            : null;

    public bool Underlines(SceneObject thing) =>
        IsDrawn
        && thing.IsActive
        && thing.Get<HitArea>()?.Bounds is var (min, max)
        && new Bounds(min, max with { Y = min.Y }).Grown(Under).Contains(Bounds.Of([.. way]));

    public bool Crosses(SceneObject thing) =>
        thing.IsActive
        && thing.Get<HitArea>()?.Bounds.Grown(-Graze) is { } inside
        && Points
            .Zip(Points.Skip(1))
            .Any(part =>
                Enumerable
                    .Range(0, StepsBetween + 1)
                    .Any(step => inside.Contains(Vector2.Lerp(part.First, part.Second, (float)step / StepsBetween)))
            );

    private bool GoesRound(Vector2 middle) =>
        Math.Abs(way.Zip(way.Skip(1), (from, to) => Turn(from - middle, to - middle)).Sum()) > MostOfATurn;

    private static float Turn(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to));
}
