namespace Tembra.Games.Drawing.Painting;

/// <summary>How large a page, its picture and its input box turn out, and how many snapshots are kept of it.</summary>
internal readonly record struct PageMeasures(Vector2 Page, Vector2 Texture, Vector2 Input, int HistorySize)
{
    private const float OpportunityHeight = 1.9f;
    private const float OpportunityTextureWidth = 1.5f;
    private const int MobileHistorySize = 5;

    private static readonly Vector2 OpportunityInput = new(0.65f, 0.95f);
    private static readonly Vector2 MobileTexture = new(600, 400);

    /// <summary>The page to ask for so that an opportunity game's canvas comes out at the given size.</summary>
    public static Vector2 OpportunityPageFor(Vector2 size) => size with { Y = size.Y / OpportunityHeight };

    /// <param name="tools">The paint manager that has a say, if any.</param>
    public static PageMeasures Of(Vector2 size, PaintManager? tools, float margin, int historySize)
    {
        if (tools is { isDrawingTreatedAsOpportunity: true })
        {
            var page = Vector2.Round(size with { Y = size.Y * OpportunityHeight });
            var texture = page with { X = page.X * OpportunityTextureWidth };
            return new(page, texture, texture * OpportunityInput, historySize);
        }
        var plain = new PageMeasures(size, size, size + new Vector2(2 * margin), historySize);
        if (size.X <= Screen.Width || !(OperatingSystem.IsAndroid() || OperatingSystem.IsIOS()))
            return plain;

        GameLog.Write("im on slow mobile. Limit canvas size to the screen size");
        var hasNewScreen = World.Find<DrawingGameManager>() is { isDrawingGameWithNewUI: true };
        return plain with
        {
            Texture = hasNewScreen ? MobileTexture : size * Screen.Width / size.X,
            HistorySize = MobileHistorySize,
        };
    }
}
