namespace Tembra.Games.Mechanics;

/// <summary>What a finger draws on the stage from where it comes down, as on paper.</summary>
internal sealed class DrawnLine
{
    /// <summary>In radians. A child's ring need not close.</summary>
    private const float MostOfATurn = 1.5f * MathF.PI;

    /// <summary>In units. A line that comes so near the middle of a thing goes over it, and not around.</summary>
    private const float Over = 0.4f;

    /// <summary>In units from its edge. A line that comes no further into a thing has only grazed it.</summary>
    private const float Graze = 0.4f;

    /// <summary>Of a quick hand, each frame sees only where it has come to.</summary>
    private const int StepsBetween = 20;

    private readonly List<Vector2> points = [];

    /// <summary>The finger was lifted in the last frame. A hand that rested beside it may be lifted later.</summary>
    private bool hasEnded;

    public IReadOnlyList<Vector2> Points => points;

    /// <summary>Else the finger has only touched something.</summary>
    public bool IsDrawn => points.Exists(point => Vector2.Distance(point, points[0]) > Over);

    /// <summary>To be told in each frame.</summary>
    public void Follow()
    {
        if (Pointer.WentDown || hasEnded)
            points.Clear();
        hasEnded = Pointer.WentUp && !Pointer.IsDown;
        // It may begin on a neighbour, unless that comes along.
        if (Pointer.Target?.IsInHand == true)
            points.Clear();
        else if (Pointer.IsDown || Pointer.WentUp)
            points.Add(Pointer.Position);
    }

    public bool IsAround(SceneObject thing) =>
        thing.IsActive
        && thing.Get<HitArea>()?.Bounds.Center is { } middle
        && points.TrueForAll(point => Vector2.Distance(point, middle) > Over)
        && GoesRound(middle);

    /// <summary>The middle of what has been ringed, which may be a part of something.</summary>
    public Vector2? Ringed =>
        IsDrawn
        && points.Aggregate(Vector2.Zero, (sum, point) => sum + point) / points.Count is var middle
        && GoesRound(middle)
            ? middle
            : null;

    public bool Crosses(SceneObject thing) => Meets(thing, Graze);

    /// <param name="depth">In units from its edge.</param>
    public bool Meets(SceneObject thing, float depth = 0) =>
        thing.IsActive
        && thing.Get<HitArea>()?.Bounds.Grown(-depth) is { } inside
        && points
            .Zip(points.Skip(1))
            .Any(part =>
                Enumerable
                    .Range(0, StepsBetween + 1)
                    .Any(step => inside.Contains(Vector2.Lerp(part.First, part.Second, (float)step / StepsBetween)))
            );

    private bool GoesRound(Vector2 middle) =>
        Math.Abs(points.Zip(points.Skip(1), (from, to) => Turn(from - middle, to - middle)).Sum()) > MostOfATurn;

    private static float Turn(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to));
}
