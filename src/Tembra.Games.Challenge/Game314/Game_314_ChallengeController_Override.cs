namespace Tembra.Games.Challenge.Game314;

/// <summary>How the penguins of one challenge move, by option, and what the host says when tapped.</summary>
public sealed record ControllerManager(AnimationSet[] pgAnimator, AudioClip promptClip);

/// <summary>Penguins walk by while the question plays. Its end settles the challenge, by whether the right one was tapped.</summary>
public sealed class Game_314_ChallengeController_Override : ChallengeController
{
    public const int Challenges = 13;

    private const double CelebrationTime = 1;

    public required AudioClip VroomSound;
    public required AudioSource tazloHost;
    public required AudioSource alt_tazloHost;
    public required SpriteResolver TazloMouthSprite;

    /// <summary>By challenge.</summary>
    public required ControllerManager[] controllerManager;
    public required Game_314_InteractionManagerOverride lastOppPenguin;

    public bool IsMoving = true;
    public bool CurrentChallengeCompleted;
    public bool isLastopp;

    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.FailsUncounted;
    protected override bool TimesOut => false;
    protected override double ChallengeEndDelay => 0.2;

    public void AssigningMouthSprite() => Owner.Require<CharacterAnimator>().ChangeMouthSprite(TazloMouthSprite);

    public void LastOppSequence()
    {
        lastOppPenguin.Enabled = lastOppPenguin.IsCorrect = isLastopp = CurrentChallengeCompleted = true;
        lastOppPenguin.Celebrate();
        audioManagerInstance.PlayAudioClip(VroomSound);
    }

    public void StopLastPenguin() => lastOppPenguin.Enabled = false;

    public override void QuestionFinished()
    {
        base.QuestionFinished();
        if (CurrentChallengeCompleted)
            CorrectAnswerFinished();
        else
            TimeOut();
    }

    /// <summary>The prompt is spoken beside the timeline, so that the penguins' time runs on.</summary>
    public override void PlayHostPrompt()
    {
        if (
            ChallengeId < 1
            || !StaticGameValues.CanClickGameOptions
            || hostTouchCount >= HostReplaysPerChallenge
            || tazloHost.IsPlaying
            || alt_tazloHost.IsPlaying
        )
            return;
        hostTouchCount++;
        alt_tazloHost.Play(controllerManager[ChallengeId - 1].promptClip);
    }

    public override void Celebrate() => ShowFrontAvatar();

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        CurrentChallengeCompleted = false;
        PenguinOf(option).Body.States = controllerManager[ChallengeId - 1].pgAnimator[index];
    }

    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlayAudioClip(VroomSound);

    protected override void OnWrong(Answer answer) => answer.Object.Require<Animator>().SetTrigger("Wobble");

    /// <summary>The question's time stands still with the penguins, or it could run out on a child who has answered.</summary>
    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;
        IsMoving = false;
        timeLineControllerInstance.Pause();
        alt_tazloHost.Stop();
        var penguin = PenguinOf(answer.Option);
        penguin.Celebrate();
        await WaitForSecondAsync(CelebrationTime);
        IsMoving = CurrentChallengeCompleted = penguin.IsCorrect = true;
    }

    protected override Task FollowUp(Answer answer)
    {
        if (!answer.IsCorrect)
            AcceptOptionInput();
        else if (ChallengeId == Challenges)
            CallChallengeUpdateDelgate(record: true);
        else
            timeLineControllerInstance.Play();
        return Task.CompletedTask;
    }

    protected override void FadeCorrectOptions() { }

    private static Game_314_InteractionManagerOverride PenguinOf(OptionDataContainer option) =>
        option.interactionObject.Require<Game_314_InteractionManagerOverride>();
}
