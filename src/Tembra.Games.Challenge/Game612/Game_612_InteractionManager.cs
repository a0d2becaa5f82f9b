/*
 * Turns touches on a tree fruit into picking or counting: while FruitDragInteraction is set,
 * Press, Drag and Release carry it and Release hands it to the controller, and Tap rocks it.
 */
namespace Tembra.Games.Challenge.Game612;

/// <summary>
/// A fruit on the tree. It is picked while the basket wants more, and rocks when it is counted afterwards.
/// </summary>
public sealed class Game_612_InteractionManager : GameOption<Game_612_ChallangeController>
{
    private const float HeldGrowth = 1.2f;

    private bool isWiggleOn;

    private Wiggler Wiggles => field ??= new(this);

    public override void Press()
    {
        if (!Game.FruitDragInteraction || shouldMove)
            return;
        PickUp();
        Owner.Scale = HeldGrowth * effectManagerInstance.initialObjScale;
    }

    public override void Drag()
    {
        if (!Game.FruitDragInteraction || !shouldMove)
            return;
        Owner.Position = Pointer.Position - grabOffset;
    }

    public override void Release()
    {
        if (!Game.FruitDragInteraction || !shouldMove)
        {
            // Picking may have closed while the fruit was held, so the drag ends without a drop
            // being counted.
            AbandonDrag();
            return;
        }
        Game.SetVariablesBeforeAnswerCheck();
        shouldMove = false;
        Game.CheckForDDCorrectAnswerNew(Owner);
    }

    public override void Tap()
    {
        if (!Owner.IsActive || !StaticGameValues.CanClickGameOptions || isWiggleOn)
            return;
        // Stays set until FruitWiggleStop, so a fruit rocks once until the controller stops it on
        // a right answer or at the challenge's end.
        isWiggleOn = true;
        Wiggles.Rock(Owner, Wiggler.ShakeTime);
    }

    public void FruitWiggleStop()
    {
        Wiggles.StopAll();
        isWiggleOn = false;
    }
}
