/*
 * Builds a drag-and-drop game in which tiles from a tray complete a mosaic. Puzzle runs for each
 * round and makes the outline, the drop zones, the tiles on offer and the turns that pair them,
 * and Build then gives the outlines to the controller and ties its effects to the rounds' moments.
 * Finished lays the same mosaic again as a small picture for the wall, and at the ending the
 * pictures grow and line up where the board was. Both rely on Lay, which works at full size, so
 * the parent is scaled only after it.
 */
using static Tembra.Games.Guided.Game607.Override_GP_Game_607_ChallengeController;

namespace Tembra.Games.Guided.Game607;

/// <summary>
/// In the playroom, the child fills outlines with tiles, and each finished pattern goes up on the wall.
/// </summary>
public sealed class Game607Scene() : GuidedScene(607, Setting.Playroom, new FillTheOutline(level: 1))
{
    private const int Misfits = 2;
    private const float GalleryScale = 0.36f;
    private const float GrownScale = 0.5f;
    private const double GrowingTime = 0.6;

    /// <summary>Leaves a margin on the board, even round the tips of a star.</summary>
    private const float LargestScale = 0.88f;

    private static readonly Vector2 Middle = new(0, 1.95f);
    private static readonly Bounds Tray = new(new(-4.2f, -3.9f), new(4.2f, -0.7f));

    /// <summary>By round.</summary>
    private static readonly Vector2[] Gallery = [new(-3.9f, 3), new(3.9f, 3), new(-3.9f, 1.2f), new(3.9f, 1.2f)];

    public override Sprite Icon => Shapes.Hexagon.In(Hue.Green);

    protected override Line Story =>
        new("Let's make patterns for the playroom wall!", "¡Vamos a hacer mosaicos para la pared!");

