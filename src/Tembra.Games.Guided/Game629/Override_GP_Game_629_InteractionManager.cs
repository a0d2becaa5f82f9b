namespace Tembra.Games.Guided.Game629;

/// <summary>An answer or the book, which is open to a tap exactly when the answers are.</summary>
public sealed class Override_GP_Game_629_InteractionManager : GameOption<Override_GP_Game_629_Challenge_Controller>
{
    public GP_Game_629_InteractionObject GP_Game_629_interactionObject;

    public enum GP_Game_629_InteractionObject
    {
        Options,
        Book,
    }

    public override void Tap()
    {
        if (GP_Game_629_interactionObject == GP_Game_629_InteractionObject.Options)
            base.Tap();
        else if (TakesTap)
            Game.JumpToBookPrompt();
    }
}

/// <summary>The book is out of reach whenever the answers are.</summary>
public sealed class Override_GP_Game_629_KeyboardAccessibilityManagerGenericScript()
    : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
