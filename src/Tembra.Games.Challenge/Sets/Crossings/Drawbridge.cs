using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>
/// Carries the road over an arm of the stream, and opens for the animals that swim by while the driver waits.
/// </summary>
public sealed class Drawbridge : Component
{
    /// <summary>The order of an animal that swims through it.</summary>
    public const int InFront = -3;

    private const string OpenFlag = "Open";
    private const float Opening = 0.6f;
    private const int Hinge = 172;
    private const int FarSide = -48;
    private const int NearSide = 46;

    /// <summary>On the child's side, where the closed bridge is plainly in the way.</summary>
    private static readonly Vector2[] QueuePlaces = [new(-1.05f, -1.75f), new(0.7f, -2.1f)];

    private static readonly float[] Angles = [0, 14, 28, 42, 56];

    private static readonly AnimationClip Closes = new AnimationClip("close", Opening, ClipEnd.Hold).Frames(
        "bridge",
        Poses(Angles.Reverse())
    );

    private static readonly AnimationClip Opens = new AnimationClip("open", Opening, ClipEnd.Hold).Frames(
        "bridge",
        Poses(Angles)
    );

    public required G292_StoneTrigger road;

    /// <summary>While it is lit, the bridge is the driver's.</summary>
    public required SceneObject green;

    /// <summary>From the road's last stone.</summary>
    public required Vector2 place;

    private SceneObject crossing = null!;
    private Swimmer[] swimmers = [];

    public bool IsOpen => road.isWaterMoving && !green.Active;

    /// <summary>They swim through one by one.</summary>
    public bool LetsPass => IsOpen && !IsTaken;

    private bool IsTaken => Array.Exists(swimmers, swimmer => swimmer.IsPassing);

    /// <summary>An arm of the stream that crosses the road, drawn from the road's top.</summary>
    private static Sprite Channel =>
        Drawn.Sprite(
            "channel under a bridge",
            s =>
            {
                const string LeftBank = "M-196-50C-170-46-162-28-162 0C-162 60-168 120-180 170S-206 250-210 300";
                const string RightBank = "M196-50C170-46 162-28 162 0C162 60 154 120 140 170S108 250 104 300";
                s.Flat(
                    Curve($"{LeftBank}H104C108 250 126 220 140 170S162 60 162 0C162-28 170-46 196-50Z"),
                    Causeway.Depths
                );
                s.Line(LeftBank + RightBank, Causeway.Shallows.Light(0.5f), 7);
                s.Line("M-60 10q10-9 20 0t20 0M10 44q10-9 20 0t20 0M-40 96q10-9 20 0t20 0", Ink.White.Alpha(0.7f), 4);
                s.Line("M20 150q10-9 20 0t20 0M-90 214q10-9 20 0t20 0", Ink.White.Alpha(0.7f), 4);
            }
        );

    /// <summary>The water in front of a swimmer, which hides so many pixels of it.</summary>
    /// <param name="width">Beside that of the smallest swimmers.</param>
    private static Sprite Wave(int depth, float width) =>
        Drawn.Sprite(
            FormattableString.Invariant($"wave {depth} deep in front of a swimmer x{width}"),
            s =>
            {
                using var _ = s.At(0, 0, width);
                const string Crest = "M-62 0q10.333-12 20.666 0t20.666 0 20.666 0 20.666 0 20.666 0 20.666 0";
                s.Flat(
                    Curve(FormattableString.Invariant($"{Crest}Q50 {depth / width} 0 {depth / width}T-62 0Z")),
                    Causeway.Depths
                );
                s.Line(Crest, Causeway.Shallows.Light(0.5f), 4);
            }
        );

