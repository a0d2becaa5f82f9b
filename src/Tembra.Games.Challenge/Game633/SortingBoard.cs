namespace Tembra.Games.Challenge.Game633;

/// <summary>The five categories on the board: their slots, what lights up in them, and their badges.</summary>
public sealed class SortingBoard
{
    // By category.
    public required GridObjPositions[] gridObjPositions;
    public required HiglightData[] highLightData;

    /// <summary>Lights the free slots of one category, and of no other.</summary>
    public void HighlightEmptySlots(int category)
    {
        TurnOffAllHighLights();
        foreach (var (slot, light) in gridObjPositions[category].gridData.Zip(highLightData[category].GridHighlights))
            if (!slot.isTaken)
                light.Active = highLightData[category].circleHighlight.Active = true;
    }

    /// <summary>Lights the whole of a category that still has room.</summary>
    public void HighlightCorrectEmptySlots(SceneObject interactedObj)
    {
        int category = Game_633_CateogaryType.Of(interactedObj);
        if (gridObjPositions[category].gridData.Any(slot => !slot.isTaken))
            Light(highLightData[category], true);
    }

    public void TurnOffAllHighLights() => Array.ForEach(highLightData, category => Light(category, false));

    /// <summary>
    /// Puts a thing in the first free slot of its category. In a full one it only names the first slot.
    /// </summary>
    public Vector2 CheckForWhereToSendObj(SceneObject collidedObj)
    {
        var slots = gridObjPositions[Game_633_CateogaryType.Of(collidedObj)].gridData;
        if (Array.Find(slots, slot => !slot.isTaken) is not { } free)
            return slots[0].objPositions;
        free.isTaken = true;
        return collidedObj.Position = free.objPositions;
    }

    public void ActivatAllbadgeOnce() => Array.ForEach(highLightData, category => category.badge.Active = true);

    private static void Light(HiglightData category, bool isLit)
    {
        category.circleHighlight.Active = isLit;
        Array.ForEach(category.GridHighlights, light => light.Active = isLit);
    }
}
