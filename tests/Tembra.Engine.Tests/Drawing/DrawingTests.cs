/*
 * Checks drawing by building a small scene, taking a screenshot and looking at single pixels. Show
 * puts a sprite in the middle of the stage, and of two equal ones the later lies in front. PixelAt
 * draws the stage anew for each question. In its pictures (640, 400) is the middle and 80 pixels
 * are one unit, with y downwards in pixels and upwards in units. Other tests examine sprites,
 * outlines, particles and paths directly, with numbers that follow from the same scale.
 */
using SkiaSharp;

namespace Tembra.Engine.Tests.Drawing;

public sealed class DrawingTests : EngineTest
{
    private static readonly Color Red = new(1, 0, 0);
    private static readonly Color Blue = new(0, 0, 1);

    [Fact]
    public void A_group_sorts_as_one_thing_whatever_its_members_say_unless_they_celebrate()
    {
        var group = new SceneObject("group").Add(new SortingGroup());
        var member = Show(Square(Red), group.Owner);
        // The member's own layer must not lift it out of its group, so the blue square that was
        // added later still covers it.
        member.SortingLayer = SortingLayer.Overlay;
        Show(Square(Blue));
        Assert.Equal(SKColors.Blue, PixelAt(640, 400));

        group.Order = 1;
        Assert.Equal(SKColors.Red, PixelAt(640, 400));

        member.SortingLayer = SortingLayer.Celebration;
        // In this layer the member no longer shares the group's order, and blue is in front again.
        Assert.Equal(SKColors.Blue, PixelAt(640, 400));
    }

    [Fact]
    public void What_goes_softly_has_gone_at_once_but_is_seen_to_fade()
    {
        var card = Show(Square(Red)).Owner;
        card.GoSoftly(seconds: 0.2);
        Assert.False(card.Active);

        Host.Run(0.1);
        // Red over white leaves about half of the green channel halfway through the fade.
        Assert.InRange(PixelAt(640, 400).Green, 60, 200);
        Host.Run(0.2);
        Assert.Equal(SKColors.White, PixelAt(640, 400));
    }

    /// <summary>
    /// Run with and without a sorting group, because what fades has to keep its place in both
    /// cases.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_fades_stays_behind_all_that_lay_in_front_of_it(bool isGrouped)
    {
        var tray = new SceneObject("tray");
        if (isGrouped)
            tray.Add(new SortingGroup { Order = 5 });
        var card = Show(Square(Red), tray).Owner;
        var picture = Show(Square(Blue), tray).Owner;
        card.GoSoftly(seconds: 0.2);
        // The red card is halfway through its fade and must stay hidden behind the blue picture.
        Host.Run(0.1);
        Assert.Equal(SKColors.Blue, PixelAt(640, 400));

        tray.GoSoftly(seconds: 0.2);
        Host.Run(0.1);
        Assert.InRange(PixelAt(640, 400).Blue, 200, 255);
        // Destroyed during the fade, the picture must still be seen to go: half faded blue over
        // white has a red channel of about 128, while an empty stage would have 255.
        picture.Destroy();
        Assert.InRange(PixelAt(640, 400).Red, 60, 200);
    }

    [Fact]
    public void Tint_opacity_and_mask_all_apply()
    {
        var window = new SceneObject("window") { Opacity = 0.6f };
        window.Add(new Mask { Area = new Bounds(new(0, 0), new(1, 1)) });
        Show(Square(Color.White), window).Color = Red;

        // White tinted red, at 0.6 over white, leaves 255 * 0.4 = 102 in green and blue.
        Assert.Equal(new SKColor(255, 102, 102), PixelAt(660, 380));
        // This point is inside the square but below the mask, which covers only the unit up and
        // right of the middle.
        Assert.Equal(SKColors.White, PixelAt(660, 420));
    }

    [Fact]
    public void A_wide_window_is_letterboxed_and_edges_stay_sharp()
    {
        Show(Sprite.Painted("half", 80, 80, canvas => canvas.DrawRect(0, 0, 40, 80, new SKPaint { Color = Red })));
        using var pixels = SKBitmap.FromImage(Host.Screenshot(3000, 1600));

        // The stage is 8 to 5, so at a height of 1600 it is 2560 wide and leaves 220 black pixels
        // on either side.
        Assert.Equal(SKColors.Black, pixels.GetPixel(200, 800));
        Assert.Equal((SKColors.Red, SKColors.White), (pixels.GetPixel(1499, 800), pixels.GetPixel(1500, 800)));
    }

