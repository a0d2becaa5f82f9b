/*
 * Stages a search for two matching blocks among four in the ice, with a penguin that hops at each
 * correct answer. Once a round is solved, Thaw sends a copy of each right block to a stack beside
 * the penguin, one stack per round. Before the ending, the stacks grow and move into a centred
 * row.
 */
namespace Tembra.Games.Challenge.Game512;

/// <summary>On the ice, the child finds both blocks that show a number: its numeral and its dots.</summary>
public sealed class Game512Scene() : ChallengeScene(512, Setting.Ice, new TwoWaysToShow(level: 2))
{
    /// <summary>
    /// The prop size of a block at scale 1, and therefore also the height of one row in a stack.
    /// </summary>
    private const float BlockSize = 0.65f;
    /// <summary>
    /// The scale at which a thawed block starts its flight, before it shrinks to 1.
    /// </summary>
    private const float AsInTheIce = 2.4f;

    protected override Line Story =>
        new("The penguin's numbers have frozen in the ice!", "¡Los números del pingüino se congelaron en el hielo!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_512_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.IceBlock,
                Layout = Layout.Ground(-3.6f),
            }
        );

        var penguin = stage.Decoration(Pictures.Penguin, new Vector2(-3.5f, -1.3f), size: 1.9f);
        stage.Every(round => round.Correct.Before).Play(penguin, Motions.Hop);
        stage.Every(round => round.Solved.After).Signal(game.FadeOutCorrectAnswer);
        // The lesson's right choices are taken in reverse, so the last one becomes row 0, the
        // bottom of the stack. First throws if a right choice has no option in the round.
        foreach (var round in stage.Rounds)
        foreach (var (row, choice) in round.Lesson.Right.Reverse().Index())
            Thaw(stage, round, round.Options.First(option => option.Choice == choice), row);
    }

    /// <summary>
    /// The block comes out of the ice and lands with the penguin, the one with the numeral on the one with the dots.
    /// </summary>
    private static void Thaw(Stage stage, StagedRound round, StagedOption frozen, int row)
    {
        const double FlightTime = 0.8;
        const double GatheringTime = 0.5;
        const float Larger = 1.6f;

        // Rounds go side by side and rows go up: round index 2, row 1 lands at x = -2.1 + 1.8 =
        // -0.3 and y = -1.25 + 0.65 = -0.6.
        var place = new Vector2(-2.1f + 0.9f * round.Index, -1.25f + BlockSize * row);
        var picture = Holders.Block(Hue.At(round.Number)).With(frozen.Choice.Picture).OnItsFeet();
        var block = stage.Prop(picture, place, BlockSize, order: row).Hidden();
        // Only the bottom block touches the ground, so only it gets a shadow.
        if (row == 0)
            block.OnShadow();
        // The start position is set inside a signal so that it is read when the step runs, not
        // while the stage is being built. The picture stands on its feet, so it is lowered by half
        // its enlarged height, 2.4 * 0.65 / 2 = 0.78, to be centred on the frozen block.
        round
            .Solved.After.Effect(Fx.Splash, frozen.Object)
            .Signal(
                () =>
                    (block.Position, block.Scale) = (
                        frozen.Object.Position - Vector2.UnitY * AsInTheIce * BlockSize / 2,
                        new Vector2(AsInTheIce)
                    ),
                "thaw the block"
            )
            .Show(block)
            .Scale(block, 1, FlightTime)
            .Move(block, place, FlightTime, hop: 0.8f);
        // Only the upper block adds the wait, so a pair costs one flight time, not two.
        if (row == 0)
            round.Solved.After.Sound(Sounds.Hop);
        else
            round.Solved.After.Wait(FlightTime);
        // Rows are spaced by the enlarged height, 1.6 * 0.65 = 1.04, so the blocks still touch
        // after growing: row 0 goes to y = -3.8 and row 1 to -2.76.
        stage
            .Ending.Before.Move(
                block,
                new Vector2(stage.InRow(round, step: 1.9f), -3.8f + Larger * BlockSize * row),
                GatheringTime
            )
            .Scale(block, Larger, GatheringTime);
    }
}
