/*
 * Runs the balloon game stop by stop, driven by car events, timeline sections and taps. A stop
 * begins when the car's collision event reaches InitOpp, which fills the balloons and plays the
 * set-up; QuestionFinished, BalloonPosTaken and PromptFinished then lift, settle and open them.
 * CheckAnswer branches into a right or a wrong routine, and the stop closes through OppFinished
 * or, after a time-out, SkipFinished, both by way of Advance. The steps share currentChallenge,
 * which selects the stop's data, and ansId, which selects the tapped balloon.
 */
namespace Tembra.Games.Named.Balloons;

/// <summary>
/// At each stop of the host's car a bunch of balloons rises, and the child pops those with the asked letter.
/// </summary>
public sealed class BalloonGameManager : LoopGameController
{
    public const float CruisingSpeed = 10;
    public const string RiseTrigger = "BottomUp";
    public const string SettleTrigger = "RandomToIdle";
    public const string PaceParameter = "IdleSpeed";
    public const string WaveTrigger = "Ges2";

    private const double FirstStartDelay = 1;
    private const double PopDelay = 0.05;
    private const double ShakeDelay = 0.07;
    private const double FloatTime = 2;

    /// <summary>The host's car.</summary>
    public required SceneObject hostChar;

    /// <summary>The avatar's car.</summary>
    public required SceneObject avatarChar;
    public required BalloonInteraction[] ColliderObject;
    public required double introStartTime;
    public required double EndGameStartTime;
    public AudioClip balloonBlast = Sounds.Pop;
    public AudioClip balloonInc = Sounds.Wrong;
    public AudioClip balloonFloat = Sounds.SlideUp;

    private CarSmoothFollow carSmoothFollow = null!;
    private TazloCarController tazloCarController = null!;
    private BalloonChallengeManager balloonChallengeManager = null!;
    /// <summary>
    /// Right balloons popped at this stop. A stop is solved when this equals totalCorrectOptions,
    /// so its data must mark at least that many balloons as correct.
    /// </summary>
    private int CorrectCount;

    public override IEnumerable<SceneObject> Answers => ColliderObject.Select(balloon => balloon.Owner);

    protected override int OpportunityCount => balloonChallengeManager.ChallangeData.Count;
    protected override double PromptTime => Record.opPromTime;

    /// <summary>
    /// Looked up afresh at each read. After the last Advance the index equals OpportunityCount, and
    /// a read would throw.
    /// </summary>
    private BalloonChallengeManager.BalloonChallangeData Record =>
        balloonChallengeManager.ChallangeData[currentChallenge];
    /// <summary>
    /// Takes ansId as a place in the array, while CheckAnswer takes it as a place in balloonData,
    /// so a balloon's myID must fit both.
    /// </summary>
    private BalloonInteraction tempObj => ColliderObject[ansId];

    public void IntroStart() => PlayFrom(introStartTime);

    public void IntroFinished()
    {
        StandStill();
        tazloCarController.speed = CruisingSpeed;
        tazloCarController.StartCar();
        carSmoothFollow.readyToFollow = true;
    }

    public void QuestionFinished()
    {
        carSmoothFollow.readyToTakePos = true;
        SendBalloonsUp();
    }

    public void BalloonPosTaken()
    {
        foreach (var balloon in ColliderObject)
            balloon.flight.SetTrigger(SettleTrigger);
        PlayFrom(Record.opPromTime);
        carSmoothFollow.readyToTakePos = false;
    }

    public void PromptFinished() => OpenBalloons();

    /// <summary>
    /// The colliders go off before the answer is judged, so that a second tap does not replace
    /// ansId while the routine for the first still waits.
    /// </summary>
    public void CheckAnswer(int myID)
    {
        (ansId, readyForAnswer, promptOnce) = (myID, false, false);
        timeLineControllerInstance.Pause();
        DisableCollider();
        bool isCorrect = Record.balloonData[myID].IsCorrect;
        if (isCorrect)
            CorrectAnswerClicked();
        else
            WrongAnswerClicked();
        RecordAnswer(isCorrect, myID);
    }

