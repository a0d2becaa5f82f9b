/*
 * Sets up the path-laying challenge: a tray with one piece for each of six shapes, the controller
 * that runs the board, and for every round its puzzle, model moves and spoken sections. Build
 * makes the tray first, because the controller takes its pictures from it, and the controller
 * before the rounds, whose sections signal it. Each round's PathPuzzle supplies the start, goal,
 * obstacles and one solution, and At turns its cells into places on the field. The demonstration
 * comes last, since it borrows the first turn of the first round.
 */
using Tembra.Games.Sets.AnimalSizes;
using static Tembra.Games.Challenge.Game428.Game_428InteractionManager.PuzzelPieceType;
using Game = Tembra.Games.Challenge.Game428.Game_428ChallengeController;
using PieceKind = Tembra.Games.Challenge.Game428.Game_428InteractionManager.PuzzelPieceType;

namespace Tembra.Games.Challenge.Game428;

/// <summary>
/// On a chequered field, the child lays a path of earth, then of stone and at last of water, and an animal follows it.
/// </summary>
public sealed class Game428Scene() : ChallengeScene(428, Setting.Hills, new PlanningAPath())
{
    /// <summary>
    /// Shared by the walking animal and both duck pictures, so that exchanging one for another
    /// keeps the size.
    /// </summary>
    private const float FigureSize = 1.15f;
    private const float TrayRow = -3.05f;
    private const double GhostTime = 1;

    /// <summary>
    /// The field hangs here and the controller centres its grid on the field, so At and the grid
    /// must both work from this point.
    /// </summary>
    private static readonly Vector2 Middle = new(0, 1);
    private static readonly Line HowToBuild = new("Drag pieces onto the squares.", "Arrastra piezas a los cuadros.");

    /// <summary>
    /// The open sides of each shape. A corner is named for its place in a loop, so the top left one
    /// opens down and right. The values are also the keys of the tray, so the sides in a puzzle's
    /// solution must equal one of these six or the lookup throws.
    /// </summary>
    private static readonly Dictionary<PieceKind, GridObjData> Pieces = new()
    {
        [Horizontal] = GridObjData.Open(Cell.Left, Cell.Right),
        [Vertical] = GridObjData.Open(Cell.Up, Cell.Down),
        [TopLeftCorner] = GridObjData.Open(Cell.Down, Cell.Right),
        [TotRightCorner] = GridObjData.Open(Cell.Down, Cell.Left),
        [BottomLeftCorner] = GridObjData.Open(Cell.Up, Cell.Right),
        [BottomRightCorner] = GridObjData.Open(Cell.Up, Cell.Left),
    };

    protected override Line Story => new("The animals have lost their way!", "¡Los animales perdieron el camino!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        (stage.Rules.gameType, stage.Rules.firstPromptDuration, stage.Key.ScoreWithMistakes) = (
            GameCategory.DragDrop,
            10,
            100
        );
        // One answer is enough however many pieces are laid, because the board reports an answer
        // only when a chain reaches the goal.
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        stage.HowToPlay = HowToBuild;

