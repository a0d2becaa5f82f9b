namespace Tembra.Games.Mechanics;

/// <summary>
/// The green button that hands in the child's work. It is dim until there is some, and yellow under a finger.
/// </summary>
public sealed class SubmitButton : Tappable
{
    private const float Dim = 0.25f;
    private const double FadeTime = 0.2;

    private static readonly AnimationClip Pulsing = new AnimationClip("StartPulsing", 0.8f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.4f, 1.12f),
        (0.8f, 1)
    );

    /// <summary>Bright, and ready for a tap.</summary>
    public bool IsLit
    {
        get;
        set
        {
            if (field == value)
                return;
            Owner.Require<Collider>().Enabled = field = value;
            Owner.Picture().FadeTo(value ? 1 : Dim, FadeTime);
        }
    }

    /// <summary>Shown yellow.</summary>
    public bool IsDown
    {
        set => Owner.Picture().Sprite = value ? HandInOption.Pressed : HandInOption.Released;
    }

    public static SubmitButton On(Stage stage)
    {
        var button = stage.GreenButton();
        (button.Picture().Alpha, button.Require<Collider>().Enabled) = (Dim, false);
        button.Add(new Animator { States = new AnimationSet().With(Pulsing).OnTrigger("Default", null) });
        return button.Add(new SubmitButton());
    }

    public void StartPulsing() => Owner.Require<Animator>().SetTrigger("StartPulsing");

    public void StopPulsing() => Owner.Require<Animator>().SetTrigger("Default");

    protected override void OnPress() => IsDown = true;

    protected override void OnRelease() => IsDown = false;
}
