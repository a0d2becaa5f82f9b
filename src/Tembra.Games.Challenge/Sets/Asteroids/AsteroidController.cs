namespace Tembra.Games.Challenge.Sets.Asteroids;

/// <summary>
/// Asteroids carry the options past. A trail stops them and hits the right one, which turns into a picture and bursts.
/// Only their passing ends a challenge that is still unanswered.
/// </summary>
public abstract class AsteroidController : ChallengeController
{
    public const string WiggleTrigger = "Wiggle";

    /// <summary>The part of an option that shows as it goes.</summary>
    public const string Burst = "Burst";

    protected const double Beat = 1;
    protected const double PictureTime = 2;
    protected const double BurstLead = 0.28;
    protected const float Enlarged = 1.5f;
    private const float BurstVolume = 0.6f;

    // By challenge: what carries the options, and the picture that the right one turns into.
    public required SceneObject[] opportunityAsteroid;
    public required Sprite[] CorrectAnsSprite;

    public required SeekingTrail TrailObject;
    public required AudioClip TrailSound;
    public required AudioClip BurstSound;
    public required SpriteResolver PlimboMouthSprite;

    private int oppId;

    public bool IsMoving { get; private set; } = true;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            ChallengeEndDelay = 0.3,
            RefreshesOptionsAfterCorrect = false,
        };

    /// <summary>The challenge has been answered or skipped.</summary>
    protected bool IsOver => challengeCompleted || !IsMoving;

    public void AssigningMouthSprite() => Owner.Require<CharacterAnimator>().mouthSprites = PlimboMouthSprite;

    public void PlayTrailSound() => audioManagerInstance.PlayAudioClip(TrailSound);

    public override void Celebrate() => ShowFrontAvatar();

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

    /// <summary>Answered asteroids that fly off are not skipped as well, which would end two challenges.</summary>
    public void OnPassed()
    {
        if (!IsOver)
            SkipAfter3WrongAns();
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        base.CallChallengeUpdateDelgate(record);
        if (record)
            oppId++;
        nextOpp();
    }

    public void nextOpp() => opportunityAsteroid.ElementAtOrDefault(oppId)?.Active = true;

    protected override void TimeOut() { }

    protected override Task ShowFirst(Answer answer)
    {
        TrailObject.FlyTo(answer.Object.Position);
        IsMoving = false;
        answer.Object.Highlight().ComeSoftly(0.2);
        PlayTrailSound();
        return Hit(answer);
    }

    /// <summary>Turns the right option into its picture as the trail arrives, and lets it burst.</summary>
    protected abstract Task Hit(Answer answer);

    protected void PlayBurstSound() => audioManagerInstance.sfxAudioSource?.PlayOneShot(BurstSound, BurstVolume);

    protected override void PlayCorrectSound(Answer answer) { }

    protected override Task AfterTapScored(Answer answer) => WaitForSecondAsync(FeedbackDelay);

    protected override void FadeCorrectOptions() => opportunityAsteroid[oppId].Active = false;
}
