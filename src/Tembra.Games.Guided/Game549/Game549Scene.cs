/*
 * Shows each question on a sheet of map paper above a row of signposts, and lets the finds pile up
 * along the bottom. The frames come first because the controller is built from their sprites, and
 * the hand lead and the hint then need that controller. A gem is gathered for a round, and a chest
 * that waits hidden from the start enters before the ending.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game549;

/// <summary>
/// By the lagoon, the child follows the trail on a treasure map, finds a gem at every stop, and at last the treasure.
/// </summary>
public sealed class Game549Scene() : GuidedScene(549, Setting.Lagoon, new ReadingAMap(level: 1))
{
    /// <summary>
    /// In pixels, so it fits the holder's drawing area as it is but must be divided by
    /// PixelsPerUnit for the stage.
    /// </summary>
    private static readonly Vector2 MapSize = ReadingAMap.Paper.PixelSize;

    public override Sprite Icon => Pictures.Map;

    protected override Line Story => new("I found a treasure map!", "¡Encontré un mapa del tesoro!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var frames = new Frames(
            stage,
            FrameShapes.Signpost,
            new() { Size = new(2.4f, 2.9f), Layout = Layout.Ground(-3.9f, width: 9) }
        );
        stage.Subjects(
            new()
            {
                On = new Holder(ReadingAMap.Paper, Composed.Around(0, 0, MapSize.X, MapSize.Y)),
                Area = Bounds.Around(new Vector2(0, 1.9f), MapSize / Screen.PixelsPerUnit),
                OnLine = true,
            }
        );

        var game = stage.Controller(
            new Override_GP_Game_549_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        stage.Every(round => round.Question.Before).Sound(Sounds.PageTurn);
        // The x comes from the round's place in a row with a step of 1.8, so a new gem does not
        // cover the earlier ones.
        stage.Gathers(
            round =>
                stage.Standing(
                    Pictures.Gem,
                    new Vector2(stage.InRow(round, step: 1.8f), -4.55f),
                    size: 0.75f,
                    order: 5
                ),
            Sounds.Coin
        );
        var treasure = stage.Standing(Pictures.TreasureChest, new Vector2(0, -3.4f), size: 3.1f).Hidden();
        stage.Ending.Before.Enters(treasure).Sound(Sounds.Coin);
    }
}
