namespace Tembra.Games.Challenge.Game090;

/// <summary>
/// The child hangs socks on a line, and taps a number once it has been asked for. The line then shows the answer.
/// </summary>
public sealed class Game_090_ChallengeController : ChallengeController
{
    /// <summary>Seconds for which the host waits for another sock before asking.</summary>
    public const double Patience = 3;

    public required double challenge1IntoPromptAfterDragging;
    public required double challenge1PromptAfterDragging;

    // By challenge.
    public required double[] tapReactionTimeOnTimeline;
    public required double[] tapPromptTimeOnTimeline;
    public required double[] repeatPromptTimeOnTimeline;
    public required int[] noOfSocksEachOpportunity;

    public required IReadOnlyList<SceneObject> targetPositions;
    public required SceneObject targetColliderObj;
    public required AudioClip objPlacedAudioClip;

    public bool[] occupiedTargets = [];
    public bool isOptionSelectionStarted;
    public bool fadeinskip;

    /// <summary>The question is about the socks on the line, and they stay there until it is answered.</summary>
    public bool canFirstOppClickSocks;

    private bool isIniPosSetForCurrOpp;
    private bool isFirstOppObjDragged;

    /// <summary>With the places that were taken before.</summary>
    public event Action<bool[]>? OnMoveSocks;
    public event Action? OnResetSocksPos;
    public event Action? OnSetIniPos;
    public event Action? OnFadeObj;

    public bool HasBegun => occupiedTargets.Contains(true);

    /// <summary>How many more socks hang than the challenge wants.</summary>
    public int Surplus => occupiedTargets.Count(isTaken => isTaken) - noOfSocksEachOpportunity[ChallengeId - 1];

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>Null when the line is full.</summary>
    public int? FreePlaceNearest(Vector2 point) =>
        Enumerable
            .Range(0, occupiedTargets.Length)
            .Where(place => !occupiedTargets[place])
            .Cast<int?>()
            .MinBy(place => Vector2.DistanceSquared(targetPositions[place!.Value].Position, point));

    public int NextUnoccupiedTarget() => Array.IndexOf(occupiedTargets, false);

    public void ClearOccupiedTargetList() => occupiedTargets = new bool[targetPositions.Count];

    /// <summary>As many socks hang on the line as the question is about, side by side from its first place.</summary>
    public void CompleteLine()
    {
        var hung = occupiedTargets;
        var kept = Math.Min(hung.Count(isTaken => isTaken), noOfSocksEachOpportunity[ChallengeId - 1]);
        occupiedTargets = [.. hung.Select((_, place) => place < kept)];
        canFirstOppClickSocks = true;
        OnMoveSocks?.Invoke(hung);
    }

    public void FadeSocksObj() => OnFadeObj?.Invoke();

    /// <summary>In the first challenge a sock on the line keeps input shut until the host has answered it.</summary>
    public void ResetVerablesAfterDD(bool isOnLine)
    {
        ForgetMove();
        if (ChallengeId != 1 || !isOnLine)
            AcceptOptionInput();
    }

    public void ReactionAfterDragSock()
    {
        if (timeLineControllerInstance.playableDirector.Time > tapPromptTimeOnTimeline[ChallengeId - 1] - Patience)
            return;
        if (ChallengeId != 1)
        {
            JumpToSpecificTime(tapReactionTimeOnTimeline[ChallengeId - 1] - Patience);
            return;
        }
        JumpToSpecificTime(tapReactionTimeOnTimeline[0]);
        isFirstOppObjDragged = true;
        CloseOptions();
        tapReactionTimeOnTimeline[0] = challenge1PromptAfterDragging;
    }

    public override void UpdateChallengeData()
    {
        isOptionSelectionStarted =
            isIniPosSetForCurrOpp =
            fadeinskip =
            isFirstOppObjDragged =
            canFirstOppClickSocks =
                false;
        ClearOccupiedTargetList();
        base.UpdateChallengeData();
    }

    public override void QuestionFinished()
    {
        if (!isIniPosSetForCurrOpp)
            OnSetIniPos?.Invoke();
        isIniPosSetForCurrOpp = true;
        base.QuestionFinished();
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        // What has just been asked for the first time is asked again, unless nobody may be there at all.
        promptOnce &= isOptionSelectionStarted || ChallengeId == 1;
        isOptionSelectionStarted = true;
    }

    protected override double PromptTime =>
        isOptionSelectionStarted ? repeatPromptTimeOnTimeline[ChallengeId - 1]
        : isFirstOppObjDragged ? challenge1IntoPromptAfterDragging
        : Times.challangePromptTime;

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        isOptionSelectionStarted = canFirstOppClickSocks = false;
        base.CheckForCorrectAnswer(itemSeqId);
        if (ChallengeId == 1)
            Rules.tutorialHandObject?.Hand().Active = false;
    }

    /// <summary>A child who has hung no socks is not asked for their number.</summary>
    protected override double SkipSectionTime =>
        isOptionSelectionStarted ? base.SkipSectionTime : Times.challengeSpecialAnimTime;

    protected override Task ShowAnswer()
    {
        CompleteLine();
        return base.ShowAnswer();
    }

    protected override void OnQuestionClearing(int challenge)
    {
        fadeinskip = true;
        FadeSocksObj();
    }

    protected override void OnCorrect(Answer answer) => CompleteLine();

    protected override void OnWrong(Answer answer) => OnResetSocksPos?.Invoke();

    protected override void FadeWrongAnswer(Answer answer) { }
}
