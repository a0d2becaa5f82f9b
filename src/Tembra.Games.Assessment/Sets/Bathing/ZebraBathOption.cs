namespace Tembra.Games.Assessment.Sets.Bathing;

/// <summary>
/// A zebra, which can be dragged only before the question, or an answer, which can be tapped only after it.
/// </summary>
public abstract class ZebraBathOption : GameOption<ZebraBathController>
{
    protected override bool IsDraggable => base.IsDraggable && !Game.dragFinished;

    protected override bool IsTappable => optionType == GameCategory.OptionSelection && Game.dragFinished;

    protected override void PickUp()
    {
        base.PickUp();
        Game.tutorialHand.Active = false;
        Get<Animator>()?.Enabled = true;
    }
}
