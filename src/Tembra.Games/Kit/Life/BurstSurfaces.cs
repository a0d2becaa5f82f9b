namespace Tembra.Games.Kit.Life;

/// <summary>Finds the furniture that would hide a celebration.</summary>
internal static class BurstSurfaces
{
    /// <summary>Whatever lies on furniture is nearer than this.</summary>
    private const int NearestOrder = -5;

    /// <summary>What moves is looked at, as a question's pictures are, and so are the answers.</summary>
    public static void Prepare(Stage stage)
    {
        var answers = stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).ToHashSet();
        SceneObject[] places = [stage.Play, stage.Backdrop];
        foreach (
            var picture in places.SelectMany(place => place.GetAllInChildren<SpriteRenderer>(includeInactive: true))
        )
            if (
                picture
                    is { Order: <= NearestOrder, SortingLayer: > SortingLayer.Celebration }
                        or { SortingLayer: SortingLayer.Background }
                && picture.Owner.GetInParent<Animator>() is null
                && !answers.Contains(picture.Owner)
            )
                picture.Owner.Add(new BurstSurface());
    }
}
