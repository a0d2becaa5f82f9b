/*
 * Runs the counting game, driven by timeline sections and a few flags. IntroFinish opens the first
 * opportunity through InitOpp, and its set-up leads to NumberStop, after which OnUpdate has the
 * number spoken and OpenStep lets taps in. CheckAnswer judges a tapped bee against touchCount, and
 * a right one jumps the timeline to the next number's section. Once the bees are counted or time
 * runs out, CorrectBeePos starts the queen's flight, OnFixedUpdate ends it, and OppFinished moves
 * on to the next opportunity or the ending. OnStart needs a BeeChallengeManager on the same
 * object.
 */
using Tembra.Art.Children;

namespace Tembra.Games.Named.Bees;

/// <summary>
/// The host calls one number after another and the child taps each one's bee. Then the queen flies on.
/// </summary>
public sealed class BeeGameController : LoopGameController
{
    /// <summary>The opportunity whose bees never settle.</summary>
    public const int FlyingOpportunity = 3;

    private const float LoudBuzz = 0.45f;
    private const float QuietBuzz = 0.009f;
    private const double Beat = 1;
    /// <summary>
    /// SayNumber waits this long whatever the clip's length, so a step opens 0.73 seconds after its
    /// number starts to sound.
    /// </summary>
    private const double NumberTime = 0.73;
    private const double FadeTime = 0.5;
    private const double IncorrectTime = 2.752;
    private const float Dimmed = 0.5f;
    private const float Growth = 0.05f;
    private const float NearEnough = 0.1f;
    private const string NoSuchChallenge = "currentChallenge is out of range.";

    /// <summary>Where the queen flies after each opportunity, and for the ending.</summary>
    public static readonly IReadOnlyList<Vector2> Targets =
    [
        new(0.049f, -0.059f),
        new(-0.017f, -0.8f),
        new(-0.009f, -5.2724f),
        new(0.073f, -5.521f),
        new(-0.421f, 1.37f),
        new(-0.421f, 1.37f),
    ];

    public required AudioClip correctClip;
    public required AudioClip wrongClip;
    public required AudioClip cancelClip;
    public required AudioClip warningClip;
    public required AudioClip incorrectClip;
    /// <summary>
    /// Indexed by touchCount, so entry 0 is the first number called, and the largest group of bees
    /// needs an entry for each bee.
    /// </summary>
    public required IReadOnlyList<AudioClip> numberClips;
    public required AudioSource beeAudioSource;
    public required AudioSource characterAudioSource;

    /// <summary>The queen.</summary>
    public required SceneObject beeObject;

    /// <summary>The part of what is left of her way that the queen flies in each physics step.</summary>
    public float speed = 0.05f;

    /// <summary>The seconds that the warning takes.</summary>
    public float clipLength = 3;

    /// <summary>The open step: the index of the bee to be tapped next.</summary>
    public int touchCount;

    private BeeChallengeManager beeChallengeManager = null!;
    private SceneObject? activeAvatar;
    private BeeInteractionManager? tappedBee;
    /// <summary>
    /// Null until the opportunity's first right tap; until then Penalty ignores taps.
    /// </summary>
    private BeeInteractionManager? lastRightBee;
    private Routine? prompt;
    private Vector2 beePos;
    private float buzz;
    private bool canStartWaitForAnswer;

    private bool mayPrompt;
    private bool promptPlaying;
    /// <summary>
    /// Makes PosTakenNum leave the step to PlayWarning, which speaks the number and opens the step
    /// itself.
    /// </summary>
    private bool isBeingWarned;
    private bool callsNumber;
    /// <summary>
    /// Raised by CorrectBeePos and Ending. OnFixedUpdate clears it on arrival, which is what Ending
    /// waits for.
    /// </summary>
    private bool isQueenFlying;

    /// <summary>A pause has cut the prompt off.</summary>
    private bool isPromptOwed;

    /// <summary>
    /// After the last right tap touchCount equals the number of bees; ElementAtOrDefault then gives
    /// null, and no answer is awaited.
    /// </summary>
    public override bool AwaitsAnswer => base.AwaitsAnswer && Bees.ElementAtOrDefault(touchCount) is { mReady: true };
    public override IEnumerable<SceneObject> Answers => Bees.Select(bee => bee.Owner);

