/*
 * Draws two framed views, land and water, that share one Easel. Each field hands Easel a name and
 * a lambda; Easel paints the legs, board and sky, sets a clip inside the frame and only then runs
 * the lambda. The views may therefore spill over the edges, and they do: hills and sea reach past
 * the frame and are cut to it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A picture of the land and one of the water, each on an easel.</summary>
public static class HabitatArt
{
    public static readonly Sprite Land = Easel(
        "land",
        s =>
        {
            s.Flat(Puffs(-120, -96, 14, -100, -104, 18, -78, -96, 14), Ink.White);
            s.Flat(Oval(-130, 60, 190, 120), new Ink(Palette.Green).Light(0.5f));
            s.Flat(Oval(0, 110, 330, 150), new Ink(Palette.Green).Light(0.35f));
            s.Tuft(-150, 30, 0.7f, new Ink(Palette.Green));
            s.Tuft(-40, 6, 0.6f, new Ink(Palette.Green));
            s.Tuft(60, 20, 0.7f, new Ink(Palette.Green));
            s.Flower(-162, 122, 0.6f, new Ink(Palette.Red));
            s.Flower(164, 122, 0.6f, new Ink(Palette.Yellow));
            s.Flat(Box(126, -70, 14, 56, 4), new Ink(Palette.Brown));
            s.Solid(Puffs(133, -92, 26, 112, -74, 20, 154, -74, 20), new Ink(Palette.Green), 6);
        }
    );

    public static readonly Sprite Water = Easel(
        "water",
        s =>
        {
            // Each T mirrors the last control point, so crest and trough alternate every 80 units.
            s.Flat(
                Curve("M-200-70Q-160-96-120-70T-40-70T40-70T120-70T200-70V150H-200Z"),
                new Ink(Palette.Blue).Light(0.55f)
            );
            s.Flat(Oval(0, 136, 240, 26), new Ink(Palette.Yellow).Light(0.6f));
            s.Seaweed(-156, 128, 0.42f, new Ink(Palette.Teal));
            s.Seaweed(156, 128, -0.42f, new Ink(Palette.Teal));
            s.Flat(Puffs(-120, -20, 7, -108, -40, 5, 122, -6, 7, 112, -28, 5), Ink.White.Alpha(0.7f));
        }
    );

    private static Sprite Easel(string name, Action<Sketch> view) =>
        Composed.Drawn(
            $"{name} on an easel",
            400,
            480,
            s =>
            {
                var wood = new Ink(Palette.Wood);
                // Its top at 120 lies behind the board, which ends at 142 and is painted
                // afterwards.
                s.Bold(Tube("M130 120L150 228", 14).Paired, wood.Dark(0.25f), 3);
                s.Bold(Box(-194, -142, 388, 284, 20), wood, 6);
                // Leaves a 14-unit border of wood on each side, and holds until the lambda ends,
                // so view is clipped too.
                using var _ = s.Within(Box(-180, -128, 360, 256, 12));
                s.Flat(Box(-180, -128, 360, 256), new Ink(Palette.Sky).Light(0.7f));
                view(s);
            }
        );
}
