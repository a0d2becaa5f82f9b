using Tembra.Art.Backdrops;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>
/// What things stand, lie and are gathered on in a place, made of what is found there. Every piece fills the size it is
/// asked for, in stage pixels, whatever it is made of.
/// </summary>
/// <param name="name">Its own among all furniture, because pictures are known by their names.</param>
/// <param name="basketry">What its baskets are like.</param>
public abstract class Furniture(string name, Basketry basketry)
{
    /// <summary>The height of a shelf on brackets.</summary>
    public const int ShelfHeight = 70;

    /// <summary>Room for the half of a contour that lies outside its form.</summary>
    private const float Margin = 3;

    private const float ShelfThickness = 27;
    private const float LongestSpan = 600;

    private const int PostWidth = 52;
    private const float PostShade = 10;

    /// <summary>How wide one support is. It gets narrower under a small table.</summary>
    protected virtual float LegWidth => 52;

    /// <summary>The colour of brackets, and of the marks round an empty place.</summary>
    protected abstract Ink Trim { get; }

    public static Furniture Of(Setting setting) => Furnishing.Of(setting);

    /// <summary>
    /// Things stand on its top, which is seen a little from above, five to fifteen pixels below its upper edge.
    /// </summary>
    public Sprite Table(int width, int height = 150) =>
        Piece(
            "table",
            width,
            height,
            s =>
            {
                using var _ = s.At(0, Margin - height / 2f);
                DrawTable(s, width - 2 * Margin, height - 2 * Margin);
            }
        );

    /// <summary>
    /// A board on brackets, or on legs where there is no wall. Things stand five pixels below its upper edge.
    /// </summary>
    /// <param name="height">More than the usual one lets the legs of a high shelf reach the ground.</param>
    /// <param name="legs">
    /// How far from the middle its two legs are, for one whose usual ones would be in the way.
    /// </param>
    public Sprite Shelf(int width, bool hangs, int height = ShelfHeight, int? legs = null) =>
        Piece(
            hangs ? "shelf" : $"standing shelf {legs}",
            width,
            height,
            s =>
            {
                using var _ = s.At(0, Margin - height / 2f);
                var room = width - 2 * Margin;
                if (hangs)
                    DrawBrackets(s, room);
                else
                    DrawLegs(s, room, ShelfThickness, height - 2 * Margin, legs);
                DrawTop(s, room, ShelfThickness);
            }
        );

    /// <summary>Something flat to lay things on. All but a rim of seventeen pixels is calm.</summary>
    public Sprite Tray(int width, int height = 160) =>
        Piece(
            "tray",
            width,
            height,
            s =>
            {
                using var _ = s.Lying(height);
                DrawTray(s, width - 2 * Margin, height - 2 * Margin);
            }
        );

    /// <summary>
    /// A pale board that sets a question or a group apart from the scenery. Its rim is twelve pixels wide.
    /// </summary>
    public Sprite Board(int width, int height) =>
        Piece("board", width, height, s => DrawBoard(s, width - 2 * Margin, height - 2 * Margin), Posture.Hangs);

    /// <summary>
    /// One of the posts on which a board stands out of doors. Its pivot is its foot, and its upper end belongs behind
    /// the board.
    /// </summary>
    public Sprite Post(int height) =>
        Piece("post", PostWidth, height, s => DrawPost(s, height)).WithPivot(0.5f, PostShade / 2 / height);

    /// <summary>
    /// A flat basket seen from above, so that all that lies in it can be counted. Its shade adds to its size.
    /// </summary>
    public Sprite Basket(int width, int height) =>
        Drawn.Sprite($"{name} basket {width}x{height}", s => basketry.DrawFlat(s, width, height));

    /// <summary>An arch over a flat basket, whose pivot lies between its two ends.</summary>
    public Sprite Handle(int width) => Drawn.Sprite($"{name} handle {width}", s => basketry.DrawHandle(s, width));

    /// <summary>A basket seen from the side. Lay <see cref="DeepBasketFront"/> over what is put into it.</summary>
    public Sprite DeepBasket => Piece("deep basket", Basketry.Width, Basketry.Height, basketry.DrawDeep);

    public Sprite DeepBasketFront =>
        Piece("basket front", Basketry.Width, Basketry.Height, basketry.DrawFront, Posture.Floats);

