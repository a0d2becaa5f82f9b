using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Pictures that more than one check-up uses.</summary>
public static class CheckUpArt
{
    /// <summary>The rest of a thing that is seen only while one of its clips plays.</summary>
    public static readonly AnimationClip Unseen = new AnimationClip("unseen", 1, ClipEnd.Loop).Fade("", (0, 0));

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
                s.Flat(Box(3, -48, 9, 7, 2).Paired, Ink.White);
            }
        );
}
