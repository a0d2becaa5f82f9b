namespace Tembra.Games.Mechanics.HandIn;

/// <summary>Once there is work to hand in, every prompt points to the green button, and the challenge never times out.</summary>
public abstract class ButtonPromptController : HandInController
{
    public bool isGreenButtonActive;

    protected override bool TimesOut => !isGreenButtonActive;

    protected abstract double ButtonPromptTime { get; }

    public override void PlayMessagePrompt() =>
        JumpToSpecificTime(isGreenButtonActive ? ButtonPromptTime : Times.challangePromptTime);

    /// <summary>A reminder of the button does not use up the one prompt that comes before a time-out.</summary>
    protected override void PromptIdleChild()
    {
        var hadPrompt = promptOnce;
        base.PromptIdleChild();
        if (isGreenButtonActive)
            promptOnce = hadPrompt;
    }
}
