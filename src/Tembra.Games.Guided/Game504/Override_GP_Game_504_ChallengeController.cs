using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game547;

namespace Tembra.Games.Guided.Game504;

/// <summary>Yellow, purple and pink frames, with no rocking hint.</summary>
public sealed class Override_GP_Game_504_ChallengeController : ThreeFramesController
{
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];
}
