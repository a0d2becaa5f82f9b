namespace Tembra.Games.Challenge.Game350;

/// <summary>Tells the shapes of one challenge apart.</summary>
public enum EShapeType
{
    Type1,
    Type2,
    Type3,
    type4,
}

/// <summary>One way to build a figure. Its lists go by slot.</summary>
/// <param name="spriteToActivate">Shown while the slot is filled. A placed shape lies unseen on it.</param>
public sealed record optionShapeData(EShapeType[] objShapeRequired, SceneObject[] spriteToActivate)
{
    public SceneObject?[] OccupiedByObj { get; } = new SceneObject?[objShapeRequired.Length];

    public bool isShapeOccupied(int slot) => OccupiedByObj[slot] is not null;

    public bool Takes(int slot, EShapeType type) =>
        slot < objShapeRequired.Length && objShapeRequired[slot] == type && !isShapeOccupied(slot);
}

/// <summary>The ways in which one challenge's figure can be built.</summary>
public sealed record OppWiseOptionsData(optionShapeData[] OppWiseOptionData);
