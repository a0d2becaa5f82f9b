namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>The brushes that the games draw with. Each canvas needs one of its own.</summary>
public static class StockBrushes
{
    private const float Spacing = 2.5f;
    private const int GrainSide = 96;

    private static readonly Lazy<SKImage> Grain = new(MakeGrain);

    /// <summary>A smooth, solid line.</summary>
    /// <param name="size">Its width in page units at a scale of 1.</param>
    public static Brush Paint(float size) => Smooth(size, Material.Plain);

    /// <summary>A line through which specks of the ground show, as in sand or chalk.</summary>
    /// <param name="size">Its width in page units at a scale of 1.</param>
    public static Brush Grainy(float size) => Smooth(size, new Material { ClippingMask = Grain.Value });

    private static Brush Smooth(float size, Material material) =>
        new(
            new BindColorToLineConfig { PointType = PointType.BasePoint },
            new BindScaleToLineConfig { PointType = PointType.BasePoint },
            new SplineInterpolator { Spacing = new(Spacing) },
            new RenderSwatch { NormalMaterial = material, RegionMaterial = material }
        )
        {
            BaseSize = new Vector2(size),
        };

    private static SKImage MakeGrain()
    {
        const int Specks = 230;
        var dice = new Random(GrainSide);
        using var surface = SKSurface.Create(new SKImageInfo(GrainSide, GrainSide));
        using var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        surface.Canvas.Clear(SKColors.White);
        for (var speck = 0; speck < Specks; speck++)
            surface.Canvas.DrawCircle(dice.Next(GrainSide), dice.Next(GrainSide), 0.6f + dice.NextSingle(), hole);
        return surface.Snapshot();
    }
}
