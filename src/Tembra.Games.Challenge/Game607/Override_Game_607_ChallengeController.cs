/*
 * Runs a drag puzzle in which correct pieces are scored one by one but the picture is judged only
 * when the green button calls GreenButtonClicked. ScoreCorrectDrop wakes the button on the first
 * correct piece, and GreenButtonClicked then goes to AcceptPicture or RefusePicture, depending on
 * whether the answers are complete. EndGamePause turns the same controller to free play, where
 * OnUpdate does nothing but count down until the time is up or the button calls
 * EndGreenButtonJump. ButtonInteraction gates the button in both phases, while EndGameStarted
 * decides which of them a press belongs to.
 */
namespace Tembra.Games.Challenge.Game607;

/// <summary>
/// The child drags pieces into an outline and presses green when it is full. Only pressing too early is held against
/// them. After the last challenge they may move pieces about as they like.
/// </summary>
public sealed class Override_Game_607_ChallengeController : ChallengeController
{
    private const float Dim = 0.35f;
    private const double QuickFade = 0.25;
    private const double OutlineFade = 0.4;
    private const double ClearingFade = 0.35;
    private const double LandingTime = 0.05;
    private const double LayingTime = 0.35;
    private const double FreePlayTime = 85;

    /// <summary>By challenge.</summary>
    private static readonly int[] PiecesNeeded = [2, 3, 2, 2, 6];

    /// <summary>By challenge. The parent of each holds all the pictures of its puzzle.</summary>
    public required SceneObject[] targerOutline;

    public required SceneObject[] greenButton;
    public required AudioClip socketSound;

    // What follows the free play when its time is up, and when the green button ends it.
    public required double counterJumpTime;
    public required double EndJumpTime;

    /// <summary>
    /// Null until the challenge has been asked or its input opened. Both writers use ??=, so the
    /// earlier of the two starts the time limit and reopening the input does not extend it.
    /// </summary>
    private double? askedAt;
    private double freePlayBegan;
    /// <summary>
    /// Latched by CountDown, which OnUpdate keeps calling while EndGameStarted holds, so that the
    /// timeline jumps once.
    /// </summary>
    private bool countDownStarted;

    public bool ButtonInteraction { get; private set; }
    public bool EndGameStarted { get; private set; }

    /// <summary>The sorting order of the piece that was put down last in the free play.</summary>
    public int OverallIndexNumber { get; set; } = 30;

    protected override bool TakesHostTap => base.TakesHostTap && !challengeCompleted;

    /// <summary>
    /// ChallengeId counts from 1 and the arrays from 0: challenge 5 reads index 4, the last entry
    /// of PiecesNeeded.
    /// </summary>
    private SceneObject Outline => targerOutline[ChallengeId - 1];

    private Override_Game_607_KeyboardAccessibilityManagerGenericScript Keys =>
        field ??= World.Find<Override_Game_607_KeyboardAccessibilityManagerGenericScript>()!;

    protected override void OnChallengeStarting(int challenge)
    {
        (ButtonInteraction, askedAt) = (false, null);
        Keys.ResetAfterSkip();
        GreenButtonFade(Dim, QuickFade);
        Fade(Outline, 1, OutlineFade);
        Rules.totalCorrectOptionsInEachChallenge = PiecesNeeded[challenge - 1];
    }

    public void AcceptOptionInputNew()
    {
        askedAt ??= Clock.Time;
        AcceptOptionInput();
    }

    public void GreenButtonFade(float alpha, double seconds) => FadeEach(greenButton, alpha, seconds);

    public void PlaySFX() => audioManagerInstance.PlaySfxAudios(true);

    public void WiggleOptions(SceneObject piece) => Wiggles.Shake(piece);

    public void GreenButtonClicked()
    {
        SetVariablesBeforeAnswerCheck();
        this.EmptyHands();
        if (HasAllCorrectAnswers)
            AcceptPicture();
        else
            RefusePicture();
    }

    public override void StartEndGameAnimation()
    {
        GreenButtonFade(Dim, SkipFadeTime);
        base.StartEndGameAnimation();
    }

    /// <summary>
    /// The button stays dead here until a free piece is put down, whose Release calls
    /// AcceptFreePicture. The time is noted now because CountDown measures the free play from this
    /// pause.
    /// </summary>
    public void EndGamePause()
    {
        PauseTimeline();
        (ButtonInteraction, EndGameStarted, freePlayBegan) = (false, true, Clock.Time);
    }

    /// <summary>There is something of a picture, which can be shown.</summary>
    public void AcceptFreePicture()
    {
        // Every free piece that is released comes through here, but only the first has to light
        // the button.
        if (ButtonInteraction)
            return;
        ButtonInteraction = true;
        GreenButtonFade(1, QuickFade);
    }

