namespace Tembra.Games.Challenge.Game336;

/// <summary>The slots of one challenge, and which object lies on each.</summary>
public sealed class TargetData(SceneObject[] tagetObj)
{
    public const int None = -1;

    public readonly SceneObject[] tagetObj = tagetObj;
    public readonly int[] occupiedByObjID = [.. tagetObj.Select(_ => None)];

    public bool isOccupied(int slot) => occupiedByObjID[slot] != None;
}

/// <summary>An object to drag, and where it lies.</summary>
public sealed class OptionData(SceneObject optionObj, bool isObjectCorrect)
{
    public readonly SceneObject optionObj = optionObj;

    /// <summary>It belongs on one of the slots.</summary>
    public readonly bool isObjectCorrect = isObjectCorrect;

    public int placedAtTargetID = TargetData.None;
    public Vector2 initialPosition;

    public bool isPlaced => placedAtTargetID != TargetData.None;
}

/// <summary>The objects of one challenge.</summary>
public sealed record oppWiseObjects(OptionData[] OppOptions);

/// <summary>By slot, the object that belongs there.</summary>
public sealed record objIdReq(int[] id);

/// <summary>The pictures that stand in a challenge's row from its start.</summary>
public sealed record RemainingTargets(SceneObject[] remainingTargetObjects);
