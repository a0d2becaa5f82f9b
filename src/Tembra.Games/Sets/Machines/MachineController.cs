namespace Tembra.Games.Sets.Machines;

/// <summary>
/// A machine shows each challenge in its windows. A right answer sparkles, and the timeline gives the reward. Nothing
/// times out.
/// </summary>
public abstract class MachineController : ChallengeTapController
{
    private const double WindowFadeTime = 0.1;
    private const int WindowsClearedBySkip = 2;

    public required SceneObject rewardPosition;

    /// <summary>Each with its picture for every challenge. A skip clears the first two.</summary>
    protected abstract MachineWindow[] Windows { get; }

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
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(PlayRules.UsualHold);
            audioManagerInstance.sfxAudioSource?.Stop();
            PlayOn();
        });

    public override void WiggleOption(SceneObject objToWiggle)
    {
        Wiggles.StopAll();
        base.WiggleOption(objToWiggle);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (window, pictures) in Windows)
        {
            window.Sprite = pictures[challenge - 1];
            Fade(window, 1, WindowFadeTime);
        }
    }

    protected override void OnAnswerSeen(int challenge) =>
        FadeEach(Windows.Take(WindowsClearedBySkip).Select(part => part.Window), 0, SkipFadeTime);
}
