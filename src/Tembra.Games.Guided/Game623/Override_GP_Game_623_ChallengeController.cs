namespace Tembra.Games.Guided.Game623;

/// <summary>
/// Options lie beside a book, which reads its page again when it is tapped. The question runs on into the prompt, and
/// the child may answer meanwhile.
/// </summary>
public sealed class Override_GP_Game_623_ChallengeController : GuidedController
{
    private const double JudgingDelay = 0.3;

    public required Collider bookCollider;

    /// <summary>The frame of every option that is not answered yet.</summary>
    public Sprite? purpleFrame;

    /// <summary>By challenge.</summary>
    public required double[] bookClipJumpTime;

    /// <summary>False from an answer or a book tap until the next prompt or correction is over.</summary>
    public bool canTouchBook;

    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            Cheer = Cheer.Reward,
            HintedOption = 1,
            HintMoments = HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer,
            QuestionRunsOn = true,
        };

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        canTouchBook = true;
    }

    protected override void OnMistakeExplained(int challenge) => canTouchBook = true;

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            canTouchBook = false;
            if (ChallengeId == 1)
                PressOn(OptionObject(itemSeqId));
            SetVariablesBeforeAnswerCheck();
            // A prompt that ended during the wait would let a second answer in.
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(JudgingDelay);
            base.CheckForCorrectAnswer(itemSeqId);
        });

    public void OnBookClicked()
    {
        if (!canTouchBook)
            return;
        canTouchBook = false;
        JumpToSpecificTime(bookClipJumpTime[ChallengeId - 1]);
    }

    public void JumpToPrompt()
    {
        bookCollider.Enabled = true;
        PlayMessagePrompt();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        canTouchBook = false;
        if (purpleFrame is not null)
            SwitchFrames(purpleFrame);
    }

    protected override void OnCorrect(Answer answer) => bookCollider.Enabled = false;
}
