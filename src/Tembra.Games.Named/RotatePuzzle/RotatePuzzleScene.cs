/*
 * Sets out a puzzle with a hole for each round and a piece that lies askew on a shared turntable,
 * then hands them to a Self_Management_L2_ChallengeController. SetOut needs the two Rotate
 * buttons, and the controller needs buttons, pieces and the demo piece, so they are made in that
 * order. WriteIntro and WriteHelp come last, because they put the controller's methods into the
 * script. During play the buttons change the rotation of the piece, and the controller's
 * IsTurnedRight decides which help is spoken.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Games.Named.RotatePuzzle.Self_Management_L2_ChallengeController;

namespace Tembra.Games.Named.RotatePuzzle;

/// <summary>Wrenli's puzzles each lack a piece, which the child turns the right way up and drags into place.</summary>
public sealed class RotatePuzzleScene() : ChallengeScene(951, Setting.MagicalForest, new KeepTrying())
{
    /// <summary>
    /// Opacity of the copy that lies in the hole, faint enough to be told from a piece that has
    /// been put in.
    /// </summary>
    private const float Ghost = 0.45f;

    private static readonly Vector2 Board = new(-2.4f, 0.7f);
    private static readonly Vector2 Table = new(2.9f, 1.3f);

    /// <summary>Each round's missing piece, and the quarter turns to the left by which it lies askew.</summary>
    private static readonly (int Piece, int Askew)[] Gaps = [(1, 1), (3, -1), (2, 2), (0, 1), (2, -1)];

    private static readonly Line Arrows = new("The arrows turn the piece.", "Las flechas giran la pieza.");
    private static readonly Line QaroHelps = new(
        "If you get stuck, Qaro will help.",
        "Si no te sale, Qaro te ayudará."
    );
    private static readonly Line DragIn = new("Then drag it into the puzzle.", "Luego arrástrala al rompecabezas.");
    /// <summary>
    /// Joined to the question from the second round on; in the first, HowToPlay explains the same.
    /// </summary>
    private static readonly Line TurnIt = new("Turn the piece, and put it in.", "Gira la pieza y ponla en su lugar.");
    private static readonly Line NoFit = new("It does not fit that way.", "Así no encaja.");
    private static readonly Line AskMe = new(
        "Try another way, or tap me for help.",
        "Prueba de otra manera, o toca mi mano y te ayudo."
    );
    /// <summary>
    /// Used twice: as the prompt once the piece is upright, and as the end of TurnedIt, after which
    /// only the dragging is left to do.
    /// </summary>
    private static readonly Line PutItIn = new("Now drag it into the hole.", "Ahora arrástrala al hueco.");
    private static readonly Line TurnedIt =
        new Line("Good job asking for help! I turned it for you.", "¡Qué bueno que pediste ayuda! Ya la giré.")
        + PutItIn;
    private static readonly Line GoesHere = new(
        "It is right side up. Look, it goes here!",
        "Ya está derecha. ¡Mira, va aquí!"
    );

    public override Sprite Icon => Pictures.PuzzlePiece;

    protected override Line Story =>
        new("Every one of my puzzles has lost a piece!", "¡A todos mis rompecabezas les falta una pieza!");

    /// <summary>The first question is followed by how to play.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1 ? round : round with { Question = round.Question + TurnIt };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.HowToPlay = Rounds[0].Hint + DragIn;
        (stage.Rules.gameType, stage.Rules.isPromptAfterWrongAnswer) = (GameCategory.DragDrop, true);
        (stage.Effects.shouldWrongAnswerFade, stage.Key.RecordsThirdMistake) = (false, false);
        stage.Prop(Jigsaw.Turntable, Table, order: -10).HeldUp(stage);
        var (left, right) = (Button(stage, direction: 1), Button(stage, direction: -1));
        var pieces = stage.Each(round => SetOut(stage, round, left, right));
        // A copy of the first piece for the intro, lying one quarter further to the left: 90 + 90
        // = 180 degrees. The demonstrated turn to the right takes it to 90, just as the first
        // piece lies, so that this one can take its place without a jump. It starts transparent.
        var demo = stage.Prop(pieces[0].Picture().Sprite!, Table);
        var game = stage.Controller(
            new Self_Management_L2_ChallengeController
            {
                mouthResolver1 = stage.Cast.Guest.Mouth,
                mouthResolver2 = stage.Cast.Host.Mouth,
                leftRotateButton = left.Owner,
                rightRotateButton = right.Owner,
                demoObj = demo,
                firstPuzzlePiece = pieces[0],
                sparkle = Fx.Sparkle.Create(),
                qaroUiSparkle = Fx.Sparkle.At(Floor.Host + new Vector2(0, 2.4f)),
                correctRotaion = stage.Each(_ => 0f),
            }
        );
        (demo.Rotation, demo.Picture().Alpha) = (pieces[0].Rotation + Rotate.QuarterTurn, 0);
        WriteIntro(stage, game, right);
        foreach (var round in stage.Rounds)
            WriteHelp(round, game);
        stage.Reunites(round => Holders.Frame.With(round.Lesson.Right[0].Picture), level: -3.4f);
    }

    /// <summary>
    /// The left button, direction 1, stands at x 2.9 - 1.1 = 1.8 and the right one at 4, both below
    /// the turntable. The picture curls to the right, so the left one is flipped.
    /// </summary>
    private static Rotate Button(Stage stage, int direction)
    {
        var button = stage.Prop(Jigsaw.TurnButton, Table + new Vector2(-1.1f * direction, -3.4f), size: 1.7f);
        (button.Picture().FlipX, button.Picture().Alpha) = (direction > 0, 0);
        // Off at first, like the picture's alpha of 0. PuzzlePiece looks at this collider too, so
        // while it is off a tap on the piece does not turn it either.
        button.Add(new CircleCollider { Radius = 0.85f, Enabled = false });
        return button.Add(new Rotate { direction = direction, Sound = Sounds.Click });
    }

    private static SceneObject SetOut(Stage stage, StagedRound round, Rotate left, Rotate right)
    {
        // Gaps needs an entry for each round, or this throws. The third, (2, 2), takes out the
        // lower right piece and lays it upside down.
        var (gap, askew) = Gaps[round.Index];
        var puzzle = round.Lesson.Right[0];
        var ground = puzzle.Value == Pictures.Octopus ? Paints.Sand : Paints.Grass;
        var jigsaw = new Jigsaw(puzzle.Picture, ground, gap);
        var easel = stage.Prop(Jigsaw.Easel, Board, parent: round.Group, order: -8);
        stage.Prop(jigsaw.Board, Board, parent: easel, order: -7);
        // The same picture as the piece, unturned and exactly in the hole. It is handed to DropsOn
        // together with the socket, and stays hidden until then.
        var placed = stage.Prop(jigsaw.Piece, Board + jigsaw.Hole, parent: easel, order: -6).Hidden();
        placed.Opacity = Ghost;
        // Belongs to the round's group and not to the easel, so the easel's PopIn does not move or
        // scale the place where the piece is dropped. At half a piece's side it stays well inside
        // the hole.
        var socket = new SceneObject("Socket", round.Group) { Position = placed.Position };
        socket.Add(new BoxCollider { Size = new Vector2(Jigsaw.PieceSize / 2), TakesPointer = false });

        var piece = stage.Prop(jigsaw.Piece, Table);
        piece.Add(new BoxCollider { Size = new Vector2(Jigsaw.PieceSize) });
        // Positive quarters lie to the left: 1 gives 90 degrees, -1 gives -90. Upright is 0 in all
        // rounds, which is what correctRotaion says.
        piece.AsOption().Hidden().Rotation = askew * Rotate.QuarterTurn;
        // A reset to zero would put the piece upright and take the turning away from the child.
        piece.Require<TransformAnimation>().shouldResetAngleToZero = false;
        round
            .Offer(piece, round.Lesson.Right[0], isRight: true)
            .DropsOn([socket], socket, placed, round.Correction(NoFit));

        // A piece that lies to the left needs the right button, and the other way round. In the
        // quarter turns, dragging is the wrong move, as the piece does not fit yet. IsMade asks
        // for stage.Game only when it is called, because the pieces are set out before the
        // controller is made.
        var (turn, drop) = (Move.Tap((askew > 0 ? right : left).Owner), Move.Drag(piece, socket));
        // The host's help turns the piece too.
        var quarter = new Turn(turn, drop)
        {
            IsMade = () => stage.Game is Self_Management_L2_ChallengeController { IsTurnedRight: true },
        };
        // One turn for each quarter askew, then the drag alone: 2 gives two taps and a drag, -1
        // gives one tap and a drag.
        round.Turns.AddRange([.. Enumerable.Repeat(quarter, Math.Abs(askew)), new Turn(drop)]);
        round.Prepare(() => easel.Play(Motions.PopIn));
        return piece;
    }

    private void WriteIntro(Stage stage, Self_Management_L2_ChallengeController game, Rotate button)
    {
        // Each thing is shown before it is spoken of, and the first real piece comes last, when
        // the demo is over. The button's Turn is called directly with the demo piece, since its
        // Act would turn the game's current piece instead.
        stage
            .Intro.Speech.Signal(game.FadeInDemoObj)
            .Say(Story + Lesson.Invitation, Speaker.Friend)
            .Signal(game.FadeInRotateButton)
            .Say(Arrows, Speaker.Friend)
            .Demonstrate(Move.Tap(button.Owner))
            .Signal(() => button.Turn(game.demoObj), "turn the piece")
            .Signal(game.PlayParticle)
            .Signal(() => game.ActivateDeactivateRotateButton(Chime))
            .Wait(1)
            .Signal(() => game.PlayHostSparkle(SparkleAndSound))
            .Gesture(stage.Cast.Host, Gestures.Wave)
            .Say(QaroHelps, Speaker.Friend)
            .Signal(game.SwitchMouth)
            .Signal(game.ActivateFirstPiece);
    }

    private static void WriteHelp(StagedRound round, Self_Management_L2_ChallengeController game)
    {
        // Asked when the prompt is due, so a child who has already turned the piece is told only
        // to drag it.
        round.PromptsInstead(PutItIn, () => game.IsTurnedRight);
        var afterMistake = round.Section("offer of help", game => game.PromptFinished);
        afterMistake.Speech.Signal(() => game.PlayHostSparkle(SparkleOnly)).Say(AskMe);
        // The start of the offer of help goes into this field, so the time kept there leads to
        // that section.
        round.Data.challangeData.challangeAutoCompleteTime = afterMistake.Start;
        // Clears what the section would say otherwise, then sparkles over the turntable, where the
        // piece lies, and says that it has been turned.
        round.FailedPrompt.Speech.Clear().Effect(Fx.Sparkle, Table).Say(TurnedIt);
        round.FailedPrompt.End = game.PromptFinished;
        round.Special.Speech.Say(GoesHere);
        round.Special.End = game.PromptFinished;
    }
}
