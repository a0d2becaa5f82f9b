namespace Tembra.Games.Challenge.Game316;

/// <summary>Flies a challenge's asteroids across the stage, and hurries them off once they have left the interactive area.</summary>
public sealed class Game_316_OptionHandler : Component
{
    private const float Escaping = 7;

    public required Game_316_ChallengeController_Override thisManager;
    public required Bounds Interactive;
    public required Bounds ExitArea;
    public required float speed;

    public bool canClickAsteroids => Owner.Position.X < Interactive.Max.X;

    protected override void OnUpdate()
    {
        if (thisManager.IsMoving)
            Owner.Position -= Vector2.UnitX * speed * (float)Clock.Delta;
        if (Owner.Position.X < Interactive.Min.X && speed != Escaping)
        {
            speed = Escaping;
            thisManager.Escape();
        }
        Owner.Active = Owner.Position.X > ExitArea.Min.X;
    }
}

/// <summary>An asteroid, which takes no tap before it has entered the interactive area.</summary>
public sealed class Game_316_InteractionManagerOverride : InteractionManager
{
    public required Game_316_OptionHandler flight;

    public override void Tap()
    {
        if (flight.canClickAsteroids)
            base.Tap();
    }
}
