namespace Tembra.Games.Challenge.Game336;

/// <summary>
/// An object that lies at its home or on a slot, or the green button. An object has its shadow only at home.
/// </summary>
public sealed class Game_336_InteractionManager : CarryingOption<Game_336_ChallengeManager>
{
    public enum InteractionType
    {
        OptionObj,
        GreenButton,
    }

    public InteractionType objInteractionType;

    protected override bool IsDraggable => objInteractionType == InteractionType.OptionObj;
    protected override bool IsTappable => !IsDraggable && Game.isGreenButtonActive;

    /// <summary>The button answers to a finger that leaves it, wherever that has slid to.</summary>
    public override void Release()
    {
        if (IsDraggable)
            base.Release();
        else
            Tap();
    }

    protected override SceneObject Take()
    {
        if (!Game.IsPlaced(Owner))
        {
            Game.PlacedObjColliderOff();
            audioManagerInstance.PlayAudioClip(Game.objPickClip);
        }
        Owner.HomeShadow().Active = false;
        effectManagerInstance.PickUp(Owner);
        return Owner;
    }

    protected override void LetGo(SceneObject carried)
    {
        Game.SetVariablesBeforeAnswerCheck();
        if (FindDropZone() is { } zone)
            Game.CheckForSlot(this, zone);
        else
            Game.TakeOffSlots(Owner);
        Game.PlacedObjColliderOn();
    }

    protected override void PutBack(SceneObject carried)
    {
        base.PutBack(carried);
        Owner.HomeShadow().Active = !Game.IsPlaced(Owner);
        Game.PlacedObjColliderOn();
    }

    protected override bool CountsAsDropZone(SceneObject other) => true;

    protected override SceneObject? FindDropZone() => Game.Slots.Under(Owner) ?? base.FindDropZone();
}
