using Tembra.Art.Journey;
using Tembra.Art.Sketching;

namespace Tembra.App.Hub.Staging;

/// <summary>The rocket on a stage, with as many of its parts as have been delivered.</summary>
public sealed class RocketModel
{
    private static readonly Sprite Hull = Drawn.Sprite("Hull", Rocket.Hull);
    private static readonly Sprite Flame = Drawn.Sprite("Flame", Rocket.Flame);
    private static readonly Sprite[] Mounted = [.. Rocket.Parts.Select(part => Drawn.Sprite("Rocket part", part))];

    private static readonly AnimationClip Flicker = new AnimationClip("Flicker", 0.5f, ClipEnd.Loop).Stretch(
        "",
        (0, 1, 1),
        (0.25f, 0.9f, 1.2f),
        (0.5f, 1, 1)
    );

    private readonly SceneObject[] parts;

    public RocketModel(HubStage stage, float x, float y, float size)
    {
        Root = new SceneObject("Rocket", stage.Root) { Position = Drawn.OnStage(x, y), Scale = new(size) };
        Fire = Piece("Fire", Flame);
        Fire.Add(new Animator { States = new AnimationSet(Flicker) });
        Fire.Active = false;
        Piece("Hull", Hull);
        parts = [.. Mounted.Select((sprite, index) => Piece($"Mounted part {index + 1}", sprite))];
    }

    /// <summary>What covers it, in its own units.</summary>
    public static Bounds Extent { get; } = new(new(-1.4f, 0), new(1.4f, 5.5f));

    public SceneObject Root { get; }

    public SceneObject Fire { get; }

    /// <summary>The part that a world gives, by itself and about its middle.</summary>
    public static Sprite PartOf(int zone) => Mounted[Math.Clamp(zone, 1, Mounted.Length) - 1].WithPivot(0.5f, 0.5f);

    /// <summary>Where the middle of a world's part lies on this rocket.</summary>
    public Vector2 PlaceOf(int zone) => Root.ToWorld(Mounted[zone - 1].Bounds.Center);

    /// <summary>Shows the parts of the first worlds, and no others.</summary>
    public void Mount(int count)
    {
        foreach (var (index, part) in parts.Index())
            part.Active = index < count;
    }

    private SceneObject Piece(string name, Sprite sprite) =>
        new SceneObject(name, Root).Add(new SpriteRenderer { Sprite = sprite }).Owner;
}
