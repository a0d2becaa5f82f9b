namespace Tembra.Games.Challenge.Game623;

/// <summary>The book, which tells the game that it has been tapped.</summary>
public sealed class Game_623_BookInteraction : Tappable
{
    public static event Action? bookInteractionDone;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act() => bookInteractionDone?.Invoke();
}

/// <summary>Reaches the book once the question has been asked, and stays on it.</summary>
public sealed class Override_Game_623_KeyboardAccessibility()
    : StageKeyboard(new() { KeepsFocusOnExtras = true, SkipsExtrasWhileBlocked = true })
{
    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj) || !World.Find<Override_Game_623_ChallengeController>()!.CanInteractWithBook;
}
