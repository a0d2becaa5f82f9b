/*
 * Holds the drawings of animals, aliens and a scarecrow, each made of layered shapes in which
 * later calls cover earlier ones. Far limbs, tails and wings therefore come first, then the body,
 * then the face. Fixed creatures are static fields, while those that vary by hue or number are
 * methods that put the variant into the sprite's name. The blue bird and the hued birds share
 * Flying, and Antenna and Pilot look up their lean or skin in small tables by index.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Animals, visitors from far away, and a scarecrow.</summary>
public static class Creatures
{
    /// <summary>
    /// Degrees by antenna number, so only 0 to 4 are valid; another number throws when the antenna
    /// is drawn. After the upright first one they come in mirrored pairs.
    /// </summary>
    private static readonly float[] Leans = [0, -28, 28, -56, 56];
    /// <summary>
    /// Looked up by alien number, 0 to 2. A further alien needs an entry here, while its count of
    /// eyes follows by itself.
    /// </summary>
    private static readonly Ink[] Skins = [Grass, Water, Rose];

    public static readonly Sprite SleepyDog = Composed.Drawn(
        "sleepy dog",
        180,
        160,
        s =>
        {
            Ink fur = 0xD99A55;
            // The tail comes first, so that the body hides its root; the head later overlaps the
            // body in the same way.
            s.Bold(Tube("M62 44Q86 40 80 14", 13), fur, 4);
            s.Bold(Oval(22, 38, 56, 32), fur, 6);
            s.Bold(Oval(-18, 62, 30, 10), fur, 4);
            s.Bold(Oval(-38, 24, 38, 33), fur, 6);
            s.Flat(Oval(-54, 38, 21, 15), Linen);
            s.Flat(Oval(-66, 31, 8, 6), Ink.Dusk);
            s.Bold(Oval(-12, 20, 12, 26).Turned(-14), fur.Dark(0.3f), 4);
            s.Line("M-54 14Q-45 23-36 14M-64 46Q-55 50-48 45", Ink.Dusk, 4);
            // Two letters Z above the back, the second further right and a little higher.
            s.Line("M0-34H18L0-14H18M30-68H56L30-40H56", Cobalt.Dark(0.3f), 6);
        }
    );

    /// <summary>A horse that stands still, with its head down to feed at the left.</summary>
    public static readonly Sprite FeedingHorse = Drawn.Sprite(
        "feeding horse",
        s =>
        {
            Ink coat = 0xFEAF5F;
            Ink hair = 0x865B52;
            s.Bold(Curve("M112-166Q156-160 152-104Q150-66 164-54Q126-50 126-96Q126-130 104-138Z"), hair, 6);
            // The two legs on the far side, in a darker coat and painted before the body so that
            // it covers their tops.
            s.Bold(Tube("M-4-100L-8-10", 22) + Tube("M66-100Q78-62 68-44L70-10", 22), coat.Dark(0.25f), 3);
            var body = Oval(34, -132, 90, 44) + Disc(84, -134, 43) + Disc(-26, -132, 44);
            var legs = Tube("M-38-110L-42-10", 25) + Tube("M98-112Q112-66 98-46L101-10", 26);
            var neck = Curve("M-20-174Q-84-168-124-104L-92-74Q-62-108-30-100Z");
            var head = Curve("M-128-110Q-104-118-92-94Q-90-74-112-44Q-118-24-138-24Q-158-28-152-50Q-146-88-128-110Z");
            // Body, near legs, neck, head and ear are joined into one shape before they are
            // painted, so no outline runs across the joints. Painting them one by one would show a
            // seam at each.
            s.Bold(body + legs + neck.Rounded(4) + head + Forms.Leaf(-106, -106, 34, 20), coat, 8);
            s.Flat(Curve("M-112-46Q-118-26-138-26Q-156-30-151-50Q-130-62-112-46Z"), coat.Light(0.5f));
            s.Bold(
                Curve(
                    "M-6-176Q-60-190-98-146Q-124-124-134-84Q-118-88-114-104Q-98-104-92-122Q-72-124-66-142Q-36-142-6-176Z"
                ),
                hair,
                5
            );
            s.Flat(Disc(-122, -76, 6), Ink.Dusk);
            s.Flat(Disc(-124, -78, 2), Ink.White);
            s.Flat(Disc(-143, -42, 3), hair);
            // The numbers are the x at which the four leg tubes end, so a moved leg needs its hoof
            // moved too. Each hoof widens from 24 to 30 units and covers the leg's end at -10.
            foreach (var hoof in (int[])[-42, -8, 70, 101])
                s.Bold(Polygon(hoof - 12, -16, hoof + 12, -16, hoof + 15, 0, hoof - 15, 0).Rounded(2), hair, 2);
        }
    );

    public static readonly Sprite LittleAlien = Drawn.Sprite(
        "little alien",
        s =>
        {
            Ink skin = 0x7BDC6A;
            s.Bold(Tube("M22-150Q30-190 48-200", 8).Paired + Disc(50, -202, 13).Paired, skin.Dark(0.1f), 2);
            s.Bold(Tube("M16-30V-8H28", 18).Paired + Tube("M26-62Q58-62 66-92", 15).Paired, skin.Dark(0.1f), 3);
            s.Bold(Oval(0, -48, 36, 34), new Ink(Palette.Purple), 5);
            s.Bold(Oval(0, -118, 64, 50), skin, 7);
            s.Flat(Disc(25, -126, 18).Paired, Ink.White);
            // Only the right-hand shape is given, and Paired adds its mirror image across x = 0.
            // With the pupil at 23 and the white at 25, both eyes look slightly inwards.
            s.Flat(Disc(23, -124, 9).Paired, Ink.Dusk);
            s.Line("M-20-96Q0-78 20-96", Ink.Dusk, 5);
        }
    );

    /// <summary>On its post, in a coat without buttons.</summary>
    public static readonly Sprite Scarecrow = Drawn.Sprite(
        "scarecrow",
        s =>
        {
            Ink straw = 0xF2C14E;
            s.Bold(Box(-8, -130, 16, 130, 5), Bark, 4);
            // The side is both the place and the factor that flips the straw outwards. On the
            // right it runs from 98 to 130, and the sleeve, painted later, ends at 104 and hides
            // where the stalks meet.
            foreach (var side in (float[])[-1, 1])
                using (s.At(106 * side, -172, side))
                    s.Line("M-8 0L20-16M-8 0H24M-8 0L20 14", straw, 7);
            // These stalks start at -74 or above the hem at -66, so the coat painted next covers
            // their upper ends.
            s.Line("M-34-74L-40-46M-12-74L-14-42M12-74L14-42M34-74L40-46", straw, 8);
            s.Bold(Curve("M-24-200H24L104-188V-156L48-150L58-66H-58L-48-150L-104-156V-188Z").Rounded(5), Cobalt, 7);
            s.Line("M0-196V-70", Cobalt.Dark(0.35f), 4);
            s.Bold(Box(24, -112, 26, 26, 4), Tangerine, 2);
            s.Line("M-38-214L-52-196M38-214L52-196", straw, 7);
            s.Bold(Disc(0, -232, 40), 0xF5DDB0, 5);
            s.Flat(Disc(15, -238, 5).Paired, Ink.Dusk);
            s.Flat(Polygon(-6, -230, 6, -230, 0, -218), Tangerine);
            s.Line("M-17-214Q0-202 17-214", Ink.Dusk, 4);
            s.Bold(Curve("M-34-264Q-28-312 0-314Q28-312 34-264Z"), Timber.Dark(0.1f), 5);
            s.Flat(Box(-33, -280, 66, 12), Cherry);
            s.Bold(Oval(0, -264, 62, 11), Timber.Dark(0.1f), 3);
            // Painted last, from -202 to -187, over the place where the head, which ends at -192,
            // meets the coat.
            s.Bold(Box(-30, -202, 60, 15, 7), Cherry, 3);
        }
    );

    public static readonly Sprite OpenClam = Drawn.Sprite(
        "open clam",
        s =>
        {
            s.Shadow(0, 0, 130);
            // The puffs form the scalloped edge, and the box fills the gaps between them so that
            // the upper shell is one closed shape.
            s.Bold(
                Puffs(-80, -62, 36, -42, -88, 38, 0, -96, 38, 42, -88, 38, 80, -62, 36, 0, -50, 46)
                    + Box(-90, -70, 180, 50),
                Rose,
                5
            );
            s.Line(
                "M0-52V-122M-24-52Q-34-84-42-108M24-52Q34-84 42-108M-50-50Q-72-68-86-82M50-50Q72-68 86-82",
                Rose.Dark(0.14f),
                5
            );
            // The lower shell follows the upper one and its ribs, and hides the straight bottom
            // edge of the box at -20.
            s.Bold(
                Curve(
                    "M-122-34Q-100-52-80-40Q-60-54-40-42Q-20-56 0-44Q20-56 40-42Q60-54 80-40Q100-52 122-34Q114 4 0 4T-122-34Z"
                ),
                Rose.Light(0.5f),
                5
            );
        }
    );

    public static readonly Sprite Possum = Drawn.Sprite(
        "possum",
        s =>
        {
            s.Bold(Tube("M52-26C96-16 104-70 82-78C68-80 64-64 76-60", 9), Rose, 2);
            s.Bold(Oval(-26, -6, 17, 8) + Oval(34, -6, 17, 8), Rose, 2);
            s.Bold(Oval(6, -44, 60, 38), 0xA7A9BD, 8);
            // Both ears go before the face, whose curve then covers their lower parts.
            s.Bold(Disc(-56, -92, 14) + Disc(-24, -90, 14), Ink.Dusk.Light(0.2f), 2);
            s.Flat(Disc(-56, -92, 7) + Disc(-24, -90, 7), Rose);
            s.Bold(Curve("M-16-62C-16-94-62-96-72-70L-96-46Q-60-28-34-36Q-16-42-16-62Z"), Ink.White, 4);
            s.Flat(Disc(-96, -47, 8), Rose);
            // The small disc is cut out of the eye, so the white face shows through as a glint. It
            // needs the face painted beneath it.
            s.Flat(Disc(-50, -64, 7) - Disc(-52, -67, 2.4f), Ink.Dusk);
            s.Line("M-72-44Q-60-40-52-47", Ink.Dusk, 2.5f);
        }
    );

    public static readonly Sprite Gull = Drawn.Sprite(
        "flying gull",
        s =>
        {
            // The far wing, which the body partly covers. The near wing comes after the body, in a
            // lighter grey.
            s.Bold(Curve("M-6-8Q-30-62 6-84Q26-44 26-8Z"), Stone, 3);
            s.Bold(Polygon(-62, -20, -94, -6, -62, -2), Tangerine, 2);
            s.Line("M4 22L-2 44M18 20L14 44", Tangerine, 6);
            s.Bold(Oval(6, 2, 54, 25) + Disc(-46, -12, 22) + Polygon(40, -12, 92, -20, 82, 8, 44, 18), Ink.White, 5);
            s.Bold(Curve("M-8-2Q10-66 62-74Q52-24 34 4Z"), Stone.Light(0.25f), 3);
            s.Flat(Disc(-51, -17, 4), Ink.Dusk);
        }
    );

    /// <summary>Facing left.</summary>
    public static readonly Sprite FlyingBird = Flying("flying bird", 0x35A7E0, wing: 0x1F86C4, belly: 0xBFE6FA);

    /// <summary>Its pivot is the middle of the patch on its side.</summary>
    public static readonly Sprite Spider = Composed.Drawn(
        "smiling spider",
        Thing.Size,
        Thing.Size,
        s =>
        {
            var legs = Tube("M22-14Q40-48 58-22", 6) + Tube("M28-2Q54-22 60 12", 6);
            legs += Tube("M28 12Q54 2 56 38", 6) + Tube("M20 26Q42 26 40 56", 6);
            // Four legs mirrored make eight. Their inner ends lie less than 30 units from the
            // body's centre, so the disc of radius 37 hides them.
            s.Flat(legs.Paired, Ink.Dusk);
            s.Bold(Disc(0, 4, 37), Lilac, 6);
            s.Flat(Disc(14, -6, 12).Paired, Ink.White);
            s.Flat(Disc(12, -4, 7).Paired, Ink.Dusk);
            s.Flat(Oval(25, 12, 6, 4).Paired, Rose);
            s.Line("M-11 17Q0 27 11 17", Ink.Dusk, 4);
        }
    );

    public static readonly Sprite Whale = Drawn.Sprite(
        "little whale",
        s =>
        {
            Ink skin = 0x4F6FD6;
            s.Bold(
                Curve("M40 40Q86 30 84-22Q64-34 62-58Q82-56 92-42Q102-58 120-58Q118-34 102-22Q110 50 60 62H40Z"),
                skin,
                4
            );
            // Covers the root of the tail, which starts at x = 40 while the body reaches 80. The
            // white patch that follows is centred on the origin.
            s.Bold(Curve("M-98 84V62C-112-30-60-68-8-68S86-20 80 62V84Z"), skin, 8);
            s.Flat(Disc(0, 0, 46), Ink.White);
            s.Flat(Disc(-68, -6, 11), Ink.White);
            s.Flat(Disc(-70, -5, 6), Ink.Dusk);
            s.Line("M-94 22Q-76 36-60 24", Ink.Dusk, 4);
        }
    );

    /// <summary>Like the blue one, for where several come.</summary>
    public static Sprite FlyingBirdIn(Hue hue) =>
        Flying($"{hue} flying bird", hue.Ink, wing: hue.Ink.Dark(0.25f), belly: hue.Ink.Light(0.7f));

    public static Sprite Antenna(int number) =>
        Drawn.Sprite(
            $"moon creature's antenna {number}",
            s =>
            {
                // Turns stalk and ball together about the origin, where the stalk is rooted, so
                // antennae placed at one point fan out from it. The turn lasts until the drawing
                // ends.
                using var lean = s.At(0, 0, degrees: Leans[number]);
                s.Line("M0 0V-130", Grass, 8);
                s.Bold(Disc(0, -134, 16), Bright(number), 4);
            }
        );

    /// <summary>A small round creature with feelers, standing on its pivot.</summary>
    public static Sprite Critter(Hue hue) =>
        Drawn.Sprite(
            $"{hue} critter",
            s =>
            {
                var skin = new Ink(hue.Color).Light(0.15f);
                s.Bold((Tube("M18-100Q24-124 36-128", 6) + Disc(38, -130, 10)).Paired, skin.Dark(0.1f), 0);
                s.Bold(Oval(24, -8, 19, 10).Paired + Tube("M42-48L62-66", 13).Paired, skin.Dark(0.1f), 2);
                s.Bold(Arch(0, -20, 78, 78).Rounded(10), skin, 7);
                s.Flat(Disc(18, -72, 15).Paired, Ink.White);
                s.Flat(Disc(16, -71, 7).Paired, Ink.Dusk);
                s.Flat(Curve("M-20-48H20Q18-26 0-26T-20-48Z"), Ink.Dusk);
                // The teeth hang from the mouth's upper edge at -48. The inner edges at 3 and -3
                // leave a gap of 6 between them.
                s.Flat(Box(3, -48, 9, 7, 2).Paired, Ink.White);
            }
        );

    /// <summary>Green, blue or pink, from 0. Each has one eye more than the last.</summary>
    public static Sprite Pilot(int alien) =>
        Composed.Drawn(
            $"alien {alien}",
            250,
            200,
            s =>
            {
                var (skin, eyes) = (Skins[alien], alien + 1);
                s.Line("M-16-44L-26-66M16-44L26-66", skin, 6);
                s.Bold(Disc(26, -68, 8).Paired, Lemon, 1);
                s.Bold(Arch(0, 36, 96, 88), skin, 4);
                for (var eye = 0; eye < eyes; eye++)
                {
                    // Centres the row: one eye sits at 0, two at -13.5 and 13.5, three at -27, 0
                    // and 27. The divisor must stay a float, since whole-number division would put
                    // two eyes at 0 and 27. Eyes are 24 wide, which leaves 3 between neighbours.
                    var x = 27 * (eye - (eyes - 1) / 2f);
                    s.Flat(Disc(x, -18, 12), Ink.White);
                    s.Flat(Disc(x, -16, 6), Ink.Dusk);
                }
                s.Line("M-14 3Q0 15 14 3", Ink.Dusk, 4);
            }
        );

    private static Sprite Flying(string name, Ink body, Ink wing, Ink belly) =>
        Drawn.Sprite(
            name,
            s =>
            {
                // Kept in a variable because it is used twice, as the painted body and as the
                // limit for the belly. Rounded applies to the tail polygon alone, not to the whole
                // sum.
                var trunk =
                    Oval(4, 2, 54, 28)
                    + Disc(-46, -12, 24)
                    + Polygon(38, -12, 94, -22, 86, 0, 92, 14, 42, 18).Rounded(4);
                s.Bold(Polygon(-62, -18, -88, -7, -62, -2).Rounded(2), Tangerine, 2);
                s.Bold(Curve("M-8-8Q-34-60 2-86Q24-46 26-8Z"), wing.Dark(0.12f), 3);
                s.Bold(trunk, body, 5);
                // The oval reaches down to 31, just past the trunk, so only the part inside the
                // trunk is kept.
                s.Flat(Oval(-14, 18, 38, 13) & trunk, belly);
                s.Bold(Curve("M-12-2Q6-68 66-80Q56-24 36 6Q10 14-12-2Z"), wing, 4);
                s.Flat(Disc(-52, -16, 6), Ink.Dusk);
                s.Flat(Disc(-54, -18, 2), Ink.White);
            }
        );
}
