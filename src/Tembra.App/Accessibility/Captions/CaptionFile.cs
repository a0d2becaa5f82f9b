/*
 * Supplies the SRTParser of a clip in two ways: Parse reads it from JSON, and CaptionOf builds it
 * from the timed phrases of a voice. SRTExtractor parses its files once on creation and falls back
 * on CaptionOf for a clip without a parsed file.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Accessibility.Captions;

/// <summary>The JSON of a caption, under the exact name of its clip.</summary>
public sealed record CaptionFile(string Name, string Text)
{
    /// <summary>The words that a spoken line carries.</summary>
    public static SRTParser CaptionOf(VoiceClip voice)
    {
        List<SRTTextSegment> segments = [.. voice.Caption.Select(SegmentOf)];
        // GetLanguageCode logs an error for any code but English, so captions in other languages
        // avoid that constructor and join their text here, which leaves LanguageId at 0 and
        // Language null.
        return voice.Language == Language.English
            ? new SRTParser(segments, SRTLanguageDecoder.English)
            : new SRTParser { Segments = segments, Result = string.Concat(segments.Select(segment => segment.Text)) };
    }

    /// <summary>Null, with an error logged, when the file is empty or damaged.</summary>
    public SRTParser? Parse()
    {
        if (Text.Length == 0)
        {
            Log.Error($"SRTExtractor: The file {Name} has no data.");
            return null;
        }
        try
        {
            return Json.Parse<SRTParser>(Text);
        }
        catch (System.Text.Json.JsonException damage)
        {
            Log.Error($"SRTExtractor: The file {Name} cannot be read: {damage.Message}");
            return null;
        }
    }

    private static SRTTextSegment SegmentOf(CaptionPhrase phrase, int index) =>
        new(index, phrase.Text, CaptionTime.Hundredths(phrase.Start), CaptionTime.Hundredths(phrase.End))
        {
            Tokens = [.. phrase.Words.Select(TokenOf)],
        };

    /// <summary>
    /// Start and end are rounded to hundredths, while the voice length keeps the unrounded
    /// difference in seconds.
    /// </summary>
    private static SRTTokenData TokenOf(CaptionWord word) =>
        new(
            new(CaptionTime.Hundredths(word.Start), CaptionTime.Hundredths(word.End), (float)(word.End - word.Start)),
            word.Text,
            timestamps: true,
            isSpecial: false
        );
}
