/*
 * Draws a gallery of the theme's controls in a headless host and pictures it in four states. Page,
 * Form and Choices build the control tree once; Shots loads it with a dialog beside it, then works
 * it by taps and keys, yielding a shot after each change. Focus and open popups carry over from
 * one shot to the next, so the steps can't be reordered freely. Each shot reads the host when
 * invoked, and so must be taken before the enumeration moves on.
 */
using System.Reflection;
using Tembra.Art.Theme;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>Every control of the theme, at rest and in use.</summary>
internal sealed class ThemeShots() : ShotSource("theme")
{
    /// <summary>
    /// Mixes letters that are easily confused, accents and one example of each tag; the tags take
    /// effect because the label in Form turns Markup on in its style.
    /// </summary>
    private const string MarkupSample =
        "Andika: Il1 a g ¿Qué? <b>bold</b> <u>underlined</u> <color=\"green\">green</color> <size=140%>large</size> <font=Fredoka-Medium>Fredoka</font>";

    public override IEnumerable<Shot> Shots()
    {
        using var host = new TestHost();
        // Kept in a variable because it joins the canvas at load, after the page, but is opened
        // only for the last picture.
        var dialog = new Dialog("Leave without saving?")
        {
            Body = { Children = [new Paragraph("The changes to this child will be lost.")] },
            Buttons = { Children = [new SecondaryButton("Stay"), new PrimaryButton("Leave")] },
        };
        host.Load(() =>
            new SceneObject("Gallery").Add(
                new Canvas { Background = new Box(Shades.Page), Children = [Page(), dialog] }
            )
        );

        // Controls are found by their visible label, so this text and "Class" below must match the
        // labels given in Form.
        host.Tap("First name");
        host.Type("José Nguyễn");
        // Pressed together, these keys select back to the start of the word, so the first picture
        // shows "Nguyễn" selected in a focused box.
        host.Press(Key.LeftShift, Key.LeftControl, Key.Left);
        yield return new Shot("controls", () => host.Screenshot());

        host.Tap("Class");
        yield return new Shot("dropdown", () => host.Screenshot());

        // Tab moves from Class to the next field, Birth date, and Enter opens its calendar. A
        // field put between the two in Form would receive the Enter instead.
        host.Press(Key.Tab);
        host.Press(Key.Enter);
        yield return new Shot("calendar", () => host.Screenshot());

        dialog.Show();
        // The tabs come after Show so that they move the focus in the dialog and not on the page
        // behind it.
        host.Press(Key.Tab);
        host.Press(Key.Tab);
        yield return new Shot("dialog", () => host.Screenshot());
    }

    /// <summary>
    /// The row takes the height the header leaves. Its two cards both have Grow = 1 and share the
    /// width, and Stretch makes them equally tall.
    /// </summary>
    private static Column Page() =>
        new()
        {
            Padding = Space.Wide,
            Gap = Space.Large,
            Children =
            [
                new PageHeader(
                    "Add a Child",
                    "The controls of the adults' screens.",
                    new SecondaryButton("Cancel"),
                    new PrimaryButton("Save", Icons.Check)
                ),
                new Row
                {
                    Gap = Space.Large,
                    Grow = 1,
                    AlignItems = Align.Stretch,
                    Children = [Form(), Choices()],
                },
            ],
        };

    private static Card Form() =>
        new()
        {
            Grow = 1,
            Children =
            [
                new Grid
                {
                    // Two columns put the four fields in two rows: the names first, then Class and
                    // Birth date.
                    Columns = 2,
                    Gap = Space.Medium,
                    Children =
                    [
                        new FormField("First name", new TextBox()),
                        new FormField("Last name", new TextBox { Placeholder = "Required" })
                        {
                            // Set by hand, as no validation runs here; the box is left empty, so
                            // placeholder and error show together.
                            Error = "Enter a last name.",
                        },
                        new FormField(
                            "Class",
                            new ChoiceBox
                            {
                                Options =
                                [
                                    .. Enumerable
                                        .Range(1, 12)
                                        .Select(room => $"Room {room} with a long name that will not fit"),
                                ],
                            }
                        ),
                        new FormField("Birth date", new DateBox { Date = new DateTime(2022, 3, 14) }),
                    ],
                },
                new FormField("Password", new PasswordBox { Text = "sunflower" }),
                new Notice { Text = "The server did not answer." },
                new Notice(Tone.Good) { Text = "Saved." },
                new Label(MarkupSample, new TextStyle(Fonts.Learning, 24, Shades.Text) { Markup = true }),
            ],
        };

    private static Card Choices()
    {
        // One instance for both radio buttons, so that they exclude each other; a group for each
        // would let both be on.
        var language = new ToggleGroup();
        // Reads the public static fields by reflection, so a new icon joins the gallery by itself.
        // Each such field must hold a Sprite, or the cast throws. In the grid of twelve columns,
        // 30 icons would fill two rows and half of a third.
        var icons = typeof(Icons)
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(field => new Icon((Sprite)field.GetValue(null)!, Shades.Text));
        return new()
        {
            Grow = 1,
            Children =
            [
                new Row
                {
                    // Initializers run in written order, so the first button joins its group
                    // before it is turned on.
                    Children =
                    [
                        new RadioButton("English") { Group = language, IsOn = true },
                        new RadioButton("Spanish") { Group = language },
                        new CheckBox("Captions") { IsOn = true },
                        new Switch("Lock") { IsOn = true },
                    ],
                },
                new SliderBar { Value = 0.4f },
                new ProgressBar { FillAmount = 0.7f },
                new Divider(),
                new Grid
                {
                    Columns = 12,
                    Gap = Space.Medium,
                    Children = [.. icons],
                },
                new Divider(),
                new Row
                {
                    Gap = Space.Medium,
                    Children =
                    [
                        new PictureTile("Sunflowers", null, 110),
                        new Badge(Icons.People),
                        new LinkButton("Get Help", Icons.Help),
                        new PrimaryButton("Disabled") { Interactable = false },
                    ],
                },
            ],
        };
    }
}
