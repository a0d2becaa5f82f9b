namespace Tembra.Games.Challenge.Game518;

/// <summary>
/// The tap that drops an egg. One that is touched while the host still tells of it falls as soon as he has.
/// </summary>
public sealed class Game_518TestController : Tappable
{
    private bool isEarly;

    public Game_518TestController() => Sound = null;

    public override bool IsOpen => challengeController is { CanTouchTestObjects: true, IsTestRunning: true };

    private static Game_518ChallengeController challengeController => World.Find<Game_518ChallengeController>()!;

    protected override void Act() => challengeController.TestObjectClicked(Owner);

    protected override void OnUpdate()
    {
        if (!isEarly || !IsOpen)
            return;
        isEarly = false;
        Tap();
    }

    protected override void OnRelease()
    {
        if (!challengeController.IsTellingOf(Owner))
            return;
        isEarly = true;
        Owner.Play(Motions.Squash);
    }
}
