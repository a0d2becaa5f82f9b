namespace Tembra.Games.Guided.Game232;

/// <summary>
/// Challenge 1 asks for two taps among the same options, one after the other. The later ones are dragged.
/// </summary>
public sealed class GP_Game_232_ChallengeController : ChallengeController
{
    public required int oppOnePartTwoCorrectAns;

    /// <summary>Also follows a wrong answer in part two.</summary>
    public required double oppOnePartTwoPromptTime;

    public required double oppOnePartTwoCorrectTime;

    private bool oppOnePartOneDone;

    public bool isDragDropSegment => ChallengeId > 1;

    private static readonly PlayRules DraggingRules = PlayRules.Forgiving with { FliesToTarget = false };
    private static readonly PlayRules TappingRules = PlayRules.Forgiving with { FeedbackDelay = 0.5 };

    public override PlayRules PlayRules => isDragDropSegment ? DraggingRules : TappingRules;

    private bool IsPartOne => ChallengeId == 1 && !oppOnePartOneDone;

    public bool IsPartTwo => ChallengeId == 1 && oppOnePartOneDone;

    public void ResetDataForSecondPartOfOppOne()
    {
        foreach (var (index, option) in Options.Index())
            option.interactionOptionData.isCorrect = index == oppOnePartTwoCorrectAns;
        oppOnePartOneDone = true;
    }

    public void ActivateAllcollidor() => ManageOptionColliderActivation(true);

    protected override double PromptTime => IsPartTwo ? oppOnePartTwoPromptTime : Times.challangePromptTime;

    protected override void CountSuccess()
    {
        if (!IsPartOne)
            base.CountSuccess();
    }

    protected override double FeedbackTime(Answer answer) =>
        !IsPartTwo ? base.FeedbackTime(answer)
        : answer.IsCorrect ? oppOnePartTwoCorrectTime
        : oppOnePartTwoPromptTime;

    protected override Task PlayFeedback(Answer answer)
    {
        challengeCompleted &= !IsPartOne;
        return base.PlayFeedback(answer);
    }
}

/// <summary>An option that is tapped in challenge 1, which stops its pulse, and dragged afterwards.</summary>
public sealed class GP_Game_232_InteractionManager : GameOption<GP_Game_232_ChallengeController>
{
    protected override bool IsDraggable => Game.isDragDropSegment;

    protected override void SubmitTap()
    {
        Get<ObjPulse>()?.StopPulsing();
        base.SubmitTap();
    }
}
