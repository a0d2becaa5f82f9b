namespace Tembra.Games.Challenge.Game115;

/// <summary>An option that is held by its middle, and sends the hand away when it is picked up.</summary>
public sealed class Game_115_InteractionManager : GameOption<Game_115_challengeController>
{
    protected override void PickUp()
    {
        base.PickUp();
        grabOffset = Vector2.Zero;
        Game.ShowHand(false);
    }
}
