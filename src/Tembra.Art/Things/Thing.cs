using System.Runtime.CompilerServices;
using System.Text.Json;
using Tembra.Art.Sketching;

namespace Tembra.Art.Things;

/// <summary>Something a lesson can both show and speak of: a picture with its English and Spanish name.</summary>
public sealed class Thing
{
    /// <summary>
    /// A catalogue picture is this many stage pixels high and wide: a good size for a child's finger.
    /// </summary>
    public const float Size = 128;

    /// <summary>As on the hosts and the props, so that all seem to be drawn by one hand.</summary>
    private static readonly Contour Outline = new(1.7f, color => new Ink(color).Contour.Value);

    /// <summary>A catalogue entry. Its picture is named after its field: <c>PolarBear</c> is polar-bear.svg.</summary>
    /// <param name="posture">For what neither rests as its shape tells nor as others of its topic do.</param>
    internal Thing(
        Topic topic,
        string english,
        string spanish,
        Posture? posture = null,
        [CallerMemberName] string field = ""
    )
        : this(topic, english, spanish, Sprite.Svg(FileOf(field), Size, Outline).Resting(posture ?? UsualIn(topic))) { }

    public Thing(Topic topic, string english, string spanish, Sprite sprite)
    {
        Topic = topic;
        English = EnglishNoun.Parse(english);
        Spanish = SpanishNoun.Parse(spanish, English.IsCountable);
        Sprite = sprite;
    }

    private Thing(Thing same, Sprite sprite) =>
        (Topic, English, Spanish, Sprite) = (same.Topic, same.English, same.Spanish, sprite);

    public Topic Topic { get; }

    public EnglishNoun English { get; }

    public SpanishNoun Spanish { get; }

    public Sprite Sprite { get; }

    /// <summary>Whether "how many?" makes sense of it in both languages.</summary>
    public bool IsCountable => English.IsCountable && Spanish.IsCountable;

    public static implicit operator Sprite(Thing thing) => thing.Sprite;

    /// <summary>The same to speak of, but shown by another picture.</summary>
    public Thing With(Sprite picture) => new(this, picture);

    /// <summary>The asset that holds the picture of a catalogue field.</summary>
    public static string FileOf(string field) => $"pictures/{JsonNamingPolicy.KebabCaseLower.ConvertName(field)}.svg";

    private static Posture? UsualIn(Topic topic) =>
        topic switch
        {
            Topic.Animals or Topic.People => Posture.Stands,
            Topic.Weather => Posture.Floats,
            _ => null,
        };

    public override string ToString() => English.Name;
}
