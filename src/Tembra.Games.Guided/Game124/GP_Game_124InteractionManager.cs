namespace Tembra.Games.Guided.Game124;

/// <summary>
/// A thing that goes into the basket and out again. Outside it, it stays where it is let go, if in reach.
/// </summary>
public sealed class GP_Game_124InteractionManager : GameOption<GP_Game_124ChallengeController>
{
    /// <summary>Where it grows.</summary>
    public Vector2 Start { get; private set; }

    protected override bool IsTappable => false;
    private bool WasInBasket => Game.IsInBasket(Owner);
    private bool IsOverBasket => Game.basket.Owner.Require<Collider>().Contains(Owner.Position);

    protected override void OnStart() => Start = Owner.Position;

    protected override bool CountsAsDropZone(SceneObject other) => other == Game.basket.Owner;

    protected override void Drop(SceneObject? zone)
    {
        if (zone is not null && !WasInBasket)
        {
            base.Drop(zone);
            return;
        }
        Owner.Scale = effectManagerInstance.initialObjScale;
        effectManagerInstance.ResetLayerOfOption(Owner);
        if (zone is not null && IsOverBasket)
        {
            TransformAnimation.Fly(
                Owner,
                Option!.targetObjData[0].spriteObject!.Position,
                withScaling: false,
                _ => Game.WaitForAnswer()
            );
            return;
        }
        Game.LeaveOutside(Owner);
        // Beyond the play it would be lost behind a character or a button, and at the basket's edge it would seem to be in it.
        if (zone is not null || !Floor.Play.Contains(Owner.Position))
            Owner.Position = Start;
        Game.WaitForAnswer();
    }
}
