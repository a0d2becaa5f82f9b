using Tembra.Art.Sketching;

namespace Tembra.Art.Characters;

/// <summary>
/// The skeleton that hosts and the child's avatar share. Its object stands between the figure's feet.
/// </summary>
public sealed class Rig : Component
{
    private const float SeatDrop = 24;
    private const float SeatedLegs = 62;
    private const double SitTime = 0.3;

    private static readonly Sprite GroundShadow = Drawn.Sprite("Shadow", s => s.Shadow(0, -2, 70));

    private Rig() { }

    /// <summary>What covers the standing figure, in its own units.</summary>
    public static Bounds Extent { get; } = new(new(-1.05f, 0), new(1.05f, 3.3f));

    public Animator Animator => Owner.Require<Animator>();

    /// <summary>Shows the shapes of <see cref="Face.Mouths"/>, once the figure has a face.</summary>
    public SpriteResolver Mouth => field ??= this[Joint.Face].Child("mouth")!.Require<SpriteResolver>();

    public SceneObject this[Joint joint] => Owner.Child(joint.Path)!;

    /// <summary>Bare joints over a shadow, with every move of <see cref="Gestures"/>.</summary>
    public static Rig Create(string name, SceneObject? parent = null)
    {
        var root = new SceneObject(name, parent);
        root.Add(new SortingGroup { SortingLayer = SortingLayer.Characters });
        new SceneObject("shadow", root).Add(new SpriteRenderer { Sprite = GroundShadow, Order = int.MinValue });
        foreach (var joint in Joint.All)
        {
            var above = joint.Parent is null ? root : root.Child(joint.Parent.Path);
            _ = new SceneObject(joint.Name, above) { LocalPosition = Place(joint) - Place(joint.Parent) };
        }
        root.Add(new Animator { States = Gestures.All });
        return root.Add(new Rig());
    }

    /// <summary>Hangs on a joint a picture whose pivot is between the feet. Higher orders lie in front.</summary>
    public SpriteRenderer Wear(Joint joint, Sprite? sprite, int order, bool mirrored = false) =>
        new SceneObject(sprite?.Name ?? "piece", this[joint]) { LocalPosition = -Place(joint) }.Add(
            new SpriteRenderer
            {
                Sprite = sprite,
                Order = order,
                FlipX = mirrored,
            }
        );

    /// <summary>Adds blinking eyes and a mouth at those heights, in pixels from the feet with y down.</summary>
    public void AddFace(SpriteLibrary face, float eyeLevel, float mouthLevel, int order)
    {
        Feature("eyes", Face.EyesCategory, eyeLevel).Add(new Blinker { animator = Animator });
        Feature("mouth", Face.MouthCategory, mouthLevel);

        SceneObject Feature(string name, string category, float level)
        {
            var feature = new SceneObject(name, this[Joint.Face]);
            feature.LocalPosition = Drawn.Step(Figure.Gaze, level) - Place(Joint.Face);
            feature.Add(new SpriteRenderer { Order = order });
            feature.Add(
                new SpriteResolver
                {
                    Library = face,
                    Category = category,
                    Label = face.Labels(category)[0],
                }
            );
            return feature;
        }
    }

    /// <summary>Turns its face a little farther to a point on the stage, or to the viewer. Call it each frame.</summary>
    public void LookAt(Vector2? point)
    {
        const float Near = 2.5f;
        const float Quickness = 12;
        var way = point is { } there ? Owner.ToLocal(there) - Extent.Center : Vector2.Zero;
        var goal = Drawn.Step(7, -6) * way / Math.Max(Near, way.Length());
        var face = Mouth.Owner.Parent!;
        face.LocalPosition =
            Vector2.Distance(face.LocalPosition, goal) < 0.002f
                ? goal
                : Vector2.Lerp(face.LocalPosition, goal, Math.Min(1, Quickness * Clock.Delta));
        face.Parent!.Rotation = -66 * face.LocalPosition.X;
    }

    /// <summary>Sits down or gets up. Gestures play on top of either posture.</summary>
    public void Seat(bool seated)
    {
        var drop = Drawn.Step(0, seated ? SeatDrop : 0);
        this[Joint.Whole].MoveLocalTo(Place(Joint.Whole) + drop, SitTime);
        this[Joint.LeftLeg].RotateTo(seated ? -SeatedLegs : 0, SitTime);
        this[Joint.RightLeg].RotateTo(seated ? SeatedLegs : 0, SitTime);
    }

    private static Vector2 Place(Joint? joint) => joint is null ? Vector2.Zero : Drawn.Step(joint.X, joint.Y);
}