    /// <summary>
    /// The stage is cut to whole pixels: at a height of 768 it would be 1228.8 wide, so it takes
    /// 1228 and leaves 1366 - 1228 = 138 black.
    /// </summary>
    [Theory]
    [InlineData(1130, 706, 0)]
    [InlineData(1366, 768, 138)]
    [InlineData(800, 501, 0)]
    public void Every_pixel_of_a_window_is_wholly_stage_or_wholly_black(int width, int height, int black)
    {
        // Big enough to cover the whole stage, so any colour but red and black would be a blended
        // edge.
        Show(Square(Red)).Owner.Scale = new(40);
        using var picture = Host.Screenshot(width, height);
        using var pixels = SKBitmap.FromImage(picture);

        var row = Enumerable.Range(0, width).Select(x => pixels.GetPixel(x, height / 2)).ToList();
        var column = Enumerable.Range(0, height).Select(y => pixels.GetPixel(width / 2, y)).ToList();
        Assert.Equal(black, row.Count(color => color == SKColors.Black));
        Assert.All(row.Concat(column), color => Assert.True(color == SKColors.Black || color == SKColors.Red));
    }

    [Fact]
    public void A_still_stage_is_not_drawn_again()
    {
        var card = Show(Square(Red));
        Host.Screenshot().Dispose();
        // Sets the value it already has, which must not count as a change.
        card.Owner.Position = Vector2.Zero;
        Host.Step(3);
        Assert.False(Host.Loop.NeedsDrawing);

        card.Alpha = 0.5f;
        Assert.True(Host.Loop.NeedsDrawing);
    }

    [Fact]
    public void A_picture_stands_on_its_lowest_paint_and_needs_no_shadow_where_it_has_one()
    {
        var lamp = Sprite.Painted("lamp", 160, 160, canvas => PaintLamp(canvas, shade: 0));
        var shaded = Sprite.Painted("shaded lamp", 160, 160, canvas => PaintLamp(canvas, shade: 0.14f));

        // The lamp's paint spans 40 to 120 across and 40 to 140 down. From the middle at 80, with
        // 80 pixels to a unit, that is -0.5 to 0.5 and 0.5 to -0.75.
        Assert.Equal(new Bounds(new(-0.5f, -0.75f), new(0.5f, 0.5f)), lamp.PaintedBounds);
        // The foot is the width of the lowest paint, the post from 60 to 100, and not that of the
        // shade above it.
        Assert.Equal((-0.25f, 0.25f), (lamp.Foot?.Min.X, lamp.Foot?.Max.X));
        // The faint oval of the second lamp reaches lower and wider, yet it leaves the bounds as
        // they were.
        Assert.Equal((0, lamp.PaintedBounds), (lamp.OnItsFeet().PaintedBounds.Min.Y, shaded.PaintedBounds));
        Assert.Null(shaded.Foot);

        static void PaintLamp(SKCanvas canvas, float shade)
        {
            canvas.DrawOval(80, 140, 60, 12, new SKPaint { Color = Color.Black.WithAlpha(shade) });
            canvas.DrawRect(40, 40, 80, 50, new SKPaint { Color = Red });
            canvas.DrawRect(60, 90, 40, 50, new SKPaint { Color = Red });
        }
    }

    /// <summary>
    /// The gap between the legs is 100 pixels in the first case and 40 in the second, which is too
    /// narrow to count as legs.
    /// </summary>
    [Theory]
    [InlineData(10, 130, 2)]
    [InlineData(40, 100, 0)]
    public void What_is_wide_has_legs_if_they_are_far_apart(int left, int right, int legs)
    {
        var board = Sprite.Painted(
            "board",
            160,
            160,
            canvas =>
            {
                using var paint = new SKPaint { Color = Red };
                canvas.DrawRect(10, 10, 140, 110, paint);
                canvas.DrawRect(left, 120, 20, 40, paint);
                canvas.DrawRect(right, 120, 20, 40, paint);
            }
        );

        Assert.Equal(legs, board.Legs.Count());
        Assert.All(board.Legs, leg => Assert.Equal(0.25f, leg.Width, 0.03f));
    }

