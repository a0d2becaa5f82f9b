/*
 * Lays out the picker and holds its controls, but decides nothing about games. TPLoader adds the
 * page to its object, attaches the handlers to the two inputs and the two buttons, and reads the
 * choice from the inputs. Results come back through the public label and images, and through
 * ShowCurriculum for the four facts.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Framework.Picker;

/// <summary>The game picker's page: the choice on the left, and a preview of the chosen game on the right.</summary>
internal sealed class PickerPage : Canvas
{
    private const float FormWidth = 360;
    private const float DoorSize = 120;
    private const int LongestNumber = 6;
    private const string Unknown = "–";

    private static readonly Vector2 PreviewSize = new(520, 325);

    /// <summary>
    /// Its options are the very entries that PickedGame.From looks up, and the first is chosen from
    /// the start, so a type is selected before anyone touches the list.
    /// </summary>
    public readonly ChoiceBox gameTypeDD = new()
    {
        Name = "Game type",
        Options = PickedGame.gameTypes,
        Value = 0,
    };
    public readonly TextBox gameNoIF = new()
    {
        Name = "Game number",
        Placeholder = "For example 29",
        MaxLength = LongestNumber,
    };
    /// <summary>
    /// Takes markup because the messages of TPLoader colour their parts with tags.
    /// </summary>
    public readonly Label worningText = new("", TypeScale.Body.WithMarkup());
    public readonly Image screenshot = Picture(PreviewSize);
    public readonly Image doorIcon = Picture(new Vector2(DoorSize));

    /// <summary>
    /// One label for each fact, in the order domain, sub-domain, strand, skill level. The
    /// constructor and ShowCurriculum both rely on this order.
    /// </summary>
    private readonly Label[] curriculum = [Fact(), Fact(), Fact(), Fact()];

    public PickerPage()
    {
        var form = new Card
        {
            Width = FormWidth,
            Children =
            [
                new FormField("Game type", gameTypeDD),
                new FormField("Game number", gameNoIF),
                Play,
                worningText,
            ],
        };
        // Paired by position with the labels. Zip stops at the shorter side, so a fifth name
        // without a fifth label would silently not appear.
        string[] names = ["Domain", "Sub-domain", "Strand", "Skill level"];
        var facts = new Grid
        {
            Columns = 2,
            Gap = Space.Medium,
            Children =
            [
                .. names.Zip(curriculum, (name, value) => new Column { Children = [new Footnote(name), value] }),
            ],
        };
        var pictures = new Row
        {
            Gap = Space.Large,
            AlignItems = Align.Start,
            Children = [screenshot, doorIcon],
        };
        // Grows into the width that the fixed form leaves over.
        var preview = new Card
        {
            Grow = 1,
            Gap = Space.Large,
            Children = [pictures, facts],
        };

        Background = new Box(Shades.Page);
        // The page starts below the gear.
        Padding = new Insets(Space.Huge + Space.Wide, 2 * Space.Huge);
        Add(
            new Column
            {
                Gap = Space.Large,
                Children =
                [
                    new PageHeader("Game picker", "Start any game by its type and number. Nothing is recorded.", Back),
                    new Row
                    {
                        Gap = Space.Large,
                        AlignItems = Align.Stretch,
                        Children = [form, preview],
                    },
                ],
            }
        );
    }

    public Button Play { get; } = new PrimaryButton("Play", Icons.Play);
    public Button Back { get; } = new SecondaryButton("Back", Icons.Back);

    /// <summary>
    /// Writes all four labels on every call, so nothing of the game named before remains; a null or
    /// empty value shows as a dash.
    /// </summary>
    public void ShowCurriculum(string? domain, string? subDomain, string? strand, string? skillLevel)
    {
        foreach (var (label, text) in curriculum.Zip([domain, subDomain, strand, skillLevel]))
            label.Text = string.IsNullOrEmpty(text) ? Unknown : text;
    }

    private static Label Fact() => new(Unknown, TypeScale.Body) { MaxLines = 2 };

    private static Image Picture(Vector2 size) =>
        new()
        {
            Width = size.X,
            Height = size.Y,
            Radius = Space.ControlRadius,
            Background = new Box(Shades.Hover, Space.ControlRadius),
        };
}
