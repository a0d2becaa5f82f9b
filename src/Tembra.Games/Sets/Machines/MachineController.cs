/*
 * Gives the reward for a right answer, which Machine.Runs signals in every round, and holds up the
 * timeline meanwhile.
 */
namespace Tembra.Games.Sets.Machines;

/// <summary>A right answer sparkles, and the timeline gives the reward. Nothing times out.</summary>
public abstract class MachineController : ChallengeTapController
{
    public required SceneObject rewardPosition;

    protected static readonly PlayRules MachineRules = PlayRules.Tapped with
    {
        TimesOut = false,
        ExtraCorrectDelay = 1,
    };

    public override PlayRules PlayRules => MachineRules;

    public override void Celebrate() => ShowFrontAvatar();

    public void PlayRandomRewardAnimation() =>
        Run(async () =>
        {
            PlayRewardAt(rewardPosition.Position);
            PlayAvatarAnimation(CelebrationTrigger);
            // The timeline stands still for UsualHold seconds. Sound effects still playing are
            // then cut off before PlayOn is called.
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(PlayRules.UsualHold);
            audioManagerInstance.sfxAudioSource?.Stop();
            PlayOn();
        });

    public override void WiggleOption(SceneObject objToWiggle)
    {
        // Wiggles still under way are stopped first, so that they don't run on beside the new one.
        Wiggles.StopAll();
        base.WiggleOption(objToWiggle);
    }
}