    public void CorrectFinished()
    {
        // With three right balloons, counts 1 and 2 reopen the bunch and 3 plays the ending.
        if (CorrectCount < Record.totalCorrectOptions)
        {
            OpenBalloons();
            return;
        }
        DisableCollider();
        PlayFrom(Record.oppEndOnTL);
    }

    public void CorrectAnswerFinished()
    {
        EnableCollider();
        timeLineControllerInstance.Pause();
    }

    /// <summary>Nobody who has seen the next one too has to wait until the host has spoken of the first.</summary>
    public void MayGoOn()
    {
        readyForAnswer = true;
        EnableCollider();
    }

    public void IncorrectFinished() => OpenBalloons();

    public void IncorrectAnswerFinished()
    {
        DisableCollider();
        timeLineControllerInstance.Pause();
    }

    /// <summary>Ends the opportunity with the balloons floating off, after which the car starts by itself.</summary>
    public void OppEnd()
    {
        readyForAnswer = false;
        PlayFrom(Record.oppEndOnTL);
        StartRoutine(OppFinish);
    }

    public void OppFinished()
    {
        RecordOpportunity();
        Advance();
    }

    /// <summary>The asked letters, with their balloons or without, stay until they have been spoken of.</summary>
    public void ReleaseAnswer() => Array.ForEach(Array.FindAll(ColliderObject, IsRight), SendUp);

    /// <summary>
    /// Records nothing, since TimeOut has already done so. It starts the car itself, because a
    /// skipped stop does not pass through OppFinish.
    /// </summary>
    public void SkipFinished()
    {
        Advance();
        startCarAfterOpp();
    }

    public void startCarAfterOpp()
    {
        tazloCarController.StartCar();
        carSmoothFollow.readyToTakePos = false;
    }

    /// <summary>The journey is over: both cars stand, and the camera with them.</summary>
    public void StopForGood()
    {
        tazloCarController.StopCar(Owner);
        carSmoothFollow.readyToFollow = false;
    }

    /// <summary>The child drives home.</summary>
    public void EndAvatarStart() => avatarChar.Require<AvatarCarController>().readyToMove = true;

    public void AvatarWave() => hostChar.Require<HostController>().PlayAnimation(WaveTrigger);

    public void CarFlyStart()
    {
        tazloCarController.Engine.Volume = 0;
        tazloCarController.DisableSmoke();
    }

    public void TheEnd() => hostChar.Position = Vector2.Zero;

    /// <summary>
    /// The events are static and outlive this component, so each handler added here must be removed
    /// in OnDisable, or it would run twice once the game is enabled again.
    /// </summary>
    protected override void OnEnable()
    {
        TazloCarController.OnCollisionDetection += InitOpp;
        TazloCarController.OnStartIntro += IntroductionStart;
        HostController.OnHostInteraction += PlayHostPrompt;
    }

    protected override void OnDisable()
    {
        TazloCarController.OnCollisionDetection -= InitOpp;
        TazloCarController.OnStartIntro -= IntroductionStart;
        HostController.OnHostInteraction -= PlayHostPrompt;
    }

    protected override void OnStart()
    {
        // The components are found before base.OnStart because OpportunityCount and PromptTime go
        // through balloonChallengeManager, which is null until then.
        carSmoothFollow = Camera.Main.Owner.Require<CarSmoothFollow>();
        tazloCarController = hostChar.Require<TazloCarController>();
        balloonChallengeManager = Owner.Require<BalloonChallengeManager>();
        base.OnStart();
        After(FirstStartDelay, StartCarMove);
    }

    protected override void TimeOut()
    {
        RecordOpportunity($"{gameData.timeoutType}");
        readyForAnswer = false;
        DisableCollider();
        // Only the wrong balloons leave now; the right ones stay in view for the skip section
        // until ReleaseAnswer sends them up.
        SendOthersUp();
        PlayFrom(Record.oppSkipTL);
    }

    private void IntroductionStart()
    {
        tazloCarController.Brake();
        tazloCarController.SmokeObject.Scale = Vector2.One;
        IntroStart();
    }

