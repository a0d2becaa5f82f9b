/*
 * Gives each setting two shots, one with furniture in ordinary use and one with pieces at extreme
 * sizes. On builds a fresh host with the setting and its character, then runs the layout it was
 * handed. Furnish and Stretch place pieces by hand, and all of them end in Put, which creates one
 * scene object per sprite. Coordinates are scene units, while the sizes passed to the furniture
 * are on a much larger scale.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Furnishings;
using Tembra.Art.Things;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>The furniture of every setting, in its place and in use, and at the largest and smallest sizes.</summary>
public sealed class FurnitureShots() : ShotSource("furniture")
{
    private static readonly Vector2 HostPlace = new(-6.5f, -3.9f);

    /// <summary>
    /// The suffix keeps the two names of a setting apart.
    /// </summary>
    public override IEnumerable<Shot> Shots() =>
        Setting.All.SelectMany(setting =>
            new[]
            {
                On(setting, "", () => Furnish(Furniture.Of(setting))),
                On(setting, " extremes", () => Stretch(Furniture.Of(setting))),
            }
        );

    private static Shot On(Setting setting, string suffix, Action build) =>
        new(
            setting.Name + suffix,
            () =>
            {
                using var host = new TestHost();
                host.Load(() =>
                {
                    setting.Host.Create(setting.Build()).Owner.Position = HostPlace;
                    build();
                });
                host.Run(1);
                return host.Screenshot();
            }
        );

    private static void Furnish(Furniture furniture)
    {
        Put(furniture.Board(470, 190), -2, 3.1f);
        Row(-2, 3.1f, 1.6f, 1.7f, Pictures.Cloud, Pictures.Sheep, Pictures.Frog);
        Stand(furniture.Shelf(300, hangs: true), 4.2f, 2.6f, Pictures.Apple, Pictures.Cup);
        Put(furniture.Slot(), 6.9f, 3.2f);
        Put(furniture.Tray(420, 150), -2.3f, 0.5f);
        Row(-2.3f, 0.5f, 1.2f, 1.5f, Pictures.Duck, Pictures.Spoon, Pictures.Lemon);
        Put(furniture.Basket(300, 170), 3.1f, 0.2f);
        Row(3.1f, 0.2f, 1, 1.2f, Pictures.Orange, Pictures.Turtle);
        // The basket, its fruit and then its front are put in this order so that the front can
        // cover the fruit. Put sets no sorting order, so the sequence must be kept.
        Put(furniture.DeepBasket, 6.5f, -0.1f);
        Put(Pictures.Carrot.Sprite.Fitted(1.4f, 1.4f), 6.3f, 0.2f);
        Put(Pictures.Apple.Sprite.Fitted(1.2f, 1.2f), 7, 0.1f);
        Put(furniture.DeepBasketFront, 6.5f, -0.1f);
        Stand(furniture.Table(620, 130), -1, -2.3f, Pictures.Cat, Pictures.Ball, Pictures.Banana, Pictures.Rabbit);
        Stand(furniture.Shelf(260, hangs: false, height: 120), 5.4f, -2.4f, Pictures.Cake, Pictures.Fish);
    }

    /// <summary>
    /// Pieces carry nothing here, so only their own drawing is tested, from a slot of 102 by 80 to
    /// a shelf 1040 wide.
    /// </summary>
    private static void Stretch(Furniture furniture)
    {
        Put(furniture.Board(850, 128), 0, 4);
        Put(furniture.Board(104, 104), -6, 4);
        Put(furniture.Board(216, 416), 6.4f, 2);
        Put(furniture.Shelf(1040, hangs: true), -1.4f, 2.4f);
        Put(furniture.Shelf(120, hangs: true), -7, 1.3f);
        Put(furniture.Table(660, 18), 0, 1.6f);
        Put(furniture.Table(680, 40), 0, 0.9f);
        Put(furniture.Table(820, 70), 0, -0.1f);
        Put(furniture.Table(880, 200), -1, -1.9f);
        Put(furniture.Table(170, 90), 6.7f, -1.3f);
        Put(furniture.Tray(850, 124), 0, -4);
        Put(furniture.Tray(170, 150), 6.7f, -3);
        Put(furniture.Slot(102, 80), -5, 1.2f);
        Put(furniture.Slot(260, 140), 6.4f, 0);
    }

    /// <summary>
    /// Puts the furniture's pivot near its upper edge and each thing's near its foot, both at the
    /// same height, so that the things appear to stand on the surface.
    /// </summary>
    private static void Stand(Sprite furniture, float x, float top, params Thing[] things)
    {
        Put(furniture.WithPivot(0.5f, 0.93f), x, top);
        // Spreads the things over nine tenths of the width, centred on x: four on a table sit at
        // -0.3375, -0.1125, 0.1125 and 0.3375 of its width. Without things the loop does not run,
        // so nothing is divided by zero.
        foreach (var (index, thing) in things.Index())
            Put(
                thing.Sprite.Fitted(1.2f, 1.2f).WithPivot(0.5f, 0.02f),
                x + (index - (things.Length - 1) / 2f) * furniture.Size.X * 0.9f / things.Length,
                top
            );
    }

    /// <summary>
    /// Centres the things on x at a fixed step: three at x -2 with step 1.7 land at -3.7, -2 and
    /// -0.3. Dividing by 2f keeps the half steps that even counts need.
    /// </summary>
    private static void Row(float x, float y, float size, float step, params Thing[] things)
    {
        foreach (var (index, thing) in things.Index())
            Put(thing.Sprite.Fitted(size, size), x + (index - (things.Length - 1) / 2f) * step, y);
    }

    private static void Put(Sprite picture, float x, float y) =>
        new SceneObject(picture.Name) { Position = new Vector2(x, y) }.Add(new SpriteRenderer { Sprite = picture });
}
