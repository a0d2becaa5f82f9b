using Tembra.Art.Speech;

namespace Tembra.App.Hub.Staging;

/// <summary>The stop sign of the tree house and the map: it pulses after one press, and a second leaves.</summary>
public sealed class HubStopSign : Component
{
    private static readonly AnimationClip Pulse = new AnimationClip("Pulse", 0.9f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.45f, 1.12f),
        (0.9f, 1)
    );

    private readonly SceneObject ring;

    private HubStopSign(SceneObject ring) => this.ring = ring;

    public Action? Armed { get; set; }

    public Action? Confirmed { get; set; }

    public StageButton Button => Owner.Require<StageButton>();

    public static HubStopSign Create(HubStage stage)
    {
        var (button, ring) = ExitView.StopButton(stage.Language == Language.Spanish);
        stage.Adopt(button).Owner.Add(new Animator { States = new AnimationSet().While(Pulse.Name, Pulse) });
        var sign = button.Owner.Add(new HubStopSign(ring));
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

    private void Arm(bool armed) => Owner.Require<Animator>().SetBool(Pulse.Name, ring.Active = armed);
}
