namespace Tembra.Games.Guided.Sets.HandLed;

/// <summary>
/// A framed game with no demonstration: the hand leads the child through challenge 1. Signals reveal the options, and
/// those that are marked as big have a signal of their own.
/// </summary>
public abstract class HandLedController : GuidedController
{
    /// <summary>Marks an option as big: the usual reveal stops before it.</summary>
    public const int BigOption = 2;

    protected const double QuickFade = 0.35;

    protected static readonly PlayRules HandLedRules = PlayRules.Framed with
    {
        Demonstration = Demonstration.None,
        Cheer = Cheer.Sound | Cheer.Reward,
        StopsWiggles = StopsWiggles.Hint,
        SkipFadeTime = 0.35,
        RevealTime = 0.45,
    };

    /// <summary>A right answer grows, and any answer ends all wiggles.</summary>
    protected static readonly PlayRules GrowingRules = HandLedRules with
    {
        Cheer = PlayRules.Framed.Cheer,
        StopsWiggles = StopsWiggles.All,
    };

    private SceneObject? wigglingObj;

    public override PlayRules PlayRules => HandLedRules;

    private double RevealTime => PlayRules.RevealTime ?? FadeSpeed;

    public void WiggleOptions(SceneObject obj) => Wiggles.Shake(wigglingObj = obj);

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

    public override void FadeInAllOptions() =>
        FadeEverySprite(Options.TakeWhile(option => !IsBig(option)), 1, RevealTime);

    public void FadeInBigOptions() => FadeEverySprite(Options.Where(IsBig), 1, RevealTime);

    protected override void OnChallengeStarting(int challenge) => wigglingObj = null;

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge != HintedChallenge)
            return;
        StopWiggleOptions();
        answer.Object.Parent?.Rotation = 0;
    }

    protected override void WiggleWrongAnswer(Answer answer) => WiggleAsWrong(wigglingObj = answer.Object);

    private static bool IsBig(OptionDataContainer option) => option.interactionOptionData.optionId == BigOption;
}
