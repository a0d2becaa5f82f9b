namespace Tembra.App.Accessibility.Captions;

/// <summary>What is said in one clip, cut into timed segments and words.</summary>
public sealed class SRTParser
{
    public List<SRTTextSegment> Segments = [];
    public string Result = "";
    public int LanguageId;
    public string? Language;

    public SRTParser() { }

    public SRTParser(List<SRTTextSegment> segments, int languageId)
    {
        Segments = segments;
        LanguageId = languageId;
        Language = SRTLanguageDecoder.GetLanguageCode(languageId);
        Result = string.Concat(segments.Select(segment => segment.Text));
    }
}
