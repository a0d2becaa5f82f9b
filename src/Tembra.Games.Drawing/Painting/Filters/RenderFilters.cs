namespace Tembra.Games.Drawing.Painting.Filters;

/// <summary>
/// Turns points into marks, each of its own material: ready ones are painted, temporary ones only shown.
/// </summary>
public class RenderSwatchWithPointMaterial : PassingFilter
{
    /// <summary>The material of all this pass's marks, where the points' own do not count.</summary>
    protected virtual Material? SharedMaterial(BrushContext context) => null;

    protected sealed override void Work(BrushContext context)
    {
        var (shared, painted) = (SharedMaterial(context), context.Canvas.CanvasCameraController.CommandBuffer);
        context.TemporaryMarks.Clear();
        foreach (var point in context.Points)
        {
            var mark = new Mark(
                point.Position + point.Offset,
                Vector2.Max(point.Size * point.Scale, context.Brush.MinSize),
                point.Rotation,
                point.PointColor.Color,
                shared ?? point.Material ?? Material.Plain
            );
            if (point.Status == PointStatus.Temporary)
                context.TemporaryMarks.Add(mark);
            if (point.Status != PointStatus.ReadyToApply)
                continue;
            painted.Add(mark);
            context.Footprint?.Add(mark);
            point.Status = PointStatus.CopiedToCanvas;
        }
        context.Canvas.BackLayerController.Invalidate();
    }
}

/// <summary>The same, by the name of the command buffer through which every mark reaches the picture.</summary>
public sealed class RenderSwatchCB : RenderSwatchWithPointMaterial;

/// <summary>Turns points into marks of one material, or of another on a page with regions.</summary>
public sealed class RenderSwatch : RenderSwatchWithPointMaterial
{
    public Material NormalMaterial { get; init; } = Material.Plain;
    public Material? RegionMaterial { get; init; }

    protected override Material SharedMaterial(BrushContext context)
    {
        var material = context.Canvas.RegionTexture is null ? NormalMaterial : RegionMaterial;
        if (material is null)
            Log.Error("You didn't specified regionlayer material for this brush");
        return (material ?? NormalMaterial).For(context);
    }
}
