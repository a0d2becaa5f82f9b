namespace Tembra.Games.Challenge.Game267;

/// <summary>
/// An option that is tapped, a thing that is dragged, or the sack, which hands out a lump of soil to drag.
/// </summary>
public sealed class Game_267_InteractionManager : GameOption<Game_267_ChallengeController>, IDraggable
{
    public enum InteractionType
    {
        OptionObj,
        SoilBag,
        DragDrop,
    }

    public enum SeedType
    {
        None,
        Cosmos,
        Nasturtium,
    }

    public InteractionType objInteractionType;
    public SeedType seedObjType;

    /// <summary>Shown when it is tapped rightly.</summary>
    public SceneObject? yellowHighlightObj;

    /// <summary>The idle motion of a seed packet.</summary>
    public Animator? parentObjAnim;

    /// <summary>For the sack: the soil that it has handed out.</summary>
    private Game_267_InteractionManager? objToDrag;

    public bool CanBeDragged => IsDraggable && StaticGameValues.CanClickGameOptions;

    protected override bool IsDraggable => objInteractionType != InteractionType.OptionObj;
    protected override bool IsInHand => base.IsInHand || objToDrag is { shouldMove: true };

    protected override void OnStart()
    {
        parentObjAnim = Owner.Parent?.Get<Animator>();
        Get<TransformAnimation>()?.shouldResetAngleToZero = false;
    }

    /// <summary>The keyboard carries the sack's touch area along with the soil, so that the focus follows it.</summary>
    protected override void OnUpdate()
    {
        if (objToDrag is { shouldMove: false })
            (objToDrag, Owner.LocalPosition) = (null, Vector2.Zero);
    }

    public void CarryTo(Vector2 position)
    {
        if (shouldMove || objToDrag is not null)
            Owner.Position = position;
        objToDrag?.CarryTo(position);
    }

    public override void Drag()
    {
        objToDrag?.Drag();
        base.Drag();
    }

    public override void Release()
    {
        objToDrag?.Release();
        base.Release();
    }

    protected override void Cancel()
    {
        if (objToDrag is { } soil)
            soil.shouldMove = false;
        else
            base.Cancel();
    }

    protected override void PickUp()
    {
        if (objInteractionType == InteractionType.SoilBag)
        {
            objToDrag = Game.dirtObj.Require<Game_267_InteractionManager>();
            (objToDrag.Owner.Position, objToDrag.Owner.Scale) = (Owner.Parent!.Position, Vector2.One);
            (objToDrag.Owner.Active, Game.dirBagParticleObj.Active) = (true, false);
            objToDrag.Press();
            return;
        }
        parentObjAnim?.Enabled = false;
        base.PickUp();
        grabOffset = Vector2.Zero;
    }
}
