namespace Tembra.Games.Sets.Pencils;

/// <summary>All pencils that were measured are on the board once more when the game ends.</summary>
public static class MeasuredPencils
{
    private const float Scale = 0.78f;
    private const float RowHeight = 1.3f;

    /// <summary>From the shortest to the longest, in two rows and each over its cubes.</summary>
    public static void ExhibitsPencils(this Stage stage, Vector2 middle)
    {
        var pencils = stage
            .Rounds.DistinctBy(round => round.Right.Choice.Value)
            .OrderBy(round => round.Right.Choice.Value)
            .Select(round => round.Lesson.Shown[0])
            .ToArray();
        foreach (var (place, row) in pencils.Chunk((pencils.Length + 1) / 2).Index())
        {
            var at = middle + Vector2.UnitY * RowHeight * (0.5f - place);
            var shown = stage.Prop(Mounting.Resized(Groups.Line(row), Scale), at).Hidden();
            stage.Ending.Before.Show(shown).Play(shown, Motions.PopIn);
        }
    }
}
