using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game472;

/// <summary>The ice-block game with the longer burst.</summary>
public sealed class Game_472_ChallangeController : IceBlocksController
{
    protected override double BlastTime => 1.3;
}
