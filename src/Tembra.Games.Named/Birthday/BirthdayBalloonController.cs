namespace Tembra.Games.Named.Birthday;

/// <summary>A balloon that rises from below the screen, and ends the opportunity when it has left at the top.</summary>
public sealed class BirthdayBalloonController : Component
{
    public const float Dimmed = 0.5f;

    private const float LastReach = 0.5f;
    private const float BesideCake = 0.6f;
    private const double ReturnTime = 0.8;

    public required Animator correctAnimator;
    public required Animator inCorrectAnimator;
    public required SceneObject colliderObject;
    public required SceneObject optionObject;

    /// <summary>The seconds in which it rises by half a screen and both margins.</summary>
    public required float time;

    /// <summary>The margin beyond the screen's edges, in units.</summary>
    public required float correctionFactor;
    public required float myX;

    public bool readyToMove;

    private BirthdayGameManager birthdayManager = null!;
    private float screenHeight;
    private float speed;

    public void ResetPos()
    {
        screenHeight = Camera.Main.View.Max.Y;
        speed = (screenHeight + 2 * correctionFactor) / time;
        Owner.Position = new Vector2(myX, -screenHeight - correctionFactor);
    }

    public void Rise()
    {
        readyToMove = colliderObject.Require<Collider>().Enabled = true;
        optionObject.Picture().Color = Color.White;
        Owner.Part("Sway").Require<Animator>().VaryIdleSpeed();
    }

    /// <summary>It hangs where it is, and takes no taps.</summary>
    public void Halt() => readyToMove = colliderObject.Require<Collider>().Enabled = false;

    /// <summary>Nobody has picked it, and it comes down again to be seen beside the cake.</summary>
    public void ComeBack()
    {
        colliderObject.Picture().Alpha = optionObject.Picture().Alpha = 1;
        Owner.MoveTo(new Vector2(myX, BesideCake), ReturnTime);
    }

    protected override void OnCreate() => birthdayManager = World.Find<BirthdayGameManager>()!;

    protected override void OnUpdate()
    {
        if (!readyToMove)
            return;
        var top = screenHeight + correctionFactor;
        var y = Math.Min(top, Owner.Position.Y + speed * Clock.Delta);
        Owner.Position = Owner.Position with { Y = y };
        if (y > screenHeight - correctionFactor + LastReach)
        {
            colliderObject.Require<Collider>().Enabled = false;
            colliderObject.Picture().Alpha = optionObject.Picture().Alpha = Dimmed;
        }
        if (y >= top)
            birthdayManager.readyForNextOpp = true;
    }
}
