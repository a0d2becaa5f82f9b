using Tembra.Art.Sketching;

namespace Tembra.Art.Things;

/// <summary>A flat or solid shape of geometry, which can be had in any hue.</summary>
public sealed class Shape(string english, string spanish, Action<Sketch, Ink> draw)
{
    private const float Side = 140;
    private const float GlassEdge = 3;

    public EnglishNoun English { get; } = EnglishNoun.Parse(english);

    public SpanishNoun Spanish { get; } = SpanishNoun.Parse(spanish);

    /// <summary>The straight sides of a flat shape, which has as many corners; 0 for a curved or solid one.</summary>
    public int Sides { get; init; }

    /// <summary>What is round about a solid, and its flat faces. Null for a shape without any.</summary>
    internal Func<(Form Round, Form[] Faces)>? GlassParts { get; init; }

    /// <summary>The shape in a hue, turned clockwise if wanted: a triangle on its tip is still a triangle.</summary>
    public Sprite In(Hue hue, int degrees = 0)
    {
        var side = degrees % 90 == 0 ? Side : Side * 1.25f;
        return Composed.Drawn(
            degrees == 0 ? $"{hue} {English}" : $"{hue} {English} turned {degrees}",
            side,
            side,
            s => s.Put(shape => draw(shape, hue.Ink), 0, 0, degrees: degrees)
        );
    }

    /// <summary>A solid in a hue as if it were of glass, so that the faces at its back can be counted too.</summary>
    public Sprite OfGlass(Hue hue) =>
        GlassParts is null
            ? In(hue)
            : Composed.Drawn(
                $"{hue} {English} of glass",
                Side,
                Side,
                s =>
                {
                    var (round, faces) = GlassParts();
                    s.Flat(round, hue.Ink.Alpha(0.25f));
                    s.Edge(round, hue.Ink.Dark(0.35f), GlassEdge);
                    foreach (var face in faces)
                        s.Flat(face, hue.Ink.Light(0.3f).Alpha(0.45f));
                    foreach (var face in faces)
                        s.Edge(face, hue.Ink.Dark(0.5f), GlassEdge);
                }
            );

    /// <summary>The flat faces of a solid, to lay over <see cref="OfGlass"/> while they are spoken of.</summary>
    public Sprite LitFaces =>
        Composed.Drawn(
            $"lit faces of {English}",
            Side,
            Side,
            s =>
            {
                var faces = GlassParts?.Invoke().Faces ?? [];
                foreach (var (index, face) in faces.Index())
                    s.Flat(face, new Ink(Palette.Yellow).Light(index % 3 * 0.35f).Alpha(0.75f));
                foreach (var face in faces)
                    s.Edge(face, Ink.Dusk, GlassEdge);
            }
        );

    /// <summary>The shape in a hue, as a thing that a lesson can name.</summary>
    public Thing AsThing(Hue hue) => new(Topic.Shapes, english, spanish, In(hue));

    public override string ToString() => English.Name;
}
