namespace Tembra.Games.Challenge.Game315;

/// <summary>A row of letters drifts by on clouds. The challenge ends when the last has passed, whenever it was answered.</summary>
public sealed class Game_315_2A_ChallangeController : ChallengeController
{
    private const float Drifting = 4;
    private const float Racing = 8;
    private const float Dimmed = 0.5f;
    private const double PoofTime = 0.7;
    private const double FallTime = 0.4;

    public required ParticleEmitter sparkle;
    public required Poof poof;
    public required AudioClip whistleSfx;

    /// <summary>Where a right letter falls to, from its cloud.</summary>
    public required Vector2 fallYPos;

    private bool CorrectAnswerGiven { get; set; }

    public float Speed { get; private set; }

    protected override bool TimesOut => false;

    /// <summary>The last cloud of the row has passed.</summary>
    public void CallMethods()
    {
        if (Speed == 0)
            return;
        Speed = 0;
        if (CorrectAnswerGiven)
            CorrectAnswerFinished();
        else
            PlaySkipAnimation();
    }

    public override void PlaySkipAnimation()
    {
        SetVariablesForSkipTime();
        isChallengeTimeOut = true;
        RecordNoAnswer();
        SkipAnimFinished();
    }

    protected override void OnChallengeStarting(int challenge) => (Speed, CorrectAnswerGiven) = (Drifting, false);

    protected override void OnCorrect(Answer answer) => Run(() => CorrectAnswerReaction(answer));

    protected override void FadeRemainingOptions(Answer answer)
    {
        FadeOptions(option => option != answer.Option, FadeSpeed, Dimmed);
        FadeOutClouds(answer);
    }

    private void FadeOutClouds(Answer answer)
    {
        foreach (var option in Options)
            Fade(
                option.interactionObject.Parent,
                option == answer.Option ? 0 : Dimmed,
                option == answer.Option ? 0 : FadeSpeed
            );
    }

    /// <summary>The row can end at any moment, and then what follows an answer must leave the next challenge alone.</summary>
    protected override async Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        if (GivesUp)
        {
            Speed = Racing;
            return;
        }
        if (!answer.IsCorrect)
            Wiggles.Shake(answer.Object.Parent);
        await WaitForSecondAsync(FeedbackDelay + Wiggler.ShakeTime);
        if (IsPassing(answer))
            JumpToSpecificTime(answer.IsCorrect ? FeedbackTime(answer) : Times.challangeFailedPromptTime);
    }

    private bool IsPassing(Answer answer) => answer.Challenge == ChallengeId && Speed > 0;

    private async Task CorrectAnswerReaction(Answer answer)
    {
        CorrectAnswerGiven = true;
        poof.PlayAt(sparkle.Owner.Position = answer.Object.Position);
        sparkle.Play();
        await WaitForSecondAsync(PoofTime);
        if (!IsPassing(answer))
            return;
        audioManagerInstance.PlayAudioClip(whistleSfx);
        Speed = Racing;
        await FallDown(answer.Object);
    }

    private Task FallDown(SceneObject letter)
    {
        var start = letter.LocalPosition;
        return VisualEffetManager.Blend(
            letter,
            FallTime,
            part => letter.LocalPosition = Vector2.Lerp(start, fallYPos, part)
        );
    }
}