    protected override int OpportunityCount => beeChallengeManager.ChallangeData.Count;
    protected override double PromptTime => Record.numberTiming[touchCount];
    protected override bool WatchesIdleClock => canStartWaitForAnswer && readyForAnswer;

    private bool IsOver => currentChallenge >= OpportunityCount;
    /// <summary>
    /// Throws once IsOver holds, as currentChallenge is then past the last record. Bees gives an
    /// empty list instead.
    /// </summary>
    private BeeChallengeManager.BeeChallengeData Record => beeChallengeManager.ChallangeData[currentChallenge];
    private IReadOnlyList<BeeInteractionManager> Bees => IsOver ? [] : Record.optionObject;
    private int totalInOps => Bees.Count;

    public void IntroFinish()
    {
        StandStill();
        InitOpp();
    }

    public void NumberStop()
    {
        callsNumber = true;
        ShowAvatar(front: true);
    }

    public void CorrectBeePos()
    {
        timeLineControllerInstance.Pause();
        isQueenFlying = true;
    }

    public void OppFinished()
    {
        StandStill();
        currentChallenge++;
        InitOpp();
    }

    public void TheEnd()
    {
        beeAudioSource.Pause();
        EndGameAnimFinished();
    }

    /// <param name="check">True to let the bees rest, false to let them fly.</param>
    public void ButterFly(bool check)
    {
        foreach (var bee in Bees)
        {
            bee.Flight.SetTrigger(check ? BeeInteractionManager.Idle : BeeInteractionManager.Fly);
            bee.Flight.Enabled = !check;
        }
    }

    public override void PlayHostPrompt()
    {
        if (!promptPlaying && mayPrompt)
            base.PlayHostPrompt();
    }

    public void CheckAnswer(BeeInteractionManager bee)
    {
        tappedBee = bee;
        // Once IsOver holds, totalInOps is 0, so even a touchCount of 0 stops here before anything
        // is indexed. The readiness tested next is that of the bee that is due, not of the tapped
        // one: a tap before the number is called may earn a warning, but is not recorded as an
        // answer.
        if (touchCount >= totalInOps)
            GameLog.Write(IsOver ? NoSuchChallenge : "touchCount is out of range.");
        else if (!Bees[touchCount].mReady)
            StartRoutine(() => Penalty(bee));
        else
        {
            // Both count from 0: after two right taps touchCount is 2, and only the bee whose myID
            // is 2 is right.
            var isCorrect = bee.myID == touchCount;
            RecordAnswer(isCorrect, bee.myID);
            promptOnce = false;
            StartRoutine(() => isCorrect ? CorrectClicked(bee) : InCorrectClicked(bee));
        }
    }

    protected override void OnEnable()
    {
        GameInactivityController.gamePauseDelegate += GamePauseHandler;
        StopButtonController.stopButtonGamePauseDelegate += GamePauseHandler;
        GameInactivityController.gameResumeDelegate += GameResumeHandler;
        StopButtonController.stopButtonGameResumeDelegate += GameResumeHandler;
        HostController.OnHostInteraction += PlayHostPrompt;
        AvatarController.OnPlayPrompt += PlayHostPrompt;
    }

    protected override void OnDisable()
    {
        // The events are static, so a handler left on them would still be called after this
        // component is disabled. Each subscription in OnEnable needs its match here.
        GameInactivityController.gamePauseDelegate -= GamePauseHandler;
        StopButtonController.stopButtonGamePauseDelegate -= GamePauseHandler;
        GameInactivityController.gameResumeDelegate -= GameResumeHandler;
        StopButtonController.stopButtonGameResumeDelegate -= GameResumeHandler;
        HostController.OnHostInteraction -= PlayHostPrompt;
        AvatarController.OnPlayPrompt -= PlayHostPrompt;
    }

    protected override void OnStart()
    {
        beeChallengeManager = Owner.Require<BeeChallengeManager>();
        base.OnStart();
        ShowAvatar(front: false);
        After(Beat, StartGame);
    }

    protected override void OnUpdate()
    {
        beeAudioSource.Volume = buzz * GameVolume.Level;
        if (callsNumber)
        {
            timeLineControllerInstance.Pause();
            callsNumber = false;
            StartRoutine(PosTakenNum);
        }
        base.OnUpdate();
    }

