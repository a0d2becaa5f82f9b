/*
 * A right tap dims the wrong options before the usual feedback; once that is over, they return if
 * right answers are still to be found and vanish if not.
 */
namespace Tembra.Games.Challenge.Game381;

/// <summary>Questions about charts. After a prompt the timeline plays on while answers are taken.</summary>
public sealed class Game_381_ChallengeControllerOverride : ChallengeController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Marked with
        {
            WrongAnswers = WrongAnswerRule.Standard,
            TimesOut = false,
            FeedbackDelay = 0.5,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    protected override void OnFeedbackOver(int challenge)
    {
        HideMarks(option => option.IsCorrect);
        FadeOptions(option => !option.IsCorrect, FadeSpeed, HasAllCorrectAnswers ? 0 : 1);
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        // Started here, after the base method, so that it follows the prompt and does not overlap
        // it.
        PlayFailedOptionPrompt();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);
        return base.PlayFeedback(answer);
    }
}
