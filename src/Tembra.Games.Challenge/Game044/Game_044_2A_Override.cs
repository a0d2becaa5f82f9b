using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game044;

/// <summary>The monster's meal of small stones.</summary>
public sealed class Game_044_2A_Override : NumberStoneController
{
    public override float StoneScale => 0.6f;
}
