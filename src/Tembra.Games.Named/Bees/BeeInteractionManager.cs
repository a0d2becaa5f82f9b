namespace Tembra.Games.Named.Bees;

/// <summary>A bee that waits to be counted.</summary>
public sealed class BeeInteractionManager : Component, IKeyboardTarget
{
    public const string Fly = "Fly";
    public const string Idle = "Idle";

    /// <summary>Its place in the count, from 0.</summary>
    public required int myID;

    /// <summary>Its number has been called.</summary>
    public bool mReady;

    private BeeGameController beeGameController = null!;

    public Animator Flight => Owner.Part("Body").Require<Animator>();
    public SpriteRenderer Picture => Owner.Part("Body/Picture").Picture();

    public void Tap()
    {
        if (beeGameController.readyForAnswer)
            beeGameController.CheckAnswer(this);
    }

    protected override void OnCreate() => beeGameController = World.Find<BeeGameController>()!;

    protected override void OnRelease() => Tap();
}
