namespace Tembra.Games.Challenge.Game019;

/// <summary>
/// The effects of a game with loose balls, which also keeps a wall just outside each side of the view.
/// </summary>
public sealed class EndGame_ColliderPositioning : VisualEffetManager
{
    // Each is as wide as its scale.
    public SceneObject? leftWall;
    public SceneObject? rightWall;

    protected override void OnEnable()
    {
        float edge = Camera.Main.View.Max.X;
        leftWall?.Position = new Vector2(-edge - leftWall.Scale.X / 2, 0);
        rightWall?.Position = new Vector2(edge + rightWall.Scale.X / 2, 0);
    }
}
