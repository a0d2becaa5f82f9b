namespace Tembra.Games.Mechanics;

/// <summary>The slots of one opportunity's tray, and the items that lie in them.</summary>
public abstract class TraySlots
{
    private const int MostSlots = 4;

    /// <summary>The slots that the child fills, each with the picture of the item that belongs there.</summary>
    public required SceneObject[] object_PlaceonTray;

    /// <summary>How many slots are to be filled.</summary>
    public required int total_slots;

    /// <summary>The group of items in the cart.</summary>
    public required SceneObject items;

    /// <summary>The items on the tray, in slot order.</summary>
    public readonly List<TrayItem> objects = [];

    /// <summary>By slot, whether it is taken.</summary>
    private readonly bool[] slotStatus = new bool[MostSlots];

    /// <summary>Gives an item the free slot nearest to it, or the first one; false if there is none.</summary>
    public bool Take(TrayItem item, bool inOrder = false)
    {
        int[] free = [.. Enumerable.Range(0, total_slots).Where(slot => !slotStatus[slot])];
        if (free.Length == 0)
            return false;
        var slot = inOrder
            ? free[0]
            : free.MinBy(slot => Vector2.Distance(object_PlaceonTray[slot].Position, item.Owner.Position));
        (item.SlotNumber, item.isPlaced, slotStatus[slot]) = (slot, true, true);
        objects.Insert(objects.Count(other => other.SlotNumber < slot), item);
        return true;
    }

    public void Free(TrayItem item)
    {
        objects.Remove(item);
        slotStatus[item.SlotNumber] = false;
    }

    /// <summary>From the second opportunity to the fourth, the last one's items go and the next one's come.</summary>
    public static void BringNextItems(IReadOnlyList<TraySlots> trays, int opportunity)
    {
        if (opportunity is >= 1 and <= 3)
            (trays[opportunity - 1].items.Active, trays[opportunity + 1].items.Active) = (false, true);
    }
}
