using Tembra.Games.Sets.SocketMachine;

namespace Tembra.Games.Guided.Game034;

/// <summary>Picking up a ball or a star sends the hand for its kind away.</summary>
public sealed class GP_Game_034_DragDrop : SocketPiece
{
    protected override void OnPickUp()
    {
        var game = (GP_Game_034_OverrideController)ManagerInstance;
        (isBall ? game.tutorialHandForBall : game.tutorialHandForStar).Active = false;
    }
}
