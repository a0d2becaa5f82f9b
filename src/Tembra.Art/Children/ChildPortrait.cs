/*
 * Composes still sprites of a child out of painted layers, cropped and filtered for each picture.
 * The public methods pick an area, in pixels from between the feet with y down, and a test for
 * layers, and pass both to Of, which tints and paints the matching layers in their order. Sad and
 * Shoes then compose a second picture from the sprite they get back. Armless and Arms use one area
 * and one pivot, so the two line up when laid over each other.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Children;

/// <summary>Still pictures of a child, whole or in part, for tiles and icons.</summary>
public static class ChildPortrait
{
    /// <summary>
    /// A label of the mouth layer, which Armless puts in place of the outfit's usual one.
    /// </summary>
    private const string LaughingMouth = "Ha";

    private static readonly Ink Lash = 0x35213A;
    private static readonly Color PlainHead = Color.Hex("#E4DCF5");

    /// <summary>
    /// 220 by 288, with 6 pixels left below the feet. OnItsFeet derives the pivot from that margin,
    /// so the two change together.
    /// </summary>
    private static readonly SKRect WholeArea = new(-110, -282, 110, 6);
    private static readonly SKRect BustArea = new(-98, -272, 98, -76);
    private static readonly SKRect HeadArea = new(-102, -278, 102, -74);
    /// <summary>
    /// Lies 30 further in than HeadArea at each side, so hair that stands out wide is cut off by
    /// the edge.
    /// </summary>
    private static readonly SKRect FaceArea = new(-72, -254, 72, -110);
    private static readonly SKRect ShirtArea = new(-56, -148, 56, -36);
    private static readonly SKRect PantsArea = new(-50, -94, 50, 6);
    /// <summary>
    /// Starts at x 0 because only the right shoe is painted, and leaves room up to 58 for flippers,
    /// whose toe ends at 54.
    /// </summary>
    private static readonly SKRect ShoeArea = new(0, -40, 58, 4);

    public static Sprite Whole(Outfit outfit, ChildView view = ChildView.Front) =>
        Of("child", outfit, WholeArea, _ => true, view);

    /// <summary>Head and chest in a square, as the child's picture in lists.</summary>
    public static Sprite Bust(Outfit outfit) => Of("bust", outfit, BustArea, _ => true);

    /// <summary>The head with all of its hair or hat.</summary>
    public static Sprite Head(Outfit outfit) => Of("head", outfit, HeadArea, layer => layer.Limb == Limb.Head);

    /// <summary>The head of a child who is about to cry.</summary>
    public static Sprite Sad(Outfit outfit)
    {
        // Mouth and brows are left out because the sad ones go on top afterwards; otherwise both
        // pairs would show.
        var face = Of(
            "sad",
            outfit,
            HeadArea,
            layer => layer.Limb == Limb.Head && layer != ChildLayers.Mouth && layer != ChildLayers.Brows
        );
        return Composed.Painted(
            $"{face.Name} mouth",
            HeadArea.Width,
            HeadArea.Height,
            canvas =>
            {
                canvas.DrawFitted(face, Composed.Around(0, 0, HeadArea.Width, HeadArea.Height));
                var s = new Sketch(canvas);
                // Measured from the middle of the picture: the corners are at y 36 and the curve
                // rises to about 29 between them, which turns the mouth down.
                s.Line("M-12 36C-8 27 8 27 12 36", Lash, 4);
                // The inner ends, at y -18, are higher than the outer ones, at -11, so the brows
                // slant up towards the middle.
                s.Line("M-33-11L-17-18M33-11L17-18", new Ink(outfit.Brows), 4);
            }
        );
    }

    /// <summary>Hair or a hat on a plain head, which is no other child's.</summary>
    public static Sprite Hair(Outfit outfit) =>
        Of("hair", outfit with { Skin = PlainHead }, HeadArea, layer => layer.Limb == Limb.Head && !layer.IsOnFace);

    public static Sprite Face(Outfit outfit) => Of("face", outfit, FaceArea, layer => layer.Limb == Limb.Head);

    public static Sprite Shirt(Outfit outfit) =>
        Of("shirt", outfit, ShirtArea, layer => layer == ChildLayers.Shirt || layer.Category.EndsWith("Sleeve"));

    public static Sprite Pants(Outfit outfit) =>
        Of("pants", outfit, PantsArea, layer => layer.Category.Contains("Pants"));

    /// <summary>The pair, one a little behind the other.</summary>
    public static Sprite Shoes(Outfit outfit)
    {
        var shoe = Of("shoe", outfit, ShoeArea, layer => layer.Category == "RightShoes");
        return Composed.Painted(
            $"pair of {shoe.Name}",
            68,
            68,
            canvas =>
            {
                // Painted first, so that the next shoe overlaps it. It sits 12 further right and
                // 14 higher.
                canvas.DrawFitted(shoe, Composed.Around(9, -9, ShoeArea.Width, ShoeArea.Height));
                canvas.DrawFitted(shoe, Composed.Around(-3, 5, ShoeArea.Width, ShoeArea.Height));
            }
        );
    }

    /// <summary>The standing child without its arms, with its pivot between its feet.</summary>
    public static Sprite Armless(Outfit outfit, bool laughs) =>
        OnItsFeet(
            Of(
                laughs ? "laughing" : "armless",
                outfit,
                WholeArea,
                layer => !IsArm(layer),
                labelOf: layer =>
                    !laughs ? null
                    : layer == ChildLayers.Eyes ? ChildLayers.EyesHappy
                    : layer == ChildLayers.Mouth ? LaughingMouth
                    : null
            )
        );

    /// <summary>Both arms, lifted by some degrees, to go with <see cref="Armless"/>.</summary>
    public static Sprite Arms(Outfit outfit, float lifted) =>
        OnItsFeet(Of($"arms at {lifted}", outfit, WholeArea, IsArm, lifted: lifted));

    private static bool IsArm(ChildLayer layer) => layer.Limb is Limb.LeftArm or Limb.RightArm;

    /// <summary>
    /// 6 / 288 puts the pivot about 0.02 of the height above the lower edge, which is y 0, the
    /// level of the feet.
    /// </summary>
    private static Sprite OnItsFeet(Sprite whole) => whole.WithPivot(0.5f, WholeArea.Bottom / WholeArea.Height);

    /// <param name="labelOf">Overrides a layer's label.</param>
    /// <param name="lifted">How far the arms are turned out, in degrees.</param>
    private static Sprite Of(
        string kind,
        Outfit outfit,
        SKRect area,
        Func<ChildLayer, bool> shows,
        ChildView view = ChildView.Front,
        Func<ChildLayer, string?>? labelOf = null,
        float lifted = 0
    ) =>
        Composed.Painted(
            $"{kind} {view} {outfit}",
            area.Width,
            area.Height,
            canvas =>
            {
                // Moves the middle of the area to the canvas origin, so that layers paint in the
                // child's own coordinates; for WholeArea the shift is (0, 138).
                canvas.Translate(-area.MidX, -area.MidY);
                foreach (var layer in ChildLayers.Of(view).Where(shows))
                {
                    // Modulate multiplies the colours: white takes on the full tint, and greys
                    // become darker shades of it.
                    using var tint = SKColorFilter.CreateBlendMode(layer.Tint(outfit), SKBlendMode.Modulate);
                    using var paint = new SKPaint { ColorFilter = tint };
                    // The tint is applied to the layer as a whole when Restore merges it. Restore
                    // also undoes the turn of an arm, so the next layer starts straight.
                    canvas.SaveLayer(paint);
                    if (IsArm(layer))
                    {
                        var shoulder = ChildPosture.Joint(layer.Limb, view);
                        // With y down a positive angle turns clockwise, which swings the hanging
                        // left arm out to the left; the right arm needs the opposite sign.
                        canvas.RotateDegrees(layer.Limb == Limb.LeftArm ? lifted : -lifted, shoulder.X, shoulder.Y);
                    }
                    // The caller's override comes first, then the label for the outfit, then the
                    // layer's first one. A null passes the choice on, so an override need only
                    // answer for the layers it changes.
                    var label = labelOf?.Invoke(layer) ?? layer.LabelFor?.Invoke(outfit) ?? layer.Labels.First();
                    layer.Paint(canvas, label, view);
                    canvas.Restore();
                }
            }
        );
}
