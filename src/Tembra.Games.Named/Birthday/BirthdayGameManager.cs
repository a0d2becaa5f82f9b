/*
 * Runs the birthday game as a loop of rounds driven by timeline callbacks. InItOps opens a round:
 * it shows the bunch, resets and raises its balloons and plays the question. A tap reaches
 * OptionClicked, which starts the right or the wrong reaction, while a balloon that gets away sets
 * readyForNextOpp and lets OnUpdate time the round out. A solved or skipped round raises
 * currentChallenge and calls InItOps again, which turns to the party once the rounds are over.
 * readyForAnswer gates the taps throughout.
 */
using Tembra.Art.Children;
using static Tembra.App.Framework.Effects.VisualEffetManager;
using static Tembra.Games.Named.Birthday.BirthdayChallengeController;
using static Tembra.Games.Named.Birthday.BirthdayChallengeController.BirthdayChallengeData;

namespace Tembra.Games.Named.Birthday;

/// <summary>
/// The child taps the right balloon before the bunch floats away, and at the end pops all that are left.
/// </summary>
public sealed class BirthdayGameManager : LoopGameController
{
    /// <summary>
    /// Has to match the number that Party.LastBalloons builds, five places and their five mirrors.
    /// With fewer on the stage the count would never be reached, and only the clock would end the
    /// party.
    /// </summary>
    public const int EndGameBalloons = 10;

    private const float Dusk = 0.7f;
    private const float Swollen = 1.25f;
    /// <summary>
    /// A right balloon that was caught above this height makes the avatar look up before it pops.
    /// </summary>
    private const float AvatarEyeLevel = -3;
    private const float PartySwaySpread = 0.8f;
    private const double Beat = 1;
    private const double SwellTime = 0.7;
    private const double ClearTime = 0.2;
    private const double LastPopTime = 1.5;

    public required AudioClip correctBalloonClip;

    /// <summary>A balloon pops.</summary>
    public required AudioClip correctClip;
    public required AudioClip inCorrectClip;
    public required AudioClip wiggleClip;

    /// <summary>Reminds a child who pauses at the party.</summary>
    public required AudioClip popThemClip;

    /// <summary>Dims everything behind the balloons.</summary>
    public required SceneObject overLay;

    /// <summary>The balloons of the party, hidden below the screen until then.</summary>
    public required SceneObject endGame;
    public required IReadOnlyList<Animator> endGameAnimator;
    public required double endGameTime;

    /// <summary>The index of the last opportunity.</summary>
    public int OppCount = 9;

    /// <summary>A balloon has left at the top.</summary>
    public bool readyForNextOpp;

    /// <summary>The question is being asked again for a tap on the host, rather than after a mistake.</summary>
    public bool isPrmptPlaying;

    private BirthdayChallengeController birthdayChallenge = null!;
    /// <summary>
    /// Null until the first valid tap. The reaction routines read it across their waits.
    /// </summary>
    private BirthdayBallon tappedBalloon = null!;
    private float speed;
    private bool endgameStart;

    /// <summary>
    /// True only while the party can run out of time, which begins later than endgameStart: the
    /// balloons float up first.
    /// </summary>
    private bool isPartyTimed;
    private double endGametimer;
    private int endGameCounter;

    public override IEnumerable<SceneObject> Answers => Balloons.Select(balloon => balloon.BalloonObj);

    protected override int OpportunityCount => birthdayChallenge.ChallangeData.Count;
    /// <summary>
    /// One section serves both a mistake and a replayed question, and isPrmptPlaying tells the two
    /// apart.
    /// </summary>
    protected override double PromptTime => Record.inCoTimeOnTL;

    private bool IsOver => currentChallenge > OppCount;
    /// <summary>
    /// Clamped, because currentChallenge passes the last index when the rounds are over. After the
    /// tenth round it is 10, Min(10, 9) gives 9, and InItOps can still hide the last bunch.
    /// </summary>
    private BirthdayChallengeData Record => birthdayChallenge.ChallangeData[Math.Min(currentChallenge, OppCount)];
    private IReadOnlyList<BirthdayBallon> Balloons => Record.BBalloonData;

