/*
 * Resets the options as a challenge starts, enlarges the right one when it is found, and fades it
 * when the scene signals that the praise is over.
 */
namespace Tembra.Games.Challenge.Game562;

/// <summary>The right option grows with its reward, and a skip only fades the options.</summary>
public sealed class Override_Game_562_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            SkipFadeTime = 0.35,
            ThirdWrongAnswer = null,
        };

    public void ResetScale()
    {
        // Without this, an option enlarged in one challenge would still be large in the next.
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    public void FadeOutCorrectAns() =>
        FadeOptions(option => option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);

    protected override void OnChallengeStarting(int challenge) => ResetScale();

    protected override void OnCorrect(Answer answer) =>
        answer.Object.Scale = answer.Object.Require<InteractionManager>().RestingScale * Grown;
}
