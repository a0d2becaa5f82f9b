/*
 * Handles dragging for the shapes and, with the same class, the tap on the green button. PickUp
 * makes a placed shape visible again, CarryTo keeps it on the screen, and Drop decides from
 * isPlaced, isCorrectShape and the touch with the target area what becomes of it. The controller
 * owns the slots and sets isPlaced when it accepts a shape; Drop clears it when the shape leaves
 * the figure.
 */
namespace Tembra.Games.Challenge.Game350;

public enum EObjectInteraction
{
    Tap,
    DragDrop,
}

/// <summary>
/// A shape, which stays wherever it is let go unless the figure takes or refuses it; or the green button.
/// </summary>
public sealed class Game_350_InteractionManager : GameOption<Game_350_ChallengeController>, IDraggable
{
    private const double DecoyFadeTime = 0.25;

    public required EObjectInteraction objInteractionType;
    public EShapeType optionShapeType;

    /// <summary>False for a decoy.</summary>
    public bool isCorrectShape = true;
    public bool isPlaced;

    /// <summary>
    /// Where the current drag began. Only a decoy let go inside the figure returns to it.
    /// </summary>
    private Vector2 initialPosition;

    public bool CanBeDragged => IsDraggable;

    public bool LiesLooseInFigure => isCorrectShape && !isPlaced && isInsideArea;

    protected override bool LiesAnywhere => true;
    protected override bool IsDraggable => objInteractionType == EObjectInteraction.DragDrop;

    private bool isInsideArea => Touches(Game.TargetArea);

    public void CarryTo(Vector2 position) => Owner.Position = Constrain(position);

    public void DisableDecoyShapeSprite()
    {
        if (!isCorrectShape)
            Game.Fade(Owner, 0, DecoyFadeTime);
    }

    protected override void OnEnable()
    {
        // The event is static, so OnDisable has to unsubscribe, or it would go on holding and
        // calling this shape.
        Game_350_ChallengeController.OnCorrectAnsGiven += DisableDecoyShapeSprite;
        // Shapes can be grabbed at once; the button stays off until the controller enables it.
        Owner.Require<Collider>().Enabled = IsDraggable;
    }

    protected override void OnDisable() => Game_350_ChallengeController.OnCorrectAnsGiven -= DisableDecoyShapeSprite;

    protected override void PickUp()
    {
        if (isPlaced)
            Game.DeActivateAnsSeqObjInsideTarget(Owner);
        initialPosition = Owner.Position;
        base.PickUp();
    }

    protected override Vector2 Constrain(Vector2 position)
    {
        // Half the size is kept from each edge, so the whole shape stays visible: a shape 2 wide
        // on a screen from -8 to 8 can go from -7 to 7.
        var half = Owner.Picture().LocalBounds.Size / 2;
        return Vector2.Clamp(position, Screen.Bounds.Min + half, Screen.Bounds.Max - half);
    }

    protected override void Drop(SceneObject? zone)
    {
        // Both are read before PutDown, and the position is written back after it, so the shape
        // ends where it was let go.
        var (isInside, letGoAt) = (isInsideArea, Owner.Position);
        effectManagerInstance.PutDown(Owner);
        Owner.Position = letGoAt;
        Game.AcceptOptionInput();

        if (isPlaced && isInside)
            Game.ReActivateAnsSeqObjInsideTarget(Owner);
        else if (isPlaced)
        {
            // Cleared before the controller frees the slot, since its search for loose shapes
            // reads this flag.
            isPlaced = false;
            Game.RemovePlacedShapeFromCurrentAnsSeq(Owner);
        }
        else if (isInside && isCorrectShape)
            Game.CheckForDDCorrectAnswer(Owner, Game.TargetArea, sequanceId);
        else if (isInside)
        {
            Owner.Position = initialPosition;
            audioManagerInstance.PlayAudioClip(Game.shapeNeutralDropSoundEffectClip);
        }
    }
}