    public void IntroFinish() => StartRoutine(FadeInOverLay);

    /// <summary>
    /// The balloons are already rising while the question is spoken, but BirthdayInteraction
    /// ignores taps until this is set.
    /// </summary>
    public void QuestionFinished() => readyForAnswer = true;

    /// <summary>
    /// Nothing is skipped here. The scene runs this at the end of the question, so that the
    /// timeline waits for a tap or for a balloon to leave instead of running on into the next
    /// section.
    /// </summary>
    public void OppSkipped() => timeLineControllerInstance.Pause();

    public void SkipFinished()
    {
        // Raised before InItOps, which picks the round's record by this index.
        currentChallenge++;
        InItOps();
    }

    public void CorrectAnimFinished() => StartRoutine(CorrectAnmFinished);

    public void InCorrectFinished()
    {
        // Only a replayed question stops here to wait for a tap. The flag is cleared so that the
        // next mistake is not taken for a replay.
        if (isPrmptPlaying)
            timeLineControllerInstance.Pause();
        isPrmptPlaying = false;
    }

    public void IncorrectIncomplete()
    {
        // OptionClicked halted the whole bunch and InCorrectClicked closed the taps, so both are
        // undone here for another try.
        foreach (var balloon in Balloons)
            balloon.ParentObj.Rise();
        timeLineControllerInstance.Pause();
        (isPrmptPlaying, readyForAnswer) = (false, true);
    }

    public void EndIntroFinish()
    {
        timeLineControllerInstance.Pause();
        (isPartyTimed, readyForAnswer, endGametimer) = (true, true, Clock.Time);
    }

    /// <summary>Once a question is over, as it is at the party, there is nothing to ask again.</summary>
    public override void PlayHostPrompt()
    {
        if (!isChallengeCompleted)
            base.PlayHostPrompt();
    }

    /// <summary>
    /// The id is the balloon's lane, the same number in BirthdayInteraction.myID and in MyID.
    /// </summary>
    public void OptionClicked(int id)
    {
        timeLineControllerInstance.Pause();
        if (Balloons.FirstOrDefault(balloon => balloon.MyID == id) is not { } tapped)
            return;

        // The tap counts even if another balloon has left in this very frame.
        (tappedBalloon, ansId, readyForNextOpp) = (tapped, id, false);
        RecordAnswer(tapped.MCorrect, id);
        // Halted so that none leaves at the top during the reaction, which would make OnUpdate
        // time the round out.
        foreach (var balloon in Balloons)
            balloon.ParentObj.Halt();
        StartRoutine(tapped.MCorrect ? CorrectClicked : InCorrectClicked);
    }

    public void EndGameAnimation(SceneObject balloon, string trigger)
    {
        SwitchAvatar(true);
        AvatarPlays(StageCharacter.Celebration);
        audioManager.PlayAudioClip(correctClip);
        balloon.Part("Pop").Require<Animator>().SetTrigger(trigger);
        // Without its collider the balloon ignores further taps, so it cannot be counted twice.
        // Only the picture is hidden, because the "Pop" child still has to play.
        balloon.Picture().Enabled = balloon.Require<Collider>().Enabled = false;
        if (++endGameCounter < EndGameBalloons)
            return;
        // Stops the clock, or OnFixedUpdate could end the party during the pause that lets the
        // last pop be seen.
        isPartyTimed = false;
        After(LastPopTime, EndParty);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        birthdayChallenge = Owner.Require<BirthdayChallengeController>();
    }

    protected override void OnEnable()
    {
        HostController.OnHostInteraction += PlayHostPrompt;
        AvatarController.OnPlayPrompt += PlayHostPrompt;
    }

    protected override void OnDisable()
    {
        HostController.OnHostInteraction -= PlayHostPrompt;
        AvatarController.OnPlayPrompt -= PlayHostPrompt;
    }

