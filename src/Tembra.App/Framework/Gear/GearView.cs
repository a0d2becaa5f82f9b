/*
 * Builds the gear, the sound panel and the number gate as one canvas, then joins them to their
 * controllers. Build makes the elements first, puts them in the canvas, and only then adds
 * components to their Owner objects and connects the clicks. The gate order is read once and given
 * to both the written instruction and GearController, so the two agree. The panels start hidden,
 * and GearController shows and slides them.
 */
using Tembra.Art;
using Tembra.Art.Theme;
using Tembra.Art.Things;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Framework.Gear;

/// <summary>The look of the gear and its two panels.</summary>
internal static class GearView
{
    /// <summary>Above the screens, below their overlay.</summary>
    private const int CanvasOrder = 50;

    private const float GearSize = 76;
    private const float NumberSize = 76;
    private const float StepButtonSize = 56;
    private const float PanelWidth = 400;

    /// <summary>
    /// Indexed by number minus one, and its length sets how many buttons are made. GearController
    /// deals exactly four numbers, so the two must match.
    /// </summary>
    private static readonly string[] NumberWords = ["one", "two", "three", "four"];

    public static GearController Build(SceneObject? parent)
    {
        // Holds numbers from 1 to 4. An order of 3, 1, 4, 2 is written out as "three, one, four,
        // two".
        var order = BuildSettings.Load().GateOrder();
        // The buttons start without text, because FillNumericObjects writes their numbers at each
        // opening. GearController casts the children to Button, so nothing else belongs in this
        // row.
        var numbers = new Row
        {
            Justify = Align.Center,
            Gap = Space.Small + Space.Tiny,
            Children = [.. NumberWords.Select(_ => NumberButton())],
        };
        var gate = Panel(
            "Number Panel",
            new Heading("For grown-ups"),
            // In words, which a child who cannot read cannot follow.
            new Paragraph($"To leave, choose {string.Join(", ", order.Select(number => NumberWords[number - 1]))}."),
            numbers
        );
        var slider = new SliderBar
        {
            Name = "Volume",
            Max = VolumeSliderController.Steps,
            WholeNumbers = true,
            Grow = 1,
        };
        var minus = PictureButton("Minus Button", Controls.Minus, StepButtonSize);
        var plus = PictureButton("Plus Button", Controls.Plus, StepButtonSize);
        var sound = Panel(
            "Sound Control Panel",
            new Heading("Sound"),
            new Row { Gap = Space.Small, Children = [minus, slider, plus] }
        );
        // Kept out of the focus, so the keyboard cannot select it while the gate is open.
        var outside = new Button
        {
            Name = "Outside Area",
            Focusable = false,
            Visible = false,
            Background = new Box(Shades.Scrim.WithAlpha(0.35f)),
        };
        var gear = PictureButton("Gear", Controls.Gear, GearSize);
        (gear.Anchor, gear.Offset) = (Anchor.TopRight, new Vector2(-Space.Medium, Space.Medium));

        // Shifted left by the gear's width and a margin, to leave the gear free to be pressed
        // again.
        var panels = new Row
        {
            Anchor = Anchor.TopRight,
            AlignItems = Align.Start,
            Gap = Space.Medium,
            Offset = new Vector2(-GearSize - Space.Wide, Space.Medium),
            Children = [sound, gate],
        };
        new SceneObject("Settings Gear", parent).Add(
            new Canvas { Order = CanvasOrder, Children = [outside, panels, gear] }
        );
        // GearController requires this component on both panels whenever it slides them.
        gate.Owner.Add(new SettingsPanelLerp());
        sound.Owner.Add(new SettingsPanelLerp());
        sound.Owner.Add(
            new VolumeSliderController
            {
                volumesliderObj = slider,
                plusButton = plus,
                minusButton = minus,
            }
        );

        // Added after the number buttons exist, since OnCreate walks them to attach their clicks.
        var controller = gear.Owner.Add(
            new GearController
            {
                numericPanel = gate.Owner,
                soundControlPanel = sound.Owner,
                outsideArea = outside.Owner,
                numButtons = numbers,
                clickOrder = order,
            }
        );
        foreach (var number in numbers.Children.Cast<NumberKey>())
            number.Walk = controller.NumericNavigator;
        outside.Clicked = controller.OnClickOutsideArea;
        // The flag stays true until AfterPanelUp runs, so a press while the panels are still
        // sliding away closes them again and does not reopen them.
        gear.Clicked = () =>
        {
            if (!controller.activeNumericPanel)
                controller.OnClickGearButton();
            else
                controller.OnClickOutsideArea();
        };
        return controller;
    }

    private static Card Panel(string name, params Element[] content) =>
        new()
        {
            Name = name,
            Visible = false,
            Width = PanelWidth,
            Padding = Space.Large,
            Children = content,
        };

    /// <summary>
    /// A double press must count once: with the order 3, 1, 4, 2, a second 3 would be compared with
    /// the expected 1 and close the gate.
    /// </summary>
    private static NumberKey NumberButton() =>
        new()
        {
            Width = NumberSize,
            Height = NumberSize,
            Look = Looks.Secondary,
            CountsDoubleAsOne = true,
            Children =
            [
                new Label("", new TextStyle(Fonts.InterfaceBold, 36, Palette.Text).Centered())
                {
                    Anchor = Anchor.Center,
                },
            ],
        };

    /// <summary>
    /// Only the gear merges a double press, which would otherwise open and close the panels at
    /// once. Quick presses on plus and minus each count.
    /// </summary>
    private static Button PictureButton(string name, Sprite picture, float size) =>
        new()
        {
            Name = name,
            Width = size,
            Height = size,
            Look = new ControlLook(new Box(Shades.Clear, Space.Round)),
            CountsDoubleAsOne = picture == Controls.Gear,
            Children = [new Image(picture)],
        };

    /// <summary>Leaves the left and right arrows to the gear, where it walks the numbers itself.</summary>
    private sealed class NumberKey : Button
    {
        public Func<Key, bool>? Walk { get; set; }

        /// <summary>
        /// Until Walk is set, or when it declines the key, the button handles the key as usual.
        /// With four numbers, Right from the last (3 + 1) % 4 goes to 0, and Left from the first (0
        /// + 3) % 4 goes to 3.
        /// </summary>
        protected override bool OnKey(KeyStroke stroke) => Walk?.Invoke(stroke.Key) == true || base.OnKey(stroke);
    }
}
