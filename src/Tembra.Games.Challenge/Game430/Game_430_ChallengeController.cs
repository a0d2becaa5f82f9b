namespace Tembra.Games.Challenge.Game430;

/// <summary>
/// The child plays a tune. The options are its keys in order, each marked as correct once it has been played, and a
/// wrong key starts the tune again.
/// </summary>
public sealed class Game_430_ChallengeController : ChallengeController
{
    /// <summary>How far to the left of a key its sparkle plays.</summary>
    public const float SparkleOffset = 0.5f;
    public const double HighlightTime = 1;

    private const string HostDance = "Sovi_RockDance";
    private const string AvatarDance = "Av_F_RockDance";
    private const int ShortTunes = 2;
    private const int LongestTune = 5;
    private const int UsualLength = 4;

    public required ParticleEmitter keySparkles;
    public required ParticleEmitter instrumentSparkles;
    public required HostController soviController;

    private Animator hosttController = null!;
    private SceneObject? lastKey;
    private Settling playing;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private OptionDataContainer? NextNote => Options.FirstOrDefault(option => !option.IsCorrect);

    public static void SparkleAt(ParticleEmitter sparkles, SceneObject key) =>
        sparkles.PlayAt(new Vector2(key.Position.X - SparkleOffset, 0));

    /// <summary>Whether a key plays the note that comes next.</summary>
    public bool IsNext(SceneObject key) => NextNote?.interactionObject == key;

    public void HighlightKey(SceneObject key) => StartRoutine(() => HighlightKeyCoroutine(key));

    public void ResetSelectedKeys()
    {
        correctAnsGivenForCurrentChallenge = 0;
        foreach (var option in Options)
            option.interactionOptionData.isCorrect = false;
    }

    /// <summary>A key that is struck twice in a hurry has been played once, unless the tune wants it twice.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var key = OptionObject(itemSeqId);
        if (key == lastKey && !playing.IsOver && !IsNext(key))
            return;
        lastKey = key;
        playing.Begin();
        base.CheckForCorrectAnswer(itemSeqId);
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (GivesUp)
            SkipAfter3WrongAns();
        else if (!tempIsCorrect)
            PlayFailedOptionPrompt();
        else if (!HasAllCorrectAnswers)
            WaitForAnswer();
        else
            Run(() => Dance(TapAnswer(itemSeqId, isCorrect: true)));
    }

    /// <summary>Leaves it to the timeline to open the keys again.</summary>
    protected override void OnIncorrectAnswerFinished()
    {
        ResetSelectedKeys();
        bool wasOpen = StaticGameValues.CanClickGameOptions;
        base.OnIncorrectAnswerFinished();
        if (!wasOpen)
            CloseOptions();
    }

    protected override void OnStart()
    {
        base.OnStart();
        hosttController = soviController.Owner.Require<Animator>();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge > ShortTunes)
            Rules.totalCorrectOptionsInEachChallenge = challenge == LongestTune ? LongestTune : UsualLength;
    }

    protected override void PlayIdlePrompt()
    {
        CloseOptions();
        base.PlayIdlePrompt();
    }

    protected override void AnswerHostTap()
    {
        CloseOptions();
        base.AnswerHostTap();
    }

    protected override bool IsCorrectTap(int index) => IsNext(OptionObject(index));

    protected override void ScoreCorrectTap(Answer answer)
    {
        NextNote!.interactionOptionData.isCorrect = true;
        ShowFrontAvatar();
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    private async Task Dance(Answer answer)
    {
        instrumentSparkles.Play();
        PlayCorrectSound(answer);
        PlayAvatarAnimation(AvatarDance);
        soviController.ResetAllGestureTriggers();
        soviController.PlayAnimation(HostDance);
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FeedbackDelay);

        // Only now, when the dance has begun: a trigger that is reset at once is never played.
        hosttController.ResetTrigger(HostDance);
        soviController.ResetAllGestureTriggers();
        await PlayFeedback(answer);
    }

    private async Task HighlightKeyCoroutine(SceneObject key)
    {
        SparkleAt(keySparkles, key);
        key.Active = true;
        await Delay(HighlightTime);
        key.Active = false;
    }
}
