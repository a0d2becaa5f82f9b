/*
 * Defines the boxes that controls are drawn with and the forms they take when hovered, pressed or
 * focused, then gathers them in the Skin that the theme's fields are constructed with. Most looks
 * are copies of a few base boxes with some values replaced, so a change to a base reaches the
 * looks derived from it. Static fields are set from top to bottom: a base has to stand above its
 * copies, and Skin below Field, Quiet and Card, or they would read a value not yet set.
 */
using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>The surfaces of the theme.</summary>
public static class Looks
{
    private static readonly Box Plain = new(Shades.Clear, Space.ControlRadius);
    private static readonly Box Filled = new(Shades.Primary, Space.ControlRadius);
    private static readonly Box Outlined = new(Shades.Surface, Space.ControlRadius)
    {
        Border = Shades.FieldBorder,
        BorderWidth = 1.5f,
    };
    /// <summary>
    /// Keeps the fill and radius of Outlined, so a field does not change its shape when it turns
    /// faulty.
    /// </summary>
    private static readonly Box Faulty = Outlined with { Border = Shades.Error, BorderWidth = 2 };

    public static readonly Box Card = new(Shades.Surface, Space.CardRadius)
    {
        Border = Shades.Divider,
        BorderWidth = 1,
        Elevation = 14,
    };

    public static readonly ControlLook Primary = new(Filled)
    {
        Hovered = Filled with { Fill = Shades.PrimaryDeep },
        Pressed = Filled with { Fill = Shades.Text },
    };

    public static readonly ControlLook Secondary = Lit(Outlined);

    public static readonly ControlLook Quiet = Lit(Plain);

    public static readonly ControlLook Round = Lit(Card with { Radius = Space.Round, Elevation = 6 });

    /// <summary>A card that can be chosen.</summary>
    public static readonly ControlLook Tile = new(Card with { Elevation = 8 })
    {
        // The rim takes the accent colour here, and on a press the elevation also falls from 8 to
        // 0, so the tile seems to sink.
        Hovered = Card with { Border = Shades.Primary, BorderWidth = 2, Elevation = 8 },
        Pressed = Card with { Fill = Shades.PrimarySoft, Border = Shades.Primary, BorderWidth = 2, Elevation = 0 },
    };

    public static readonly ControlLook Field = new(Outlined)
    {
        Hovered = Outlined with { Border = Shades.Text },
        Focused = Outlined with { Border = FocusRing.Color, BorderWidth = 3 },
    };

    /// <summary>The chosen one of several tiles.</summary>
    public static readonly ControlLook Chosen = new(
        Outlined with
        {
            Fill = Shades.PrimarySoft,
            Border = Shades.Primary,
            BorderWidth = 4,
        }
    );

    /// <summary>
    /// Focus only widens the border, from 2 to 3. The colour stays that of an error, where Field
    /// would switch to the colour of the focus ring.
    /// </summary>
    public static readonly ControlLook FaultyField = new(Faulty) { Focused = Faulty with { BorderWidth = 3 } };

    /// <summary>
    /// Text takes the body style but tightens its line height from 1.4 to 1.25.
    /// </summary>
    public static readonly Skin Skin = new()
    {
        Text = TypeScale.Body with { LineHeight = 1.25f },
        Muted = Shades.Muted,
        Accent = Shades.Primary,
        OnAccent = Shades.Surface,
        Track = Shades.Divider,
        Field = Field,
        LockedField = new(Plain with { Fill = Shades.Hover }),
        FieldHeight = Space.ControlHeight,
        FieldPadding = Space.Medium,
        Popup = Card with { Radius = Space.Medium },
        Option = Quiet,
        ChosenOption = new(Filled),
        ArrowDown = Icons.ChevronDown,
        ArrowRight = Icons.ChevronRight,
        DoubleArrowRight = Icons.DoubleChevronRight,
        CalendarIcon = Icons.Calendar,
    };

    /// <summary>
    /// Replaces only the fill, so border, radius and elevation stay the same in all three states.
    /// </summary>
    private static ControlLook Lit(Box box) =>
        new(box) { Hovered = box with { Fill = Shades.Hover }, Pressed = box with { Fill = Shades.Divider } };
}
