namespace Tembra.Games.Sets.Marking;

/// <summary>
/// "Put a star on each one." A child may as well ring what she means, cross it out or underline it, bring a star to it, or
/// bring it to whoever collects it. That is marked, be it right or wrong. One line may mark several; or she only reads them,
/// or pulls at one.
/// </summary>
public sealed class DrawnMarks(StagedRound round) : Component
{
    /// <summary>In units. A shorter line is a tap.</summary>
    private const float LongestTap = 0.6f;

    /// <summary>In units from a thing's foot to the line below it.</summary>
    private const float Below = 0.5f;

    private readonly DrawnLine line = new();

    /// <summary>What she has last crossed, and when.</summary>
    private (SceneObject? Thing, double Time) stroke;

    /// <summary>What her other hand has pulled at meanwhile.</summary>
    private readonly HashSet<SceneObject> pulled = [];

    public required SceneObject[] Things { get; init; }

    /// <summary>Whether one line may mark them all.</summary>
    public required Predicate<SceneObject[]> AreMeant { get; init; }

    /// <summary>Whether it is yet to be marked.</summary>
    public Predicate<SceneObject> IsBare { get; init; } = thing => !thing.Part(OptionPart.Mark).Active;

    /// <summary>What ends on the thing now is no tap, wherever it began.</summary>
    public static bool IsDrawing => Pointer.IsDown && !Pointer.IsTap && World.Find<DrawnMarks>()?.IsLong == true;

    private bool IsLong =>
        line.Points is [var start, ..] && line.Points.Any(point => Vector2.Distance(start, point) > LongestTap);

    private static bool IsOnStar =>
        World.FindByTag(GameTags.StarSet)?.Get<StarSet>()?.gameStarContainer is { } stars
        && Array.Exists(stars, star => star.Bounds.Contains(Pointer.PressedAt));

    private bool IsCollected =>
        StageCharacter.At(Pointer.Position) is not null || round.AlsoPulledTo.Exists(place => place.IsPulledOnto());

    protected override void OnUpdate()
    {
        line.Follow();
        foreach (var touch in Pointer.Lifted)
            if (touch.Finger != Pointer.Finger && Vector2.Distance(Start(touch), End(touch)) > LongestTap)
                pulled.UnionWith(Find(thing => IsUnder(thing, Start(touch))));
        if (!Pointer.WentUp || Pointer.IsDown)
            return;
        SceneObject[] both = [.. pulled.Where(thing => IsBare(thing))];
        pulled.Clear();
        if (IsLong)
            Mark();
        Array.ForEach(both, PulledAnswer.Take);

        static Vector2 Start(Touch touch) => Camera.StageToWorld(touch.PressedAt);
        static Vector2 End(Touch touch) => Camera.StageToWorld(touch.StagePosition);
    }

    private void Mark()
    {
        var crossed = Find(line.Crosses);
        var meant =
            IsOnStar ? Find(thing => IsUnder(thing, Pointer.Position))
            : IsCollected && Find(thing => IsUnder(thing, Pointer.PressedAt)) is [_] brought ? brought
            : Find(line.IsAround) is { Length: > 0 } ringed ? ringed
            : crossed is not [] ? crossed
            : Find(thing => IsUnderlined(thing) || IsDrawnOn(thing));
        // Who crosses out what is marked takes the mark off, as by a tap.
        if (meant is [var thing] && meant == crossed)
        {
            if (IsNewCross(thing))
                PulledAnswer.Take(thing);
        }
        else if (meant is [_] || AreMeant(meant))
            Array.ForEach(Array.FindAll(meant, IsBare), PulledAnswer.Take);
    }

    /// <summary>A cross has two strokes.</summary>
    private bool IsNewCross(SceneObject thing)
    {
        var last = stroke;
        stroke = (thing, Clock.Time);
        return thing != last.Thing || Clock.Time - last.Time > CountedAnswers.Pause;
    }

    private SceneObject[] Find(Predicate<SceneObject> isMeant) => Array.FindAll(Things, isMeant);

    private static bool IsUnder(SceneObject thing, Vector2 point) => thing.Require<HitArea>().Contains(point);

    /// <summary>However near its edge.</summary>
    private bool IsDrawnOn(SceneObject thing) => line.Points.All(point => IsUnder(thing, point));

    private bool IsUnderlined(SceneObject thing)
    {
        var area = thing.Require<HitArea>().Bounds;
        return line.Points.Min(point => point.X) < area.Center.X
            && line.Points.Max(point => point.X) > area.Center.X
            && line.Points.All(point => Math.Abs(point.Y - area.Min.Y) < Below);
    }
}
