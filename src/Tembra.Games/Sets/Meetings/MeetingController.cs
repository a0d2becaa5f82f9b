namespace Tembra.Games.Sets.Meetings;

/// <summary>Before the first challenge the child taps a few pictures, step by step, to hear what each one is.</summary>
public abstract class MeetingController : GuidedController
{
    private const double LastPictureTime = 1;
    private const double PauseBetweenSteps = 0.5;

    public readonly List<Intro> intros = [];

    /// <summary>The section that follows the last step, and ends the intro.</summary>
    public double introFinishedTime;
    public bool isIntro = true;

    /// <summary>Seconds that the longest name takes, which is heard out before a step's pictures go.</summary>
    public double longestName;
    private int introIndex;

    public Intro CurrentIntro => intros[introIndex];
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Grow | Cheer.Reward,
            WrongWiggle = WiggleMoment.AfterScore,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
        };

    /// <summary>A step has been explained: it is the child's turn.</summary>
    public void DemoIntroFinished()
    {
        timeLineControllerInstance.Pause();
        WaitForAnswer();
    }

    public void CorrectIntroAnswer() =>
        Run(async () =>
        {
            DemoIntroFinished();
            if (--CurrentIntro.introSpriteCount > 0)
                return;
            hostTouchCount = 0;
            SetVariablesBeforeAnswerCheck();
            await WaitForSecondAsync(Math.Max(LastPictureTime, longestName));
            if (CurrentIntro == intros[^1])
            {
                JumpToSpecificTime(introFinishedTime);
                isIntro = false;
                return;
            }
            await WaitForSecondAsync(FadeSpeed);
            await ClearStep();
            timeLineControllerInstance.JumpToSpecificTime(intros[++introIndex].introTime);
        });

    public override void IntroFinished() =>
        Run(async () =>
        {
            await ClearStep();
            base.IntroFinished();
        });

    protected override bool HasActivity => isIntro && CurrentIntro.introSpriteCount > 0;

    protected override double PromptTime => isIntro ? CurrentIntro.introPromptTime : Times.challangePromptTime;

    public void PlayRandomCelebrationParticel(SceneObject option) => PlayRewardAt(option.Position);

    /// <summary>The right option stands out before the challenge ends.</summary>
    protected override void OnLost(int challenge)
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            Grow(option.interactionObject);
    }

    private Task ClearStep()
    {
        CurrentIntro.introOptionSpriteRenderer.ForEach(picture => Fade(picture, 0));
        return WaitForSecondAsync(FadeSpeed + PauseBetweenSteps);
    }

    /// <summary>One step of the intro.</summary>
    public sealed class Intro
    {
        public required double introTime;
        public required double introPromptTime;

        /// <summary>The taps that the step still needs.</summary>
        public required int introSpriteCount;
        public required List<SpriteRenderer> introOptionSpriteRenderer;
    }
}
