namespace Tembra.Games.Sets.Safari;

/// <summary>At the end of a safari, the photos of all animals that were found hang side by side.</summary>
public static class Album
{
    /// <param name="line">How high the washing line is.</param>
    public static void HangsUpPhotos(this Stage stage, Func<StagedRound, Sprite> photoOf, float line)
    {
        foreach (var round in stage.Rounds)
        {
            var photo = stage
                .Prop(photoOf(round).WithPivot(0.5f, 0.96f), new Vector2(stage.InRow(round, step: 2), line), size: 1.9f)
                .Hidden();
            stage.Ending.Before.Enters(photo);
        }
    }
}
