namespace Tembra.Games.Challenge.Game386;

/// <summary>An option that is lit while it is carried.</summary>
public sealed class Game_386InteractionManager : InteractionManager
{
    private SceneObject Glow => field ??= Owner.Highlight();

    protected override void OnLateUpdate() => Glow.Active = shouldMove;
}
