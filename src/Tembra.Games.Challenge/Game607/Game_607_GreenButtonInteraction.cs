namespace Tembra.Games.Challenge.Game607;

/// <summary>The green button, which hands a puzzle in and ends the free play. It is yellow under a finger.</summary>
public sealed class Game_607_GreenButtonInteraction : Tappable
{
    public required SceneObject _yellowButton;

    public override bool IsOpen =>
        StaticGameValues.CanClickGameOptions && challengeControllerInstance.ButtonInteraction;

    private Override_Game_607_ChallengeController challengeControllerInstance =>
        field ??= World.Find<Override_Game_607_ChallengeController>()!;

    protected override void OnPress() => _yellowButton.Active = IsOpen;

    protected override void OnRelease() => _yellowButton.Active = false;

    protected override void Act()
    {
        var game = challengeControllerInstance;
        if (game.EndGameStarted)
        {
            game.PlaySFX();
            game.EndGreenButtonJump();
        }
        else if (!StaticGameValues.IsChallengeCompleted && !game.challengeCompleted)
            game.GreenButtonClicked();
    }
}
