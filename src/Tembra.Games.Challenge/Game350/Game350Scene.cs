/*
 * Builds rounds in which shapes are dragged from a mat into a figure and handed in with a green
 * button. LayOut makes the shapes, the decoys and the hidden slot pictures of a round, and the
 * controller receives them in lists ordered by round. Its first successful placement jumps to the
 * round's extra section, which enables the button. FinishToy then swaps the pieces for the
 * finished toy, sends it to the shelf and later to the floor. Sections and drop areas are made
 * before the controller, because its initialiser reads them.
 */
using Tembra.Games.Sets.Puzzles;

namespace Tembra.Games.Challenge.Game350;

/// <summary>
/// In the tree house, the child builds toys from shapes. Each comes alive, and then joins the others on the shelf.
/// </summary>
public sealed class Game350Scene()
    : ChallengeScene(350, Setting.TreeHouse.Without("cabin"), new FittingShapes(level: 1))
{
    /// <summary>
    /// Shapes on the mat are at most so large beside those in the picture, which leaves room around them.
    /// </summary>
    private const float OnMat = 0.8f;
    private const float ShelfScale = 0.28f;
    private const float FloorScale = 0.4f;
    private const float Floor = -3.4f;
    private const double ShelvingTime = 0.9;

    /// <summary>For the shapes to become the toy, before it comes alive.</summary>
    private const double MeltingTime = 0.25;
    private static readonly Vector2 Middle = new(0.6f, 1.9f);
    /// <summary>
    /// Taken by round.Index, as ToySounds is, so both need at least one entry for each round.
    /// </summary>
    private static readonly Vector2[] ShelfPlaces =
    [
        new(-6, 2.3f),
        new(-4.3f, 2.35f),
        new(-6.4f, 0.85f),
        new(-5.1f, 0.85f),
        new(-3.8f, 0.9f),
    ];
    private static readonly Line DragShapes = new(
        "Drag the shapes into the picture.",
        "Arrastra las figuras al dibujo."
    );
    private static readonly Line StillEmpty = new("There is still an empty space.", "Todavía queda un hueco.");
    private static readonly AudioClip[] ToySounds =
    [
        Sounds.Horn,
        Sounds.ShipHorn,
        Sounds.Wind,
        Sounds.Bell,
        Sounds.Rocket,
    ];

    public override Sprite Icon => FittingShapes.Puzzles[^1].Finished;
    protected override Line Story => new("We are making new toys!", "¡Estamos haciendo juguetes nuevos!");

    protected override void Build(Stage stage)
    {
        stage.Key.ReplacesWhatIsAsked = true;
        stage.Board(480, 380, Middle, order: -9);
        var mat = stage.PuzzleMat();
        var button = stage
            .GreenButton()
            .AsOption(new Game_350_InteractionManager { objInteractionType = EObjectInteraction.Tap });
        button.Require<SortingGroup>().Order = 20;
        // Play gets here by the controller's jump to Start when a first shape snaps in.
        var firstShape = stage.Each(round => round.Section("the first shape is in", game => game.PromptFinished));
        var areas = stage.Each(round =>
            stage.DropZone(Middle, round.Lesson.Shown[0], round.Lesson.Shown[0].Size.X, round.Group)
        );

        var game = stage.Controller(
            new Game_350_ChallengeController
            {
                oppWiseRequiredShapeData = stage.Each(round => LayOut(stage, round, areas[round.Index], button)),
                oppWiseTargetArea = areas,
                oppWiseButtonPromptTime = [.. firstShape.Select(section => section.Start)],
                oppWiseChallengeFailTime = stage.Each(round => round.FailedPrompt.Start),
                greenButton = button,
                submitButtonGreenSprite = button.Picture().Sprite!,
                submitButtonYellowSprite = button.Picture().Sprite!,
                shapeSocketingSoundEffectClip = Sounds.Snap,
                shapeDesocketingSoundEffectClip = Sounds.Pop,
                shapeNeutralDropSoundEffectClip = Sounds.Boing,
            }
        );

        // The condition is looked at during play, so the button dims again if the last placed
        // shape is taken out, and also once the toy is handed in.
        button.DimUntil(() => game is { noOfShapesPlacedSuccessFully: > 0, challengeCompleted: false });
        stage.OwnSubjects();
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.HowToPlay = DragShapes;
        stage.KeepsWhatFollows();
        // The shelves lie a little below the two rows of ShelfPlaces. They fade in the ending
        // because the toys leave them for the floor.
        foreach (var level in (float[])[0.35f, 1.95f])
            stage.Ending.Before.Fade(stage.Shelf(330, new Vector2(-5.1f, level), order: -8), 0);
        foreach (var (round, begun) in stage.Rounds.Zip(firstShape))
        {
            // The button is off from the question until a shape is in. The section below turns it
            // on, so an empty figure cannot be handed in.
            round.Question.Before.Signal(game.DisableSubmitButton);
            begun.Before.Signal(game.EnableSubmitButton).Play(button, Motions.Pulse);
            begun.Speech.Say(Patter.KeepGoing);
            round.FailedPrompt.Speech.Clear().Say(StillEmpty + round.Lesson.Hint);
            // Once the outline is full, a prompt to drag more shapes would mislead, so the prompt
            // for the button takes its place.
            round.PromptsInstead(Patter.PressGreen, when: () => game.IsOutlineFull);
            FinishToy(stage, round, game, mat);
            round.Prepare(() => mat.FadeTo(1, 0.3));
        }

        // One shape alone can make the bus.
        var handingIn = stage.Rounds[0].Section("hand in", played => played.PromptFinished);
        handingIn.Speech.Say(Patter.PressGreen);
        // Checked before the section's own speech: if the first shape already fills the outline,
        // the child hears to press green and not to keep going.
        firstShape[0].Before.GoTo(handingIn, when: () => game.IsOutlineFull);
        firstShape[0].Then(handingIn);
    }

    /// <summary>Puts the pieces of every way to build the toy on the mat, with decoys where there is room.</summary>
    private static OppWiseOptionsData LayOut(Stage stage, StagedRound round, SceneObject area, SceneObject button)
    {
        var puzzle = FittingShapes.Puzzles[round.Index];
        PuzzlePiece[][] ways = puzzle.OtherPieces.Length > 0 ? [puzzle.Pieces, puzzle.OtherPieces] : [puzzle.Pieces];
        // A type is the place of a piece's hue in this list: red, blue, red gives 0, 1, 0. Pieces
        // of one hue are therefore interchangeable, also between the two ways, and must have the
        // same shape.
        var hues = ways.SelectMany(way => way).Select(piece => piece.Hue).Distinct().ToList();
        EShapeType TypeOf(PuzzlePiece piece) => (EShapeType)hues.IndexOf(piece.Hue);

        var tallest = ways.SelectMany(way => way).Max(piece => piece.Picture.Size.Y);
        // One scale for all pieces keeps their sizes in proportion. The tallest decides: if it
        // would be higher than the mat at 0.8, all shrink until it just fits.
        var scale = Math.Min(OnMat, PuzzleMats.Height / tallest);
        // The pieces serve as keys, so no two may compare equal, or ToDictionary throws.
        var shapes = ways.SelectMany(way => way)
            .ToDictionary(piece => piece, piece => Shape(stage, round, piece.Picture.Scaled(scale), TypeOf(piece)));
        var mat = shapes.Values.ToList();
        // Odd rounds pass over the first wrong shape. Two ways leave room for one decoy, a single
        // way for two. The remainder puts a decoy before an existing shape, never at the very end:
        // with Number 2 and three shapes, the first goes in at 2 % 3 = 2 and the second at 4 % 4 =
        // 0.
        foreach (var (index, decoy) in round.Lesson.Wrong.Skip(round.Index % 2).Take(ways.Length > 1 ? 1 : 2).Index())
            mat.Insert(
                (round.Number + 2 * index) % mat.Count,
                Shape(stage, round, decoy.Picture.Fitted(1.2f, 1.2f), type: null)
            );
        // Has to follow the inserts, because the places depend on the number and widths of all
        // shapes, decoys included.
        Spread(mat);

        // The button is lit only once the first shape is in, so only from then on can it be pressed too soon.
        round.Offer(button, round.Lesson.Right[0], isRight: true);
        // These turns build the last way, which is OtherPieces where a puzzle has two.
        foreach (var (index, piece) in ways[^1].Index())
            round.Turns.Add(new Turn(Move.Drag(shapes[piece], area), index == 0 ? null : Move.Tap(button)));
        round.Turns.Add(new Turn(Move.Tap(button)));

        // Types and pictures are listed in the same order, since one slot number is used for both.
        // The ways keep their order too: index 1 is OtherPieces, which FinishToy relies on.
        return new([
            .. ways.Select(way => new optionShapeData(
                [.. way.Select(TypeOf)],
                [.. way.Select(piece => stage.Prop(piece.Picture, Middle + piece.Place, parent: round.Group).Hidden())]
            )),
        ]);
    }

    /// <summary>
    /// A null type makes a decoy. Its optionShapeType is then the default, which equals Type1, so
    /// only isCorrectShape tells it from a real shape.
    /// </summary>
    private static SceneObject Shape(Stage stage, StagedRound round, Sprite picture, EShapeType? type) =>
        stage
            .Prop(picture, Vector2.Zero, parent: round.Group)
            .AsOption(
                new Game_350_InteractionManager
                {
                    objInteractionType = EObjectInteraction.DragDrop,
                    optionShapeType = type ?? default,
                    isCorrectShape = type is not null,
                }
            );

    private static void Spread(List<SceneObject> shapes)
    {
        // Small shapes count as at least the smallest target, so that their neighbours leave them
        // enough room to be grabbed.
        var sizes = shapes.ConvertAll(shape =>
            Vector2.Max(shape.Picture().LocalBounds.Size, new Vector2(Scenery.SmallestTarget))
        );
        // Shares the free width out as equal gaps, with half a gap at either end. On a mat 10
        // wide, shapes of 2 and 4 leave a gap of 2; left starts at -4, and the centres come to -3
        // and 2.
        var gap = (PuzzleMats.Width - sizes.Sum(size => size.X)) / shapes.Count;
        var left = (gap - PuzzleMats.Width) / 2;
        foreach (var (shape, size) in shapes.Zip(sizes))
        {
            shape.Position = PuzzleMats.Place with { X = left + size.X / 2 };
            left += size.X + gap;
        }
    }

    private static void FinishToy(Stage stage, StagedRound round, Game_350_ChallengeController game, SceneObject mat)
    {
        var puzzle = FittingShapes.Puzzles[round.Index];
        var toy = stage.Prop(puzzle.Finished, Middle, order: 5).Hidden();
        // A skipped round also ends with the toy on the shelf, so that the ending has one from
        // each round.
        List<Section> endings = [round.Correct, round.Skip];
        if (puzzle.OtherPieces.Length > 0)
        {
            var otherwise = round.Section("built the other way", flow => flow.CorrectAnswerFinished);
            otherwise.Speech.Say(Patter.Praise(round.Number) + puzzle.OtherRecipe);
            otherwise.Before.Signal(() => toy.Picture().Sprite = puzzle.FinishedOtherwise, "as it was built");
            // Queued ahead of the steps below, so a toy built the other way leaves this section
            // before it is shown. The controller must still hold the chosen layout at this point.
            round.Correct.Before.GoTo(otherwise, when: () => game.ansSequenceToCheck == 1);
            endings.Add(otherwise);
        }
        round.Correct.Before.Wait(0.3);
        // Hiding the group takes away shapes and slot pictures together, and the toy appears at
        // the same middle in their place.
        Steps
            .Together(endings.Select(section => section.Before))
            .Hide(round.Group)
            .Fade(mat, 0)
            .Show(toy)
            .Wait(MeltingTime)
            .Effect(Fx.Sparkle, Middle)
            .Sound(ToySounds[round.Index])
            .Play(toy, Motions.Wobble);
        Steps
            .Together(endings.Select(section => section.After))
            .Move(toy, ShelfPlaces[round.Index], ShelvingTime, hop: 1)
            .Scale(toy, ShelfScale, ShelvingTime)
            .Wait(ShelvingTime);

        // In the end all are there to play with.
        var feet = new Vector2(stage.InRow(round, step: 2), Floor);
        var shadow = stage.Prop(Props.Shadow(120), feet, order: 4).Hidden();
        // Lifts the toy so that its painted bottom, not its pivot, meets the floor. With a Min.Y
        // of -2 it rises by 0.4 * 2 = 0.8, from -3.4 to -2.6.
        stage
            .Ending.Before.Move(
                toy,
                feet - FloorScale * puzzle.Finished.PaintedBounds.Min.Y * Vector2.UnitY,
                ShelvingTime
            )
            .Scale(toy, FloorScale, ShelvingTime)
            .Show(shadow);
    }
}
