/*
 * Shows ladybugs on two big leaves above an equation board, where the child fills in both parts
 * and the total. Build makes the board before the controller that holds it, then gives each round
 * a tray of numbers, its ladybugs and its spoken prompts. The table of sums drives all of these,
 * and Suits makes the lesson's rounds agree with it. A vine beside the board gets its leaves at
 * the first question and its flower when the last round is solved.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.EquationBoxes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game483;

/// <summary>In the magic forest, ladybugs sit on two leaves, and the child writes their sum with numbers.</summary>
public sealed class Game483Scene()
    : ChallengeScene(483, Setting.MagicalForest.Without("crystals"), new WrittenSums(level: 2, Pictures.Ladybug))
{
    private const float LeafLevel = 2.42f;
    private const int SmallLeaves = 6;

    /// <summary>Not over a box, where its leaves would look like a group to count.</summary>
    private const float VineAt = 5.2f;

    /// <summary>
    /// One row for each challenge: the count on the left leaf, the count on the right leaf and
    /// their total.
    /// </summary>
    private static readonly int[][] Sums =
    [
        [2, 1, 3],
        [3, 1, 4],
        [3, 2, 5],
        [4, 2, 6],
        [4, 3, 7],
    ];

    private static readonly Line CountEach = new(
        "Count the ladybugs on each leaf.",
        "Cuenta las catarinas de cada hoja."
    );

    private static readonly Line Total = new(
        "In the last box, show how many there are in all.",
        "En la última casilla, pon cuántas hay en total."
    );

    private static readonly Sprite BigLeaf = Drawn.Sprite(
        "leaf for ladybugs",
        s =>
        {
            s.Line("M0-100V-230", Paints.Evergreen, 9);
            s.Bold(Curve("M0-104C60-118 128-84 124-4C122 70 56 86 0 128Z").Paired, Paints.Grass.Light(0.45f), 8);
            s.Line("M0-96V112M-94-24L0-66L94-24M-94 30L0-18L94 30M-62 72L0 30L62 72", Paints.Leaves.Alpha(0.5f), 4);
        }
    );

    /// <summary>It hangs from the trees above the stage, like the big leaves.</summary>
    private static readonly Sprite Vine = Drawn.Sprite(
        "vine",
        s => s.Line("M0-20Q14 30-4 80T2 160T0 236", Paints.Evergreen, 9)
    );

    public override Sprite Icon => Pictures.Ladybug;

    protected override Line Story => new("The ladybugs have come for a visit!", "¡Las catarinas vinieron de visita!");

    /// <summary>
    /// Accepts a round only if its group counts match the row's first two numbers in order.
    /// Challenge 1 takes 2 and 1, but not 1 and 2.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Select(group => group.Count).SequenceEqual(Sums[challenge - 1][..2]);

    protected override void Build(Stage stage)
    {
        var board = new EquationBoard(
            stage,
            "+",
            () => new AnswerBoxInteraction_Game_483(),
            new GreenButtonInteraction_Game_483()
        );
        Vector2[] leaves = [new(-EquationBoard.Spacing, LeafLevel), new(0, LeafLevel)];
        Array.ForEach(leaves, at => stage.Prop(BigLeaf, at, order: -8));
        // The vine is still in flower when the game ends.
        stage.KeepsWhatFollows();
        stage.Prop(Vine, new Vector2(VineAt, Screen.Bounds.Max.Y), order: -10);
        var game = stage.Controller(
            new ChallengeController_Game_483
            {
                board = board,
                fenwoLeaf = [.. Enumerable.Range(0, SmallLeaves).Select(leaf => SmallLeaf(stage, leaf))],
            }
        );
        // Gives the object the Animator that the Hop trigger below and the ladybugs' Resting both
        // need.
        board.optionGameObject.Animated(null, Motions.Hop);
        // Nothing of the button shows until ActivateGreenButton grows it in the first question.
        board.greenButton.Scale = Vector2.Zero;
        foreach (var (round, sum) in stage.Rounds.Zip(Sums))
        {
            // The total fits only the last box, and either part fits either of the first two. Part
            // 0 in box 1 compares false with false and is allowed; the total in box 1 compares
            // true with false and isn't.
            var tray = board.Offer(
                round,
                sum,
                (own, box) => own == 2 == (box == 2),
                () => new InteractionManager_Game_483()
            );
            // There are two leaves but three numbers in a row, so Zip drops the total and only the
            // parts are drawn as ladybugs.
            foreach (var (at, count) in leaves.Zip(sum))
            foreach (var cell in Seats(at, count))
                Ladybug(stage, round, cell);
            // Replaces what both prompts would have said with the same two lines.
            Steps.Together([round.Prompt.Speech, round.FailedPrompt.Speech]).Clear().Say(CountEach + Total);
            // The last box may be full by then.
            round.StillToDo = next => next < leaves.Length ? CountEach : Total;
            round
                .Question.Before.Signal(game.startGreenButtonFunctionality)
                .Trigger(board.optionGameObject, Motions.Hop.Name);
            // Checking is opened again after a mistake, as it was at the question.
            round.FailedPrompt.Before.Signal(game.startGreenButtonFunctionality);
            // The button is reset before the tray goes.
            round.Correct.After.Wait(0.4).Signal(game.resetGreenButton).Hide(tray).Wait(0.7);
        }
        stage.PutsUpSigns("+", Sums, level: -3.6f);
        // The last visitors, above their sign.
        stage.Reunites([Groups.Rows(Pictures.Ladybug, Sums[^1][2], perRow: 4)], level: -1.8f, size: 1.9f, middle: 3.8f);
        // Done in the first round only, since the button and the leaves then stay.
        stage.Rounds[0].Question.Before.Signal(game.ActivateGreenButton).Signal(() => game.ActivateLeafAnimation(0));
        stage.Rounds[^1].Solved.Story.Signal(() => game.ActivateLeafAnimation(1));
    }

    /// <summary>
    /// Spreads the ladybugs over an area of 2.5 by 2.1 around the leaf's centre.
    /// </summary>
    private static IReadOnlyList<Vector2> Seats(Vector2 leaf, int count) =>
        Layout.Grid(2, Bounds.Around(leaf, new Vector2(2.5f, 2.1f))).Places(count, 0);

    /// <summary>A leaf of the vine that hangs beside the board. It ends in a flower.</summary>
    private static SceneObject SmallLeaf(Stage stage, int index)
    {
        var isLast = index == SmallLeaves - 1;
        // Leaves alternate 0.3 to the left and right of the vine, each 0.52 lower than the one
        // before. The flower, index 5, sits on the vine itself at height 1.9.
        var at = new Vector2(VineAt + (isLast ? 0 : index % 2 * 0.6f - 0.3f), 4.5f - 0.52f * index);
        var leaf = stage.Prop(
            isLast ? Pictures.Flower : Pictures.Leaf,
            at,
            size: isLast ? 1.2f : 0.9f,
            order: index - 9
        );
        // Every second leaf is mirrored, so those on the two sides face different ways.
        leaf.Picture().FlipX = index % 2 == 0;
        // Hidden at first. ActivateLeafAnimation makes it active.
        return leaf.Animated(Motions.Sway).Hidden();
    }

    private static void Ladybug(Stage stage, StagedRound round, Vector2 at)
    {
        // Belongs to the round's group, so it is part of that round and not of the whole stage.
        var bug = stage.Prop(Pictures.Ladybug, at, size: 1.2f, round.Group);
        // Gives the ladybug an area that can be touched, for the interaction added next.
        bug.Add(new CircleCollider { Radius = 0.55f });
        bug.Add(new AnimalInteraction_Game_483());
    }
}
