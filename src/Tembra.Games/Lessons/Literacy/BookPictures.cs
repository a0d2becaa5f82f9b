/*
 * Paints one book from the front, back, spine and inside, and its cover with a single part ringed.
 * The views share the title, hero and hue given to the constructor, which keeps them recognisable
 * as the same book. Each goes through View, which sets the size and the name; the ringed ones go
 * through Ringed first, which starts from the same DrawFront as the plain cover. Coordinates count
 * from the middle of the picture.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// One picture book, seen from each side, and its cover with one part ringed. The covers show no edge that a child could
/// take for the spine.
/// </summary>
public sealed class BookPictures(string title, Thing hero, Hue hue)
{
    /// <summary>
    /// The open book is the widest view, 182 across plus its outline, so it only just fits.
    /// </summary>
    private const float Width = 190,
        Height = 200;
    private const string Author = "Ana Luna";

    /// <summary>
    /// DrawFront and Ringed share these boxes, so a ringed part sits exactly where it does on the
    /// plain cover. They are stacked without touching: the title ends at -43, the hero runs from
    /// -36 to 44, the author starts at 54.5.
    /// </summary>
    private static readonly SKRect TitleBox = Around(0, -62, 108, 38),
        HeroBox = Around(0, 4, 80, 80),
        AuthorBox = Around(0, 66, 80, 23);

    private static readonly Form Paper = Box(-59, -84, 118, 168, 8);

    private Ink Cloth => new(hue.Color);
    private Ink Sheet => Cloth.Light(0.8f);

    public Sprite Front => View("front", DrawFront);
    public Sprite TitleRinged => Ringed("title", Lettering.Of(title), TitleBox);
    public Sprite PictureRinged => Ringed("picture", hero, HeroBox);
    public Sprite AuthorRinged => Ringed("author", Lettering.Of(Author), AuthorBox);

    public Sprite Back =>
        View(
            "back",
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Box(-72, -92, 144, 184, 8), Cloth, 4);
                s.Line("M-52-56H52M-52-38H52M-52-20H20", Ink.White, 6);
                s.Flat(Box(-54, 38, 62, 38, 3), Ink.White);
                s.Line(
                    "M-46 45V69M-41 45V69M-32 45V69M-29 45V69M-21 45V69M-14 45V69M-11 45V69M-8 45V69M0 45V69",
                    Ink.Dusk,
                    2.5f
                );
            }
        );

    public Sprite Spine =>
        View(
            "spine",
            canvas =>
            {
                var s = new Sketch(canvas);
                // The edge of the pages goes first; the spine then reaches to x = 22 and covers
                // the seam at 20.
                s.Bold(Polygon(20, -92, 44, -78, 44, 78, 20, 92), Cloth.Dark(0.3f), 2);
                s.Bold(Box(-28, -92, 50, 184, 10), Cloth, 5);
                s.Line("M-22-72H16M-22 72H16", Ink.White, 4);
                // Turns what follows by a quarter about x = -3, the middle of the spine (-28 + 50
                // / 2), so the label and title are laid out as if level and run along it.
                using var _ = s.At(-3, 0, degrees: 90);
                s.Flat(Box(-58, -17, 116, 34, 6), Ink.White);
                canvas.DrawFitted(Lettering.Of(title), Around(0, 0, 108, 34));
            }
        );

    public Sprite Pages =>
        View(
            "pages",
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Box(-91, -58, 182, 124, 8), Cloth, 3);
                // Only the right-hand page is given; Paired mirrors it to the left. The lines of
                // text then go on the right, and the hero at -42, the middle of the left page.
                var leaves = Curve("M0-54Q40-72 84-60V54Q40 44 0 60Z").Paired;
                s.Flat(leaves, Ink.White);
                s.Edge(leaves, Ink.Dusk.Light(0.5f), 2);
                s.Line("M0-54V60M16-32H70M16-14H70M16 4H70M16 22H50", Ink.Dusk.Light(0.45f), 3);
                canvas.DrawFitted(hero, Around(-42, -4, 64, 64));
            }
        );

    private Sprite View(string side, Action<SKCanvas> paint) =>
        Painted($"{side} of the {hue} book '{title}'", Width, Height, paint);

    /// <summary>The other parts are covered, so that nobody points at the right part on a wrong cover.</summary>
    private Sprite Ringed(string part, Sprite picture, SKRect box) =>
        View(
            $"ringed {part}",
            canvas =>
            {
                DrawFront(canvas);
                var (s, ring) = (
                    new Sketch(canvas),
                    Box(box.Left - 8, box.Top - 3, box.Width + 16, box.Height + 6, 14)
                );
                // A fresh sheet hides the title, hero and author that DrawFront has just painted,
                // and then the one wanted part goes back on top. Drawn in another order, the sheet
                // would hide that part too.
                s.Flat(Paper, Sheet);
                canvas.DrawFitted(picture, box);
                // The dark stroke is 11 wide and the yellow one over it 6, which leaves a dark rim
                // of 2.5 on either side so that the ring stands out.
                s.Edge(ring, Ink.Dusk, 11);
                s.Edge(ring, new Ink(Palette.Yellow), 6);
            }
        );

    private void DrawFront(SKCanvas canvas)
    {
        var s = new Sketch(canvas);
        s.Bold(Box(-72, -92, 144, 184, 8), Cloth, 4);
        s.Flat(Paper, Sheet);
        canvas.DrawFitted(Lettering.Of(title), TitleBox);
        canvas.DrawFitted(hero, HeroBox);
        canvas.DrawFitted(Lettering.Of(Author), AuthorBox);
    }
}
