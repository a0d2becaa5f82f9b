/*
 * Takes the finished books to the shelf, by hand or by themselves. Pointer events go through
 * Press, CarryTo and Release, which can also be called directly. A book let go away from the shelf
 * flies home, while one that touches it is placed for good and counted. The fifth count sets the
 * flag for which the controller waits, and the controller's event sends up the books that remain.
 */
namespace Tembra.Games.Challenge.Game629;

/// <summary>A finished book, which the child drags to the shelf, or which goes there by itself in the end.</summary>
public sealed class Game_629_EndSequencePlay : Component, IDraggable
{
    public const string Shelf = nameof(Shelf);

    /// <summary>
    /// Must equal the number of rounds, as each round makes one book and the wait ends by hand at
    /// this count.
    /// </summary>
    private const int Books = 5;

    public required Override_Game_629_Challenge_Controller challengeControllerInstance;

    /// <summary>Its likeness on the shelf.</summary>
    public required SceneObject shellObjects;

    /// <summary>It is on the shelf, or on its way there.</summary>
    private bool isObjectPlaced;
    private Vector2 initialpos;
    private Vector2 initialscale;
    private Vector2 grabOffset;

    public bool CanBeDragged => !isObjectPlaced && Owner.IsActive;

    private VisualEffetManager effectManagerInstance => challengeControllerInstance.effectManagerInstance;

    public void Press()
    {
        // A book still flying home can't be caught, since the flight would go on moving it.
        if (!CanBeDragged || IsInHand || Owner.Require<TransformAnimation>().startAnim)
            return;
        IsInHand = true;
        effectManagerInstance.PickUp(Owner);
        // Keeps the book from jumping to the pointer. Pressed at x = 3 with the book at 2.5, the
        // offset is 0.5, and a drag to 4 puts the book at 3.5.
        grabOffset = Pointer.Position - Owner.Position;
    }

    public void CarryTo(Vector2 position)
    {
        if (!IsInHand)
            return;
        Owner.Position = position;
    }

    public void Release()
    {
        if (!IsInHand)
            return;
        var game = challengeControllerInstance;
        game.SetVariablesBeforeAnswerCheck();
        IsInHand = false;
        if (!Owner.Touches(game.shelf))
        {
            // Layer and scale are reset on landing, so the book keeps its picked-up look during
            // the flight.
            TransformAnimation.Fly(Owner, initialpos, withScaling: false, _ => Settle());
            return;
        }
        GoToShelf();
        // Books dropped by hand are counted here, those sent by the event are not. The fifth ends
        // the wait and plays no snap.
        if (++game.countObjectDrops == Books)
            game.isbreakwhileloop = true;
        else
            game.PlayeAudio();
    }

    protected override void OnCreate()
    {
        challengeControllerInstance.endAnimationOfEndSeqStarts += StartsTheAutoMovingSequence;
        (initialpos, initialscale) = (Owner.Position, Owner.Scale);
    }

    protected override void OnPress() => Press();

    protected override void OnDrag() => CarryTo(Pointer.Position - grabOffset);

    protected override void OnRelease() => Release();

    private void StartsTheAutoMovingSequence()
    {
        if (!isObjectPlaced)
            GoToShelf();
    }

    private void Settle()
    {
        effectManagerInstance.ResetLayerOfOption(Owner);
        Owner.Scale = initialscale;
    }

    /// <summary>
    /// Clearing IsInHand makes a later Release do nothing, so a book taken from the child's hand by
    /// the event is not counted or sent twice.
    /// </summary>
    private void GoToShelf()
    {
        (isObjectPlaced, IsInHand, Owner.Require<Collider>().Enabled) = (true, false, false);
        TransformAnimation.Fly(
            Owner,
            shellObjects.Position,
            withScaling: false,
            book => (shellObjects.Active, book.Active) = (true, false)
        );
    }
}

/// <summary>Lets go of a book when the rest go to the shelf by themselves.</summary>
public sealed class Override_Game_629_KeyBoardAccessibilityGeneric : StageKeyboard
{
    public void InitDragFalseSet()
    {
        // The stop button keeps its highlight. Any other object loses it, and with nothing
        // highlighted the reset runs too.
        if (tempHighlightedObject?.Tag != FocusTags.StopButton)
            ResetTempHighlightedObject();
    }
}
