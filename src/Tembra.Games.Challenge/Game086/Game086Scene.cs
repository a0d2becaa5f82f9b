using Tembra.Art.Backdrops.Scenery;
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Challenge.Game086;

/// <summary>
/// In the orchard, the child tells how many apples are left, and at the end shakes some down for a hedgehog.
/// </summary>
public sealed class Game086Scene() : ChallengeScene(86, Setting.Orchard, new TakingAway(level: 3, Pictures.Apple))
{
    private const double FallTime = 0.6;
    private static readonly Vector2 Meadow = new(4.5f, -1.5f);
    private static readonly Vector2 BesideTrunk = new(2.2f, -1.5f);
    private static readonly Vector2 UnderTree = new(2.2f, -3.95f);
    private static readonly Vector2[] Boughs = [new(-1.1f, 1.1f), new(1, 1.3f), new(0, 2.3f)];

    private static Sprite Tree =>
        Composed.Drawn("tree to shake", 440, 560, s => s.Tree(0, 260, 1.6f, Paints.Leaves, Paints.Cherry));

    public override Sprite Icon => Pictures.Hedgehog;

    protected override Line Story =>
        new("A hungry hedgehog has found our apples!", "¡Un erizo encontró nuestras manzanas!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Subjects(new() { Area = new(new(-4, 0.3f), new(4, 3.5f)), OnLine = true });
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Apple,
                Size = new(2),
                Layout = Layout.Ground(y: -3.7f, width: 9.6f),
            }
        );
        var hedgehog = stage.Standing(Pictures.Hedgehog, Meadow, size: 1.2f);
        stage.Travels(hedgehog, to: BesideTrunk, Sounds.Munch, hop: 0.4f);

        var clearing = new SceneObject("Finale", stage.Play);
        var tree = stage.Prop(Tree, new Vector2(0, 0.3f), parent: clearing).Touchable();
        var apples = Array.ConvertAll(
            Boughs,
            bough => stage.Prop(Pictures.Apple, bough, size: 0.9f, clearing, order: 2)
        );
        var shaking = tree.Add(new Game_086_EndGameScript());
        shaking.endGameSeqTime = stage.FinaleSteps(
            apples.Length,
            (steps, step) =>
                steps
                    .Play(tree, Motions.Wobble)
                    .Sound(Sounds.Rustle)
                    .Move(apples[step], new Vector2(0.9f - step, -3.5f), FallTime)
                    .Wait(FallTime)
                    .Play(hedgehog, Motions.Hop)
                    .Say(Patter.Count(step + 1)),
            shaking.EndGameStarted
        );

        var hand = stage.PointingHand();
        var opening = stage.Finale(
            clearing,
            new("Tap the tree to shake down its apples.", "Toca el árbol para que caigan las manzanas.")
        );
        opening
            .Before.Move(hedgehog, UnderTree, seconds: 1, hop: 0.4f)
            .Signal(() => stage.Rules.tutorialHandObject = hand, "ready the hand");
        opening.End = shaking.EndGameStarted;
        // The hedgehog keeps its apples, and the sums stand where the tree was.
        stage.Ending.Before.Fade(tree, 0);
        stage.PutsUpSigns("−", stage.Each(NumbersOf), level: -1.7f);
        stage.Key.Ending.AddRange(apples.Select(_ => new Turn(Move.Tap(tree)) { When = () => shaking.IsOpen }));
    }

    private static int[] NumbersOf(StagedRound round) =>
        [.. round.Lesson.Quantities.Select(group => group.Count), (int)round.Right.Choice.Value];
}
