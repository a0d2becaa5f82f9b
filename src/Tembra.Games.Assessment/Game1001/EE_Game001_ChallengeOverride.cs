namespace Tembra.Games.Assessment.Game1001;

/// <summary>The tapped option lights up, and all the others fade away.</summary>
public sealed class EE_Game001_ChallengeOverride : CheckUpController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            CelebrationTrigger = "Av_F_Happy",
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void OnAnswer(Answer answer)
    {
        ShowMark(answer.Option);
        FadeAllBut(answer, 0, FadeSpeed);
    }
}
