/*
 * Paints the dressing room and the small pictures that stand for choices in it. Fixed pictures are
 * static fields, while glasses, skin tones and hair colours get theirs from methods that take the
 * choice and put it in the sprite's name. Clothes, glasses and faces are drawn with the same parts
 * as a child's, so a change to those shows here as well. Later shapes cover earlier ones, so the
 * order of calls is part of each picture.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Children.Clothes;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children;

/// <summary>The dressing room: its walls, the mirror and podium, and the pictures on its buttons.</summary>
public static class DressingRoomArt
{
    private const float FloorLevel = 540;

    public static readonly Backdrop Room = new("Dressing room", new Place(PaintRoom, []));

    /// <summary>What the clouds of avatar creation float in.</summary>
    public static readonly Sprite Sky = Sprite.Painted(
        "Creation sky",
        Screen.Width,
        Screen.Height,
        canvas =>
        {
            var s = new Sketch(canvas);
            s.Fade(Page, 0x4FAEF5, 0x9FDCFF, 0xD9F3FF);
            s.Sun(70, 70, 0.9f);
            s.CloudBank(720, Ink.White.Alpha(0.7f));
        }
    );

    /// <summary>Its pivot is where it stands on the floor.</summary>
    public static readonly Sprite Mirror = Drawn.Sprite(
        "Mirror",
        s =>
        {
            // The round tops of the glass and the frame share a centre at -321, from -26 - 440 +
            // 145 and -10 - 484 + 173. The bulbs turn about that point, so all these numbers must
            // change together.
            var glass = Arch(0, -26, 290, 440);
            s.Bold(Box(-190, -22, 380, 22, 10), Lemon.Dark(0.15f), 4);
            s.Bold(Arch(0, -10, 346, 484), Lemon, 7);
            s.Fade(glass, 0xE8FAFF, 0xAEE0F7);
            using (s.Within(glass))
                s.Flat(
                    Polygon(-150, -250, 40, -470, 110, -470, -150, -170)
                        + Polygon(-150, -140, 150, -480, 150, -455, -150, -115),
                    Ink.White.Alpha(0.45f)
                );
            // A radius of 159 is halfway between the glass at 145 and the frame's edge at 173,
            // which keeps the bulbs in the middle of the frame. Those on the straight sides go on
            // at the same 159, about 80 apart.
            foreach (var lean in new[] { -90, -60, -30, 0, 30, 60, 90 })
                s.Put(arch => Bulb(arch, 0, -159), 0, -321, degrees: lean);
            foreach (var level in new[] { -240, -160, -80 })
            {
                Bulb(s, -159, level);
                Bulb(s, 159, level);
            }
        }
    );

    /// <summary>Its pivot is the middle of its top, where the child stands.</summary>
    public static readonly Sprite Podium = Drawn.Sprite(
        "Podium",
        s =>
        {
            s.Shadow(0, 58, 160);
            s.Bold(Curve("M-136 0V44A136 30 0 0 0 136 44V0Z"), Rose.Dark(0.08f), 8);
            s.Bold(Oval(0, 0, 136, 30), Rose.Light(0.55f), 0);
            // The stars follow the curved front, about 22 below its rim, which is half its height
            // of 44: at 100 to the side the rim is some 20 down, which gives 42.
            foreach (var (x, y) in new[] { (-100, 42), (-52, 50), (0, 53), (52, 50), (100, 42) })
                s.Flat(Star(x, y, 10).Rounded(1.5f), Lemon.Light(0.3f));
        }
    );

    public static readonly Sprite YellowCheck = Controls.Button(
        "yellow check",
        Palette.Gold,
        s => s.Line("M-21 0L-6 15L22-17", Ink.Dusk, 12)
    );

    public static readonly Sprite Turn = TurnButton("turn", Palette.Gold);

    public static readonly Sprite TurnBack = TurnButton("turn back", Palette.White);

    public static readonly Sprite SkinIcon = Composed.Drawn(
        "skin tones",
        100,
        100,
        s =>
        {
            // The first numbers are places in the list of ten tones, spread from light to dark.
            // Centres 40 apart with a radius of 22 let the discs overlap.
            foreach (var (tone, x, y) in new[] { (1, -20, -19), (4, 20, -19), (6, -20, 19), (9, 20, 19) })
                s.Bold(Disc(x, y, 22), new Ink(Color.Hex(Wardrobe.SkinTones[tone])), 3);
        }
    );

    /// <summary>
    /// On sets only the two hair colours, so the hair style is given afterwards and the rest stays
    /// the starter's.
    /// </summary>
    public static readonly Sprite HairIcon = ChildPortrait.Head(
        Wardrobe.HairColors[4].On(Wardrobe.Starter) with
        {
            Hairdo = 6,
        }
    );

    public static readonly Sprite GlassesIcon = Glasses(1);

    /// <summary>
    /// The glasses alone, since on a face they would be another child's; a crossed-out pair for none.
    /// </summary>
    public static Sprite Glasses(int index) =>
        Composed.Drawn(
            $"glasses {index}",
            100,
            100,
            s =>
            {
                // The pairs that are won reach further to the sides.
                var pair = Eyewear.All.First(pair => pair.Index == Math.Max(1, index));
                // For index 0 this is pair 1, which the line below crosses out; an index that no
                // pair has makes First throw.
                s.Put(pair.Draw, 0, -7, pair.IsReward ? 0.82f : 1.05f);
                if (index == 0)
                    s.Line("M-34 34L34-34", Rose.Dark(0.1f), 9);
            }
        );

    /// <summary>A smile in a skin tone. With hair it would be another child's.</summary>
    public static Sprite SkinSwatch(Color tone) =>
        Composed.Drawn(
            $"skin swatch {tone}",
            100,
            100,
            s =>
            {
                s.Bold(Disc(0, 0, 43), new Ink(tone), 6);
                using var _ = s.At(0, -8, 0.74f);
                ChildBody.Cheeks(s, ChildView.Front);
                ChildBody.OpenEyes(s, ChildView.Front);
                ChildBody.Mouth(s, 0);
            }
        );

    /// <summary>A lock of hair in one of its colours.</summary>
    public static Sprite HairSwatch(Color main, Color highlight) =>
        Composed.Drawn(
            $"hair swatch {main} {highlight}",
            86,
            86,
            s =>
            {
                s.Bold(Disc(0, 0, 36), new Ink(main), 5);
                s.Line("M-22 6Q-22-18 2-23M-8 16Q-8-4 14-8M8 22Q10 11 22 8", new Ink(highlight), 4);
            }
        );

    private static Sprite TurnButton(string name, Color color) =>
        Controls.Button(name, color, s => s.Line("M20 9A22 22 0 1 1 18-13M21-26V-10H5", Ink.Dusk, 8));

    private static void Bulb(Sketch s, float x, float y)
    {
        s.Glow(x, y, 30, Ink.White.Alpha(0.8f));
        s.Flat(Disc(x, y, 9), 0xFFFBE0);
    }

    private static void PaintRoom(Sketch s)
    {
        s.Fade(Page, 0xD9C4FA, 0xF3DDF7);
        for (var left = 0; left < Screen.Width; left += 120)
            s.Flat(Box(left, 0, 60, FloorLevel), Ink.White.Alpha(0.2f));
        s.Floorboards(Timber, FloorLevel);
        // Runs from 518 to 542 and so covers the seam between wall and floor at 540.
        s.Flat(Box(0, FloorLevel - 22, Screen.Width, 24), Linen);
        s.Solid(Oval(290, 668, 270, 74), Mint.Light(0.25f), 5);
        s.Edge(Oval(290, 666, 240, 58), Ink.White.Alpha(0.7f), 5);
        s.Solid(Curve("M0 0H120Q110 250 44 380Q76 470 66 590H0Z"), Cherry, 12);
        s.Line("M40 0Q44 240 16 380M80 0Q76 240 32 380", Cherry.Dark(0.25f), 5);
        s.Bold(Box(-10, 372, 66, 18, 9), Lemon, 3);
        ClothesRail(s);
        s.PottedPlant(1205, 610, 1.1f, Cobalt);
    }

    private static void ClothesRail(Sketch s)
    {
        s.Shadow(880, 612, 290);
        s.Bold(Tube("M640 600V280Q640 250 670 250H1090Q1120 250 1120 280V600M606 604H674M1086 604H1154", 12), Lemon, 3);
        // These are places in Tops.All, not indexes: 3, 12 and 18 are shirts 4, 13 and 19. The
        // moved origin lasts for one pass of the loop, so each shirt is placed from the room's own
        // origin.
        foreach (var (place, shirt) in new[] { 3, 12, 18 }.Index())
        {
            using var _ = s.At(730 + 150 * place, 456, 1.35f);
            // The hook's top at -158 lands at 456 - 158 * 1.35, about 243, and so loops over the
            // bar at 250.
            s.Line("M-26-118L0-134L26-118M0-134V-146Q8-158-4-158", Steel, 3);
            Bottoms.All[5 + place].Hips(s);
            Tops.All[shirt].DrawBody(s, ChildView.Front);
            s.Put(Tops.All[shirt].DrawSleeve, 0, 0);
            // The negative scale mirrors the one sleeve that DrawSleeve knows. Shirt 13 is
            // sleeveless, so both calls draw nothing for it.
            s.Put(Tops.All[shirt].DrawSleeve, 0, 0, -1);
        }
        s.Bold(Box(634, 552, 492, 14, 7), Lemon, 3);
        // The shoes stand at 551, on the shelf whose top is at 552, each pair under the shirt of
        // the same place.
        foreach (var (place, pair) in new[] { 3, 13, 1 }.Index())
        {
            s.Put(Footwear.All[pair].Draw, 730 + 150 * place, 551, 1.35f);
            s.Put(Footwear.All[pair].Draw, 730 + 150 * place, 551, -1.35f);
        }
    }
}
