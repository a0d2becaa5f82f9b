namespace Tembra.Games.Guided.Game624;

/// <summary>A small book, the big one, one of its pages or a page's text.</summary>
public sealed class GP_Game_624_BookInteractionManager : Tappable
{
    public required OptionType optionType;

    public enum OptionType
    {
        RedBook,
        PurpleBook,
        ClosedBook,
        LeftPage,
        RightPage,
        Text,
    }

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    private Override_GP_Game_624_ChallengeController _challengeController =>
        field ??= World.Find<Override_GP_Game_624_ChallengeController>()!;

    protected override void Act()
    {
        var game = _challengeController;
        if (optionType == OptionType.Text)
        {
            game.PlayText();
            return;
        }
        game.StopIncorrectAudioPlaying();
        game.SetVariablesBeforeAnswerCheck();
        if (optionType is OptionType.RedBook or OptionType.PurpleBook)
            game.ChangeBook(isRed: optionType == OptionType.RedBook);
        else if (optionType == OptionType.ClosedBook)
            game.OpenBook();
        else
            game.TurnPage(forwards: optionType == OptionType.RightPage);
    }
}

/// <summary>All three text areas are in the focus graph, and the focus finds the one whose page lies open.</summary>
public sealed class Override_GP_Game_624_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    /// <summary>Refits the focus frames to the page that lies open.</summary>
    public void UpdateBorderMethod() => UpdateBorders();
}
