namespace Tembra.Games.Sets.Harvests;

public static class FairWagon
{
    private const float Lane = -1.3f;

    /// <summary>Of the largest pumpkin on the trailer.</summary>
    private const float Size = 0.7f;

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
            // They keep their sizes beside each other, with their feet behind the trailer's edge.
            var size = Size * round.Lesson.Right[0].Picture.Size.X / Pictures.Pumpkin.Sprite.Size.X;
            var place = Rail(tractor) + new Vector2(stage.InRow(round, step: 0.43f) - 0.1f, 0.15f + size / 2);
            var pumpkin = stage.Prop(Pictures.Pumpkin, place, size, load, order: -14).Hidden();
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
