/*
 * Lays out the sum, the shells and the chart, and hands them over in arrays whose indexes carry
 * meaning. The constructor builds what all rounds share: boxes, chart and tiles. Shells and
 * Numbers then make one round's own objects and attach them to that round's group. Each cell of
 * the chart is the parent of a card, a numeral and a tile at the same spot.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.NumberSentences;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Guided.Game601.Override_GP_Game_601_ChallangeController;

namespace Tembra.Games.Guided.Game601;

/// <summary>
/// The sum's three boxes, the shells above them, and the chart of numbers below with a tile over each.
/// </summary>
internal sealed class ShellBoard
{
    /// <summary>
    /// Twenty-one numbers make three full rows.
    /// </summary>
    private const int ChartColumns = 7;
    private const float TileSize = 1.14f;
    private const float RowHeight = 1.3f;
    private const float ShellStep = 1.04f;
    public const float SumLevel = 0.82f;

    /// <summary>Hidden by the tile that lies in it.</summary>
    private const float BoxSize = TileSize;
    private const float BoxStep = 2.6f;
    private const float SumX = -0.7f;
    private const float ShellLevel = 2.64f;

    /// <summary>
    /// Lies under each number of the chart. The tile that can be picked up there has a rim of its own.
    /// </summary>
    private static readonly Sprite Paper = Drawn.Sprite(
        "number on a chart",
        s => s.Flat(Box(-48, -48, 96, 96, 18), Ink.White)
    );

    private readonly Stage stage;

    public ShellBoard(Stage stage)
    {
        this.stage = stage;
        stage.SectionedBoard(lines: [0.09f, 1.55f]);
        stage.Prop(Lettering.Of("+"), new Vector2(SumX - BoxStep / 2, SumLevel));
        stage.Prop(Lettering.Of("="), new Vector2(SumX + BoxStep / 2, SumLevel));
        // The centres fall at -3.3, -0.7 and 1.9, and the signs halfway between them at -2 and
        // 0.6.
        Boxes =
        [
            .. Enumerable
                .Range(-1, NumberSentence.Length)
                .Select(box => stage.DropZone(new(SumX + box * BoxStep, SumLevel), size: BoxSize)),
        ];
        SceneObject[] cells = [.. Enumerable.Range(0, ChartLength).Select(Cell)];
        // Card n is at index n and numeral n at ChartLength + n. The controller finds an entry's
        // number by remainder and pulses numerals only, so this order has to stay.
        Chart =
        [
            .. cells.Select(cell => stage.Prop(Paper, cell.Position, parent: cell, order: -2)),
            .. cells.Select(
                (cell, number) => stage.Prop(Lettering.Of(number, size: 60), cell.Position, parent: cell).CanPulse()
            ),
        ];
        Tiles = [.. cells.Select(Tile)];
    }

    public SceneObject[] Boxes { get; }
    public SceneObject[] Chart { get; }

    /// <summary>From zero on.</summary>
    public SceneObject[] Tiles { get; }

    /// <summary>Both groups in two rows on a tray, with a gap between them.</summary>
    public SeaShells Shells(StagedRound round)
    {
        // Two shells share a column, and an odd one has a column to itself. For 7 and 4 the widths
        // are 4.16 and 2.08 and the gap is 0.26, 6.5 in all, so blue starts at -3.25 and purple at
        // 1.17.
        var (blue, purple) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        var (blueWidth, purpleWidth) = (ShellStep * ((blue + 1) / 2), ShellStep * ((purple + 1) / 2));
        var width = blueWidth + ShellStep / 4 + purpleWidth;
        return new(Group(blue, Hue.Blue, -width / 2), Group(purple, Hue.Purple, width / 2 - purpleWidth));

        // Fills column by column, the upper place first: shells 0 and 1 share the first column, at
        // heights 3.16 and 2.12.
        SceneObject[] Group(int count, Hue hue, float left) =>
            [
                .. Enumerable
                    .Range(0, count)
                    .Select(place =>
                        Shell(
                            round,
                            hue,
                            new(left + ShellStep * (place / 2 + 0.5f), ShellLevel + ShellStep * (0.5f - place % 2))
                        )
                    ),
            ];
    }

    /// <summary>
    /// Each starts unseen with the picture of tile zero, until FillBox gives it the placed number
    /// and shows it.
    /// </summary>
    public NumberInEquation Numbers(StagedRound round) =>
        new([
            .. Boxes.Select(box =>
                stage.Prop(Tiles[0].Picture().Sprite!, box.Position, parent: round.Group, order: 5).Unseen()
            ),
        ]);

    /// <summary>
    /// The controller requires a collider and this interaction on each shell, to open it for
    /// counting and to stop its rocking.
    /// </summary>
    private SceneObject Shell(StagedRound round, Hue hue, Vector2 at)
    {
        var shell = stage.Prop(SortingShells.Scallop(hue), at, ShellStep * 0.88f, round.Group);
        shell.Add(new BoxCollider { Size = new(ShellStep) });
        return shell.Add(new GP_Game_601_SeaShell_Interaction()).Owner;
    }

    /// <summary>
    /// Columns run from -3 to 3, and integer division gives the row: 10 lies at x 0 and y -1.9.
    /// </summary>
    private SceneObject Cell(int number) =>
        new($"Number {number}", stage.Play)
        {
            Position = new(
                1.37f * (number % ChartColumns - ChartColumns / 2),
                -0.6f - RowHeight * (number / ChartColumns)
            ),
        };

    /// <summary>
    /// With the cell as parent, a tile at home has a local position of zero, which its interaction
    /// checks before it shows the ring. The ring is looked up by name.
    /// </summary>
    private SceneObject Tile(SceneObject cell, int number)
    {
        var tile = stage.Prop(NumberSentence.Card(number, Hue.Orange, TileSize), cell.Position, parent: cell);
        stage
            .Prop(Props.Frame(150, 150, Hue.Orange), cell.Position, TileSize, tile)
            .Named(Override_GP_Game_601_InteractionManager.Ring);
        return tile.Unseen().Hidden().AsOption(new Override_GP_Game_601_InteractionManager());
    }
}