    /// <summary>The marked place where something belongs.</summary>
    public Sprite Slot(int width = 150, int height = 150, bool isRound = false) =>
        Piece(
            isRound ? "round slot" : "slot",
            width,
            height,
            s =>
            {
                var edge = isRound
                    ? Oval(0, 0, width / 2f - 7, height / 2f - 7)
                    : Craft.Centred(width - 14, height - 14, 16);
                s.Flat(edge, Ink.White.Alpha(0.7f));
                s.Flat(edge - edge.Moved(3, 4), Ink.Dusk.Alpha(0.14f));
                foreach (var (x, y, degrees) in Craft.Along(edge, 27, sides: 4))
                {
                    using var _ = s.At(x, y, 1, degrees);
                    s.Flat(Bead.Rounded(2), Trim.Dark(0.6f));
                    s.Flat(Bead, Trim);
                }
            },
            Posture.Floats
        );

    /// <summary>One of the marks round an empty place, about its middle.</summary>
    protected virtual Form Bead => Box(-8, -3, 16, 6, 3);

    /// <summary>The board of tables and shelves: from its upper edge at y = 0 down, about x = 0.</summary>
    protected abstract void DrawTop(Sketch s, float width, float height);

    /// <summary>One support, from y = 0 down to the ground, about x = 0.</summary>
    protected abstract void DrawLeg(Sketch s, float width, float height);

    protected abstract void DrawTray(Sketch s, float width, float height);

    protected abstract void DrawBoard(Sketch s, float width, float height);

    /// <summary>From its upper edge at y = 0 down. A very low one is a board alone.</summary>
    protected virtual void DrawTable(Sketch s, float width, float height)
    {
        var thickness = height < 50 ? height : Math.Clamp(height * 0.3f, 24, 36);
        if (thickness < height)
            DrawLegs(s, width, thickness, height);
        DrawTop(s, width, thickness);
    }

    /// <summary>How wide one leg is of something this wide.</summary>
    public float LegWidthOf(float width) => Math.Min(LegWidth, width * 0.36f);

    /// <summary>Where its legs are, from its middle.</summary>
    public float[] LegsOf(float width)
    {
        var reach = (width - LegWidthOf(width)) / 2 - Math.Min(16, width * 0.04f);
        return width > LongestSpan ? [0, -reach, reach] : [-reach, reach];
    }

    private void DrawLegs(Sketch s, float width, float top, float ground, float? apart = null)
    {
        const float Sunk = 6;
        const float Shade = 5;
        var leg = LegWidthOf(width);
        foreach (var x in apart is { } reach ? [-reach, reach] : LegsOf(width))
        {
            s.Flat(Oval(x, ground - Shade, leg * 0.5f, Shade), Ink.Dusk.Alpha(0.22f));
            using var _ = s.At(x, top - Sunk);
            DrawLeg(s, leg, ground - top + Sunk - Shade);
        }
    }

    private void DrawPost(Sketch s, float height)
    {
        const float Half = 9;
        var (top, foot) = (Margin - height / 2, (height - PostShade) / 2);
        s.Flat(Oval(0, foot, PostWidth / 2 - 1, PostShade / 2), Ink.Dusk.Alpha(0.22f));
        s.Bold(Box(-Half, top, 2 * Half, foot - top, 5), Trim, 4);
        s.Bold(Box(-Half - 5, foot - 12, 2 * Half + 10, 13, 5), Trim.Dark(0.1f), 3);
    }

    private void DrawBrackets(Sketch s, float width)
    {
        var reach = width / 2 - Math.Min(60, width * 0.2f);
        s.Flat(Box(6 - width / 2, ShelfThickness, width - 12, 8, 4), Ink.Dusk.Alpha(0.16f));
        foreach (var x in width > LongestSpan ? [0, -reach, reach] : new[] { -reach, reach })
        {
            using var _ = s.At(x, ShelfThickness);
            s.Bold(Box(-8, 0, 16, 34, 7), Trim, 4);
            s.Bold(Box(-15, -6, 30, 15, 5), Trim, 3);
        }
    }

    private Sprite Piece(string piece, int width, int height, Action<Sketch> draw, Posture posture = Posture.Stands) =>
        Composed.Drawn($"{name} {piece} {width}x{height}", width, height, draw, posture);
}
