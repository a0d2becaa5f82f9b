using Tembra.Art.Theme;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>The four faces of the on-screen keyboard, of which one shows at a time.</summary>
internal sealed class KeyboardLayouts
{
    public static readonly Box Tray = new(Color.Hex("#D9E2DC"), Space.CardRadius) { Elevation = 14 };

    private const float KeyWidth = 84;
    private const float KeyHeight = 56;
    private const float HandleRoom = 28;

    private static readonly TextStyle Lettering = new TextStyle(Fonts.Learning, 28, Shades.Text).Centered();
    private static readonly ControlLook LetterKey = LookOf(Shades.Surface);
    private static readonly ControlLook CommandKey = LookOf(Color.Hex("#B9C7BF"));

    private readonly KeyboardScript keyboard;
    private readonly List<(Button AtSign, Button Comma)> eitherOr = [];

    public KeyboardLayouts(KeyboardScript keyboard)
    {
        this.keyboard = keyboard;
        EngLayoutSml = Letters("qwertyuiop", "asdfghjkl", "zxcvbnm", Icons.Shift, () => EngLayoutBig!);
        EngLayoutBig = Letters("QWERTYUIOP", "ASDFGHJKL", "ZXCVBNM", Icons.CapsLock, () => EngLayoutSml);
        SymbLayout = Face(
            [.. Keys("1234567890"), Delete()],
            [.. Keys("@#$%&*-+()/")],
            [.. Keys("!?\":;=^~\\|`")],
            [Switch("ABC", () => EngLayoutSml), .. Keys("[]{}"), SpaceBar(2), .. Keys("<>,"), Hide()]
        );
        NumLayout = Face(
            [.. Keys("123", span: 2), Delete(span: 2)],
            [.. Keys("456-", span: 2)],
            [.. Keys("789.", span: 2)],
            [.. Keys("0", span: 6), Hide(span: 2)]
        );
    }

    public Element EngLayoutSml { get; }
    public Element EngLayoutBig { get; }
    public Element SymbLayout { get; }
    public Element NumLayout { get; }

    public IEnumerable<Element> All => [EngLayoutSml, EngLayoutBig, SymbLayout, NumLayout];

    public void Show(Element wanted)
    {
        foreach (var layout in All)
            layout.Visible = layout == wanted;
    }

    /// <summary>For an address, the at sign takes the comma's place.</summary>
    public void ToggleEmailKeyboard(bool isEmailKeyboard)
    {
        foreach (var (atSign, comma) in eitherOr)
            (atSign.Visible, comma.Visible) = (isEmailKeyboard, !isEmailKeyboard);
    }

    private static ControlLook LookOf(Color fill)
    {
        var cap = new Box(fill, Space.ControlRadius);
        return new(cap)
        {
            Hovered = cap with { Fill = fill.Darker(0.05f) },
            Pressed = cap with { Fill = fill.Darker(0.2f) },
        };
    }

    private static Column Face(params Element[][] rows) =>
        new()
        {
            Gap = Space.Small,
            Padding = new(0, HandleRoom, 0, 0),
            Children =
            [
                .. rows.Select(keys => new Row
                {
                    Gap = Space.Small,
                    Justify = Align.Center,
                    Children = keys,
                }),
            ],
        };

    /// <summary>A key never takes the focus, which stays in the field.</summary>
    private static Button Cap(string name, Element mark, ControlLook look, Action press, float span = 1)
    {
        mark.Anchor = Anchor.Center;
        return new Button
        {
            Name = $"Key {name}",
            Focusable = false,
            Width = span * (KeyWidth + Space.Small) - Space.Small,
            Height = KeyHeight,
            Look = look,
            Clicked = press,
            Children = [mark],
        };
    }

    private static Button Command(string name, Sprite icon, Action press, float span = 1) =>
        Cap(name, new Icon(icon, Shades.Text, Space.Wide), CommandKey, press, span);

    private Column Letters(string top, string middle, string bottom, Sprite shift, Func<Element> otherCase)
    {
        var (atSign, comma) = (Character("@"), Character(","));
        eitherOr.Add((atSign, comma));
        return Face(
            [.. Keys(top), Delete()],
            [.. Keys(middle + "'")],
            [Command("shift", shift, () => keyboard.ShowLayout(otherCase()), span: 2), .. Keys(bottom + "-_")],
            [Switch("?123", () => SymbLayout, span: 2), atSign, comma, SpaceBar(5), Character("."), Hide(span: 2)]
        );
    }

    private IEnumerable<Button> Keys(string letters, float span = 1) =>
        letters.Select(letter => Character($"{letter}", span));

    private Button Character(string text, float span = 1) =>
        Cap(text, new Label(text, Lettering), LetterKey, () => keyboard.alphabetFunction(text), span);

    private Button SpaceBar(float span) =>
        Cap("space", new Label("space", TypeScale.Small), LetterKey, () => keyboard.alphabetFunction(" "), span);

    private Button Switch(string text, Func<Element> layout, float span = 1) =>
        Cap(text, new Label(text, TypeScale.Button), CommandKey, () => keyboard.ShowLayout(layout()), span);

    private Button Delete(float span = 1) => Command("delete", Icons.Backspace, keyboard.BackSpace, span);

    private Button Hide(float span = 1) => Command("hide", Icons.ChevronDown, keyboard.HideKeyboard, span);
}
