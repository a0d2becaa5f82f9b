using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game545;

namespace Tembra.Games.Guided.Game540;

/// <summary>Small and big options that fade in slowly.</summary>
public sealed class Override_GP_Game_540_ChallengeController : ThreeFramesController
{
    public required Sprite yellowSprite;
    public required Sprite purpleSprite;
    public required Sprite pinkSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [yellowSprite, purpleSprite, pinkSprite];

    protected override bool AnswerStopsWiggle => true;

    protected override double RevealTime => 0.75;
}
