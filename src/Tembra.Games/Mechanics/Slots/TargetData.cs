namespace Tembra.Games.Mechanics;

/// <summary>
/// The slots of one challenge, and which piece lies in each. A piece goes by its place in the game's list.
/// </summary>
/// <param name="shown">By slot, the picture that shows how it is; its own, if not given.</param>
public class TargetData(SceneObject[] slots, SpriteRenderer[]? shown = null)
{
    public const int None = -1;

    public readonly SceneObject[] tagetObj = slots;
    public readonly SpriteRenderer[] targetSprite = shown ?? Array.ConvertAll(slots, slot => slot.Picture());

    /// <summary>By slot, the piece in it.</summary>
    public readonly int[] occupiedByObjID = Array.ConvertAll(slots, _ => None);

    public bool isOccupied(int slot) => occupiedByObjID[slot] != None;

    public int IndexOf(SceneObject? slot) => Array.IndexOf(tagetObj, slot);

    /// <summary>Whether every slot holds the piece that is wanted there.</summary>
    public bool Hold(int[] wanted) => occupiedByObjID.SequenceEqual(wanted);

    /// <summary>The slot over which a thing is held, the nearest if it touches several.</summary>
    public SceneObject? Under(SceneObject thing) =>
        tagetObj.Where(thing.Touches).MinBy(slot => Vector2.Distance(slot.Position, thing.Position));

    public void Put(SlotPiece piece, int id, int slot) => (occupiedByObjID[slot], piece.placedAtTargetID) = (id, slot);

    /// <summary>Frees the slot that a piece lies in, if it lies in one.</summary>
    public void Free(SlotPiece piece)
    {
        if (piece.isPlaced)
            occupiedByObjID[piece.placedAtTargetID] = None;
        piece.placedAtTargetID = None;
    }

    public void Clear() => Array.Fill(occupiedByObjID, None);
}

/// <summary>By slot, the piece that belongs there.</summary>
public sealed record objIdReq(int[] id);
