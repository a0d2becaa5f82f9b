using Tembra.Art.Children.Clothes;

namespace Tembra.Art.Children;

/// <summary>Everything that a child's avatar can be and wear.</summary>
public static class Wardrobe
{
    /// <summary>The hair colour of a head that wears a hat: the hat untinted, and dark hair showing under it.</summary>
    public static readonly HairColor UnderHat = new("Under a hat", "#ffffff", "#240D01");

    /// <summary>From light to dark, as HTML colour texts.</summary>
    public static readonly IReadOnlyList<string> SkinTones =
    [
        "#FFE6D5",
        "#FDD3B5",
        "#F7CD9F",
        "#EDB88A",
        "#DDA270",
        "#C98A58",
        "#B8794B",
        "#A0643C",
        "#8A5333",
        "#73442D",
    ];

    public static readonly IReadOnlyList<HairColor> HairColors =
    [
        new("Dark brown", "#56331F", "#8A5A3A"),
        new("Black", "#2C2430", "#5D5268"),
        new("Light brown", "#9A6235", "#CB935C"),
        new("Blond", "#F5C95C", "#FFEDB0"),
        new("Red", "#D9622B", "#F99E5C"),
        new("Purple", "#9C5CE0", "#D0A8FA"),
    ];

    public static readonly IReadOnlyList<Hairdo> Hair = [.. Hairdos.All, .. Hats.All];

    public static readonly IReadOnlyList<Eyewear> Glasses = Eyewear.All;

    public static readonly IReadOnlyList<Top> Shirts = Tops.All;

    public static readonly IReadOnlyList<Bottoms> Pants = Bottoms.All;

    public static readonly IReadOnlyList<Footwear> Shoes = Footwear.All;

    /// <summary>Whether a hair style is something worn on the head, which has no colours to choose from.</summary>
    public static bool IsHat(int hairdo) => Hats.All.Any(hat => hat.Index == hairdo);

    /// <summary>What a new child starts from.</summary>
    public static readonly Outfit Starter = new(
        Color.Hex(SkinTones[4]),
        Color.Hex(HairColors[0].Main),
        Color.Hex(HairColors[0].Highlight),
        Hairdo: 1,
        Glasses: 0,
        Shirt: 1,
        Pants: 1,
        Shoes: 1
    );
}

/// <summary>A hair colour and the lighter one of its highlights, as HTML colour texts.</summary>
public sealed record HairColor(string Name, string Main, string Highlight)
{
    public Outfit On(Outfit outfit) => outfit with { Hair = Color.Hex(Main), Highlights = Color.Hex(Highlight) };
}
