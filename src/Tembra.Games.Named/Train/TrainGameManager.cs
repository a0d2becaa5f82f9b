/*
 * Leads the game through six questions while trains come and go between two stretches of track.
 * Sections of the timeline and this class take turns: a method starts a section with PlayFrom, and
 * the public Finish, TrainStart, TrainStop and CheckOpToStart methods carry the game on from
 * there. currentChallenge picks the question's record, and inGameSequence holds the wagons of the
 * present train, so both must be in step when an answer is judged. Between trains, GO sends the
 * old one off and turns the camera, and OnLateUpdate sends the next once the camera is near.
 */
namespace Tembra.Games.Named.Train;

/// <summary>Six questions about the wagons of four trains, which stop in turn at two crossings.</summary>
public sealed class TrainGameManager : LoopGameController
{
    public const int Opportunities = 6;

    /// <summary>The opportunities that tint the wrong wagons and point at the right one.</summary>
    public const int HelpedOpportunities = 4;

    /// <summary>Where the camera looks at the second stretch of track; the first lies at 0.</summary>
    public const float SecondStretch = -22.5f;

    // The indexes of the opportunities that begin with a new train.
    public const int Third = 2;
    /// <summary>
    /// The first two trains serve two questions each (0 and 1, then 2 and 3), the last two only one
    /// each (4, then 5).
    /// </summary>
    public const int Fifth = 4;
    public const int Sixth = 5;

    /// <summary>
    /// The share of the remaining way covered in a second. The glide slows as it nears its goal, so
    /// NearEnough decides when it counts as arrived: from 22.5 units away that takes between 8 and
    /// 9 seconds.
    /// </summary>
    private const float GlideRate = 0.5f;
    private const float NearEnough = 0.3f;
    private const double FirstTrainDelay = 1;
    private const double ArrivalDelay = 3;
    private const double DepartureTime = 2;
    private const double CorrectDelay = 1;
    private const double HopTime = 0.5;
    private const double IncorrectDelay = 0.7;

    private static readonly Vector2 Hop = new(0, 0.2f);

    // The wagons of each train from front to back, and the places that take copies of them.
    public required SceneObject[] trainSequence1;
    public required SceneObject[] trainSequence2;
    public required SceneObject[] trainSequence3;
    public required SceneObject[] trainSequence4;
    public required SceneObject[] trainHolder;
    public required Crossings crossings;
    public required SceneObject myCamera;

    // The departures after opportunities 2, 4 (and 6) and 5.
    public required double changeTimeone;
    public required double changeTimetwo;
    public required double changeTimethree;

    // The arrivals of trains 2, 3 and 4.
    public required double thirdOpStartPont;
    public required double fifthOPStartPoint;
    public required double sixthOpStartPoint;
    public AudioClip correctClick = Sounds.Right;
    public AudioClip incorrectClick = Sounds.Wrong;

    /// <summary>
    /// The index is the wagon's place from the front, the same number as ansId and myCorrectID.
    /// </summary>
    public readonly List<TrainInteraction> inGameSequence = [];

    private readonly WagonTints tints = new();
    private TrainController trainController = null!;
    private TrainChallengeController challengeController = null!;
    private SceneObject? activeAvatar;
    private float screenWidth;
    /// <summary>
    /// True while the first stretch is the camera's goal, false for the second. GO flips it at each
    /// departure but the last.
    /// </summary>
    private bool lefttoRight = true;
    private bool readyToTakePos;
    private bool cameraPosTaken;

    public override IEnumerable<SceneObject> Answers => inGameSequence.Select(wagon => wagon.Owner);

    protected override int OpportunityCount => Opportunities;
    protected override double PromptTime => Record.opPromTime;

    /// <summary>
    /// Valid only while a question is open. After the last one currentChallenge is 6, so the
    /// closing steps must not read it.
    /// </summary>
    private TrainChallengeController.TrainChallengeData Record => challengeController.ChallangeData[currentChallenge];
    private TrainInteraction RightWagon => inGameSequence[Record.myCorrectID];
    private IEnumerable<TrainInteraction> WrongWagons => inGameSequence.Where(wagon => wagon != RightWagon);
    private TrainInteraction tempObj => inGameSequence[ansId];

    public void IntroFinish()
    {
        timeLineControllerInstance.Pause();
        InItOpp(currentChallenge);
    }

