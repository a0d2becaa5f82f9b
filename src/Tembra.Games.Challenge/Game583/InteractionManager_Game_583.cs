namespace Tembra.Games.Challenge.Game583;

/// <summary>Lights the nearest target that it touches while it is carried.</summary>
public sealed class InteractionManager_Game_583 : GameOption<ChallangeController_Game_583>
{
    private IEnumerable<SceneObject> Targets => Option!.targetObjData.Select(target => target.targetObject!);

    public void unHighlightAllObjects() => Light(null);

    public void HighlightNearest() => Light(shouldMove ? FindDropZone() : null);

    public override void Drag()
    {
        base.Drag();
        if (IsBeingDragged)
            HighlightNearest();
    }

    protected override void PickUp()
    {
        Game.StartClock();
        Game.PauseTimeline();
        unHighlightAllObjects();
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        unHighlightAllObjects();

        // A prompt that began while it was held would open the others before it has landed.
        Game.PauseTimeline();
        base.Drop(zone);
    }

    protected override void Cancel()
    {
        unHighlightAllObjects();
        base.Cancel();
    }

    private void Light(SceneObject? lit)
    {
        foreach (var target in Targets)
            target.Highlight().Active = target == lit;
    }
}
