using Tembra.Games.Sets.Treasure;

namespace Tembra.Games.Challenge.Game183;

/// <summary>
/// At the lagoon, the child buries treasures in a pattern of their own, and the chest ends in a shower of coins.
/// </summary>
public sealed class Game183Scene() : ChallengeScene(183, Setting.Lagoon, new MakeAPattern(level: 2))
{
    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story => TreasureBeach.Story;

    protected override void Build(Stage stage)
    {
        var beach = new TreasureBeach(stage);
        beach.Direct(stage.Controller(new Game_183_ChallengeController(beach)), firstFreeRound: 1);
    }
}
