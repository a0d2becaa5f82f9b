namespace Tembra.Games.Challenge.Game513;

/// <summary>
/// The picture that stands for a target. Tapped, it lights the target up and has the host say what goes there.
/// </summary>
public sealed class InteractionManager_Game_513 : Tappable
{
    private const double HighlightTime = 0.35;

    public required int target;
    public required SceneObject highlight;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions && !Game.challengeCompleted;

    private static ChallengeController_Game_513 Game => World.Find<ChallengeController_Game_513>()!;

    protected override void Act()
    {
        highlight.Active = true;
        After(HighlightTime, () => highlight.Active = false);
        Game.PlayTarget(target);
    }
}
