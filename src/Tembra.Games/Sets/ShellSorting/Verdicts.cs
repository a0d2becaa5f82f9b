namespace Tembra.Games.Sets.ShellSorting;

/// <summary>How sorted shells are handed in and judged.</summary>
public static class Verdicts
{
    public static readonly Line Press = new(
        "If they are sorted, press the green button.",
        "Si ya están listas, toca el botón verde."
    );

    /// <summary>The two options are what the crab says, each seen only during its feedback.</summary>
    public static void OfferVerdicts(this Stage stage, StagedRound round, Vector2 at)
    {
        foreach (
            var (choice, sign) in ((Choice, Sprite)[])
                [(round.Lesson.Right[0], Controls.Tick), (round.Lesson.Wrong[0], Choices.Gap)]
        )
        {
            var bubble = stage.Prop(Holders.SpeechBubble.With(sign), at, size: 2, round.Group).Hidden();
            var verdict = round.Offer(bubble, choice, isRight: choice == round.Lesson.Right[0]);
            (verdict.Data.shouldStayVisible, verdict.Data.overrideFadingSprites) = (false, []);
            verdict.Feedback.Before.Show(bubble);
        }
        round.Data.optionVisibilityState = [false, false];
    }
}