        stage.Prop(PathArt.Tray, new(0, TrayRow), order: -8);
        // The kind's number sets its place in the row: 0 gives x = 1.65 * -2.5 = -4.125 and 5
        // gives 4.125, so the numbers 0 to 5 centre the row on x = 0.
        var tray = Pieces.ToDictionary(
            piece => piece.Value,
            piece => TrayPiece(stage, piece.Value, new(1.65f * ((int)piece.Key - 2.5f), TrayRow))
        );
        SpriteRenderer PictureOf(PieceKind kind) => PictureIn(tray[Pieces[kind]]);
        // Picture 0 is already on the piece in the tray, so only 1 and 2 are handed over.
        Sprite[] LaterPictures(PieceKind kind) => [PathArt.Piece(Pieces[kind], 1), PathArt.Piece(Pieces[kind], 2)];
        var likeness = stage.Prop(PathArt.Turf, Middle).Hidden();
        likeness.Picture().SortingLayer = SortingLayer.Foreground;
        // The cell size and grid size here are the ones At uses; a change to one side alone would
        // draw things beside their squares. The puzzle data holds one entry per round, in order,
        // as the controller looks it up by challenge number less one.
        var game = stage.Controller(
            new Game
            {
                firstMoutResolver = stage.Cast.Guest.Mouth,
                secondMoutResolver = stage.Cast.Host.Mouth,
                _width = PathPuzzle.Width,
                _height = PathPuzzle.Height,
                scalingfactor = PathArt.CellSize,
                gridPos = stage.Prop(PathArt.Field, Middle, order: -12),
                puzzelData = stage.Each(round => LayOut(stage, round)),
                tLRenderer = PictureOf(TopLeftCorner),
                tLPieces = LaterPictures(TopLeftCorner),
                hRenderer = PictureOf(Horizontal),
                hPieces = LaterPictures(Horizontal),
                bLRenderer = PictureOf(BottomLeftCorner),
                bLPieces = LaterPictures(BottomLeftCorner),
                vRenderer = PictureOf(Vertical),
                vPieces = LaterPictures(Vertical),
                tRRenderer = PictureOf(TotRightCorner),
                tRPieces = LaterPictures(TotRightCorner),
                bRRenderer = PictureOf(BottomRightCorner),
                bRPieces = LaterPictures(BottomRightCorner),
                tempObj = likeness,
                puzzlePieceSparkle = Fx.Sparkle.Create(),
                poofParticles = Fx.Poof.Create(),
                animalSparkle = Fx.Sparkle.Create(),
                animalCelebrationParticle = Fx.Hearts.Create(),
                animalSpeed = 2.4f,
                duckInWater = SeaArt.Swimming(Pictures.Duck).Fitted(FigureSize, FigureSize),
                duckOutOfWater = Pictures.Duck.Sprite.Fitted(FigureSize, FigureSize),
                duckInWaterScale = new(0.85f),
                piecePickUpAudio = Sounds.PickUp,
                piecePlacedAudio = Sounds.Snap,
                pieceVanishedAudio = Sounds.Poof,
                waterSplash = Sounds.Splash,
            }
        );
        stage.Intro.After.Signal(game.SwitchToSecondMoutResolver);

        foreach (var round in stage.Rounds)
        {
            // Every piece counts as right, since no shape is wrong in itself; the board judges the
            // joined path.
            foreach (var piece in tray.Values)
                round.Offer(piece, round.Lesson.Right[0], isRight: true);
            // One turn for each cell of the solution. Its wrong move drags the same piece onto the
            // goal's square instead, and is not recorded as a mistake.
            foreach (var (cell, sides) in PuzzleOf(round).Solution())
                round.Turns.Add(
                    new Turn(Move.Drag(tray[sides], At(cell)), Move.Drag(tray[sides], At(PuzzleOf(round).End)))
                    {
                        WrongIsRecorded = false,
                    }
                );
            WriteSections(stage, game, round);
        }

