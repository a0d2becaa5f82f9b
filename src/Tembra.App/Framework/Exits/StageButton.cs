using Tembra.App.Core.Widgets;
using Tembra.Art.Sound;

namespace Tembra.App.Framework.Exits;

/// <summary>A picture that is a button for a child: it dips and clicks when touched.</summary>
public sealed class StageButton : Component, IKeyboardTarget
{
    public required SpriteRenderer Picture { get; init; }
    public Action? Clicked { get; set; }
    public bool Interactable { get; set; } = true;

    /// <summary>Its size under a finger, as a part of its usual one.</summary>
    public float Dip { get; set; } = 0.9f;

    /// <summary>For a button that asks for a second press, which must not be given before it has asked.</summary>
    public HastyPresses? Presses { get; init; }

    /// <summary>A tap, or Enter while the button has the focus.</summary>
    public void Click()
    {
        if (Interactable && Presses?.Count() != false)
            Clicked?.Invoke();
    }

    void IKeyboardTarget.Tap() => Click();

    protected override void OnPress()
    {
        if (!Interactable)
            return;
        Picture.Owner.Scale = new Vector2(Dip);
        Owner.Get<AudioSource>()?.PlayOneShot(Sounds.Click, GameVolume.Level);
    }

    protected override void OnRelease() => Picture.Owner.Scale = Vector2.One;

    protected override void OnTap() => Click();
}
