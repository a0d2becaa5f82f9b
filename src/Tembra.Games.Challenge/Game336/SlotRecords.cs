namespace Tembra.Games.Challenge.Game336;

/// <summary>An object to drag, and where it lies.</summary>
public sealed class OptionData(SceneObject optionObj, bool isObjectCorrect) : SlotPiece(optionObj, isObjectCorrect);

/// <summary>The objects of one challenge.</summary>
public sealed record oppWiseObjects(OptionData[] OppOptions);

/// <summary>The pictures that stand in a challenge's row from its start.</summary>
public sealed record RemainingTargets(SceneObject[] remainingTargetObjects);
