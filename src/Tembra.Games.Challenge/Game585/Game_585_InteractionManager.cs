namespace Tembra.Games.Challenge.Game585;

/// <summary>A thing on the tray, to be held into the light.</summary>
public sealed class Game_585_InteractionManager : GameOption<Game_585_ChallengeController>
{
    /// <summary>Whoever holds up the right thing just beside the light has meant it.</summary>
    private const float Beside = 0.5f;

    public bool IsRightInLight => Option is { IsCorrect: true } && Game.PlaceInLight(Owner.Position) is not null;

    /// <summary>Beside the flashlight it may also touch the child.</summary>
    protected override void Drop(SceneObject? zone) =>
        base.Drop(Game.PlaceInLight(Owner.Position, Option is { IsCorrect: true } ? Beside : 0) ?? zone);
}
