namespace Tembra.Games.Guided.Framed;

/// <summary>A hand-led game whose first three challenges each have a frame of their own, and which signals reveal.</summary>
public abstract class ThreeFramesController : HandLedFrameController
{
    /// <summary>The option id of a big option, which the usual reveal leaves out.</summary>
    public const int BigOption = 2;

    private const int FramedChallenges = 3;

    public required Sprite greenSprite;

    protected abstract IReadOnlyList<Sprite> ChallengeFrames { get; }

    protected virtual double RevealTime => 0.45;

    protected override Sprite RightFrame => greenSprite;

    protected IEnumerable<OptionDataContainer> BigOptions => Options.Where(IsBig);

    public override void FadeInAllOptions()
    {
        foreach (var option in Options.TakeWhile(option => !IsBig(option)))
            FadeInOptionSpritesNew(option);
    }

    public void FadeInOptionSpritesNew(OptionDataContainer item) => FadeEverySprite([item], 1, RevealTime);

    public void FadeOptionsAfterCorrect() => FadeEverySprite(Options.Where(option => !option.IsCorrect), 0, QuickFade);

    public void FadeOutEveryOptionAfterOpp() => FadeEverySprite(Options, 0, QuickFade);

    protected override void OnOptionsShown(int challenge)
    {
        if (challenge <= FramedChallenges)
            SwitchFrames(ChallengeFrames[challenge - 1]);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeOptionsAfterCorrect();
    }

    private static bool IsBig(OptionDataContainer option) => option.interactionOptionData.optionId == BigOption;
}
