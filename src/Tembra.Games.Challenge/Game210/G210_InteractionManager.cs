/*
 * Handles one rock under the child's finger: picking it up swaps in the glowing letter and plays
 * its sound, and dropping it restores the plain letter before the base class deals with the drop.
 */
namespace Tembra.Games.Challenge.Game210;

/// <summary>A rock with a letter, which glows while it is held, and remembers a wrong drop for good.</summary>
public sealed class G210_InteractionManager : GameOption<G210_ChallengeController>
{
    public const string Category = "Letterroks";

    public bool isIncorrect;

    public void SetResetLetterGlowByString(bool isSet)
    {
        // The rock's sequence id is its index here, and both labels must exist in the sprite
        // library that the scene builds.
        var letter = Game.optionLetterReplacement[sequanceId];
        Owner.GetInChildren<SpriteResolver>()!.Set(Category, isSet ? letter.glowLetter : letter.mainLetter);
    }

    public void MarkOptionIncorrect(int seqId) => isIncorrect |= seqId == sequanceId;

    protected override void OnEnable() => G210_ChallengeController.OnIncorrectMarked += MarkOptionIncorrect;

    /// <summary>
    /// A rock that no longer listens keeps its isIncorrect, which the controller reads at the end.
    /// </summary>
    protected override void OnDisable() => G210_ChallengeController.OnIncorrectMarked -= MarkOptionIncorrect;

    protected override void PickUp()
    {
        shouldMove = true;
        SetResetLetterGlowByString(true);
        audioManagerInstance.PlayPickUpAndDropAudio(sequanceId);
        effectManagerInstance.PickUp(Owner);
    }

    protected override bool CountsAsDropZone(SceneObject other) => true;

    protected override void Drop(SceneObject? zone)
    {
        SetResetLetterGlowByString(false);
        base.Drop(zone);
    }
}
