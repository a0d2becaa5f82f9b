namespace Tembra.Games.Challenge.Game381;

/// <summary>Questions about charts that the timeline shows and hides. After a prompt it plays on while answers are taken.</summary>
public sealed class Game_381_ChallengeControllerOverride : ChallengeController
{
    private const double ChartFadeTime = 0.7;

    public required SceneObject[] charts;

    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            WrongAnswers = WrongAnswerRule.Standard,
            TimesOut = false,
            FeedbackDelay = 0.5,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    public void FadeInChart() => FadeEach(charts, 1, ChartFadeTime);

    public void FadeOutChart() => FadeEach(charts, 0, ChartFadeTime);

    protected override void OnFeedbackOver(int challenge)
    {
        HideMarks(option => option.IsCorrect);
        FadeOptions(option => !option.IsCorrect, FadeSpeed, 1);
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        PlayFailedOptionPrompt();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);
        return base.PlayFeedback(answer);
    }
}