    /// <summary>
    /// Gallery is indexed by round, so it needs at least this many places.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.Rules.totalCorrectOptionsInEachChallenge) = (GameCategory.DragDrop, 1);
        stage.Rules.overrideCorrectIncorrectOptionCount = false;
        stage.HowToPlay = Patter.DragIt;
        stage.Keyboard = new Override_GP_Game_607_KeyboardAccessibilityGenericScript();
        stage.Ending.Before.Fade(stage.Board(340, 330, Middle, order: -12), 0);
        // It is empty while the finished pattern is explained.
        var tray = stage.Board(700, 268, Tray.Center, order: -12);
        stage.Every(round => round.Question.Before).Fade(tray, 1);
        stage.Every(round => round.Solved.Before).Fade(tray, 0);
        // Puzzle offers the tiles, so it has to run before the code below asks a round for its
        // right tile.
        var outlines = stage.Each(round => Puzzle(stage, round));
        var game = stage.Controller(
            new Override_GP_Game_607_ChallengeController
            {
                topShapeOutlines = outlines,
                optionForInfiniteWiggle = stage.Rounds[GuidedController.HintedChallenge - 1].Right.Object,
            }
        );
        stage.RevealOptions = game.FadeInOptions;
        stage.Every(round => round.Question.Before).Signal(game.FadeInTopShapeOutline);
        stage.Rounds[0].Correct.Before.Signal(game.PlayRewardAnimationForOppOne);
        var first = stage.Rounds[0];
        first.Question.After.Signal(() => game.Wiggle(first.Right.Object), "point out the tile").Wait(0.5);
        stage.Earns(round => Finished(stage, round), Sounds.Pop);
    }

    /// <summary>
    /// The cast needs the lesson's first right choice to carry a Mosaic, and throws otherwise.
    /// </summary>
    private static Mosaic MosaicOf(StagedRound round) => (Mosaic)round.Lesson.Right[0].Value;

    /// <summary>
    /// Lays out a round's outline and tiles. Before the timed round, all places but one are filled already.
    /// </summary>
    private static SpriteRenderer Puzzle(Stage stage, StagedRound round)
    {
        var mosaic = MosaicOf(round);
        var outline = stage.Prop(mosaic.Outline, Middle, parent: round.Group, order: -8).Unseen();
        var open = round.Number < TimedChallenge ? 1 : mosaic.Count;
        var laid = Lay(stage, mosaic, outline);
        // The tiles are as large on the tray as in the outline.
        var size = Math.Min(open == 1 ? 2.3f : 1.5f, LargestScale * mosaic.TileSize);
        // The cap on size keeps this scale at or below LargestScale. With a TileSize of 2 and one
        // open place, size is min(2.3, 1.76) = 1.76 and the scale 0.88; with several open it is
        // 1.5 and 0.75. It is set before the zones are made, because they take their positions
        // from the laid tiles.
        outline.Scale = new Vector2(size / mosaic.TileSize);
        foreach (var tile in laid)
            tile.Add(new FadesWith { Leader = outline.Picture() });
        // The first tiles laid are the open places: they are hidden, and a zone is put where each
        // one lies. The rest stay as the filled part of the pattern.
        SceneObject[] zones =
        [
            .. laid[..open]
                .Select(tile => stage.DropZone(tile.Hidden().Position, size: 1.5f, parent: round.Group).Unseen()),
        ];

        List<Choice> choices = [.. Enumerable.Repeat(round.Lesson.Right[0], open)];
        // Spreads the misfits among the right tiles, at places that vary with the round. The count
        // is read anew as the list grows, and the + 1 allows a place at the very end. For number 2
        // with one right tile, the first goes to 2 % 2 = 0 and the second to 6 % 3 = 0, which
        // leaves the right tile last.
        foreach (var (index, misfit) in round.Lesson.Wrong.Take(Misfits).Index())
            choices.Insert((round.Number + 4 * index) % (choices.Count + 1), misfit);
        var places = Layout.Grid(Math.Min(choices.Count, 4), Tray).Places(choices.Count, 0);
        foreach (var (choice, place) in choices.Zip(places))
        {
            var tile = stage
                .Prop(choice.Picture, place, size, round.Group)
                .Unseen()
                .AsOption(new Override_GP_Game_607_InteractionManager());
            var option = round.Offer(tile, choice, choice.Value is Mosaic);
            option.Data.shouldStayVisible = !option.IsRight;
            // Each tile gets all the open places as targets, so a right one fits any of them and a
            // misfit none. Zip stops at the shorter list, which leaves out the places already
            // filled.
            option.Record.targetObjData =
            [
                .. zones.Zip(
                    laid,
                    (zone, shown) =>
                        new TargetObjData
                        {
                            targetObject = zone,
                            spriteObject = shown,
                            isCorrectTarget = option.IsRight,
                            targetObjIntTime = option.Feedback.Start,
                        }
                ),
            ];
        }
        var wrong = round.Options.First(option => !option.IsRight).Object;
        // There are as many right tiles as zones, so each zone gets one turn. The same misfit
        // serves as the wrong move in all of them, and a lesson without one would make First
        // throw.
        foreach (var (right, zone) in round.Options.Where(option => option.IsRight).Zip(zones))
            round.Turns.Add(new Turn(Move.Drag(right.Object, zone), Move.Drag(wrong, zone)));
        return outline.Picture();
    }

    private static SceneObject[] Lay(Stage stage, Mosaic mosaic, SceneObject parent) =>
        [
            .. Enumerable
                .Range(0, mosaic.Count)
                .Select(place =>
                {
                    var tile = stage.Prop(
                        mosaic.Piece,
                        parent.Position + mosaic.PlaceOf(place),
                        parent: parent,
                        order: -4
                    );
                    tile.Rotation = mosaic.AngleOf(place);
                    return tile;
                }),
        ];

    private static SceneObject Finished(Stage stage, StagedRound round)
    {
        var picture = stage.Board(370, 370, Gallery[round.Index], order: -12);
        Lay(stage, MosaicOf(round), picture);
        picture.Scale = new Vector2(GalleryScale);
        // Growing from 0.36 to 0.5 and moving into the row take the same 0.6, so they finish
        // together.
        stage
            .Ending.Before.Scale(picture, GrownScale, GrowingTime)
            .Move(picture, new Vector2(stage.InRow(round, step: 2.5f), Middle.Y), GrowingTime);
        return picture;
    }
}
