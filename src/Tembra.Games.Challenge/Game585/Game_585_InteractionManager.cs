namespace Tembra.Games.Challenge.Game585;

/// <summary>A thing on the tray, to be held into the light.</summary>
public sealed class Game_585_InteractionManager : GameOption<Game_585_ChallengeController>
{
    public bool IsRightInLight => Option is { IsCorrect: true } && Game.PlaceInLight(Owner.Position) is not null;

    protected override void Drop(SceneObject? zone) => base.Drop(zone ?? Game.PlaceInLight(Owner.Position));
}