    protected override void OnFixedUpdate()
    {
        if (!isQueenFlying)
            return;
        // Each step covers the same share of what is left, so she slows down and never quite
        // arrives; being near enough along X ends the flight. From X 4.9 to the first target's
        // 0.049 at speed 0.05, the gap of 4.851 shrinks to 0.95 of itself each time and falls
        // below 0.1 on step 76.
        beeObject.Position = Vector2.Lerp(beeObject.Position, beePos, Math.Clamp(speed, 0, 1));
        if (Math.Abs(beeObject.Position.X - beePos.X) >= NearEnough)
            return;
        isQueenFlying = false;
        OppSkipped();
    }

    protected override void ReplayPrompt()
    {
        StaticGameValues.StampTouch();
        StartPlayerPrompt();
    }

    protected override void TimeOut()
    {
        RecordOpportunity(nameof(TimeoutCategory.Skip));
        // Closes the step to taps, prompts and the idle clock before the answer plays. That
        // section ends in CorrectBeePos, as the celebration does, so the queen flies on either
        // way.
        promptOnce = readyForAnswer = mayPrompt = canStartWaitForAnswer = false;
        isChallengeCompleted = true;
        PlayFrom(Record.answerTime);
    }

    private void StartGame()
    {
        BeeVolumUp();
        beeAudioSource.Play();
        AvatarPlays(ChildMoves.LookUp);
    }

    private void InitOpp()
    {
        // After the last opportunity currentChallenge equals their count and picks the ending's
        // target: with five opportunities, Targets[5]. Beyond the list, beePos keeps its last
        // value.
        if (currentChallenge < Targets.Count)
            beePos = Targets[currentChallenge];
        mayPrompt = canStartWaitForAnswer = isBeingWarned = false;
        if (IsOver)
        {
            StartRoutine(Ending);
            return;
        }

        (lastRightBee, touchCount) = (null, 0);
        BeginOpportunity();
        BeeVolumDown();
        PlayFrom(Record.setUpTime);
        ShowAvatar(front: false);
        if (currentChallenge == FlyingOpportunity)
            ButterFly(false);
    }

    /// <summary>Calls the step's number and opens it, unless a warning is going to.</summary>
    private async Task PosTakenNum()
    {
        if (isBeingWarned)
            return;
        // Tap tests this flag, so bees cannot be answered while their number is being spoken.
        readyForAnswer = false;
        await SayNumber();
        OpenStep();
    }

    private void OpenStep()
    {
        timeLineControllerInstance.Pause();
        Bees[touchCount].mReady = mayPrompt = readyForAnswer = canStartWaitForAnswer = true;
        isBeingWarned = false;
        BeeVolumDown();
    }

    private Wait SayNumber()
    {
        characterAudioSource.Play(numberClips[touchCount]);
        return Wait.Seconds(NumberTime);
    }

    private void StartPlayerPrompt()
    {
        // An earlier prompt must stop first, or both routines would speak and set the same flags.
        prompt?.Stop();
        prompt = StartRoutine(async () =>
        {
            (canStartWaitForAnswer, promptPlaying) = (false, true);
            characterAudioSource.Play(Record.promptClip);
            await Wait.Seconds(Record.promptClipTime);
            if (!mayPrompt)
                return;
            await SayNumber();
            (canStartWaitForAnswer, promptPlaying) = (true, false);
            StaticGameValues.StampTouch();
        });
    }

    /// <summary>Every tap silences the host, and a prompt that a pause had cut off is no longer owed.</summary>
    private void AnswerTapWith(AudioClip effect)
    {
        // With mayPrompt off, PlayHostPrompt refuses until the step is open again, so the host
        // does not talk over the response to the tap.
        promptPlaying = mayPrompt = isPromptOwed = false;
        prompt?.Stop();
        characterAudioSource.Stop();
        audioManager.PlayAudioClip(effect);
    }

