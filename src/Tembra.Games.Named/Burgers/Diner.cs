/*
 * Draws the animals of the burger stand from a few forms and colours, each of them hungry or
 * asleep. Both sprites go through Draw, which shares the body and changes the tummy, the eyes and
 * the mouth. The nose is a drawing step of its own, with a plain default that the pig replaces.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Burgers;

/// <summary>A round, hungry animal, drawn about its mouth.</summary>
/// <param name="Ears">Both of them, or a mane.</param>
internal sealed record Diner(string Name, Ink Fur, Form Ears, Ink EarColour, Ink Snout)
{
    public static readonly Diner Puppy = new("puppy", Linen, Oval(58, -30, 19, 42).Turned(-18).Paired, Bark, Ink.White);

    /// <summary>The one in the middle first.</summary>
    public static readonly Diner[] Friends =
    [
        new("bear", 0xB97A4B, Disc(42, -78, 20).Paired, 0xB97A4B, Sand),
        new("pig", Rose.Light(0.35f), Leaf(30, -66, 46, 32, 0.55f).Paired, Rose, Rose.Light(0.65f)) { Nose = PigNose },
        new("rabbit", 0xE4E6F5, Oval(25, -106, 14, 38).Turned(10).Paired, 0xE4E6F5, Ink.White),
        new("cat", Tangerine.Light(0.2f), Polygon(16, -80, 50, -106, 54, -56).Rounded(3).Paired, Tangerine, Linen),
        new("lion", Lemon.Dark(0.05f), Star(0, -32, 78, 14, 0.88f).Rounded(5), Bark, Linen),
    ];

    public Sprite Hungry => Drawn.Sprite($"hungry {Name}", s => Draw(s, asleep: false));

    public Sprite Asleep => Drawn.Sprite($"sleeping {Name}", s => Draw(s, asleep: true));

    private Action<Sketch> Nose { get; init; } = s => s.Flat(Oval(0, -23, 9, 6), Ink.Dusk);

    private static void PigNose(Sketch s)
    {
        s.Bold(Oval(0, -26, 17, 11), Rose, 2);
        s.Flat(Oval(6, -26, 3, 5).Paired, Ink.Dusk);
    }

    /// <summary>The burger that is in a full tummy, so that all that were eaten can still be counted.</summary>
    private static void Eaten(Sketch s)
    {
        s.Bold(Arch(0, 76, 50, 26), Tangerine, 3);
        s.Flat(Box(-27, 75, 54, 6, 3), Leaves);
        s.Flat(Box(-25, 80, 50, 9, 4), Bark);
        s.Bold(Box(-25, 88, 50, 12, 6), Tangerine, 3);
    }

    /// <summary>
    /// Later shapes cover earlier ones, so the order matters. The ears come before the head, which
    /// leaves only the rim of the lion's mane in sight, and the eaten burger comes after the belly
    /// but before the arms. The mouth is near the origin and y grows downwards, to the feet at 118.
    /// </summary>
    private void Draw(Sketch s, bool asleep)
    {
        s.Bold(Oval(0, 66, 52, 58), Fur, 8);
        s.Flat(Oval(0, 76, 31, 38), Snout);
        if (asleep)
            Eaten(s);
        s.Bold(Oval(50, 56, 13, 25).Turned(-20).Paired, Fur, 3);
        s.Bold(Oval(32, 118, 23, 13).Paired, Fur, 3);
        s.Bold(Ears, EarColour, 4);
        s.Bold(Oval(0, -30, 62, 56), Fur, 7);
        s.Flat(Oval(0, -8, 30, 26), Snout);
        s.Flat(Oval(42, -18, 10, 7).Paired, Cherry.Alpha(0.3f));
        Nose(s);
        // Closed eyes, a small smile and the signs of sleep complete the face here. The return
        // keeps the open eyes and mouth from being drawn over them.
        if (asleep)
        {
            s.Line("M-35-45Q-25-35-15-45M35-45Q25-35 15-45M-11-6Q0 5 11-6", Ink.Dusk, 4);
            s.Line("M34-118H48L34-104H48M54-144H73L54-125H73", Cobalt.Dark(0.3f), 5);
            return;
        }
        s.Flat(Oval(25, -46, 7, 9).Paired, Ink.Dusk);
        s.Flat(Puffs(-27, -49, 2.6f, 23, -49, 2.6f), Ink.White);
        s.Flat(Oval(0, 1, 15, 13), Ink.Dusk);
        // The disc is cut to the outline of the mouth, so the tongue cannot stick out.
        s.Flat(Oval(0, 1, 15, 13) & Disc(0, 14, 11), Rose);
    }
}
