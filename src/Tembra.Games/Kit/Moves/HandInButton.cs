namespace Tembra.Games.Kit.Moves;

/// <summary>The green button with which a child hands in what it has done. It is never an answer itself.</summary>
internal sealed record HandInButton(SceneObject Thing, SpriteRenderer Picture)
{
    private const float Lit = 0.6f;

    /// <summary>It looks ready, and takes a press.</summary>
    public bool IsLit =>
        Thing.IsAlive()
        && Thing.IsActive
        && Thing.GetInChildren<Collider>() is { Enabled: true }
        && Thing.Get<Tappable>()?.IsOpen != false
        && Picture.Owner.IsActive
        && Picture.Owner.WorldOpacity * Picture.Alpha > Lit;
}
