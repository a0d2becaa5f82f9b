namespace Tembra.Engine.Drawing.Text;

/// <summary>
/// Puts the words of scripts that are read from right to left, as Arabic and Hebrew, in their place in a line.
/// </summary>
internal static class ReadingOrder
{
    public static bool IsRightToLeft(char letter) =>
        letter is (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFDFF') or (>= '\uFE70' and <= '\uFEFC')
        && !char.IsDigit(letter);

    /// <param name="line">In the order in which it is read; afterwards as it stands from left to right.</param>
    public static void Arrange(string text, List<Glyph> line)
    {
        for (var start = 0; start < line.Count; start++)
        {
            if (!IsRightToLeft(text[line[start].Index]))
                continue;

            var end = EndOfTurn(text, line, start);
            line.Reverse(start, end - start);
            for (; start < end; start++)
                line[start] = line[start] with { IsTurned = true };
        }
    }

    /// <summary>Spaces and marks between two such words turn with them.</summary>
    private static int EndOfTurn(string text, List<Glyph> line, int start)
    {
        var end = start + 1;
        for (var i = end; i < line.Count; i++)
        {
            var letter = text[line[i].Index];
            if (IsRightToLeft(letter))
                end = i + 1;
            else if (char.IsLetterOrDigit(letter))
                break;
        }
        return end;
    }
}
