/*
 * Lays out a two-row graph and draws the signboard behind it from the same constants, so that the
 * drawn cells and the real places coincide. The constructor works from the outside in: the board,
 * then its two rows as children, then the places within each row. Labels are made separately for a
 * round's quantities, and are set at the rows' positions at the time of the call.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Graphs;

/// <summary>A graph of two rows on a signboard: each has a label, a drop zone and a place for every vote.</summary>
public sealed class VoteGraph
{
    /// <summary>
    /// A row has no place for a seventh vote: column indices run from 0 to 5.
    /// </summary>
    public const int Columns = 6;
    private const float Cell = 1.3f;
    private const float RowHeight = 1.6f;
    private const float LabelWidth = 2.4f;
    /// <summary>
    /// 2.4 + 6 * 1.3 = 10.2, so the board spans x from -5.1 to 5.1 and the cells begin at -2.7.
    /// </summary>
    private const float Width = LabelWidth + Columns * Cell;

    private static readonly Vector2 Middle = new(0, 1.7f);
    private static readonly Sprite Look = Drawn.Sprite(
        "vote graph",
        s =>
        {
            const float Unit = Screen.PixelsPerUnit;
            // The left edge is negative, so `-2 * left` is the full width. In the drawing y grows
            // downwards, unlike in the scene.
            var (left, row) = (-Width / 2 * Unit, RowHeight * Unit);
            var wood = new Ink(Palette.Wood);
            s.Bold(Box(left + 70, 0, 28, 250, 6).Paired, wood.Dark(0.2f), 4);
            s.Bold(Box(left - 16, -row - 16, 32 - 2 * left, 2 * row + 32, 18), wood, 6);
            s.Flat(Box(left, -row, -2 * left, row), new Ink(Palette.Paper));
            s.Flat(Box(left, 0, -2 * left, row), 0xE4F4FD);
            for (var column = 0; column < Columns; column++)
            {
                var x = left + (LabelWidth + column * Cell) * Unit;
                // The first line parts the labels from the votes, and is darker than those between
                // cells.
                s.Edge(Polygon(x, -row, x, row), Ink.Dusk.Light(column == 0 ? 0 : 0.7f), 4);
            }
            s.Edge(Polygon(left, 0, -left, 0), Ink.Dusk, 4);
        }
    );

    private readonly Stage stage;

    public VoteGraph(Stage stage)
    {
        this.stage = stage;
        Board = stage.Prop(Look, Middle, order: -5).Unseen();
        // The board must exist by now, since the rows become its children. The upper row, at +0.8,
        // gets index 0.
        Rows = [Row(RowHeight / 2), Row(-RowHeight / 2)];
        Places = Array.ConvertAll(Rows, PlacesIn);
    }

    public SceneObject Board { get; }

    /// <summary>The drop zones, from the top.</summary>
    public SceneObject[] Rows { get; }

    /// <summary>By row and column.</summary>
    public SceneObject[][] Places { get; }

    public static Sprite LabelOf(Quantity votes) =>
        Composed.Painted(
            $"{votes.Count} votes for {votes.Thing}",
            176,
            104,
            canvas =>
            {
                canvas.DrawFitted(votes.Thing, Composed.Around(-42, 0, 88, 88));
                canvas.DrawFitted(Lettering.Of(votes.Count), Composed.Around(50, 0, 70, 92));
            }
        );

    /// <summary>
    /// The x is -3.9, the middle of the label column from -5.1 to -2.7. It replaces the row's own
    /// x, which fits because the board stands at x = 0. A third quantity would get no label, as
    /// `Zip` stops with the rows.
    /// </summary>
    public SceneObject[] Labels(StagedRound round, SceneObject? parent = null) =>
        [
            .. round.Lesson.Quantities.Zip(
                Rows,
                (votes, row) =>
                    stage
                        .Prop(LabelOf(votes), row.Position with { X = (LabelWidth - Width) / 2 }, parent: parent)
                        .Unseen()
            ),
        ];

    private SceneObject Row(float y)
    {
        var row = new SceneObject("Row", Board) { LocalPosition = new Vector2(0, y) };
        row.Add(new BoxCollider { Size = new(Width, RowHeight), TakesPointer = false });
        return row;
    }

    /// <summary>
    /// Each place is the middle of its drawn cell: column 0 lies at -2.7 + 0.65 = -2.05, and column
    /// 5 at 4.45.
    /// </summary>
    private static SceneObject[] PlacesIn(SceneObject row) =>
        [
            .. Enumerable
                .Range(0, Columns)
                .Select(column => new SceneObject("Place", row)
                {
                    LocalPosition = new Vector2(LabelWidth - Width / 2 + (column + 0.5f) * Cell, 0),
                }),
        ];
}
