/*
 * Leaves the reward to the timeline, which calls playRewardAnimations, and delays the end of the
 * challenge by the same RewardTime.
 */
namespace Tembra.Games.Challenge.Game536;

/// <summary>The timeline gives the reward, and nothing times out.</summary>
public sealed class Game_536_ChallengeController : ChallengeTapController
{
    private const double RewardTime = 2;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            TimesOut = false,
            ChallengeEndDelay = RewardTime,
            CelebrationTrigger = "S_Celebration",
        };

    public void playRewardAnimations()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            PlayRewardAt(option.interactionObject.Position);
        // The sound effects are cut off two seconds after the rewards start, just as
        // ChallengeEndDelay runs out; a null source is passed over.
        After(RewardTime, () => audioManagerInstance.sfxAudioSource?.Stop());
    }
}
