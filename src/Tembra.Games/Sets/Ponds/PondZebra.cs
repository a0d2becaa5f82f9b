using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Sets.Ponds;

/// <summary>A zebra on the bank, which goes into the pond, or one in the pond, which can be led out again.</summary>
public abstract class PondZebra<TManager> : ZebraDrag<TManager>
    where TManager : PondQuestionManager
{
    /// <summary>It is the figure of a pond slot.</summary>
    public bool isInPOND;

    private Sprite? currentSprite;

    public override bool CanBeDragged => base.CanBeDragged && (!isInPOND || managerInstance.canMovefromPond);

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
        // Who counts those in the pond and goes on to their number has not led any out.
        if (isInPOND && World.Find<IGameCourse>()!.Answers.FirstOrDefault(IsUnderFinger) is { } number)
        {
            PulledAnswer.Take(number);
            return false;
        }
        if (isInPOND)
        {
            managerInstance.TakeZebraFromPOND();
            Owner.Parent!.Active = false;
            return false;
        }
        managerInstance.DropZebraIntoPOND();
        return true;
    }

    private static bool IsUnderFinger(SceneObject answer) =>
        answer.IsActive && answer.Get<HitArea>()?.Contains(Pointer.Position) == true;

    protected override void GoBack()
    {
        base.GoBack();
        Picture.Sprite = currentSprite;
    }
}
