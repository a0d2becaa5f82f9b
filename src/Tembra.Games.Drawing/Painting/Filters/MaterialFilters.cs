namespace Tembra.Games.Drawing.Painting.Filters;

public enum TextureName
{
    Main,
    Tile,
}

/// <summary>Gives each point a changed material. Points that shared one before share one afterwards.</summary>
public abstract class MaterialFilter : PointFilter
{
    private (Material? From, Material? To) last;

    protected abstract Material Dress(Material material, BrushContext context);

    protected override void Work(BrushContext context)
    {
        last = default;
        base.Work(context);
    }

    protected sealed override void Change(Point point, BrushContext context)
    {
        if (last.To is null || last.From != point.Material)
            last = (point.Material, Dress(point.Material ?? Material.Plain, context));
        point.Material = last.To;
    }
}

public sealed class SetMaterial : MaterialFilter
{
    public required Material Material { get; init; }

    protected override Material Dress(Material material, BrushContext context) => Material.For(context);
}

public sealed class BindMainTexToLineConfig : MaterialFilter
{
    protected override Material Dress(Material material, BrushContext context) =>
        material with
        {
            MainTex = context.LineConfig.Texture,
        };
}

public sealed class BindTileTexToLineConfig : MaterialFilter
{
    protected override Material Dress(Material material, BrushContext context) =>
        material with
        {
            TileTex = context.LineConfig.Texture,
        };
}

/// <summary>Paints the page's start image back, which is how a page with one is rubbed out.</summary>
public sealed class BindTileTexToStartImage : MaterialFilter
{
    protected override Material Dress(Material material, BrushContext context) =>
        context.Canvas.PageConfig!.StartImageTexture is { } start
            ? material with
            {
                TileTex = start,
                TileTexOffset = Vector2.Zero,
                TileTexScale = Vector2.One,
            }
            : material;
}

/// <summary>Repeats a texture as often as it fits the page, so that it is not stretched.</summary>
public sealed class SyncTextureRatioWithCanvas : MaterialFilter
{
    public TextureName TextureNameInShader { get; init; }
    public float HorizontalScale { get; init; } = 1;
    public float VerticalScale { get; init; } = 1;

    protected override Material Dress(Material material, BrushContext context)
    {
        var isMain = TextureNameInShader == TextureName.Main;
        if ((isMain ? material.MainTex : material.TileTex) is not { } texture)
            return material;
        var repeats =
            context.Canvas.Size / new Vector2(texture.Width * HorizontalScale, texture.Height * VerticalScale);
        return isMain ? material with { MainTexScale = repeats } : material with { TileTexScale = repeats };
    }
}

/// <summary>Shifts the pattern anew for each line.</summary>
public sealed class RandomTileTexOffsetOnBegining : MaterialFilter
{
    private const float FurthestShift = 100;

    private Vector2 offset;

    internal static Vector2 AnyShift() => new(Chance.Range(0, FurthestShift), Chance.Range(0, FurthestShift));

    protected override void Work(BrushContext context)
    {
        if (context.IsFirstPointInLine)
            offset = AnyShift();
        base.Work(context);
    }

    protected override Material Dress(Material material, BrushContext context) =>
        material with
        {
            TileTexOffset = offset,
        };
}

/// <summary>Shifts the grain anew for each line and lets it creep, so that going over a place again fills it.</summary>
public sealed class RandomClippingMaskOnBegining : PassingFilter
{
    private const float Creep = 0.01f;

    private Vector2 baseVector;

    protected override void Work(BrushContext context) =>
        context.ClippingMaskOffset = baseVector = context.IsFirstPointInLine
            ? RandomTileTexOffsetOnBegining.AnyShift()
            : baseVector + Vector2.UnitY * Creep * Clock.Delta;
}

/// <summary>Gives the head of a line a material of its own.</summary>
public sealed class SetDifferentMaterials : PassingFilter
{
    public required Material FirstPointMaterial { get; init; }
    public required Material RemainingPointsMaterial { get; init; }

    protected override void Work(BrushContext context)
    {
        var head = context.Points.LastOrDefault(point => !point.IsBasePoint);
        foreach (var point in context.Points)
            point.Material = point == head ? FirstPointMaterial : RemainingPointsMaterial;
    }
}
