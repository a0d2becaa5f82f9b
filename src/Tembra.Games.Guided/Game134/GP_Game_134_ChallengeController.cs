/*
 * After an answer, the wrong options fade only as far as the effect manager's fade value, so they
 * stay in view. When the challenge ends, all options fade together.
 */
namespace Tembra.Games.Guided.Game134;

/// <summary>The wrong options stay, pale, until the challenge ends.</summary>
public sealed class GP_Game_134_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
        };

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);

    protected override void OnChallengeEnding(int challenge) => FadeAllOptions(FadeSpeed);
}
