namespace Tembra.Games.Guided.Sets.Given;

/// <summary>
/// Framed options that start out unseen: the timeline names each thing that is to fade in, and the one that is to rock
/// as a hint.
/// </summary>
public abstract class GivenController : GuidedController
{
    private bool isFirstTimeStart;

    public override PlayRules PlayRules => PlayRules.OneByOne;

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
        if (PassesOverFirstHint && !isFirstTimeStart)
            isFirstTimeStart = true;
        else
            WiggleOptionInfinite(obj);
    }

    public void StopInfinteWiggle() => ResetRotation();

    protected override void RevealOptions() { }
}
