namespace Tembra.Games.Kit.Moves;

/// <summary>The green button with which a child hands in what it has done. It is never an answer itself.</summary>
internal sealed record HandInButton(SceneObject Thing, SpriteRenderer Picture)
{
    private const float Lit = 0.6f;

    public static HandInButton? Among(IEnumerable<Turn> turns, List<SpriteRenderer> greenPictures)
    {
        var presses = turns.Where(turn => turn is { Wrong: null or { Way: not null }, Right.Way: null });
        foreach (var press in presses.Reverse())
            if (greenPictures.Find(picture => picture.Owner.IsWithin(press.Right.Thing)) is { } picture)
                return new(press.Right.Thing, picture);
        return null;
    }

    /// <summary>It looks ready, and takes a press.</summary>
    public bool IsLit =>
        Thing.IsAlive()
        && Thing.IsActive
        && Thing.GetInChildren<Collider>() is { Enabled: true }
        && Thing.Get<Tappable>()?.IsOpen != false
        && Picture.Owner.IsActive
        && Picture.Owner.WorldOpacity * Picture.Alpha > Lit;
}
