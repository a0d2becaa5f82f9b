namespace Tembra.Games.Challenge.Game316;

/// <summary>Asteroids fly through an area in which they can be tapped. A trail hits the right one, which then bursts.</summary>
public sealed class Game_316_ChallengeController_Override : ChallengeController
{
    private const float time = 1.5f;
    private const float Enlarged = 1.5f;
    private const float BurstVolume = 0.6f;
    private const double RevealDelay = 1;
    private const double ShowTime = 2;
    private const double BurstDelay = 0.28;
    private const double TrailClearingTime = 1;

    /// <summary>By challenge, the picture that the right asteroid turns into.</summary>
    public required Sprite[] CorrectAnsSprite;
    public required TrailRenderer TrailObject;
    public required AudioClip TrailSound;
    public required AudioClip BurstSound;
    public required SpriteResolver PlimboMouthSprite;

    public bool IsMoving = true;

    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.FailsUncounted;
    protected override bool TimesOut => false;
    protected override double ChallengeEndDelay => 0.3;

    public void AssigningMouthSprite() => Owner.Require<CharacterAnimator>().ChangeMouthSprite(PlimboMouthSprite);

    /// <summary>The asteroids have left the area, which ends a challenge that is still unanswered.</summary>
    public void Escape()
    {
        if (!challengeCompleted)
            TimeOut();
    }

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            IsMoving = true;
            TrailObject.Clear();
            await WaitForSecondAsync(TrailClearingTime);
            TrailObject.Owner.Active = false;
            base.CorrectAnswerFinished();
        });

    public override void Celebrate() => ShowFrontAvatar();

    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlayAudioClip(TrailSound);

    protected override void OnWrong(Answer answer) => answer.Object.Parent!.Require<Animator>().SetTrigger("Wiggle");

    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;
        var asteroid = answer.Object;
        IsMoving = false;
        timeLineControllerInstance.Pause();
        SendTrail(asteroid.Position);
        asteroid.Children[0].Active = true;
        await WaitForSecondAsync(RevealDelay);
        (asteroid.Picture().Sprite, asteroid.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        await WaitForSecondAsync(ShowTime);
        asteroid.Picture().Enabled = asteroid.Children[0].Active = false;
        audioManagerInstance.sfxAudioSource?.PlayOneShot(BurstSound, BurstVolume);
        await WaitForSecondAsync(BurstDelay);
        asteroid.Children[1].Active = true;
        FadeOutOptionSprites(answer.Option, FadeSpeed, 0);
    }

    /// <summary>The asteroids may have escaped since a wrong tap, and then the skip has the stage.</summary>
    protected override Task PlayFeedback(Answer answer) =>
        isChallengeTimeOut ? Task.CompletedTask : base.PlayFeedback(answer);

    private void SendTrail(Vector2 CorrectAnsPos)
    {
        var trail = TrailObject.Owner;
        (trail.LocalPosition, trail.Active) = (Vector2.Zero, true);
        TrailObject.Clear();
        StartRoutine(() =>
            VisualEffetManager.Blend(
                trail,
                time,
                part => trail.Position = Vector2.Lerp(trail.Position, CorrectAnsPos, part)
            )
        );
    }
}
