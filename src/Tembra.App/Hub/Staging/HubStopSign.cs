using Tembra.App.Core.Widgets;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Staging;

/// <summary>The stop sign of the tree house and the map: it pulses after one press, and a second leaves.</summary>
public sealed class HubStopSign : Component
{
    private readonly SceneObject ring;
    private readonly ScalingEffect pulse;

    private HubStopSign(SceneObject ring, ScalingEffect pulse) => (this.ring, this.pulse) = (ring, pulse);

    public Action? Armed { get; set; }

    public Action? Confirmed { get; set; }

    public StageButton Button => Owner.Require<StageButton>();

    public static HubStopSign Create(HubStage stage)
    {
        var (button, ring) = ExitView.StopButton(stage.Language == Language.Spanish);
        var sign = stage.Adopt(button).Owner.Add(new HubStopSign(ring, button.Owner.Add(new ScalingEffect())));
        button.Owner.Tag = FocusTags.StopButton;
        button.Clicked = sign.OnStopButtonClick;
        return sign;
    }

    /// <summary>Stops waiting for the second press.</summary>
    public void StopStopButtonAnimation() => Arm(false);

    private void OnStopButtonClick()
    {
        var wasArmed = ring.Active;
        Arm(!wasArmed);
        (wasArmed ? Confirmed : Armed)?.Invoke();
    }

    private void Arm(bool armed) => ring.Active = pulse.useEffect = armed;
}
