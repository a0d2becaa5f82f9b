namespace Tembra.Games.Challenge.Shared;

/// <summary>The tap games whose wrong options only dim when a challenge is complete, and whose feedback waits a moment.</summary>
public abstract class DimmingController : ChallengeController
{
    private const float Dimmed = 0.5f;

    public override PlayRules PlayRules => PlayRules.Dimming;

    public void FadeWrongAnswer(bool tempIsCorrect) => FadeWrongOptionsTo(Dimmed, tempIsCorrect);

    public void FadeOptionsIn(bool tempIsCorrect) => FadeWrongOptionsTo(1, tempIsCorrect);

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (Rules.IsCheckUp)
            base.FadeRemainingOptions(answer);
        else
            FadeWrongAnswer(answer.IsCorrect);
    }

    private void FadeWrongOptionsTo(float alpha, bool wasCorrect)
    {
        if (wasCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, alpha);
    }
}
