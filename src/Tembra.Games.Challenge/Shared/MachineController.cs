namespace Tembra.Games.Challenge.Shared;

/// <summary>A machine shows each challenge in its windows. A right answer sparkles, and the timeline gives the reward.</summary>
public abstract class MachineController : SpecialPromptController
{
    private const double WindowFadeTime = 0.1;
    private const int WindowsClearedBySkip = 2;

    public required SceneObject rewardPosition;

    /// <summary>Each with its picture for every challenge. A skip clears the first two.</summary>
    protected abstract (SpriteRenderer Window, Sprite[] Pictures)[] Windows { get; }

    protected static readonly PlayRules MachineRules = PlayRules.SpecialPrompt with
    {
        ExtraCorrectDelay = 1,
        PlaysSkipSection = false,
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

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (window, pictures) in Windows)
        {
            window.Sprite = pictures[challenge - 1];
            Fade(window, 1, WindowFadeTime);
        }
    }

    protected override void OnSkip(int challenge) =>
        FadeEach(Windows.Take(WindowsClearedBySkip).Select(part => part.Window), 0, SkipFadeTime);
}
