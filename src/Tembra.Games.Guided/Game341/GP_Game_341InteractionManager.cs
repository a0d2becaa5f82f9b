namespace Tembra.Games.Guided.Game341;

/// <summary>
/// A button, which counts while it is in the basket and goes home from anywhere else; or the green button.
/// </summary>
public sealed class GP_Game_341InteractionManager : GameOption<GP_Game_341ChallengeController>
{
    public bool inBasket;

    private Vector2 initPos;

    /// <summary>Goes back to where it lay at first.</summary>
    public void FlyBack()
    {
        inBasket = false;
        TransformAnimation.Fly(Owner, initPos, withScaling: false, _ => { });
    }

    public override void Tap()
    {
        if (TakesTap)
            Game.pulseTimer = 0;
        base.Tap();
    }

    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        (Game.pulseTimer, shouldMove, Owner.Scale) = (0, false, Vector2.One);
        effectManagerInstance.ResetLayerOfOption(Owner);

        var wasCounted = inBasket;
        inBasket = Game.Basket.Require<Collider>().Contains(Owner.Position);
        if (wasCounted)
            Game.RemoveButton(dontCheckForGreenButton: inBasket);
        if (inBasket)
            Game.AddButton(sequanceId, noAudio: wasCounted);
        else
            FlyBack();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        initPos = Owner.Position;
    }

    /// <summary>The last button may still be being counted aloud.</summary>
    protected override void PlayPickUpSound() { }

    protected override void PickUp()
    {
        // A button that is caught in the air leaves its flight, and so is not counted aloud.
        Owner.Require<TransformAnimation>().startAnim = false;
        base.PickUp();
    }
}
