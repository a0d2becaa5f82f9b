using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game470;

/// <summary>The ice-block game with the shorter burst.</summary>
public sealed class Game_470_ChallangeController : IceBlocksController
{
    protected override double BlastTime => 0.5;
}
