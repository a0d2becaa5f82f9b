namespace Tembra.Games.Challenge.Game420;

/// <summary>The lip sync of two hosts who take turns, and whose mouths need not have the same shapes.</summary>
public sealed class Game_420_CharacterAnimator_ForMultipleHost : CharacterAnimator
{
    public override void ChangeMouthSprite(SpriteResolver? mouth)
    {
        base.ChangeMouthSprite(mouth);
        ReadMouthShapes();
    }
}