    /// <param name="platform">The road, which takes the bridge along as the car drives on.</param>
    public static void Span(Stage stage, SceneObject platform, Bather bather, Drawbridge bridge)
    {
        var (surface, growth) = (0.1f + bather.Afloat, bather.Size / 1.4f);
        var wave = Wave((int)((0.08f + bather.Size / 2 - surface) * Screen.PixelsPerUnit), growth);
        var crossing = bridge.crossing = stage.Prop(Channel, Vector2.Zero, parent: platform, order: -5).Hidden();
        stage.Prop(Leaves(0), Vector2.Zero, parent: crossing, order: -4).Name = "bridge";
        crossing.Add(new Animator { States = new AnimationSet(Closes).While(OpenFlag, Opens) });
        bridge.swimmers = Array.ConvertAll(
            QueuePlaces,
            waiting =>
            {
                // The larger they are, the closer together, so that they keep off the banks.
                var place = waiting with
                {
                    X = waiting.X / growth,
                };
                var swimmer = stage.Prop(bather.Animal, place, bather.Size, crossing, InFront).Animated(Motions.Bob);
                return swimmer.Add(
                    new Swimmer
                    {
                        Bridge = bridge,
                        Place = place,
                        Wave = stage.Prop(wave, place - new Vector2(0, surface), parent: swimmer, order: InFront + 1),
                    }
                );
            }
        );
        platform.Add(bridge);
        // What grows nearest to the child stays in front of the water that passes.
        stage.Prop(
            Drawn.Sprite($"near {stage.Scene.Setting.Name}", stage.Scene.Setting.Place.Near),
            Drawn.OnStage(0, 0),
            order: -1
        );
    }

    /// <summary>It does not close on a swimmer.</summary>
    protected override void OnUpdate()
    {
        (crossing.Position, crossing.Active) = (road.rStone.Position + place, road.rStone.Active);
        crossing.Require<Animator>().SetBool(OpenFlag, IsOpen || IsTaken);
    }

    private static (float, Sprite)[] Poses(IEnumerable<float> angles) =>
        [.. angles.Select((angle, step) => (Opening * step / Angles.Length, Leaves(angle)))];

    /// <summary>Both halves, turned up about the banks.</summary>
    private static Sprite Leaves(float angle) =>
        Drawn.Sprite(
            $"drawbridge at {angle}",
            s =>
            {
                foreach (var side in (int[])[-1, 1])
                    Leaf(s, side, angle);
            }
        );

    private static void Leaf(Sketch s, int side, float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        Rail(FarSide);
        s.Solid(
            Quad((0, NearSide, 0), (Hinge, NearSide, 0), (Hinge, NearSide, -13), (0, NearSide, -13)),
            Paints.Bark,
            3
        );
        s.Solid(
            Quad((0, FarSide, 0), (Hinge, FarSide, 0), (Hinge, NearSide, 0), (0, NearSide, 0)),
            Causeway.Asphalt,
            3
        );
        foreach (var dash in (int[])[22, 102])
            s.Solid(Strip((dash, 0, 0), (dash + 48, 0, 0), 6), Ink.White, 0);
        Rail(NearSide);

        void Rail(int depth)
        {
            foreach (var post in (int[])[8, 86, 164])
                s.Solid(Strip((post, depth, 0), (post, depth, 26), 8), Paints.Cherry, 2);
            s.Solid(Strip((0, depth, 26), (Hinge, depth, 26), 8), Paints.Cherry, 2);
        }

        Form Strip((float, float, float) from, (float, float, float) to, float width)
        {
            var (a, b) = (Seen(from), Seen(to));
            return Tube(FormattableString.Invariant($"M{a.X:0.#} {a.Y:0.#}L{b.X:0.#} {b.Y:0.#}"), width);
        }

        Form Quad(params (float, float, float)[] corners) =>
            Polygon([.. corners.Select(Seen).SelectMany(corner => (float[])[corner.X, corner.Y])]);

        // Where a point of the leaf is seen: along it from its hinge, across the road, and above its planks.
        Vector2 Seen((float Along, float Across, float Above) point) =>
            new(
                side * (Hinge - point.Along * cos + point.Above * sin),
                point.Across - point.Along * sin - point.Above * cos
            );
    }
}
