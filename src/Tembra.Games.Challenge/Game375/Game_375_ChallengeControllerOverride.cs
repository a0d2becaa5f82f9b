/*
 * Holds a right tap in view for half a second before it counts. ScoreCorrectTap enlarges the
 * option and shows its mark, and AfterTapScored waits and only then records and counts the answer.
 * PlayFeedback dims the wrong options before the base feedback. OnFeedbackOver undoes size, layer,
 * mark and dimming, so whatever those steps change on an option has to be reset there.
 */
namespace Tembra.Games.Challenge.Game375;

/// <summary>A right option grows and shows its markers, and the others dim for as long as its feedback plays.</summary>
public sealed class Game_375_ChallengeControllerOverride : ChallengeController
{
    private const float Grown = 1.3f;
    private const float Dimmed = 0.3f;
    private const double Beat = 0.5;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { FeedbackDelay = Beat };

    protected override void OnFeedbackOver(int challenge)
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            option.interactionObject.Scale = Vector2.One;
            option.interactionObject.Require<SortingGroup>().SortingLayer = default;
            ShowMark(option, false);
        }
        // Once all right answers are found, the wrong options fade out to 0. Otherwise they return
        // to 1 for the next tap.
        FadeOptions(option => !option.IsCorrect, FadeSpeed, HasAllCorrectAnswers ? 0 : 1);
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        ShowMark(option, false);
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        PlayCorrectSound(answer);
        ShowMark(answer.Option);
        answer.Object.Scale = new Vector2(Grown);
        answer.Object.Require<SortingGroup>().SortingLayer = SortingLayer.Foreground;
        ShowFrontAvatar();
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;

        await WaitForSecondAsync(Beat);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
        {
            FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);
            await WaitForSecondAsync(Beat);
        }
        await base.PlayFeedback(answer);
    }
}
