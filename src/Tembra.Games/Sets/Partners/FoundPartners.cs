namespace Tembra.Games.Sets.Partners;

/// <summary>What the child has found to go together is side by side once more when the game ends.</summary>
public static class FoundPartners
{
    /// <summary>What a round has shown and its right answer, on two holders that are alike.</summary>
    public static Sprite Partners(this StagedRound round, Holder holder) =>
        Groups.Line(holder.With(round.Lesson.Shown[0]), holder.With(round.Right.Choice.Picture));

    /// <summary>Three pairs float in the upper row, and the others below them.</summary>
    public static void ExhibitsPartners(this Stage stage, Func<StagedRound, Sprite> pair, float upper, float lower)
    {
        const int InUpperRow = 3;
        const float Step = 3.2f;
        var pairs = stage.Each(pair);
        stage.Exhibits(pairs[..InUpperRow], new Vector2(0, upper), Step);
        stage.Exhibits(pairs[InUpperRow..], new Vector2(0, lower), Step);
    }
}
