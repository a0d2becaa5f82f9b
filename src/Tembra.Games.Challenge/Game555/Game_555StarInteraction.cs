namespace Tembra.Games.Challenge.Game555;

/// <summary>A star in the sky that says a part of the round again when it is pressed.</summary>
public sealed class Game_555StarInteraction : Component, IKeyboardTarget
{
    public required double jumpTime;
    public required Game_555ChallengeController game_555ChallengeController;

    public void Press()
    {
        if (!StaticGameValues.CanClickGameOptions || game_555ChallengeController.challengeCompleted)
            return;
        game_555ChallengeController.SetVariablesForPromptTime();
        game_555ChallengeController.JumpToSpecificTime(jumpTime);
    }

    protected override void OnPress() => Press();
}
