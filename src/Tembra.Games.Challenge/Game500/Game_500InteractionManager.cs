namespace Tembra.Games.Challenge.Game500;

/// <summary>While it is dragged, the target on which it would land grows.</summary>
public sealed class Game_500InteractionManager : GameOption<Game_500ChallengeController>
{
    protected override void OnUpdate()
    {
        if (IsBeingDragged)
            Game.ScaleUpTarget(FindDropZone());
    }
}
