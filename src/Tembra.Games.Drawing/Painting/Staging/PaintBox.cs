/*
 * Builds an easel whose wooden frame carries four tools and seven paints, and connects them to a
 * paint manager. PaintingEasel and DoubleEasel both go through Build, which makes the easel, has
 * Prepare set its brush and page, and fills the manager's two toggle groups. A double easel adds a
 * second sheet that is only prepared, so both sheets share one set of tools. Other code picks
 * toggles by their place in the groups, so the order of the two tables matters.
 */
using ToggleType = Tembra.Games.Drawing.Painting.Studio.PaintToggleHandler.ToggleType;

namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>An easel of paper whose frame holds the tools on the left and the pots of paint below.</summary>
public static class PaintBox
{
    private const float Step = 1.3f;

    /// <summary>In page units.</summary>
    private const float PencilWidth = 10;

    private static readonly Bounds Sheet = new(new(-3.6f, -2.3f), new(4.9f, 3.2f));

    /// <summary>
    /// The first paint starts out marked. SingleDrawing taps the third from the end, which is red
    /// here, so adding or moving a paint can change its turns.
    /// </summary>
    private static readonly Hue[] Paints =
    [
        Hue.Blue,
        Hue.Green,
        Hue.Yellow,
        Hue.Orange,
        Hue.Red,
        Hue.Purple,
        Hue.Brown,
    ];

    /// <summary>
    /// The pencil must stay first, as Build takes entry 0 for PencilToggle, and the small brush
    /// second, as the turns of a single drawing tap entry 1. Widths are multiples of the pencil's.
    /// </summary>
    private static readonly (ToggleType Type, float Width, Action<Sketch> Draw)[] Tools =
    [
        (ToggleType.Pencil, 1, Pencil),
        (ToggleType.Brush_Small, 2.5f, s => PaintBrush(s, 9)),
        (ToggleType.Brush_Large, 5.5f, s => PaintBrush(s, 19)),
        (ToggleType.eraser, 6.5f, Eraser),
    ];

    private static readonly Sprite Chosen = Composed.Drawn(
        "chosen paint",
        104,
        104,
        s =>
        {
            s.Flat(Forms.Box(-49, -49, 98, 98, 26), Ink.White);
            s.Edge(Forms.Box(-48, -48, 96, 96, 26), Ink.Dusk, 5);
        }
    );

    /// <summary>Makes the easel, with its paint manager.</summary>
    /// <param name="outline">Makes it a colouring page.</param>
    public static Easel PaintingEasel(this Stage stage, PaintManager paint, Figure? outline = null) =>
        Build(stage, paint, Sheet, outline);

    /// <summary>The same with two sheets side by side. The tools begin on the left one, whose root holds all.</summary>
    public static (Easel Left, Easel Right) DoubleEasel(this Stage stage, PaintManager paint)
    {
        // The sheet's centre is at 0.65, so the left half ends at 0.53 and the right one begins at
        // 0.77, each 4.13 wide.
        const float HalfGap = 0.12f;
        var left = Build(stage, paint, Sheet with { Max = new(Sheet.Center.X - HalfGap, Sheet.Max.Y) }, outline: null);
        // Draws no frame of its own: the left easel's board is widened by the distance to the full
        // sheet's right edge and so lies behind this one too.
        var right = new Easel(
            stage,
            Surfaces.Paper with
            {
                Surround = static (_, _, _) => { },
            },
            Sheet with
            {
                Min = new(Sheet.Center.X + HalfGap, Sheet.Min.Y),
            }
        );
        // Prepare rather than Build, which would add a second set of toggles to the same groups
        // and point paint.lineConfig at this easel.
        Prepare(right, paint, outline: null);
        right.Root.Reparent(left.Root);
        return (left, right);
    }

    private static float ScaleOf(PaintManager paint) =>
        paint.isDrawingTreatedAsOpportunity ? PaintManager.OpportunityScale : PaintManager.PencilScale;

    private static void Prepare(Easel easel, PaintManager paint, Figure? outline)
    {
        // Divides by the scale that Build multiplies into m_Size, so the two cancel out: in page
        // units the pencil comes to 10, the small brush to 25, the large one to 55 and the eraser
        // to 65.
        easel.Line.Brush = StockBrushes.Paint(PencilWidth / ScaleOf(paint));
        (easel.Canvas.DefaultBGColor, easel.Canvas.PageConfig) = (Palette.Paper, PageFor(easel, paint, outline));
    }

