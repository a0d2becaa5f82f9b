/*
 * Builds three drag puzzles whose finished toy moves away once it is complete. Build makes a
 * hidden group, an outline and a finished picture for each round, lets Offer add the pieces, and
 * only then creates the controller, which needs the resting places of two of them. ShareTheWork
 * splits the second round's question so that the host places the rectangle before the child is
 * asked. Plans and the puzzles are read in step with the rounds, so their order has to match.
 */
using Tembra.Games.Sets.Puzzles;
using static Tembra.Games.Guided.Game350.GP_Game_350_ChallangeController;

namespace Tembra.Games.Guided.Game350;

/// <summary>
/// In the tree house, the child fits shapes into outlines, and the bus, the boat and the kite set off.
/// </summary>
public sealed class Game350Scene() : GuidedScene(350, Setting.TreeHouse, new FittingShapes(level: 1))
{
    private static readonly Vector2 Middle = new(0, 1.7f);

    /// <summary>By round: of another kind than the shapes that are wanted.</summary>
    private static readonly PuzzlePiece[] Misfits =
    [
        new(Hue.Green, [0, -70, 75, 65, -75, 65]),
        new(Hue.Green, [-40, -75, 40, -75, 40, 75, -40, 75]),
    ];
    /// <summary>
    /// Starts and ends at 0 degrees, so a piece stands straight after each wiggle. It lasts 0.6
    /// seconds and is over before the controller's loop triggers it again after 2.4.
    /// </summary>
    private static readonly AnimationClip Wiggling = new AnimationClip(WiggleTrigger, 0.6f).Rotate(
        "",
        (0, 0),
        (0.15f, 7),
        (0.45f, -7),
        (0.6f, 0)
    );
    private static readonly Line IStart = new("I will start with the rectangle.", "Yo empiezo con el rectángulo.");
    private static readonly Line DragTriangles = new(
        "Drag the triangles to the empty spaces.",
        "Arrastra los triángulos a los huecos."
    );

    /// <summary>By round: where each piece stands, the way the finished thing leaves, and its sound.</summary>
    private static readonly (float[] Places, Vector2 Away, AudioClip Sound)[] Plans =
    [
        ([-2.6f, 1.6f], new(-11, 0), Sounds.Horn),
        ([1.4f, -1, -3.8f, 3.8f], new(11, 0), Sounds.ShipHorn),
        ([-1.1f, 3.8f, 1.4f, -3.5f], new(4, 7), Sounds.Wind),
    ];

    public override Sprite Icon => FittingShapes.Puzzles[1].Finished;
    protected override Line Story => new("We are making new toys!", "¡Estamos haciendo juguetes nuevos!");
    protected override int RoundCount => LastChallenge;

