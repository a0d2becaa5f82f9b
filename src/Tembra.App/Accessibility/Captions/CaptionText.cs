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

    /// <summary>
    /// The second from which each word shows: just after it begins, or at the end of its sentence at the latest.
    /// </summary>
    /// <exception cref="FormatException">A time cannot be read.</exception>
    public static float[] TimesOf(SRTParser caption) =>
        [
            .. from segment in caption.Segments
            from token in segment.Tokens
            select Math.Min(Seconds(segment.End), MathF.BitIncrement(Seconds(token.Timestamp?.Start))),
        ];

    /// <summary>The caption as far as it has been spoken.</summary>
    public static string GetSubtitles(SRTParser caption, float[] times, float timeSec) =>
        string.Concat(
            caption
                .Segments.SelectMany(segment => segment.Tokens)
                .Where((_, place) => timeSec >= times[place])
                .Select(TokenToRichText)
        );

    /// <summary>The text changes only when this count does, so most frames need not build it.</summary>
    public static int CountSpoken(float[] times, float timeSec)
    {
        var count = 0;
        foreach (var time in times)
            count += timeSec >= time ? 1 : 0;
        return count;
    }

    private static float Seconds(string? time) => (float)CaptionTime.Read(time).TotalSeconds;
}
