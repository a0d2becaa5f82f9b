namespace Tembra.Art.Children;

/// <summary>The children whom games and stories call by name, and friends of theirs.</summary>
public static class Playmates
{
    public static readonly Outfit Mia = Look(skin: 6, hair: 1, hairdo: 6) with { Shirt = 14, Pants = 2, Shoes = 2 };

    public static readonly Outfit Leo = Look(skin: 1, hair: 4, hairdo: 5) with { Shirt = 8, Pants = 3, Shoes = 3 };

    /// <summary>Six who can be told apart by their heads alone.</summary>
    public static readonly IReadOnlyList<Outfit> Friends =
    [
        Mia,
        Leo,
        Look(skin: 4, hair: 2, hairdo: 2),
        Look(skin: 0, hair: 3, hairdo: 12),
        Look(skin: 8, hair: 0, hairdo: 3),
        Look(skin: 2, hair: 1, hairdo: 9),
    ];

    private static Outfit Look(int skin, int hair, int hairdo) =>
        Wardrobe
            .HairColors[hair]
            .On(Wardrobe.Starter with { Skin = Color.Hex(Wardrobe.SkinTones[skin]), Hairdo = hairdo });
}
