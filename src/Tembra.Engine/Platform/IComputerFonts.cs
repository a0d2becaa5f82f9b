using SkiaSharp;

namespace Tembra.Engine.Platform;

/// <summary>The fonts that are installed on this computer, which lend the letters that no bundled font has.</summary>
public interface IComputerFonts
{
    /// <summary>A typeface for that letter, which may lack it if every other does too.</summary>
    SKTypeface? Match(int letter, SKFontStyle style);
}
