namespace Tembra.Games.Challenge.Game370;

/// <summary>The slots of one challenge, from left to right. A slot's own picture shows that it is empty.</summary>
public sealed class TargetData(SceneObject[] slots)
{
    public const int Nobody = -1;

    public readonly SceneObject[] tagetObj = slots;
    public readonly SpriteRenderer[] targetSprite = Array.ConvertAll(slots, slot => slot.Picture());

    /// <summary>The index of the object in each slot.</summary>
    public readonly int[] occupiedByObjID = Array.ConvertAll(slots, _ => Nobody);

    public bool isOccupied(int slot) => occupiedByObjID[slot] != Nobody;

    public void Clear() => Array.Fill(occupiedByObjID, Nobody);
}

/// <summary>An object to put in order. Its first child is shown only while it is at home.</summary>
/// <param name="isObjectCorrect">It belongs in the row.</param>
public sealed record OptionData(SceneObject optionObj, bool isObjectCorrect)
{
    public int placedAtTargetID = TargetData.Nobody;
    public Vector2 initialPosition;

    public bool isPlaced => placedAtTargetID != TargetData.Nobody;
}

/// <summary>The objects of one challenge.</summary>
public sealed record oppWiseObjects(OptionData[] OppOptions);

/// <summary>The object that each slot needs: in <paramref name="id"/> counting up, in <paramref name="id1"/> down.</summary>
public sealed record objIdReq(int[] id, int[] id1);

/// <summary>What takes no drop from the start of a challenge.</summary>
public sealed record OppWiseCollider(SceneObject[] collider);

/// <summary>What is still to join the row in a challenge.</summary>
public sealed record RemainingTargets(SceneObject[] remainingTargetObjects);