    /// <summary>
    /// The keyboard lets go of a highlighted free piece before the colliders go off. EndGameStarted
    /// falls before the jump, so that CountDown cannot follow with a jump of its own to
    /// counterJumpTime.
    /// </summary>
    public void EndGreenButtonJump()
    {
        Keys.EndChallenegeCompletedNew();
        Keys.ManageCollider();
        EndGameStarted = false;
        CloseOptions();
        JumpToSpecificTime(EndJumpTime);
    }

    protected override void OnQuestionAsked(int challenge) => askedAt ??= Clock.Time;

    protected override void OnUpdate()
    {
        // Free play is tested first because askedAt still holds the time of the last question,
        // which would otherwise run out in the middle of it.
        if (EndGameStarted)
            CountDown();
        else if (IsTimeUp(askedAt))
            TimeOut();
        else
            base.OnUpdate();
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        audioManagerInstance.PlayAudioClip(socketSound);
        Celebrate();
        answer.Object.Require<Collider>().Enabled = false;
        // Strikes the filled place off the other options. If two equal pieces fit places A and B
        // and the first lands on A, the second keeps only B as a correct target, and its search
        // for a drop zone leads there.
        foreach (
            var target in Options.Where(option => option != answer.Option).SelectMany(option => option.targetObjData)
        )
            target.isCorrectTarget &= target.targetObject != answer.Target!.targetObject;
        // One correct piece is enough to wake the button, so it can be pressed while others are
        // missing. That press is what RefusePicture counts.
        if (++correctAnsGivenForCurrentChallenge == 1)
        {
            ButtonInteraction = true;
            GreenButtonFade(1, QuickFade);
        }
        RecordAnswer(answer);
    }

    /// <summary>The socket has sounded already.</summary>
    protected override void PlayCorrectSound(Answer answer) { }

    protected override async Task FollowUpDrop(Answer answer)
    {
        await WaitForSecondAsync(LandingTime);
        // The picture may have been accepted or the challenge changed during the wait; pausing
        // then would halt the part of the timeline that follows.
        if (challengeCompleted || answer.Challenge != ChallengeId)
            return;
        PauseTimeline();
        WaitForAnswer();
    }

    /// <summary>
    /// Left empty because RefusePicture raises wrongAnsGivenCount itself, once for each early
    /// press.
    /// </summary>
    protected override void CountWrongAnswer() { }

    protected override Task RefuseDrop(Answer answer)
    {
        PlayWrongSound(answer);
        SendHome(answer.Object, reopenInput: true);
        return Task.CompletedTask;
    }

    protected override void OnLost(int challenge) => GreenButtonFade(Dim, SkipFadeTime);

    /// <summary>The tiles that are missing appear in the outline.</summary>
    protected override async Task ShowAnswer()
    {
        FadeAllOptions(LayingTime);
        // Places whose tile is already active, or that have no tile, are passed over without a
        // wait. Three missing tiles take about 3 × 0.35 = 1.05 seconds.
        foreach (var place in Options.First(option => option.IsCorrect).targetObjData)
            if (place.spriteObject is { Active: false } tile)
            {
                tile.Active = true;
                audioManagerInstance.PlayAudioClip(socketSound);
                await WaitForSecondAsync(LayingTime);
            }
    }

    protected override void OnChallengeEnding(int challenge)
    {
        this.EmptyHands();
        GreenButtonFade(Dim, SkipFadeTime);
        FadeEach(Outline.Parent!.Children, 0, SkipFadeTime);
    }

    private void AcceptPicture()
    {
        // Set before anything else: it turns away a second press of the green button and makes a
        // FollowUpDrop that is still waiting give up.
        challengeCompleted = true;
        PlayRewardAt(Outline.Position);
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Right, ChallengeRecorder.Right);
        ManageOptionColliderActivation(false);
        FadeAllOptions(ClearingFade);
        CountSuccess();
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    private void RefusePicture()
    {
        wrongSelectedOnce = true;
        audioManagerInstance.PlaySfxAudios(false);
        // The press that reaches the limit goes to the skip and returns, so it gets neither the
        // result call nor the prompt below.
        if (++wrongAnsGivenCount == WrongAnswerLimit)
        {
            SkipAfter3WrongAns();
            return;
        }
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, ChallengeRecorder.Wrong);
        PlayFailedOptionPrompt();
    }

    private void CountDown()
    {
        // IsAtWork only puts the jump off: OnUpdate asks again, and the first idle update after
        // more than 85 seconds makes it.
        if (countDownStarted || IsAtWork || Clock.Time - freePlayBegan <= FreePlayTime)
            return;
        countDownStarted = true;
        JumpToSpecificTime(counterJumpTime);
    }
}
