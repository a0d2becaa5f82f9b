/*
 * Builds the scene in which two parts, one from each column of choices, are dragged onto a tree's
 * blank face. Build places the tree, its drop zone, the apples and the ending, then hands the
 * controller a pair of lists per round from SetOut. SetOut offers a round's parts as draggable
 * options and adds the turns that solve it. The tree is laid out at full size and shrunk to Young
 * near the end of Build, so what is placed on it before that uses unshrunk distances.
 */
namespace Tembra.Games.Challenge.Game139;

/// <summary>
/// In the forest, the child gives an old tree the eyes and mouth of a feeling. For the last one it grows.
/// </summary>
public sealed class Game139Scene() : ChallengeScene(139, Setting.MagicalForest, new MakingFaces(level: 1))
{
    private const int Rows = 2;
    private const float Young = 0.7f;
    private const float TrunkHeight = 2.7f;

    private static readonly Vector2 Roots = new(-1.75f, -3.7f);
    private static readonly Vector2 SignPlace = new(-4.4f, -3.8f);

    /// <summary>Where they grow, from the middle of the crown.</summary>
    private static readonly Vector2[] Apples =
    [
        new(0, 0.1f),
        new(-1.2f, -0.4f),
        new(1.2f, -0.4f),
        new(-0.8f, 0.8f),
        new(0.8f, 0.8f),
    ];

    public override Sprite Icon => WoodlandArt.OldTree;
    protected override Line Story => new("This old tree has lost its face!", "¡Este viejo árbol perdió su cara!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The piece that was put on last may be the right one of the two.
        (stage.Rules.gameType, stage.Effects.shouldWrongAnswerFade) = (GameCategory.DragDrop, false);
        stage.HowToPlay = new Line("Drag them onto the tree.", "Arrástralos al árbol.");
        var tree = new SceneObject("Tree", stage.Play) { Position = Roots };
        var middle = Roots + Vector2.UnitY * TrunkHeight;
        stage.Prop(WoodlandArt.OldTree, middle, parent: tree, order: -7);
        var face = stage.DropZone(middle - Vector2.UnitY * 0.3f, WoodlandArt.Knot, size: 3, tree);
        // The levels are in picture pixels, so they are turned into units, and the division by
        // Young cancels the scale that the tree gets below (0.7 / 0.7 = 1).
        foreach (
            var (name, level) in new[]
            {
                (G139_Challenge_Override.Eyes, TreeMood.EyeLevel),
                (G139_Challenge_Override.Mouth, -TreeMood.MouthLevel),
            }
        )
            _ = new SceneObject(name, face) { LocalPosition = Vector2.UnitY * level / Screen.PixelsPerUnit / Young };
        var crown = middle + Vector2.UnitY * 2.9f;
        foreach (var round in stage.Rounds)
        {
            round.StillToDo = _ => Patter.MoreToFind;
            stage.Standing(
                Holders.Sign().With(round.Lesson.Shown[0]),
                SignPlace,
                size: 1.6f,
                stage.DuringOnly(round, stage.Play)
            );
        }
        // The round's index picks the place, so Apples must hold an entry for each round.
        stage.Earns(round => stage.Prop(Pictures.Apple, crown + Apples[round.Index], size: 0.9f, tree), Sounds.Pop);
        var happy = stage.Prop(TreeMood.All[0].Whole, face.Position, size: 3.2f, tree).Hidden();
        stage.Ending.Before.Enters(happy);
        foreach (var (row, rounds) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(
                rounds.Select(round => Holders.Sign().With(round.Lesson.Shown[0])),
                level: -1.9f - 1.9f * row,
                step: 1.6f,
                size: 1.6f,
                middle: 3.05f
            );
        // Comes after the parts are placed, so that they shrink towards the roots together: the
        // middle, 2.7 above them, ends up 1.89 above.
        tree.Scale = new Vector2(Young);

        var game = stage.Controller(
            new G139_Challenge_Override
            {
                treeFace = face,
                correctAnsSeqList = stage.Each(round => SetOut(stage, round, face)),
                tempIsCorrect = true,
            }
        );
        stage.Every(round => round.Correct.Before).Play(face, Motions.Pulse).Sound(Sounds.Rustle);
        var last = stage.Rounds[G139_Challenge_Override.BigChallenge - 1];
        last.Question.Before.Sound(Sounds.Magic)
            .Scale(tree, Young * G139_Challenge_Override.BigScale, 1)
            .Say(new("Look how the tree has grown!", "¡Mira cuánto creció el árbol!"));
    }

    private static G139_Challenge_Override.CorrectAnsSeq SetOut(Stage stage, StagedRound round, SceneObject face)
    {
        // Right parts go first and the index's parity picks the column, so with two right parts
        // each list in kinds starts with its right one.
        Choice[] parts = [.. round.Lesson.Right, .. round.Lesson.Wrong];
        var wrongPair = round.Correction(round.Lesson.Wrong[0].Naming);
        List<SceneObject>[] kinds =
        [
            [],
            [],
        ];
        foreach (var (index, part) in parts.Index())
        {
            var column = index % 2;
            // Swaps the rows of the first column with every step of Number, and those of the
            // second with every other step. For Number 1, index 0 gets row (0 + 1) % 2 = 1 and
            // index 1 gets row (0 + 0) % 2 = 0; for Number 2 it is the other way round.
            var row = (index / 2 + round.Number / (column + 1)) % Rows;
            var at = new Vector2(2.2f + 2.25f * column, 1.3f - 2.4f * row);
            var container = stage.Prop(Holders.Bubble, at, size: 2.15f, round.Group, order: -2).Unseen();
            var piece = stage
                .Prop(part.Picture, at, parent: container)
                .AsOption(new G139_Interaction_Override())
                .Unseen();
            piece.Name = $"{index + 1}";
            var option = round.Offer(piece, part, round.Lesson.Right.Contains(part));
            option.DropsOn([face], face, placed: null, wrongPair);
            // One correction serves the whole round, so its options share a single point on the
            // timeline.
            option.Data.overrideQuestionTimeOnTimeline = wrongPair.Start;
            kinds[column].Add(piece);
        }
        round.Turns.Add(new Turn(Move.Drag(kinds[0][0], face)));
        // The second turn completes the face from column 1, with the other piece of that column as
        // the wrong choice.
        round.Turns.Add(new Turn(Move.Drag(kinds[1][0], face), Move.Drag(kinds[1][1], face)));
        return new(kinds[0], kinds[1]);
    }
}
