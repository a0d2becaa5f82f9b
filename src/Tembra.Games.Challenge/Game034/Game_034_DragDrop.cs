using Tembra.Games.Sets.SocketMachine;

namespace Tembra.Games.Challenge.Game034;

/// <summary>Picking up a ball or a star sends the hand away.</summary>
public sealed class Game_034_DragDrop : SocketPiece
{
    protected override void OnPickUp() =>
        ((Game_034_OverrideChallengeController)ManagerInstance).tutorialHand.Active = false;
}
