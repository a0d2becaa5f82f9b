/*
 * Runs a challenge with several right options, each framed and given a sparkle as it is tapped.
 * FollowUp decides what comes after a tap. A wrong option takes two jumps: first to its own
 * section of the timeline, then through JumpAfterWiggle to the time set for that challenge. Frames
 * and sparkles are indexed by option and reused from challenge to challenge, so they are cleared
 * in between.
 */
namespace Tembra.Games.Challenge.Game413;

/// <summary>
/// The child frames every right option, one after another. A wrong one wiggles in a section of its own.
/// </summary>
public sealed class Game_413_ChallengeController : ChallengeController
{
    private const float Dimmed = 0.5f;
    private const double TriumphDelay = 0.3;
    private const double TriumphTime = 2;
    private const double SparkleFadeTime = 0.25;
    private const double FadeOutTime = 0.2;
    private const double FadeInTime = 0.3;

    public required SpriteResolver mouthResolver1;
    public required SpriteResolver mouthResolver2;

    // By option.
    public required SceneObject[] lightGreenFrames;
    public required ParticleEmitter[] sparkle;

    /// <summary>By challenge: the section that follows a wrong option's own.</summary>
    public required double[] incorrectAnsJumpTime;
    public required AudioClip ttriumphantSound;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    /// <summary>
    /// Challenge 1 reads index 0, so the array needs one time per challenge.
    /// </summary>
    public void JumpAfterWiggle() => JumpToSpecificTime(incorrectAnsJumpTime[ChallengeId - 1]);

    public void TurnOffAllSparkle() => Array.ForEach(sparkle, one => one.Stop());

    public void FadeOutAllOptions()
    {
        TurnOffAllSparkle();
        // The options begin to fade 0.25 seconds after the sparkles are stopped and take 0.2 more,
        // 0.45 in all.
        After(SparkleFadeTime, () => FadeAllOptions(FadeOutTime));
    }

    public void FadeInAllOption() => FadeOptions(_ => true, FadeInTime, 1);

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeSpeed, 1);

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        this.SpeakWith(mouthResolver1);
    }

    protected override void OnFeedbackOver(int challenge) => TurnOffAllSparkle();

    protected override void OnChallengeStarting(int challenge)
    {
        this.SpeakWith(mouthResolver2);
        Array.ForEach(lightGreenFrames, frame => frame.Active = false);
    }

    protected override void OnCorrect(Answer answer)
    {
        sparkle[answer.Index].Play();
        // Without its collider, an option already found can't be tapped and counted a second time.
        answer.Object.Require<Collider>().Enabled = false;
        lightGreenFrames[answer.Index].Active = true;
    }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);

    protected override async Task FollowUp(Answer answer)
    {
        // Giving up is checked first, so the final wrong tap doesn't jump to its own section. A
        // right tap waits for the next until all are found; the last one pauses the timeline while
        // the triumph sound has its 2 seconds.
        if (GivesUp)
            await OnThirdMistake();
        else if (!answer.IsCorrect)
            JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
        else if (!HasAllCorrectAnswers)
            WaitForAnswer();
        else
        {
            await WaitForSecondAsync(TriumphDelay);
            timeLineControllerInstance.Pause();
            audioManagerInstance.PlayAudioClip(ttriumphantSound);
            await WaitForSecondAsync(TriumphTime);
            await PlayFeedback(answer);
        }
    }

    protected override void OnLost(int challenge) => TurnOffAllSparkle();
}
