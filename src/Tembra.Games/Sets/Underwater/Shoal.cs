/*
 * Builds for every round as many fish as the larger of the two numbers needs, and animates the
 * last one before the solved part. If the number grows, that fish waits off to the right and swims
 * home; otherwise it turns round and swims away. Since one fish moves, the numbers should differ
 * by one.
 */
namespace Tembra.Games.Sets.Underwater;

/// <summary>
/// Fish in the water above, of which one more comes, or the last one leaves, once the child knows the number.
/// </summary>
public static class Shoal
{
    private const float FishSize = 1.7f;
    private const float Level = 2.2f;
    private const double SwimTime = 1;
    private static readonly Vector2 Step = new(2.1f, 1.6f);
    private static readonly Vector2 Away = new(12, 0);

    public static void SwimsInShoals(this Stage stage, int perRow)
    {
        stage.OwnSubjects();
        foreach (var round in stage.Rounds)
        {
            var (before, after) = (round.Lesson.Quantities[0].Count, (int)round.Right.Choice.Value);
            var most = Math.Max(before, after);
            SceneObject[] fish =
            [
                .. Enumerable.Range(0, most).Select(index => Fish(stage, round, Place(index, most, perRow))),
            ];
            // Home is read before the fish is moved away. There must be at least one fish.
            var (last, home) = (fish[^1], fish[^1].Position);
            var swim = round.Solved.Before.Sound(Sounds.Bubbles);
            if (after > before)
            {
                last.Position += Away;
                swim.Move(last, home, SwimTime);
            }
            else
                swim.Signal(() => last.Figure().Picture().FlipX = true, "turn round").Move(last, home + Away, SwimTime);
        }
    }

    private static Vector2 Place(int index, int count, int perRow)
    {
        // Rounds the rows up and centres each by its own length. Index 4 of 5 with 3 per row is in
        // row 1 of 2, which holds 2 fish, so it lands at x 1.05 and y 1.4.
        var (row, rows) = (index / perRow, (count + perRow - 1) / perRow);
        var inRow = Math.Min(perRow, count - row * perRow);
        return new Vector2(index % perRow - (inRow - 1) / 2f, (rows - 1) / 2f - row) * Step + Level * Vector2.UnitY;
    }

    private static SceneObject Fish(Stage stage, StagedRound round, Vector2 at)
    {
        // The empty place does the swimming and the picture in it the bobbing, so the two motions
        // do not compete for one position.
        var place = new SceneObject("Fish", round.Group) { Position = at };
        stage.Prop(Pictures.Fish, at, FishSize, place).AsFigure().Animated(Motions.Bob);
        return place;
    }
}
