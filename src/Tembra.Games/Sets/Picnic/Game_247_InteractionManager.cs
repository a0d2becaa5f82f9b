namespace Tembra.Games.Sets.Picnic;

/// <summary>A fruit, a place in the basket that shows one and can be dragged out, or the green button.</summary>
public sealed class Game_247_InteractionManager : GameOption<Game_247_ChallengeController>
{
    public const int NoFruit = -1;

    public bool isBasketObject;

    /// <summary>The option whose fruit a place in the basket shows.</summary>
    public int representsObjOfID = NoFruit;
    public Sprite? btnUpSprite;
    public Sprite? btnDownSprite;
    public InteractionType ObjInteractionType;

    public enum InteractionType
    {
        DragDrop,
        tap,
    }

    public bool IsPresent => Owner.Picture().Enabled;

    protected override bool IsDraggable => ObjInteractionType == InteractionType.DragDrop && Game.ChallengeId > 0;

    public override void Press()
    {
        if (StaticGameValues.CanClickGameOptions)
            Show(btnDownSprite);
        base.Press();
    }

    public override void Release()
    {
        Show(btnUpSprite);
        base.Release();
    }

    public override void Tap()
    {
        Show(btnUpSprite);
        base.Tap();
    }

    /// <summary>Shows it and lets it be touched, or neither.</summary>
    public void SetPresent(bool isPresent) => Owner.Picture().Enabled = Owner.Require<Collider>().Enabled = isPresent;

    protected override void SubmitTap() => Game.CheckForCorrectAns(Owner);

    protected override void PickUp()
    {
        shouldMove = true;
        audioManagerInstance.PlayAudioClip(Option?.interactionOptionData.OptionPickUpAdioClip);
        Game.TutHandSwitch(false);
        effectManagerInstance.PickUp(Owner);
        grabOffset = Pointer.Position - Owner.Position;
    }

    private void Show(Sprite? look)
    {
        if (look is not null)
            Owner.Picture().Sprite = look;
    }
}
