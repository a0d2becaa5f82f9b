namespace Tembra.Games.Sets.Harvests;

public static class FairWagon
{
    private const float Lane = -1.3f;

    /// <summary>Of a pumpkin on the trailer. None is smaller than those in the field, which the child compares.</summary>
    private const float Size = 1.4f;

    /// <summary>
    /// A tractor that goes a little further to the fair with each pumpkin, and at the end has them all on its trailer.
    /// </summary>
    public static SceneObject TakesPumpkinsToFair(this Stage stage)
    {
        var tractor = stage.Standing(Pictures.Tractor, new Vector2(2.6f, Lane), size: 2.2f, order: -12);
        var trailer = stage.Prop(
            Wagons.Trailer,
            tractor.Position + new Vector2(2.1f, 0),
            size: 2.4f,
            tractor,
            order: -13
        );
        stage.TakesAnswers(tractor);
        stage.TakesAnswers(trailer);
        stage.Travels(tractor, new Vector2(-1.9f, Lane), Sounds.Chug);

        foreach (var round in stage.Rounds)
        {
            // Every other one lies before those beside it.
            var row = round.Index % 2;
            var place = Rail(tractor) + new Vector2(0.11f * (round.Index - 2) - 0.1f, 0.4f - 0.08f * row);
            var pumpkin = stage.Prop(Pictures.Pumpkin, place, Size, tractor, order: row - 15).Hidden();
            round.Solved.After.Show(pumpkin).Play(pumpkin, Motions.SetDown(foot: 0)).Sound(Sounds.Thud);
        }
        stage.Ending.Before.Scale(tractor, 1.5f, 0.8).Move(tractor, new Vector2(-1.9f, -3.3f), seconds: 0.8);
        return tractor;
    }

    /// <summary>The upper edge of its trailer.</summary>
    public static Vector2 Rail(SceneObject tractor) => tractor.Position + new Vector2(2.2f, 0.9f);
}
