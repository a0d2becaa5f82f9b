/*
 * Stages two bare pumpkins side by side and gives the controller its three emitters, one above
 * each pumpkin and one in the middle for the ending. At the end the right pumpkin of each round
 * joins a row, tallest first.
 */
namespace Tembra.Games.Assessment.Game005;

/// <summary>In the field, the child compares two pumpkins.</summary>
public sealed class Game005Scene()
    : CheckUpScene(5, Setting.Field, new BigAndSmall(level: 1, Pictures.Pumpkin, isPair: true))
{
    /// <summary>
    /// Both the layout and the sparkles are placed from these two points, so a pumpkin that is
    /// moved takes its sparkle along.
    /// </summary>
    private static readonly Vector2 Left = new(-2.4f, -3.2f);
    private static readonly Vector2 Right = new(2.4f, -3.2f);

    protected override Line Story => new("The pumpkins are ripe!", "¡Las calabazas están maduras!");

    protected override void Build(Stage stage)
    {
        stage.Standing(Creatures.Scarecrow, new Vector2(-0.33f, -1.05f), size: 1.2f, stage.Backdrop, order: -12);
        stage.Controller(
            new EE_Game_005_ChallengeController
            {
                Leftsparkle = Fx.Sparkle.At(Left + Vector2.UnitY),
                RightSparkle = Fx.Sparkle.At(Right + Vector2.UnitY),
                endGameSparkle = Fx.StarBurst.At(Vector2.Zero),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(4.2f),
                Layout = Layout.At(Left, Right) with { Anchor = 0.04f },
                FreshEachRound = true,
            }
        );
        // Kept to scale, since equal sizes would hide the order from tallest to smallest.
        stage.Reunites(
            stage.Each(round => round.Right.Choice.Picture).OrderByDescending(pumpkin => pumpkin.Size.Y),
            level: -3.3f,
            step: 2.1f,
            size: 2.3f,
            isToScale: true
        );
    }
}
