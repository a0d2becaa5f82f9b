namespace Tembra.Games.Named.Birthday;

/// <summary>Makes a tap on a balloon an answer or, at the party that ends the game, a pop.</summary>
public sealed class BirthdayInteraction : Component, IKeyboardTarget
{
    /// <summary>In units. Whoever moves less taps, or only rests a hand.</summary>
    private const float Slip = 0.3f;

    public int myID;
    public bool isEndGame;

    /// <summary>The trigger that pops a balloon of the party.</summary>
    public string EndAnimation = "";

    private BirthdayGameManager birthdayManager = null!;

    public void Tap()
    {
        if (!Owner.Require<Collider>().Enabled)
            return;
        if (!isEndGame)
            birthdayManager.Tap(myID, Owner);
        else if (birthdayManager.readyForAnswer)
            birthdayManager.EndGameAnimation(Owner, EndAnimation);
    }

    protected override void OnCreate() => birthdayManager = World.Find<BirthdayGameManager>()!;

    /// <summary>At the party, a finger that wipes over the balloons pops them all.</summary>
    protected override void OnUpdate()
    {
        if (
            isEndGame
            && Pointer.IsDown
            && Vector2.Distance(Pointer.PressedAt, Pointer.Position) > Slip
            && Owner.Require<Collider>().Contains(Pointer.Position)
        )
            Tap();
    }

    /// <summary>What she holds on to does not fly away.</summary>
    public void Hold() => birthdayManager.Count();

    public void LetGo() => SlidingFinger.LetGo(this, answer => isEndGame || birthdayManager.IsRight(answer.myID));

    protected override void OnDrag() => Hold();

    protected override void OnRelease() => LetGo();
}

/// <summary>A balloon rises on while she reaches for it, and then has left only its string under her finger.</summary>
public sealed class BalloonString : Component
{
    public required BirthdayInteraction Balloon { get; init; }

    protected override void OnDrag() => Balloon.Hold();

    protected override void OnRelease() => Balloon.LetGo();
}
