using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game083;

/// <summary>
/// In a cave, the child counts the sides of a shape and feeds the monster the stone with that number.
/// </summary>
public sealed class Game083Scene() : ChallengeScene(83, Setting.Cave, new SidesAndCorners(level: 2))
{
    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new(
            "The cave monster wants crunchy stones for lunch!",
            "¡El monstruo de la cueva quiere almorzar piedras crujientes!"
        );

    protected override void Build(Stage stage)
    {
        stage.FeedsMonster(new Game_083_ALT_Override_CC(), Hue.Orange);
        stage.Reunites(Counted, level: -3.6f, step: 1.9f, size: 1.5f);
    }

    /// <summary>A shape with the number of its sides in it.</summary>
    private static Sprite Counted(StagedRound round)
    {
        var (shape, sides) = (round.Lesson.Shown[0], (int)round.Right.Choice.Value);
        var size = shape.PixelSize;
        return Composed.Painted(
            $"{shape.Name} with {sides} sides",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(shape, Composed.Around(0, 0, size.X, size.Y));
                canvas.DrawFitted(
                    Lettering.Of(sides),
                    Composed.Around(0, 0.05f * size.Y, 0.4f * size.X, 0.4f * size.Y)
                );
            }
        );
    }
}
