namespace Tembra.App.Accessibility.Captions;

/// <summary>A sentence or phrase of a caption.</summary>
public sealed class SRTTextSegment
{
    public int Index;
    public string Text = "";
    public string Start = "";
    public string End = "";
    public SRTTokenData[] Tokens = [];

    public SRTTextSegment() { }

    /// <summary>The times are in hundredths of a second.</summary>
    public SRTTextSegment(int index, string text, ulong start, ulong end)
    {
        Index = index;
        Text = text;
        Start = CaptionTime.Write(start);
        End = CaptionTime.Write(end);
    }
}
