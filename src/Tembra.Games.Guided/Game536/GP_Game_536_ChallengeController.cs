using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game536;

/// <summary>A right card neither grows nor changes its frame, and the hint, which a signal starts, rocks quickly.</summary>
public sealed class GP_Game_536_ChallengeController : RotatingCardsController
{
    protected override double HintWiggleTime => 0.4;
}
