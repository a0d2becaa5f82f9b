/*
 * Builds a tile game with an outline to fill in each round and a green button to hand it in.
 * Puzzle sets up one round: the hidden finished shape, a drop zone for each of its tiles, the
 * tiles on the tray and the moves that solve it. After that, FreePlay offers loose tiles on a wide
 * board, and the admiring section keeps the ones that were used. The sections for the end must
 * exist before the controller, which takes their start times.
 */
namespace Tembra.Games.Challenge.Game607;

/// <summary>
/// In the playroom, the child fills outlines with tiles, and then makes a picture of their own from them.
/// </summary>
public sealed class Game607Scene()
    : ChallengeScene(607, Setting.Playroom.Without("shelf"), new FillTheOutline(level: 2, Mosaics))
{
    /// <summary>
    /// Suits looks at the first two wrong choices and Puzzle offers the same two, so both must use
    /// this number.
    /// </summary>
    private const int Misfits = 2;
    private const float SecondsForAPuzzle = 120;
    private const float LargestScale = 0.88f;
    private const double ClearingTime = 0.3;
    private const double HangingTime = 0.5;

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay above Board, which is computed
    /// from it and has its centre at (0, 1.65).
    /// </summary>
    private static readonly Vector2 Middle = new(0, 1.95f);
    private static readonly Bounds Board = Bounds.Around(Middle - 0.3f * Vector2.UnitY, new Vector2(9.4f, 3.8f));
    private static readonly Bounds Tray = new(new(-4.8f, -3.9f), new(4.8f, -0.7f));

    /// <summary>
    /// The order is that of the rounds, since Suits asks for entry challenge - 1. FreePlay and
    /// SpreadOnRug also count on there being five.
    /// </summary>
    private static readonly Mosaic[] Mosaics =
    [
        new(Shapes.Rhombus, Shapes.Triangle, Hue.Green, 2, new(-92, 0), new(92, 0), new(0, -158)),
        new(Shapes.Hexagon, Shapes.Rhombus, Hue.Purple, 3, new(0, 0), new(75, -130), new(-75, -130), new(-150, 0)),
        FillTheOutline.Mosaics[1],
        FillTheOutline.Mosaics[0],
        FillTheOutline.Mosaics[3],
    ];

    public override Sprite Icon => Shapes.Star.In(Hue.Blue);

    protected override Line Story => new("Look at my colorful tiles!", "¡Mira mis piezas de colores!");

    /// <summary>A square is a rhombus too, so it is no wrong answer where rhombuses are asked for.</summary>
    protected override bool Suits(Round round, int challenge) =>
        MosaicOf(round) == Mosaics[challenge - 1]
        && !(
            MosaicOf(round).Tile == Shapes.Rhombus
            && round.Wrong.Take(Misfits).Any(misfit => misfit.Picture.Name.Contains("square"))
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.Rules.maxDurationForChallenge) = (GameCategory.DragDrop, SecondsForAPuzzle);
        stage.Rules.overrideCorrectIncorrectOptionCount =
            stage.Effects.shouldWrongAnswerFade =
            stage.Key.RecordsThirdMistake =
                false;
        stage.HowToPlay =
            new Line("Drag the tiles into the big shape.", "Arrastra las piezas a la figura grande.")
            + Patter.PressGreen;
        var keys = new Override_Game_607_KeyboardAccessibilityManagerGenericScript();
        stage.Keyboard = keys;
        var tray = stage.Board(790, 268, Tray.Center, order: -12);

        var button = stage.GreenButton();
        button.Add(
            new Game_607_GreenButtonInteraction
            {
                _yellowButton = stage.Prop(HandInOption.Pressed, button.Position, parent: button, order: 1).Hidden(),
            }
        );
        var (timeIsUp, admiring) = (stage.Script.Section("time is up"), stage.Script.Section("admiring"));
        var game = stage.Controller(
            new Override_Game_607_ChallengeController
            {
                targerOutline = stage.Each(round => Puzzle(stage, round, button)),
                greenButton = [button],
                socketSound = Sounds.Snap,
                counterJumpTime = timeIsUp.Start,
                EndJumpTime = admiring.Start,
            }
        );
        // Only the rounds in which green is pressed too early are failed.
        stage.Key.ScoreWithMistakes = 40;
        foreach (var round in stage.Rounds)
        {
            round.Data.challangeData.challengeSpecialAnimTime = round.Correct.Start;
            round
                .FailedPrompt.Speech.Clear()
                .Say(
                    new Line("There is still an empty space.", "Todavía queda un espacio vacío.")
                        + round.Lesson.Reminder
                );
            // The parent holds the outline and the laid tiles, so they move as one, here and when
            // the filled shape spins.
            round.Prompt.Before.Signal(
                () => game.WiggleOptions(game.targerOutline[round.Index].Parent!),
                "point out the outline"
            );
            round.Question.Before.Fade(tray, 1);
            round
                .Correct.Before.Fade(tray, 0)
                .Signal(game.PlaySFX)
                .Play(game.targerOutline[round.Index].Parent!, Motions.Spin);
        }

        var (freePlay, tiles) = FreePlay(stage, button);
        freePlay.Before.Fade(tray, 1);
        freePlay.After.Signal(keys.UpdateBorderForEnd).Signal(game.AcceptOptionInputNew);
        timeIsUp.Speech.Say(new("It's time to stop.", "Es hora de terminar."));
        var pieces = tiles.ConvertAll(tile => tile.Require<Game_607_EndOptionInteraction>());
        (freePlay.End, timeIsUp.End) = (game.EndGamePause, game.EndGreenButtonJump);
        admiring
            .Before.Fade(tray, 0)
            .Signal(
                () =>
                {
                    foreach (var unused in pieces.Where(piece => !piece.IsUsed))
                        unused.Owner.FadeTo(0, ClearingTime);
                    HangUp(pieces.FindAll(piece => piece.IsUsed).ConvertAll(piece => piece.Owner));
                },
                "leave only the picture"
            );
        // The jump stands before the praise, so that with no tile used the timeline goes on to the
        // ending without it.
        admiring
            .Speech.Signal(keys.ResetLayersToForegroundMid)
            .GoTo(stage.Ending, when: () => !pieces.Exists(piece => piece.IsUsed))
            .Say(new("What a lovely picture!", "¡Qué dibujo tan bonito!"));
        admiring.Then(stage.Ending);
        stage.Ending.Before.Fade(button, 0);
        SpreadOnRug(stage);
    }

    /// <summary>
    /// A right choice carries its mosaic as its value, and anything else would make the cast throw.
    /// Puzzle tells right from wrong by the same type.
    /// </summary>
    private static Mosaic MosaicOf(Round round) => (Mosaic)round.Right[0].Value;

    /// <summary>All big shapes that were filled are seen again.</summary>
    private static void SpreadOnRug(Stage stage)
    {
        foreach (var (place, mosaic) in Mosaics.Index())
        {
            var shape = new SceneObject("Filled shape") { Position = new(1.75f * (place - 2), -2.85f) };
            for (var index = 0; index < mosaic.Count; index++)
                Lay(stage, mosaic, index, shape);
            var outline = mosaic.Outline.Size;
            // The longer side becomes 1.55, which leaves a gap within the step of 1.75. The scale
            // comes after the laying, because Lay adds offsets at full size, and the parent then
            // shrinks tiles and offsets together.
            shape.Scale = new Vector2(1.55f / Math.Max(outline.X, outline.Y));
            shape.Hidden();
            stage.Ending.Before.Enters(shape);
        }
    }

    /// <summary>Wherever she has made her picture, it is admired on the board.</summary>
    private static void HangUp(List<SceneObject> picture)
    {
        // Aggregate has no start value here and would throw on an empty list.
        if (picture.Count == 0)
            return;
        var covered = picture.Select(tile => tile.Picture().Bounds).Aggregate((all, one) => all.Union(one));
        if (Board.Contains(covered))
            return;
        // One factor serves both directions and is never above 1, so a picture may shrink but does
        // not grow. One that covers 11.75 by 3 gets min(1, 9.4 / 11.75, 3.8 / 3) = 0.8; one of 4
        // by 3 that hangs over the edge is only moved.
        var scale = Math.Min(1, Math.Min(Board.Width / covered.Width, Board.Height / covered.Height));
        foreach (var tile in picture)
        {
            // Each tile keeps its place relative to the picture's centre, scaled by the same
            // factor, so the picture is not torn apart.
            tile.MoveTo(Board.Center + scale * (tile.Position - covered.Center), HangingTime);
            tile.ScaleTo(scale, HangingTime);
        }
    }

    private static SceneObject Lay(Stage stage, Mosaic mosaic, int index, SceneObject whole)
    {
        var tile = stage.Prop(mosaic.Piece, whole.Position + mosaic.PlaceOf(index), parent: whole, order: -4);
        tile.Rotation = mosaic.AngleOf(index);
        return tile;
    }

    /// <summary>Lays out a round's board and tiles, and returns its outline.</summary>
    private static SceneObject Puzzle(Stage stage, StagedRound round, SceneObject button)
    {
        var mosaic = MosaicOf(round.Lesson);
        stage.Board(340, 330, Middle, parent: round.Group, order: -12);
        var group = new SceneObject("Puzzle", round.Group) { Position = Middle };
        var outline = stage.Prop(mosaic.Outline, Middle, parent: group, order: -8).Unseen();
        // The finished shape, hidden at first; Place ties each of its tiles to a drop zone.
        SceneObject[] laid =
        [
            .. Enumerable.Range(0, mosaic.Count).Select(index => Lay(stage, mosaic, index, group).Hidden()),
        ];

        List<Choice> choices = [.. Enumerable.Repeat(round.Lesson.Right[0], mosaic.Count)];
        // Spreads the misfits among the right tiles; the + 1 allows the very end as well. With
        // round number 1 and three right tiles, the first goes to 1 % 4 = 1 and the second to (1 +
        // 3) % 5 = 4, which gives right, misfit, right, right, misfit.
        foreach (var (index, misfit) in round.Lesson.Wrong.Take(Misfits).Index())
            choices.Insert((round.Number + 3 * index) % (choices.Count + 1), misfit);
        var isCrowded = choices.Count > 5;
        var room =
            isCrowded ? 1.5f
            : choices.Count == 5 ? 1.8f
            : 2.2f;
        // The tiles are as large on the tray as in the outline.
        var size = Math.Min(room, LargestScale * mosaic.TileSize);
        // This must come before places is made, since Place reads the positions of the laid tiles,
        // and the drop zones would otherwise lie where the tiles were at full size. With a
        // TileSize of 2 and six choices, size is min(1.5, 1.76) = 1.5 and the scale is 0.75.
        group.Scale = new Vector2(size / mosaic.TileSize);
        TargetObjData[] places = [.. laid.Select(Place)];
        foreach (
            var (choice, at) in choices.Zip(Layout.Grid(isCrowded ? 4 : choices.Count, Tray).Places(choices.Count, 0))
        )
        {
            var tile = stage
                .Prop(choice.Picture, at, size, round.Group)
                .Unseen()
                .AsOption(new Override_Game_607_InteractionManager());
            var option = round.Offer(tile, choice, choice.Value is Mosaic);
            // Two tiles make a whole only if one of them is turned.
            if (option.IsRight && mosaic.Count == 2)
                tile.Rotation = mosaic.AngleOf(round.Options.Count(other => other.IsRight) - 1);
            option.Data.shouldStayVisible = !option.IsRight;
            // Each option gets its own copies of the places, all marked right or all marked wrong:
            // a right tile fits any gap, and a misfit none.
            option.Record.targetObjData = [.. places.Select(place => place with { isCorrectTarget = option.IsRight })];
        }

        var wrong = round.Options.First(option => !option.IsRight).Object;
        foreach (var (right, place) in round.Options.Where(option => option.IsRight).Zip(places))
        {
            // In even rounds the mistake for each turn is a misfit dragged into the gap. In odd
            // rounds it is the green button pressed too early, and the first turn has none.
            var mistake =
                round.Number % 2 == 0 ? Move.Drag(wrong, place.targetObject!)
                : round.Turns.Count > 0 ? Move.Tap(button)
                : null;
            round.Turns.Add(new Turn(Move.Drag(right.Object, place.targetObject!), mistake));
        }
        round.Turns.Add(new Turn(Move.Tap(button)));
        return outline;

        TargetObjData Place(SceneObject tile) =>
            new()
            {
                targetObject = stage.DropZone(tile.Position, size: 1.8f, parent: round.Group).Unseen(),
                spriteObject = tile,
            };
    }

    /// <summary>Puts two tiles of every puzzle on the tray, under a wide board.</summary>
    private static (Section Invitation, List<SceneObject> Tiles) FreePlay(Stage stage, SceneObject button)
    {
        var table = new SceneObject("Free play", stage.Play).Hidden();
        stage.Board(790, 340, Board.Center, parent: table, order: -13);
        List<SceneObject> tiles = [];
        foreach (var (index, at) in Layout.Grid(Mosaics.Length, Tray).Places(2 * Mosaics.Length, 0).Index())
        {
            var tile = stage.Prop(Mosaics[index % Mosaics.Length].Piece.WithPivot(0.5f, 0.5f), at, size: 1.3f, table);
            tile.AsOption(new Game_607_EndOptionInteraction()).Tag = FocusTags.ExtraOptionsDD;
            // Whole-number division turns only the second set: tiles 0 to 4 get 0, and tiles 5 to
            // 9 get 180. The boat below relies on this, as it uses tile 8 upside down.
            tile.Rotation = index / Mosaics.Length * 180;
            tiles.Add(tile);
        }
        // A sailing boat.
        Move[] boat = [Move.Drag(tiles[8], new Vector2(0, 1)), Move.Drag(tiles[0], new Vector2(0, 1.88f))];
        // EndGameStarted is read when the condition is asked, not while the stage is built, so
        // these moves apply only once the free play has begun.
        foreach (var move in boat.Append(Move.Tap(button)))
            stage.Key.Ending.Add(
                new Turn(move) { When = () => ((Override_Game_607_ChallengeController)stage.Game).EndGameStarted }
            );
        var encore = stage.InvitesAfterwards(
            new Line("Now make a picture of your own!", "¡Ahora haz tu propio dibujo!") + Patter.PressGreen
        );
        encore.Before.Show(table);
        return (encore, tiles);
    }
}
