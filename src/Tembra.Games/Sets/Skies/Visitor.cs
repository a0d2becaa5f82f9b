using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Skies;

/// <summary>A friendly monster from space, who does not know our weather.</summary>
public static class Visitor
{
    public static readonly Sprite Whole = Monsters.Of(Hue.Purple, hasHorns: false);

    /// <summary>In boots like the one in the picture.</summary>
    public static readonly Sprite InBoots = Monsters.Of(Hue.Purple, hasHorns: false, boots: 0xDE7340);

    /// <summary>One on each of the visitor's hands.</summary>
    private static readonly Sprite WornGloves = Composed.Painted(
        "gloves on two hands",
        360,
        140,
        canvas =>
        {
            var s = new Sketch(canvas);
            foreach (var side in (int[])[-1, 1])
                using (s.Within(Box(side * 85 - (side < 0 ? 100 : 0), -70, 100, 140)))
                    canvas.DrawFitted(Pictures.Gloves, Composed.Around(side * 85, side * -18, 150, 150));
        }
    );

    /// <summary>High in the wind, at the end of a string that the visitor holds.</summary>
    private static readonly Sprite FlyingKite = Composed.Painted(
        "kite on its string",
        200,
        300,
        canvas =>
        {
            new Sketch(canvas).Line("M-92 142Q-60 40 16-50", Ink.White, 4);
            canvas.DrawFitted(Pictures.Kite, Composed.Around(24, -76, 140, 140));
        }
    );

    /// <summary>The visitor looks out of its wide door.</summary>
    private static readonly Sprite AtHome = Composed.Painted(
        "visitor in a house",
        400,
        400,
        canvas =>
        {
            var s = new Sketch(canvas);
            canvas.DrawFitted(Pictures.House, Composed.Around(0, 0, 400, 400));
            var door = Arch(0, 136, 250, 196);
            s.Solid(door, new Ink(Palette.Gold).Light(0.5f), 7);
            using (s.Within(door))
                canvas.DrawFitted(Whole, Composed.Around(0, 50, 230, 190));
        }
    );

    /// <summary>
    /// What looks different once the visitor uses it, with its place from the visitor's feet and its size.
    /// </summary>
    public static (Sprite Picture, Vector2 At, float Size)? InUse(object thing) =>
        thing == Pictures.House ? (AtHome, new(0, 1.9f), 4.3f)
        : thing == Pictures.Gloves ? (WornGloves, new(0, 1.95f), 4.5f)
        : thing == Pictures.Kite ? (FlyingKite, new(2.7f, 4.05f), 3.75f)
        : null;
}
