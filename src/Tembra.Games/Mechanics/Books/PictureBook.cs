using Tembra.Art.Sketching;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Mechanics;

/// <summary>
/// A picture book whose pages turn. It lies closed at first, and each spread has a picture and its words.
/// </summary>
public sealed class PictureBook
{
    public const double TurnTime = 0.7;

    /// <summary>In which words and pictures come onto an open page.</summary>
    private const double TellingTime = 0.3;
    private const float Width = 330;
    private const float Height = 310;
    private const int ShelfWidth = 720;
    private const float Rim = 14;
    private const float PictureSize = 2.9f;
    private const float Half = Width / 2 / Screen.PixelsPerUnit;

    private static readonly TextStyle Page = new(Fonts.Learning, 32, Palette.Text) { Align = TextAlign.Center };
    private static readonly TextStyle Riddle = Page with { Size = 170 };

    private readonly Stage stage;
    private readonly Hue hue;
    private readonly Vector2 middle;
    private readonly List<(SceneObject? Left, SceneObject Right)> spreads = [];

    private readonly List<SceneObject> pictures = [];
    private readonly List<TextRenderer> prints = [];

    /// <summary>
    /// By spread, what lies over its picture while it tells its story, and what while a child is asked about it.
    /// </summary>
    private readonly Dictionary<int, (SceneObject[] Told, SceneObject Mark)> secrets = [];

    public PictureBook(Stage stage, Vector2 at, Sprite coverPicture, Hue hue)
    {
        (this.stage, this.hue, middle) = (stage, hue, at);
        Owner = new SceneObject("Book", stage.Play) { Position = at - Vector2.UnitX * Half };
        Cover = Leaf(side: 1, isCover: true);
        stage.Prop(
            Holders.Bubble.With(coverPicture),
            Cover.Position + new Vector2(Half - 0.13f, 0.13f),
            PictureSize,
            Cover,
            order: 1
        );
        Cover.Touchable().Active = true;
        spreads.Add((null, Cover));
        stage.Key.HidesItsThings = true;
        foreach (var round in stage.Rounds)
            round.Prepare(() => stage.Arrivals.Hold(TurnTime));
    }

    public SceneObject Owner { get; }

    /// <summary>What a child taps to open the book.</summary>
    public SceneObject Cover { get; }

    /// <summary>The spread that lies open, from 1; 0 while the book is closed.</summary>
    public int OpenAt { get; private set; }

    /// <summary>Stands it on a shelf that comes and goes with it.</summary>
    public PictureBook OnShelf()
    {
        stage
            .Shelf(ShelfWidth, middle - Vector2.UnitY * Height / 2 / Screen.PixelsPerUnit, order: -6)
            .Add(new GoesWith { Leader = Owner });
        return this;
    }

    /// <param name="told">Lies over the picture, unless the book keeps a secret.</param>
    public void AddSpread(Sprite picture, Line words, Sprite? told = null)
    {
        var (left, right) = (Leaf(side: -1), Leaf(side: 1));
        pictures.Add(stage.Prop(picture, left.Position - Vector2.UnitX * Half, PictureSize, left, order: 1));
        var print = Printed(words.Shown(stage.Language), Page);
        prints.Add(print.Require<TextRenderer>());
        if (told is not null)
            secrets[spreads.Count] = (
                [print, stage.Prop(told, left.Position - Vector2.UnitX * Half, PictureSize, left, order: 2)],
                Printed("?", Riddle).Hidden()
            );
        spreads.Add((left, right));

        SceneObject Printed(string text, TextStyle style)
        {
            var line = new SceneObject("Words", right) { LocalPosition = Vector2.UnitX * Half };
            Print(line.Add(new TextRenderer { Style = style, Order = 1 }), text);
            return line;
        }
    }

    /// <summary>Where a spread shows its picture.</summary>
    public SceneObject PictureOf(int spread) => pictures[spread - 1];

    /// <summary>Gives a spread another picture.</summary>
    public void Shows(int spread, Sprite picture) =>
        pictures[spread - 1].Picture().Sprite = picture.Fitted(PictureSize, PictureSize);

    /// <summary>Tells on the same spread how the story went on.</summary>
    public void TellsOn(int spread, Sprite picture, Line words)
    {
        Shows(spread, picture);
        Print(prints[spread - 1], words.Shown(stage.Language));
    }

