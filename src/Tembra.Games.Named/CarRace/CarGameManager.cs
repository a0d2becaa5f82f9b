/*
 * Runs the car game as a chain of timeline sections and timed steps. OppCarStart drives a row in,
 * InItOpp plays a question, and AnswerCheck or TimeOut settles it. A wrong answer leads back to
 * waiting; a right one or a skip leads to Advance, which picks the next question, the move to the
 * second light or the end. The public methods ending in Finish carry the chain on when a section
 * is over. Nearly everything depends on currentChallenge, which selects both the record and the
 * row of cars, so the moment at which it changes matters.
 */
namespace Tembra.Games.Named.CarRace;

/// <summary>
/// Cars wait at a red light while the child answers questions about them: two at the first light and, further down
/// the road, three at the second.
/// </summary>
public sealed class CarGameManager : LoopGameController
{
    public const int QuestionsAtFirstLight = 2;
    public const float SecondStretch = 31.94f;
    public const float SecondHostPlace = 36.94f;

    /// <summary>
    /// Counted from 0, so the game needs five records: questions 0 and 1 at the first light, 2 to 4
    /// at the second.
    /// </summary>
    private const int LastOpportunity = 4;
    /// <summary>
    /// The share of the remaining way that the camera covers, per second. At 0.02 s a frame that is
    /// 1% each time, so it slows down as it arrives.
    /// </summary>
    private const float PanRate = 0.5f;
    private const float Dimmed = 0.5f;
    private const double FirstRowDelay = 2;
    private const double SecondRowTime = 7;
    private const double FlagDelay = 0.75;
    private const double FlagTime = 2;
    private const double DriveOffTime = 1;

    /// <summary>Takes the last cars over the line and past all who wave goodbye, in units a second.</summary>
    private const float ParadeSpeed = 1.8f;

    public required AudioClip BreakAudio;
    public required IReadOnlyList<CarController> carSequence1;
    public required IReadOnlyList<CarController> carSequence2;
    public required double posChangeTime;
    public required double endGameTime;
    public required AudioClip correctClip;
    public required AudioClip afterCorrectClip;
    public required AudioClip wrongClip;

    /// <summary>Said as the second row drives in.</summary>
    public required AudioClip moreCarsClip;
    public required SceneObject myCamera;
    public required SceneObject redSignal1;
    public required SceneObject GreenSignal1;
    public required SceneObject redSignal2;
    public required SceneObject GreenSignal2;

    /// <summary>The host, whose parent is what travels.</summary>
    public required SceneObject hostObject;

    /// <summary>What is shown at the first light.</summary>
    public required SceneObject opp12;

    /// <summary>What is shown at the second light.</summary>
    public required SceneObject opp35;

    private CarChallengeController carChallengeController = null!;
    private CarController tappedCar = null!;
    private Color helmetColor;
    private float screenWidth;
    private bool readyToTakePos;

    public override IEnumerable<SceneObject> Answers => Row.Select(car => car.spriteObj.Owner);

    protected override int OpportunityCount => carChallengeController.ChallangeData.Count;
    protected override double PromptTime => Record.opPromTime;

    private CarChallengeController.CarChallengeData Record => carChallengeController.ChallangeData[currentChallenge];
    private bool IsAtFirstLight => currentChallenge < QuestionsAtFirstLight;
    private IReadOnlyList<CarController> Row => IsAtFirstLight ? carSequence1 : carSequence2;
    /// <summary>
    /// The id serves as an index into the row, so ids start at 0 in each row. For question 2, id 0
    /// means the first car of the second row.
    /// </summary>
    private CarController RightCar => Row[Record.MyCarData.MyCorrectID];

    public void IntroFinish() => InItOpp();

    public void QuestionFinish() => WaitForAnswer();

    public void PromptFinish() => StandStill();

    public void SkipFinish()
    {
        // This must come before Advance, which may change the index and with it the car that
        // RightCar gives.
        RightCar.Shine(false);
        StandStill();
        Advance();
    }

    /// <summary>
    /// White and the saved helmet colour also undo the dimming, since both carry their own alpha.
    /// The same question then waits for another answer.
    /// </summary>
    public void IncorrectFinish()
    {
        (tappedCar.spriteObj.Color, tappedCar.helmetObj.Color) = (Color.White, helmetColor);
        WaitForAnswer();
    }

    public void SwitchOpp()
    {
        // Starts the camera's pan, which OnLateUpdate carries on from here. The index is still
        // that of the second question, so HaltRow stops the first row.
        readyToTakePos = true;
        HaltRow();
        (GreenSignal2.Active, redSignal2.Active) = (false, true);
    }

    public void TazloPos() => hostObject.Parent!.Position = hostObject.Parent.Position with { X = SecondHostPlace };

    /// <summary>
    /// The timeline pauses because the second row needs time to drive in. The index moves on before
    /// OppCarStart, which would otherwise bring back the first row.
    /// </summary>
    public void PosTakenFinished()
    {
        hostObject.Parent!.Rotation = 0;
        timeLineControllerInstance.Pause();
        NextIndex();
        OppCarStart();
    }

    public void EndGameFinish()
    {
        HaltRow();
        EndGameAnimFinished();
    }

    public void AnswerCheck(int myID, SceneObject part)
    {
        (readyForAnswer, ansId) = (false, myID);
        // The tapped part lies two levels below its car. A change to that nesting breaks this
        // lookup.
        tappedCar = part.Parent!.Parent!.Require<CarController>();
        // Each helmet has its own tint, so it is kept before a wrong answer dims it.
        helmetColor = tappedCar.helmetObj.Color;

        var isCorrect = myID == Record.MyCarData.MyCorrectID;
        RecordAnswer(isCorrect, myID);
        if (isCorrect)
            StartRoutine(CorrectClicked);
        else
            IncorrectClicked();
    }

