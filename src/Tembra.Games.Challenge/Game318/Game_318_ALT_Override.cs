using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game318;

/// <summary>The monster in the cave. Its exclamation goes with any answer.</summary>
public sealed class Game_318_ALT_Override : NumberStoneController
{
    public override float StoneScale => 0.8f;

    protected override void OnAnswer(Answer answer) => ExcuseMistake();
}
