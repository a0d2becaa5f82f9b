using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A long house beside the pond, with a door for each duck.</summary>
public static class DuckHouse
{
    /// <summary>How high the open door is, with its edge.</summary>
    public const float Entrance = 2.02f;

    /// <summary>How far the sill lies below the middle of a door.</summary>
    public const float Step = Middle / Screen.PixelsPerUnit;

    private const int Spacing = 112;
    private const int Sill = -16;
    private const int DoorHeight = 150;
    private const float Middle = 70;

    /// <summary>A door that a duck may go in by. It lies where the guest will be.</summary>
    public static readonly Sprite OpenDoor = Drawn.Sprite(
        "open door of the duck house",
        s =>
        {
            s.Edge(Arch(0, Middle, 84, DoorHeight), Lemon, 10);
            s.Flat(Arch(0, Middle, 84, DoorHeight), Linen);
        }
    );

    /// <summary>A duck that looks out of its door, as large as it is outside.</summary>
    public static Sprite Guest(float size) =>
        Composed.Painted(
            $"duck in door, {Pixels(size)} high",
            108,
            DoorHeight + 24,
            canvas =>
            {
                var (s, side) = (new Sketch(canvas), Pixels(size));
                var frame = Arch(0, Middle, 84, DoorHeight);
                s.Solid(frame, Sand.Light(0.35f), 6);
                using (s.Within(frame))
                    canvas.DrawFitted(Pictures.Duck, Composed.Around(0.13f * side, 76 - side / 2f, side, side));
            }
        );

    /// <summary>From the foot of the house, the middle of whoever looks out of a door.</summary>
    public static Vector2 Door(int door, int doors) => Drawn.Step((door - (doors - 1) / 2f) * Spacing, Sill - Middle);

    private static int Pixels(float size) => (int)MathF.Round(size * Screen.PixelsPerUnit);

    public static Sprite With(int doors) =>
        Drawn.Sprite(
            $"duck house with {doors} doors",
            s =>
            {
                var side = doors * Spacing / 2 + 6;
                s.Flat(Oval(0, 4, side + 22, 11), Ink.Dusk.Alpha(0.2f));
                s.Bold(Box(-side, -194, 2 * side, 196, 6), Timber.Light(0.25f), 5);
                for (var board = -174; board < 0; board += 22)
                    s.Flat(Box(4 - side, board, 2 * side - 8, 3), Timber);
                s.Bold(
                    Polygon(-side - 22, -184, 26 - side, -252, side - 26, -252, side + 22, -184).Rounded(6),
                    Cherry,
                    7
                );
                s.Flat(Box(-side, -208, 2 * side, 5, 2), Cherry.Dark(0.15f));
                s.Flat(Box(20 - side, -230, 2 * side - 40, 5, 2), Cherry.Dark(0.15f));
                for (var door = 0; door < doors; door++)
                {
                    using var _ = s.At((door - (doors - 1) / 2f) * Spacing, Sill);
                    s.Bold(Arch(0, 0, 84, DoorHeight), Bark.Light(0.08f), 4);
                    s.Line("M-21-142V0M0-150V0M21-142V0", Bark.Dark(0.15f), 3);
                    s.Flat(Disc(30, -66, 5), Lemon);
                }
                s.Bold(Box(-side - 8, Sill, 2 * side + 16, 16, 6), Bark, 3);
            }
        );
}
