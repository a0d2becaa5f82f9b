namespace Tembra.Games.Guided.Hinting;

/// <summary>Framed pictures that the timeline brings in and hints at. A right answer brings no sound but its reward's.</summary>
public abstract class FramedHintController : HintingController
{
    protected virtual double PointingTime => 0.5;

    protected override Cheer Cheer => Cheer.Reward;
    protected override double WrongWiggleTime => 0.3;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.PassedUnderChallenge;
    protected override bool RefreshesOptionsAfterCorrect => false;
    protected override double SkipFadeTime => FadeSpeed;
    protected override double SkipDelay => 0.8;

    public virtual void FadeInOptions() => FadeInAllOptions();

    public void WiggleOption(SceneObject option) => Wiggles.Shake(option, PointingTime);
}
