namespace Tembra.Games.Mechanics;

/// <summary>
/// Keeps an object as faded as a picture that it belongs to, which a controller fades without knowing of it.
/// </summary>
public sealed class FadesWith : Component
{
    public required SpriteRenderer Leader { get; init; }

    protected override void OnEnable() => OnLateUpdate();

    protected override void OnLateUpdate() => Owner.Opacity = Leader.Alpha;
}
