/*
 * Draws the present, its lid, the chest and the door, each in the states that the rounds swap
 * between. Coordinates are pixels around the pivot with y growing downwards, so heights above the
 * foot are negative. Shapes are painted in the order of the calls, later ones on top. ChestBody
 * and Door hold what the states have in common, which keeps a swapped picture in the same place,
 * and HoleAt gives the stars' places from the same table that the chest is drawn with.
 */
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Welcome;

/// <summary>The present, the treasure chest and the door. The chest and the door stand on their pivots.</summary>
internal static class WelcomeArt
{
    /// <summary>
    /// Enlarges all of a door's drawing, so the numbers in each front are sizes before scaling: the
    /// opening, 162 wide, comes out at about 235.
    /// </summary>
    private const float DoorSize = 1.45f;

    /// <summary>The star-shaped holes in the chest, in pixels from its foot.</summary>
    private static readonly (float X, float Y)[] Holes = [(-96, -68), (0, -68), (96, -68)];

    /// <summary>Its pivot is its middle, and the lid's is the same point.</summary>
    public static readonly Sprite Present = Drawn.Sprite(
        "Present",
        s =>
        {
            s.Shadow(0, 122, 180);
            s.Bold(Box(-145, -100, 290, 222, 14), Cherry, 14);
            s.Flat(
                Puffs(-100, -20, 15, -62, 44, 12, -112, 86, 11, 70, -26, 12, 108, 30, 15, 66, 84, 11),
                Cherry.Light(0.6f)
            );
            s.Bold(Box(-24, -100, 48, 222), Lemon, 5);
        }
    );

    public static readonly Sprite Lid = Drawn.Sprite(
        "Lid",
        s =>
        {
            // Only the right-hand loop is written out; Paired adds its mirror image on the left.
            var loops = Curve("M0-138C30-230 130-226 112-166C102-136 40-134 0-138Z").Paired;
            s.Bold(loops, Lemon, 7);
            s.Flat(Curve("M22-146C44-196 92-196 86-168C80-152 50-148 22-146Z").Paired, Lemon.Dark(0.3f));
            // Reaches from -136 to -76, so it overlaps the box, whose top is at -100, by 24 pixels
            // and hides the seam. It is also 17 pixels wider on either side.
            s.Bold(Box(-162, -136, 324, 60, 14), Cherry.Light(0.12f), 8);
            s.Bold(Box(-27, -136, 54, 60), Lemon, 5);
            s.Bold(Oval(0, -146, 28, 22), Lemon, 5);
        }
    );

    public static readonly Sprite Chest = Drawn.Sprite(
        "Chest",
        s =>
        {
            var lid = Curve("M-166-134C-172-262 172-262 166-134Z");
            s.Bold(lid, Lilac.Dark(0.1f), 10);
            // Cutting the straps with the lid's outline makes them follow its curve.
            s.Bold(lid & Box(92, -240, 28, 110).Paired, Lemon, 3);
            // Dark stars look like empty holes; the open chest passes the bright ink, so there
            // they look filled. The body comes last and covers the lid's lower edge.
            ChestBody(s, Lilac.Dark(0.7f));
        }
    );

    public static readonly Sprite OpenChest = Drawn.Sprite(
        "Open chest",
        s =>
        {
            s.Bold(Curve("M-150-140L-168-240Q0-300 168-240L150-140Z").Rounded(4), Lemon, 4);
            s.Flat(Curve("M-134-140L-149-230Q0-280 149-230L134-140Z"), Lilac.Dark(0.55f));
            s.Glow(0, -160, 150, Lemon.Light(0.5f));
            s.Bold(
                Puffs(-108, -146, 22, -66, -156, 26, -18, -160, 28, 34, -158, 26, 78, -152, 24, 112, -144, 20),
                Lemon,
                4
            );
            ChestBody(s, Lemon);
        }
    );

    public static readonly Sprite LockedDoor = Door(
        "Door",
        s =>
        {
            s.Bold(Disc(0, -Doors.PictureHeight, 50), Lemon, 5);
            // The disc ends at -101 and the wedge begins at -110, so the two join into one
            // keyhole.
            s.Flat(Disc(0, -116, 15) + Polygon(-7, -110, 7, -110, 14, -76, -14, -76), Ink.Dusk);
        }
    );

    /// <summary>
    /// The star takes the place of the lock's disc, so the swap changes only the sign on the door.
    /// </summary>
    public static readonly Sprite UnlockedDoor = Door(
        "Unlocked door",
        s => s.Bold(Star(0, 3 - Doors.PictureHeight, 48).Rounded(6), Lemon, 5)
    );

    public static readonly Sprite OpenDoor = Door(
        "Open door",
        s =>
        {
            var way = Arch(0, -4, 162, 229);
            s.Fade(way, 0x6FC3FF, 0xFFF6C8);
            using (s.Within(way))
            {
                // The radii are 104, 93, 82 and 71. Each step equals the line's width of 11, so
                // the bands touch without gaps.
                foreach (var (band, ink) in new[] { Cherry, Lemon, Mint, Lilac }.Index())
                    s.Edge(Disc(10, -50, 104 - 11 * band), ink.Light(0.2f), 11);
                s.Solid(Oval(0, 0, 150, 62), Grass);
                s.Flat(Curve("M-40 0Q20-30 4-61H18Q50-30 40 0Z"), Sand);
            }
            // Drawn after the clip has ended, because the open leaf reaches out to 122, beyond the
            // opening's edge at 81.
            s.Bold(Curve("M80-4L122 14V-176Q118-196 80-160Z"), Cobalt, 5);
        }
    );

    /// <summary>From the chest's foot, in units.</summary>
    public static Vector2 HoleAt(int index) => Drawn.Step(Holes[index].X, Holes[index].Y);

    private static void ChestBody(Sketch s, Ink stars)
    {
        s.Shadow(0, 0, 200);
        // Its lower edge is at 0, which stands the chest on its pivot. The holes at -68 are
        // halfway up.
        s.Bold(Box(-160, -136, 320, 136, 12), Lilac.Dark(0.1f), 10);
        s.Bold(Box(-172, -146, 344, 24, 10), Lemon, 4);
        s.Bold(Box(-168, -16, 336, 18, 8), Lemon, 4);
        foreach (var (x, y) in Holes)
            s.Bold(Star(x, y + 3, 34, waist: 0.52f).Rounded(5), stars, 3);
    }

    /// <summary>A door like those behind which the tree house's games wait.</summary>
    private static Sprite Door(string name, Action<Sketch> front) =>
        Drawn.Sprite(
            name,
            s =>
            {
                // Stays in force until the lambda ends, so the shadow, the trunk's door and the
                // front are scaled together.
                using var enlarged = s.At(0, 0, DoorSize);
                s.Shadow(0, 6, 128);
                Doors.InTrunk(s, Cobalt);
                front(s);
            }
        );
}
