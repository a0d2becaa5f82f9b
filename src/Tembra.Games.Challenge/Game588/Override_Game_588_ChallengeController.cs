namespace Tembra.Games.Challenge.Game588;

/// <summary>The options take taps at once, the prompt repeats, and the timeline sparkles the right answer.</summary>
public sealed class Override_Game_588_ChallengeController : ChallengeTapController
{
    private const float Dimmed = 0.25f;
    private const double DimTime = 0.7;
    private const double BrightenTime = 0.65;

    private SceneObject? currentObj;

    protected override bool TimesOut => Rules.maxDurationForChallenge < Rules.firstPromptDuration;

    protected override void OnChallengeStarting(int challenge) => AcceptOptionInput();

    public void PlaySparkles()
    {
        if (currentObj is not null)
            PlayRewardAt(currentObj.Position);
    }

    public void FadeOutOptions() => FadeOptions(option => !option.IsCorrect, DimTime, Dimmed);

    public void FadeInOptions() => FadeOptions(_ => true, BrightenTime, 1);

    protected override void OnCorrect(Answer answer) => currentObj = answer.Object;

    /// <summary>The wrong options have only been dimmed, and go with the right one.</summary>
    protected override void FadeCorrectOptions() => FadeAllOptions(FadeSpeed);
}
