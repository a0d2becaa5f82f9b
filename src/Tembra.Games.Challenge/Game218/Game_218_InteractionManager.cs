namespace Tembra.Games.Challenge.Game218;

/// <summary>
/// An object that is dragged between tray and slots, or the green button, which answers as it is let go.
/// </summary>
public sealed class Game_218_InteractionManager : GameOption<Game_218_ChallengeController>
{
    public InteractionType objInteractionType;

    /// <summary>Its place in the tray.</summary>
    public Vector2 initialPosition;

    public enum InteractionType
    {
        OptionObj,
        GreenButton,
    }

    protected override bool IsDraggable => !IsButton;

    private bool IsButton => objInteractionType == InteractionType.GreenButton;

    private Game_218_ChallengeController.OptionData Record => Game.OppOptions[sequanceId];

    /// <summary>Nothing is taken out of the air, or its flight would end somewhere else than the slots say.</summary>
    public override void Press()
    {
        if (IsButton && StaticGameValues.CanClickGameOptions)
            Owner.Picture().Sprite = Game.btnDownSprite;
        if (!Owner.Require<TransformAnimation>().startAnim)
            base.Press();
    }

    /// <summary>Enter on the button is a tap without a release.</summary>
    public override void Tap()
    {
        if (IsButton)
            Game.LetGoOfButton(this);
    }

    public override void Release()
    {
        if (IsButton)
            Game.LetGoOfButton(this);
        else
            base.Release();
    }

    /// <summary>Gives it the layer and the size of an object that nobody holds.</summary>
    public void Settle()
    {
        effectManagerInstance.ResetLayerOfOption(Owner);
        Owner.Scale = effectManagerInstance.initialObjScale;
    }

    /// <summary>Takes it out of the child's hand, back to where it was picked up.</summary>
    public void PutBack()
    {
        if (!shouldMove)
            return;
        AbandonDrag();
        ShowInSlot(true);
    }

    protected override void OnStart() => initialPosition = Owner.Position;

    protected override void PickUp()
    {
        foreach (var other in Game.OppOptions)
            other.Input.ShowInSlot(other != Record);
        Game.bottomTargetObjCollider.Enabled = Record.isPlaced;
        shouldMove = true;
        Game.TutHandSwitch(false);
        effectManagerInstance.PickUp(Owner);
        grabOffset = Pointer.Position - Owner.Position;
    }

    protected override SceneObject? FindDropZone() =>
        Game.Slots.Under(Owner)
        ?? (Touches(Game.bottomTargetObjCollider.Owner) ? Game.bottomTargetObjCollider.Owner : null);

    protected override void Drop(SceneObject? zone)
    {
        if (zone == Game.bottomTargetObjCollider.Owner)
        {
            if (Game.isBtnPromptPlaying)
                Game.PauseTimeline();
            Game.isBtnPromptPlaying = false;
            Game.SendPlacedObjBackToInitialPos(this, shouldResetVariable: true);
        }
        else if (zone is not null && Game.GetTargetIDFromTarget(zone) != Game.GetTargetIDFromObj(Owner))
            Game.CheckAndSlotObj(this, zone);
        else
            TransformAnimation.Fly(Owner, effectManagerInstance.initialObjPos, withScaling: false, _ => ArriveBack());
    }

    private void ArriveBack()
    {
        Settle();
        Game.AcceptOptionInput();
        ShowInSlot(true);
        Game.bottomTargetObjCollider.Enabled = false;
    }

    private void ShowInSlot(bool isShown)
    {
        if (Record.isPlaced)
            Game.Slots.targetSprite[Record.placedAtTargetID].Sprite = isShown ? Record.optionSprite.Sprite : null;
    }
}
