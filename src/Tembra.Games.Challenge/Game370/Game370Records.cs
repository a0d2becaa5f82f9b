namespace Tembra.Games.Challenge.Game370;

/// <summary>An object to put in order. It has its shadow only at home.</summary>
public sealed class OptionData(SceneObject optionObj, bool isObjectCorrect) : SlotPiece(optionObj, isObjectCorrect);

/// <summary>The objects of one challenge.</summary>
public sealed record oppWiseObjects(OptionData[] OppOptions);

/// <summary>
/// The object that each slot needs: in <paramref name="id"/> counting up, in <paramref name="id1"/> down.
/// </summary>
public sealed record objIdReq(int[] id, int[] id1);

/// <summary>What takes no drop from the start of a challenge.</summary>
public sealed record OppWiseCollider(SceneObject[] collider);

/// <summary>What is still to join the row in a challenge.</summary>
public sealed record RemainingTargets(SceneObject[] remainingTargetObjects);
