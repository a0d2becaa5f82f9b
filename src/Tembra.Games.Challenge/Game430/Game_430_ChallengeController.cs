using Tembra.Games.Sets.Tunes;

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
    private readonly TuneEar ear = new();
    private Settling playing;

    /// <summary>A wrong key. Whoever begins the tune anew at once has noticed it herself.</summary>
    private int? slip;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private IEnumerable<SceneObject> Tune =>
        Options.Take(Rules.totalCorrectOptionsInEachChallenge).Select(option => option.interactionObject);

    /// <summary>The child may play over his words, and then only what is right counts.</summary>
    private bool IsHostSpeaking => !timeLineControllerInstance.isTimelinePaused;

    public static void SparkleAt(ParticleEmitter sparkles, SceneObject key) =>
        sparkles.PlayAt(new Vector2(key.Position.X - SparkleOffset, 0));

    /// <summary>Whether a key plays the note that comes next, or after a rest the first one.</summary>
    public bool IsNext(SceneObject key) => ear.Expects(key, Tune, IsHostSpeaking);

    public void HighlightKey(SceneObject key) => StartRoutine(() => HighlightKeyCoroutine(key));

    /// <summary>The tune has been shown again after a mistake, and the child may play it from its first note.</summary>
    public void ResetSelectedKeys()
    {
        ear.Forget();
        correctAnsGivenForCurrentChallenge = 0;
        MarkPlayedNotes();
    }

    /// <summary>A key that is struck twice in a hurry has been played once, unless the tune wants it twice.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var key = OptionObject(itemSeqId);
        if (!IsNext(key) && (IsHostSpeaking || (key == lastKey && !playing.IsOver)))
            return;
        lastKey = key;
        playing.Begin();
        if (IsNext(key))
        {
            slip = null;
            base.CheckForCorrectAnswer(itemSeqId);
        }
        else if (slip is not null)
            JudgeSlip();
        else
        {
            slip = itemSeqId;
            // It may have been the first note.
            ear.Forget();
            ear.Hear(key, Tune);
            World.Find<CountedAnswers>()!.Touch(key, things: 0, isRight: false, JudgeSlip);
        }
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
        bool wasOpen = StaticGameValues.CanClickGameOptions;
        base.OnIncorrectAnswerFinished();
        StaticGameValues.CanClickGameOptions = wasOpen;
    }

    protected override void OnStart()
    {
        base.OnStart();
        hosttController = soviController.Owner.Require<Animator>();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ear.Forget();
        slip = null;
        if (challenge > ShortTunes)
            Rules.totalCorrectOptionsInEachChallenge = challenge == LongestTune ? LongestTune : UsualLength;
    }

    protected override void PlayIdlePrompt()
    {
        CloseForTune();
        base.PlayIdlePrompt();
    }

    protected override void AnswerHostTap()
    {
        CloseForTune();
        base.AnswerHostTap();
    }

    protected override bool IsCorrectTap(int index) => slip is null && IsNext(OptionObject(index));

    protected override void ScoreCorrectTap(Answer answer)
    {
        ear.Hear(answer.Object, Tune, IsHostSpeaking);
        MarkPlayedNotes();
        // This note is about to be counted.
        correctAnsGivenForCurrentChallenge = ear.Notes - 1;
        ShowFrontAvatar();
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    private void JudgeSlip()
    {
        if (slip is { } key && StaticGameValues.CanClickGameOptions)
            base.CheckForCorrectAnswer(key);
        slip = null;
    }

    private void MarkPlayedNotes()
    {
        foreach (var (note, option) in Options.Index())
            option.interactionOptionData.isCorrect = note < ear.Notes;
    }

    /// <summary>The tune is shown again, unless it has been begun: then the host only asks what comes next.</summary>
    private void CloseForTune()
    {
        if (correctAnsGivenForCurrentChallenge == 0)
            CloseOptions();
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