    private void InitOpp(SceneObject stop)
    {
        GameLog.Write(stop.Name);
        CorrectCount = 0;
        // Zip ends with the shorter list, but IsRight looks up data for every balloon, so each
        // stop needs an entry for every myID.
        foreach (var (balloon, data) in ColliderObject.Zip(Record.balloonData))
            balloon.Inflate(Record.balloonObject, data.LetterObject);
        DisableCollider();
        BeginOpportunity();
        PlayFrom(Record.setUpTime);
        (carSmoothFollow.readyToFollow, carSmoothFollow.targetPosObject) = (false, Record.CamPos);
    }

    private void StartCarMove() => tazloCarController.StartCar();

    private void CorrectAnswerClicked()
    {
        tempObj.done = true;
        audioManager.PlayAudioClip(balloonBlast);
        StartRoutine(CorrectClick);
    }

    private async Task CorrectClick()
    {
        isChallengeCompleted = ++CorrectCount == Record.totalCorrectOptions;
        await Delay(PopDelay);
        tempObj.Burst(Record.ballonCorrectAnimation);
        if (isChallengeCompleted)
            SendOthersUp();
        // The first right balloon plays its section even when it is also the last: with a total of
        // 1, CorrectFinished later finds 1 < 1 false and plays the ending. With a total of 3, the
        // second reopens the bunch at once and the third ends the stop.
        if (CorrectCount == 1)
            PlayFrom(Record.coTimeOnTL);
        else if (isChallengeCompleted)
            CorrectFinished();
        else
            OpenBalloons();
    }

    private void WrongAnswerClicked()
    {
        // Once true it stays true; a wrong answer at a stop without penalty leaves it as it was.
        wrongSelectedOnce |= Record.wrongAnswerPenlty;
        audioManager.PlayAudioClip(balloonInc);
        StartRoutine(WrongClick);
    }

    private async Task WrongClick()
    {
        await Delay(ShakeDelay);
        tempObj.flight.SetTrigger(Record.balloonIncorrectAnimation);
        PlayFrom(Record.inCoTimeOnTL);
    }

    private async Task OppFinish()
    {
        ReleaseAnswer();
        audioManager.PlayAudioClip(balloonFloat);
        // Nothing after this wait reads Record, so OppFinished may already have moved on to the
        // next stop.
        await Delay(FloatTime);
        DisableCollider();
        startCarAfterOpp();
    }

    private void Advance()
    {
        (readyForAnswer, isChallengeCompleted) = (false, true);
        StandStill();
        // With 5 stops the index runs from 0 to 4; the fifth call makes it 5 and starts the
        // ending.
        if (++currentChallenge >= OpportunityCount)
            EndGameStart();
    }

    private void EndGameStart()
    {
        CallOnEndAnimStartDelegate();
        PlayFrom(EndGameStartTime);
    }

    private bool IsRight(BalloonInteraction balloon) => Record.balloonData[balloon.myID].IsCorrect;

    private void SendOthersUp() => Array.ForEach(Array.FindAll(ColliderObject, balloon => !IsRight(balloon)), SendUp);

    private void SendBalloonsUp() => Array.ForEach(ColliderObject, SendUp);

    /// <summary>
    /// Serves arrival and departure with the same trigger. The pace is drawn anew for each balloon,
    /// so that the bunch does not move in step.
    /// </summary>
    private static void SendUp(BalloonInteraction balloon)
    {
        balloon.flight.SetFloat(PaceParameter, Chance.Range(0.9f, 1.1f));
        balloon.flight.SetTrigger(RiseTrigger);
    }

    private void OpenBalloons()
    {
        StandStill();
        MayGoOn();
    }

    private void EnableCollider()
    {
        // A popped balloon stays closed, so it cannot be tapped and counted again.
        foreach (var balloon in ColliderObject)
            balloon.Owner.Require<Collider>().Enabled = !balloon.done;
    }

    private void DisableCollider()
    {
        foreach (var balloon in ColliderObject)
            balloon.Owner.Require<Collider>().Enabled = false;
    }
}
