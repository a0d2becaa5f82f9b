/*
 * Sets up a shelf with slots for plates, a bench below it and a cake that grows as rounds are
 * solved. SlotRow builds the part that is played, and the rest of Build prepares the ending.
 * There, Plates makes one finished row per round: the last row goes back on the shelf, and the
 * earlier ones are laid out on the benches.
 */
using Tembra.Games.Sets.RowsBefore;
using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game254;

/// <summary>
/// In the kitchen, the child lines up plates by the size of their pictures, and a cake rises bigger and bigger.
/// </summary>
public sealed class Game254Scene()
    : ChallengeScene(254, Setting.Kitchen.Without("window", "pot"), new SizeOrder(level: 1))
{
    /// <summary>
    /// Shelf, slots, cake and the last row of plates are all placed from this level and move with
    /// it; HomeLevel, where the plates start, does not.
    /// </summary>
    private const float ShelfTop = 0.3f;
    private const int ShelfWidth = 1040;
    private const float BenchTop = -3.2f;

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story =>
        new("The cake grows each time we line up the plates!", "¡El pastel crece cada vez que acomodamos los platos!");

    protected override void Build(Stage stage)
    {
        // A leg in its middle would stand behind a plate.
        stage.Shelf(ShelfWidth, new Vector2(-1.2f, ShelfTop), order: -8).Picture().Sprite = stage.Scene.Setting.Shelf(
            ShelfWidth,
            ShelfTop,
            legs: 474
        );
        Bench(stage, BenchTop);
        // Hidden until the ending, this second bench stands at the same level that LaysOut gets
        // for the earlier rows.
        stage.Ending.Before.Show(Bench(stage, BenchTop + RowsOnTheGround.Depth).Hidden());
        new SlotRow(FrameProps.Dish)
        {
            SlotLevel = ShelfTop + 0.96f,
            HomeLevel = -2.1f,
            Width = 9.8f,
            IsRound = true,
        }.Build(stage);
        var rows = stage.Each(Plates);
        stage.Reunites(rows[^1], ShelfTop, step: 2.45f, size: 1.9f);
        stage.LaysOut(rows[..^1], size: 4.1f, step: 4.7f, BenchTop + RowsOnTheGround.Depth);
        stage.Grows(stage.Standing(Pictures.Cake, new Vector2(-6.3f, ShelfTop), size: 2.3f), Sounds.SlideUp);
    }

    /// <summary>
    /// The pivot is at 93 % of the picture's height, so top is the level of the table's surface,
    /// not of its middle.
    /// </summary>
    private SceneObject Bench(Stage stage, float top) =>
        stage.Prop(stage.Furniture.Table(820, 70).WithPivot(0.5f, 0.93f), new Vector2(0, top), order: -8);

    /// <summary>As the child has lined them up.</summary>
    private Sprite[] Plates(StagedRound round) =>
        [
            .. Mounting
                .All(
                    [.. round.Lesson.Right.Select(thing => thing.Picture)],
                    _ => FrameProps.Dish(Hue.At(round.Number + Number))
                )
                .Select(plate => plate.Whole),
        ];
}
