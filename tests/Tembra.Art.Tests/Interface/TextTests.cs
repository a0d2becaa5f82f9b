/*
 * Checks how text is measured, borrowed from other fonts, laid out, marked up and drawn. Most
 * tests build a TextLayout or ask a font for a width in the size of Plain, 40, and compare widths,
 * line counts or caret places. The last ones put a label and a stage text through the running app.
 * FewFonts stands in for the fonts of the computer and records its requests, so a test can see how
 * often it is asked.
 */
using SkiaSharp;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.Art.Tests.Interface;

public sealed class TextTests : InterfaceTest
{
    private static readonly TextStyle Plain = new(Fonts.Interface, 40, Color.Black);
    private static readonly TextStyle Marked = Plain with { Markup = true };

    [Fact]
    public void Letters_are_kerned_but_not_into_a_space_and_missing_ones_are_borrowed()
    {
        // Kerning has to win more than one unit here, so a rounding difference can't pass for it.
        Assert.True(Width("AV") < Width("A") + Width("V") - 1);
        // Widths on both sides of a space simply add up, which they would not if a pair were
        // kerned across it.
        Assert.Equal(Width("y") + Width(" ") + Width("V"), Width("y V"), 0.01f);
        Assert.Equal(Fonts.Learning.Measure("ễ", 40).X, Width("ễ"));

        static float Width(string text) => Fonts.Interface.Measure(text, 40).X;
    }

    /// <summary>Andika has no Hebrew letters, and Fredoka has.</summary>
    [Fact]
    public void Letters_that_no_bundled_font_has_come_from_the_computer_which_is_asked_once()
    {
        const string sarah = "שרה";
        // Measured before any computer fonts are provided, so this is the width without a borrowed
        // letter. The later measurement has to differ, which also shows that this first result is
        // not kept.
        var boxes = Fonts.Learning.Measure(sarah, 40).X;
        var computer = new FewFonts();
        Host.Current.Provide<IComputerFonts>(computer);

        var borrowed = Fonts.Learning.Measure(sarah, 40).X;
        // A second size must not lead to new questions: the three letters are expected in Asked
        // once each, not six entries.
        Fonts.Learning.Measure(sarah, 20);

        Assert.NotEqual(boxes, borrowed);
        Assert.Equal(Fonts.Interface.Measure(sarah, 40).X, borrowed);
        Assert.Equal(sarah, string.Concat(computer.Asked.Select(letter => (char)letter)));
    }

    /// <param name="text">Its letters are named in the order in which they are read.</param>
    /// <param name="fromTheLeft">The same letters as they stand.</param>
    [Theory]
    [InlineData("אב", "בא")]
    [InlineData("אב גד", "דג בא")]
    [InlineData("Al אב, גד Bo", "Al דג ,בא Bo")]
    public void Words_that_are_read_from_right_to_left_stand_so(string text, string fromTheLeft)
    {
        using var layout = new TextLayout(text, Plain);
        // The caret behind a letter stands at its left edge in a right-to-left word and at its
        // right edge otherwise. Sorting the letters by that place gives them as they stand from
        // the left: for two Hebrew letters the second has the smaller place and comes first.
        var caretsBehind = text.Select((letter, i) => (letter, Place: layout.CaretAt(i + 1)));

        Assert.Equal(fromTheLeft, string.Concat(caretsBehind.OrderBy(one => one.Place).Select(one => one.letter)));
    }

    [Theory]
    [InlineData("one two three four", 3, 2, false)]
    [InlineData("one\n\ntwo", 9, 3, false)]
    [InlineData("unbreakableunbreakable", 9, 3, false)]
    [InlineData("one 12-30-26 two", 9, 3, false)]
    [InlineData("one two three four", 1, 1, true)]
    [InlineData("", 1, 1, false)]
    public void Text_wraps_or_is_cut_to_its_width(string text, int maxLines, int lines, bool truncated)
    {
        using var layout = new TextLayout(text, Plain, maxWidth: 200, maxLines);

        // A line of size 40 is 50 high, so three lines make 150. Empty text still counts as one
        // line, and so does the blank line between two breaks.
        Assert.Equal((lines, truncated, lines * 50f), (layout.LineCount, layout.IsTruncated, layout.Size.Y));
        Assert.InRange(layout.Size.X, 0, 200);
    }

    /// <summary>
    /// Heights start from 50 a line: 200% gives 100, and a break at 140% gives 50 + 70 = 120.
    /// Unknown tags and a lone "&lt;" stay as text, while a closing tag without a partner and a
    /// size that can't be read vanish.
    /// </summary>
    [Theory]
    [InlineData("<b>a</b><color=\"red\">b</color><#00AF51>c</color>", "abc", 50)]
    [InlineData("<font=\"No Such Bold\"><size=200%>a</font></size>", "a", 100)]
    [InlineData("a<line-height=140%>\n</line-height>b", "a\nb", 120)]
    [InlineData("1 < 2 <x> </b><size=oops>", "1 < 2 <x> ", 50)]
    public void Markup_is_obeyed_only_where_it_is_asked_for(string text, string shown, float height)
    {
        using var marked = new TextLayout(text, Marked);
        using var plain = new TextLayout(text, Plain);

        Assert.Equal((shown, height), (marked.Text, MathF.Round(marked.Size.Y)));
        Assert.Equal(text, plain.Text);
    }

    [Fact]
    public void A_label_draws_a_run_of_blanks_as_one()
    {
        var (typed, single) = (Label("Literacy,  and  more."), Label("Literacy, and more."));
        Show(typed, single);

        Assert.Equal(single.Size, typed.Size);

        static Label Label(string text) => new(text, Plain) { AlignSelf = Align.Start };
    }

    [Fact]
    public void Text_on_the_stage_shows_its_colours_and_draws_without_allocating()
    {
        App.Load(() =>
            new SceneObject("Word").Add(
                new TextRenderer { Text = "H<color=#FF0000>H", Style = Marked with { Size = 300 } }
            )
        );
        using var picture = SKBitmap.FromImage(App.Screenshot());
        // The middle row crosses both letters, the black one in the left half and the red one in
        // the right.
        var middleRow = Enumerable.Range(0, Screen.Width).Select(x => picture.GetPixel(x, Screen.Height / 2)).ToList();
        Assert.Contains(SKColors.Black, middleRow[..(Screen.Width / 2)]);
        Assert.Contains(SKColors.Red, middleRow[(Screen.Width / 2)..]);

        // The screenshot has already drawn this scene once, and the canvas is made before the
        // count begins, so only what a repeated draw allocates is measured.
        using var canvas = new SKCanvas(picture);
        var before = GC.GetAllocatedBytesForCurrentThread();
        App.Loop.Draw(canvas, Screen.Width, Screen.Height);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>A computer with one font, which notes what it is asked for.</summary>
    private sealed class FewFonts : IComputerFonts
    {
        public List<int> Asked { get; } = [];

        /// <summary>
        /// Gives the same font for each letter and ignores the style, so a borrowed width can be
        /// compared with that of the interface font.
        /// </summary>
        public SKTypeface? Match(int letter, SKFontStyle style)
        {
            Asked.Add(letter);
            using var file = Assets.Open("fonts/Fredoka-Regular.ttf");
            return SKTypeface.FromStream(file);
        }
    }
}
