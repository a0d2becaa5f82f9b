namespace Tembra.Games.Challenge.Game635;

/// <summary>
/// Whoever finds the word while the host still asks for it has found it as soon as he has finished. That holds for the
/// way that a round is made for by itself, and here for the other: the word is tapped where a ball is expected, or the
/// ball brought where a tap is.
/// </summary>
internal sealed class EarlyShot(IGameCourse game, SceneObject ball, HitArea hoop, SceneObject board, bool isByBall)
    : Component
{
    private bool isEarly;
    private bool isAimed;

    protected override void OnEnable() => isEarly = isAimed = false;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            (isEarly, isAimed) = (!StaticGameValues.CanClickGameOptions, false);
        if (Pointer.WentUp && isEarly)
            isAimed = hoop.Contains(Pointer.Position) && Pointer.LastTarget?.IsWithin(ball) == isByBall;
        if (!isAimed || !game.AwaitsAnswer)
            return;
        isAimed = false;
        board.Require<InteractionManager>().Tap();
    }
}
