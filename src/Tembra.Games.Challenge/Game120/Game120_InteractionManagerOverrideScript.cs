namespace Tembra.Games.Challenge.Game120;

/// <summary>A shape, which is dragged into the machine and pressed to come out again, or the check button.</summary>
public sealed class Game120_InteractionManagerOverrideScript : GameOption<Game120_ChallengeConOverrideScript>
{
    public required interactionType objetctInteractionType;

    public enum interactionType
    {
        Drag,
        Tap,
    }

    /// <summary>The press under way has sent it out of the machine.</summary>
    private bool isSentOut;

    protected override bool IsDraggable => objetctInteractionType == interactionType.Drag;
    protected override bool IsInHand => base.IsInHand || isSentOut;

    public override void Release()
    {
        isSentOut = false;
        base.Release();
    }

    protected override void PickUp()
    {
        if (Owner.Require<TransformAnimation>().startAnim || Game.HasJustPlaced(Owner))
            return;
        Game.TutHandObj.Active = false;
        isSentOut = Game.ObjRemoveFromMachine(Owner);
        if (!isSentOut)
            base.PickUp();
    }

    protected override void Cancel()
    {
        if (isSentOut)
            Game.ReturnToMachine(Owner);
        else
            base.Cancel();
        isSentOut = false;
    }

    protected override void Drop(SceneObject? zone)
    {
        if (!Touches(Game.TarObj) || !Game.ObjectPlaced(Owner))
            Game.MoveObjToTarPosition(Owner);
    }

    protected override void SubmitTap() => Game.checkforCorrectAns(sequanceId);
}
