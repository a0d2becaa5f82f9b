/*
 * Paints a rocket in layers, in coordinates where y grows downwards and the ground is y 0. Hull
 * lays the bare body with marks for what is missing, and the painters in Parts then go over it in
 * list order; Whole runs both steps. Flame stays out of Whole, so InFlight adds it itself. Outline
 * and Tip are shared, which keeps the hull and the nose cone in register.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Journey;

/// <summary>The rocket that the friends build, standing on its origin. Each finished world adds a part.</summary>
public static class Rocket
{
    /// <summary>The parts in the order in which they are won.</summary>
    public static readonly IReadOnlyList<Action<Sketch>> Parts = [Engine, Fins, Porthole, Boosters, NoseCone];

    /// <summary>What children see while something loads.</summary>
    public static readonly Sprite InFlight = Drawn.Sprite(
        "Rocket in flight",
        s =>
        {
            // The placement lasts until the lambda ends, so flame and rocket shrink and lean
            // together. The flame comes first because the engine must cover its root.
            using var _ = s.At(0, 0, 0.8f, 50);
            Flame(s);
            Whole(s);
        }
    );

    private static Form Outline => Curve("M0-440C76-380 96-220 58-62H-58C-96-220-76-380 0-440Z");

    private static Form Tip => Box(-100, -450, 200, 112);

    /// <summary>The bare hull, with the places of the missing parts marked out.</summary>
    public static void Hull(Sketch s)
    {
        s.Flat(Outline & Tip, Ink.White.Alpha(0.4f));
        s.Edge(Outline & Tip, Ink.White, 3);
        s.Bold(Outline - Tip, 0xF4F6FF, 18);
        s.Flat(Outline & Box(-100, -98, 200, 16), Cobalt);
        // Marks the porthole's place: it has the same centre as in Porthole, whose rim of radius
        // 48 hides this disc of 40.
        s.Flat(Disc(0, -262, 40), Stone.Light(0.45f));
        s.Flat(Puffs(-44, -324, 3, -22, -322, 3, 0, -321, 3, 22, -322, 3, 44, -324, 3), Stone);
    }

    public static void Whole(Sketch s)
    {
        Hull(s);
        foreach (var part in Parts)
            part(s);
    }

    public static void Flame(Sketch s)
    {
        s.Glow(0, 40, 90, Lemon.Alpha(0.7f));
        s.Flat(Leaf(0, -16, 130, 180, 0.42f), Tangerine);
        s.Flat(Leaf(0, -14, 88, 180, 0.38f), Lemon);
    }

    public static void LaunchPad(Sketch s)
    {
        s.Shadow(6, 30, 200);
        s.Bold(Oval(0, 18, 168, 27), Steel);
        s.Bold(Oval(0, 4, 168, 27), Stone.Light(0.35f), 4);
        s.Edge(Oval(0, 3, 130, 17), Lemon, 6);
    }

    /// <summary>The trestles that hold the hull up until it has an engine to stand on.</summary>
    public static void Trestles(Sketch s)
    {
        s.Bold(Tube("M54-66L84 0M54-66L40 0M46-26H72", 9).Paired, Timber);
        s.Bold(Box(-76, -72, 152, 14, 6), Timber.Light(0.2f));
    }

    private static void Engine(Sketch s)
    {
        s.Bold(Curve("M-34-50H34Q52-30 54-6Q0 6-54-6Q-52-30-34-50Z"), Steel.Light(0.15f));
        s.Line("M-46-20Q0-10 46-20", Lemon, 6);
        s.Bold(Box(-62, -70, 124, 24, 10), Tangerine);
    }

    private static void Fins(Sketch s)
    {
        s.Bold(Curve("M66-140Q128-100 126-4Q96-56 56-68Z").Rounded(3).Paired, Mint, 7);
        s.Bold(Box(-66, -122, 132, 22, 8), Mint.Light(0.3f));
    }

    private static void Porthole(Sketch s)
    {
        s.Bold(Disc(0, -262, 48), Lemon);
        s.Fade(Disc(0, -262, 34), Cobalt, 0xA9E9FF);
        s.Line("M-20-266Q-16-282-2-284", Ink.White, 6);
        // The bolts sit 41 from the centre, halfway between the glass at 34 and the rim at 48.
        s.Flat(Puffs(0, -303, 3, 41, -262, 3, 0, -221, 3, -41, -262, 3), Lemon.Dark(0.4f));
    }

    private static void Boosters(Sketch s)
    {
        // Painted before the boosters, which cover its last 10 units on each side.
        s.Bold(Box(-84, -196, 168, 20, 6), Lilac.Light(0.3f));
        s.Bold(Box(82, -150, 26, 18, 4).Paired, Steel);
        s.Bold(Curve("M74-146V-226Q80-256 95-266Q110-256 116-226V-146Z").Rounded(1).Paired, Lilac, 6);
        s.Flat(Box(74, -222, 42, 10).Paired, Linen);
    }

    private static void NoseCone(Sketch s)
    {
        s.Bold((Outline & Tip).Rounded(2), Cherry);
        s.Flat(Star(0, -376, 19).Rounded(2), Lemon);
    }
}