        // Both rows use the same step, so each goal lines up with its animal.
        stage.Reunites(
            round => PuzzleOf(round).Animal.Sprite.ToScale(),
            level: -2.6f,
            step: 2,
            size: 2.2f,
            isToScale: true
        );
        // Before each of them is what it was looking for.
        stage.Reunites(round => PuzzleOf(round).Goal, level: -4, step: 2, size: 1);
        var (first, move) = (stage.Rounds[0], stage.Rounds[0].Turns[0].Right);
        var shown = PictureIn(move.Thing);
        first.Question.After.Signal(() => game.FadeOutTo50Percent(shown)).Demonstrate(move);
        // Hung on the correct answer as well as on the end of the demonstration, so that the piece
        // does not stay half faded if the path is finished first.
        Steps.Together([first.Question.After, first.Correct.Before]).Signal(() => game.FadeInTo100Percent(shown));
    }

    /// <summary>
    /// The cast throws if the round's first right answer holds anything but a PathPuzzle.
    /// </summary>
    private static PathPuzzle PuzzleOf(StagedRound round) => (PathPuzzle)round.Lesson.Right[0].Value;

    /// <summary>
    /// The centre of a cell. With a width of 5, column 2 lies on Middle and column 0 two cells to
    /// its left; with a width of 6, Middle falls between columns 2 and 3.
    /// </summary>
    private static Vector2 At(Cell cell) =>
        Middle
        + (new Vector2(cell.X, cell.Y) - new Vector2(PathPuzzle.Width - 1, PathPuzzle.Height - 1) / 2)
            * PathArt.CellSize;

    private static SpriteRenderer PictureIn(SceneObject piece) => piece.Require<Game_428InteractionManager>().Picture;

    private static SceneObject TrayPiece(Stage stage, GridObjData sides, Vector2 at)
    {
        // Not a child of the piece, so it stays in the tray when the piece is dragged away.
        stage.Prop(PathArt.Turf, at, order: -6);

        // Its own picture only gives the focus frame its size.
        var piece = stage.Prop(PathArt.Loose, at).Unseen();
        var picture = stage.Prop(PathArt.Piece(sides, 0), at, parent: piece).Picture();
        var highlight = stage.Prop(PathArt.Loose, at, parent: piece, order: 1).Hidden();
        // The board copies these sides to the square on which the piece lands, so they must be the
        // ones its picture was drawn from.
        return piece.AsOption(
            new Game_428InteractionManager
            {
                god = sides,
                Picture = picture,
                highlightObj = highlight,
            }
        );
    }

    /// <summary>
    /// The scenery starts hidden, and the controller shows it when it resets the board. Obstacle
    /// cells and their objects are paired by position there, so both lists must come from the same
    /// sequence.
    /// </summary>
    private static OppPuzzelData LayOut(Stage stage, StagedRound round)
    {
        var puzzle = PuzzleOf(round);
        // A goal straight above or below the start counts as not to the right, and the animal
        // keeps its usual picture.
        var facesRight = puzzle.End.X > puzzle.Start.X;
        var animal = new SceneObject("Animal", round.Group) { Position = At(puzzle.Start) }.Hidden();
        var figure = stage
            .Prop(
                facesRight ? PathArt.FacingRight(puzzle.Animal) : puzzle.Animal,
                animal.Position,
                FigureSize,
                animal,
                order: 30
            )
            .Animated(Motions.Breathe);
        figure.Add(new KeepsItsFeet());
        var dust = Fx.SparkleTrail.CreateHidden(animal);
        round.Correct.After.Signal(dust.Stop);

        // Drawing order from back to front is sunburst 20, goal 21, animal 30, nest 31.
        SceneObject Put(Sprite picture, Cell cell, float size, int order) =>
            stage.Prop(picture, At(cell), size, round.Group, order).Hidden();
        // The duck sits in its nest, and so behind its rim.
        return new()
        {
            isAnimalFacingRight = facesRight,
            sourceCords = puzzle.Start,
            sourceXform = animal,
            figure = figure,
            dust = dust.Owner,
            destinationCords = puzzle.End,
            destinationXform = Put(puzzle.Goal, puzzle.End, 0.95f, order: puzzle.Goal == Pictures.Nest ? 31 : 21),
            SunBurstXfrom = Put(PathArt.Sunburst, puzzle.End, 1.4f, order: 20).Animated(Motions.Sway),
            obstacles = [.. puzzle.All('#')],
            obstaclesXform = [.. puzzle.All('#').Select(cell => Put(puzzle.Obstacle, cell, 1.1f, order: 0))],
        };
    }

    private static void WriteSections(Stage stage, Game game, StagedRound round)
    {
        round
            .FailedPrompt.Speech.Clear()
            .Say(new Line("Keep building. You can do it!", "Sigue construyendo. ¡Tú puedes!"));
        // Replaces the encouragement for a child who has not begun, to whom "keep building" would
        // make no sense.
        var how = round.Section("how to build", played => played.IncorrectAnswerFinished);
        how.Speech.Say(HowToBuild);
        round.FailedPrompt.Before.GoTo(how, when: () => !game.HasBegun);
        round.Correct.Before.Signal(game.ResetOppTimer);
        round.Correct.End = game.CorrectAnsPromptFinished;

        // Parent of the whole solution in white, so that a single fade shows or hides every piece
        // of it.
        var ghost = new SceneObject("One way there", round.Group) { Opacity = 0 };
        foreach (var (cell, sides) in PuzzleOf(round).Solution())
            stage.Prop(PathArt.Piece(sides, 0).Silhouette(Palette.White), At(cell), parent: ghost, order: -8);
        var help = round.Section("help", played => played.IncorrectAnswerFinished);
        help.Before.Fade(ghost, 0.55f, GhostTime);
        help.Speech.Say(new Line("Look! Here is one way to go.", "¡Mira! Se puede ir por aquí."));

        // The controller reaches these sections by jumping to a time, so their starts are stored
        // in the round's data.
        var times = round.Data.challangeData;
        (times.challengeSpecialAnimTime, times.challangeAutoCompleteTime) = (round.Correct.Start, help.Start);
        // The help section leaves the ghost showing, so it is cleared here before the correct
        // answer plays.
        round.Correct.Before.Fade(ghost, 0);
    }
}
