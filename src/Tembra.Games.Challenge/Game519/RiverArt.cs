using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game519;

/// <summary>The river, and what living things make beside it.</summary>
internal static class RiverArt
{
    /// <summary>They lie across the others, and hold the dam together.</summary>
    private static readonly (string Way, Ink Wood)[] Twigs =
    [
        ("M-88 36L-34-50", Paints.Timber),
        ("M-30 40L-62-30", Paints.Bark),
        ("M4 40L44-56", Paints.Timber),
        ("M84 38L26-34", Paints.Bark),
    ];

    public static readonly Sprite HeavyWater = River("rushing river", wave: 16, Paints.Cobalt);
    public static readonly Sprite SlowWater = River("slow river", wave: 3, Paints.Water);
    public static readonly Sprite StickPile = Sticks("pile of sticks", rows: 3, reach: 62);
    public static readonly Sprite Dam = Sticks(
        "beaver's dam",
        rows: 5,
        reach: 104,
        s =>
        {
            foreach (var (twig, wood) in Twigs)
                s.Bold(Tube(twig, 9), wood, 2);
            s.Bold(
                Curve("M-112 50Q-96 34-70 40Q-30 28 6 38Q50 28 80 40Q100 36 112 50Q60 61 0 59T-112 50Z").Rounded(4),
                Paints.Bark.Dark(0.25f),
                5
            );
        }
    );
    public static readonly Sprite Stump = Drawn.Sprite(
        "gnawed stump",
        s =>
        {
            s.Bold(Polygon(-13, -20, 0, -40, 13, -20), Paints.Timber.Light(0.3f), 3);
            s.Bold(Polygon(-24, 0, -16, -24, 16, -24, 24, 0).Rounded(3), Paints.Bark, 4);
        }
    );
    public static readonly Sprite Mound = Drawn.Sprite("mound of earth", Heap);
    public static readonly Sprite Sprouted = Composed.Painted(
        "sprout on a mound of earth",
        120,
        200,
        canvas =>
        {
            canvas.DrawFitted(Pictures.Sprout, Composed.Around(0, -58, 88, 88));
            Heap(new Sketch(canvas));
        }
    );

    /// <summary>A look into the ground, from its surface at the pivot down.</summary>
    public static readonly Sprite Tunnel = Drawn.Sprite(
        "tunnel under the ground",
        s =>
        {
            Ink dark = Paints.Bark.Dark(0.6f);
            s.Bold(Curve("M-160 0H160C158 96 100 146 0 146S-158 96-160 0Z"), Paints.Bark.Light(0.12f), 5);
            s.Line("M96 4Q92 48 54 52T-26 58T-110 40M-26 58Q0 84 44 86", dark, 26);
            s.Flat(Oval(-112, 46, 30, 23) + Oval(54, 86, 28, 16), dark);
            foreach (var (x, y) in ((int, int)[])[(-92, 94), (-30, 116), (-48, 26), (24, 26), (106, 80), (134, 32)])
                s.Flat(Oval(x, y, 9, 6), Paints.Stone);
            s.Flat(Box(-168, -7, 248, 14, 7) + Box(112, -7, 56, 14, 7), 0x3FAE84);
        },
        Posture.Floats
    );

    /// <summary>A rock with a plant on it, at a stage from 0 to 2: the roots go deeper, and at last split it.</summary>
    public static Sprite Rooted(int stage) =>
        Composed.Painted(
            $"plant on a rock, stage {stage}",
            260,
            stage == 0 ? 200 : 400,
            canvas =>
            {
                var s = new Sketch(canvas);
                float size = 80 + 80 * stage;
                canvas.Translate(0, 10);
                s.Bold(Curve("M-112 80Q-120 0-40-8H50Q122 6 112 80Z"), Paints.Stone, 10);
                if (stage == 2)
                    s.Flat(Polygon(-20, -8, 22, -8, 34, 30, 14, 52, 24, 80, -18, 80, -10, 50, -32, 26), Ink.Dusk);
                canvas.DrawFitted(
                    stage == 0 ? Pictures.Sprout : Pictures.PineTree,
                    Composed.Around(0, 14 - size / 2, size, size * 0.9f)
                );
                if (stage > 0)
                    s.Line(
                        stage == 1
                            ? "M0 0V30M0 8L-22 26M0 8L20 24"
                            : "M0 0L6 34L-2 78M0 8Q-50 20-66 70M2 8Q56 22 70 68",
                        Paints.Bark,
                        4 * stage + 2
                    );
            }
        );

    private static void Heap(Sketch s) => s.Bold(Curve("M-56 4Q0-56 56 4Z"), Paints.Bark, 5);

    private static Sprite River(string name, int wave, Ink water) =>
        Drawn.Sprite(
            name,
            s =>
            {
                s.Fade(Curve("M-660-34Q-330-62 0-44T660-52V56Q330 40 0 56T-660 50Z"), water.Light(0.3f), water);
                for (int x = -600; x < 600; x += 150)
                    s.Line($"M{x} {(x % 300 == 0 ? -10 : 22)}q20 {-wave} 40 0t40 0", Ink.White, 5);
            }
        );

    /// <summary>Sticks heaped up on a level bottom, each row shorter than the one under it.</summary>
    private static Sprite Sticks(string name, int rows, int reach, Action<Sketch>? front = null) =>
        Drawn.Sprite(
            name,
            s =>
            {
                for (var row = rows - 1; row >= 0; row--)
                {
                    var (half, y, tilt) = (
                        reach * (1 - 0.5f * row / rows),
                        9 * (rows - 1) - 18 * row,
                        row % 2 == 0 ? 4 : -7
                    );
                    s.Bold(
                        Tube(FormattableString.Invariant($"M{-half} {y + tilt}L{half} {y - tilt}"), 18),
                        row % 2 == 0 ? Paints.Bark : Paints.Timber,
                        3
                    );
                }
                front?.Invoke(s);
            }
        );
}
