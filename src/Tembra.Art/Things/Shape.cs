using Tembra.Art.Sketching;

namespace Tembra.Art.Things;

/// <summary>A flat or solid shape of geometry, which can be had in any hue.</summary>
public sealed class Shape(string english, string spanish, Action<Sketch, Ink> draw)
{
    private const float Side = 140;

    public EnglishNoun English { get; } = EnglishNoun.Parse(english);

    public SpanishNoun Spanish { get; } = SpanishNoun.Parse(spanish);

    /// <summary>The straight sides of a flat shape, which has as many corners; 0 for a curved or solid one.</summary>
    public int Sides { get; init; }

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

    /// <summary>The shape in a hue, as a thing that a lesson can name.</summary>
    public Thing AsThing(Hue hue) => new(Topic.Shapes, english, spanish, In(hue));

    public override string ToString() => English.Name;
}
