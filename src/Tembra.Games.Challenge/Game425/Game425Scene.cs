/*
 * Builds five treasure doors, each filled by dragging shapes onto a board of nine squares. Build
 * gives the controller one board for each round, then has Offer lay out the shapes and return
 * their ghosts, which Hint turns into two sections of the timeline. Their start times are stored
 * in the round's data, where the controller finds them when the host is tapped. Once a round is
 * solved, its board and shapes fade, and the treasure appears and hops to its ledge.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game425;

/// <summary>
/// In the cave, a stone door opens once crystals cover all nine of its squares, and gives up a treasure.
/// </summary>
public sealed class Game425Scene() : ChallengeScene(425, Setting.Cave, new FillingASquare())
{
    private const float Gap = 0.35f;
    private const float Ground = -3.85f;
    private const double OpenTime = 0.6;
    private const double GhostTime = 2.5;

    /// <summary>In seconds. Four shapes take some turning over in the mind.</summary>
    private const float TimeForADoor = 120;

    /// <summary>
    /// The middle of the door. Squares, ghosts and the expected moves are all placed relative to
    /// it, so they stay aligned if it is moved.
    /// </summary>
    private static readonly Vector2 Door = new(0, 1.15f);
    private static readonly Thing[] Treasures =
    [
        Pictures.Key,
        Pictures.Ring,
        Pictures.Gem,
        Pictures.Trophy,
        Pictures.Crown,
    ];
    /// <summary>
    /// By round, where the treasure ends up, so there must be an entry here and in the treasures
    /// for each round. The last one lies above the door and gets no pedestal, so a new ledge that
    /// needs one must go before it.
    /// </summary>
    private static readonly Vector2[] Ledges =
    [
        new(-4.3f, -0.25f),
        new(4.3f, -0.25f),
        new(-3.2f, -0.25f),
        new(3.2f, -0.25f),
        new(0, 3.5f),
    ];

    private static readonly Line Biggest = new(
        "Let's start again. Put the biggest shape here.",
        "Empecemos de nuevo. Pon aquí la figura más grande."
    );
    private static readonly Line All = new(
        "Let's start again. Look how the shapes fit.",
        "Empecemos de nuevo. Mira cómo encajan las figuras."
    );

    private static readonly Sprite Doorway = Drawn.Sprite(
        "stone doorway",
        s =>
        {
            s.Shadow(0, 180, 250);
            s.Bold(Box(-192, -190, 384, 372, 34), Paints.Stone, 10);
            s.Line(
                "M-190-70H-160M-190 50H-160M160-70H190M160 50H190M-70-188V-160M70-188V-160",
                Paints.Stone.Dark(0.35f),
                4
            );
            s.Flat(Box(-160, -160, 320, 320, 8), Ink.Dusk);
            s.Glow(0, 0, 150, Paints.Lemon.Alpha(0.8f));
        }
    );

    /// <summary>Its pivot is the middle of its top.</summary>
    private static readonly Sprite Pedestal = Drawn.Sprite(
        "stone pedestal",
        s =>
        {
            s.Bold(Polygon(-22, 8, 22, 8, 30, 62, -30, 62).Rounded(2), Paints.Stone, 6);
            s.Bold(Box(-36, -2, 72, 16, 6), Paints.Stone.Light(), 3);
        }
    );

    private static readonly Sprite Square = Composed.Drawn(
        "square of the stone door",
        104,
        104,
        s =>
        {
            s.Flat(Box(-52, -52, 104, 104), 0x4A3F78);
            s.Solid(Box(-47, -47, 94, 94, 10), 0x6E63A3, 5);
        }
    );

    public override Sprite Icon => Pictures.Gem;
    protected override Line Story =>
        new("There are treasures behind these stone doors!", "¡Hay tesoros detrás de estas puertas de piedra!");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.Rules.firstPromptDuration = 10;
        stage.NeedsOneAnswer();
        stage.Effects.isMouseOverEffect = false;
        stage.Key.ScoreWithMistakes = 100;
        stage.HowToPlay = new(
            "Drag the shapes onto the squares. Tap me for a hint.",
            "Arrastra las figuras a los cuadros. Toca mi mano si quieres una pista."
        );
        stage.Prop(Doorway, Door, order: -12);
        foreach (var ledge in Ledges[..^1])
            stage.Prop(Pedestal, ledge, order: -12);

        var game = stage.Controller(
            new Game_425ChallangeController
            {
                firstMoutResolver = stage.Cast.Guest.Mouth,
                secondMoutResolver = stage.Cast.Host.Mouth,
                sparkleEffect = Fx.Sparkle.At(Door),
                socketSound = Sounds.Snap,
                popSound = Sounds.Pop,
                oppParents = stage.Each(_ => Board(stage)),
                timeForOpprtunity = TimeForADoor,
            }
        );
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);

        foreach (var round in stage.Rounds)
        {
            // Offer has to come first, as the hints fade the ghosts it creates. The ghosts are in
            // the order of the lesson, not in the mixed order on the floor. The first hint shows
            // only the first ghost, so the lesson must list its biggest shape first for the spoken
            // line to be true.
            var ghosts = Offer(stage, round);
            // The controller jumps to the first of these times on one tap of the host and to the
            // second on the next, so swapping them would swap the hints.
            var times = round.Data.challangeData;
            (times.challangeAutoCompleteTime, times.challengeSpecialAnimTime) = (
                Hint(round, Biggest, ghosts[..1]),
                Hint(round, All, ghosts)
            );

            // Hidden until the door has faded. It pops in at 2.4 times its size, stays for 1.2
            // seconds, and then shrinks to normal size while it hops to the ledge, since no wait
            // separates the scaling from the move.
            var treasure = stage.Standing(Treasures[round.Index], Door - Vector2.UnitY, size: 0.9f, order: 20).Hidden();
            treasure.Scale = new Vector2(2.4f);
            round
                .Solved.After.Sound(Sounds.Magic)
                .Fade(game.oppParents[round.Index], 0, OpenTime)
                .Fade(round.Group, 0, OpenTime)
                .Wait(OpenTime)
                .Show(treasure)
                .Play(treasure, Motions.PopIn)
                .Wait(2 * OpenTime)
                .Scale(treasure, 1, OpenTime)
                .Move(treasure, Ledges[round.Index], OpenTime, hop: 1);
        }
    }

    private static SceneObject Board(Stage stage)
    {
        // Starts hidden, because the boards of all rounds lie in the same place and the controller
        // shows the one whose turn it is.
        var board = new SceneObject("Board", stage.Play).Hidden();
        // Three rows of three make nine squares, which must equal the controller's gridCellCount,
        // or a full board would not be taken as solved.
        foreach (var offset in Polyomino.Parse("AAA/AAA/AAA")[0].Offsets)
        {
            var square = stage.DropZone(Door + offset, Square, Polyomino.Cell, board);
            square.Tag = Scenery.PointerOnly;
            // The kind must be set, as the default is a shape that can be dragged. A dropped shape
            // searches for detectors under its cells and snaps to the one under its first cell.
            square.Add(new Game_425InteractionManager { objType = Game_425InteractionManager.ObjType.Detector });
        }
        return board;
    }

    /// <summary>
    /// Lays the shapes out on the floor, and returns the unseen outlines of their places on the door.
    /// </summary>
    private static SceneObject[] Offer(Stage stage, StagedRound round)
    {
        var shapes = round.Lesson.Right.Select(choice => (Polyomino)choice.Value).ToList();
        // Centres the row around x = 0. The gap after the last shape is taken off again: two
        // shapes 2 wide give 2 * 2.35 - 0.35 = 4.35, so the row starts at -2.175.
        var left = -(shapes.Sum(shape => shape.Size.X + Gap) - Gap) / 2;
        foreach (var choice in round.Mixed(shapes.Count))
        {
            var shape = (Polyomino)choice.Value;
            // The lower left corner goes to the running left edge and the floor, so shapes of
            // different heights stand on one line.
            var piece = stage
                .Prop(choice.Picture, new Vector2(left, Ground) + shape.Size / 2, parent: round.Group)
                .Unseen();
            left += shape.Size.X + Gap;
            piece.Layer = Layout.PileLayer;
            // The collider follows the outline, so the empty corners of an angular shape do not
            // count as part of it.
            piece.Add(new PolygonCollider { Points = shape.Outline() });
            // The cells are children of the piece and travel with it, so their positions can be
            // compared with the squares when it is dropped. The first offset becomes the cell by
            // which the shape snaps.
            piece.AsOption(
                new Game_425InteractionManager
                {
                    objs =
                    [
                        .. shape.Offsets.Select(offset => new SceneObject("Cell", piece) { LocalPosition = offset }),
                    ],
                }
            );
            round.Offer(piece, choice, isRight: true);
            // The wrong move ends three cells right of the door's middle, clear of its three
            // columns. A shape dropped there only flies home, so there is no mistake to record.
            round.Turns.Add(
                new Turn(
                    Move.Drag(piece, Door + shape.Place),
                    Move.Drag(piece, Door + Vector2.UnitX * 3 * Polyomino.Cell)
                )
                {
                    WrongIsRecorded = false,
                }
            );
        }
        // The index is the shape's place in the lesson, which also chooses its hue. The ghosts
        // belong to the round's group and so fade with it when the door opens.
        return
        [
            .. shapes.Select(
                (shape, index) =>
                    stage
                        .Prop(
                            shape.Ghost(FillingASquare.HueOf(round.Index, index)),
                            Door + shape.Place,
                            parent: round.Group,
                            order: -2
                        )
                        .Unseen()
            ),
        ];
    }

    /// <summary>
    /// Adds a section that is reached by a jump to the returned start time. The ghosts fade in
    /// within 0.6 seconds before the line is spoken and take 2.5 seconds to fade out after it, so
    /// the place can still be seen while the child reaches for a shape.
    /// </summary>
    private static double Hint(StagedRound round, Line line, SceneObject[] ghosts)
    {
        var hint = round.Section("hint", game => game.PromptFinished);
        hint.Speech.Say(line);
        foreach (var ghost in ghosts.Select(ghost => ghost.Picture()))
        {
            hint.Before.Signal(() => ghost.FadeTo(1, OpenTime), "show a place");
            hint.After.Signal(() => ghost.FadeTo(0, GhostTime), "hide a place");
        }
        return hint.Start;
    }
}
