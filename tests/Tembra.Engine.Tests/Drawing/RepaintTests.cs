/*
 * Changes a scene while a RepaintCheck on the same host watches the frames, and expects the check
 * to throw out of a host step when something was not redrawn as it should be. One test makes many
 * proper changes and then bounds the share that was drawn. The other uses Careless, a renderer
 * that breaks the rules, to show that the check does notice.
 */
using SkiaSharp;
using Tembra.Testing;

namespace Tembra.Engine.Tests.Drawing;

public sealed class RepaintTests : EngineTest
{
    private static readonly Sprite Disc = Sprite.Painted(
        "disc",
        90,
        90,
        canvas => canvas.DrawCircle(45, 45, 44, new SKPaint { Color = SKColors.Teal, IsAntialias = true })
    );

    [Fact]
    public void Whatever_changes_is_drawn_again_and_nothing_else()
    {
        using var check = new RepaintCheck(Host);
        using var target = new RenderTarget(60, 60);
        var still = Show(Disc, new(-6, 3));
        var window = new SceneObject("window") { Position = new(3, 2) };
        var mask = window.Add(new Mask { Area = Bounds.Around(default, new(2)), CornerRadius = 0.4f });
        var inside = Show(Disc, new(3.4f, 2.2f), window);
        var painted = Show(target.Sprite, new(-3, -3));
        var line = new SceneObject("line").Add(new LineRenderer { Points = [new(-1, -1), new(1, 1)], InWorld = true });
        var comet = new SceneObject("comet");
        comet.Add(new TrailRenderer { Color = new(1, 0, 0) });
        comet.Add(
            new ParticleEmitter
            {
                Sprites = [Disc],
                Rate = 30,
                Duration = 0.5f,
            }
        );
        var camera = Camera.Main;

        Action[] changes =
        [
            () => inside.Owner.Rotation = 30,
            () => mask.CornerRadius = 1,
            () => window.Scale = new(1.3f),
            () => mask.Inverted = true,
            () => target.Clear(Color.Black),
            () => line.SetPoint(0, new(-2, 1)),
            () => comet.MoveTo(new(5, -3), 0.6),
            () => still.Order = 5,
            () => still.Owner.Position = new(-5.5f, 3),
            () => painted.Owner.Destroy(),
            () => still.Owner.Active = false,
            () => inside.Owner.Clone().Position = new(0, 3),
            () => window.ScreenSpace = true,
            () => camera.Owner.Position = new(0.5f, 0),
            () => camera.HalfHeight = 4,
            () => camera.Background = Color.Black,
            () => window.Opacity = 0.5f,
        ];
        foreach (var change in changes)
        {
            // Each change gets 0.3 seconds of frames to itself, so a missed repaint can show
            // before the next change covers it.
            change();
            Host.Run(0.3);
        }
        Host.Run(2);

        // Drawing nothing would fall below 0.01, and drawing the whole picture every time would
        // exceed 0.3.
        Assert.InRange(check.ShareDrawn, 0.01, 0.3);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_check_notices_what_forgets_to_say_that_it_changed_or_how_far_it_reaches(bool forgets)
    {
        using var check = new RepaintCheck(Host);
        var careless = new SceneObject("careless").Add(new Careless());
        // Has the circle of radius 1 drawn first, so that what follows changes a picture that is
        // already there.
        Host.Step(3);

        // Shrinking to 0.5 stays within the bounds, but nothing announces it. In the other case
        // the scale is a change the engine can see, yet a radius of 3 scaled by 1.1 reaches 3.3,
        // outside the declared bounds.
        if (forgets)
            careless.Radius = 0.5f;
        else
            (careless.Radius, careless.Owner.Scale) = (3, new(1.1f));

        Assert.Throws<InvalidOperationException>(() => Host.Step(10));
    }

    private static SpriteRenderer Show(Sprite sprite, Vector2 place, SceneObject? parent = null) =>
        new SceneObject(sprite.Name, parent) { Position = place }.Add(new SpriteRenderer { Sprite = sprite });

    private sealed class Careless : Renderer
    {
        public float Radius { get; set; } = 1;

        /// <summary>
        /// Stays the same whatever Radius is, and setting Radius tells nobody; the test needs both.
        /// </summary>
        public override Bounds LocalBounds => Bounds.Around(default, new(2));

        protected override Bounds? Reach => Bounds;

        public override void Draw(DrawContext context) =>
            context.Canvas.DrawCircle(0, 0, Radius, context.Fill(Color.Black));
    }
}
