using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit.Pieces;

/// <summary>Counting cubes, and the pile that they are taken from.</summary>
public static class CubeProps
{
    public const float Side = 0.85f;

    /// <summary>The name of what the child takes hold of.</summary>
    public const string HandlePart = "Handle";

    public static readonly Thing Counter = new(Topic.Toys, "cube", "el cubo", Cube(Hue.Blue));

    public static Sprite Cube(Hue hue) => Composed.Drawn($"{hue} counting cube", 68, 68, s => Paint(s, hue));

    public static SceneObject Pile(this Stage stage, Vector2 middle, SceneObject? parent, params Hue[] hues) =>
        stage.Prop(
            Composed.Drawn(
                $"pile of {string.Join(" and ", hues.AsEnumerable())} cubes",
                230,
                210,
                s =>
                {
                    s.Shadow(0, 88, 112);
                    (int, int)[] places = [(-68, -12), (0, -14), (68, -12), (-34, -58), (34, -60)];
                    foreach (var (index, (x, y)) in places.Index())
                        s.Put(cube => Paint(cube, hues[index % hues.Length]), x, y, degrees: index % 3 * 3 - 3);
                    s.Bold(Box(-110, 0, 220, 92, 14), Paints.Linen, 6);
                    s.Flat(Box(-96, 14, 192, 10, 5) + Box(-96, 68, 192, 10, 5), new Ink(Palette.Wood));
                }
            ),
            middle,
            parent: parent
        );

    /// <summary>What the child takes hold of: an unseen area over part of a picture.</summary>
    public static SceneObject Handle(this SceneObject picture, Vector2 middle, Vector2 size, InteractionManager input)
    {
        var handle = new SceneObject(HandlePart, picture) { Position = middle };
        handle.Add(new BoxCollider { Size = size });
        return handle.Add(input).Owner;
    }

    /// <summary>A cube that can be carried and flown about.</summary>
    public static SceneObject LooseCube(this Stage stage, Hue hue, Vector2 at, SceneObject? parent = null)
    {
        var cube = stage.Prop(Cube(hue), at, parent: parent);
        cube.Add(new BoxCollider { Size = new Vector2(Side), TakesPointer = false });
        cube.Add(new SortingGroup { Order = 8 });
        return cube.Add(new TransformAnimation { speed = 16 }).Owner;
    }

    /// <summary>Seen from a little above, so that its top shows.</summary>
    private static void Paint(Sketch s, Hue hue)
    {
        var ink = new Ink(hue.Color);
        s.Bold(Polygon(-28, -16, -16, -28, 28, -28, 28, 16, 16, 28, -28, 28).Rounded(3), ink, 6);
        s.Flat(Polygon(-27, -17, -16, -27, 27, -27, 16, -17).Rounded(1), ink.Light(0.45f));
        s.Flat(Polygon(17, -16, 27, -26, 27, 16, 17, 26).Rounded(1), ink.Dark(0.2f));
    }
}
