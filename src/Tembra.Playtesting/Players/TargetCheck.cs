namespace Tembra.Playtesting.Players;

/// <summary>Looks at what a child may touch now, as a designer would: on the stage, large, visible and apart.</summary>
internal static class TargetCheck
{
    private const float SmallestSide = 100 / Screen.PixelsPerUnit - 0.01f;

    /// <summary>Hit boxes are a little larger than their pictures, so they may graze.</summary>
    private const float Graze = 0.08f;
    private const float FaintestPicture = 0.3f;
    private const float Lit = 0.9f;

    /// <summary>A pale shell on the sand has twice as much.</summary>
    private const double FaintestContrast = 0.06;

    /// <param name="looksClosely">
    /// Measures also how clearly things stand out from what is behind them, which takes a while.
    /// </param>
    public static string? Fault(Turn turn, IGameCourse game, bool looksClosely)
    {
        SceneObject[] moved = turn.Wrong is null ? [turn.Right.Thing] : [turn.Right.Thing, turn.Wrong.Thing];
        foreach (var thing in moved)
        {
            if (AreaOf(thing) is not { } area)
                return $"waits for {thing.Name}, which cannot be touched";
            if (Pointer.ObjectAt(Camera.WorldToStage(area.Bounds.Center, thing.ScreenSpace)) is var top && top != thing)
                return $"has {thing.Name} covered by {top?.Name}";
            if (!IsSeen(thing))
                return $"waits for {thing.Name}, which cannot be seen";
            if (thing == turn.Right.Thing && LooksOff(thing))
                return $"waits for {thing.Name}, which looks switched off";
            if (looksClosely && !IsGround(area) && Contrast.Of(thing, area.Bounds) < FaintestContrast)
                return $"waits for {thing.Name}, which hardly stands out";
        }

        HitArea[] targets = [.. moved.Concat(game.Answers).Distinct().Select(AreaOf).OfType<HitArea>()];
        HitArea[] figures =
        [
            .. World.FindAll<StageCharacter>().Select(figure => AreaOf(figure.Owner)).OfType<HitArea>(),
        ];
        return targets
            .Select(target => FaultOf(target, [.. targets, .. figures]))
            .FirstOrDefault(fault => fault is not null);
    }

    /// <summary>
    /// Of the things that a child may touch now. Those that show nothing, such as the area of a pile, are left out.
    /// </summary>
    public static void MeasureContrast(Turn turn, IGameCourse game, Action<SceneObject, double> tell)
    {
        foreach (var target in game.Answers.Prepend(turn.Right.Thing).Distinct().Select(AreaOf).OfType<HitArea>())
            if (!target.Owner.ScreenSpace && Contrast.Of(target.Owner, target.Bounds) is { } contrast)
                tell(target.Owner, contrast);
    }

    public static bool IsShown(Renderer picture) =>
        picture.IsLive && picture.Alpha * picture.Owner.WorldOpacity >= FaintestPicture;

    private static string? FaultOf(HitArea target, HitArea[] others)
    {
        var (name, box) = (target.Owner.Name, OnStage(target));
        if (Math.Min(box.Width, box.Height) < SmallestSide)
            return $"has {name} only {box.Width * Screen.PixelsPerUnit:0} x {box.Height * Screen.PixelsPerUnit:0} px large";

        box = box.Grown(-Graze);
        if (!Screen.Bounds.Contains(box))
            return $"has {name} off the stage";
        if (box.Overlaps(Floor.Captions))
            return $"has {name} under the captions";
        return
            others.FirstOrDefault(other => other != target && Overlap(target, other) && !IsPiled(target, other))
                is { } neighbour
            ? $"has {name} overlapping {neighbour.Owner.Name}"
            : null;
    }

    private static bool Overlap(HitArea a, HitArea b) =>
        OnStage(a).Grown(-Graze).Overlaps(OnStage(b).Grown(-Graze))
        && (a is not Collider own || b is not Collider other || own.IsTouching(other));

    private static bool IsPiled(HitArea a, HitArea b) =>
        a.Owner.Layer == Layout.PileLayer && b.Owner.Layer == Layout.PileLayer;

    /// <summary>Something to draw or build on, rather than to find.</summary>
    private static bool IsGround(HitArea area) => area.Bounds.Width > Screen.Bounds.Width / 3;

    private static HitArea? AreaOf(SceneObject thing) =>
        thing.IsAlive()
            ? thing.Components.OfType<HitArea>().FirstOrDefault(area => area is { IsLive: true, TakesPointer: true })
            : null;

    /// <summary>A hit area may also lie over its parent's picture, as over one part of a book.</summary>
    private static bool IsSeen(SceneObject thing) =>
        (
            thing
                .GetAllInChildren<Renderer>()
                .Where(picture => picture is not (LineRenderer or FocusFrame or GroundShadow))
                .ToList()
                is [_, ..] own
                ? own
                : thing.Parent?.GetAllInChildren<Renderer>() ?? []
        ).Any(IsShown);

    public static bool IsGreenButton(SceneObject thing) => GreenFaces(thing).Any();

    /// <summary>A green button waits pale, and lights up once it can be pressed.</summary>
    private static bool LooksOff(SceneObject thing) =>
        IsGreenButton(thing)
        && !GreenFaces(thing)
            .Any(face =>
                face.IsLive
                && face.Alpha * face.Owner.WorldOpacity > Lit
                && !face.Sprite!.Name.StartsWith(Controls.GreenButtonOff.Name, StringComparison.Ordinal)
            );

    private static IEnumerable<SpriteRenderer> GreenFaces(SceneObject thing) =>
        thing
            .GetAllInChildren<SpriteRenderer>()
            .Where(picture =>
                picture.Sprite?.Name.StartsWith(Controls.GreenButton.Name, StringComparison.Ordinal) == true
            );

    private static Bounds OnStage(HitArea area) =>
        Bounds.Of(
            Screen.ToUnits(Camera.WorldToStage(area.Bounds.Min, area.Owner.ScreenSpace)),
            Screen.ToUnits(Camera.WorldToStage(area.Bounds.Max, area.Owner.ScreenSpace))
        );
}
