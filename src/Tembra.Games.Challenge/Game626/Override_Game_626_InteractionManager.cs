/*
 * Handles taps and drags on the game's objects, and the button that submits the order. One class
 * serves several kinds of object, and the owner's name tells the book cover from the rest. A drag
 * runs from PickUp to Drop, where a null zone sends the object back to the initial position stored
 * under its sequanceId.
 */
namespace Tembra.Games.Challenge.Game626;

/// <summary>An answer that is tapped, a picture that is put in order, or the cover of the book.</summary>
public sealed class Override_Game_626_InteractionManager : GameOption<Override_Game_626_ChallengeController>
{
    public const string CoverName = "Book_Cover";

    private const double ShrinkTime = 0.2;
    private const double ReturnTime = 0.3;

    public override void Tap()
    {
        if (Owner.Name != CoverName)
            base.Tap();
        else if (Game.CanInteractWithBook)
            Game.AfterBookInteraction();
    }

    protected override void PickUp()
    {
        // A flight home begun by an earlier Drop may still be running, and would pull against the
        // drag.
        Game.StopMoving(Owner);
        base.PickUp();
        ScaleDownObjAccordingToTarget();
    }

    protected override void Drop(SceneObject? zone)
    {
        // Ends the shrinking that PickUp began, which on a release within 0.2 seconds would still
        // work against the return to scale 1.
        StopAllRoutines();
        effectManagerInstance.ResetLayerOfOption(Owner);
        if (zone is not null)
        {
            base.Drop(zone);
            return;
        }
        Game.MoveObj(Owner, Game.InitialPositionsForopp4[sequanceId], ReturnTime, scale: 1);
        Game.ResetTrackerDataAfterDraggingFromTarget(sequanceId);
        // Waits as long as the flight takes, so input reopens when the object is due back.
        After(ReturnTime, Game.AcceptOptionInput);
    }

    private void ScaleDownObjAccordingToTarget()
    {
        const float Held = Override_Game_626_ChallengeController.SlottedScale;
        StartRoutine(() => VisualEffetManager.ScaleObject(Owner, ShrinkTime, Held, Held));
    }
}

/// <summary>The green button, which hands the order in.</summary>
public sealed class Game_626_GreenButtonManager : GameOption<Override_Game_626_ChallengeController>
{
    protected override void SubmitTap()
    {
        Game.AfterGreenButtonClick();
        base.SubmitTap();
    }
}
