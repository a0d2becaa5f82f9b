namespace Tembra.Games.Sets.Baskets;

/// <summary>
/// A thing to pick, a place in the basket, whose thing can be dragged out again, or the green button.
/// </summary>
public sealed class Game_094_124_InteractionManager : GameOption<Game_094_124_ChallengeController>
{
    public bool isBasketObject;

    /// <summary>The option that this place shows; -1 while it is empty.</summary>
    public int representsObjOfID = -1;

    // For the button.
    public Sprite? btnUpSprite;
    public Sprite? btnDownSprite;

    public bool IsFilled => representsObjOfID >= 0;

    public override void Press()
    {
        if (IsTappable && StaticGameValues.CanClickGameOptions)
            Owner.Picture().Sprite = btnDownSprite;
        // The keyboard may still hold the focus on a thing that has gone into the basket, or out of it.
        if (Owner.Require<Collider>().Enabled)
            base.Press();
    }

    public override void Release()
    {
        if (IsTappable)
            Owner.Picture().Sprite = btnUpSprite;
        base.Release();
    }

    protected override void SubmitTap() => Game.CheckForCorrectAns(Owner);
}
