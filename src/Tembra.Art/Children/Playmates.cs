namespace Tembra.Art.Children;

/// <summary>The children whom games and stories call by name.</summary>
public static class Playmates
{
    public static readonly Outfit Mia = Look(skin: 6, hair: 1) with { Hairdo = 6, Shirt = 14, Pants = 2, Shoes = 2 };

    public static readonly Outfit Leo = Look(skin: 1, hair: 4) with { Hairdo = 5, Shirt = 8, Pants = 3, Shoes = 3 };

    private static Outfit Look(int skin, int hair) =>
        Wardrobe.HairColors[hair].On(Wardrobe.Starter with { Skin = Color.Hex(Wardrobe.SkinTones[skin]) });
}
