using Tembra.Art.Theme;
using Tembra.Engine.Drawing.Text;

namespace Tembra.App.Screens.Selection;

/// <summary>How large pictures to choose from can be, so that a child sees all of them at once.</summary>
public sealed record TileLayout
{
    /// <summary>More than these are spread evenly over pages.</summary>
    public const int MostOnPage = 28;

    /// <summary>Between a tile's edge and its picture.</summary>
    public const float Frame = 8;

    private const int MostColumns = 7;
    private const float LargestPicture = 280;

    /// <summary>Room for a long name, even beside a small picture.</summary>
    private const float NameWidth = 156;

    /// <summary>A full page has small gaps, and a single line for each name.</summary>
    private readonly bool isDense;

    private TileLayout(int columns, int rows, Vector2 room, bool isDense)
    {
        (Columns, Rows, this.isDense) = (columns, rows, isDense);
        var cell = (room + new Vector2(Gap)) / new Vector2(columns, rows) - new Vector2(Gap);
        var nameHeight = isDense ? 26 : 64;
        PictureSize = Math.Min(cell.X - 2 * Frame, cell.Y - 2 * Frame - Space.Small - nameHeight);
        PictureSize = Math.Min(PictureSize, LargestPicture);
        TileWidth = Math.Min(cell.X, Math.Max(PictureSize + 2 * Frame, NameWidth));
    }

    public int Columns { get; }

    public int Rows { get; }

    public int TilesOnPage => Columns * Rows;

    public float PictureSize { get; }

    public float TileWidth { get; }

    public float Gap => isDense ? 12 : Space.Large;

    public int NameLines => isDense ? 1 : 2;

    /// <summary>Where a name has only one line, a long one is smaller.</summary>
    public TextStyle NameStyleOf(string name)
    {
        const float Smallest = 13;
        if (!isDense)
            return TypeScale.Heading.Centered() with { Size = 22 };

        var style = TypeScale.Label.Centered();
        using var line = new TextLayout(name, style);
        var share = Math.Min(1, (TileWidth - 2 * Frame) / line.Size.X);
        return style with { Size = Math.Max(Smallest, style.Size * share) };
    }

    /// <summary>The rows and columns in which that many pictures are largest.</summary>
    public static TileLayout For(int count, Vector2 room)
    {
        const int MostInLargeTiles = 18;
        var pages = Math.Max(1, Parts(count, MostOnPage));
        var onPage = Math.Max(1, Parts(count, pages));
        return Enumerable
            .Range(1, Math.Min(MostColumns, onPage))
            .Select(columns => new TileLayout(columns, Parts(onPage, columns), room, onPage > MostInLargeTiles))
            .MaxBy(layout => layout.PictureSize)!;
    }

    private static int Parts(int whole, int part) => (whole + part - 1) / part;
}
