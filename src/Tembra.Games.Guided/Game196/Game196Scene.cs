/*
 * Builds a round game in which one picture in the crystal ball changes with the challenge and four
 * options lie on stones below. Build prepares a sprite for each round and hands them to the
 * controller, which does the swapping. Afterwards it adds the ending, where the different shapes
 * form a ring in the ball.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game196;

/// <summary>In the cave, a crystal ball shows a shape, and the child finds something that has it.</summary>
public sealed class Game196Scene() : GuidedScene(196, Setting.Cave, new ShapeHunt(level: 2))
{
    private const float ShapeSize = 1.9f;
    private static readonly Vector2 Middle = new(0, 1.5f);

    private static readonly Sprite CrystalBall = Drawn.Sprite("crystal ball", s => s.CrystalBall(0, 0, 145));

    protected override Line Story =>
        new("What will the crystal ball show us?", "¿Qué nos mostrará la bola de cristal?");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        // One sprite for each round, in round order, because the controller looks them up by
        // challenge number minus one.
        var shapes = stage.Each(round => round.Lesson.Shown[0].Fitted(ShapeSize, ShapeSize));
        stage.Prop(CrystalBall, Middle, order: -2);
        var shape = stage.Prop(shapes[0], Middle).Animated(Motions.Bob);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        stage.Controller(
            new GP_Game_196_ChallengeController
            {
                sparkle = stage.SparklesAtOptions(),
                middleObj = shape.Picture(),
                middleImageSprite = shapes,
            }
        );
        stage.Every(round => round.Question.Before).Effect(Fx.Sparkle, Middle, 2).Sound(Sounds.Magic).Wait(0.5);
        stage.Reunites(round => round.Right.Choice.Picture, level: -3.2f);

        // In the end, the ball shows all that it has shown.
        stage.Ending.Before.Hide(shape);
        // Distinct keeps a shape that several rounds share from taking two places in the ring.
        Sprite[] seen = [.. stage.Rounds.Select(round => (Sprite)round.Lesson.Shown[0]).Distinct()];
        foreach (var (place, look) in seen.Index())
        {
            // The half step turns the ring so that two shapes, at 90 and 270 degrees, stand side
            // by side, the first on the left. Four would stand at the corners.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (place + 0.5f) / seen.Length);
            var small = stage.Prop(look, Middle + 0.8f * new Vector2(-sin, cos), size: 0.95f).Hidden();
            stage.Ending.Before.Enters(small);
        }
    }
}
