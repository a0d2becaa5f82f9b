/*
 * Lists the head coverings as hair styles, each a Hairdo with a Hat attached. Worn and Won build
 * the entries, Won adding only the reward mark, and each entry pairs a drawing with the area in
 * which it hides the hair. The middle of the head is zero and y grows downwards, so the top of the
 * head is negative. Details slide sideways by some share of the turn, and the hoods and the hijab
 * share FaceHole so that their parts stay aligned.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>Hats and head coverings, measured from the middle of the head.</summary>
internal static class Hats
{
    private static readonly Ink Gold = 0xFFC531;

    /// <summary>
    /// The first number of an entry is its index, not its place in this list: the first has 18.
    /// Wardrobe.IsHat looks for it here, so a hair style without a hat must not use the same one.
    /// </summary>
    public static readonly Hairdo[] All =
    [
        Worn(18, "Teal hijab", new((s, turn) => Hijab(s, turn, 0x2BB8B0), null)),
        Worn(19, "Rose hijab", new((s, turn) => Hijab(s, turn, 0xF58BB4), null)),
        Worn(20, "Patka", new(Patka, null)),
        Worn(21, "Baseball cap", new(Cap, () => Above(-22))),
        Won(8, "Explorer hat", new(Explorer, () => Above(-21))),
        Won(17, "Pirate hat", new(Pirate, () => Above(-23))),
        Won(22, "Crown", new(Crown, () => CrownShape.Rounded(2.5f))),
        Won(23, "Wizard hat", new(Wizard, () => Above(-23))),
        Won(24, "Bear hood", new(BearHood, null)),
        Won(25, "Dinosaur hood", new(DinosaurHood, null)),
        Won(26, "Space helmet", new(SpaceHelmet, null)) with
        {
            BlocksGlasses = true,
        },
    ];

    /// <summary>
    /// The crown's outline is also the area in which it hides hair, so hair can still show between
    /// the points.
    /// </summary>
    private static Form CrownShape =>
        Polygon(-38, -42, -48, -84, -22, -66, 0, -94, 22, -66, 48, -84, 38, -42).Rounded(3);

    private static Hairdo Worn(int index, string name, Hat hat) =>
        new(index, name, () => Hairdos.Cap(62, 61), Hairdos.Swept) { Hat = hat };

    private static Hairdo Won(int index, string name, Hat hat) => Worn(index, name, hat) with { IsReward = true };

    /// <summary>
    /// A wide box from -120 down to the level: Above(-22) is 98 high and ends at -22, below which
    /// hair shows again.
    /// </summary>
    private static Form Above(float level) => Box(-100, -120, 200, 120 + level);

    /// <summary>
    /// A turn of 10 moves the opening 7.5 to the side and narrows its half width from 49 to 47.
    /// </summary>
    private static Form FaceHole(float turn) => Oval(turn * 0.75f, 9, 49 - turn * 0.2f, 42);

    private static void Hijab(Sketch s, float turn, Ink cloth)
    {
        var wrap = Curve("M0-63C44-63 69-34 69 4C69 30 56 48 40 56C44 68 24 80 0 82Z").Paired;
        s.Bold(wrap - FaceHole(turn), cloth, 4);
        // Taking away the same opening 7 lower, and all from -8 down, leaves a thin crescent of
        // lighter cloth under the upper rim.
        s.Flat(FaceHole(turn) - FaceHole(turn).Moved(0, 7) - Box(-70, -8, 140, 70), cloth.Light(0.65f));
        s.Line("M-34 56Q-4 72 34 56M-44-34Q-30-52-8-54", cloth.Light(0.35f), 3);
        s.Flat(Star(-54, -12, 6).Rounded(1.5f), Ink.White);
    }

    private static void Patka(Sketch s, float turn)
    {
        Ink cloth = 0x3558B8;
        s.Bold(Oval(turn * 0.4f, -68, 19, 16), cloth, 4);
        s.Bold(Hairdos.Cap(61, 61) - Curve("M-54 10Q-40-22 0-31Q40-22 54 10Z").Moved(turn * 0.7f, 0), cloth, 4);
        s.Line("M-46-24Q-30-44-6-50M-12-59Q0-54 16-59", cloth.Light(0.35f), 3);
    }

    private static void Cap(Sketch s, float turn)
    {
        Ink red = 0xEF4A4A;
        s.Bold((Oval(0, -20, 62, 48) & Above(-22)) + Disc(0, -68, 5), red, 5);
        s.Flat(Star(turn, -48, 11).Rounded(1), Ink.White);
        // The brim moves by 1.5 times the turn and the star by the turn itself, so the brim seems
        // to stand out in front.
        s.Bold(Curve("M-54-23Q0-46 54-23Q58-16 48-18Q0-28-48-18Q-58-16-54-23Z").Moved(turn * 1.5f, 0), 0x2F86F0, 2);
    }

    private static void Explorer(Sketch s, float turn)
    {
        Ink khaki = 0xE8C57E;
        var crown = Arch(0, -28, 108, 56);
        s.Bold(crown, khaki, 7);
        s.Flat(crown & Box(-60, -48, 120, 14), 0x5F9C46);
        s.Bold(Oval(turn * 0.3f, -28, 80, 10), khaki, 3);
        s.Bold(Leaf(34, -42, 40, 28), 0xEF4A4A, 2);
    }

    private static void Pirate(Sketch s, float turn)
    {
        var hat = Curve("M0-88C30-88 40-56 56-52Q72-50 82-60C84-30 60-20 44-22Q20-28 0-28Z").Paired;
        s.Bold(hat, 0x4B3F78, 5);
        s.Line("M-76-48Q-50-38-36-60T0-80T36-60T76-48", Gold, 4);
        s.Flat(Star(turn * 0.6f, -52, 14).Rounded(1.5f), Ink.White);
    }

    private static void Crown(Sketch s, float turn)
    {
        s.Bold(CrownShape, Gold, 5);
        s.Bold(Disc(turn * 0.5f, -56, 7), 0xEF3E62, 2);
        s.Bold(Disc(25, -52, 4).Paired.Moved(turn * 0.4f, 0), 0x3FB8F0, 1);
    }

    private static void Wizard(Sketch s, float turn)
    {
        Ink violet = 0x7A55D8;
        s.Bold(Curve("M-50-32Q-30-74-8-98Q16-112 44-90Q26-92 24-80Q34-56 50-32Z"), violet, 6);
        s.Bold(Oval(turn * 0.3f, -30, 78, 10), violet, 3);
        s.Flat((Star(-12, -58, 10) + Star(18, -52, 6) + Star(4, -82, 6)).Rounded(1), 0xFFE45C);
    }

    private static void BearHood(Sketch s, float turn)
    {
        Ink fur = 0xC98A52;
        s.Bold(Disc(46, -54, 20).Paired, fur, 4);
        s.Flat(Disc(47, -55, 11).Paired, 0xFFD9B8);
        Hood(s, turn, fur);
        s.Flat(Oval(turn, -43, 15, 10), 0xFFEBD6);
        s.Flat((Oval(0, -46, 6, 4) + Disc(24, -47, 3.5f).Paired).Moved(turn, 0), Ink.Dusk);
    }

    private static void DinosaurHood(Sketch s, float turn)
    {
        // Each spike is turned about the middle of the head. Its base at -60 lies inside the hood,
        // whose top is at -65, so the hood drawn afterwards hides it.
        foreach (var lean in new[] { -56, -28, 0, 28, 56 })
            s.Put(spike => spike.Bold(Polygon(-13, -60, 0, -84, 13, -60).Rounded(2), 0xFF9A3C, 2), 0, 0, degrees: lean);
        Hood(s, turn, 0x5CC455);
        // The teeth take the same 0.75 of the turn as FaceHole, so they stay on its rim.
        s.Flat(
            Polygon(-27, -29, -19, -20, -14, -33, -7, -34, 0, -23, 7, -34, 14, -33, 19, -20, 27, -29, 0, -36)
                .Moved(turn * 0.75f, 0),
            Ink.White
        );
        s.Flat(Disc(24, -47, 8).Paired.Moved(turn, 0), Ink.White);
        s.Flat(Disc(23, -46, 4).Paired.Moved(turn, 0), Ink.Dusk);
    }

    private static void SpaceHelmet(Sketch s, float turn)
    {
        s.Bold(Tube("M44-50L56-78", 4) + Disc(57, -80, 6), 0xFF7043, 1);
        s.Bold(Box(60, -10, 17, 36, 7).Paired, 0xFF7043, 3);
        Hood(s, turn, 0xF2F5FB);
        // The tint and the edge use the same opening that Hood cuts, so they fit it at any turn.
        s.Flat(FaceHole(turn), ((Ink)0x8FDCFF).Alpha(0.2f));
        s.Edge(FaceHole(turn), 0x3F8FE0, 5);
        s.Flat(Tube("M-36-6Q-30-20-16-25", 4).Moved(turn * 0.8f, 0), Ink.White.Alpha(0.8f));
    }

    private static void Hood(Sketch s, float turn, Ink ink) => s.Bold(Oval(0, -2, 70, 63) - FaceHole(turn), ink, 4);
}
