namespace Tembra.Games.Kit.Moves;

/// <summary>What was to be seen on the stage at one moment, and where.</summary>
internal sealed class View(SceneObject play)
{
    private const float Seen = 0.3f;

    /// <summary>What has moved by less still lies where it was.</summary>
    private const float Near = 0.35f;

    private readonly ILookup<Sprite?, Vector2> before = PicturesOf(play)
        .ToLookup(picture => picture.Sprite, picture => picture.Bounds.Center);

    /// <summary>What is to be seen now where nothing looked like it.</summary>
    public IEnumerable<SpriteRenderer> New =>
        PicturesOf(play)
            .Where(picture =>
                !before[picture.Sprite].Any(place => Vector2.Distance(place, picture.Bounds.Center) <= Near)
            );

    public bool HasChanged => New.Any() || PicturesOf(play).Count() < before.Sum(places => places.Count());

    /// <summary>A hand that points is no thing.</summary>
    private static IEnumerable<SpriteRenderer> PicturesOf(SceneObject play) =>
        play.GetAllInChildren<SpriteRenderer>()
            .Where(picture =>
                picture.Enabled
                && picture.Sprite is { } look
                && look != Controls.PointingHand
                && picture.Owner.WorldOpacity * picture.Alpha > Seen
            );
}
