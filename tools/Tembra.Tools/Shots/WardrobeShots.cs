using Tembra.Art.Children;
using Tembra.Art.Things;

namespace Tembra.Tools.Shots;

/// <summary>Children who between them wear the whole wardrobe, each from the front and from the side.</summary>
public sealed class WardrobeShots() : ShotSource("wardrobe")
{
    public override IEnumerable<Shot> Shots() =>
        Wardrobe.Hair.Select(
            (hair, n) =>
            {
                var outfit = Nth(Wardrobe.HairColors, n)
                    .On(
                        Wardrobe.Starter with
                        {
                            Skin = Color.Hex(Nth(Wardrobe.SkinTones, n * 3 + 2)),
                            Hairdo = (hair.HasColors ? hair : Nth(Wardrobe.Hair, n * 4)).Index,
                            Glasses = n < 7 || hair.BlocksGlasses ? 0 : Nth(Wardrobe.Glasses, n - 7).Index,
                            Shirt = Nth(Wardrobe.Shirts, n).Index,
                            Pants = Nth(Wardrobe.Pants, n).Index,
                            Shoes = Nth(Wardrobe.Shoes, n).Index,
                        }
                    );
                if (!hair.HasColors)
                    outfit = outfit.WithHat(hair.Index);
                var pair = Groups.Line(ChildPortrait.Whole(outfit), ChildPortrait.Whole(outfit, ChildView.Side));
                return new Shot(
                    hair.Name.Replace(' ', '-'),
                    () => pair.ToImage((int)pair.PixelSize.X, (int)pair.PixelSize.Y)
                );
            }
        );

    private static T Nth<T>(IReadOnlyList<T> list, int n) => list[n % list.Count];
}
