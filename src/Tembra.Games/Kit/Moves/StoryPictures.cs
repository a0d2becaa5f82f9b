namespace Tembra.Games.Kit.Moves;

/// <summary>
/// What the story shows to be looked at, counted or given something: neither an answer nor what only holds other things.
/// </summary>
internal static class StoryPictures
{
    /// <summary>All of them at a point that are less wide than that.</summary>
    public static IEnumerable<SpriteRenderer> StoryAt(this Stage stage, Vector2 point, float width = float.MaxValue) =>
        stage
            .Play.GetAllInChildren<SpriteRenderer>()
            .Where(picture =>
                picture is { Enabled: true, IsVisible: true }
                && picture.Bounds.Contains(point)
                && picture.Bounds.Width < width
                && picture.Get<BurstSurface>() is null
                && !stage.Supports.Contains(picture.Owner)
                && !stage.Rounds.Any(round => round.Options.Exists(option => picture.Owner.IsWithin(option.Object)))
            );
}