    public void QuestionFinish()
    {
        // The last two questions give no help: there is no tint to take off and no prompt, so the
        // child may answer at once.
        if (currentChallenge >= HelpedOpportunities)
        {
            PromptFinish();
            return;
        }
        foreach (var wagon in WrongWagons)
            tints.Restore(wagon);
        // In the first two questions the hand stays through the prompt; in the third and fourth it
        // goes when the question has been asked.
        if (currentChallenge >= Third)
            RightWagon.tutHand.Active = false;
        ReplayPrompt();
    }

    public void PromptFinish() => WaitForAnswer();

    public void AnswerCheck(SceneObject go)
    {
        readyForAnswer = false;
        // A prompt that played on to its end would open the gate again in the middle of the reaction.
        timeLineControllerInstance.Pause();
        // Set before the reaction starts, because both routines and the Finish methods find the
        // tapped wagon through it.
        ansId = inGameSequence.FindIndex(wagon => wagon.Owner == go);
        isChallengeCompleted = ansId == Record.myCorrectID;
        StartRoutine(isChallengeCompleted ? CorrectCliked : IncorrectClicked);
        GameLog.Write(isChallengeCompleted ? "CorrectClicked" : "IncorrectClicked");
    }

    public void CorrectFinish()
    {
        tempObj.Dim();
        StandStill();
        // Recorded before the counter moves on, so that it belongs to the question just answered.
        RecordOpportunity();
        InItOpp(++currentChallenge);
    }

    public void SkipFinish()
    {
        // TimeOut has already recorded this question as skipped, so here the game only moves on.
        RightWagon.Dim();
        StandStill();
        InItOpp(++currentChallenge);
    }

    public void IncorrectFinish()
    {
        tints.Restore(tempObj);
        WaitForAnswer();
    }

    public void TrainStart() => StartRoutine(GO);

    public void TrainStop()
    {
        trainController.StopTrain();
        timeLineControllerInstance.Pause();
        crossings.Lower();
    }

    /// <summary>
    /// Questions that begin with a new train cannot start from InItOpp, which only sends the old
    /// train away. They start here instead, and for other questions the call does nothing.
    /// </summary>
    public void CheckOpToStart()
    {
        if (currentChallenge is Third or Fifth or Sixth)
            OpportunityStart(currentChallenge);
    }

    public void WaveFromTrain() => PlayAvatar("Smile_Wave");

    public override void Celebrate() => PlayAvatar("Av_F_Celebration_3");

    protected override void OnCreate()
    {
        base.OnCreate();
        trainController = World.Find<TrainController>()!;
        challengeController = Owner.Require<TrainChallengeController>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Taken while the camera is still at its start, as the right edge of the view;
        // TrainController works out both starting points from it.
        screenWidth = Camera.Main.View.Max.X;
        After(FirstTrainDelay, StartGame);
    }

    protected override void OnLateUpdate()
    {
        if (!readyToTakePos)
            return;
        var goal = myCamera.Position with { X = lefttoRight ? 0 : SecondStretch };
        // The step is capped at 1, so a long frame lands on the goal instead of overshooting it.
        myCamera.Position = Vector2.Lerp(myCamera.Position, goal, Math.Min(1, GlideRate * Clock.Delta));
        if (cameraPosTaken || Vector2.Distance(myCamera.Position, goal) >= NearEnough)
            return;
        // Lets one arrival send one train only. The camera goes on gliding the last 0.3 units
        // afterwards.
        cameraPosTaken = true;
        // The counter was raised before the departure, so it already names the coming question.
        // Only the fifth is asked at the first stretch; at the second it is the third or the
        // sixth.
        if (lefttoRight)
            StartFifthOpp();
        else if (currentChallenge == Third)
            StartThirdOpp();
        else
            StartSixthOpp();
    }

    protected override void TimeOut()
    {
        readyForAnswer = false;
        RecordOpportunity(nameof(TimeoutCategory.Skip));
        inGameSequence.ForEach(wagon => wagon.tutHand.Active = false);
        RightWagon.LightUp();
        PlayFrom(Record.skipTimeOnTL);
    }

    private void InItOpp(int chnlgID)
    {
        // Indexes 2, 4 and 5 need another train first, and 6 means that all questions are done, so
        // the last train leaves. The others go on with the train that stands there.
        if (chnlgID == Third)
            RearrangeTrain();
        else if (chnlgID is Fifth or Opportunities)
            RearrangeTrainFifth();
        else if (chnlgID == Sixth)
            RearrangeTrainSixth();
        else
            OpportunityStart(chnlgID);
    }

    private void OpportunityStart(int oppID)
    {
        BeginOpportunity();
        PlayFrom(Record.setUpTime);
        if (oppID < HelpedOpportunities)
            OverLayObject();
    }

