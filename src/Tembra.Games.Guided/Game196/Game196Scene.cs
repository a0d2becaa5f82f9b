using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game196;

/// <summary>In the cave, a crystal ball shows a shape, and the child finds something that has it.</summary>
public sealed class Game196Scene() : GuidedScene(196, Setting.Cave, new ShapeHunt(level: 2))
{
    private const float ShapeSize = 1.9f;
    private static readonly Vector2 Middle = new(0, 1.5f);

    private static readonly Sprite CrystalBall = Drawn.Sprite(
        "crystal ball",
        s =>
        {
            s.Glow(0, 0, 190, Ink.White.Alpha(0.6f));
            s.Bold(Polygon(-50, 100, 50, 100, 96, 226, -96, 226).Rounded(10), Paints.Lemon.Dark(0.1f), 8);
            s.Bold(Disc(0, 0, 132), Paints.Water.Light(0.8f), 10);
            s.Line("M-100-44Q-84-88-42-102", Ink.White, 12);
        }
    );

    protected override Line Story =>
        new("What will the crystal ball show us?", "¿Qué nos mostrará la bola de cristal?");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        var shapes = stage.Each(round => round.Lesson.Shown[0].Fitted(ShapeSize, ShapeSize));
        var ball = new SceneObject("Ball", stage.Play) { Position = Middle };
        stage.Prop(CrystalBall, Middle, parent: ball, order: -2);
        stage.Prop(shapes[0], Middle, parent: ball).Animated(Motions.Bob);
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
                middleObj = ball,
                middleImageSprite = shapes,
            }
        );
        stage.Every(round => round.Question.Before).Effect(Fx.Sparkle, Middle, 2).Sound(Sounds.Magic).Wait(0.5);
    }
}
