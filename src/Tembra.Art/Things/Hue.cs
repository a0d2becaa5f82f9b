using Tembra.Art.Sketching;

namespace Tembra.Art.Things;

/// <summary>A colour that a child can name.</summary>
public sealed record Hue(string English, string Spanish, Color Color)
{
    public static readonly Hue Red = new("red", "rojo", Palette.Red);
    public static readonly Hue Orange = new("orange", "anaranjado", Palette.Orange);
    public static readonly Hue Yellow = new("yellow", "amarillo", Palette.Yellow);
    public static readonly Hue Green = new("green", "verde", Palette.Green);
    public static readonly Hue Blue = new("blue", "azul", Palette.Blue);
    public static readonly Hue Purple = new("purple", "morado", Palette.Purple);
    public static readonly Hue Pink = new("pink", "rosa", Palette.Pink);
    public static readonly Hue Brown = new("brown", "café", Palette.Brown);
    public static readonly Hue Gray = new("gray", "gris", Palette.Gray);
    public static readonly Hue Black = new("black", "negro", Palette.Black);
    public static readonly Hue White = new("white", "blanco", Palette.White);

    /// <summary>The bright hues, in an order in which neighbours differ well.</summary>
    public static readonly IReadOnlyList<Hue> Bright = [Blue, Orange, Green, Pink, Purple, Yellow, Red];

    public static readonly IReadOnlyList<Hue> All = [.. Bright, Brown, Gray, Black, White];

    internal Ink Ink => new(Color);

    public static implicit operator Color(Hue hue) => hue.Color;

    /// <summary>A bright hue for the n-th of a row of things.</summary>
    public static Hue At(int index) => Bright[index % Bright.Count];

    /// <summary>The Spanish word as it agrees with one such thing: "roja" for "la manzana".</summary>
    public string SpanishFor(SpanishNoun noun) => noun.IsFeminine && Spanish[^1] == 'o' ? Spanish[..^1] + "a" : Spanish;

    public override string ToString() => English;
}
