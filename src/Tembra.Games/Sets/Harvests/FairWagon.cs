namespace Tembra.Games.Sets.Harvests;

public static class FairWagon
{
    private const float Lane = -1.3f;

    /// <summary>
    /// A tractor that goes a little further to the fair with each pumpkin, and at the end has them all on its trailer.
    /// </summary>
    public static SceneObject TakesPumpkinsToFair(this Stage stage)
    {
        var tractor = stage.Standing(Pictures.Tractor, new Vector2(2.6f, Lane), size: 2.2f, order: -12);
        stage.Prop(Wagons.Trailer, tractor.Position + new Vector2(2.1f, 0), size: 2.4f, tractor, order: -13);
        stage.Travels(tractor, new Vector2(-1.9f, Lane), Sounds.Chug);

        // What has been picked is loaded at the end: before, it would be smaller than the smallest in the field.
        var load = new SceneObject("Load", tractor).Hidden();
        foreach (var round in stage.Rounds)
        {
            var (row, place) = Math.DivRem(round.Index, 3);
            var heap = Rail(tractor) + new Vector2(0.45f * (place - 1) + 0.2f * row - 0.1f, 0.4f + 0.4f * row);
            var pumpkin = stage.Prop(Pictures.Pumpkin, heap, size: 0.75f, load, order: -14 - row).Hidden();
            round.Correct.Before.Show(pumpkin);
        }
        stage
            .Ending.Before.Show(load)
            .Sound(Sounds.Thud)
            .Scale(tractor, 1.5f, 0.8)
            .Move(tractor, new Vector2(-1.9f, -3.3f), seconds: 0.8);
        return tractor;
    }

    /// <summary>The upper edge of its trailer.</summary>
    public static Vector2 Rail(SceneObject tractor) => tractor.Position + new Vector2(2.2f, 0.9f);
}
