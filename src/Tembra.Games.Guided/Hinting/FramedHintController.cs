namespace Tembra.Games.Guided.Hinting;

/// <summary>Framed pictures that the timeline brings in and hints at. A right answer brings no sound but its reward's.</summary>
public abstract class FramedHintController : HintingController
{
    protected virtual double PointingTime => 0.5;

    public override PlayRules PlayRules => PlayRules.FramedHint;
    protected override double WrongWiggleTime => 0.3;

    public virtual void FadeInOptions() => FadeInAllOptions();

    public void WiggleOption(SceneObject option) => Wiggles.Shake(option, PointingTime);
}
