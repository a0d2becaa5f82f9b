using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game083;

/// <summary>The monster's meal of larger stones.</summary>
public sealed class Game_083_ALT_Override_CC : NumberStoneController
{
    public override float StoneScale => 0.7f;
}
