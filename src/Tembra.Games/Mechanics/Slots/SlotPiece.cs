namespace Tembra.Games.Mechanics;

/// <summary>Something that is put into slots, and where it lies.</summary>
public class SlotPiece(SceneObject piece, bool isObjectCorrect = true)
{
    public readonly SceneObject optionObj = piece;
    public readonly SpriteRenderer optionSprite = piece.Picture();

    /// <summary>It belongs in one of the slots.</summary>
    public readonly bool isObjectCorrect = isObjectCorrect;

    public int placedAtTargetID = TargetData.None;

    /// <summary>Its home.</summary>
    public Vector2 initialPosition;

    public bool isPlaced => placedAtTargetID != TargetData.None;

    /// <summary>Whether it lies in a slot in which another piece is wanted.</summary>
    public bool IsMisplaced(int id, int[] wanted) => isPlaced && wanted[placedAtTargetID] != id;
}
