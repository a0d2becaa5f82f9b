/*
 * Builds a riddle game with framed options, in which each solved round adds a gem to a hoard by
 * the chest. The frames are made first, because the controller takes its green frame and its
 * frames by round from them. The controller then supplies the wiggle with which the stage points
 * at options.
 */
namespace Tembra.Games.Guided.Game521;

/// <summary>Deep in the cave, every riddle solved sends a gem flying to the treasure chest.</summary>
public sealed class Game521Scene() : GuidedScene(521, Setting.Cave, new Riddles(level: 1))
{
    private const float OnItsSide = -50;

    /// <summary>
    /// Indexed by round, so each round needs a place of its own.
    /// </summary>
    private static readonly Vector2[] Hoard =
    [
        new(1.2f, -3.2f),
        new(2, -3.3f),
        new(1.4f, -3.7f),
        new(2.8f, -3.2f),
        new(2.2f, -3.8f),
    ];

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new("This cave gives a gem for every riddle we solve!", "¡Esta cueva nos da una gema por cada adivinanza!");

    protected override void Build(Stage stage)
    {
        // Early rounds fix where the right option stands, as the controller demonstrates option 0
        // and rocks option 1: round 1 gives place 0 and round 2 place 1. Null after the hinted
        // challenge leaves the place open.
        var frames = new Frames(
            stage,
            Holders.Gem,
            new()
            {
                Size = new(3.1f),
                Layout = Layout.Shelf(0.2f),
                RightAt = round => round <= GuidedController.HintedChallenge ? round - 1 : null,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_521_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.PointsAtOptionsWith(game.WiggleOptions);
        stage.LeavesHintRocking();

        var chest = stage.Standing(Pictures.TreasureChest, new Vector2(0, -3.1f), size: 2.3f);
        stage.Gathers(
            round =>
            {
                // The order rises with the round, so a later gem lies over the earlier ones.
                var gem = stage.Standing(Pictures.Gem, Hoard[round.Index], size: 0.9f, order: 30 + round.Index);
                gem.Rotation = OnItsSide;
                return gem;
            },
            Sounds.Coin
        );
        stage.Every(round => round.Correct.After).Play(chest, Motions.Wobble);
        stage.Reunites(
            round => Holders.Gem(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture),
            level: 0.2f,
            size: 1.8f
        );
    }
}
