/*
 * Builds, from the quantities of all rounds, a board that stays hidden until the stage's ending
 * and then shows a row for each round: its written sum and, beside it, a line of pictures of what
 * was counted.
 */
namespace Tembra.Games.Sets.AdditionBoxes;

/// <summary>All sums that the child has solved are on one board when the game ends, each beside what it counted.</summary>
public static class SolvedSums
{
    /// <param name="row">How high each sum's row is.</param>
    public static void ListsSums(this Stage stage, Vector2 middle, float row)
    {
        const float Thing = 0.58f;
        var (board, sums) = (new SceneObject("Solved sums") { Position = middle }, stage.Each(SumOf));
        var most = stage.Rounds.Max(round => round.Lesson.Quantities.Sum(group => group.Count));
        // Before scaling by the row height, the pictures begin 3.9 from the left edge and the
        // longest line leaves 0.7 free at the right, hence 4.6. With seven things at most, the
        // width is 4.6 + 0.58 * 7 = 8.66.
        var width = 4.6f + Thing * most;
        var size = new Vector2(width, stage.Rounds.Count + 0.4f) * row * Screen.PixelsPerUnit;
        stage.Board((int)size.X, (int)size.Y, middle, board, order: -9);
        foreach (var round in stage.Rounds)
        {
            var (groups, level) = (round.Lesson.Quantities, -stage.InRow(round, step: 1));
            var counted = groups.SelectMany(group => Enumerable.Repeat((Sprite)group.Thing, group.Count)).ToArray();
            var length = Thing * counted.Length;
            stage.Prop(
                Lettering.Of(sums[round.Index], among: sums),
                middle + row * new Vector2(2.2f - width / 2, level),
                size: 3 * row,
                board
            );
            // Half the line's own length is added to its middle, so that short and long lines
            // begin at the same distance from the edge.
            stage.Prop(
                Groups.Line(counted),
                middle + row * new Vector2(3.9f + (length - width) / 2, level),
                size: length * row,
                board
            );
        }
        stage.Ending.Before.Show(board.Hidden()).Play(board, Motions.PutUp);
    }

    private static string SumOf(StagedRound round)
    {
        var groups = round.Lesson.Quantities;
        return $"{string.Join(" + ", groups.Select(group => group.Count))} = {groups.Sum(group => group.Count)}";
    }
}
