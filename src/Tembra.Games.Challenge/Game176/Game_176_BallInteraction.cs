/*
 * Turns a drag on the pile into a drag of the controller's single ball. Pointer events and the
 * Press, CarryTo and Release calls share the same path: TakeBall shows the ball, CarryTo moves it,
 * and Release hands it to the controller to be judged.
 */
namespace Tembra.Games.Challenge.Game176;

/// <summary>The pile of balls. Wherever it is taken hold of, a ball comes out and follows the hand.</summary>
public sealed class Game_176_BallInteraction : Component, IDraggable
{
    private Game_176_ChallengeController challengeControllerInstance = null!;

    public bool CanBeDragged => Game.introCanInteract;
    private Game_176_ChallengeController Game => challengeControllerInstance;

    public void Press() => TakeBall(Owner.Position);

    /// <summary>The grip goes along with the ball, since the keyboard steers whatever has the focus.</summary>
    public void CarryTo(Vector2 position)
    {
        if (!CanBeDragged || !IsInHand)
            return;
        Game.ballObjToDrag.Position = Owner.Position = position;
    }

    public void Release()
    {
        if (!IsInHand)
            return;
        // Input is closed before the controller is called, because CheckBallRealeseAction decides
        // whether to open it again; the other way round, its decision would be overwritten.
        IsInHand = Game.introCanInteract = Game.ballPileGlow.Active = false;
        // CarryTo has moved the grip along with the ball, so it has to go back to the pile for the
        // next drag.
        Owner.LocalPosition = Vector2.Zero;
        Game.CheckBallRealeseAction();
    }

    protected override void OnCreate() => challengeControllerInstance = World.Find<Game_176_ChallengeController>()!;

    protected override void OnPress() => TakeBall(Pointer.Position);

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease() => Release();

    private void TakeBall(Vector2 at)
    {
        var ball = Game.ballObjToDrag;
        // A ball that is still showing, in the hand or on its way home, blocks a second one.
        if (!CanBeDragged || ball.Active)
            return;
        Game.audioManagerInstance.PlayAudioClip(Game.ballPickUpAudioClip);
        (ball.Position, ball.Picture().Sprite) = (
            at,
            Game.colouredBallsList[Chance.Range(0, Game.colouredBallsList.Count)]
        );
        IsInHand = ball.Active = Game.ballPileGlow.Active = true;
        Game.effectManagerInstance.GetTransformValueOfOption(ball);
    }
}
