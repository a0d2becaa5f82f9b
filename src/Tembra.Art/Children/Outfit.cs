namespace Tembra.Art.Children;

/// <summary>All that makes one child's picture: three colours, and the index of a style of each kind.</summary>
public sealed record Outfit(
    Color Skin,
    Color Hair,
    Color Highlights,
    int Hairdo,
    int Glasses,
    int Shirt,
    int Pants,
    int Shoes
)
{
    /// <summary>The child's own hair, while a hat takes the place of a hair style.</summary>
    public Hairstyle? UnderHat { get; init; }

    /// <summary>Brows match the hair; under a hat, which is not tinted, they match the hair that shows.</summary>
    public Color Brows => Hair == Color.White ? Below?.Color ?? Highlights : Hair;

    /// <summary>The child's own hair, with or without a hat on it.</summary>
    public Hairstyle OwnHair => Below ?? new Hairstyle(Hairdo, Hair);

    /// <summary>The hair that shows below a hat, of which no more may be known than that it is dark.</summary>
    internal Hairstyle? Below =>
        Wardrobe.IsHat(Hairdo) ? UnderHat ?? new Hairstyle(Wardrobe.Starter.Hairdo, Highlights) : null;

    /// <summary>The same child with a hat on.</summary>
    public Outfit WithHat(int hat) => Wardrobe.UnderHat.On(this) with { Hairdo = hat, UnderHat = OwnHair };
}

/// <summary>The index of a hair style, and its colour.</summary>
public sealed record Hairstyle(int Hairdo, Color Color);
