namespace Tembra.Art;

/// <summary>The colours of everything a child sees.</summary>
public static class Palette
{
    /// <summary>Letters and numerals. It stands out at 4.5:1 or better from the face of every holder.</summary>
    public static readonly Color Text = Color.Hex("#2B2147");
    public static readonly Color Paper = Color.Hex("#FFFDF6");
    public static readonly Color White = Color.Hex("#FFFFFF");
    public static readonly Color Black = Color.Hex("#2E2A36");
    public static readonly Color Gray = Color.Hex("#9AA3AE");
    public static readonly Color Red = Color.Hex("#EF3E42");
    public static readonly Color Orange = Color.Hex("#FF9124");
    public static readonly Color Yellow = Color.Hex("#FFDD33");
    public static readonly Color Green = Color.Hex("#43BB4F");
    public static readonly Color Teal = Color.Hex("#1FBFAE");
    public static readonly Color Sky = Color.Hex("#7FD3F7");
    public static readonly Color Blue = Color.Hex("#2F86F0");
    public static readonly Color Purple = Color.Hex("#9B59E0");
    public static readonly Color Pink = Color.Hex("#FF85BE");
    public static readonly Color Brown = Color.Hex("#935B33");
    public static readonly Color Wood = Color.Hex("#E2A862");
    public static readonly Color Gold = Color.Hex("#FFC531");

    /// <summary>Cheerful colours that differ well from their neighbours, for confetti and rows of cards.</summary>
    public static readonly IReadOnlyList<Color> Festive = [Blue, Orange, Green, Pink, Purple, Gold, Teal, Red];
}
