/*
 * Sets up a game in which two paints on a whiteboard make an unknown colour, and the child answers
 * with a pot and then a tap on the board. Build creates the pots, the board and the hint hand
 * first, because the controller is given references to them, and then hangs the controller's
 * methods on the steps of the timeline. Mix adds what plays once a round is solved: drops meet,
 * the mixed colour appears, and a picture in that colour takes its place.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using Game = Tembra.Games.Challenge.Game423.Game_423_ChallengeController;

namespace Tembra.Games.Challenge.Game423;

/// <summary>
/// In the classroom, two paints wait on the whiteboard. The child picks the pot that they make, and it colours a
/// picture.
/// </summary>
public sealed class Game423Scene() : ChallengeScene(423, Setting.Classroom, new MixingColors(level: 1))
{
    private const double MixTime = 0.7;
    private const float BlobSize = 2.1f;

    /// <summary>The middle of the board on the classroom's wall.</summary>
    private static readonly Vector2 Board = Drawn.OnStage(640, 231);

    private static readonly Line HowToPlay = new(
        "Tap a pot of paint. Then tap the whiteboard.",
        "Toca una lata de pintura. Luego toca el pizarrón."
    );

    private static readonly Line ThenTheBoard = new("Then tap the whiteboard.", "Luego toca el pizarrón.");

    /// <summary>
    /// Looked up by the hue of a round's right choice, so a lesson that asks for a hue without an
    /// entry here makes Build throw.
    /// </summary>
    private static readonly Dictionary<Hue, Thing> Painted = new()
    {
        [Hue.Pink] = Pictures.Flamingo,
        [Hue.Gray] = Pictures.Elephant,
        [Hue.Orange] = Pictures.Orange,
        [Hue.Green] = Pictures.Frog,
        [Hue.Purple] = Pictures.Eggplant,
    };

    private static readonly Sprite Face = Drawn.Sprite(
        "face of the whiteboard",
        s => s.Fade(Box(-340, -131, 680, 262, 10), 0xFFFFFF, 0xEAF3F8)
    );

    private static readonly Sprite Arrows = Drawn.Sprite(
        "arrows from two paints",
        s =>
        {
            s.Edge(Curve("M136 0H96M110-14L96 0L110 14"), Paints.Steel, 7);
            s.Edge(Curve("M-136 0H-96M-110-14L-96 0L-110 14"), Paints.Steel, 7);
        }
    );

    /// <summary>
    /// The content area of 112 by 112 is centred on (0, 22), the middle of the white label, whose
    /// box runs from -62 to 62 across and from -34 to 78 down.
    /// </summary>
    private static readonly Holder Pot = new(
        "paint pot",
        170,
        190,
        Composed.Around(0, 22, 112, 112),
        s =>
        {
            // The handle is drawn before the pot, which then covers its ends: they reach down to
            // -44, and the pot's body begins at -50.
            s.Line("M-70-44Q-64-90 0-90T70-44", Paints.Steel, 6);
            s.Bold(Box(-72, -50, 144, 140, 14), 0xDDE4F2, 8);
            s.Flat(Box(-62, -34, 124, 112, 10), Ink.White);
            s.Bold(Box(-79, -60, 158, 20, 9), Paints.Stone, 3);
        }
    );

    private static readonly AnimationClip Wiggling = new AnimationClip("selected", 0.7f, ClipEnd.Loop).Rotate(
        "",
        (0, -4),
        (0.35f, 4),
        (0.7f, -4)
    );
    private static readonly AnimationClip Tapping = new AnimationClip("tapping", 0.8f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.4f, 0.82f),
        (0.8f, 1)
    );

    /// <summary>
    /// The clips meet at an opacity of 0.5: waiting starts and ends there, Vanish falls from it and
    /// holds 0, and Return climbs back to it. Change one of these values alone and the blob jumps
    /// between clips.
    /// </summary>
    private static readonly AnimationSet Unknown = new AnimationSet(
        new AnimationClip("waiting", 2, ClipEnd.Loop).Fade("", (0, 0.5f), (1, 0.9f), (2, 0.5f))
    ).With(
        new AnimationClip(Game.Vanish, 0.2f, ClipEnd.Hold).Fade("", (0, 0.5f), (0.2f, 0)),
        new AnimationClip(Game.Return, 0.3f).Fade("", (0, 0), (0.3f, 0.5f))
    );

    protected override Line Story => new("It is time to paint!", "¡Es hora de pintar!");

    protected override void Build(Stage stage)
    {
        stage.Key.ReplacesWhatIsAsked = true;
        stage.HowToPlay = HowToPlay;
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Pot,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.7f, 9),
                Input = () => new Game_423_InteractionManager(),
            }
        );

        var board = stage.Prop(Face, Board, order: -12).Touchable();
        board.Add(new Game_423_InteractionManager());
        var hand = stage
            .Prop(Controls.PinkHand, Board + new Vector2(0.4f, -0.5f), order: 30)
            .Unseen()
            .Animated(Tapping)
            .Hidden();
        // The hand starts transparent, hidden and with its tapping switched off. ShowHand undoes
        // all three, the tapping last.
        hand.Require<Animator>().Enabled = false;
        var game = stage.Controller(
            new Game
            {
                mouthResolver1 = stage.Cast.Guest.Mouth,
                SparkleCenter = Fx.Sparkle.Create(stage.Play),
                PinkHand = hand,
                whiteBoard = board,
                wiggleObj =
                [
                    .. stage
                        .Rounds[0]
                        .Options.Select(option =>
                            option.Object.Add(
                                new Animator { States = new AnimationSet().While(Game.Selected, Wiggling) }
                            )
                        ),
                ],
                ColorAnimators = stage.Each(round =>
                    stage
                        .Prop(Holders.Bubble.With(Choices.Gap), Board, BlobSize, round.Group, order: -9)
                        .Add(new Animator { States = Unknown })
                ),
            }
        );
        // During the intro the palette lies where the first round's unknown colour belongs, so
        // that blob is hidden until the palette fades out.
        var palette = stage.Prop(Pictures.Paint, Board, BlobSize, order: -9);
        var unknown = game.ColorAnimators[0].Owner;
        stage.Intro.Before.Hide(unknown).Signal(() => game.HandGesture(false));
        stage.Intro.After.Signal(() => game.FadeObject(palette)).Show(unknown).Signal(() => game.HandGesture(true));
        stage.Exhibits(stage.Each(round => Painted[(Hue)round.Right.Choice.Value].Sprite), Board, step: 1.6f);
        stage.Reunites(round => round.Answer, level: -3.4f, step: 1.6f, size: 1.5f);

        foreach (var round in stage.Rounds)
        {
            // The copy keeps the turn's tap on the right pot and adds the tap on the board,
            // without which the pot is only selected.
            round.Turns[0] = round.Turns[0] with { HandIn = Move.Tap(board) };
            round.Turns.Add(new Turn(Move.Tap(board)));
            round.Prompt.Speech.Say(HowToPlay);
            // The condition is read through the controller when it is needed. The flag is cleared
            // for a new challenge and after a wrong answer, so the full instruction then applies
            // again.
            round.PromptsInstead(ThenTheBoard, when: () => game.hasTouchedOption);
            Mix(stage, game, round);
        }
    }

    /// <summary>Some of either paint runs together, and becomes a picture in the new colour.</summary>
    private static void Mix(Stage stage, Game game, StagedRound round)
    {
        // The layers rise with the story: arrows at -11, paints and unknown colour at -9, drops at
        // -8, the mixed colour at -7 and the picture at -6, so each new stage covers the one
        // before.
        var (mixing, painting) = (round.Solved.Before, round.Solved.After);
        var paint = round.Right.Choice;
        var mixed = stage.Prop(paint.Picture, Board, BlobSize, round.Group, order: -7).Unseen();
        stage.Prop(Arrows, Board, parent: round.Group, order: -11);
        foreach (var (side, picture) in round.Lesson.Shown.Index())
        {
            var place = Board + Vector2.UnitX * 2.9f * (2 * side - 1);
            stage.Prop(picture, place, BlobSize, round.Group, order: -9);
            // A second copy of the paint does the moving, so the first stays at its side of the
            // board.
            var drop = stage.Prop(picture, place, BlobSize, round.Group, order: -8).Hidden();
            // The drop's fade is delayed by MixTime, so it starts as the drop arrives in the
            // middle. The mixed colour fades in at that same moment, after the wait of 0.7 below.
            mixing
                .Show(drop)
                .Move(drop, Board, MixTime)
                .Signal(() => drop.FadeTo(0, MixTime / 2).After(MixTime), "run together");
        }
        mixing.Sound(Sounds.Bubbles).Wait(MixTime).Signal(() => game.FadeInObject(mixed)).Signal(game.CenterSpakle);

        var coloured = stage.Prop(Painted[(Hue)paint.Value], Board, BlobSize, round.Group, order: -6).Unseen();
        // The mixed colour fades out while the picture fades in over it, and the picture then
        // stays for 1.4 before it fades too.
        painting
            .Signal(() => game.FadeObject(mixed))
            .Signal(() => game.FadeInObject(coloured))
            .Play(coloured, Motions.Pulse)
            .Sound(Sounds.Sparkle)
            .Wait(2 * MixTime)
            .Signal(() => game.FadeObject(coloured));
    }
}
