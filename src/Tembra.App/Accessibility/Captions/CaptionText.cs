namespace Tembra.App.Accessibility.Captions;

/// <summary>Turns caption data into the marked-up text that the caption band shows.</summary>
public static class CaptionText
{
    public static string TokenToRichText(SRTTokenData token) =>
        token.IsSpecial ? "" : $"<color=white>{token.Text}</color>";

    public static string SegmentToRichText(SRTTextSegment segment) =>
        string.Concat(segment.Tokens.Select(TokenToRichText));

    public static string ResultToRichText(SRTParser caption) =>
        string.Concat(caption.Segments.Select(SegmentToRichText));

    /// <summary>The caption as far as it has been spoken.</summary>
    public static string GetSubtitles(SRTParser caption, float timeSec) =>
        string.Concat(
            from segment in caption.Segments
            from token in segment.Tokens
            where IsSpoken(segment, token, timeSec)
            select TokenToRichText(token)
        );

    /// <summary>The text changes only when this count does, so most frames need not build it.</summary>
    public static int CountSpoken(SRTParser caption, float timeSec)
    {
        var count = 0;
        foreach (var segment in caption.Segments)
        foreach (var token in segment.Tokens)
            count += IsSpoken(segment, token, timeSec) ? 1 : 0;
        return count;
    }

    private static bool IsSpoken(SRTTextSegment segment, SRTTokenData token, float timeSec) =>
        timeSec >= Seconds(segment.End) || timeSec > Seconds(token.Timestamp?.Start);

    private static float Seconds(string? time) => (float)CaptionTime.Read(time).TotalSeconds;
}