    protected override void OnStart()
    {
        // Units per second, half the height of the view's upper edge. If that edge were at 5, the
        // party would rise 2.5 a second and need 3.8 seconds from -9.5 to 0.
        speed = Camera.Main.View.Max.Y / 2;
        base.OnStart();
    }

    /// <summary>The rising balloons take the place of the idle clock.</summary>
    protected override void OnUpdate()
    {
        if (readyForNextOpp)
            TimeOut();
        if (endgameStart)
            endGame.Position = endGame.Position with { Y = Math.Min(0, endGame.Position.Y + speed * Clock.Delta) };
    }

    protected override void OnFixedUpdate()
    {
        if (!isPartyTimed)
            return;
        // The time limit comes first, so the party ends even if balloons are left, and no reminder
        // is played when it is over.
        if (Clock.Time - endGametimer > gameData.maxDurationForChallenge)
            EndParty();
        else if (timeLineControllerInstance.IdleTime > gameData.firstPromptDuration)
        {
            StaticGameValues.StampTouch();
            audioManager.altCharacterAudioSource?.Play(popThemClip);
        }
    }

    protected override void TimeOut()
    {
        // A round with a mistake was recorded at the first wrong tap and must not be recorded
        // again as skipped.
        if (!wrongSelectedOnce)
            RecordOpportunity(nameof(TimeoutCategory.Skip));
        // readyForNextOpp has to be cleared here, or OnUpdate would time out the same round again
        // in the next frame.
        readyForAnswer = readyForNextOpp = false;
        foreach (var balloon in Balloons)
            balloon.ParentObj.Halt();
        // The right balloon returns so that the answer can be shown on it. First throws if a round
        // has no right balloon.
        Balloons.First(balloon => balloon.MCorrect).ParentObj.ComeBack();
        PlayFrom(Record.skipTimeOnTL);
    }

    protected override void ReplayPrompt()
    {
        // Set before the section starts, since the scene reads it there to choose between the hint
        // and the correction.
        isPrmptPlaying = true;
        base.ReplayPrompt();
    }

    private async Task FadeInOverLay()
    {
        await FadeSprite(overLay.Picture(), Beat, Dusk);
        InItOps();
    }

    /// <summary>
    /// Hides what came before: the welcome decorations in the first round, then the previous bunch.
    /// After the last round the clamped Record is the last bunch itself, which is hidden in its
    /// turn.
    /// </summary>
    private void InItOps()
    {
        (Record.myParent.Active, Record.yourParent.Active) = (!IsOver, false);
        if (IsOver)
        {
            StartRoutine(EndGameStart);
            return;
        }

        BeginOpportunity();
        // The renderers are built without sprites and get them only now. The positions are reset
        // before ChallengeStart sends the balloons up.
        foreach (var balloon in Balloons)
        {
            balloon.ParentObj.ResetPos();
            balloon.BalloonObj.Picture().Sprite = balloon.BalloonSprite;
            balloon.OptionObj.Picture().Sprite = balloon.OptionSprite;
        }
        ChallengeStart();
    }

    private void ChallengeStart()
    {
        foreach (var balloon in Balloons)
            balloon.ParentObj.Rise();
        PlayFrom(Record.setUpTime);
        SwitchAvatar(true);
    }

    private async Task CorrectClicked()
    {
        // Silences the host through PlayHostPrompt, as the question has been answered.
        isChallengeCompleted = true;
        SwitchAvatar(true);
        AvatarPlays("Av_F_Celebration_1");
        audioManager.PlayAudioClip(correctBalloonClip);
        tappedBalloon.BalloonObj.Scale = new Vector2(Swollen);
        await Wait.Seconds(SwellTime);
        PlayFrom(Record.coTimeOnTL);
        // Each round is recorded by its first outcome, so a right tap after a mistake adds nothing
        // here.
        if (!wrongSelectedOnce)
            RecordOpportunity();
    }

