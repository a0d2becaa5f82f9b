/*
 * Sets up a game in which a tree shows a feeling and the child picks the matching face from three
 * bubbles. The scene gathers one face sprite for each round and hands them to the controller,
 * which changes the tree's face as each challenge starts. Right answers squash the tree and earn
 * it an apple.
 */
namespace Tembra.Games.Guided.Game139;

/// <summary>In the forest, an old tree makes faces, and the child finds the face that feels the same.</summary>
public sealed class Game139Scene() : GuidedScene(139, Setting.MagicalForest, new TreeFaces(level: 1))
{
    private static readonly Vector2 Face = new(-2.3f, -0.7f);

    /// <summary>
    /// Offsets from the tree's face, picked by round index, so there can be no more rounds than
    /// entries. Round index 0 puts its apple at (-3.8, 1.5).
    /// </summary>
    private static readonly Vector2[] Apples =
    [
        new(-1.5f, 2.2f),
        new(1.5f, 2.2f),
        new(0, 2.1f),
        new(-0.8f, 3.2f),
        new(0.8f, 3.2f),
    ];

    public override Sprite Icon => WoodlandArt.OldTree;
    protected override Line Story =>
        new("This old tree has feelings, just like you!", "¡Este viejo árbol tiene emociones, igual que tú!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var tree = stage.Prop(WoodlandArt.OldTree, Face, order: -3);
        stage.Prop(WoodlandArt.Knot, Face, parent: tree, order: -2);
        var faces = stage.Each(round => round.Lesson.Shown[0]);
        // Starts with the first round's face, so the first challenge finds nothing to change and
        // skips the fade.
        var face = stage.Prop(faces[0], Face, parent: tree).Picture();
        var game = stage.Controller(
            new GP_Game_139_ChallengeController { middleImages = faces, middleImageRenderer = face }
        );
        // Goes through Feel like the challenges do, so the face fades over and stays as it is if
        // it already shows this mood.
        stage.Ending.Before.Signal(() => game.Feel(TreeMood.All[0].Whole), "be happy").Play(tree, Motions.Squash);
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.At(new(1.6f, 2.5f), new(3.9f, 0.1f), new(1.6f, -2.3f)),
                Size = new(2.4f),
                Motion = Motions.Bob,
            }
        );
        // Three answers to a row, to the right of the tree: the first row at -0.8, the next at
        // -2.5.
        foreach (var (row, rounds) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(
                rounds.Select(round => round.Answer.Resting(Posture.Floats)),
                level: -0.8f - 1.7f * row,
                step: 1.6f,
                size: 1.5f,
                middle: 2.9f
            );
        stage.Every(round => round.Question.Before).Sound(Sounds.Rustle);
        stage.Every(round => round.Correct.Before).Play(tree, Motions.Squash);
        stage.Earns(round => stage.Prop(Pictures.Apple, Face + Apples[round.Index], size: 0.8f, tree), Sounds.Pop);
    }
}
