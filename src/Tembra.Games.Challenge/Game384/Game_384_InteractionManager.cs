namespace Tembra.Games.Challenge.Game384;

/// <summary>
/// The script of a flower in a bunch, which is tapped, and of the one in the child's hand, which is dragged.
/// </summary>
public sealed class Game_384_InteractionManager : GameOption<Game_384_ChallengeController>
{
    public InteractionType objIntType;

    public enum InteractionType
    {
        FlowerTap,
        FlowerDrag,
    }

    protected override bool IsDraggable => objIntType == InteractionType.FlowerDrag;

    protected override void SubmitTap() => Game.TapFlower(Owner, sequanceId);
}
