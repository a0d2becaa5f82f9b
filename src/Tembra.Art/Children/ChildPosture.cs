using SkiaSharp;

namespace Tembra.Art.Children;

/// <summary>Where each limb goes in each view, in pixels from between the feet with y down.</summary>
public static class ChildPosture
{
    private static readonly SKMatrix FaceTurned = new(0.84f, 0, 17, 0, 1, 0, 0, 0, 1);

    /// <summary>The point about which a limb turns.</summary>
    public static SKPoint Joint(Limb limb, ChildView view) =>
        Placing(limb, view)
            .MapPoint(
                limb switch
                {
                    Limb.LeftLeg or Limb.RightLeg => new SKPoint(16, -56),
                    Limb.LeftArm or Limb.RightArm => new SKPoint(28, -111),
                    Limb.Torso => new SKPoint(0, -60),
                    _ => new SKPoint(0, 48),
                }
            );

    internal static SKMatrix Placing(ChildLayer layer, ChildView view) =>
        layer.IsOnFace && view == ChildView.Side
            ? Placing(layer.Limb, view).PreConcat(FaceTurned)
            : Placing(layer.Limb, view);

    /// <summary>
    /// From the front the left limbs mirror the right ones; from the side both feet point the same way.
    /// </summary>
    private static SKMatrix Placing(Limb limb, ChildView view) =>
        (limb, view) switch
        {
            (Limb.Head, _) => SKMatrix.CreateTranslation(0, ChildBody.HeadLevel),
            (Limb.LeftLeg or Limb.LeftArm, ChildView.Front) => Across(-1, 0),
            (Limb.LeftLeg, ChildView.Side) => Across(1, -29),
            (Limb.RightLeg, ChildView.Side) => Across(1, -3),
            (Limb.LeftArm, ChildView.Side) => Across(-1, 12),
            (Limb.RightArm, ChildView.Side) => Across(1, -9),
            (Limb.Torso, ChildView.Side) => Across(0.88f, 0),
            _ => SKMatrix.Identity,
        };

    private static SKMatrix Across(float scale, float shift) => SKMatrix.CreateScaleTranslation(scale, 1, shift, 0);
}