    /// <summary>
    /// Puts a question mark in the place of what a spread tells, beside a picture that gives nothing away.
    /// </summary>
    public void KeepsSecret(int spread, Sprite seen) => Tell(spread, seen);

    /// <summary>Shows what a spread tells again.</summary>
    public void Tells(int spread) => Tell(spread, instead: null);

    private static void Print(TextRenderer print, string text) =>
        (print.Text, print.MaxWidth) = (text, Printing.EvenWidth(text, print.Style, Width - 4 * Rim));

    private void Tell(int spread, Sprite? instead)
    {
        if (!secrets.TryGetValue(spread, out var page))
            return;
        foreach (var part in page.Told)
            if (instead is null)
                part.Appear(TellingTime);
            else
                part.Active = false;
        page.Mark.Active = instead is not null;
        if (instead is not null)
            Shows(spread, instead);
    }

    /// <summary>Turns one leaf over, forwards or back, so that the given spread lies open.</summary>
    public void TurnTo(int spread)
    {
        if (spread == OpenAt || spread < 0 || spread >= spreads.Count)
            return;
        var (from, to) = (spreads[OpenAt], spreads[spread]);
        var (lifted, covered, uncovered, laid) =
            spread > OpenAt ? (from.Right, from.Left, to.Right, to.Left) : (from.Left, from.Right, to.Left, to.Right);
        OpenAt = spread;
        stage.Arrivals.Hold(TurnTime);

        Owner.MoveTo(spread == 0 ? middle - Vector2.UnitX * Half : middle, TurnTime);
        Lay(uncovered, order: 0, width: 1);
        Lay(covered, order: 0, width: 1);
        Lay(lifted, order: 1, width: 1);
        lifted!
            .ScaleTo(new Vector2(0, 1), TurnTime / 2)
            .Ease(Ease.InQuad)
            .Then(() =>
            {
                lifted!.Active = false;
                Lay(laid, order: 1, width: 0);
                laid!.ScaleTo(1, TurnTime / 2).Ease(Ease.OutQuad).Then(() => covered?.Active = false);
            });
    }

    private static void Lay(SceneObject? leaf, int order, float width)
    {
        if (leaf is not null)
            (leaf.Active, leaf.Scale, leaf.Require<SortingGroup>().Order) = (true, new Vector2(width, 1), order);
    }

    /// <summary>
    /// The edges of the pages, which lie between the back cover and a front cover that is a little smaller.
    /// </summary>
    private static void PaintPages(Sketch s, Hue hue)
    {
        const float Left = -Width / 2;
        const float Top = -Height / 2;
        s.Flat(Box(Left, Top + 8, Width - 7, Height - 15, 4), new Ink(Palette.Paper));
        s.Line(
            FormattableString.Invariant(
                $"M{Left + 8} {-Top - 14}H{-Left - 14}V{Top + 12}M{Left + 8} {-Top - 20}H{-Left - 20}"
            ),
            Ink.Dusk.Alpha(0.25f),
            2
        );
        s.Solid(Box(Left, Top, Width - 24, Height - 26, Rim), new Ink(hue.Color), depth: Rim / 2);
    }

    /// <summary>One side of a sheet, hinged at the spine.</summary>
    private SceneObject Leaf(int side, bool isCover = false)
    {
        var look = Composed.Drawn(
            $"book leaf {hue} {side} {isCover}",
            Width,
            Height,
            s =>
            {
                var leaf = Box(-Width / 2, -Height / 2, Width, Height, Rim);
                s.Solid(leaf, new Ink(hue.Color), depth: Rim / 2);
                if (isCover)
                    PaintPages(s, hue);
                var spine = -side * Width / 2;
                if (!isCover)
                    s.Flat(
                        Box(side > 0 ? spine : Rim - Width / 2, Rim - Height / 2, Width - Rim, Height - 2 * Rim, 4),
                        new Ink(Palette.Paper)
                    );
                s.Flat(leaf & Box(spine - Rim, -Height / 2, 2 * Rim, Height), Ink.Dusk.Alpha(isCover ? 0.25f : 0.08f));
            }
        );
        var leaf = stage.Prop(look.WithPivot(side > 0 ? 0 : 1, 0.5f), Owner.Position, parent: Owner);
        leaf.Add(new SortingGroup());
        leaf.Add(new BurstSurface());
        return leaf.Hidden();
    }
}
