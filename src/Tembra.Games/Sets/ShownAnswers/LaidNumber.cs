namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// An answer to a sum. A child may lay it onto the same number in the question, or onto as many things, to see what is
/// added. Only elsewhere is it judged.
/// </summary>
/// <param name="summands">The numbers that the question shows, and where.</param>
public class LaidNumber(Stage stage, Func<StagedRound, IEnumerable<(int Number, Bounds Place)>> summands)
    : InteractionManager
{
    /// <summary>Who lets go just beside a place has meant it.</summary>
    protected const float Beside = 0.5f;

    /// <summary>Of a written sum, such as "2 + 3 = ?".</summary>
    private const float BeforeEquals = 0.6f;

    private StagedRound Round => stage.Rounds[challengeControllerInstance.ChallengeId - 1];

    private bool IsOnItsLike =>
        !Pointer.IsTap
        && Round.Options.Find(option => option.Object == Owner) is { IsRight: false } answer
        && summands(Round)
            .Any(summand =>
                summand.Number.Equals(answer.Choice.Value) && summand.Place.Grown(Beside).Contains(Pointer.Position)
            );

    /// <param name="sums">By round, the picture of each.</param>
    public static LaidNumber OnWritten(Stage stage, IReadOnlyList<IReadOnlyList<SpriteRenderer>> sums) =>
        new(
            stage,
            round =>
            {
                var (sum, board) = (round.Lesson.Passage![stage.Language].Split(' '), sums[round.Index][0].Bounds);
                var place = new Bounds(board.Min, new(board.Min.X + BeforeEquals * board.Width, board.Max.Y));
                return [(int.Parse(sum[0]), place), (int.Parse(sum[2]), place)];
            }
        );

    /// <param name="groups">By round, the picture of each group.</param>
    public static LaidNumber OnGroups(Stage stage, IReadOnlyList<IReadOnlyList<SpriteRenderer>> groups) =>
        new(
            stage,
            round => round.Lesson.Quantities.Zip(groups[round.Index], (shown, group) => (shown.Count, group.Bounds))
        );

    protected override void SubmitTap()
    {
        if (IsOnItsLike)
            audioManagerInstance.PlayAudioClip(Sounds.Tap);
        else
            base.SubmitTap();
    }
}
