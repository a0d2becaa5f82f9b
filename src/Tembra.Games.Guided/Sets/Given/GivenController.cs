namespace Tembra.Games.Guided.Sets.Given;

/// <summary>
/// Framed options that start out unseen: the timeline names each thing that is to fade in, and the one that is to rock
/// as a hint.
/// </summary>
public abstract class GivenController : GuidedController
{
    protected static readonly PlayRules OneByOneRules = PlayRules.Framed with
    {
        Demonstration = Demonstration.Jumps,
        ThirdWrongAnswer = GiveUpRule.PassedQuietly,
        SkipFadeTime = 0.5,
    };

    /// <summary>With one speaker, and no sound for a right answer.</summary>
    protected static readonly PlayRules QuietRules = OneByOneRules with
    {
        DemoOption = 0,
        Mouths = Mouths.BySignal,
        Cheer = Cheer.Reward,
        ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        PressesInDemonstration = true,
    };

    /// <summary>With a hint that the game starts by itself.</summary>
    protected static readonly PlayRules HintedRules = OneByOneRules with
    {
        HintedOption = 1,
        HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
    };

    private bool hasPassedOverHint;

    public override PlayRules PlayRules => QuietRules;

    /// <summary>Whether a request for a hint, if it is the first such, only readies the game for the next.</summary>
    protected virtual bool PassesOverFirstHint => true;

    public void FadeInObjectGiven(SceneObject? obj) => Fade(obj, 1, SkipFadeTime);

    public void FadeInBackgrounds()
    {
        foreach (var option in Options)
            FadeInObjectGiven(option.interactionObject.Child(nameof(OptionPart.Holder)));
    }

    public void WiggleObject(SceneObject obj) => Wiggles.Shake(obj);

    public void InfiniteWiggleObject(SceneObject obj)
    {
        if (PassesOverFirstHint && !hasPassedOverHint)
            hasPassedOverHint = true;
        else
            WiggleOptionInfinite(obj);
    }

    public void StopInfinteWiggle() => ResetRotation();

    protected override void RevealOptions() { }
}
