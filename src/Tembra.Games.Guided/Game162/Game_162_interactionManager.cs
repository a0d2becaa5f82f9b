namespace Tembra.Games.Guided.Game162;

/// <summary>An option that is tapped in challenge 1, dragged in the others, and left alone in the end game.</summary>
public sealed class Game_162_interactionManager : GameOption<Game_162_ChallengeController>
{
    protected override bool IsDraggable => Game.ChallengeId > 1 && !Game.IsInEndGame;
    protected override bool IsTappable => Game.ChallengeId == 1;

    protected override void PickUp()
    {
        base.PickUp();
        grabOffset = Vector2.Zero;
    }
}
