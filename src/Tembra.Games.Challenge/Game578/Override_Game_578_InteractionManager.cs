namespace Tembra.Games.Challenge.Game578;

/// <summary>
/// A tapped answer, the green button, or a season that is dragged. The nearest free container under a season lights
/// up, and a short tap on it says its name.
/// </summary>
public sealed class Override_Game_578_InteractionManager : GameOption<Override_Game_578_ChallengeController>, IDraggable
{
    private double buttonPressTime;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    public override void Press()
    {
        buttonPressTime = Clock.Time;
        base.Press();
    }

    public override void Drag()
    {
        base.Drag();
        InteractionManagerForAccessibility();
    }

    public void CarryTo(Vector2 position)
    {
        if (IsBeingDragged)
            Owner.Position = position;
        InteractionManagerForAccessibility();
    }

    public override void Release()
    {
        if (shouldMove)
            UnHighlightAllObjects();
        base.Release();
    }

    public override void Tap()
    {
        if (!StaticGameValues.CanClickGameOptions || Game.challengeCompleted)
            return;
        if (Owner.Tag == FocusTags.ExtraOptionsOS)
            Game.IterateDraggedObjects();
        else if (!IsDraggable)
            base.Tap();
        else if (ShortTap.Since(buttonPressTime))
            Game.playSeasonSounds(sequanceId);
    }

    /// <summary>A placed season may go back into the container that it comes from.</summary>
    protected override void PickUp()
    {
        base.PickUp();
        Game.PlacementOf(Owner)?.name.Require<Collider>().Enabled = true;
    }

    protected override bool CountsAsDropZone(SceneObject other) => CheckIfTargetObj(other);

    protected override void Drop(SceneObject? zone)
    {
        effectManagerInstance.ResetLayerOfOption(Owner);
        if (zone is null)
            Game.MoveObjToAPositionNew(sequanceId);
        else
            base.Drop(zone);
    }

    private bool CheckIfTargetObj(SceneObject other) => Option?.IndexOfTarget(other) >= 0;

    private void InteractionManagerForAccessibility()
    {
        if (!IsBeingDragged)
            return;
        UnHighlightAllObjects();
        FindDropZone()?.Highlight().Active = true;
    }

    private void UnHighlightAllObjects()
    {
        foreach (var target in Option?.targetObjData ?? [])
            target.targetObject!.Highlight().Active = false;
    }
}
