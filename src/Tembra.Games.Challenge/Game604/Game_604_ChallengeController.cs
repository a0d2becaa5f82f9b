namespace Tembra.Games.Challenge.Game604;

/// <summary>
/// The right option grows, and later also gets its mark. Some challenges fade or size their options apart.
/// </summary>
public sealed class Game_604_ChallengeController : ChallengeTapController
{
    /// <summary>Has five options, which are shrunk to fit.</summary>
    public const int CrowdedChallenge = 4;

    /// <summary>Leaves the other options half visible, to be compared with the right one.</summary>
    private const int ComparingChallenge = 3;
    private const float CrowdedScale = 0.788f;
    private const float Growth = 0.1f;
    private const double RevealTime = 0.3;
    private const double SkipTime = 0.5;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            ThirdWrongAnswer = null,
        };

    private float Faded => ChallengeId == ComparingChallenge ? 0.5f : 0;

    protected override void RevealOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = new Vector2(ChallengeId == CrowdedChallenge ? CrowdedScale : 1);
        ShowSpriteImmediately(RevealTime);
    }

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Scale = answer.Object.Require<InteractionManager>().RestingScale + new Vector2(Growth);
        if (ChallengeId >= ComparingChallenge)
            ShowMark(answer.Option);
    }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, Faded);

    protected override void ClearOptions() => FadeOptions(_ => true, SkipTime, Faded);
}
