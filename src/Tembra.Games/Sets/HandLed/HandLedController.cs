namespace Tembra.Games.Sets.HandLed;

/// <summary>
/// A framed game with no demonstration: the hand leads the child through challenge 1. Signals reveal the options and
/// clear them away again, and a big option has signals of its own.
/// </summary>
public abstract class HandLedController : GuidedController
{
    /// <summary>The option id of a big option, which the usual reveal leaves out.</summary>
    public const int BigOption = 2;

    protected const double QuickFade = 0.35;

    // The frames of the first three challenges, and that of a right answer.
    public Sprite? YellowSprite;
    public Sprite? PurpleSprite;
    public Sprite? RedSprite;
    public Sprite? GreenSprite;

    private SceneObject? wigglingObj;

    public override PlayRules PlayRules => PlayRules.HandLed;

    /// <summary>The id of the option before which the usual reveal stops; null to reveal them all.</summary>
    protected virtual int? RevealStopsAt => BigOption;

    /// <summary>By challenge, where the frames change.</summary>
    protected virtual IReadOnlyList<Sprite?> ChallengeFrames => [YellowSprite, PurpleSprite, RedSprite];

    protected override Sprite? RightFrame => GreenSprite ?? base.RightFrame;

    /// <summary>Whether a big option's picture shows from the start until a skip is over.</summary>
    protected virtual bool BigOptionsStay => false;

    protected IEnumerable<OptionDataContainer> BigOptions => Options.Where(option => IdOf(option) == BigOption);

    protected IEnumerable<SpriteRenderer> BigPictures =>
        BigOptions.Select(option => option.interactionObject.Picture());

    /// <summary>A big option may be no more than a picture.</summary>
    protected override IEnumerable<OptionDataContainer> FramedOptions =>
        Options.Where(option => option.interactionOptionData.overrideFadingSprites.Length > 1);

    private double RevealTime => PlayRules.RevealTime ?? FadeSpeed;

    public void WiggleOptions(SceneObject obj)
    {
        if (obj == RockingHint)
            StopInfiniteWiggle();
        Wiggles.Shake(wigglingObj = obj);
    }

    public void StopWiggleOptions()
    {
        if (wigglingObj is not null)
            Wiggles.Stop(wigglingObj);
        wigglingObj = null;
    }

    /// <summary>Rocks an object until the next answer, unless another is rocking already.</summary>
    public virtual void InfiniteWiggle(SceneObject obj)
    {
        if (RockingHint is null)
            WiggleOptionInfinite(obj);
    }

    public override void FadeInAllOptions()
    {
        foreach (var option in Options.TakeWhile(option => IdOf(option) != RevealStopsAt))
            FadeInOptionSpritesNew(option);
    }

    public void FadeInBigOptions() => FadeEverySprite(BigOptions, 1, RevealTime);

    public void FadeInOptionSpritesNew(OptionDataContainer item) => FadeEverySprite([item], 1, RevealTime);

    public void FadeOptionsAfterCorrect() => FadeEverySprite(Options.Where(option => !option.IsCorrect), 0, QuickFade);

    public virtual void FadeOutEveryOptionAfterOpp() => FadeEverySprite(Options, 0, QuickFade);

    protected override void OnChallengeStarting(int challenge) => wigglingObj = null;

    protected override void OnOptionsShown(int challenge)
    {
        if (ChallengeFrames.ElementAtOrDefault(challenge - 1) is { } frame)
            SwitchFrames(frame);
        if (!BigOptionsStay)
            return;
        foreach (var picture in BigPictures)
            picture.Color = Color.White;
    }

    protected override void OnAnswer(Answer answer)
    {
        if (PlayRules.StopsWiggles == StopsWiggles.Latest)
            StopWiggleOptions();
        base.OnAnswer(answer);
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        if (answer.Challenge != HintedChallenge)
            return;
        StopWiggleOptions();
        answer.Object.Parent?.Rotation = 0;
    }

    protected override void WiggleWrongAnswer(Answer answer) => WiggleOptions(answer.Object);

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeOptionsAfterCorrect();
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (BigOptionsStay)
            FadeEach(BigPictures, effectManagerInstance.fadeValue);
    }

    private static int IdOf(OptionDataContainer option) => option.interactionOptionData.optionId;
}
