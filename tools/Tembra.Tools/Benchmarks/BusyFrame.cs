/*
 * Builds one crowded scene and measures it in three ways: with drawing calls that paint nothing,
 * through the test host's own step, and painted on the CPU. All three use the same host one after
 * another, so the scene goes on from where the last measurement left it. The scene's objects are
 * split by their index into sprites, labels, one emitter and objects with nothing to show.
 */
using SkiaSharp;
using Tembra.Art.Things;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Headless;

namespace Tembra.Tools.Benchmarks;

/// <summary>A frame busier than any game's: 300 objects with 60 moving sprites, 20 labels and 200 particles.</summary>
public sealed class BusyFrame() : Benchmark("frame")
{
    private const int Objects = 300;
    private const int MovingSprites = 60;
    private const int Labels = 20;
    private const int Particles = 200;
    private const int KindsOfPicture = 20;

    public override IEnumerable<Figure> Measure()
    {
        using var host = new TestHost();
        host.Load(Build);

        // This canvas takes every drawing call and touches no pixel, which is the graphics card's work.
        using var commands = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        var issuing = Timing.Of(() => Frame(host, commands), runsPerBatch: 200);
        yield return new("update and issue drawing", issuing.Milliseconds, "ms") { AtMost = 1 };
        // The goal is zero, so a single byte counted for a frame misses it.
        yield return new("allocated in a frame", issuing.Bytes, "bytes") { AtMost = 0 };

        var headless = Timing.Of(() => host.Step(), runsPerBatch: 2000);
        // The frame's length is in seconds and the measured time in milliseconds, hence the 1000.
        // A frame of 20 ms that is stepped in 0.04 ms runs at 500 times real time.
        yield return new("headless", host.FrameTime * 1000 / headless.Milliseconds, "x real time") { AtLeast = 500 };

        using var pixels = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        // This figure has no limit, so it can never be missed. It takes batches of 10 because
        // painting pixels is much slower.
        yield return new(
            "update and draw on the CPU",
            Timing.Of(() => Frame(host, pixels.Canvas), 10).Milliseconds,
            "ms"
        );
    }

    private static void Frame(TestHost host, SKCanvas canvas)
    {
        // Updating comes first, so that what is drawn is the state of this very frame.
        host.Loop.Step(host.FrameTime);
        host.Loop.Draw(canvas, Screen.Width, Screen.Height);
    }

    private static void Build()
    {
        var pictures = Pictures.All.Take(KindsOfPicture).Select(thing => thing.Sprite).ToArray();
        var style = new TextStyle(Fonts.Learning, 32, Color.Black);
        var things = Enumerable
            .Range(0, Objects)
            .Select(i => new SceneObject($"Thing {i}") { Position = Anywhere() })
            .ToArray();

        // Objects 0 to 59 get sprites. The remainder shares the 20 pictures out in turn, so each
        // is used three times.
        foreach (var (index, thing) in things[..MovingSprites].Index())
        {
            thing.Add(new SpriteRenderer { Sprite = pictures[index % KindsOfPicture] });
            thing.Add(new Circling(thing.Position, index));
        }
        // Objects 60 to 79 get labels. Those from 80 to 298 keep no component at all and only add
        // to the number of objects.
        foreach (var thing in things[MovingSprites..(MovingSprites + Labels)])
            thing.Add(new TextRenderer { Text = thing.Name, Style = style });
        // The last object, 299, carries the emitter and is moved from its random place to the
        // middle.
        things[^1].Position = Vector2.Zero;
        things[^1]
            .Add(
                new ParticleEmitter
                {
                    Sprites = pictures[..2],
                    Rate = Particles,
                    Lifetime = (1, 1),
                    Loops = true,
                }
            );
    }

    private static Vector2 Anywhere() => new(Chance.Range(-6.5f, 6.5f), Chance.Range(-3.5f, 3.5f));

    private sealed class Circling(Vector2 centre, float phase) : Component
    {
        protected override void OnUpdate()
        {
            // The index serves as the phase, so the sprites are spread around their circles and do
            // not move in step. Each circle has a radius of 1 around the place where the object
            // was put, and the tilt swings between -10 and 10.
            var (sine, cosine) = double.SinCos(Clock.Time + phase);
            Owner.LocalPosition = centre + new Vector2((float)cosine, (float)sine);
            Owner.Rotation = 10 * (float)sine;
        }
    }
}