    [Fact]
    public void An_outline_runs_round_what_is_solid_and_neither_round_glow_nor_under_glass()
    {
        var contour = new Contour(4, _ => Blue);
        var picture = Sprite.Painted(
            "outlined",
            300,
            100,
            canvas =>
            {
                // Disposed when the painting ends, after the squares, so they are all drawn within
                // the contour.
                using var _ = contour.Begin(canvas, new Vector2(300, 100));
                // Three squares from x = 20, 120 and 220 with opacities of 1, 0.55 and 0.1.
                for (var (x, alpha) = (20, 1f); x < 300; x += 100, alpha -= 0.45f)
                    canvas.DrawRect(x, 20, 60, 60, new SKPaint { Color = Red.WithAlpha(alpha) });
            }
        );
        using var pixels = SKBitmap.FromImage(picture.ToImage(300, 100));
        byte BlueAt(int x) => pixels.GetPixel(x, 50).Blue;

        // The solid and the half transparent square have blue at their edge and none inside, so no
        // outline shines through. The faintest one has no blue beside it.
        Assert.Equal((255, 0, 255, 0, 0), (BlueAt(20), BlueAt(50), BlueAt(118), BlueAt(150), BlueAt(213)));
    }

    [Fact]
    public void What_would_fall_over_lies_unless_it_was_told()
    {
        // Draws a line from the given foot to the top middle: 80 stands upright and 10 leans far
        // over.
        static Sprite Stick(float foot) =>
            Sprite.Painted(
                "stick",
                160,
                160,
                canvas => canvas.DrawLine(foot, 150, 80, 10, new SKPaint { Color = Red, StrokeWidth = 12 })
            );

        // Only Resting judges the balance. The leaning stick that was not asked still stands.
        Assert.Equal(
            (Posture.Lies, Posture.Stands, Posture.Stands),
            (Stick(10).Resting(null).Posture, Stick(80).Resting(null).Posture, Stick(10).Posture)
        );
    }

    [Fact]
    public void An_outline_has_room_and_breaks_up_at_no_size()
    {
        var contour = new Contour(1.7f, _ => Blue);
        var ball = Sprite.Painted(
            "ball",
            128,
            128,
            canvas =>
            {
                using var _ = contour.Begin(canvas, new Vector2(128));
                // The circle touches all four sides, so an outline fits only if room is made for
                // it.
                canvas.DrawCircle(64, 64, 64, new SKPaint { Color = Red, IsAntialias = true });
            }
        );

        // At 32 pixels the outline shrinks to 1.7 / 4, less than half a pixel, and must still be
        // seen all the way round.
        foreach (var side in new[] { 128, 48, 32 })
        {
            using var pixels = SKBitmap.FromImage(ball.ToImage(side, side));
            // The bluest pixel on each of 72 spokes, five degrees apart, and then the weakest of
            // these: one gap in the outline is enough to fail.
            var faintest = Enumerable.Range(0, 72).Min(spoke => BluestOn(pixels, float.Tau * spoke / 72));
            Assert.True(faintest > 100, $"{faintest} at {side} px");
        }
        using var whole = SKBitmap.FromImage(ball.ToImage(128, 128));
        Assert.True(whole.GetPixel(64, 0).Alpha < 100);

        static byte BluestOn(SKBitmap pixels, float angle)
        {
            var ((sin, cos), middle) = (MathF.SinCos(angle), pixels.Width / 2f);
            // Goes outwards in quarter pixels and ends just short of half the width, so no index
            // leaves the picture.
            return Enumerable
                .Range(0, 2 * pixels.Width)
                .Select(step => step / 4f)
                .Max(r => pixels.GetPixel((int)(middle + r * cos), (int)(middle + r * sin)).Blue);
        }
    }

    [Fact]
    public void A_missing_or_damaged_picture_is_logged_once_by_name_and_the_rest_is_drawn()
    {
        Host.ExpectError("The picture");
        Show(Square(Red));
        Show(Sprite.Svg("pictures/nothing-here.svg", 100));
        Show(Sprite.SvgText("torn", "<svg viewBox=\"0 0 9 9\"><circ"));

        // Two screenshots are taken, so a broken picture that was reported at each drawing would
        // give more than two errors.
        Assert.Equal((SKColors.Red, SKColors.Red), (PixelAt(640, 400), PixelAt(641, 400)));
        Assert.Collection(
            Host.Logged.Errors,
            error => Assert.Contains("nothing-here", error),
            error => Assert.Contains("torn", error)
        );
    }