    /// <summary>The bus needs a single shape.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1
            ? round with
            {
                Question = new("Let's make a bus. Which shape fits?", "Vamos a hacer un autobús. ¿Qué figura encaja?"),
            }
            : round;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Reunites(round => FittingShapes.Puzzles[round.Index].Finished, level: -3.6f, step: 3.2f, size: 3);
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.Board(560, 370, Middle, order: -9);
        stage.PuzzleMat();
        // Hidden until the controller's OnChallengeStarting switches on the group of its
        // challenge.
        var groups = stage.Each(round => new SceneObject("Puzzle", round.Group) { Position = Middle }.Hidden());
        // Each outline has a holder of its own, because OutLinesWiggle shakes the outline's
        // parent. Directly under the group, it would shake the pieces too.
        var outlines = stage.Each(round =>
            stage.DropZone(
                Middle,
                round.Lesson.Shown[0],
                round.Lesson.Shown[0].Size.X,
                new SceneObject("Outline holder", groups[round.Index]) { Position = Middle }
            )
        );
        var finished = stage.Each(round =>
            stage
                .Prop(FittingShapes.Puzzles[round.Index].Finished, Middle, parent: groups[round.Index], order: 25)
                .Hidden()
        );
        foreach (var round in stage.Rounds)
            Offer(stage, round, groups[round.Index], outlines[round.Index]);
        var shared = stage.Rounds[SharedChallenge - 1];
        // Comes after the pieces are offered, because it reads them. In the shared round option 0
        // is the misfit and 1 the rectangle, which leaves 2 and 3 as the triangles.
        var game = stage.Controller(
            new GP_Game_350_ChallangeController
            {
                sparkles = stage.Each(round => Fx.Sparkle.At(Middle, round.Group)),
                OppOutlines = outlines,
                correctAnswer = finished,
                oppContainer = groups,
                triangle1 = PlacedOf(shared.Options[2]),
                triangle2 = PlacedOf(shared.Options[3]),
                socket = Sounds.Snap,
            }
        );
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        ShareTheWork(shared, game);
        // Added ahead of the loop below, so the bus is shown before the steps that hide its piece.
        stage.Rounds[0].Correct.Before.Wait(0.6).Show(finished[0]);
        stage.Rounds[^1].Prompt.After.Signal(game.TrianglesWiggle);
        foreach (var (round, toy, plan) in stage.Rounds.Zip(finished, Plans))
        {
            round.Prompt.Before.Signal(game.OutLinesWiggle);
            // Only the finished toy is moved away, so pieces still visible would stay behind on
            // the board.
            foreach (var piece in round.Options.Where(option => option.IsRight))
                round.Correct.Before.Hide(piece.Object).Hide(PlacedOf(piece));
            round.Correct.After.Sound(plan.Sound).Move(toy, Middle + plan.Away, 1.8).Wait(1.2);
        }
    }

    /// <summary>
    /// Only for pieces that fit: Offer gives a misfit no placed picture, so there is nothing to
    /// return for it.
    /// </summary>
    private static SceneObject PlacedOf(StagedOption option) => option.Record.targetObjData[0].spriteObject!;

    /// <summary>The pieces that do not fit come first, and then the puzzle's own.</summary>
    private static void Offer(Stage stage, StagedRound round, SceneObject group, SceneObject outline)
    {
        var pieces = FittingShapes.Puzzles[round.Index].Pieces;
        // Misfits has entries for the first two rounds only, so the last round takes two wrong
        // choices from the lesson.
        Choice[] misfits =
            round.Number == LastChallenge
                ? [.. round.Lesson.Wrong.Take(2)]
                :
                [
                    new(
                        Misfits[round.Index],
                        Misfits[round.Index].Picture,
                        new("That one does not fit.", "Esa no cabe.")
                    ),
                ];
        // A null piece marks a misfit. It decides below whether the option is right, has a placed
        // picture and belongs on the outline.
        var offered = misfits
            .Select(choice => (choice, (PuzzlePiece?)null))
            .Concat(
                pieces.Select(piece => (round.Lesson.Right[0] with { Picture = piece.Picture }, (PuzzlePiece?)piece))
            );
        // Zip pairs by order and stops at the shorter list, so Places must give the misfits first:
        // in round 1 the misfit stands at -2.6 and the fitting piece at 1.6.
        foreach (var ((choice, piece), x) in offered.Zip(Plans[round.Index].Places))
        {
            var holder = new SceneObject("Holder", group) { Position = PuzzleMats.Place with { X = x } }.Animated(
                null,
                Wiggling
            );
            var option = round.Offer(
                stage.Prop(choice.Picture, holder.Position, parent: holder).AsOption(),
                choice,
                piece is not null
            );
            var placed = piece is null
                ? null
                : stage.Prop(choice.Picture, Middle + piece.Place, parent: group).Hidden();
            option.DropsOn([outline], piece is null ? null : outline, placed, option.Feedback);
        }

        // TakeLast(2) gives the one piece of round 1, and leaves out the rectangle of round 2,
        // which the host places. The wrong move drags option 0, a misfit in each round, onto the
        // outline.
        foreach (var right in round.Options.Where(option => option.IsRight).TakeLast(2))
            round.Turns.Add(
                new Turn(Move.Drag(right.Object, PlacedOf(right).Position), Move.Drag(round.Options[0].Object, outline))
            );
    }

    /// <summary>
    /// The host puts the rectangle where its faint likeness is, and leaves the triangles to the child.
    /// </summary>
    private static void ShareTheWork(StagedRound round, GP_Game_350_ChallangeController game)
    {
        var (rectangle, likeness) = (round.Right.Object, PlacedOf(round.Right));
        likeness.Picture().Alpha = 0.3f;
        round.Question.After.Show(likeness).Say(IStart).Move(rectangle, likeness.Position, 0.9, hop: 0.5f).Wait(0.9);
        // The question is in two parts because the controller counts how often it ends: the first
        // end starts the demonstration with the rectangle, and the end of this part opens the
        // round for the child.
        var rest = round.Section("the child's part", game => game.QuestionFinished);
        rest.Speech.Say(DragTriangles).Signal(game.Wiggle);
        round.Question.RunsOnInto = rest;
    }
}
