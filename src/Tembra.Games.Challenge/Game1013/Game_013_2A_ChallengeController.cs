namespace Tembra.Games.Challenge.Game1013;

/// <summary>Each right option that is found keeps sparkling, and only the last find is praised.</summary>
public sealed class Game_013_2A_ChallengeController : ChallengeTapController
{
    private const float Dimmed = 0.5f;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { TimesOut = false };

    public override void Celebrate()
    {
        // It is asked for before the answer is counted.
        if (correctAnsGivenForCurrentChallenge + 1 >= Rules.totalCorrectOptionsInEachChallenge)
            base.Celebrate();
        else
            ShowFrontAvatar();
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (!tempIsCorrect || HasAllCorrectAnswers)
        {
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
            return;
        }
        // Found once is found: further taps on it must not stand in for the others.
        Options[itemSeqId].tappedOnce = true;
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
    }

    public void FadeAllOptionsNew(float fadeTime)
    {
        FadeAllOptions(fadeTime);
        StopSparkle();
    }

    private void StopSparkle()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            SparkleOf(option).Stop();
    }

    protected override void SparkleFor(Answer answer) => SparkleOf(answer.Option).Play();

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        foreach (var option in Options.Where(option => option.IsCorrect))
            SparkleOf(option).Play();
    }

    protected override void OnChallengeEnding(int challenge) => StopSparkle();

    private static ParticleEmitter SparkleOf(OptionDataContainer option) =>
        option.interactionObject.GetInChildren<ParticleEmitter>()!;
}
