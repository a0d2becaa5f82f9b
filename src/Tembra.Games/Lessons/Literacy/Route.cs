using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// A road across a map, and the landmark that it goes over, through or around. Places are in units from the map's
/// middle.
/// </summary>
/// <param name="Way">"over the bridge"; "por el puente".</param>
/// <param name="Landmark">As large as it is on the map, in whose middle it lies.</param>
public sealed record Route(Line Way, Line Clue, Sprite Landmark, BezierPath Road)
{
    /// <summary>Of the road on a map.</summary>
    public const float RoadWidth = 64;

    public static readonly Ink Asphalt = 0x6F7591;

    private const float Width = 820,
        Height = 580;

    /// <summary>How much of the road is seen on either side of a line along it.</summary>
    private const float Kerb = 6;

    /// <summary>From easy to hard.</summary>
    public static IReadOnlyList<Route> All { get; } =
    [
        new(
            new("over the bridge", "por el puente"),
            new("The bridge crosses the water.", "El puente cruza el agua."),
            Composed.Drawn("bridge", 250, 170, Bridge),
            Through(-4.1f, -1.6f, -2.2f, -0.2f, 0, 0, 2.2f, 0.2f, 4.1f, 1.6f)
        )
        {
            HasRiver = true,
        },
        new(
            new("between the trees", "entre los árboles"),
            new("There is a tree on each side.", "Hay un árbol a cada lado."),
            Composed.Drawn("two trees", 260, 560, Trees),
            Through(-4.1f, 1.9f, -2.2f, 0.5f, 0, 0, 2.2f, -0.5f, 4.1f, -1.9f)
        ),
        new(
            new("through the tunnel", "por dentro del túnel"),
            new("Go in at one end and out at the other.", "Entra por un lado y sal por el otro."),
            Composed.Drawn("tunnel", 280, 300, Tunnel),
            Through(-4.1f, -2, -3.1f, -0.5f, -1.4f, 0, 1.4f, 0, 3.1f, -0.5f, 4.1f, -2)
        )
        {
            CoversRoad = true,
        },
        new(
            new("past the school", "por delante de la escuela"),
            new("Do not stop at the school.", "No te detengas en la escuela."),
            Pictures.School.Sprite.Fitted(2.8f, 2.8f),
            Through(-4.1f, 2, -3.1f, -0.6f, -1.5f, -2.1f, 1.5f, -2.1f, 3, -1.2f, 4.1f, 0.6f)
        ),
        new(
            new("around the pond", "alrededor del estanque"),
            new("Stay out of the water.", "No entres en el agua."),
            Composed.Drawn("map pond", 300, 240, Pond),
            Through(-4.1f, -2.4f, -2.9f, -1, -2.3f, 1.4f, 0, 2.5f, 2.3f, 1.4f, 2.9f, -1, 4.1f, -2.4f)
        ),
    ];

    /// <summary>Whether the landmark hides the road rather than lies beside or under it.</summary>
    public bool CoversRoad { get; init; }

    /// <summary>The land without road and landmark.</summary>
    public Sprite Map => Composed.Drawn(HasRiver ? "map with a river" : "map", Width, Height, Land);

    /// <summary>Map, road and landmark in one.</summary>
    public Sprite Picture =>
        Composed.Painted(
            $"route {Way}",
            Width,
            Height,
            canvas =>
            {
                Sprite[] layers = [Map, CoversRoad ? Line(Asphalt) : Landmark, CoversRoad ? Landmark : Line(Asphalt)];
                foreach (var layer in layers)
                    layer.Draw(canvas, Composed.Around(0, 0, layer.PixelSize.X, layer.PixelSize.Y));
            }
        );

    /// <summary>The dashes down the middle of the road, on a picture as large as the map.</summary>
    public Sprite Dashes =>
        Composed.Drawn(
            $"dashes {Way}",
            Width,
            Height,
            s =>
            {
                for (var along = 0f; along < Road.Length; along += 0.6f)
                    s.Line(Trace([Road.PointAt(along), Road.PointAt(along + 0.28f)]), Ink.White, 6);
            }
        );

    private bool HasRiver { get; init; }

    /// <summary>The road, coloured between its kerbs, on a picture as large as the map.</summary>
    public Sprite Line(Ink ink) =>
        Composed.Drawn(
            $"road {Way} {ink.Value}",
            Width,
            Height,
            s =>
            {
                s.Line(Trace(Road.Points), Asphalt, RoadWidth + 2 * Kerb);
                s.Line(Trace(Road.Points), ink, RoadWidth);
            }
        );

    private static BezierPath Through(params float[] points) =>
        BezierPath.Through([.. points.Chunk(2).Select(point => new Vector2(point[0], point[1]))]);

    private static string Trace(IEnumerable<Vector2> points) =>
        "M"
        + string.Join(
            'L',
            points.Select(point =>
                FormattableString.Invariant(
                    $"{point.X * Screen.PixelsPerUnit:0.0} {-point.Y * Screen.PixelsPerUnit:0.0}"
                )
            )
        );

    private static void Bridge(Sketch s)
    {
        s.Bold(Box(-112, -64, 224, 128, 8), Paints.Timber, 4);
        for (var plank = -84; plank < 112; plank += 28)
            s.Flat(Box(plank, -62, 3, 124), Paints.Bark);
        s.Bold(Box(-120, -78, 240, 18, 8) + Box(-120, 60, 240, 18, 8), Paints.Cherry, 4);
    }

    private static void Trees(Sketch s)
    {
        s.Tree(10, -62, 0.7f, Paints.Evergreen, Paints.Cherry);
        s.Tree(-10, 256, 0.7f, Paints.Evergreen, Paints.Lemon);
    }

    private static void Tunnel(Sketch s)
    {
        s.Bold(Curve("M-128 70Q-134-136 0-140Q134-136 128 70Q0 96-128 70Z"), Paints.Evergreen, 12);
        s.Bold(Box(96, -64, 38, 128, 16).Paired, Paints.Stone, 4);
        s.Flat(Oval(124, 0, 12, 46).Paired, Ink.Dusk);
        s.Flowers(-60, -100, 60, -50, 4);
    }

    private static void Pond(Sketch s)
    {
        s.Pool(0, 10, 128, 92, Paints.Water);
        s.LilyPad(-30, 30, 0.8f, flowering: true);
        s.Reeds(74, -10, 0.5f);
    }

    private void Land(Sketch s)
    {
        var land = Box(-392, -272, 784, 544, 18);
        s.Bold(Box(-406, -286, 812, 572, 26), Paints.Linen, 5);
        s.Flat(land, Paints.Grass.Light(0.4f));
        using var _ = s.Within(land);
        foreach (var (x, y, size) in Scatter.Over(26, -380, -250, 380, 270))
            s.Tuft(x, y, size * 0.55f, Paints.Grass.Dark(0.05f));
        if (HasRiver)
            s.Line("M40-300Q-30-150 0 0T-30 300", Paints.Water, 130);
    }
}
