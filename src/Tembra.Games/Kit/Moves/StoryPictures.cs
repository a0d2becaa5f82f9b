namespace Tembra.Games.Kit.Moves;

/// <summary>
/// What the story shows to be looked at, counted or given something: neither an answer nor what only holds other things.
/// </summary>
internal static class StoryPictures
{
    /// <summary>What is wider is a place, such as a meadow, if it lies under everything.</summary>
    private static readonly float WidestThing = 0.7f * Screen.Bounds.Width;

    public static IEnumerable<SpriteRenderer> StoryAt(this Stage stage, Vector2 point) =>
        stage
            .Play.GetAllInChildren<SpriteRenderer>()
            .Where(picture =>
                picture is { Enabled: true, IsVisible: true }
                && picture.Bounds.Contains(point)
                && (picture.Get<BurstSurface>() is null || picture.Bounds.Width < WidestThing)
                && !stage.Supports.Contains(picture.Owner)
                && !stage.Rounds.Any(round => round.Options.Exists(option => picture.Owner.IsWithin(option.Object)))
            );
}