    [Fact]
    public void A_target_is_shown_as_it_is_painted_and_survives_encoding()
    {
        using var target = new RenderTarget(80, 80);
        Show(target.Sprite);
        target.Clear(Red);
        Assert.Equal(SKColors.Red, PixelAt(640, 400));
        // Painted again after it was shown, so the capture proves that the sprite follows its
        // target.
        target.Clear(Blue);

        var png = ImageCodec.ToPng(RenderTarget.Capture(Bounds.Around(Vector2.Zero, new(2)), 20, 20));
        using var decoded = SKBitmap.FromImage(ImageCodec.Decode(png));
        // The capture reaches beyond the square, and its corner is transparent: no background is
        // included.
        Assert.Equal((SKColors.Blue, (byte)0), (decoded.GetPixel(10, 10), decoded.GetPixel(1, 1).Alpha));
        // Half a file gives null and no exception.
        Assert.Null(ImageCodec.Decode(png[..(png.Length / 2)]));
    }

    [Fact]
    public void A_burst_of_particles_dies_out_and_a_trail_follows_its_object()
    {
        var comet = new SceneObject("comet");
        var sparks = comet.Add(
            new ParticleEmitter
            {
                Sprites = [Square(Blue)],
                Burst = 12,
                Duration = 0.1f,
                Lifetime = (0.2f, 0.3f),
            }
        );
        comet.Add(new TrailRenderer { Color = Red, Lifetime = 5 });
        // The burst is there as soon as the emitter is added, before any frame.
        Assert.Equal(12, sparks.Count);

        comet.MoveTo(new(4, 0), 0.5);
        Host.Run(0.5);

        // Emitting for 0.1 and living for 0.3 at most, the last spark is gone after 0.4.
        Assert.False(sparks.IsPlaying);
        // Two units along the way, where the comet has passed: the trail lives long enough to be
        // seen there.
        Assert.Equal(SKColors.Red, PixelAt(800, 400));
    }

    [Fact]
    public void A_puff_is_thrown_out_and_slows_down()
    {
        new SceneObject("puff").Add(
            new ParticleEmitter
            {
                Sprites = [Square(Blue)],
                Burst = 1,
                Spread = 0,
                Direction = 0,
                Speed = (8, 8),
                Drag = 4,
                Lifetime = (5, 5),
            }
        );

        // With drag the speed dies away and the way approaches speed / drag = 8 / 4 = 2 units,
        // which is 160 pixels right of the middle.
        Host.Run(2);
        Assert.Equal(SKColors.Blue, PixelAt(800, 400));
    }

    [Fact]
    public void Rain_ends_at_the_roof_above_what_is_sheltered()
    {
        var rain = new SceneObject("rain").Add(
            new ParticleEmitter
            {
                Sprites = [Square(Blue)],
                Burst = 12,
                Duration = 0.1f,
                Area = new(4, 0),
                Direction = -90,
                Spread = 0,
                Speed = (2, 2),
                Lifetime = (5, 5),
                IsSheltered = drop => drop.Y < -1,
            }
        );

        // At 2 units a second the drops have fallen 0.8 and are still above the roof at -1. After
        // 0.7 seconds they are at -1.4 and gone, long before their lifetime ends.
        Host.Run(0.4);
        Assert.Equal(12, rain.Count);
        Host.Run(0.3);
        Assert.Equal(0, rain.Count);
    }

    [Fact]
    public void A_path_is_travelled_at_even_speed_and_stops_or_wraps_at_its_end()
    {
        // A straight line of length 10 whose control points crowd at its start. Halfway through
        // the curve's own parameter y is only about 1.36, so reaching 5 at distance 5 shows that
        // true length is used.
        var path = new BezierPath(new(0, 0), new(0, 0.1f), new(0, 0.2f), new(0, 10));

        Assert.Equal(5, path.PointAt(5).Y, 0.01);
        // Beyond the end the path stops at 10, while a loop goes on from the start, 12 - 10 = 2.
        Assert.Equal(10, path.PointAt(12).Y, 0.01);
        Assert.Equal(2, path.PointAt(12, PathEnd.Loop).Y, 0.01);
        Assert.Equal(90, path.RotationAt(5), 0.01);
        Assert.Equal(7, path.ClosestDistance(new(3, 7)), 0.01);
    }

    private static SpriteRenderer Show(Sprite sprite, SceneObject? parent = null) =>
        new SceneObject(sprite.Name, parent).Add(new SpriteRenderer { Sprite = sprite });

    /// <summary>
    /// Takes a new screenshot each time, so it shows changes made since the last call without a
    /// step of the host.
    /// </summary>
    private SKColor PixelAt(int x, int y)
    {
        using var image = Host.Screenshot();
        using var pixels = SKBitmap.FromImage(image);
        return pixels.GetPixel(x, y);
    }
}
