/*
 * Stages two small books and one big book in the middle, whose objects are dressed anew for
 * whichever book and page is asked for. The constructor builds all of them once and leaves the big
 * book hidden, both closed and open. Dress then swaps the sprites and words in place, but shows or
 * hides nothing, so its caller has to activate Closed or Open and the text of the page.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Games.Kit.Pieces;

/// <summary>Two small books, and between them the big one that shows whichever is chosen.</summary>
public sealed class BookStand
{
    private const int PageWidth = 300;
    private const int PageHeight = 290;
    /// <summary>
    /// Each leaf's centre lies this far to the side of Middle, so that the two pages meet there.
    /// </summary>
    private const float Half = PageWidth / 2 / Screen.PixelsPerUnit;

    private static readonly Vector2 Middle = new(0, 2.1f);
    /// <summary>
    /// By book, like the covers. Cover looks up its hue unchecked, so a third book would already
    /// fail in the constructor.
    /// </summary>
    private static readonly Hue[] Hues = [Hue.Red, Hue.Purple];
    private static readonly TextStyle Print = new(Fonts.Learning, 28, Palette.Text) { Align = TextAlign.Center };

    private readonly Stage stage;
    private readonly IReadOnlyList<StoryBook> books;
    private readonly Sprite[] covers;
    private readonly SpriteRenderer[] leaves;
    private readonly SpriteRenderer illustration;

    /// <param name="foot">Where the right small book stands. The left one mirrors it.</param>
    /// <param name="cover">What a book shows while it is closed.</param>
    public BookStand(
        Stage stage,
        IReadOnlyList<StoryBook> books,
        Vector2 foot,
        float size,
        Func<StoryBook, Sprite> cover
    )
    {
        (this.stage, this.books, covers) = (stage, books, [.. books.Select(cover)]);
        stage.WillShow(books.SelectMany(book => book.Pages).Select(Illustration));
        Small = [.. books.Select((_, book) => Standing(book, foot, size))];
        Closed = stage.Prop(Cover(0), Middle, order: 2).Touchable().Hidden();
        // Has to exist before the leaves, the illustration and the texts, which all take it as
        // their parent.
        Open = new SceneObject("Open book", stage.Play).Hidden();
        leaves = [Leaf(-1, Controls.Back), Leaf(1, Controls.Next)];
        illustration = stage.Prop(Choices.Gap, Middle + new Vector2(-Half, 0.45f), parent: Open, order: 3).Picture();
        // Counted from the first book alone. A second book with more pages would run past the end
        // of this array in Dress.
        Texts = [.. books[0].Pages.Select(_ => Text())];
        var shelf = Middle - Vector2.UnitY * PageHeight / 2 / Screen.PixelsPerUnit;
        stage.Shelf(300, shelf, Closed, order: 1);
        stage.Shelf(2 * PageWidth, shelf, Open, order: 1);
    }

    public SceneObject[] Small { get; }
    public SceneObject Closed { get; }
    public SceneObject Open { get; }

    public SceneObject LeftPage => leaves[0].Owner;
    public SceneObject RightPage => leaves[1].Owner;

    /// <summary>By page.</summary>
    public SceneObject[] Texts { get; }

    /// <summary>Gives the big book the look of a book at a page, from 1, or at its cover. It is seen to fade.</summary>
    public void Dress(int book, int page)
    {
        const double TurnTime = 0.1;
        stage.Play.Require<SoftChanges>().Watch(TurnTime);
        Closed.Picture().Sprite = Cover(book);
        // Page 0 asks for element -1 and gets null, so only the cover changes. A page past the
        // last one ends here too, and the open book keeps its former look.
        if (books[book].Pages.ElementAtOrDefault(page - 1) is not { } shown)
            return;
        Array.ForEach(leaves, leaf => leaf.Sprite = Paper(book));
        illustration.Sprite = Illustration(shown).Fitted(2.1f, 2.1f);
        var text = Texts[page - 1].Require<TextRenderer>();
        text.Text = shown.Words.Shown(stage.Language);
        // Measured from the words just set, so it has to follow them. The limit of 244 leaves 28
        // free on either side of a page.
        text.MaxWidth = Printing.EvenWidth(text.Text, Print, PageWidth - 56);
    }

    private static Sprite Illustration(StoryBook.Page page) => (page.Told ?? page.Picture).Picture;

    private static Sprite Paper(int book) => Cards.Blank(Hues[book], PageWidth, PageHeight);

    private Sprite Cover(int book) =>
        new Holder(
            $"{Hues[book]} story cover",
            250,
            PageHeight,
            Composed.Around(14, 0, 180, 180),
            s =>
            {
                var ink = new Ink(Hues[book].Color);
                s.Bold(Forms.Box(-120, -140, 240, 280, 14), ink, 6);
                s.Flat(Forms.Box(-120, -140, 28, 280, 10), ink.Dark(0.3f));
                // Runs from -80 to 108, so its middle is at 14, like that of the 180 wide picture,
                // and 4 of paper show all round.
                s.Flat(Forms.Box(-80, -94, 188, 188, 18), new Ink(Palette.Paper));
            }
        ).With(covers[book]);

    private SceneObject Standing(int book, Vector2 foot, float size)
    {
        var small = stage.Standing(Cover(book), book == 0 ? foot with { X = -foot.X } : foot, size).Touchable();
        // Touchable leaves it with a collider, which stays off until a caller wants the small
        // books to be chosen.
        small.Require<Collider>().Enabled = false;
        return small;
    }

    private SpriteRenderer Leaf(int side, Sprite arrow)
    {
        // The first book's paper only holds the place until Dress gives the leaf its own.
        var leaf = stage.Prop(Paper(0), Middle + Vector2.UnitX * Half * side, parent: Open, order: 2).Touchable();
        stage.Prop(arrow, leaf.Position + new Vector2(1.25f * side, -1.15f), size: 0.9f, leaf, order: 3);
        return leaf.Picture();
    }

    private SceneObject Text()
    {
        var text = new SceneObject("Text", Open) { Position = Middle + new Vector2(Half, 0.55f) };
        text.Add(new TextRenderer { Style = Print, Order = 4 });
        // Ends 0.4 below Middle, clear of the arrow's centre at 1.15 below.
        text.Add(new BoxCollider { Size = new(3.3f, 1.9f) });
        return text;
    }
}