    private void OverLayObject()
    {
        RightWagon.ShowHand();
        foreach (var wagon in WrongWagons)
            tints.Tint(wagon);
    }

    private async Task CorrectCliked()
    {
        audioManager.PlayAudioClip(correctClick);
        tempObj.LightUp();
        await Delay(CorrectDelay);
        Celebrate();
        PlayFrom(Record.coTimeOnTL);
        // The hop is undone by the same amount half a second later. The section just started has
        // to outlast it, or CorrectFinish would raise the counter before the answer is recorded.
        tempObj.Owner.Position += Hop;
        await Delay(HopTime);
        tempObj.Owner.Position -= Hop;
        RecordAnswer(isCorrect: true, ansId);
    }

    private async Task IncorrectClicked()
    {
        RecordAnswer(isCorrect: false, ansId);
        // Once set, the mark stays, even if a later wrong answer carries no penalty.
        wrongSelectedOnce |= Record.wrongAnswerPenlty;
        tints.Tint(tempObj);
        audioManager.PlayAudioClip(incorrectClick);
        await Delay(IncorrectDelay);
        PlayFrom(Record.inCoTimeOnTL);
    }

    private void RearrangeTrain()
    {
        PlayFrom(changeTimeone);
        crossings.LiftRight();
    }

    private void RearrangeTrainFifth()
    {
        // A train switches off the stop mark it meets. The first train did so here, so the mark
        // must be set again before the third arrives.
        crossings.rightCollider.Active = true;
        PlayFrom(changeTimetwo);
        crossings.LiftLeft();
        // The fourth train leaves the same way as the second, so both share this method, and only
        // the last departure begins the ending.
        if (currentChallenge == Opportunities)
            CallOnEndAnimStartDelegate();
    }

    private void RearrangeTrainSixth()
    {
        crossings.leftCollider.Active = true;
        PlayFrom(changeTimethree);
        crossings.LiftRight();
    }

    private async Task GO()
    {
        trainController.StartTrain();
        await Delay(DepartureTime);
        // No train follows the last one, so the camera stays, the game ends and the engine falls
        // silent while the train rolls on.
        if (currentChallenge == Opportunities)
        {
            EndGameAnimFinished();
            trainController.trainAudioSource.Pause();
        }
        else
            (cameraPosTaken, readyToTakePos, lefttoRight) = (false, true, !lefttoRight);
        WaveFromTrain();
    }

    private void StartGame() => SendTrain(trainSequence1, mirrored: false);

    private void StartThirdOpp() => SendTrain(trainSequence2, mirrored: true, thirdOpStartPont);

    private void StartFifthOpp() => SendTrain(trainSequence3, mirrored: false, fifthOPStartPoint);

    private void StartSixthOpp() => SendTrain(trainSequence4, mirrored: true, sixthOpStartPoint);

    private void SendTrain(SceneObject[] wagons, bool mirrored, double? arrival = null)
    {
        // The wagons are exchanged before the train sets out, while it is out of view, and the
        // wave that StartTrain brings on needs the new avatar.
        UpdateTrain(wagons);
        trainController.UpdateTrain(mirrored, screenWidth);
        trainController.StartTrain();
        // The first train passes no arrival, so no section is scheduled for it here. The later
        // ones get theirs 3 seconds after setting out.
        if (arrival is { } section)
            After(ArrivalDelay, () => PlayFrom(section));
    }

    private void UpdateTrain(SceneObject[] myList)
    {
        inGameSequence.Clear();
        // Pairs places and wagons from the front and stops at the shorter list.
        foreach (var (place, template) in trainHolder.Zip(myList))
        {
            place.DestroyChildren();
            // A copy is used, so the template in the yard stays as it was built.
            var wagon = template.Clone(place).Require<TrainInteraction>();
            (wagon.Owner.LocalPosition, wagon.Owner.Active) = (Vector2.Zero, true);
            inGameSequence.Add(wagon);
            // Wagons without an avatar leave the current one in place, whatever their order in the
            // train.
            activeAvatar = wagon.avatarFront ?? activeAvatar;
            Owner.Require<CharacterAnimator>().ChangeMouthSprite(wagon.mouthSprites);
        }
    }

    /// <summary>
    /// Does nothing until a wagon with an avatar has been loaded.
    /// </summary>
    private void PlayAvatar(string animation) => activeAvatar?.Require<AvatarController>().PlayAnimation(animation);
}
