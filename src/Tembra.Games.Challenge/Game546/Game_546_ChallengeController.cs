using Tembra.Games.Challenge.Game544;

namespace Tembra.Games.Challenge.Game546;

/// <summary>As game 544, but the options take their time to come and go.</summary>
public sealed class Game_546_ChallengeController : Game_544_Challenge_Controller
{
    protected override double RevealTime => 0.35;
    public override PlayRules PlayRules { get; } = Game544Rules with { GiveUpDelay = null };
    protected override double ClosingDelay => FadeSpeed;
}
