namespace Tembra.Games.Challenge.Sets.Penguins;

/// <summary>
/// Penguins walk by while the question plays. Its end settles the challenge, by whether the right one was tapped.
/// </summary>
public abstract class PenguinController : ChallengeController
{
    private const double CelebrationTime = 1;
    private const float Middle = 0;

    public required AudioClip VroomSound;
    public required AudioSource tazloHost;
    public required AudioSource alt_tazloHost;
    public required SpriteResolver TazloMouthSprite;
    public required WalkingPenguin lastOppPenguin;

    public bool IsMoving = true;
    public bool CurrentChallengeCompleted;
    public bool isLastopp;

    /// <summary>By challenge, when the right penguin is praised.</summary>
    public Dictionary<int, double> PraiseTimes { get; } = [];

    /// <summary>Nobody has spoken since then, while the child may tap.</summary>
    private double quietSince;

    protected static readonly PlayRules PenguinRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
        TimesOut = false,
    };

    public override PlayRules PlayRules => PenguinRules;

    /// <summary>How the penguins of this challenge move, by option, and what the host says when tapped.</summary>
    protected abstract (AnimationSet[] Gaits, AudioClip Prompt) Parade { get; }

    public void AssigningMouthSprite() => Owner.Require<CharacterAnimator>().ChangeMouthSprite(TazloMouthSprite);

    public virtual void LastOppSequence()
    {
        lastOppPenguin.Enabled = isLastopp = true;
        lastOppPenguin.Celebrate();
    }

    public void StopLastPenguin() => lastOppPenguin.Enabled = false;

    protected override void OnQuestionAsked(int challenge)
    {
        if (CurrentChallengeCompleted)
            CorrectAnswerFinished();
        else
            SkipUnanswered();
    }

    /// <summary>The prompt is spoken beside the timeline, so that the penguins' time runs on.</summary>
    public override void PlayHostPrompt()
    {
        if (ChallengeId < 1 || !StaticGameValues.CanClickGameOptions || hostTouchCount >= HostReplaysPerChallenge)
            return;
        if (tazloHost.IsPlaying || alt_tazloHost.IsPlaying)
            return;
        hostTouchCount++;
        alt_tazloHost.Play(Parade.Prompt);
    }

    /// <summary>
    /// The question's time stands still with the penguins, or it could run out on a child who has answered.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (IsCorrectTap(itemSeqId))
            {
                var penguin = PenguinOf(Options[itemSeqId]);
                SetVariablesBeforeAnswerCheck();
                IsMoving = false;
                timeLineControllerInstance.Pause();
                alt_tazloHost.Stop();
                penguin.ShowChosen(true);
                audioManagerInstance.PlayAudioClip(VroomSound);
                penguin.Celebrate();
                await WaitForSecondAsync(CelebrationTime);
                CurrentChallengeCompleted = penguin.IsCorrect = true;
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    /// <summary>
    /// The usual reminder waits for a timeline that stands still, and here that would be when all is over.
    /// </summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!StaticGameValues.CanClickGameOptions || tazloHost.IsPlaying || alt_tazloHost.IsPlaying)
            quietSince = Clock.Time;
        if (
            IsMoving
            && ChallengeId > 0
            && !challengeCompleted
            && Clock.Time - Math.Max(quietSince, StaticGameValues.LastTouchTime) > Rules.firstPromptDuration
        )
            alt_tazloHost.Play(Parade.Prompt);
    }

    public override void Celebrate() => ShowFrontAvatar();

    /// <summary>The question has ended without the right penguin.</summary>
    protected virtual void SkipUnanswered() => Run(() => GiveUp(new()));

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var penguin = PenguinOf(option);
        (penguin.Body.States, penguin.speed, penguin.Owner.Active) = (
            Parade.Gaits[index],
            WalkingPenguin.Walking,
            true
        );
        penguin.Owner.LocalPosition = Vector2.Zero;
        CurrentChallengeCompleted = penguin.IsCorrect = false;
    }

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer) => answer.Object.Require<Animator>().SetTrigger("Wobble");

    /// <summary>Until a wrong sign hangs still, nothing else is taken.</summary>
    protected override async Task FollowUp(Answer answer)
    {
        if (answer.IsCorrect)
        {
            JumpToSpecificTime(PraiseTimes[answer.Challenge]);
            return;
        }
        await WaitForSecondAsync(Motions.Wobble.Duration);
        if (IsUnderWay)
            AcceptOptionInput();
    }

    protected override void OnLost(int challenge) => alt_tazloHost.Stop();

    /// <summary>The right penguin comes round once more, and waits in the middle while it is explained.</summary>
    protected override async Task ShowAnswer()
    {
        var penguin = Options.First(option => option.IsCorrect).interactionObject;
        await Wait.Until(() => penguin.Position.X > Middle);
        await Wait.Until(() => penguin.Position.X <= Middle);
        IsMoving = false;
        await base.ShowAnswer();
    }

    protected override void OnChallengeEnding(int challenge) => IsMoving = true;

    protected override void FadeCorrectOptions()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            PenguinOf(option).ShowChosen(false);
    }

    private static WalkingPenguin PenguinOf(OptionDataContainer option) =>
        option.interactionObject.Require<WalkingPenguin>();
}
