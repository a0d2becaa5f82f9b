using Tembra.Games.Sets.Tunes;

namespace Tembra.Games.Challenge.Game430;

/// <summary>
/// The child plays a tune. The options are its keys in order, each marked as correct once it has been played. What she
/// has played last counts, and a wrong key is only one if she rests after it. It starts the tune again.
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

    /// <summary>Seconds without a note. By then, a wrong one has been judged.</summary>
    private const double Rest = 2.3;

    public required ParticleEmitter keySparkles;
    public required ParticleEmitter instrumentSparkles;
    public required HostController soviController;

    private Animator hosttController = null!;
    private SceneObject? lastKey;
    private readonly TuneEar ear = new();

    /// <summary>Hears what is played on the song sheet as well as on the keys.</summary>
    private readonly TuneEar reader = new();
    private Settling playing;

    /// <summary>A wrong key, unless another was played after it.</summary>
    private int? slip;

    /// <summary>
    /// A key that a finger slides over on its way to the next note. If it is lifted there, she has played it.
    /// </summary>
    private int? passed;

    /// <summary>The keys that she has struck without a rest, and when the last one was.</summary>
    private readonly List<SceneObject> played = [];
    private double playedAt;

    /// <summary>What has been decided about a key before it is scored.</summary>
    private bool? verdict;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private IEnumerable<SceneObject> Tune =>
        Options.Take(Rules.totalCorrectOptionsInEachChallenge).Select(option => option.interactionObject);

    /// <summary>The notes that the song sheet ticks off.</summary>
    public int NotesPlayed => Math.Max(correctAnsGivenForCurrentChallenge, reader.Notes);

    /// <summary>
    /// She has played as many notes as the tune has, or more, and it was another one. Who has only run along all keys has
    /// heard what they are like.
    /// </summary>
    private bool HasPlayedAnother =>
        played.Count >= Rules.totalCorrectOptionsInEachChallenge
        && (slip is not null || ear.Notes < 2)
        && !(played.Count >= TuneNote.Count && IsRun([.. played[^TuneNote.Count..].Select(key => key.Position.X)]));

    private bool HasReadAll => reader.Notes == Rules.totalCorrectOptionsInEachChallenge;

    /// <summary>The child may play over his words, and then only what is right counts.</summary>
    private bool IsHostSpeaking => !timeLineControllerInstance.isTimelinePaused;

    public static void SparkleAt(ParticleEmitter sparkles, SceneObject key) =>
        sparkles.PlayAt(new Vector2(key.Position.X - SparkleOffset, 0));

    /// <summary>Whether a key plays the note that comes next, or after a rest the first one.</summary>
    public bool IsNext(SceneObject key) => ear.Expects(key, Tune, IsHostSpeaking);

    /// <summary>Who plays along while the tune is shown may go on from there.</summary>
    public void Overhear(SceneObject key) => ear.Hear(key, Tune, mayBegin: true);

    public void HighlightKey(SceneObject key) => StartRoutine(() => HighlightKeyCoroutine(key));

    /// <summary>The tune is shown again after a mistake, and the child may play it from its first note.</summary>
    public void ResetSelectedKeys()
    {
        ear.Forget();
        reader.Forget();
        correctAnsGivenForCurrentChallenge = 0;
        MarkPlayedNotes();
    }

    /// <summary>
    /// A key that is struck again and again in a hurry has been played once, unless the tune wants it twice.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var key = OptionObject(itemSeqId);
        passed = SlidingOver.IsUnderWay && !IsNext(key) && ear.IsOnTheWay(key, Tune) ? itemSeqId : null;
        if (passed is not null)
            return;
        var isEcho = key == lastKey && !playing.IsOver;
        if (isEcho)
            playing.Begin();
        if (!IsNext(key) && (IsHostSpeaking || isEcho))
            return;
        lastKey = key;
        playing.Begin();
        slip = null;
        reader.Hear(key, Tune, mayBegin: true);
        played.Add(key);
        playedAt = Clock.Time;
        if (IsNext(key))
        {
            base.CheckForCorrectAnswer(itemSeqId);
            return;
        }
        // She has begun on the song sheet.
        if (HasReadAll)
        {
            Judge(itemSeqId, isRight: true);
            return;
        }
        slip = itemSeqId;
        ear.Miss(key, Tune);
        World
            .Find<CountedAnswers>()!
            .Touch(
                key,
                things: 0,
                isRight: false,
                () =>
                {
                    if (slip == itemSeqId && StaticGameValues.CanClickGameOptions)
                        Judge(itemSeqId, isRight: false);
                }
            );
    }

    /// <summary>
    /// The tune, or a part of it, may be played on the song sheet. Who only reads there, and then plays, has played no note
    /// twice.
    /// </summary>
    public void Read(SceneObject key)
    {
        var script = key.Require<Game_430_InteractionManager>();
        if (!script.AwaitsTap)
            return;
        slip = null;
        script.Sound();
        reader.Hear(key, Tune, mayBegin: true);
        if (HasReadAll)
            reader.EndAfterRest(this, () => Judge(script.sequanceId, isRight: true));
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

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Pointer.WentUp && passed is { } end)
        {
            passed = null;
            if (Pointer.ObjectAt(Pointer.StagePosition) == OptionObject(end))
                CheckForCorrectAnswer(end);
        }
        if (played.Count == 0 || Clock.Time - playedAt < Rest)
            return;
        if (HasPlayedAnother && StandsOpen && IsUnderWay)
            Judge(played[^1].Require<InteractionManager>().sequanceId, isRight: false);
        played.Clear();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        played.Clear();
        ear.Forget();
        reader.Forget();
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

    protected override bool IsCorrectTap(int index) => verdict ?? IsNext(OptionObject(index));

    protected override void ScoreCorrectTap(Answer answer)
    {
        if (verdict is null)
            ear.Hear(answer.Object, Tune, IsHostSpeaking);
        MarkPlayedNotes();
        // This note is about to be counted.
        correctAnsGivenForCurrentChallenge = (verdict is null ? ear : reader).Notes - 1;
        ShowFrontAvatar();
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    private static bool IsRun(float[] places) =>
        places.Distinct().Count() == places.Length
        && (places.SequenceEqual(places.Order()) || places.SequenceEqual(places.OrderDescending()));

    private void Judge(int key, bool isRight)
    {
        played.Clear();
        verdict = isRight;
        base.CheckForCorrectAnswer(key);
        verdict = null;
        reader.Forget();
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
