using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Challenge.Game1150;

/// <summary>A zebra that is led into the barn, or one in its stall that is led out again.</summary>
public sealed class STDGame_150_ZebraDragDrop : LoosePiece
{
    public bool isInBarn;

    /// <summary>How a zebra from a stall looks while it is led out.</summary>
    public Sprite? standingZebraSprite;

    private STDGame_150_OverrideChallengeController ManagerInstance = null!;
    private Sprite? currentSprite;

    public override bool CanBeDragged => ManagerInstance.canDragZebra && !(isInBarn && ManagerInstance.wrongOnce);
    private bool isInsideBarn => IsOver(Paddock.BarnName);

    protected override void OnCreate() =>
        (ManagerInstance, currentSprite) = (World.Find<STDGame_150_OverrideChallengeController>()!, Picture.Sprite);

    protected override void OnPickUp()
    {
        Picture.Sprite = standingZebraSprite ?? currentSprite;
        if (ManagerInstance.isShowningOptions)
            return;
        // A prompt that is cut short never reaches the signal that would restart the idle clock.
        ManagerInstance.timeLineControllerInstance.Pause();
    }

    protected override bool Deliver()
    {
        if (isInsideBarn == isInBarn)
            return false;
        Picture.Sprite = currentSprite;
        if (isInBarn)
            ManagerInstance.TakeZebraFromBARN();
        else
            ManagerInstance.DropZebraIntoBARN();
        return true;
    }

    protected override void GoBack()
    {
        base.GoBack();
        Picture.Sprite = currentSprite;
    }
}
