/*
 * Hands a tap on the book to the controller, which jumps to the failed prompt, and is open only
 * while the answers can be clicked.
 */
namespace Tembra.Games.Challenge.Game625;

/// <summary>The book, which can be tapped whenever an answer can.</summary>
public sealed class Game_625_BookInteraction : Tappable
{
    public required Override_Game_625_ChallengeController game_625_ChallengeController;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act() => game_625_ChallengeController.AfterBookInteraction();
}

public sealed class Override_Game_625_KeyboardAccessibilityManager()
    : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
