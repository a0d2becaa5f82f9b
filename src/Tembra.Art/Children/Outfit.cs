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
    /// <summary>Brows match the hair; under a hat, which is not tinted, they match the hair that shows.</summary>
    public Color Brows => Hair == Color.White ? Highlights : Hair;
}
