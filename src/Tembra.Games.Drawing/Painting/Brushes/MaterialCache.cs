namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>
/// The last few materials as shaders over the page, since finding a region means reading its whole map.
/// </summary>
internal sealed class MaterialCache(CanvasController canvas) : IDisposable
{
    private const int materialCacheSize = 5;

    private readonly OrderedDictionary<Material, SKShader> materialCache = [];

    /// <summary>Null for a material that is the same all over the page.</summary>
    public SKShader? GetMaterial(Material material)
    {
        if (material is { TileTex: null, ClippingMask: null, RegionTex: null })
            return null;
        if (materialCache.TryGetValue(material, out var shader))
            return shader;
        if (materialCache.Count == materialCacheSize)
        {
            materialCache.GetAt(0).Value.Dispose();
            materialCache.RemoveAt(0);
        }
        return materialCache[material] = Compose(material);
    }

    public void Dispose()
    {
        foreach (var shader in materialCache.Values)
            shader.Dispose();
        materialCache.Clear();
    }

    /// <summary>An image repeated in tiles of a size, of which one has its bottom left at the corner.</summary>
    public static SKShader Tiles(SKImage image, Vector2 corner, Vector2 size, SKMatrix? placing = null) =>
        image.ToShader(
            SKShaderTileMode.Repeat,
            SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix
                .CreateScaleTranslation(size.X / image.Width, -size.Y / image.Height, corner.X, corner.Y)
                .PostConcat(placing ?? SKMatrix.Identity)
        );

    /// <summary>White where the map has the colour that it has at the origin, and clear elsewhere.</summary>
    private static SKImage Region(SKImage map, Vector2 origin)
    {
        using var pixels = SKBitmap.FromImage(map);
        var own = pixels.GetPixel(
            Math.Clamp((int)(origin.X * map.Width), 0, map.Width - 1),
            Math.Clamp((int)((1 - origin.Y) * map.Height), 0, map.Height - 1)
        );
        using var mask = new SKBitmap(map.Width, map.Height);
        mask.Pixels = Array.ConvertAll(pixels.Pixels, pixel => pixel == own ? SKColors.White : SKColors.Empty);
        return SKImage.FromBitmap(mask);
    }

    private SKShader Compose(Material material)
    {
        var (corner, tile) = (-canvas.Size / 2, canvas.Size / material.TileTexScale);
        var paint = material.TileTex is { } pattern
            ? Tiles(pattern, corner - material.TileTexOffset * tile, tile)
            : SKShader.CreateColor(SKColors.White);
        if (material.ClippingMask is { } grain)
        {
            var size = new Vector2(grain.Width, grain.Height);
            KeepTo(Tiles(grain, -material.ClippingMaskOffset * size, size));
        }
        if (material.RegionTex is { } map)
        {
            using var region = Region(map, material.Origin);
            KeepTo(Tiles(region, corner, canvas.Size));
        }
        return paint;

        void KeepTo(SKShader mask)
        {
            using (mask)
            using (var whole = paint)
                paint = SKShader.CreateCompose(whole, mask, SKBlendMode.DstIn);
        }
    }
}
