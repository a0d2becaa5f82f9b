/*
 * Checks editing in text fields: caret movement, selection, clipboard, filtering and passwords.
 * Focused shows a field and taps it, after which keys and typing go to it. Many tests end by
 * typing a bar, so that one comparison of the text shows both what is left and where the caret was
 * or what was selected. The constructor registers a clipboard held in memory, which tests fill
 * before a paste or read after a copy.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.Art.Tests.Interface;

public sealed class TextFieldTests : InterfaceTest
{
    private readonly Clipboard clipboard = new();

    /// <summary>
    /// The base class has already created App when this body runs, so the host is there to take the
    /// clipboard.
    /// </summary>
    public TextFieldTests() => Host.Current.Provide<IClipboard>(clipboard);

    /// <summary>
    /// Chords are split at blanks and their keys at plus signs. An accented letter or an emoji goes
    /// in one stroke even if it takes several chars, and Backspace at the start does nothing.
    /// </summary>
    [Theory]
    [InlineData("José", "Backspace", "Jos|")]
    [InlineData("Jose\u0301", "Left Delete", "Jos|")]
    [InlineData("a😀", "Backspace", "a|")]
    [InlineData("abc", "Home Backspace Right", "a|bc")]
    [InlineData("one two", "LeftControl+Backspace", "one |")]
    [InlineData("abc", "LeftShift+Left LeftShift+Left", "a|")]
    [InlineData("ab cd", "LeftControl+LeftShift+Left LeftControl+X Home LeftControl+V", "cd|ab ")]
    [InlineData("abc", "LeftControl+A", "|")]
    public void Keys_edit_at_the_caret(string typed, string chords, string afterTypingABar)
    {
        var box = Focused(new TextBox());

        App.Type(typed);
        foreach (var chord in chords.Split(' '))
            App.Press([.. chord.Split('+').Select(Enum.Parse<Key>)]);
        App.Type("|");

        Assert.Equal(afterTypingABar, box.Text);
    }

    /// <summary>
    /// Wrapped lines count as lines: Home goes to the start of the second half, and End stops
    /// before the blank at the wrap, so Delete removes that blank and joins the halves. Control
    /// with Backspace takes a line break along with the word before it.
    /// </summary>
    [Theory]
    [InlineData("one", "Enter", "one\n|")]
    [InlineData("one\ntwo", "Up", "one|\ntwo")]
    [InlineData("one\n\ntwo", "Up Up Down", "one\n|\ntwo")]
    [InlineData("one\ntwo", "LeftControl+Left LeftControl+Backspace", "|two")]
    [InlineData(
        "unbreakableunbreakable unbreakableunbreakable",
        "Home",
        "unbreakableunbreakable |unbreakableunbreakable"
    )]
    [InlineData(
        "unbreakableunbreakable unbreakableunbreakable",
        "Up End Delete",
        "unbreakableunbreakable|unbreakableunbreakable"
    )]
    public void In_a_field_of_several_lines_the_keys_go_by_lines(string pasted, string chords, string afterTypingABar)
    {
        var box = Focused(new TextBox { Lines = 3 });

        clipboard.Text = pasted;
        App.Press(Key.LeftControl, Key.V);
        foreach (var chord in chords.Split(' '))
            App.Press([.. chord.Split('+').Select(Enum.Parse<Key>)]);
        App.Type("|");

        Assert.Equal(afterTypingABar, box.Text);
    }

    [Fact]
    public void A_press_in_a_field_of_several_lines_finds_its_line()
    {
        var box = Focused(new TextBox { Lines = 3, Text = "one\ntwo\nthree" });

        // The middle of a field of three lines lies on the second, and 390 is to the right of its
        // text, so the caret goes to the end of two.
        App.TapAt(Screen.ToPixels(box.Owner.Position) with { X = 390 });
        App.Type("|");

        Assert.Equal("one\ntwo|\nthree", box.Text);
    }

    /// <summary>
    /// A single click puts the caret after the S. Dragging 60 pixels after a double click adds
    /// whole words, so both words go, while a triple click leaves the line breaks in place.
    /// </summary>
    [Theory]
    [InlineData(1, 0, "Hi\nS|ea Turtles\nthere")]
    [InlineData(2, 0, "Hi\n| Turtles\nthere")]
    [InlineData(2, 60, "Hi\n|\nthere")]
    [InlineData(3, 0, "Hi\n|\nthere")]
    public void A_double_click_takes_the_word_and_a_triple_click_the_line(
        int clicks,
        float drag,
        string afterTypingABar
    )
    {
        var box = Focused(new TextBox { Lines = 3, Text = "Hi\nSea Turtles\nthere" });
        // Focused has already tapped the field; the wait keeps that tap from counting as the first
        // click.
        App.Run(1);

        var place = Screen.ToPixels(box.Owner.Position) with { X = 28 };
        for (var click = 1; click < clicks; click++)
            App.TapAt(place);
        // The last click is made as a drag, which with a distance of 0 is a plain click.
        App.Drag(place, place + new Vector2(drag, 0));
        App.Type("|");

        Assert.Equal(afterTypingABar, box.Text);
    }

    /// <summary>
    /// Arriving by Tab selects the whole text, so typing replaces it instead of adding to it.
    /// </summary>
    [Fact]
    public void What_Tab_leads_to_is_typed_anew()
    {
        var next = new TextBox { Text = "Teacher" };
        Show(new TextBox(), next);

        App.Press(Key.Tab);
        App.Press(Key.Tab);
        App.Type("Ruiz");

        Assert.Equal("Ruiz", next.Text);
    }

    [Fact]
    public void A_blank_that_was_copied_along_with_a_password_is_dropped()
    {
        var box = Focused(new PasswordBox());

        clipboard.Text = " kite-42 \n";
        App.Press(Key.LeftControl, Key.V);

        Assert.Equal("kite-42", box.Text);
    }

    /// <summary>
    /// Line breaks are dropped before the limit counts, giving abcd. An emoji takes two chars and
    /// is left out rather than cut in half, and a limit of 0 means none.
    /// </summary>
    [Theory]
    [InlineData(ContentType.Standard, 4, "a\r\nbcdef", "abcd")]
    [InlineData(ContentType.Standard, 2, "a😀", "a")]
    [InlineData(ContentType.Pin, 0, "1a-2", "12")]
    [InlineData(ContentType.EmailAddress, 0, " a@b.org ", "a@b.org")]
    public void What_is_pasted_is_filtered_and_limited(ContentType type, int limit, string pasted, string kept)
    {
        var box = Focused(new TextBox { ContentType = type, MaxLength = limit });

        clipboard.Text = pasted;
        App.Press(Key.LeftControl, Key.V);

        Assert.Equal(kept, box.Text);
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied_until_its_eye_is_opened()
    {
        var box = Focused(new PasswordBox());
        App.Type("secret");
        App.Press(Key.LeftControl, Key.A);
        App.Press(Key.LeftControl, Key.C);
        Assert.Equal(("••••••", ""), (box.ShownText, clipboard.Text));

        App.Tap(box.ShowToggle);
        Assert.Equal("secret", box.ShownText);
    }

    [Fact]
    public void Dragging_selects_and_typing_replaces_the_selection_and_the_error()
    {
        var box = new TextBox { Text = "old text" };
        var field = new FormField("Name", box) { Error = "Wrong" };
        Show(field);

        var y = Screen.ToPixels(box.Owner.Position).Y;
        // Drags from beyond the end of the text to its very start, which selects all of it.
        App.Drag(new Vector2(300, y), new Vector2(2, y));
        App.Type("new");

        Assert.Equal(("new", ""), (box.Text, field.Error));
    }

    /// <summary>
    /// Returns the field in its own type, so a caller can reach members such as ShowToggle.
    /// </summary>
    private T Focused<T>(T box)
        where T : TextField
    {
        Show(box);
        App.Tap(box);
        return box;
    }

    private sealed class Clipboard : IClipboard
    {
        public string Text { get; set; } = "";
    }
}
