namespace Tembra.Games.Challenge.Game625;

/// <summary>The book, which can be tapped whenever an answer can.</summary>
public sealed class Game_625_BookInteraction : Tappable
{
    public required Override_Game_625_ChallengeController game_625_ChallengeController;

    /// <summary>The answer, if a finger is on whoever has in the picture what is asked for.</summary>
    public required Func<InteractionManager?> pointedOut;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act()
    {
        if (Pointer.TakenByKey is null && pointedOut() is { } answer)
            answer.Tap();
        else
            game_625_ChallengeController.AfterBookInteraction();
    }
}

public sealed class Override_Game_625_KeyboardAccessibilityManager()
    : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
