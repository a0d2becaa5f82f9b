/*
 * Drags the whole keyboard by changing its Offset: a press records where the pointer took hold,
 * and each drag places the keyboard relative to that point, within the screen.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>The grip on the keyboard's top edge, by which it is dragged about the screen.</summary>
internal sealed class KeyboardDragHandler : Stack
{
    private readonly Element keyboard;
    private Vector2 grab;

    public KeyboardDragHandler(Element keyboard)
    {
        this.keyboard = keyboard;
        (Name, Width, Height, Anchor, BlocksPointer) = ("Keyboard grip", 320, 26, Anchor.Top, true);
        Children =
        [
            new Stack
            {
                Width = 72,
                Height = 6,
                Anchor = Anchor.Center,
                Background = new Box(Shades.FieldBorder, 3),
            },
        ];
    }

    protected override void OnPress() => grab = Pointer.StagePosition - keyboard.Offset;

    protected override void OnDrag()
    {
        var spare = Screen.Size - keyboard.Size;
        // Offset zero is the bottom centre. With 920 units spare in width, x stays within -460 and
        // 460, while y runs from minus the spare height up to 0.
        keyboard.Offset = Vector2.Clamp(Pointer.StagePosition - grab, new(-spare.X / 2, -spare.Y), new(spare.X / 2, 0));
    }
}
