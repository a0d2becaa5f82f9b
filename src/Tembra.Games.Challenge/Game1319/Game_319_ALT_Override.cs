using Tembra.Games.Challenge.Game318;

namespace Tembra.Games.Challenge.Game1319;

/// <summary>The monster game with smaller stones.</summary>
public sealed class Game_319_ALT_Override : Game_318_ALT_Override
{
    protected override float StoneScale => 0.75f;
}
