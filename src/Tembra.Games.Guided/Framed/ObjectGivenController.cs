/*
 * Fades a framed game's options by signal, object by object. When the options are set to fade in
 * at the start, RevealOptions only hides them through the subclass's Conceal, and each then waits
 * for its own FadeInObjectGiven call. Right answers and skips can fade the options' shown children
 * out again, each under its own effect manager flag.
 */
namespace Tembra.Games.Guided.Framed;

/// <summary>A framed game whose options start out unseen: the timeline names each thing that is to fade in.</summary>
public abstract class ObjectGivenController : FramedTapController
{
    public override PlayRules PlayRules => PlayRules.Given;

    protected virtual double ObjectFadeTime => 0.5;
    /// <summary>
    /// Follows ObjectFadeTime, so an override there changes the skip fade too.
    /// </summary>
    protected override double SkipFadeTime => ObjectFadeTime;

    public void FadeInObjectGiven(SceneObject obj) => Fade(obj, 1, ObjectFadeTime);

    public void FadesnewObjectGiven(SceneObject obj) => Fade(obj, 0, ObjectFadeTime);

    public void WiggleObject(SceneObject obj) => Wiggles.Shake(obj);

    protected override void RevealOptions()
    {
        // With the flag off, Conceal never runs and the options keep their present look.
        if (!effectManagerInstance.shouldOptionsFadeInOnStart)
            return;
        foreach (var option in Options)
            Conceal(option);
    }

    protected abstract void Conceal(OptionDataContainer option);

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongOptionsNew(answer.IsCorrect);

    protected void FadeWrongOptionsNew(bool tempIsCorrect)
    {
        FadeWrongOptions(tempIsCorrect);
        // Both must hold, so a wrong answer leaves the children as they are.
        if (tempIsCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOutChildren(Options.Where(option => !option.IsCorrect));
    }

    protected override void OnSkip(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeOutChildren(Options);
    }

    /// <summary>The child of an option that comes and goes with it.</summary>
    protected virtual SceneObject ShownChild(OptionDataContainer option) => option.interactionObject.Children[0];

    private void FadeOutChildren(IEnumerable<OptionDataContainer> options)
    {
        foreach (var option in options)
            FadesnewObjectGiven(ShownChild(option));
    }
}
