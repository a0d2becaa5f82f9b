namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>What a child draws on, and the line that it takes.</summary>
/// <param name="Ground">The colour of the patch that is drawn on.</param>
/// <param name="Surround">
/// Draws what the patch lies in, about its middle, from its half width and half height in pixels.
/// </param>
public sealed record Surface(string Name, Color Ground, Color Line, Action<Sketch, float, float> Surround)
{
    private const float LineSize = 46;
    private const int OutlinePoints = 96;

    /// <summary>The colour of a guide's dots.</summary>
    public Color Guide { get; init; } = Palette.White;

    /// <summary>The patch's shape: 2 is an oval, and the higher the squarer.</summary>
    public float Squareness { get; init; } = 4.5f;

    /// <summary>Whether specks of the ground show, also through a line.</summary>
    public bool IsGrainy { get; init; } = true;

    /// <summary>How many of them show on the bare ground.</summary>
    public int Specks { get; init; } = 150;

    public Brush NewBrush() => IsGrainy ? StockBrushes.Grainy(LineSize) : StockBrushes.Paint(LineSize);

    /// <summary>The patch's edge, about its middle.</summary>
    public Vector2[] Outline(Vector2 size) =>
        [
            .. Enumerable
                .Range(0, OutlinePoints)
                .Select(step => float.SinCosPi(2f * step / OutlinePoints))
                .Select(turn => new Vector2(Bulge(turn.CosPi), Bulge(turn.SinPi)) * size / 2),
        ];

    /// <summary>The patch in its surround, which has a shadow of its own. Sizes are in units.</summary>
    public Sprite Whole(Vector2 size) =>
        Drawn.Sprite(
            Name,
            s =>
            {
                Surround(s, size.X * Screen.PixelsPerUnit / 2, size.Y * Screen.PixelsPerUnit / 2);
                s.Edge(Shape(size), new Ink(Ground).Dark(0.2f), 7);
                DrawPatch(s, size);
            },
            Posture.Floats
        );

    /// <summary>The bare patch, which can be laid over a drawing to smooth it away.</summary>
    public Sprite Patch(Vector2 size) => Drawn.Sprite($"smooth {Name}", s => DrawPatch(s, size));

    /// <summary>A bright line around the patch.</summary>
    public Sprite Rim(Vector2 size) => Drawn.Sprite($"{Name} rim", s => s.Edge(Shape(size), Ink.White, 10));

    private float Bulge(float value) => MathF.CopySign(MathF.Pow(Math.Abs(value), 2 / Squareness), value);

    private Form Shape(Vector2 size) =>
        Forms.Polygon([.. Outline(size * Screen.PixelsPerUnit).SelectMany(point => new[] { point.X, point.Y })]);

    private void DrawPatch(Sketch s, Vector2 size)
    {
        var (shape, dice) = (Shape(size), new Random(Specks));
        s.Flat(shape, new Ink(Ground));
        using var inside = s.Within(shape);
        for (var speck = 0; IsGrainy && speck < Specks; speck++)
        {
            var at = new Vector2(dice.NextSingle() - 0.5f, dice.NextSingle() - 0.5f) * size * Screen.PixelsPerUnit;
            var ink = speck % 2 == 0 ? new Ink(Ground).Dark(0.1f) : new Ink(Ground).Light(0.2f);
            s.Flat(Forms.Disc(at.X, at.Y, 1.5f + 2 * dice.NextSingle()), ink);
        }
    }
}
