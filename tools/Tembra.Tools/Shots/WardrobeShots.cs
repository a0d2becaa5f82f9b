/*
 * Pictures each entry of the wardrobe's hair list on a dressed child, then each colored hair style
 * again under two hats. Dressed and Hatted build the outfits from an entry's place in its list,
 * and Pair sets front and side views next to each other.
 */
using Tembra.Art.Children;
using Tembra.Art.Children.Clothes;
using Tembra.Art.Things;

namespace Tembra.Tools.Shots;

/// <summary>Children who between them wear the whole wardrobe, each from the front and from the side.</summary>
public sealed class WardrobeShots() : ShotSource("wardrobe")
{
    /// <summary>
    /// Both are indexes for WithHat, which takes the same numbers as Hairdo.Index.
    /// </summary>
    private const int ExplorerHat = 8;
    private const int PirateHat = 17;

    private static readonly Hairdo[] Hairdos = [.. Wardrobe.Hair.Where(hair => hair.HasColors)];

    public override IEnumerable<Shot> Shots() => Wardrobe.Hair.Select(Dressed).Concat(Hairdos.Select(Hatted));

    /// <summary>
    /// An entry without colors is worn as a hat over a style borrowed from Hairdos. Places 0 to 6
    /// go without glasses, which also keeps n - 7 from going negative; place 7 gets the first pair.
    /// </summary>
    private static Shot Dressed(Hairdo hair, int n)
    {
        var outfit = Nth(Wardrobe.HairColors, n)
            .On(
                Wardrobe.Starter with
                {
                    Skin = Color.Hex(Nth(Wardrobe.SkinTones, n * 3 + 2)),
                    Hairdo = (hair.HasColors ? hair : Nth(Hairdos, n)).Index,
                    Glasses = n < 7 || hair.BlocksGlasses ? 0 : Nth(Wardrobe.Glasses, n - 7).Index,
                    Shirt = Nth(Wardrobe.Shirts, n).Index,
                    Pants = Nth(Wardrobe.Pants, n).Index,
                    Shoes = Nth(Wardrobe.Shoes, n).Index,
                }
            );
        if (!hair.HasColors)
            outfit = outfit.WithHat(hair.Index);
        return Pair(hair.Name, ChildPortrait.Whole(outfit), ChildPortrait.Whole(outfit, ChildView.Side));
    }

    /// <summary>A hair style under the two hats of the welcome game.</summary>
    private static Shot Hatted(Hairdo hair, int n)
    {
        var outfit = Nth(Wardrobe.HairColors, n + 3).On(Wardrobe.Starter with { Hairdo = hair.Index });
        return Pair(
            $"{hair.Name} under a hat",
            ChildPortrait.Whole(outfit.WithHat(ExplorerHat)),
            ChildPortrait.Whole(outfit.WithHat(PirateHat), ChildView.Side)
        );
    }

    private static Shot Pair(string name, Sprite left, Sprite right)
    {
        var pair = Groups.Line(left, right);
        return new(name.Replace(' ', '-'), () => pair.ToImage((int)pair.PixelSize.X, (int)pair.PixelSize.Y));
    }

    /// <summary>
    /// Wraps round, so short lists repeat: with 5 entries, n = 7 gives the one at index 2. An empty
    /// list throws.
    /// </summary>
    private static T Nth<T>(IReadOnlyList<T> list, int n) => list[n % list.Count];
}
