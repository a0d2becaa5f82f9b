/*
 * Maps a caption's numeric language code to letters; any code but 1 logs an error and gives null.
 */
namespace Tembra.App.Accessibility.Captions;

/// <summary>The language codes of caption files.</summary>
public static class SRTLanguageDecoder
{
    public const int English = 1;

    public static string? GetLanguageCode(int languageId)
    {
        if (languageId == English)
            return "en";
        Log.Error("Language ID is not defined.");
        return null;
    }
}
