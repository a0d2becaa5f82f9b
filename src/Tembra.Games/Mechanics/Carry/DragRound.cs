namespace Tembra.Games.Mechanics;

/// <summary>For a tap game in which one round is dragged.</summary>
public static class DragRound
{
    /// <summary>Stages the same kind of options in all rounds, and lets those of one be dropped on a zone.</summary>
    public static void OptionsDraggedOnce(
        this Stage stage,
        OptionStyle style,
        StagedRound dragged,
        SceneObject zone,
        Line instruction
    )
    {
        stage.Options(style with { In = round => round != dragged });
        stage.Options(style with { In = round => round == dragged, FreshEachRound = true, DropOn = [zone] });
        stage.Rules.gameType = GameCategory.OptionSelection;
        Steps.Together([dragged.Question.Speech, dragged.Prompt.Speech]).Say(instruction);
        dragged.Options.ForEach(option => option.Object.Tag = FocusTags.GameOptionsDD);
    }
}
