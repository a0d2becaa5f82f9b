using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game547;

/// <summary>The frames are yellow, then purple, then pink, and the right option grows.</summary>
public sealed class Override_GP_Game_547_ChallengeController : ThreeFramesController
{
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];
}
