namespace Tembra.Games.Challenge.Game496;

/// <summary>
/// A small stick in the tray. What the child drags out of it has the size of the sticks on the board.
/// </summary>
public sealed class Game_496_InteractionManager : CopyOption<Game_496_ChallengeController>
{
    protected override void PickUp()
    {
        base.PickUp();
        Owner.Scale = Vector2.One;
    }
}
