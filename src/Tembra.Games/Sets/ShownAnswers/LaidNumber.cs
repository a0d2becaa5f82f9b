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

    /// <summary>
    /// Who touches the number in the question, and then this, has only compared them. Yet who has counted a group has answered.
    /// </summary>
    private bool isReadAlong;

    /// <summary>What she touched last.</summary>
    private Vector2 before;

    /// <summary>Just before, she has touched the same number in the question.</summary>
    private bool isMatched;

    private bool IsOnItsLike => !Pointer.IsTap && IsLike(Pointer.Position);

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
        )
        {
            isReadAlong = true,
        };

    /// <param name="groups">By round, the picture of each group.</param>
    public static LaidNumber OnGroups(Stage stage, IReadOnlyList<IReadOnlyList<SpriteRenderer>> groups) =>
        new(
            stage,
            round => round.Lesson.Quantities.Zip(groups[round.Index], (shown, group) => (shown.Count, group.Bounds))
        );

    public override void Press()
    {
        isMatched = isReadAlong && IsLike(before);
        base.Press();
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentUp)
            before = Pointer.PressedAt;
    }

    private bool IsLike(Vector2 place) =>
        stage.CurrentRound is { } round
        && round.Options.Find(option => option.Object == Owner) is { IsRight: false } answer
        && summands(round)
            .Any(summand => summand.Number.Equals(answer.Choice.Value) && summand.Place.Grown(Beside).Contains(place));

    protected override void SubmitTap()
    {
        if (IsOnItsLike || isMatched)
            audioManagerInstance.PlayAudioClip(Sounds.Tap);
        else
            base.SubmitTap();
    }
}
