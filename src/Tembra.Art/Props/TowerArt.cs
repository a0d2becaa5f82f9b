/*
 * Draws two buildings and, apart from them, the lights of single floors. The unlit windows and the
 * lights of a building come from one shared method, TowerWindows or HouseWindows, so their
 * outlines agree. A light is cropped to its window but keeps the building's foot as its pivot, so
 * it fits when it is put at the building's own position and scale.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>
/// Two buildings of five floors, and their lights. Every pivot is at the foot, and floor 0 is the door.
/// </summary>
public static class TowerArt
{
    public const int Floors = 5;

    private const float FloorHeight = 62;
    /// <summary>
    /// The door takes a floor of its own, hence one more than Floors: 6 * 62 + 8 = 380.
    /// </summary>
    private const float TowerHeight = (Floors + 1) * FloorHeight + 8;
    private const float StoreyHeight = 64;

    public static readonly Sprite Tower = Drawn.Sprite(
        "dark tower",
        s =>
        {
            var wall = new Ink(Palette.Blue);
            s.Shadow(0, 0, 110);
            s.Bold(Box(-96, -TowerHeight, 192, TowerHeight, 6), wall, 6);
            s.Bold(Box(-106, -TowerHeight - 14, 212, 20, 8), wall.Dark(0.25f), 3);
            s.Flat(TowerWindows(0), new Ink(Palette.Brown));
            for (var floor = 1; floor <= Floors; floor++)
            {
                s.Flat(Box(-84, -floor * FloorHeight - 54, 168, 52, 10), Paints.Linen);
                s.Flat(TowerWindows(floor), wall.Dark(0.35f));
                // Two slanting glints that stay inside the window: on floor 1 the first goes from
                // (-62, -80) to (-44, -100), while the window spans -110 to -70.
                s.Line(
                    $"M-62 {-floor * FloorHeight - 18}l18-20M-48 {-floor * FloorHeight - 16}l18-20",
                    wall.Light(0.3f),
                    5
                );
            }
        }
    );

    public static readonly Sprite House = Drawn.Sprite(
        "five-storey house",
        s =>
        {
            s.Shadow(0, 0, 98);
            s.Bold(Box(-80, -390, 160, 390, 4), Paints.Cobalt, 9);
            s.Bold(Box(-90, -404, 180, 22, 6) + HouseWindows(0), Paints.Linen, 3);
            for (var floor = 1; floor <= Floors; floor++)
                s.Bold(HouseWindows(floor), Paints.Steel, 0);
        }
    );

    public static Sprite LitFloor(int floor) =>
        Drawn.Sprite($"lit floor {floor}", s => s.Flat(TowerWindows(floor), new Ink(Palette.Yellow)));

    public static Sprite LitStorey(int floor) =>
        Drawn.Sprite($"lit storey {floor}", s => s.Bold(HouseWindows(floor), Paints.Lemon, 0));

    /// <summary>One to a floor, so that nobody counts them in place of the dots.</summary>
    private static Form TowerWindows(int floor) =>
        floor == 0 ? Box(-22, -50, 44, 50, 6) : Box(-76, -floor * FloorHeight - 48, 152, 40, 8);

    /// <summary>
    /// The door stands on the ground. Floor 1 has its top at -48 - 64 = -112, and Paired mirrors
    /// the right window to the left.
    /// </summary>
    private static Form HouseWindows(int floor) =>
        floor == 0 ? Arch(0, 0, 44, 52) : Box(12, -48 - StoreyHeight * floor, 48, 44, 6).Paired;
}
