namespace Tembra.Games.Challenge.Game431;

/// <summary>The knob comes to a finger that touches its track, and goes along with it.</summary>
internal sealed class SliderTrack(StepSlider knob) : Component
{
    protected override void OnPress()
    {
        knob.Press();
        OnDrag();
    }

    protected override void OnDrag() => knob.CarryTo(Pointer.Position);

    protected override void OnRelease() => knob.Release();
}
