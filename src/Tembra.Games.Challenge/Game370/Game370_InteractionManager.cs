/*
 * Takes the input for the objects and for the green button, told apart by objInteractionType. A
 * drag starts in Take and ends in LetGo or PutBack, which both switch the objects' colliders on
 * again. The button goes through HandIn, from a tap or a release. The state of the row is the
 * controller's, and sequanceId finds the object's record there.
 */
namespace Tembra.Games.Challenge.Game370;

/// <summary>Carries an object into, between and out of the slots; on the green button it hands the row in.</summary>
public sealed class Game370_InteractionManager : CarryingOption<Game370_ChallengeController>
{
    public InteractionType objInteractionType;

    public enum InteractionType
    {
        OptionObj,
        GreenButton,
    }

    protected override bool IsDraggable => objInteractionType == InteractionType.OptionObj;

    private OptionData Item => Game.Objects[sequanceId];

    /// <summary>Enter lets go of the button at once.</summary>
    public override void Tap() => HandIn();

    public override void Release()
    {
        HandIn();
        base.Release();
    }

    protected override SceneObject Take()
    {
        Owner.HomeShadow().Active = false;
        effectManagerInstance.PickUp(Owner);
        // A placed object keeps its record while it is carried and only its slot looks empty.
        // LetGo needs that record to tell whether it comes back to the same slot.
        if (Item.isPlaced)
            Game.GetObject(Owner);
        else
        {
            Game.PlacedObjColliderOff();
            audioManagerInstance.PlayAudioClip(Game.objPickClip);
        }
        return Owner;
    }

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        var slot = Game.Slots.Under(Owner);
        if (slot is null)
        {
            // Does nothing for an object that came from home; one from the row frees its slot and
            // puts the button out.
            Game.Vacate(Item);
            Game.MoveObjToIniPosition(Game.ObjPosition(Owner), Owner, reopenInput: true);
        }
        else if (slot == Game.Slots.tagetObj.ElementAtOrDefault(Game.GetTargetIDFromObj(Owner)))
        {
            // Back in its own slot: the picture that Take turned on is hidden again, and a lit
            // button stays lit. An object without a slot doesn't get here, as ElementAtOrDefault
            // gives null for it.
            slot.Picture().Enabled = false;
            Game.SendHome(Owner, reopenInput: true);
        }
        else
            Game.CheckForSlot(this, slot);
        Game.PlacedObjColliderOn();
    }

    protected override void PutBack(SceneObject carried)
    {
        base.PutBack(carried);
        Owner.HomeShadow().Active = !Item.isPlaced;
        Game.PlacedObjColliderOn();
    }

    private void HandIn()
    {
        // Objects come through here on release as well, and IsDraggable stops them. For the
        // button, the row has to be full and nothing may still be flying.
        if (!IsDraggable && StaticGameValues.CanClickGameOptions && Game.isGreenButtonActive && !IsAnythingFlying)
            Game.CheckForCorrectAnswer(sequanceId);
    }
}
