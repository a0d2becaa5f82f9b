/*
 * Passes a tap on an egg to the controller, and only while a running test waits for one, so a
 * falling egg cannot be dropped twice.
 */
namespace Tembra.Games.Challenge.Game518;

/// <summary>The tap that drops an egg.</summary>
public sealed class Game_518TestController : Tappable
{
    public Game_518TestController() => Sound = null;

    public override bool IsOpen => challengeController is { CanTouchTestObjects: true, IsTestRunning: true };

    private static Game_518ChallengeController challengeController => World.Find<Game_518ChallengeController>()!;

    protected override void Act() => challengeController.TestObjectClicked(Owner);
}
