namespace Tembra.Games.Challenge.Game518;

/// <summary>The tap that drops an egg, which a child may as well pull down to what it is to fall on.</summary>
public sealed class Game_518TestController : Tappable
{
    public Game_518TestController() => Sound = null;

    public required SceneObject Landing { get; init; }

    public override bool IsOpen => challengeController is { CanTouchTestObjects: true, IsTestRunning: true };

    private static Game_518ChallengeController challengeController => World.Find<Game_518ChallengeController>()!;

    protected override void Act() => challengeController.TestObjectClicked(Owner);

    protected override void OnRelease()
    {
        if (Landing.IsPulledOnto())
            Tap();
    }
}
