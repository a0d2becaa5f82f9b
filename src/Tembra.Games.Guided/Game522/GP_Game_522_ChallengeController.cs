using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game522;

/// <summary>Each option holds a picture for every challenge, and a green frame that a right tap shows. Nothing hints.</summary>
public sealed class GP_Game_522_ChallengeController : FramedHintController
{
    protected override Cheer Cheer => Cheer.Reward | Cheer.Mark;
    protected override Reset Reset => Reset.BlankFadingSprites;
    protected override double? GrowTime => 0;
    protected override double SkipFadeTime => 0.75;
    protected override bool ShowsOnlyChallengeChild => true;
}
