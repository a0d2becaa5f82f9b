using Tembra.Art.Sketching;

namespace Tembra.Games.Kit.Showing;

/// <summary>
/// One large board between the host and the child, for games with much to show. Lines part its sections.
/// </summary>
public static class WorkBoard
{
    /// <summary>What divides a board into sections.</summary>
    public const string LinePart = "Line";

    /// <summary>What a scene may fill, inside the rim.</summary>
    public static readonly Bounds Area = Bounds.Around(new Vector2(0, -0.08f), new Vector2(9.8f, 7.6f));

    private const float Rim = 0.17f;
    private const float LineWidth = 5;

    /// <param name="lines">The levels of the lines, in units.</param>
    /// <param name="bottom">Where the board ends, if it leaves room for something below.</param>
    public static SceneObject SectionedBoard(
        this Stage stage,
        float[] lines,
        SceneObject? parent = null,
        float? bottom = null
    )
    {
        var low = bottom ?? Area.Min.Y;
        var size = new Vector2(Area.Width, Area.Max.Y - low);
        var (width, height) = ((int)InPixels(size.X + 2 * Rim), (int)InPixels(size.Y + 2 * Rim));
        var board = stage.Board(width, height, new Vector2(0, low + size.Y / 2), parent, order: -12);
        foreach (var level in lines)
            stage
                .Prop(Line(InPixels(size.X - 0.1f), LineWidth), new Vector2(0, level), parent: board, order: -11)
                .Named(LinePart);
        return board;
    }

    /// <summary>A line down a section, between two groups.</summary>
    public static SceneObject PartsGroups(this Stage stage, Vector2 middle, float height, SceneObject? parent = null) =>
        stage.Prop(Line(LineWidth, InPixels(height)), middle, parent: parent, order: -11);

    private static float InPixels(float units) => units * Screen.PixelsPerUnit;

    private static Sprite Line(float width, float height) =>
        Composed.Drawn(
            FormattableString.Invariant($"board line {width}x{height}"),
            width,
            height,
            s => s.Flat(Forms.Box(-width / 2, -height / 2, width, height, LineWidth / 2), Ink.Dusk.Alpha(0.16f))
        );
}
