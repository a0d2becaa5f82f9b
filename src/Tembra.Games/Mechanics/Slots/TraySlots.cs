namespace Tembra.Games.Mechanics;

/// <summary>The slots of one opportunity's tray, and the items that lie in them.</summary>
public abstract class TraySlots
{
    private const int MostSlots = 4;

    /// <summary>How near to another item's middle the child lets go of one that is to take its place.</summary>
    private const float Near = 0.7f;

    private const double SwapTime = 0.2;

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

    /// <summary>
    /// Gives an item the slot on whose other kind of item it has been put, or else the free one nearest to it; false if
    /// there is none. What lay there goes where the new one has come from.
    /// </summary>
    public bool Take(TrayItem item)
    {
        if (objects.Find(other => other.type != item.type && IsOn(item, other)) is { } other)
            GiveWay(other, item);
        int[] free = [.. Enumerable.Range(0, total_slots).Where(slot => !slotStatus[slot])];
        if (free.Length == 0)
            return false;
        Lay(item, free.MinBy(slot => Vector2.Distance(object_PlaceonTray[slot].Position, item.Owner.Position)));
        return true;
    }

    public void Free(TrayItem item)
    {
        if (objects.Remove(item))
            slotStatus[item.SlotNumber] = false;
    }

    /// <summary>From the second opportunity to the fourth, the last one's items go and the next one's come.</summary>
    public static void BringNextItems(IReadOnlyList<TraySlots> trays, int opportunity)
    {
        if (opportunity is >= 1 and <= 3)
            (trays[opportunity - 1].items.Active, trays[opportunity + 1].items.Active) = (false, true);
    }

    private static bool IsOn(TrayItem item, TrayItem other) =>
        Vector2.Distance(item.Owner.Position, other.Owner.Position) < Near;

    private void GiveWay(TrayItem other, TrayItem item)
    {
        Free(other);
        if (item.isPlaced)
        {
            Lay(other, item.SlotNumber);
            other.Owner.MoveTo(object_PlaceonTray[other.SlotNumber].Position, SwapTime);
        }
        else
            other.MoveToOriginalPos();
    }

    private void Lay(TrayItem item, int slot)
    {
        (item.SlotNumber, item.isPlaced, slotStatus[slot]) = (slot, true, true);
        objects.Insert(objects.Count(other => other.SlotNumber < slot), item);
    }
}
