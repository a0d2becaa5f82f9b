using Tembra.Games.Sets.NumberSentences;

namespace Tembra.Games.Guided.Game483;

/// <summary>
/// In part B the child drags numbers from a number line into the boxes of a sum: one after the other in challenge 4,
/// and in any order in challenge 6. Three wrong drops fill one box.
/// </summary>
public sealed partial class GP_Game_483ChallengeController : GuidedController
{
    public const int OrderedChallenge = 4;

    private const double LandingTime = 0.15;

    /// <summary>By the number of pieces placed: the prompts of the ordered challenge.</summary>
    public required double[] Opp3BJumpTiming;

    public required AudioClip socketingSound;
    public required Poof poofObject;

    /// <summary>The boxes that are filled, by the child or by the game.</summary>
    private readonly List<SceneObject> opp6AnswerIdGiven = [];

    private bool hasGivenUpBox;

    public override bool HasAllCorrectAnswers =>
        IsPartB ? IsDemonstrating || partBAnswerCounter == NumberSentence.Length : base.HasAllCorrectAnswers;

    /// <summary>In part B they fill only one box.</summary>
    protected override bool MistakesEndChallenge => !IsPartB && base.MistakesEndChallenge;
    protected override bool GivesUp => IsPartB ? wrongAnsGivenCount == WrongAnswerLimit : base.GivesUp;

    protected override bool LiesRightly => HasAllCorrectAnswers;

    private int partBAnswerCounter => opp6AnswerIdGiven.Count;
    private bool IsOrdered => ChallengeId == OrderedChallenge;

    protected override double PromptTime => IsOrdered ? Opp3BJumpTiming[partBAnswerCounter] : Times.challangePromptTime;

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (DropAnswer(sequenceId, collidingObj).IsCorrect && opp6AnswerIdGiven.Contains(collidingObj!))
            SendHome(optionObj, reopenInput: true);
        else
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        if (IsOrdered)
            BoxNumberWiggle(partBAnswerCounter + 1);
    }

    protected override Task OnThirdMistake()
    {
        if (!IsPartB)
            return base.OnThirdMistake();
        ShowSideAvatar();
        return GiveUpBox(GiveUpRule.Passed);
    }

    protected override void TimeOut()
    {
        if (!IsPartB)
        {
            base.TimeOut();
            return;
        }
        promptOnce = false;
        Run(() => GiveUpBox(GiveUpRule.TimedOut with { CountsSuccess = true }));
    }

    /// <summary>
    /// In part B only the next box is given up, unless it is the last. The sum is recorded as unanswered once.
    /// </summary>
    private async Task GiveUpBox(GiveUpRule rule)
    {
        if (!hasGivenUpBox)
            RecordNoAnswer();
        hasGivenUpBox = true;
        FillBox(Boxes.Except(opp6AnswerIdGiven).First());
        if (HasAllCorrectAnswers)
        {
            await GiveUp(rule with { Record = GiveUpRecord.None });
            return;
        }
        hostTouchCount = 0;
        if (IsOrdered)
            PlayMessagePrompt();
    }

    /// <summary>Draws the eye to a box, counted from 1, and to its piece, unless the child is holding that.</summary>
    public void BoxNumberWiggle(int boxNumber)
    {
        var piece = OptionObject(boxNumber - 1);
        if (piece.Require<GP_Game_483InteractionManager>().ShouldMove)
            return;
        Boxes[boxNumber - 1].Parent!.Pulse(true);
        PulseHolder(piece, true);
    }

    public void PulseHolder(SceneObject piece, bool isOn) => piece.Parent!.Pulse(isOn && IsOrdered);

    public void PlayRewardAtNumbers() => Array.ForEach(Boxes, box => PlayRewardAt(box.Position));

    protected override void OnChallengeStarting(int challenge)
    {
        ShowPair();
        opp6AnswerIdGiven.Clear();
        hasGivenUpBox = false;
        OfferNextPiece();
    }

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Target?.targetObject is { } box)
        {
            audioManagerInstance.PlayAudioClip(socketingSound);
            FillBox(box);
        }
        if (IsPartB && HasAllCorrectAnswers)
            PlayRewardAtNumbers();
    }

    protected override void PlaceOption(Answer answer) => Land(answer);

    protected override Task FollowUpDrop(Answer answer) =>
        CorrectAnsReactionAfterDragNew(answer.Option.targetObjData.First(box => box.isCorrectTarget).targetObjIntTime);

    protected override async Task RefuseDrop(Answer answer)
    {
        poofObject.PlayAt(answer.Object.Position);
        if (!GivesUp)
        {
            await base.RefuseDrop(answer);
            return;
        }
        PlayWrongSound(answer);
        SendHome(answer.Object, reopenInput: !IsOrdered && partBAnswerCounter < NumberSentence.Length - 1);
        await OnThirdMistake();
    }

    protected override void OnQuestionClearing(int challenge) => ClearPartB();

    private async Task CorrectAnsReactionAfterDragNew(double jumpTime)
    {
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(LandingTime);
        if (IsOrdered || HasAllCorrectAnswers)
            JumpToSpecificTime(jumpTime);
        else
            QuestionFinished();
    }

    private void FillBox(SceneObject box)
    {
        opp6AnswerIdGiven.Add(box);
        (box.Picture().Alpha, wrongAnsGivenCount) = (1, 0);
        box.Parent!.Pulse(false);
        OfferNextPiece();
    }

    private void OfferNextPiece()
    {
        if (!IsOrdered)
            return;
        foreach (var (index, option) in Options.Index())
            option.interactionObject.Require<Collider>().Enabled = index == partBAnswerCounter;
    }

    private void ClearPartB()
    {
        PartBElementFade(0);
        FadeBoxElements(0);
    }
}
