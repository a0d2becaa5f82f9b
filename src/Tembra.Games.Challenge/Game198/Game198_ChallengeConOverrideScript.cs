namespace Tembra.Games.Challenge.Game198;

/// <summary>
/// A tap game that dims its options between challenges and brings them up again. No mistake ends a challenge.
/// </summary>
public sealed class Game198_ChallengeConOverrideScript : ChallengeController
{
    private const float Half = 0.5f;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { FeedbackDelay = 0.5 };
    protected override bool MistakesEndChallenge => false;

    /// <summary>Dims the options of the challenge that comes next, if one does.</summary>
    public void Fade50PerAllOptions()
    {
        foreach (var option in challengeInfoHolder.ElementAtOrDefault(ChallengeId)?.optionInfoHolder ?? [])
            FadeOutOptionSprites(option, FadeSpeed, effectManagerInstance.fadeValue);
    }

    public override void StartEndGameAnimation()
    {
        FadeInAllOptionSprites();
        base.StartEndGameAnimation();
    }

    protected override void OnQuestionAsked(int challenge)
    {
        if (challenge == 1)
            FadeInAllOptionSprites();
    }

    protected override void RevealOptions()
    {
        if (ChallengeId > 1)
            base.RevealOptions();
    }

    protected override void OnCorrect(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void ClearOptions() => FadeOptions(_ => true, SkipFadeTime, Half);
}
