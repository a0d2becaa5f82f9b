/*
 * Looks for a typeface for one character in the wanted style. Outside Linux, Skia's font manager
 * answers. On Linux a text pattern goes through fontconfig's parse, substitute and match calls,
 * and Skia opens the file that the match names. The result is null when nothing matches or the
 * library is missing.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tembra.Desktop.Devices;

/// <summary>
/// Asks the system for a font that has a letter. On Linux that is fontconfig, of which this Skia knows nothing.
/// </summary>
internal sealed partial class ComputerFonts : IComputerFonts
{
    private const string Library = "libfontconfig.so.1";

    public SKTypeface? Match(int letter, SKFontStyle style) =>
        OperatingSystem.IsLinux()
            ? FromFontconfig(letter, style)
            : SKFontManager.Default.MatchCharacter(null, style, null, letter);

    private static SKTypeface? FromFontconfig(int letter, SKFontStyle style)
    {
        const int BoldWeight = 600;
        const int FirstEmoji = 0x1F000;
        try
        {
            // Only two weights are asked for: 599 still gives regular, 600 gives bold.
            var weight = style.Weight < BoldWeight ? "regular" : "bold";
            var kind = letter < FirstEmoji ? "" : ":lang=und-zsye";
            // Letter 0xE9 in regular gives ":regular:charset=e9", and 0x1F600 gives
            // ":regular:charset=1f600:lang=und-zsye", which asks for an emoji font.
            var wanted = FcNameParse($":{weight}:charset={letter:x}{kind}");
            // Both substitutions have to come before the match, which expects a completed pattern.
            // A config of 0 means the current one.
            FcConfigSubstitute(0, wanted, kind: 0);
            FcDefaultSubstitute(wanted);
            var found = FcFontMatch(0, wanted, out _);
            FcPatternDestroy(wanted);
            if (found == 0)
                return null;

            FcPatternGetString(found, "file", 0, out var file);
            FcPatternGetInteger(found, "index", 0, out var index);
            // The low 16 bits are the face within the file, and the higher ones name an instance
            // of a variable font: 0x20001 opens face 1. The path belongs to the found pattern, so
            // that is destroyed only afterwards.
            var typeface = SKTypeface.FromFile(Marshal.PtrToStringUTF8(file), index & ushort.MaxValue);
            FcPatternDestroy(found);
            return typeface;
        }
        catch (DllNotFoundException)
        {
            Log.Warning($"Without {Library}, letters that the bundled fonts lack are shown as boxes.");
            return null;
        }
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FcNameParse(string name);

    [LibraryImport(Library)]
    private static partial int FcConfigSubstitute(nint config, nint pattern, int kind);

    [LibraryImport(Library)]
    private static partial void FcDefaultSubstitute(nint pattern);

    [LibraryImport(Library)]
    private static partial nint FcFontMatch(nint config, nint pattern, out int result);

    /// <summary>
    /// The text stays the pattern's own, so it comes back as a bare pointer. Marshalling it to a
    /// string would also free it.
    /// </summary>
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int FcPatternGetString(nint pattern, string property, int position, out nint text);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int FcPatternGetInteger(nint pattern, string property, int position, out int number);

    [LibraryImport(Library)]
    private static partial void FcPatternDestroy(nint pattern);
}
