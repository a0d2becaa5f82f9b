using SkiaSharp;
using Tembra.Art.Sketching;

namespace Tembra.Art.Children;

/// <summary>The limbs that the layers of a child move with. Left and right are as the player sees them.</summary>
public enum Limb
{
    LeftLeg,
    RightLeg,
    Torso,
    LeftArm,
    RightArm,
    Head,
}

/// <summary>One layer of a child's picture: a category of its sprite library, with a drawing for each label.</summary>
public sealed class ChildLayer
{
    private readonly (string Label, Action<Sketch, ChildView> Draw)[] drawings;

    internal ChildLayer(
        string category,
        Limb limb,
        SKRect box,
        IEnumerable<(string, Action<Sketch, ChildView>)> drawings
    ) => (Category, Limb, Box, this.drawings) = (category, limb, box, [.. drawings]);

    public string Category { get; }

    public Limb Limb { get; }

    public IEnumerable<string> Labels => drawings.Select(drawing => drawing.Label);

    /// <summary>Which of the outfit's colours tints it.</summary>
    public Func<Outfit, Color> Tint { get; internal init; } = _ => Color.White;

    /// <summary>The label that shows an outfit; null for a layer that does not change with the clothes.</summary>
    public Func<Outfit, string>? LabelFor { get; internal init; }

    /// <summary>Whether it lies on the face, which slides across the head when the child turns.</summary>
    internal bool IsOnFace { get; init; }

    /// <summary>Holds every one of its drawings.</summary>
    private SKRect Box { get; }

    /// <summary>The drawing of a label, with its pivot on the joint of its limb.</summary>
    public Sprite SpriteOf(string label, ChildView view)
    {
        var area = ChildPosture.Placing(this, view).MapRect(Box);
        var joint = ChildPosture.Joint(Limb, view);
        return Sprite
            .Painted(
                $"{Category} {label}",
                area.Width,
                area.Height,
                canvas =>
                {
                    canvas.Translate(-area.Left, -area.Top);
                    Paint(canvas, label, view);
                }
            )
            .WithPivot((joint.X - area.Left) / area.Width, (area.Bottom - joint.Y) / area.Height);
    }

    /// <summary>Paints it, untinted, on a canvas whose origin lies between the child's feet.</summary>
    internal void Paint(SKCanvas canvas, string label, ChildView view)
    {
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Concat(ChildPosture.Placing(this, view));
        Array.Find(drawings, drawing => drawing.Label == label).Draw?.Invoke(new Sketch(canvas), view);
    }
}
