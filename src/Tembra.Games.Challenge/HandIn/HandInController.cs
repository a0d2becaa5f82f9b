namespace Tembra.Games.Challenge.HandIn;

/// <summary>A game whose one option is the green button. A tap on it is as right as the work that it hands in.</summary>
public abstract class HandInController : ChallengeController
{
    protected static readonly PlayRules HandInRules = PlayRules.Plain with { FeedbackDelay = 0.5 };

    public override PlayRules PlayRules => HandInRules;

    protected abstract bool IsSolved { get; }

    /// <summary>The section that follows wrong work.</summary>
    protected abstract double UnsolvedTime { get; }

    protected sealed override bool IsCorrectTap(int index) => IsSolved;

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : UnsolvedTime;
}
