namespace Tembra.Games.Mechanics;

/// <summary>
/// Two numbers hop over each other. A sum is right in either order, and then each part stands under its own group.
/// </summary>
public static class Exchange
{
    private const float Height = 0.9f;
    private const double Time = 0.6;

    public static async Task ChangePlaces(this SpriteRenderer one, SpriteRenderer other)
    {
        var (place, otherPlace) = (one.Owner.Position, other.Owner.Position);
        _ = one.Owner.ArcTo(otherPlace, Height, Time);
        await other.Owner.ArcTo(place, -Height / 2, Time);
        (one.Owner.Position, other.Owner.Position) = (place, otherPlace);
        (one.Sprite, other.Sprite) = (other.Sprite, one.Sprite);
    }
}
