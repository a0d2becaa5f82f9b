namespace Tembra.Games.Mechanics;

/// <summary>Which slot is meant, where each holds one thing.</summary>
public static class SlotChoice
{
    /// <summary>
    /// The nearest slot that a thing touches. What lies there gives way only to one that is put right onto it, and not to
    /// one that is let go beside it, or about halfway to a free slot.
    /// </summary>
    public static SceneObject? SlotUnder(
        this SceneObject thing,
        IEnumerable<SceneObject> slots,
        Predicate<SceneObject> isFree
    ) =>
        slots
            .Where(slot => thing.Touches(slot) && (isFree(slot) || IsOn(thing, slot) || IsOn(slot, thing)))
            .MinBy(slot => Vector2.Distance(slot.Position, thing.Position) * (isFree(slot) ? 1 : 2));

    private static bool IsOn(SceneObject thing, SceneObject other) => other.Require<HitArea>().Contains(thing.Position);
}
