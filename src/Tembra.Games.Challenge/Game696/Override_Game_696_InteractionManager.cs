namespace Tembra.Games.Challenge.Game696;

/// <summary>
/// A picture for the sockets. Dropping it is no answer, and where the supply is endless it leaves a copy at home.
/// </summary>
public sealed class Override_Game_696_InteractionManager : GameOption<Override_Game_696_ChallengeController>
{
    /// <summary>The script then only holds the button's option index.</summary>
    public bool isGreenButton;

    public Vector2 ObjInitailPos;
    public Vector2 ObjInitialScale;

    /// <summary>It has been picked up from a socket, and so is no longer part of the supply.</summary>
    public bool isPlacedInSocket;

    protected override bool IsDraggable => !isGreenButton;

    protected override bool IsTappable => false;

    public override void Release()
    {
        if (!shouldMove)
            return;
        shouldMove = false;
        effectManagerInstance.ResetLayerOfOption(Owner);
        Owner.Scale = ObjInitialScale;
        if (FindDropZone() is { } socket)
            Game.CheckForDDCorrectAnswer(Owner, socket, sequanceId);
        else if (isPlacedInSocket)
            Game.Discard(Owner);
        else
            Game.ReturnHome(Owner);
        Game.CheckAllObjectPlaced();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (ObjInitailPos, ObjInitialScale) = (Owner.Position, Owner.Scale);
    }

    protected override bool CountsAsDropZone(SceneObject other) =>
        other.Get<Game_696_Latest_TargetManager>() is not null;

    protected override void PickUp()
    {
        Owner.Require<TransformAnimation>().startAnim = false;
        base.PickUp();
        if (!Game.HasEndlessSupply)
            return;
        isPlacedInSocket |= Game.CheckIfIsInSocket(Owner);
        if (!isPlacedInSocket)
            LeaveCopy();
    }

    /// <summary>It takes its place back from the copy that it has left there.</summary>
    protected override void Cancel()
    {
        if (isPlacedInSocket || Game.OptionObject(sequanceId) is not { } copy || copy == Owner)
            return;
        Game.TakeAsOption(sequanceId, Owner);
        Game.Discard(copy);
    }

    private void LeaveCopy()
    {
        var copy = new SceneObject(Owner.Name, Owner.Parent)
        {
            Position = ObjInitailPos,
            Scale = ObjInitialScale,
            Tag = Owner.Tag,
        };
        copy.Add(new SpriteRenderer { Sprite = Owner.Picture().Sprite });
        copy.Add(BoxCollider.Over(Owner.Require<Collider>().LocalBounds));
        Game.TakeAsOption(
            sequanceId,
            copy.AsOption(new Override_Game_696_InteractionManager { sequanceId = sequanceId })
        );
    }
}

/// <summary>Hands the sockets in to be checked.</summary>
public sealed class Game_696_GreenButtonInteraction : Tappable
{
    public override bool IsOpen => Owner.Active && StaticGameValues.CanClickGameOptions;

    protected override void Act() =>
        World.Find<ChallengeController>()!.CheckForCorrectAnswer(Owner.Require<InteractionManager>().sequanceId);
}
