using Tembra.Games.Mechanics.Flight;

namespace Tembra.Games.Challenge.Game467;

/// <summary>An asteroid carries the options past. A right tap stops it for a show; unanswered, it is skipped.</summary>
public sealed class Game_467ChallengeController : ChallengeController
{
    public const string WiggleTrigger = "Wiggle";

    /// <summary>What an option lies on, beside it in its socket.</summary>
    public const string Crater = "Crater";

    /// <summary>The part of an option that shows as it goes.</summary>
    public const string Burst = "Burst";

    private const double Beat = 1;
    private const double PictureTime = 2;
    private const double BurstLead = 0.28;
    private const float BurstVolume = 0.6f;
    private const float Enlarged = 1.5f;

    // By challenge. The scene shows the first asteroid.
    public required SceneObject[] opportunityAsteroid;
    public required Sprite[] CorrectAnsSprite;

    public required SeekingTrail TrailObject;
    public required AudioClip TrailSound;
    public required AudioClip BurstSound;
    public required SpriteResolver PlimboMouthSprite;

    private int oppId;

    /// <summary>A right option has been tapped in this challenge.</summary>
    private bool CurrentChallengeCompleted;

    public bool IsMoving { get; private set; } = true;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            ChallengeEndDelay = 0.3,
            RefreshesOptionsAfterCorrect = false,
        };

    public void AssigningMouthSprite() => Owner.Require<CharacterAnimator>().mouthSprites = PlimboMouthSprite;

    public void PlayTrailSound() => audioManagerInstance.PlayAudioClip(TrailSound);

    public override void Celebrate() => ShowFrontAvatar();

    public override void StartChallenge()
    {
        CurrentChallengeCompleted = false;
        base.StartChallenge();
    }

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            IsMoving = true;
            TrailObject.EndRibbon();
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(Beat);
            TrailObject.Hide();
            base.CorrectAnswerFinished();
        });

    /// <summary>An answered asteroid that flies off is not skipped as well, which would end two challenges.</summary>
    public override void PlaySkipAnimation()
    {
        if (CurrentChallengeCompleted)
            return;
        base.PlaySkipAnimation();
        isChallengeTimeOut = true;
        RecordNoAnswer();
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        base.CallChallengeUpdateDelgate(record);
        if (record)
            nextOpp();
    }

    public void nextOpp() => opportunityAsteroid.ElementAtOrDefault(++oppId)?.Active = true;

    /// <summary>Only the passing of the asteroid ends an unanswered challenge.</summary>
    protected override void TimeOut() { }

    protected override async Task ShowFirst(Answer answer)
    {
        TrailObject.FlyTo(answer.Object.Position);
        var (option, socket) = (answer.Object, answer.Object.Parent!);
        (IsMoving, CurrentChallengeCompleted, option.Highlight().Active) = (false, true, true);
        option.Require<Game_467InteractionManager>().canClickAsteroids = false;
        PlayTrailSound();
        await WaitForSecondAsync(Beat);

        (option.Picture().Sprite, socket.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        FadeWrongOptions(true);
        foreach (var wrong in Options.Where(other => !other.IsCorrect).Select(other => other.interactionObject))
        foreach (var part in (SceneObject[])[wrong, wrong.Parent!.Part(Crater)])
            _ = StartRoutine(() => VisualEffetManager.ScaleObject(part, Beat, 0, 0));
        await WaitForSecondAsync(PictureTime);

        audioManagerInstance.sfxAudioSource?.PlayOneShot(BurstSound, BurstVolume);
        await WaitForSecondAsync(BurstLead);
        (option.Picture().Enabled, socket.Part(Crater).Active, option.Part(Burst).Active) = (false, false, true);
        FadeOutOptionSprites(answer.Option, FadeSpeed, 0);
    }

    protected override void PlayCorrectSound(Answer answer) { }

    /// <summary>The asteroid does not wait, so the other options stay open.</summary>
    protected override void OnWrong(Answer answer)
    {
        answer.Object.Parent!.Parent!.Require<Animator>().SetTrigger(WiggleTrigger);
        WaitForAnswer();
    }

    protected override Task AfterTapScored(Answer answer) => WaitForSecondAsync(FeedbackDelay);

    /// <summary>A mistake is not corrected once the challenge has been answered or skipped meanwhile.</summary>
    protected override async Task FollowUp(Answer answer)
    {
        await WaitForSecondAsync(FeedbackDelay);
        if (answer.IsCorrect || !(CurrentChallengeCompleted || challengeCompleted))
            await PlayFeedback(answer);
    }

    protected override void FadeCorrectOptions()
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            opportunityAsteroid[oppId].Active = false;
    }
}
