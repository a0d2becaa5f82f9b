/*
 * Builds a five-page alphabet book and drives it by named triggers. Apart from the trigger that
 * removes the book, SetTrigger ends in Carry, which moves the whole book between shelf and middle,
 * or in TurnTo, which turns its leaves. Both hand over to SettleAs, which hides the print, reports
 * no state while things move, then names the state reached and shows the open page's print. The
 * print hangs on Pages and not on the book's own object, so it neither moves nor shrinks with the
 * book and has to be hidden meanwhile. StaysForFarewell only stages the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.LetterBooks;

/// <summary>
/// An alphabet book of five pages that waits on a shelf, comes to the middle and turns its leaves, all by triggers.
/// </summary>
public sealed class LetterBook
{
    /// <summary>
    /// The constructor makes one page for each of its things, while ShowPrint looks up the pages
    /// from 1 to this number, so exactly this many things have to be passed.
    /// </summary>
    public const int PageCount = 5;
    /// <summary>
    /// Aside and Closed are the values of CurrentState with the leaves shut; an open page gives
    /// "Book_P1" to "Book_P5".
    /// </summary>
    public const string Aside = "BookSide_Static_Ideal";
    public const string Closed = "BigBookIdeal";

    private const float SmallScale = 0.55f;
    private const int StandWidth = 720;
    private static readonly Vector2 Middle = new(0, 1);

    private readonly PictureBook book;

    /// <summary>What the book stands on while it is read.</summary>
    private readonly SceneObject stand;
    /// <summary>
    /// Where PictureBook first put the book. The constructor reads it before moving the book to its
    /// shelf, and Carry brings the book back here.
    /// </summary>
    private readonly Vector2 closedPlace;
    /// <summary>
    /// MakeRoom changes it, so that later trips aside end at the side shelf too.
    /// </summary>
    private Vector2 asidePlace;
    private Tween? settling;

    /// <param name="first">The letter of page 1.</param>
    /// <param name="things">By page, something that begins with its letter in both languages.</param>
    public LetterBook(Stage stage, char first, Thing[] things, Hue hue)
    {
        book = new PictureBook(stage, Middle, Lettering.Of("ABC"), hue);
        var cover = book.Cover.Picture().LocalBounds.Size;
        (closedPlace, asidePlace) = (Owner.Position, StandingOn(BookRounds.Shelf));
        // The centre of the right-hand page. The open book reaches one cover's width to either
        // side of Middle, so a cover 4 units wide puts the print 2 units to the right.
        var print = Middle + new Vector2(cover.X / 2, 0);
        stand = stage.Shelf(StandWidth, Middle - Vector2.UnitY * cover.Y / 2, order: -6);
        stand.Opacity = 0;
        Pages = new SceneObject("Pages", stage.Play);
        List<AudioClip> readings = [];
        List<SceneObject> letters = [];
        foreach (var (index, thing) in things.Index())
        {
            // Pages count from 1 and indexes from 0: if the first letter is A, index 2 gives the
            // letter C on "Page 3".
            var (letter, page) = ((char)(first + index), new SceneObject(PageName(index + 1), Pages).Hidden());
            book.AddSpread(thing, Line.Empty);
            // Any language other than English gets the Spanish name.
            var word = stage.Language == Language.English ? thing.English.Name : thing.Spanish.Name;
            stage.Prop(Lettering.Of(word, size: 44), print - new Vector2(0, 1.2f), parent: page, order: 3);
            letters.Add(
                stage.Prop(
                    Lettering.Of($"{letter}{char.ToLowerInvariant(letter)}", size: 140),
                    print + new Vector2(0, 0.35f),
                    parent: page,
                    order: 3
                )
            );
            readings.Add(stage.Clip(BookRounds.Reading(letter, thing)));
        }
        (Readings, Letters) = ([.. readings], letters);
        (Owner.Position, Owner.Scale) = (asidePlace, new Vector2(SmallScale));

        LeftPage = stage
            .Prop(
                Controls.Button("turn the page back", Palette.Blue, s => s.Line("M12-26L-16 0L12 26", Ink.White, 16)),
                Middle - Vector2.UnitX * (cover.X + 0.85f),
                size: 1.4f
            )
            .Touchable()
            .Hidden();
        RightPage = stage
            .Prop(
                Controls.Button("turn the page", Palette.Blue, s => s.Line("M-12-26L16 0L-12 26", Ink.White, 16)),
                Middle + Vector2.UnitX * (cover.X + 0.85f),
                size: 1.4f
            )
            .Touchable()
            .Hidden();
        TextArea = new SceneObject("Letter area", Pages) { Position = print }.Hidden();
        TextArea.Add(new BoxCollider { Size = new(2.8f) });
        Highlight = MakeHighlight(stage, print + new Vector2(0, 0.3f));
        GreenButton = new BookButton(stage, BookRounds.Button);
    }

    public SceneObject Owner => book.Owner;
    public SceneObject Cover => book.Cover;

    /// <summary>Holds the pages' print, of which that of the open page is shown.</summary>
    public SceneObject Pages { get; }

    // What the open book is touched by.
    public SceneObject LeftPage { get; }
    public SceneObject RightPage { get; }
    public SceneObject TextArea { get; }
    public BookButton GreenButton { get; }

    /// <summary>Lights up the letter, at "Highlight_1" to "Highlight_5".</summary>
    public Animator Highlight { get; }

    // By page.
    public AudioClip[] Readings { get; }
    public IReadOnlyList<SceneObject> Letters { get; }

    /// <summary>From 1; 0 while the book is closed.</summary>
    public int Page => book.OpenAt;

    /// <summary>The page that was opened last, from 1.</summary>
    public int LastPage { get; private set; }

    /// <summary>Null while the book or one of its leaves is moving.</summary>
    public string? CurrentState { get; private set; } = Aside;

    /// <summary>
    /// Switches both arrows and the letter area together; the green button is not touched by it.
    /// </summary>
    public bool AreasAreOpen
    {
        set => LeftPage.Active = RightPage.Active = TextArea.Active = value;
    }

    /// <summary>Leaves its shelf for the one at the side, before something else takes the middle.</summary>
    public void MakeRoom() => Owner.Position = asidePlace = StandingOn(BookRounds.SideShelf);

    /// <summary>It stands there once more after the stage has been cleared, with all that was found on the wall.</summary>
    public void StaysForFarewell(Stage stage)
    {
        var title = Holders.Bubble.With(Lettering.Of("ABC")).Fitted(2.9f, 2.9f);
        stage.Reunites(
            [
                Mounting.Compose(
                    Cover.Picture().Sprite!,
                    title,
                    2.9f * Screen.PixelsPerUnit / title.PixelSize.X,
                    new(-0.13f, 0.13f)
                ),
            ],
            level: -2.6f,
            size: 2.6f
        );
        stage.Reunites(
            stage.Rounds[^1].Lesson.Right.Select((letter, place) => Holders.Block(Hue.At(place)).With(letter.Picture)),
            level: -3.9f,
            step: 1.5f,
            size: 1.3f
        );
        // The last round is left out, as its letters have just been staged as blocks.
        Sprite[] found =
        [
            .. stage
                .Rounds.SkipLast(1)
                .SelectMany(round => round.Options.Where(option => option.IsRight))
                .Select(option => option.Choice.Picture),
        ];
        // Has to give one hue per picture in found, in the same order, because both are read by
        // the same place and both give their last entry to the picture card.
        Hue[] hues = [.. stage.Rounds.SkipLast(1).SelectMany(BookRounds.HuesFound)];
        // All that is written has one size of type. The last was a picture.
        var written = Mounting.All(found[..^1], place => Cards.Blank(hues[place]));
        stage.Exhibits(
            written.Select(card => card.Whole).Append(Cards.Picture(found[^1], hues[^1])),
            new Vector2(0, 2.1f),
            step: 1.85f
        );
    }

    /// <summary>
    /// Paging runs through 0, the closed book: next from page 5 gives (5 + 1) % 6 = 0 and closes
    /// it, next from the closed book opens page 1, and previous from page 1 closes it.
    /// </summary>
    public void SetTrigger(string trigger)
    {
        switch (trigger)
        {
            case "MoveBookToCenter":
                Carry(closedPlace, 1, Closed);
                break;
            case "MoveBookSide":
            // The condition belongs to this label alone, not to "MoveBookSide". The button sends a
            // closed book aside and otherwise falls to the case below, which closes an open one.
            // During a move CurrentState is null, so that case is taken then too, and TurnTo
            // ignores it if the page is already 0.
            case "TouchGreenButton" when CurrentState == Closed:
                Carry(asidePlace, SmallScale, Aside);
                break;
            case "TouchGreenButton":
                TurnTo(0);
                break;
            case "MoveToNextpage":
                TurnTo((Page + 1) % (PageCount + 1));
                break;
            case "MoveToPreviousPage":
                TurnTo(Page - 1);
                break;
            case "AsideBookPoofOut":
                Fx.Poof.PlayAt(Move.Tap(Cover).Grip);
                Owner.Active = false;
                break;
            default:
                // "Page3" is cut to "3" and opens page 3. A trigger whose rest is not a number
                // makes int.Parse throw.
                TurnTo(int.Parse(trigger["Page".Length..]));
                break;
        }
    }

    /// <summary>
    /// Gives the centre at which the shrunken cover has its lower right corner on the place. A
    /// cover of 4 by 6 units is shifted by 0.55 * (-4, 6) / 2 = (-1.1, 1.65).
    /// </summary>
    private Vector2 StandingOn(Vector2 place)
    {
        var cover = Cover.Picture().LocalBounds.Size;
        return place + SmallScale * new Vector2(-cover.X, cover.Y) / 2;
    }

    private static string PageName(int number) => $"Page {number}";

    /// <summary>
    /// The looping "off" clip keeps the marker invisible until a trigger comes. All five triggers
    /// play the same two-second glow, and order 2 keeps it behind the letters, which have order 3.
    /// </summary>
    private static Animator MakeHighlight(Stage stage, Vector2 at)
    {
        var glow = new AnimationClip("glow", 2).Fade("", (0, 0), (0.25f, 1), (1.7f, 1), (2, 0));
        var states = new AnimationSet(new AnimationClip("off", 1, ClipEnd.Loop).Fade("", (0, 0), (1, 0)));
        for (var page = 1; page <= PageCount; page++)
            states.OnTrigger($"Highlight_{page}", glow);
        var marker = Drawn.Sprite(
            "letter highlight",
            s => s.Flat(Box(-120, -80, 240, 160, 24), Paints.Lemon.Alpha(0.7f))
        );
        return stage.Prop(marker, at, order: 2).Add(new Animator { States = states, BlendTime = 0 });
    }

    /// <summary>
    /// Position, scale and stand all change within TurnTime, and SettleAs waits 0.1 seconds longer,
    /// so the state is named only after they are done. The stand shows only under a book in the
    /// middle.
    /// </summary>
    private void Carry(Vector2 place, float scale, string state)
    {
        Owner.MoveTo(place, PictureBook.TurnTime);
        Owner.ScaleTo(scale, PictureBook.TurnTime);
        stand.FadeTo(state == Closed ? 1 : 0, PictureBook.TurnTime);
        SettleAs(state);
    }

    /// <summary>
    /// Asking for the page already open does nothing, so CurrentState does not pass through null.
    /// Closing keeps LastPage: from page 3, TurnTo(0) leaves it at 3.
    /// </summary>
    private void TurnTo(int page)
    {
        if (page == Page)
            return;
        book.TurnTo(page);
        LastPage = page > 0 ? page : LastPage;
        SettleAs(page == 0 ? Closed : $"Book_P{page}");
    }

    /// <summary>
    /// A new move may begin before the last has settled. The earlier wait is stopped first, as its
    /// callback would otherwise name a state that has been overtaken.
    /// </summary>
    private void SettleAs(string state)
    {
        CurrentState = null;
        ShowPrint(0);
        settling?.Stop();
        settling = Pages
            .Animate(0, 1, PictureBook.TurnTime + 0.1, _ => { })
            .Then(() =>
            {
                CurrentState = state;
                ShowPrint(Page);
            });
    }

    /// <summary>
    /// No page has the number 0, so 0 hides them all.
    /// </summary>
    private void ShowPrint(int page)
    {
        for (var number = 1; number <= PageCount; number++)
            Pages.Part(PageName(number)).Active = number == page;
    }
}
