namespace Tembra.Games.Guided.Game483;

/// <summary>
/// A card that is tapped, or a piece that is dragged. A piece lies over its number on the number line and shows only
/// while it is held; its ring shows round that number for as long as it can be taken.
/// </summary>
public sealed class GP_Game_483InteractionManager : GameOption<GP_Game_483ChallengeController>
{
    public const string Ring = "Ring";

    public bool ShouldMove => shouldMove;

    protected override void PickUp()
    {
        Owner.Picture().Alpha = 1;
        Game.PulseHolder(Owner, false);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        Owner.Picture().Alpha = 0;
        if (zone is null)
        {
            Game.poofObject.PlayAt(Owner.Position);
            Game.PulseHolder(Owner, true);
        }
        base.Drop(zone);
    }

    protected override void OnLateUpdate()
    {
        if (IsDraggable)
            Owner.Part(Ring).Active = Owner.Require<Collider>().Enabled && !shouldMove;
    }
}

/// <summary>A child who holds a piece with the keyboard is not idle, even while no key is down.</summary>
public sealed class GP_Game_483KeyboardAccessibility : StageKeyboard
{
    public override void ToCheckObjectDrag()
    {
        if (initDrag && StaticGameValues.CanClickGameOptions)
            StaticGameValues.StampTouch();
        base.ToCheckObjectDrag();
    }
}
