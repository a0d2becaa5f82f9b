using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game139;

/// <summary>In the forest, an old tree makes faces, and the child finds the face that feels the same.</summary>
public sealed class Game139Scene() : GuidedScene(139, Setting.MagicalForest, new TreeFaces(level: 1))
{
    private static readonly Vector2 Face = new(-2.3f, -0.7f);

    private static readonly Sprite OldTree = Drawn.Sprite(
        "old tree",
        s =>
        {
            s.Shadow(0, 214, 170);
            s.Bold(
                Curve("M-110-170H110Q96 20 116 150Q126 196 160 216H-160Q-126 196-116 150Q-96 20-110-170Z"),
                Paints.Bark.Light(0.1f),
                10
            );
            s.Bold(
                Forms.Puffs(-130, -190, 78, -60, -270, 88, 60, -270, 88, 130, -190, 78, 0, -190, 82),
                Paints.Leaves,
                12
            );
        }
    );

    private static readonly Sprite Knot = Drawn.Sprite(
        "knot in the bark",
        s => s.Solid(Oval(0, 0, 88, 100), Paints.Timber.Light(0.4f))
    );

    public override Sprite Icon => OldTree;
    protected override Line Story =>
        new("This old tree has feelings, just like you!", "¡Este viejo árbol tiene emociones, igual que tú!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Effects.shouldOptionsFadeInOnStart = false;
        var tree = stage.Prop(OldTree, Face, order: -3);
        var faces = stage.Each(round => round.Lesson.Shown[0]);
        var game = stage.Controller(
            new GP_Game_139_ChallengeController
            {
                middleImages = faces,
                middleFrameRenderer = stage.Prop(Knot, Face, parent: tree, order: -2).Picture(),
                middleImageRenderer = stage.Prop(faces[0], Face, parent: tree).Picture(),
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.At(new(1.6f, 2.5f), new(3.9f, 0.1f), new(1.6f, -2.3f)),
                Size = new(2.4f),
                Motion = Motions.Bob,
            }
        );
        stage.RevealOptions = game.FadeInMiddleImage;
        stage.Every(round => round.Question.Before).Sound(Sounds.Rustle).Wait(0.8).Signal(game.FadeInAllOptionSprites);
        stage.Every(round => round.Correct.Before).Play(tree, Motions.Squash);
        stage.Earns(
            round =>
                stage.Prop(
                    Pictures.Apple,
                    Face + new Vector2(0.85f * (round.Index - 2), round.Index % 2 == 0 ? 2.4f : 3.4f),
                    size: 0.8f,
                    tree
                ),
            Sounds.Pop
        );
    }
}
