using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>One of the <see cref="Icons"/>, in a colour.</summary>
public class Icon : Image
{
    public Icon(Sprite icon, Color color, float size = Space.IconSize)
        : base(icon) => (Tint, Width, Height) = (color, size, size);
}

/// <summary>An icon on a soft disc, which heads a message or a line of a list.</summary>
public sealed class Badge : Icon
{
    public Badge(Sprite icon, Tone? tone = null, float size = 64)
        : base(icon, (tone ?? Tone.Good).Strong, size)
    {
        Padding = size / 4;
        Background = new Box((tone ?? Tone.Good).Soft, Space.Round);
    }
}

/// <summary>The mood of a message: its colour, the ground behind it, and the icon that says the same.</summary>
public sealed record Tone(Color Strong, Color Soft, Sprite Icon)
{
    public static readonly Tone Good = new(Shades.PrimaryDeep, Shades.PrimarySoft, Icons.Check);
    public static readonly Tone Warning = new(Shades.Warning, Shades.WarningSoft, Icons.Info);
    public static readonly Tone Error = new(Shades.Error, Shades.ErrorSoft, Icons.Alert);
}
