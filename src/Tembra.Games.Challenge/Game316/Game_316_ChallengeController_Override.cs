using Tembra.Games.Mechanics.Speakers;

namespace Tembra.Games.Challenge.Game316;

/// <summary>Asteroids fly through an area in which they can be tapped. A trail hits the right one, which then bursts.</summary>
public sealed class Game_316_ChallengeController_Override : ChallengeController
{
    /// <summary>What an asteroid goes up in.</summary>
    public const string Burst = "Burst";

    /// <summary>The seconds that the trail takes to its target, and that a piece of it lasts.</summary>
    private const float time = 1.5f;
    private const float Enlarged = 1.5f;
    private const float BurstVolume = 0.6f;
    private const double RevealDelay = 1;
    private const double ShowTime = 2;
    private const double BurstDelay = 0.28;
    private const double FollowUpDelay = 0.1;
    private const double TrailClearingTime = 1;

    // By challenge: the asteroids, and the picture that the right one turns into.
    public required SceneObject[] opportunityAsteroid;
    public required Sprite[] CorrectAnsSprite;

    public required TrailRenderer TrailObject;
    public required AudioClip TrailSound;
    public required AudioClip BurstSound;
    public required SpriteResolver PlimboMouthSprite;

    public bool IsMoving = true;

    private int oppId;
    private Vector2 CorrectAnsPos;
    private float step;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            TimesOut = false,
            ChallengeEndDelay = 0.3,
        };

    public void AssigningMouthSprite() => this.SpeakWith(PlimboMouthSprite);

    public override void StartChallenge()
    {
        (TrailObject.Owner.LocalPosition, TrailObject.Lifetime) = (Vector2.Zero, time);
        base.StartChallenge();
    }

    /// <summary>A right asteroid is counted once it has burst.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            if (IsCorrectTap(itemSeqId))
                await Hit(Options[itemSeqId]);
            base.CheckForCorrectAnswer(itemSeqId);
        });

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            (IsMoving, TrailObject.Lifetime) = (true, 0);
            await WaitForSecondAsync(TrailClearingTime);
            TrailObject.Owner.Active = false;
            base.CorrectAnswerFinished();
        });

    /// <summary>The asteroids have left the area, which ends a challenge that is still unanswered.</summary>
    public override void PlaySkipAnimation()
    {
        if (challengeCompleted || !IsMoving)
            return;
        base.PlaySkipAnimation();
        isChallengeTimeOut = true;
        RecordNoAnswer();
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        base.CallChallengeUpdateDelgate(record);
        if (record)
            oppId++;
        nextOpp();
    }

    public override void Celebrate() => ShowFrontAvatar();

    protected override void OnUpdate()
    {
        if (!IsMoving && step < time)
        {
            TrailObject.Owner.Position = Vector2.Lerp(TrailObject.Owner.Position, CorrectAnsPos, step / time);
            step += (float)Clock.Delta;
        }
        if (!promptOnce)
            base.OnUpdate();
    }

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer) => answer.Object.Parent!.Require<Animator>().SetTrigger("Wiggle");

    protected override Task AfterTapScored(Answer answer) => WaitForSecondAsync(FollowUpDelay);

    // The asteroids may have escaped since a wrong tap, and then the skip has the stage.
    protected override Task FollowUp(Answer answer) => isChallengeTimeOut ? Task.CompletedTask : base.FollowUp(answer);

    protected override Task PlayFeedback(Answer answer) =>
        isChallengeTimeOut ? Task.CompletedTask : base.PlayFeedback(answer);

    protected override void FadeCorrectOptions() => opportunityAsteroid[oppId].Active = false;

    private void nextOpp() => opportunityAsteroid.ElementAtOrDefault(oppId)?.Active = true;

    private void PlayTrailSound() => audioManagerInstance.PlayAudioClip(TrailSound);

    private async Task Hit(OptionDataContainer option)
    {
        var asteroid = option.interactionObject;
        timeLineControllerInstance.Pause();
        (CorrectAnsPos, IsMoving, step) = (asteroid.Position, false, 0);
        TrailObject.Owner.Active = asteroid.Highlight().Active = true;
        PlayTrailSound();
        await WaitForSecondAsync(RevealDelay);
        (asteroid.Picture().Sprite, asteroid.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        await WaitForSecondAsync(ShowTime);
        asteroid.Picture().Enabled = false;
        audioManagerInstance.sfxAudioSource?.Volume = GameVolume.Level * BurstVolume;
        audioManagerInstance.PlayAudioClip(BurstSound);
        await WaitForSecondAsync(BurstDelay);
        audioManagerInstance.sfxAudioSource?.Volume = GameVolume.Level;
        asteroid.Part(Burst).Active = true;
        FadeOutOptionSprites(option, FadeSpeed, 0);
    }
}
