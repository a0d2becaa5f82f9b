/*
 * Checks the furniture pictures that each setting supplies, mostly pixel by pixel. Of finds the
 * furniture of a named setting, and Pixels turns a piece into a bitmap to be read. The checks
 * concern what is put on a piece: a floor without holes, a face calm and light enough for text,
 * and a shelf that has something to hold it.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Furnishings;
using Tembra.Art.Tests.Things;

namespace Tembra.Art.Tests.Furnishings;

public sealed class FurnitureTests
{
    public static TheoryData<string> Settings => [.. Setting.All.Select(setting => setting.Name)];

    [Fact]
    public void No_two_settings_take_each_others_pictures() =>
        Assert.Distinct(Setting.All.Select(setting => Furniture.Of(setting).Table(300).Name));

    [Theory, MemberData(nameof(Settings))]
    public void Things_find_a_floor_wherever_they_are_put_on_it(string setting)
    {
        var furniture = Of(setting);
        Sprite[] pieces =
        [
            .. new[] { (660, 18), (680, 40), (820, 70), (170, 90), (440, 220) }.Select(size =>
                furniture.Table(size.Item1, size.Item2)
            ),
            furniture.Shelf(1040, hangs: true),
            furniture.Shelf(120, hangs: false),
            furniture.Shelf(400, hangs: false, height: 300),
        ];

        foreach (var piece in pieces)
        {
            using var pixels = Pixels.Of(piece);
            // The row tested lies 7 percent down, held between 5 and 15: a height of 100 gives row
            // 7, a height of 300 would give 21 and is cut to 15.
            var level = Math.Clamp((int)(0.07f * pixels.Height), 5, 15);
            for (var x = 16; x < pixels.Width - 16; x++)
                Assert.True(pixels.GetPixel(x, level).Alpha == 255, $"{piece} has a hole at {x}.");
        }
    }

    /// <summary>
    /// Inside the rim each pixel must equal the sampled face exactly, so one contrast check speaks
    /// for the whole area.
    /// </summary>
    [Theory, MemberData(nameof(Settings))]
    public void What_lies_on_a_face_is_easy_to_see(string setting)
    {
        const int Rim = 36;
        var furniture = Of(setting);

        foreach (var piece in new[] { furniture.Board(850, 128), furniture.Tray(170, 150) })
        {
            using var pixels = Pixels.Of(piece);
            var face = pixels.GetPixel(pixels.Width / 2, 60);
            Assert.True(Pixels.Contrast(face, Palette.Text) > 10, $"{piece} is too dark.");
            for (var y = Rim; y < 116 - Rim; y++)
            for (var x = Rim; x < pixels.Width - Rim; x++)
                Assert.True(pixels.GetPixel(x, y) == face, $"{piece} is not calm at {x}, {y}.");
        }
    }

    /// <summary>
    /// Unlike a board, a basket may have a pattern, so the contrast is checked at each pixel
    /// instead of once.
    /// </summary>
    [Theory, MemberData(nameof(Settings))]
    public void The_bottom_of_a_basket_shows_only_faintly(string setting)
    {
        const int Rim = 50;
        var basket = Of(setting).Basket(400, 300);
        using var pixels = Pixels.Of(basket);
        for (var y = Rim; y < 300 - Rim; y++)
        for (var x = Rim; x < pixels.Width - Rim; x++)
            Assert.True(
                Pixels.Contrast(pixels.GetPixel(x, y), Palette.Text) > 10,
                $"{basket} is too dark at {x}, {y}."
            );
    }

    [Fact]
    public void A_high_shelf_hangs_on_a_wall_or_stands_on_the_ground()
    {
        const float Top = 1.5f;
        // Shelf bounds are relative to its own origin, so adding Top gives the height of the lower
        // edge on the stage.
        float Bottom(Setting setting) => Top + setting.Shelf(400, Top).Bounds.Min.Y;

        Assert.True(Bottom(Setting.Kitchen) > 0, "There is a wall to hang on.");
        Assert.True(Bottom(Setting.Meadow) < Setting.Meadow.Place.Ground.Max.Y, "It hangs in the air.");
        // Clearing the landmarks must not change what the shelf stands on.
        Assert.Equal(Bottom(Setting.Meadow), Bottom(Setting.Meadow.Cleared));
    }

    private static Furniture Of(string setting) => Furniture.Of(Setting.All.Single(known => known.Name == setting));
}
