using System.Globalization;

namespace Tembra.Engine.UI;

/// <summary>Text with a caret and a selection. An accented letter counts as one step.</summary>
internal sealed class TextEditor
{
    private static readonly char[] Blanks = [' ', '\n'];

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>The end of the selection that stays put.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selection => Text[Start..End];

    public int Before => StringInfo.ParseCombiningCharacters(Text).LastOrDefault(index => index < Caret);

    public int After => Caret + StringInfo.GetNextTextElementLength(Text, Caret);

    public int WordBefore => Text[..Caret].TrimEnd().LastIndexOfAny(Blanks) + 1;

    public int WordAfter
    {
        get
        {
            var word = Text.Length - Text[Caret..].TrimStart().Length;
            return Text.IndexOfAny(Blanks, word) is >= 0 and var space ? space : Text.Length;
        }
    }

    /// <summary>The word at an index, or the line.</summary>
    public (int Start, int End) Around(int index, bool wholeLine)
    {
        char[] ends = wholeLine ? ['\n'] : Blanks;
        return (
            Text[..index].LastIndexOfAny(ends) + 1,
            Text.IndexOfAny(ends, index) is >= 0 and var end ? end : Text.Length
        );
    }

    public void Reset(string text)
    {
        Text = text;
        MoveTo(text.Length, select: false);
    }

    public void MoveTo(int index, bool select)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!select)
            Anchor = Caret;
    }

    /// <summary>Puts as much of a text as fits in place of the selection. A limit of 0 is none.</summary>
    public void Replace(string text, int limit)
    {
        var room = limit > 0 ? Math.Max(0, limit - (Text.Length - (End - Start))) : text.Length;
        if (text.Length > room)
            text = text[..StringInfo.ParseCombiningCharacters(text).Last(index => index <= room)];

        var start = Start;
        Text = Text[..start] + text + Text[End..];
        MoveTo(start + text.Length, select: false);
    }

    /// <summary>Removes the selection or, without one, what lies between the caret and an index.</summary>
    public void Erase(int towards)
    {
        if (Caret == Anchor)
            MoveTo(towards, select: true);
        Replace("", limit: 0);
    }
}
