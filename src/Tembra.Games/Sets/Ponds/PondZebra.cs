using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Sets.Ponds;

/// <summary>A zebra on the bank, which goes into the pond, or one in the pond, which can be led out again.</summary>
public abstract class PondZebra<TManager> : ZebraDrag<TManager>
    where TManager : PondQuestionManager
{
    /// <summary>It is the figure of a pond slot.</summary>
    public bool isInPOND;

    private Sprite? currentSprite;

    public override bool CanBeDragged =>
        base.CanBeDragged && (!isInPOND || (!managerInstance.wrongOnce && managerInstance.canMovefromPond));

    protected virtual bool SilencesHost => true;

    private bool isInsidePond => isInsidePool;

    private static Sprite standingZebraSprite => Paddock.StandingZebra;

    protected override void OnPickUp()
    {
        currentSprite = Picture.Sprite;
        if (isInPOND)
            Picture.Sprite = standingZebraSprite;
        if (SilencesHost)
            base.OnPickUp();
    }

    protected override bool Deliver()
    {
        if (isInPOND == isInsidePond)
            return false;
        if (isInPOND)
        {
            managerInstance.TakeZebraFromPOND();
            Owner.Parent!.Active = false;
            return false;
        }
        managerInstance.DropZebraIntoPOND();
        return true;
    }

    protected override void GoBack()
    {
        base.GoBack();
        Picture.Sprite = currentSprite;
    }
}
