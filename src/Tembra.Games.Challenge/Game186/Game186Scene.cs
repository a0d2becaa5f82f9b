using Tembra.Games.Sets.Chicks;

namespace Tembra.Games.Challenge.Game186;

/// <summary>
/// In the barn, the child seats twelve chicks in the hen's pattern, and pulls the handle to show her.
/// </summary>
public sealed class Game186Scene() : ChallengeScene(186, Setting.Barn.Cleared, new ChickPatterns(level: 2))
{
    public override Sprite Icon => Pictures.Chick;

    protected override Line Story => Coop.Story;

    protected override void Build(Stage stage)
    {
        var coop = new Coop(stage);
        foreach (var round in stage.Rounds)
        {
            coop.WriteTurns(round, erringNest: ChickPatterns.Length - 1, isJudgedAtOnce: false);
            coop.ReadsTopRow(round);
        }
    }
}
