/*
 * Builds the three faces of the on-screen keyboard once, for letters, symbols and numbers, and
 * switches between them by visibility. Keys hold no typing logic: characters go to the
 * KeyboardScript through alphabetFunction, and the other keys call its commands. Capitals are made
 * by rewriting the labels of the letter keys in place, and a key types what its label shows at
 * that moment. The letter keys must exist before the first face, which slices them into rows by
 * position.
 */
using Tembra.Art.Theme;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>The faces of the on-screen keyboard, of which one shows at a time.</summary>
internal sealed class KeyboardLayouts
{
    public static readonly Box Tray = new(Color.Hex("#D9E2DC"), Space.CardRadius) { Elevation = 14 };

    private const float KeyWidth = 84;
    private const float KeyHeight = 56;
    /// <summary>
    /// Room above the rows for the grip, which is 26 high.
    /// </summary>
    private const float HandleRoom = 28;

    private static readonly TextStyle Lettering = new TextStyle(Fonts.Learning, 28, Shades.Text).Centered();
    private static readonly ControlLook LetterKey = LookOf(Shades.Surface);
    private static readonly ControlLook CommandKey = LookOf(Color.Hex("#B9C7BF"));

    private readonly KeyboardScript keyboard;

    /// <summary>
    /// They stay in their places when their letters change, so that a quick second tap still finds one.
    /// </summary>
    private readonly Button[] letters;
    /// <summary>
    /// Kept in a field so that IsBig can swap its picture after the face is built.
    /// </summary>
    private readonly Icon shift = new(Icons.Shift, Shades.Text, Space.Wide);
    private readonly Button atSign;
    private readonly Button comma;

    public KeyboardLayouts(KeyboardScript keyboard)
    {
        this.keyboard = keyboard;
        // The rows below cut this array at 10 and 20, so the first two strings must keep ten
        // characters each; the last row takes the remaining nine.
        letters = [.. Keys("qwertyuiop"), .. Keys("asdfghjkl'"), .. Keys("zxcvbnm-_")];
        (atSign, comma) = (Character("@"), Character(","));
        // The actions read IsBig and SymbLayout when tapped, not now, which is why SymbLayout may
        // still be null here. Every full row spans 11 keys: the third has 2 for shift and 9
        // letters, the last 2 + 1 + 5 + 1 + 2, as the at sign and the comma share one place.
        EngLayout = Face(
            [.. letters[..10], Delete()],
            [.. letters[10..20]],
            [Cap("shift", shift, CommandKey, () => keyboard.ShowLetters(!IsBig), span: 2), .. letters[20..]],
            [
                Switch("?123", () => keyboard.ShowLayout(SymbLayout!), span: 2),
                atSign,
                comma,
                SpaceBar(5),
                Character("."),
                Hide(span: 2),
            ]
        );
        // These rows also span 11, so the keyboard keeps its width when the faces change; the last
        // is 1 + 4 + 2 + 3 + 1.
        SymbLayout = Face(
            [.. Keys("1234567890"), Delete()],
            [.. Keys("@#$%&*-+()/")],
            [.. Keys("!?\":;=^~\\|`")],
            [
                Switch("ABC", () => keyboard.ShowLetters(isBig: false)),
                .. Keys("[]{}"),
                SpaceBar(2),
                .. Keys("<>,"),
                Hide(),
            ]
        );
        // Wide keys for digits: each row spans 8, such as 6 for the zero and 2 for hide.
        NumLayout = Face(
            [.. Keys("123", span: 2), Delete(span: 2)],
            [.. Keys("456-", span: 2)],
            [.. Keys("789.", span: 2)],
            [.. Keys("0", span: 6), Hide(span: 2)]
        );
    }

    public Element EngLayout { get; }
    public Element SymbLayout { get; }
    public Element NumLayout { get; }

    public IEnumerable<Element> All => [EngLayout, SymbLayout, NumLayout];

    /// <summary>Whether the letters are capitals.</summary>
    public bool IsBig
    {
        get;
        set
        {
            field = value;
            shift.Sprite = value ? Icons.CapsLock : Icons.Shift;
            foreach (var key in letters)
            {
                key.Text = value ? key.Text.ToUpperInvariant() : key.Text.ToLowerInvariant();
                key.Name = NameOf(key.Text);
            }
        }
    }

    public void Show(Element wanted)
    {
        // An element that is none of the three faces would hide them all.
        foreach (var layout in All)
            layout.Visible = layout == wanted;
    }

    /// <summary>For an address, the at sign takes the comma's place.</summary>
    public void ToggleEmailKeyboard(bool isEmailKeyboard) =>
        (atSign.Visible, comma.Visible) = (isEmailKeyboard, !isEmailKeyboard);

    private static string NameOf(string key) => $"Key {key}";

    private static ControlLook LookOf(Color fill)
    {
        // The hovered and pressed looks are copies of this box, so they differ in fill alone.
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
        // The width includes the gaps that a wide key bridges: a span of 2 is 84 + gap + 84,
        // exactly two single keys and the space between them, which keeps the rows aligned.
        return new Button
        {
            Name = NameOf(name),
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

    /// <summary>
    /// Evaluated lazily, so each enumeration makes new buttons. Spread the result into a collection
    /// once, as the constructor does, if the same keys are needed again.
    /// </summary>
    private IEnumerable<Button> Keys(string letters, float span = 1) =>
        letters.Select(letter => Character($"{letter}", span));

    private Button Character(string text, float span = 1)
    {
        var face = new Label(text, Lettering);
        // The action reads the label at the tap instead of capturing the text, so after a switch
        // to capitals the q key sends Q.
        return Cap(text, face, LetterKey, () => keyboard.alphabetFunction(face.Text), span);
    }

    /// <summary>
    /// Passes the blank explicitly, because the label shows a word and not what is typed.
    /// </summary>
    private Button SpaceBar(float span) =>
        Cap("space", new Label("space", TypeScale.Small), LetterKey, () => keyboard.alphabetFunction(" "), span);

    private static Button Switch(string text, Action show, float span = 1) =>
        Cap(text, new Label(text, TypeScale.Button), CommandKey, show, span);

    /// <summary>
    /// Makes a new button on each call, so every face gets its own.
    /// </summary>
    private Button Delete(float span = 1) => Command("delete", Icons.Backspace, keyboard.BackSpace, span);

    private Button Hide(float span = 1) => Command("hide", Icons.ChevronDown, keyboard.HideKeyboard, span);
}
