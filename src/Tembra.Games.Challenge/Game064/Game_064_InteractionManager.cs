namespace Tembra.Games.Challenge.Game064;

/// <summary>An option that belongs to one challenge, and stands upright again when it is let go.</summary>
public sealed class Game_064_InteractionManager : InteractionManager
{
    public required int challengeID;
    public InteractionType objInteractionType;

    private float localRotationVal;

    public enum InteractionType
    {
        DragDrop,
        Tap,
    }

    protected override bool IsDraggable => base.IsDraggable && challengeID == challengeControllerInstance.ChallengeId;

    public override void Drag()
    {
        if (objInteractionType == InteractionType.DragDrop)
            base.Drag();
    }

    public override void Release()
    {
        base.Release();
        Owner.Rotation = localRotationVal;
    }

    protected override void OnEnable() => localRotationVal = Owner.Rotation;
}
