namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>An answer to a row of numbers with a gap, which a child may first compare with those that the row shows.</summary>
public class LaidInRow(Stage stage) : LaidNumber(stage, round => NumbersShown(stage, round))
{
    /// <summary>They reach out only upwards and downwards, for beside them may be the gap.</summary>
    private static IEnumerable<(int, Bounds)> NumbersShown(Stage stage, StagedRound round) =>
        from answer in round.Options
        from picture in stage.Story()
        where picture.Sprite!.Name.Contains(answer.Choice.Picture.Name)
        let inset = Beside * Vector2.UnitX
        select ((int)answer.Choice.Value, new Bounds(picture.Bounds.Min + inset, picture.Bounds.Max - inset));
}
