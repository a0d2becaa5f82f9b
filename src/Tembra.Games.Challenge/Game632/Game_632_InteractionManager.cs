namespace Tembra.Games.Challenge.Game632;

/// <summary>A star that stands upright when it is tapped.</summary>
public sealed class Game_632_InteractionManager : InteractionManager
{
    public override void Tap()
    {
        challengeControllerInstance.Wiggles.Stop(Owner);
        base.Tap();
    }
}

/// <summary>The rocket, which takes off whenever its collider takes a tap.</summary>
public sealed class Game_632_Rocket_Interaction : InteractionManager
{
    public required double rocketJumpTime;

    public override void Tap() => challengeControllerInstance.JumpToSpecificTime(rocketJumpTime);
}

/// <summary>Lets go of the rocket as it takes off.</summary>
public sealed class Game_632_KeyboardAccessibilityManager : StageKeyboard;
