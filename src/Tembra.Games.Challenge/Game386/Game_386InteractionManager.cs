namespace Tembra.Games.Challenge.Game386;

/// <summary>An option that shows its second child, a glow, while it is carried.</summary>
public sealed class Game_386InteractionManager : InteractionManager
{
    protected override void OnLateUpdate() => Owner.Children[1].Active = shouldMove;
}