    protected override void OnEnable()
    {
        HostController.OnHostInteraction += PlayHostPrompt;
        GameInactivityController.gamePauseDelegate += CutPraise;
        StopButtonController.stopButtonGamePauseDelegate += CutPraise;
    }

    /// <summary>
    /// Mirrors OnEnable. A handler left behind would still be called after this controller is
    /// disabled.
    /// </summary>
    protected override void OnDisable()
    {
        HostController.OnHostInteraction -= PlayHostPrompt;
        GameInactivityController.gamePauseDelegate -= CutPraise;
        StopButtonController.stopButtonGamePauseDelegate -= CutPraise;
    }

    protected override void OnStart()
    {
        // OpportunityCount and Record read this field, so it is set before the base class starts.
        carChallengeController = Owner.Require<CarChallengeController>();
        base.OnStart();
        opp12.Active = opp35.Active = false;
        screenWidth = Camera.Main.View.Max.X;
        GameStart();
    }

    protected override void OnLateUpdate()
    {
        if (readyToTakePos)
            myCamera.Position = myCamera.Position with
            {
                X = float.Lerp(myCamera.Position.X, SecondStretch, Math.Min(PanRate * Clock.Delta, 1)),
            };
    }

    /// <summary>
    /// Marks the question as completed without an answer. The right car shines through the skip
    /// section, until SkipFinish turns it off.
    /// </summary>
    protected override void TimeOut()
    {
        (readyForAnswer, isChallengeCompleted) = (false, true);
        RecordOpportunity(gameData.timeoutType.ToString());
        RightCar.Shine(true);
        PlayFrom(Record.skipTime);
    }

    private void GameStart() => After(FirstRowDelay, OppCarStart);

    private void OppCarStart()
    {
        (opp12.Active, opp35.Active) = (IsAtFirstLight, !IsAtFirstLight);
        foreach (var car in Row)
        {
            // The car is put at its starting place first, since StartCar makes it move from
            // wherever it stands.
            car.UpdateMyPos(screenWidth);
            car.StartCar();
        }
        // At the first light IntroFinish begins the question. The second row has no intro, so a
        // delay of 7 s does it instead.
        if (IsAtFirstLight)
            return;
        audioManager.altCharacterAudioSource?.Play(moreCarsClip);
        StartLatOpp();
    }

    private void StartLatOpp() => After(SecondRowTime, InItOpp);

    private void InItOpp()
    {
        BeginOpportunity();
        OpportunityStart();
    }

    private void OpportunityStart() => PlayFrom(Record.setUpTime);

    private async Task CorrectClicked()
    {
        isChallengeCompleted = true;
        // The timeline stands still while sound, shine and flag are timed here, 0.75 s and then 2
        // s. Advance sets it going again.
        timeLineControllerInstance.Pause();
        audioManager.PlayAudioClip(correctClip);
        audioManager.altCharacterAudioSource?.Play(Record.praiseClip);
        tappedCar.Shine(true);
        await Wait.Seconds(FlagDelay);
        audioManager.PlayAudioClip(afterCorrectClip);
        hostObject.Require<HostController>().PlayAnimation("Tazlo_FlagWave");
        await Wait.Seconds(FlagTime);
        tappedCar.Shine(false);
        CorrectFinish();
    }

    /// <summary>The praise is not on the timeline, and would go on while the stop sign speaks.</summary>
    private void CutPraise() => audioManager.altCharacterAudioSource?.Stop();

    private void IncorrectClicked()
    {
        wrongSelectedOnce = true;
        audioManager.PlayAudioClip(wrongClip);
        tappedCar.spriteObj.Alpha = tappedCar.helmetObj.Alpha = Dimmed;
        PlayFrom(Record.inCoTimeOnTL);
    }

    private void CorrectFinish()
    {
        RecordOpportunity();
        Advance();
    }

    private void Advance()
    {
        // Question 0 leads to 1 at the same light, 1 to the drive to the second light, 2 and 3 to
        // the next question, and 4 to the end.
        if (currentChallenge == LastOpportunity)
            EndGameStart();
        else if (currentChallenge == QuestionsAtFirstLight - 1)
            SeconfFinished();
        else
        {
            NextIndex();
            InItOpp();
        }
    }

    private void NextIndex() => currentChallenge = Math.Min(currentChallenge + 1, OpportunityCount - 1);

    private void SeconfFinished()
    {
        // Sends the first row towards smaller x. The cars have already braked at their stop points
        // once, so they do not stop there again.
        foreach (var car in carSequence1)
            car.leftToRight = false;
        DriveOff(redSignal1, GreenSignal1);
        After(DriveOffTime, () => PlayFrom(posChangeTime));
    }

    private void EndGameStart()
    {
        // The speed is set before the cars start again, so they pass slowly while the farewell
        // plays. EndGameFinish halts them.
        foreach (var car in Row)
            car.speed = ParadeSpeed;
        DriveOff(redSignal2, GreenSignal2);
        CallOnEndAnimStartDelegate();
        PlayFrom(endGameTime);
    }

    private void DriveOff(SceneObject red, SceneObject green)
    {
        (red.Active, green.Active) = (false, true);
        foreach (var car in Row)
            car.StartCar();
    }

    private void HaltRow()
    {
        foreach (var car in Row)
            car.Halt();
    }
}
