namespace Tembra.Games.Challenge.Game416;

/// <summary>The wheel, which a tap sets spinning.</summary>
public sealed class Game_416_InteractionManager : InteractionManager
{
    private Game_416_ChallengeController g_416_CI => (Game_416_ChallengeController)challengeControllerInstance;

    public override void Tap()
    {
        // Enter reaches a wheel that has the focus even when its collider is off.
        if (Owner.IsActive && StaticGameValues.CanClickGameOptions && g_416_CI.spinnerCol.Enabled)
            g_416_CI.ActivateWheelOnCLick();
    }
}
