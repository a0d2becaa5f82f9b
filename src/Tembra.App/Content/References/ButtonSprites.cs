using Tembra.Engine.UI;

namespace Tembra.App.Content.References;

/// <summary>Swaps the picture of its object's button by the button's state. A state without a sprite looks normal.</summary>
public sealed class ButtonSprites : Component
{
    public Sprite? highlighted;
    public Sprite? pressed;
    public Sprite? selected;
    public Sprite? disabled;

    private Button button = null!;
    private Image? image;
    private Sprite? normal;

    protected override void OnCreate()
    {
        button = Owner.Require<Button>();
        image = button.Find<Image>();
        normal = image?.Sprite;
    }

    protected override void OnLateUpdate()
    {
        var special =
            !button.Interactable ? disabled
            : Pointer.Target == Owner ? pressed
            : button.IsFocused ? selected
            : Pointer.Hovered == Owner ? highlighted
            : null;
        image?.Sprite = special ?? normal;
    }
}
