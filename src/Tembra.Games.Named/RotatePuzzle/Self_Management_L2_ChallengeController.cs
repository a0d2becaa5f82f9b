/*
 * Runs a puzzle in which a piece must be turned to its fitting angle before its socket accepts it.
 * DropAnswer adds the angle to the base class's own test of a drop. A right drop goes on through
 * PlaceOption to the slide and the sparkle; a wrong one is counted in ScoreWrongDrop, and
 * RefuseDrop reads that count to refuse or give up. Whether the buttons can be pressed is kept in
 * their colliders, which the hooks for questions, prompts and answers open and close. A tap on the
 * host gives help in two stages, chosen by the piece's present angle.
 */
namespace Tembra.Games.Named.RotatePuzzle;

/// <summary>
/// The child turns a piece with two buttons and drags it into its socket. The host helps whoever asks.
/// </summary>
public sealed class Self_Management_L2_ChallengeController : ChallengeController
{
    // What ActivateDeactivateRotateButton can be told.
    public const int OpenButtons = 1;
    public const int CloseButtons = 2;
    public const int Chime = 3;

    // What PlayHostSparkle can be told.
    public const int SparkleAndSound = 1;
    public const int SparkleOnly = 2;
    public const int SoundOnly = 3;

    private const double FadeTime = 0.3;
    private const double SlideTime = 0.5;
    private const double SparkleDelay = 0.2;
    private const float SpentButtons = 0.5f;
    private const float AngleTolerance = 0.01f;

    public required SpriteResolver mouthResolver1;
    public required SpriteResolver mouthResolver2;
    public required SceneObject leftRotateButton;
    public required SceneObject rightRotateButton;

    /// <summary>The piece of the introduction, whose picture the first real piece takes over.</summary>
    public required SceneObject demoObj;
    public required SceneObject firstPuzzlePiece;
    public required ParticleEmitter sparkle;
    public required ParticleEmitter qaroUiSparkle;

    /// <summary>For each challenge, the degrees at which its piece fits.</summary>
    public required float[] correctRotaion;
    public AudioClip sparkleSound = Sounds.Sparkle;
    public AudioClip socketSound = Sounds.Snap;

    public SceneObject Piece => OptionObject(0);

    /// <summary>The piece as it lies in its socket; a hint shows it faintly.</summary>
    private SceneObject Placed => Options[0].targetObjData[0].spriteObject!;
    private Collider[] circleCol => [leftRotateButton.Require<Collider>(), rightRotateButton.Require<Collider>()];
    /// <summary>
    /// Challenge ids count from 1 and the array from 0, so challenge 3 reads entry 2. The array
    /// needs an entry for every challenge that is played.
    /// </summary>
    private float FittingRotation => correctRotaion[ChallengeId - 1];
    /// <summary>
    /// The remainder brings the difference into -180 to 180, so whole turns do not count: a piece
    /// at 450 against a fitting 90 differs by 360, which becomes 0. The tolerance absorbs the
    /// rounding of float angles.
    /// </summary>
    public bool IsTurnedRight => Math.Abs(MathF.IEEERemainder(Piece.Rotation - FittingRotation, 360)) < AngleTolerance;

    public void ActivateFirstPiece()
    {
        firstPuzzlePiece.Picture().Sprite = demoObj.Picture().Sprite;
        (firstPuzzlePiece.Active, demoObj.Active) = (true, false);
    }

    public void FadeInDemoObj()
    {
        firstPuzzlePiece.Active = false;
        Fade(demoObj, 1, FadeTime);
    }

    public void FadeInRotateButton() => FadeButtons(1);

    public void PlayParticle() => SparkleAt(demoObj);

    public void SwitchMouth() => this.SpeakWith(mouthResolver2);

    public void PlayHostSparkle(int choose)
    {
        if (choose is SparkleAndSound or SparkleOnly)
            qaroUiSparkle.Play();
        if (choose is SparkleAndSound or SoundOnly)
            audioManagerInstance.PlayAudioClip(sparkleSound);
    }

    /// <summary>
    /// Chime only makes a sound and leaves the buttons as they are. A value other than the three
    /// does nothing.
    /// </summary>
    public void ActivateDeactivateRotateButton(int instr)
    {
        if (instr is OpenButtons or CloseButtons)
            foreach (var button in circleCol)
                button.Enabled = instr == OpenButtons;
        else if (instr == Chime)
            audioManagerInstance.PlaySfxAudios(true);
    }

    public void PromptAfterWrongAns() => JumpToSpecificTime(Times.challangeAutoCompleteTime);

    public void PlayFirstMessagePrompt()
    {
        JumpToSpecificTime(Times.challangeFailedPromptTime);
        Piece.Rotation = FittingRotation;
    }

    public void PlaySecondMessagePrompt()
    {
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
        Placed.Active = true;
    }

