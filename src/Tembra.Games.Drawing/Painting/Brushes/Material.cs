namespace Tembra.Games.Drawing.Painting.Brushes;

/// <summary>What a mark is made of, besides its colour. Without any texture it is a plain round dot.</summary>
public sealed record Material
{
    public static readonly Material Plain = new();

    /// <summary>Fills its whole box.</summary>
    public bool IsSquare { get; init; }

    /// <summary>The picture that each mark stamps.</summary>
    public SKImage? MainTex { get; init; }

    /// <summary>How often the stamp repeats within a mark.</summary>
    public Vector2 MainTexScale { get; init; } = Vector2.One;

    /// <summary>A pattern that lies on the page, and that the marks uncover.</summary>
    public SKImage? TileTex { get; init; }

    /// <summary>How often the pattern repeats across the page.</summary>
    public Vector2 TileTexScale { get; init; } = Vector2.One;

    public Vector2 TileTexOffset { get; init; }

    /// <summary>The grain of the ground: paint sticks only where it is opaque.</summary>
    public SKImage? ClippingMask { get; init; }

    public Vector2 ClippingMaskOffset { get; init; }

    /// <summary>Paint keeps to the region of this map in which <see cref="Origin"/> lies.</summary>
    public SKImage? RegionTex { get; init; }

    /// <summary>From (0, 0) at the page's bottom left to (1, 1) at its top right.</summary>
    public Vector2 Origin { get; init; }

    /// <summary>The same, kept to the region in which a line began and with that line's grain.</summary>
    public Material For(BrushContext line)
    {
        var regions = line.Canvas.RegionTexture;
        var origin = regions is null ? Origin : line.FirstPointUVPosition;
        var offset = line.ClippingMaskOffset == Vector2.Zero ? ClippingMaskOffset : line.ClippingMaskOffset;
        return (regions, origin, offset) == (RegionTex, Origin, ClippingMaskOffset)
            ? this
            : this with
            {
                RegionTex = regions,
                Origin = origin,
                ClippingMaskOffset = offset,
            };
    }
}

/// <summary>One dab of a brush, in page units. A wholly clear one rubs out.</summary>
public readonly record struct Mark(Vector2 Center, Vector2 Size, float Rotation, Color Color, Material Material);