    private async Task InCorrectClicked()
    {
        // With isPrmptPlaying cleared, the prompt section leads to the correction even if the tap
        // interrupted a replay.
        readyForAnswer = isPrmptPlaying = false;
        if (!wrongSelectedOnce)
            RecordOpportunity(ChallengeRecorder.Status(passed: false));
        wrongSelectedOnce = true;
        audioManager.PlayAudioClip(inCorrectClip);
        foreach (var balloon in Balloons)
            balloon.OptionObj.Picture().Alpha = BirthdayBalloonController.Dimmed;
        // The balloon shakes half a second after the sound, squeaks at one second, and the
        // correction starts at two.
        await Wait.Seconds(Beat / 2);
        tappedBalloon.ParentObj.inCorrectAnimator.SetTrigger(Record.balloonIncorrectAnimation);
        await Wait.Seconds(Beat / 2);
        audioManager.PlayAudioClip(wiggleClip);
        await Wait.Seconds(Beat);
        PlayFrom(Record.inCoTimeOnTL);
    }

    private async Task CorrectAnmFinished()
    {
        SwitchAvatar(false);
        if (tappedBalloon.BalloonObj.Position.Y > AvatarEyeLevel)
            AvatarPlays(ChildMoves.LookUp);
        await Wait.Seconds(Beat);
        audioManager.PlayAudioClip(correctClip);
        // The shake is stopped and the number hidden first, because Pop hides the balloon's own
        // picture only.
        tappedBalloon.ParentObj.inCorrectAnimator.Enabled = tappedBalloon.OptionObj.Picture().Enabled = false;
        Pop(tappedBalloon);
        await Wait.Seconds(Beat);
        readyForAnswer = false;
        await HideIncorrect();
    }

    private async Task HideIncorrect()
    {
        foreach (var balloon in Balloons.Where(balloon => !balloon.MCorrect))
        {
            Pop(balloon);
            balloon.OptionObj.Picture().Alpha = BirthdayBalloonController.Dimmed;
        }
        // Played once for the whole group, after all the wrong balloons have been popped.
        audioManager.PlayAudioClip(correctClip);
        await Wait.Seconds(ClearTime);
        foreach (var balloon in Balloons)
            _ = StartRoutine(() => FadeSprite(balloon.OptionObj.Picture(), ClearTime, 0));
        // The fades are not awaited and run side by side. They take 0.2 seconds, so this
        // one-second wait outlasts them before the next round begins.
        await Wait.Seconds(Beat);
        currentChallenge++;
        InItOps();
    }

    private static void Pop(BirthdayBallon balloon)
    {
        balloon.BalloonObj.Picture().Enabled = false;
        balloon.ParentObj.correctAnimator.SetTrigger(balloon.CorrectAnimation);
    }

    private async Task EndGameStart()
    {
        isChallengeCompleted = true;
        timeLineControllerInstance.Pause();
        CallOnEndAnimStartDelegate();
        // Awaited, so that the stage is bright again before the party's balloons appear and
        // OnUpdate starts to lift them.
        await FadeOutOverLay();
        endGame.Active = endgameStart = true;
        foreach (var animator in endGameAnimator)
            animator.VaryIdleSpeed(PartySwaySpread);
        PlayFrom(endGameTime);
    }

    private Task FadeOutOverLay() => FadeSprite(overLay.Picture(), Beat, 0);

    /// <summary>
    /// Reached from the last pop or from the time limit. Clearing isPartyTimed keeps OnFixedUpdate
    /// from ending the party again.
    /// </summary>
    private void EndParty()
    {
        isPartyTimed = endGame.Active = false;
        EndGameAnimFinished();
    }

    /// <summary>
    /// Does nothing until a first avatar switch has told the controller which view is on the stage.
    /// </summary>
    private void AvatarPlays(string animation) =>
        birthdayChallenge.activeAvatar?.Require<AvatarController>().PlayAnimation(animation);
}
