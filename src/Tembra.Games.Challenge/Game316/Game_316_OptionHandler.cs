namespace Tembra.Games.Challenge.Game316;

/// <summary>Flies a challenge's asteroids across the stage, and hurries them off once they have left the interactive area.</summary>
public sealed class Game_316_OptionHandler : Component
{
    // The names of the two areas.
    public const string Interactive = "Interactive";
    public const string ExitArea = "ExitArea";

    public static readonly Vector2 Start = new(28, 0);

    private const float Escaping = 7;

    public required float speed;

    private Game_316_ChallengeController_Override thisManager = null!;

    protected override void OnStart() =>
        (thisManager, Owner.Position) = (World.Find<Game_316_ChallengeController_Override>()!, Start);

    protected override void OnUpdate()
    {
        if (thisManager.IsMoving)
            Owner.Position -= Vector2.UnitX * speed * (float)Clock.Delta;
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name == Interactive)
            StaticGameValues.StampTouch();
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (other.Owner.Name == ExitArea)
            Owner.Active = false;
        else if (other.Owner.Name == Interactive)
        {
            thisManager.PlaySkipAnimation();
            speed = Escaping;
        }
    }
}

/// <summary>An asteroid, which takes no tap before it has entered the interactive area.</summary>
public sealed class Game_316_InteractionManagerOverride : InteractionManager
{
    private bool canClickAsteroids;

    public override void Tap()
    {
        if (canClickAsteroids)
            base.Tap();
    }

    protected override void OnOverlapBegin(Collider other) =>
        canClickAsteroids |= other.Owner.Name == Game_316_OptionHandler.Interactive;
}