    private async Task CorrectClicked(BeeInteractionManager bee)
    {
        AnswerTapWith(correctClip);
        (lastRightBee, bee.mReady) = (bee, false);
        // The step closes before the wait, and the next bee is not ready yet, so a tap on another
        // bee meanwhile goes to Penalty. With three bees, the third right tap makes touchCount 3
        // and the celebration follows.
        touchCount++;
        bee.Owner.Scale += new Vector2(Growth);
        await Wait.Seconds(Beat);
        bee.Owner.Scale -= new Vector2(Growth);

        if (touchCount < totalInOps)
            timeLineControllerInstance.PauseAndJumpToTime(Record.numberTiming[touchCount]);
        else
        {
            isChallengeCompleted = true;
            PlayFrom(Record.coTimeOnTL);
            AvatarPlays(StageCharacter.Celebration);
            await Wait.Seconds(Beat);
            readyForAnswer = false;
            RecordOpportunity();
        }
        BeeVolumUp();
    }

    /// <summary>A bee was tapped before the next number was called.</summary>
    private async Task Penalty(BeeInteractionManager bee)
    {
        // A second tap on the bee just counted, as in a double tap, passes without a warning.
        if (lastRightBee is null || bee == lastRightBee)
            return;
        // Set before the first wait, because CorrectClicked may still be about to jump to the next
        // number's section, and PosTakenNum must find the flag when that section ends.
        isBeingWarned = true;
        await Dim(bee, cancelClip);
        await PlayWarning(bee);
    }

    private async Task PlayWarning(BeeInteractionManager bee)
    {
        characterAudioSource.Play(warningClip);
        await Wait.Seconds(clipLength);
        Brighten(bee);
        await SayNumber();
        OpenStep();
        StartPlayerPrompt();
    }

    private async Task InCorrectClicked(BeeInteractionManager bee)
    {
        // Neither touchCount nor the due bee's mReady changes, so the child tries the same step
        // again.
        wrongSelectedOnce = true;
        await Dim(bee, wrongClip);
        characterAudioSource.Play(incorrectClip);
        await Wait.Seconds(IncorrectTime);
        IncorrectFinished();
    }

    private void IncorrectFinished()
    {
        WaitForAnswer();
        Brighten(tappedBee!);
        mayPrompt = true;
        StartPlayerPrompt();
    }

    private Task Dim(BeeInteractionManager bee, AudioClip effect)
    {
        AnswerTapWith(effect);
        readyForAnswer = false;
        return VisualEffetManager.FadeSprite(bee.Picture, FadeTime, Dimmed);
    }

    private void Brighten(BeeInteractionManager bee) =>
        StartRoutine(() => VisualEffetManager.FadeInSprite(bee.Picture, FadeTime));

    /// <summary>The queen has reached her place.</summary>
    private void OppSkipped()
    {
        // The flight in Ending arrives here too, when there is no record left to jump to. Ending
        // then plays the closing part itself.
        if (IsOver)
        {
            GameLog.Write(NoSuchChallenge);
            return;
        }
        timeLineControllerInstance.PauseAndJumpToTime(Record.skipTime);
        BeeVolumUp();
    }

    private async Task Ending()
    {
        isQueenFlying = true;
        await Wait.While(() => isQueenFlying);
        CallOnEndAnimStartDelegate();
        PlayFrom(gameData.endGameStartTimeOnTimeline);
        await Wait.Seconds(Beat);
        AvatarPlays("WaveR");
    }

    private void GamePauseHandler()
    {
        beeAudioSource.Pause();
        // promptPlaying stays true through the pause, so PlayHostPrompt goes on refusing.
        // GameResumeHandler therefore starts the owed prompt directly, from its beginning.
        if (!promptPlaying)
            return;
        characterAudioSource.Stop();
        prompt?.Stop();
        (mayPrompt, canStartWaitForAnswer, isPromptOwed) = (false, false, true);
    }

    private void GameResumeHandler()
    {
        beeAudioSource.Play();
        if (!isPromptOwed)
            return;
        (isPromptOwed, mayPrompt) = (false, true);
        ReplayPrompt();
    }

    private void BeeVolumUp() => buzz = LoudBuzz;

    private void BeeVolumDown() => buzz = QuietBuzz;

    private void ShowAvatar(bool front)
    {
        SwitchAvatar(front);
        activeAvatar = front ? gameData.avatarFront : gameData.avatarSide;
    }

    private void AvatarPlays(string animation) => activeAvatar?.Require<AvatarController>().PlayAnimation(animation);
}