    public override void PlayHostPrompt()
    {
        // A tap counts only while the timeline stands still, so a hint cannot cut into a section
        // that is playing.
        if (!timeLineControllerInstance.isTimelinePaused || !TakesHostTap)
            return;
        // The buttons stay shut during the hint, and OnPromptFinished opens them again.
        ActivateDeactivateRotateButton(CloseButtons);
        PlayHostSparkle(SparkleAndSound);
        // The angle is tested before a prompt changes it. The first prompt sets the fitting angle,
        // so a second tap, if the piece is not turned in between, goes on to show the place in the
        // socket.
        if (IsTurnedRight)
            PlaySecondMessagePrompt();
        else
            PlayFirstMessagePrompt();
    }

    public override void IntroFinished()
    {
        base.IntroFinished();
        SwitchMouth();
    }

    protected override void OnFeedbackOver(int challenge) => ActivateDeactivateRotateButton(CloseButtons);

    protected override void OnQuestionAsked(int challenge) => ActivateDeactivateRotateButton(OpenButtons);

    protected override void OnPromptFinished()
    {
        ActivateDeactivateRotateButton(OpenButtons);
        base.OnPromptFinished();
    }

    protected override void OnMistakeExplained(int challenge) => ActivateDeactivateRotateButton(OpenButtons);

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        this.SpeakWith(mouthResolver1);
        FadeButtons(0);
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            await WaitForSecondAsync(SparkleDelay);
            // SlideIntoSocket has hidden the dragged piece by now, so the sparkle takes its
            // position from the placed one.
            SparkleAt(Placed);
            audioManagerInstance.PlayAudioClip(sparkleSound);
            Options[objID].tappedOnce = true;
            await FollowUpDrop(TapAnswer(objID, isCorrect: true));
        });

    protected override void OnChallengeStarting(int challenge) => FadeButtons(1);

    protected override void OnLost(int challenge)
    {
        ActivateDeactivateRotateButton(CloseButtons);
        // Every piece lies where the first one did. She may not have picked one up yet.
        MoveObjToAPosition(demoObj.Position, Piece, setOppVariable: false);
    }

    protected override void PromptAfterWrongAnswer() => PromptAfterWrongAns();

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        // Both tests must pass: the right socket with the piece a quarter turn off still counts as
        // a wrong answer.
        var answer = base.DropAnswer(index, zone);
        return answer with { IsCorrect = answer.IsCorrect && IsTurnedRight };
    }

    protected override Task MissTargets(Answer answer)
    {
        // OnAnswer shuts the buttons, so they are opened here to let the child turn the piece
        // again.
        ActivateDeactivateRotateButton(OpenButtons);
        return base.MissTargets(answer);
    }

    protected override void OnAnswer(Answer answer)
    {
        ActivateDeactivateRotateButton(CloseButtons);
        // A hint that played on to its end would hand the piece back while it is being judged.
        timeLineControllerInstance.Pause();
    }

    /// <summary>
    /// With a limit of 3 and two wrong drops counted, 2 + 1 is not below 3, so the base scoring is
    /// passed over and only the counter rises, to 3.
    /// </summary>
    protected override void ScoreWrongDrop(Answer answer)
    {
        // The last wrong drop is recorded only as the challenge being given up.
        if (wrongAnsGivenCount + 1 < WrongAnswerLimit)
            base.ScoreWrongDrop(answer);
        else
            wrongAnsGivenCount++;
    }

    /// <summary>
    /// Relies on ScoreWrongDrop having counted this drop already. Once the counter has reached the
    /// limit, the challenge is given up instead of the piece being refused.
    /// </summary>
    protected override Task RefuseDrop(Answer answer) =>
        wrongAnsGivenCount < WrongAnswerLimit ? base.RefuseDrop(answer) : GiveUp(GiveUpRule.TimedOutQuietly);

    protected override void PlaceOption(Answer answer) => Run(() => TransformCorrectAns(answer));

    private async Task TransformCorrectAns(Answer answer)
    {
        // Half faded shows that turning is over; OnChallengeStarting brings the buttons back to
        // full.
        FadeButtons(SpentButtons);
        await SlideIntoSocket();
        audioManagerInstance.PlaySfxAudios(true);
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
    }

    /// <summary>The piece turns and slides in by itself.</summary>
    protected override async Task ShowAnswer()
    {
        // The angle is set in one step, and the pause lets the child see the turned piece before
        // it moves.
        Piece.Rotation = FittingRotation;
        await WaitForSecondAsync(SlideTime);
        await SlideIntoSocket();
    }

    private async Task SlideIntoSocket()
    {
        // The colliders go off before the slide, so the piece cannot be grabbed on its way. The
        // placed piece then takes over its picture at full opacity, since a hint may have left it
        // faint.
        ManageOptionColliderActivation(false);
        await Piece.MoveTo(Placed.Position, SlideTime).Ease(Ease.Linear);
        (Placed.Picture().Sprite, Placed.Opacity) = (Piece.Picture().Sprite, 1);
        (Placed.Active, Piece.Active) = (true, false);
        audioManagerInstance.PlayAudioClip(socketSound);
    }

    private void SparkleAt(SceneObject place) => sparkle.PlayAt(place.Position);

    private void FadeButtons(float alpha)
    {
        Fade(leftRotateButton, alpha, FadeTime);
        Fade(rightRotateButton, alpha, FadeTime);
    }
}
