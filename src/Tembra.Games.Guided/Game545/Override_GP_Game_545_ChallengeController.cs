using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game547;

namespace Tembra.Games.Guided.Game545;

/// <summary>Yellow, purple and pink frames, and big options that a signal of their own reveals.</summary>
public sealed class Override_GP_Game_545_ChallengeController : ThreeFramesController
{
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];

    protected override bool AnswerStopsWiggle => false;
}
