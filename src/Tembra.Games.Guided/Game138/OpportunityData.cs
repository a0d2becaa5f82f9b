namespace Tembra.Games.Guided.Game138;

/// <summary>The tray of one opportunity. The first child of each of its entries is a highlight.</summary>
public sealed class OpportunityData
{
    /// <summary>The slots that the child fills, each with the picture of an accepted item.</summary>
    public required SceneObject[] object_PlaceonTray;

    /// <summary>The whole row, with what lay there from the start.</summary>
    public required SceneObject[] allItemsOnTray;

    /// <summary>In a guided opportunity, the items still to place; in a free one, the size of the tray.</summary>
    public required int total_slots;

    /// <summary>The group of items in the cart.</summary>
    public required SceneObject items;
    public required double beforeADragPromptTiming;
    public required double beforeBDragPromptTiming;
    public required double afterADragContinue;
    public required double wrongAnswerPromptTiming;
    public required AudioClip typeAClip;
    public required AudioClip typeBClip;

    // The hands that show the first item and the others, in the opportunities that have them.
    public SpriteRenderer? tutHand1;
    public SpriteRenderer? tutHand2;

    /// <summary>The items on the tray, in slot order.</summary>
    public readonly List<GP_Game_138_DragDrop> objects = [];

    /// <summary>By slot, whether it is taken.</summary>
    public readonly bool[] slotStatus = new bool[4];

    /// <summary>Gives an item the first free slot; false if there is none.</summary>
    public bool Take(GP_Game_138_DragDrop item)
    {
        var slot = Array.IndexOf(slotStatus, false, 0, total_slots);
        if (slot < 0)
            return false;
        objects.Insert(slot, item);
        (item.SlotNumber, item.isPlaced, slotStatus[slot]) = (slot, true, true);
        return true;
    }

    public void RemoveFromTrayGP(GP_Game_138_DragDrop item)
    {
        objects.Remove(item);
        slotStatus[item.SlotNumber] = false;
    }
}
