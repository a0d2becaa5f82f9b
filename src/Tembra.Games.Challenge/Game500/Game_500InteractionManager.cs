namespace Tembra.Games.Challenge.Game500;

/// <summary>While it is dragged, the target on which it would land grows.</summary>
public sealed class Game_500InteractionManager : GameOption<Game_500ChallengeController>
{
    protected override void OnUpdate()
    {
        if (IsBeingDragged)
            Game.ScaleUpTarget(FindDropZone());
    }

    /// <summary>
    /// Who sets the animal down between the homes still thinks, though it touches the wrong one, which has grown to it.
    /// </summary>
    protected override void Drop(SceneObject? home)
    {
        Game.TargetObjectsResize();
        base.Drop(IsRight(home) || IsInFrontOf(home) ? home : null);
    }

    private bool IsRight(SceneObject? home) =>
        Option!.targetObjData.Any(target => target.isCorrectTarget && target.targetObject == home);

    private bool IsInFrontOf(SceneObject? home) =>
        home?.Get<HitArea>()?.Bounds is { } area && Math.Abs(Owner.Position.X - area.Center.X) < area.Width / 2;
}
