namespace Tembra.Games.Mechanics;

/// <summary>
/// A game in which the child first arranges things and then hands them in with the green button, an option of the
/// challenge. A tap on it is as right as the work. Where the button stands apart, <see cref="GreenButtonController"/>
/// serves.
/// </summary>
public abstract class HandInController : ChallengeController
{
    protected static readonly PlayRules HandInRules = PlayRules.ThreeTries with { FeedbackDelay = 0.5 };

    /// <summary>There is work to hand in, and the button is lit.</summary>
    public bool isGreenButtonActive;

    public override PlayRules PlayRules => HandInRules;

    protected abstract bool IsSolved { get; }
    protected override bool LiesRightly => IsSolved;

    /// <summary>The section that follows right work; that of the button, if the game names no other.</summary>
    protected virtual double SolvedTime => Options[ansId].interactionOptionData.interactionTimeOnTimeline;

    /// <summary>The section that follows wrong work.</summary>
    protected abstract double UnsolvedTime { get; }

    /// <summary>Whether a lit button is asked for again and again, so that the challenge no longer times out.</summary>
    protected virtual bool WaitsForButton => false;

    protected override bool TimesOut => base.TimesOut && !(WaitsForButton && isGreenButtonActive);

    /// <summary>A reminder of the button does not use up the one prompt that comes before a time-out.</summary>
    protected override void PromptIdleChild()
    {
        var hadPrompt = promptOnce;
        base.PromptIdleChild();
        if (WaitsForButton && isGreenButtonActive)
            promptOnce = hadPrompt;
    }

    protected sealed override bool IsCorrectTap(int index) => IsSolved;

    protected sealed override double FeedbackTime(Answer answer) => answer.IsCorrect ? SolvedTime : UnsolvedTime;
}
