namespace Tembra.Games.Guided.Framed;

/// <summary>A hand-led game whose options are revealed, and cleared away again, by signals.</summary>
public abstract class RevealingController : HandLedFrameController
{
    /// <summary>The option id of a big option, which the usual reveal leaves out.</summary>
    public const int BigOption = 2;

    protected virtual double RevealTime => 0.45;

    /// <summary>The id of the option before which the usual reveal stops; null to reveal them all.</summary>
    protected virtual int? RevealStopsAt => BigOption;

    protected IEnumerable<OptionDataContainer> BigOptions => Options.Where(option => IdOf(option) == BigOption);

    public override void FadeInAllOptions()
    {
        foreach (var option in Options.TakeWhile(option => IdOf(option) != RevealStopsAt))
            FadeInOptionSpritesNew(option);
    }

    public void FadeInBigOptions() => FadeEverySprite(BigOptions, 1, RevealTime);

    public void FadeInOptionSpritesNew(OptionDataContainer item) => FadeEverySprite([item], 1, RevealTime);

    public void FadeOptionsAfterCorrect() => FadeEverySprite(Options.Where(option => !option.IsCorrect), 0, QuickFade);

    public virtual void FadeOutEveryOptionAfterOpp() => FadeEverySprite(Options, 0, QuickFade);

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeOptionsAfterCorrect();
    }

    private static int IdOf(OptionDataContainer option) => option.interactionOptionData.optionId;
}
