using Tembra.Art.Characters;
using Tembra.Art.Sketching;

namespace Tembra.Art.Children;

/// <summary>
/// A child on the hosts' rig: its joints set to a child's build, and a swappable sprite for each layer.
/// </summary>
public static class ChildFigure
{
    private static readonly Dictionary<Limb, Joint> Joints = new()
    {
        [Limb.LeftLeg] = Joint.LeftLeg,
        [Limb.RightLeg] = Joint.RightLeg,
        [Limb.Torso] = Joint.Body,
        [Limb.LeftArm] = Joint.LeftArm,
        [Limb.RightArm] = Joint.RightArm,
        [Limb.Head] = Joint.Head,
    };

    /// <summary>What covers the standing child, in its own units.</summary>
    public static Bounds Extent { get; } = new(new(-0.85f, 0), new(0.85f, 3));

    /// <summary>
    /// Each layer is an object named after its category, which shows its first label from that library.
    /// </summary>
    public static Rig Create(string name, ChildView view, SpriteLibrary library, SceneObject? parent = null)
    {
        var rig = Rig.Create(name, parent);
        rig.Animator.States = ChildMoves.All;
        rig.Owner.Child("shadow")?.Scale = new Vector2(0.8f);
        foreach (var (limb, joint) in Joints)
        {
            var place = ChildPosture.Joint(limb, view);
            rig[joint].Position = rig.Owner.ToWorld(Drawn.Step(place.X, place.Y));
        }

        foreach (var (order, layer) in ChildLayers.Of(view).Index())
        {
            var joint = layer.IsOnFace ? Joint.Face : Joints[layer.Limb];
            var piece = new SceneObject(layer == ChildLayers.Mouth ? "mouth" : layer.Category, rig[joint]);
            piece.Add(new SpriteRenderer { Order = order });
            piece.Add(
                new SpriteResolver
                {
                    Library = library,
                    Category = layer.Category,
                    Label = layer.Labels.First(),
                }
            );
        }
        return rig;
    }
}
