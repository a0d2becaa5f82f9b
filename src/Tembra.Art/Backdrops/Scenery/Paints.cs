using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>The colours that the scenery shares, so that all places look like one country.</summary>
public static class Paints
{
    public static readonly Ink Grass = 0x8ED957;
    public static readonly Ink Leaves = 0x47BC5B;
    public static readonly Ink Evergreen = 0x23A06B;
    public static readonly Ink Bark = 0xA96B41;
    public static readonly Ink Timber = 0xE5A865;
    public static readonly Ink Sand = 0xFFE3A1;
    public static readonly Ink Water = 0x3CC4E8;
    public static readonly Ink Stone = 0xAEB4CE;
    public static readonly Ink Steel = 0x5D6B9E;
    public static readonly Ink Linen = 0xFFF7E6;
    public static readonly Ink Cherry = 0xF4574F;
    public static readonly Ink Tangerine = 0xFF9A3D;
    public static readonly Ink Lemon = 0xFFD84A;
    public static readonly Ink Mint = 0x3FD3B0;
    public static readonly Ink Cobalt = 0x4A95F2;
    public static readonly Ink Lilac = 0xAE84F5;
    public static readonly Ink Rose = 0xFF83B3;

    private static readonly Ink[] Brights = [Cherry, Lemon, Mint, Cobalt, Rose, Tangerine, Lilac];

    /// <summary>The whole stage.</summary>
    public static Form Page => Box(0, 0, 1280, 800);

    /// <summary>One of the cheerful colours; neighbouring numbers give different ones.</summary>
    public static Ink Bright(int number) => Brights[Math.Abs(number) % Brights.Length];
}
