/*
 * Holds the palette that the looks, text styles and controls of the theme share, each colour
 * parsed once from a hex string.
 */
namespace Tembra.Art.Theme;

/// <summary>The colours of the adults' screens. Every text colour reads at 4.5:1 or better on its ground.</summary>
public static class Shades
{
    public static readonly Color Page = Color.Hex("#F3F7F4");
    public static readonly Color Surface = Color.Hex("#FFFFFF");
    public static readonly Color Hover = Color.Hex("#EEF3F0");
    public static readonly Color Divider = Color.Hex("#DDE5E0");
    public static readonly Color FieldBorder = Color.Hex("#8A9891");

    /// <summary>
    /// Also a fill: the primary button takes it while pressed, so it has to suit the light text on
    /// that button.
    /// </summary>
    public static readonly Color Text = Color.Hex("#1D2B27");
    public static readonly Color Muted = Color.Hex("#586761");

    /// <summary>
    /// The three go together: the plain one fills, the deep one answers the pointer, and the soft
    /// one is the ground of chosen tiles.
    /// </summary>
    public static readonly Color Primary = Color.Hex("#00803C");
    public static readonly Color PrimaryDeep = Color.Hex("#00632E");
    public static readonly Color PrimarySoft = Color.Hex("#E3F4EA");

    public static readonly Color Error = Color.Hex("#C02626");
    public static readonly Color ErrorSoft = Color.Hex("#FDECEC");
    public static readonly Color Warning = Color.Hex("#9A5200");
    public static readonly Color WarningSoft = Color.Hex("#FFF3DC");

    /// <summary>Dims the screen behind a dialog.</summary>
    public static readonly Color Scrim = Color.Hex("#12211C99");

    /// <summary>
    /// The last two of eight digits are the alpha, here zero, so a box of this colour shows no
    /// fill.
    /// </summary>
    public static readonly Color Clear = Color.Hex("#FFFFFF00");
}
