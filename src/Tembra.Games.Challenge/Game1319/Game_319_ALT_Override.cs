using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game1319;

/// <summary>The monster on the moon, with smaller stones. Its exclamation goes with any answer.</summary>
public sealed class Game_319_ALT_Override : NumberStoneController
{
    public override float StoneScale => 0.75f;

    protected override void OnAnswer(Answer answer) => ExcuseMistake();
}
