namespace Tembra.Games.Challenge.Game134;

/// <summary>A thing on the workbench. It is held by its middle, and letting go of it does not stop the wait.</summary>
public sealed class Game134_InteractionManager : GameOption<Game134_ChallengController>
{
    /// <summary>It is on its way to the magnet or back, and has no place to be taken from.</summary>
    private bool isOptionMoving => Owner.Require<TransformAnimation>().startAnim;

    public override void Press()
    {
        if (StaticGameValues.CanClickGameOptions && Game.correctAnsCount == 0)
            Game.game134_MagnetManager.SetTutHandInactive();
        if (!isOptionMoving)
            base.Press();
    }

    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        shouldMove = false;
        Drop(FindDropZone());
    }

    protected override void PickUp()
    {
        Game.game134_MagnetManager.UpdateMagnetWaitTime();
        Game.promptOnce = false;
        base.PickUp();
        grabOffset = Vector2.Zero;
    }
}
