using Tembra.Engine.UI;

namespace Tembra.App.Spares;

/// <summary>
/// Swaps the picture of its object's button by the button's state. A state without a sprite looks normal.
/// </summary>
public sealed class ButtonSprites : Component
{
    public Sprite? highlighted;
    public Sprite? pressed;
    public Sprite? selected;
    public Sprite? disabled;

    private Button button = null!;
    private Image? image;
    private Sprite? normal;
    private Sprite? shown;

    protected override void OnCreate()
    {
        button = Owner.Require<Button>();
        image = button.Find<Image>();
        normal = shown = image?.Sprite;
    }

    protected override void OnLateUpdate()
    {
        var special =
            !button.Interactable ? disabled
            : Pointer.Target == Owner ? pressed
            : button.IsFocused ? selected
            : Pointer.Hovered == Owner ? highlighted
            : null;

        // A picture that was not put there from here is the button's own, and has just arrived.
        if (image?.Sprite != shown)
            normal = image?.Sprite;
        image?.Sprite = shown = special ?? normal;
    }
}
