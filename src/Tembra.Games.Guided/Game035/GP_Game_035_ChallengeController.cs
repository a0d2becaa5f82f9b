namespace Tembra.Games.Guided.Game035;

/// <summary>Each challenge takes two taps in order: the first right tap makes the other option right.</summary>
public sealed class GP_Game_035_ChallengeController : GuidedController
{
    /// <summary>The part of an option that tells its place in the order.</summary>
    public const string Badge = "Badge";

    private const double StepTime = 0.6;

    /// <summary>By challenge: the option that becomes right, and the one that can then no longer be tapped.</summary>
    private static readonly (int Unlocked, int? Spent)[] Steps = [(0, null), (0, 1), (1, 0)];

    public required SceneObject middleObjSparkle;

    /// <summary>By challenge: the section that follows its last right answer.</summary>
    public required double[] correctAnsJumpTime;

    /// <summary>By challenge: the prompt once the first of its two is found.</summary>
    public required double[] nextPromptTime;

    private static readonly PlayRules Shown = PlayRules.Guided with
    {
        DemoOption = 1,
        Mouths = Mouths.Alternate | Mouths.GesturesAtEnd,
        Cheer = Cheer.Mark,
    };
    private static readonly PlayRules Played = Shown with { Cheer = Cheer.Mark | Cheer.Sound };

    public override PlayRules PlayRules => ChallengeId == 1 ? Shown : Played;

    protected override int DemoHeadStart => 1;

    public void MiddleObjSparkle() => middleObjSparkle.Active = true;

    protected override double PromptTime =>
        correctAnsGivenForCurrentChallenge > 0 ? nextPromptTime[ChallengeId - 1] : base.PromptTime;

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge > Steps.Length)
            return;
        var (unlocked, spent) = Steps[answer.Challenge - 1];
        Options[unlocked].interactionOptionData.isCorrect = true;
        // The demonstration taps only the first of them.
        if (IsDemonstrating)
            ShowMark(Options[unlocked]);
        if (spent is { } option)
            OptionObject(option).Require<Collider>().Enabled = false;
    }

    /// <summary>Both pictures belong to the answer.</summary>
    protected override void ClearMistakes()
    {
        foreach (var option in Options)
            option.interactionOptionData.isCorrect = true;
        FadeInAllOptionSprites();
    }

    /// <summary>They are numbered in their order.</summary>
    protected override async Task ShowAnswer()
    {
        var second = Steps[ChallengeId - 1].Unlocked;
        foreach (var option in (int[])[1 - second, second])
        {
            OptionObject(option).Part(Badge).Active = true;
            _ = OptionObject(option).Play(Motions.Pulse);
            await WaitForSecondAsync(StepTime);
        }
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? correctAnsJumpTime[answer.Challenge - 1] : base.FeedbackTime(answer);

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            answer.Object.Part(Badge).Active = true;
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        WaitForAnswer();
        return Task.CompletedTask;
    }
}
