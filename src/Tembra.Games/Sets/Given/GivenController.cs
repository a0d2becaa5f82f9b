namespace Tembra.Games.Sets.Given;

/// <summary>
/// Options on backgrounds, which change with the challenge and turn green behind the right one. They start out unseen:
/// the timeline names each thing that is to fade in, and the one that is to rock as a hint.
/// </summary>
public abstract class GivenController : GuidedController
{
    public Sprite? greenBackground;

    /// <summary>By challenge.</summary>
    public BackGroundSprite[] backGroundColor = [];

    private bool isFirstTimeStart;

    public override PlayRules PlayRules => PlayRules.Given;

    /// <summary>Whether a request for a hint, if it is the first such, only readies the game for the next.</summary>
    protected virtual bool PassesOverFirstHint => true;

    protected override Sprite? RightFrame => greenBackground;

    public void FadeInObjectGiven(SceneObject? obj) => Fade(obj, 1, SkipFadeTime);

    public void FadesnewObjectGiven(SceneObject? obj) => Fade(obj, 0, SkipFadeTime);

    public void FadeInBackgrounds()
    {
        foreach (var option in Options)
            FadeInObjectGiven(ShownChild(option));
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

    protected override void RevealOptions()
    {
        if (!effectManagerInstance.shouldOptionsFadeInOnStart)
            return;
        foreach (var option in Options)
            Conceal(option);
    }

    protected virtual void Conceal(OptionDataContainer option)
    {
        var background = FrameOf(option);
        Blank(option.interactionObject.Picture());
        Blank(background);
        background.Sprite = backGroundColor[ChallengeId - 1].backgroudimg;
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        FadeWrongOptions(answer.IsCorrect);
        if (answer.IsCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOutChildren(Options.Where(option => !option.IsCorrect));
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOutChildren(Options);
    }

    /// <summary>What comes and goes with an option: its background, if it has one.</summary>
    protected virtual SceneObject? ShownChild(OptionDataContainer option) =>
        option.interactionObject.Child(nameof(OptionPart.Holder));

    private void FadeOutChildren(IEnumerable<OptionDataContainer> options)
    {
        foreach (var option in options)
            FadesnewObjectGiven(ShownChild(option));
    }
}

/// <summary>What the options of one challenge stand on.</summary>
public abstract class BackGroundSprite
{
    public required Sprite backgroudimg;
}
