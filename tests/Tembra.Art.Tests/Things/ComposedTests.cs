/*
 * Checks sprites that are put together from others: groups, clocks, cards, holders and effects.
 * The drawn ones are rendered through Pixels and judged by colour, area or contrast, so the tests
 * depend on what is seen and not on how a sprite is built. Cards and groups are also compared as
 * objects, because equal requests have to share one sprite. Only the effects need a running host.
 */
using Tembra.Art.Effects;
using Tembra.Art.Things;
using Tembra.Headless;

namespace Tembra.Art.Tests.Things;

public sealed class ComposedTests
{
    /// <summary>
    /// Fills its whole square with one flat colour. Patches matches that colour exactly and joins
    /// what touches, so a group is counted rightly only if it leaves gaps between its tiles.
    /// </summary>
    private static readonly Sprite Tile = Sprite.Painted(
        "tile",
        40,
        40,
        canvas => canvas.DrawRect(0, 0, 40, 40, new() { Color = Palette.Green })
    );

    [Fact]
    public void Groups_show_exactly_as_many_as_they_were_asked_for()
    {
        // Zero is included, where a group must show no tile at all, and the last count is 20.
        foreach (var count in Enumerable.Range(0, 21))
        {
            Sprite[] groups =
            [
                Groups.Of(Tile, count),
                Groups.Of(Tile, count, roomFor: 20),
                Groups.Rows(Tile, count),
                Groups.TenFrame(count, Tile),
            ];
            Assert.All(groups, group => Assert.Equal(count, Pixels.Patches(group, Palette.Green)));
        }
        Assert.All(
            Enumerable.Range(0, 10),
            dots => Assert.Equal(dots, Pixels.Patches(Groups.Dice(dots), Palette.Text))
        );
    }

    /// <summary>
    /// With the same room, nine tiles must cover 9 / 2 = 4.5 times the area of two. If the two were
    /// drawn bigger to fill the space, the ratio would fall.
    /// </summary>
    [Fact]
    public void Things_in_groups_that_are_compared_are_equally_big() =>
        Assert.Equal(
            Pixels.Coverage(Groups.Of(Tile, 9, roomFor: 9)),
            4.5 * Pixels.Coverage(Groups.Of(Tile, 2, roomFor: 9)),
            0.01
        );

    /// <summary>
    /// The hour hand moves 30 degrees an hour and half a degree a minute, so 7:30 is 210 + 15 =
    /// 225. The minute hand moves 6 degrees a minute, so 45 is 270.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 90, 0)]
    [InlineData(7, 30, 225, 180)]
    [InlineData(12, 45, 22.5f, 270)]
    public void A_clocks_hands_point_to_its_time(int hour, int minute, float hourDegrees, float minuteDegrees)
    {
        using var clock = Pixels.Of(Clocks.Analog(hour, minute));
        // Degrees run clockwise from the top, hence the sine for x, and the cosine is subtracted
        // because pixel rows count downwards.
        SkiaSharp.SKColor At(float degrees, float reach)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return clock.GetPixel((int)(clock.Width / 2 + reach * sin), (int)(clock.Height / 2 - reach * cos));
        }

        Assert.True(At(hourDegrees, 36) is { Red: > 180, Blue: < 100 }, "The red hour hand is elsewhere.");
        Assert.True(At(minuteDegrees, 55) is { Red: < 100, Blue: > 150 }, "The blue minute hand is elsewhere.");
    }

    [Fact]
    public void The_same_request_gives_the_same_sprite_and_another_request_another()
    {
        // The inner group is asked for twice as well, so the card is shared only if equal groups
        // are recognised too.
        Assert.Same(Cards.Picture(Groups.Of(Pictures.Fish, 3)), Cards.Picture(Groups.Of(Pictures.Fish, 3)));
        Assert.Distinct([
            Cards.Letter('a'),
            Cards.Letter('A'),
            Cards.Letter('a', Hue.Red),
            Cards.Word("cat"),
            Cards.Picture(Pictures.Cat),
        ]);
        // Both tiles come from one painting and differ only in size, so the size has to count when
        // requests are told apart.
        Assert.NotEqual(Groups.Line(Tile, Tile).PixelSize, Groups.Line(Tile, Tile.Fitted(2, 2)).PixelSize);
        Assert.NotEqual(Tile.Scaled(2).PixelSize, Tile.Fitted(2, 2).Scaled(2).PixelSize);
    }

    [Fact]
    public void Text_stands_out_from_every_holder_in_every_hue()
    {
        Func<Hue, Holder>[] tinted =
        [
            Holders.Balloon,
            Holders.Flag,
            Holders.Fish,
            Holders.Planet,
            Holders.Gem,
            Holders.Shirt,
        ];
        foreach (var holder in Holders.All.Concat(tinted.SelectMany(make => Hue.All.Select(make))))
        {
            using var bitmap = Pixels.Of(holder);
            // FaceCenter is in units from the middle with y upwards. Flipping y and multiplying by
            // the pixels per unit turns it into an offset in the bitmap.
            var middle = holder.Sprite.PixelSize / 2 + holder.FaceCenter * new Vector2(1, -1) * Screen.PixelsPerUnit;
            var contrast = Pixels.Contrast(bitmap.GetPixel((int)middle.X, (int)middle.Y), Palette.Text);
            // 4.5 to 1 is the usual accessibility minimum for normal text.
            Assert.True(contrast >= 4.5, $"{holder.Sprite}: {contrast:F1}");
        }
    }

    [Fact]
    public void An_effect_played_at_a_point_clears_itself_away_and_a_hidden_one_plays_when_shown()
    {
        using var host = new TestHost();
        ParticleEmitter poof = null!;
        host.Load(() =>
        {
            poof = Fx.Poof.CreateHidden();
            foreach (var effect in Fx.Rewards.Append(Fx.Twinkle))
                effect.PlayAt(Vector2.One);
        });
        host.Run(0.3);
        Assert.All(World.FindAll<ParticleEmitter>(), emitter => Assert.True(emitter.Count > 0));

        // Long enough for the effects that were played to end and remove themselves, so that the
        // hidden one is the only emitter found afterwards.
        host.Run(3);
        poof.Owner.Active = true;

        Assert.Same(poof, Assert.Single(World.FindAll<ParticleEmitter>()));
        // No frame has run since it was shown, so its particles must be there at once.
        Assert.True(poof.Count > 0);
    }
}