    private static Easel Build(Stage stage, PaintManager paint, Bounds area, Figure? outline)
    {
        const float Shelf = Step * Screen.PixelsPerUnit - 6;
        var easel = new Easel(
            stage,
            Surfaces.Paper with
            {
                Surround = Surfaces.Board(
                    new Ink(Palette.Wood),
                    Shelf,
                    Shelf,
                    (Sheet.Max.X - area.Max.X) * Screen.PixelsPerUnit
                ),
            },
            area
        );
        Prepare(easel, paint, outline);
        paint.lineConfig = easel.Line;

        // Places are reckoned from the full Sheet, not from area, so the tools stay put when the
        // left half is built. They run down from 2.5 in steps of 1.36. Each carries the paper's
        // colour, with which the eraser covers paint.
        foreach (var (place, (type, width, draw)) in Tools.Index())
            Add(
                Composed.Drawn($"tool {type}", 104, 104, s => s.Put(draw, 0, 0, degrees: 40)),
                new Vector2(Sheet.Min.X - 0.74f, Sheet.Max.Y - 0.7f - place * 1.36f),
                paint.toolsToggleGroup,
                new()
                {
                    m_ToggleType = type,
                    m_Color = Palette.Paper,
                    m_Size = ScaleOf(paint) * width,
                }
            )
                .Owner.Add(new Animator { States = new AnimationSet().While(PaintManager.IsSelected, Motions.Sway) });
        foreach (var (place, hue) in Paints.Index())
            Add(
                Composed.Drawn($"{hue} paint", 104, 104, s => Pot(s, new Ink(hue.Color))),
                new Vector2(Sheet.Min.X - 0.3f + place * 1.36f, Sheet.Min.Y - 0.74f),
                paint.colorToggleGroup,
                new() { m_ToggleType = ToggleType.Colour, m_Color = hue }
            ).SwitchedOn += paint.UpdateSparkleOnColorSwitch;
        // Needs the filled group, so it follows the loops.
        paint.PencilToggle = paint.toolsToggleGroup[0];
        easel.Root.Add(paint);
        return easel;

        PaintToggle Add(Sprite picture, Vector2 at, List<PaintToggle> group, PaintToggleHandler handler)
        {
            var thing = stage.Prop(picture, at, parent: easel.Root, order: 3).Touchable();
            var mark = stage.Prop(Chosen, at, parent: thing, order: 2);
            // The group is still empty when its first toggle is made, so just that one starts with
            // its mark showing.
            mark.Active = group.Count == 0;
            Fx.Sparkle.Create(thing).Owner.Scale = new Vector2(0.5f);
            thing.Add(handler);
            group.Add(
                thing.Add(
                    new PaintToggle
                    {
                        Group = group,
                        Mark = mark,
                        Sound = null,
                    }
                )
            );
            return group[^1];
        }
    }

    private static PageConfig PageFor(Easel easel, PaintManager paint, Figure? outline)
    {
        var size = easel.PageSize;
        if (outline is null)
            return new BlankPageConfig
            {
                Size = paint.isDrawingTreatedAsOpportunity ? PageMeasures.OpportunityPageFor(size) : size,
            };
        // The outline is drawn as a square as high as the page, then fitted into the page's full
        // size.
        var lines = outline.Drawn(Palette.Text, side: size.Y, width: 7);
        return new SketchedPageConfig(
            Composed.Painted(
                $"page {outline.Name}",
                size.X,
                size.Y,
                canvas => canvas.DrawFitted(lines, Composed.Around(0, 0, size.X, size.Y))
            ),
            size
        );
    }

    private static void Pot(Sketch s, Ink paint)
    {
        s.Bold(Forms.Curve("M-33-20L-27 30Q0 42 27 30L33-20Z"), paint, 7);
        s.Bold(Forms.Oval(0, -21, 35, 13), Ink.White, 0);
        s.Flat(Forms.Oval(0, -21, 28, 8), paint);
    }

    private static void Pencil(Sketch s)
    {
        s.Bold(Forms.Polygon(-10, 24, 10, 24, 0, 48), 0xFBE3B8, 0);
        s.Flat(Forms.Polygon(-4, 38, 4, 38, 0, 48), Ink.Dusk);
        s.Bold(Forms.Box(-10, -46, 20, 70, 3), new Ink(Palette.Yellow), 5);
    }

    private static void PaintBrush(Sketch s, float half)
    {
        // The metal band is drawn last to hide the joint at 8, where handle and bristles meet.
        // Bristles and band widen with half, while the handle stays 12 wide.
        s.Bold(Forms.Box(-6, -48, 12, 56, 6), new Ink(Palette.Red), 3);
        s.Bold(Forms.Leaf(0, 8, 42, 180, half / 30), new Ink(Palette.Brown), 4);
        s.Bold(Forms.Box(-half * 0.7f, 0, half * 1.4f, 15, 3), 0xC9D2DC, 3);
    }

    private static void Eraser(Sketch s)
    {
        // The blue sleeve goes over the pink and ends at 4, leaving the lower 30 of the rubber to
        // be seen.
        s.Bold(Forms.Box(-19, -34, 38, 68, 9), new Ink(Palette.Pink), 5);
        s.Bold(Forms.Box(-20, -36, 40, 40, 5), new Ink(Palette.Blue), 5);
    }
}
