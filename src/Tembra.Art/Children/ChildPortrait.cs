using SkiaSharp;
using Tembra.Art.Things;

namespace Tembra.Art.Children;

/// <summary>Still pictures of a child, whole or in part, for tiles and icons.</summary>
public static class ChildPortrait
{
    private static readonly SKRect WholeArea = new(-110, -282, 110, 6);
    private static readonly SKRect HeadArea = new(-102, -278, 102, -74);
    private static readonly SKRect FaceArea = new(-76, -248, 76, -96);
    private static readonly SKRect ShirtArea = new(-56, -148, 56, -36);
    private static readonly SKRect PantsArea = new(-52, -96, 52, 8);
    private static readonly SKRect ShoesArea = new(-56, -72, 56, 40);

    public static Sprite Whole(Outfit outfit, ChildView view = ChildView.Front) =>
        Of("child", outfit, WholeArea, _ => true, view);

    /// <summary>The head with all of its hair or hat.</summary>
    public static Sprite Head(Outfit outfit) => Of("head", outfit, HeadArea, layer => layer.Limb == Limb.Head);

    public static Sprite Face(Outfit outfit) => Of("face", outfit, FaceArea, layer => layer.Limb == Limb.Head);

    public static Sprite Shirt(Outfit outfit) =>
        Of("shirt", outfit, ShirtArea, layer => layer == ChildLayers.Shirt || layer.Category.EndsWith("Sleeve"));

    public static Sprite Pants(Outfit outfit) =>
        Of("pants", outfit, PantsArea, layer => layer.Category.Contains("Pants"));

    public static Sprite Shoes(Outfit outfit) =>
        Of("shoes", outfit, ShoesArea, layer => layer.Category.EndsWith("Shoes"));

    private static Sprite Of(
        string kind,
        Outfit outfit,
        SKRect area,
        Func<ChildLayer, bool> shows,
        ChildView view = ChildView.Front
    ) =>
        Composed.Painted(
            $"{kind} {view} {outfit}",
            area.Width,
            area.Height,
            canvas =>
            {
                canvas.Translate(-area.MidX, -area.MidY);
                foreach (var layer in ChildLayers.Of(view).Where(shows))
                {
                    using var tint = SKColorFilter.CreateBlendMode(layer.Tint(outfit), SKBlendMode.Modulate);
                    using var paint = new SKPaint { ColorFilter = tint };
                    canvas.SaveLayer(paint);
                    layer.Paint(canvas, layer.LabelFor?.Invoke(outfit) ?? layer.Labels.First(), view);
                    canvas.Restore();
                }
            }
        );
}
