/*
 * Builds the frozen workshop and the sprites and clips it needs. Frozen assembles each option from
 * ice, picture, snow heap and glitter, under the part names by which the controller looks them up.
 * Build offers these options first, then hangs the board for the ending, makes the star with its
 * trail and gives all of it to the controller. The triggers that the controller sets on the ice
 * are answered by the clips in IceStates.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using Game = Tembra.Games.Assessment.Game011.EE_Game_011_Refresh_ChallengeController;

namespace Tembra.Games.Assessment.Game011;

/// <summary>
/// In the cold workshop, pictures of the weather stand frozen in the snow, and a shooting star frees one.
/// </summary>
public sealed class Game011Scene() : CheckUpScene(11, Setting.LunarWorkshop, new KindsOfWeather(level: 1))
{
    private const float Size = 1.1f;
    private const float Floor = -2.8f;
    private const float Middle = -0.75f;

    /// <summary>Where the pictures hang when all of them are free.</summary>
    private static readonly Vector2 Wall = new(0, 1.9f);

    /// <summary>
    /// Borrowed for the last two rounds, in this order: the last but one gets Wind and the last
    /// gets Storm. Adapted searches the level 3 rounds with First, which throws if either is not
    /// among them.
    /// </summary>
    private static readonly Thing[] Wilder = [Pictures.Wind, Pictures.Storm];

    private static readonly Sprite Ice = Crystal(isCracked: false);
    /// <summary>
    /// Must stand above IceStates, because static fields are set in the order of the text and the
    /// crack clip takes this sprite as its frame.
    /// </summary>
    private static readonly Sprite CrackedIce = Crystal(isCracked: true);

    private static readonly Sprite SnowHeap = Drawn.Sprite(
        "snow heap",
        s =>
        {
            s.Shadow(0, 2, 104);
            s.Bold(Curve("M-96 2Q-92-30-56-32Q-34-58 0-46Q36-60 58-34Q92-32 96 2Q0 14-96 2Z"), 0xF2FAFF, 9);
        }
    );

    private static readonly Sprite Icicles = Drawn.Sprite(
        "icicles",
        s =>
        {
            for (var icicle = 0; icicle < 15; icicle++)
            {
                // The remainders make spacing and length look uneven yet the same each time. The
                // first four icicles stand at x -390, -318, -273 and -228, with lengths 26, 65, 52
                // and 39.
                float x = 54 * icicle + 9 * (icicle * 2 % 3) - 390;
                s.Bold(Polygon(x - 14, 0, x + 14, 0, x, 26 + 13 * (icicle * 3 % 4)).Rounded(5), 0xD3F0FC, 4);
            }
        }
    );

    /// <summary>
    /// Crack and blast hold their last frame, so the ice stays cracked or swollen until Ice_Ideal
    /// ends the clip. The blast lasts 1.5 seconds, the same as the controller's fade of the ice.
    /// </summary>
    private static readonly AnimationSet IceStates = new AnimationSet()
        .With(
            new AnimationClip("Ice_Crack", 0.3f, ClipEnd.Hold)
                .Frames("", (0, CrackedIce))
                .Rotate("", (0, 0), (0.1f, 4), (0.2f, -4), (0.3f, 0)),
            new AnimationClip("Ice_Blast", 1.5f, ClipEnd.Hold)
                .Scale("", (0, 1), (1.5f, 1.3f))
                .Cue(0, ice => Fx.Splash.PlayAt(ice.Position, 1.5f))
        )
        .OnTrigger("Ice_Ideal", null);

    /// <summary>The star melts into the ice that it has hit, before the picture comes free.</summary>
    private static readonly AnimationClip Melting = new AnimationClip("melt into the ice", 1.2f, ClipEnd.Hold).Scale(
        "",
        (0, 1),
        (0.7f, 1),
        (1.2f, 0)
    );

    protected override Line Story =>
        new("It is so cold that my pictures have frozen!", "¡Hace tanto frío que mis dibujos se congelaron!");

    /// <summary>Only the weather itself is frozen, and nothing that goes with it.</summary>
    protected override bool Suits(Round round, int challenge) => round.Right[0].Value is Thing { Topic: Topic.Weather };

    /// <summary>
    /// This level knows only three kinds of weather, so the last rounds borrow two from a higher one.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge <= RoundCount - Wilder.Length
            ? round
            : new KindsOfWeather(level: 3)
                .Rounds(Language, RoundCount + 1, Number)
                .First(other => other.Right[0].Value.Equals(Wilder[challenge - RoundCount + Wilder.Length - 1]));

    protected override void Build(Stage stage)
    {
        stage.OfferOwn([new(-3.6f, Middle), new(0, Middle), new(3.6f, Middle)], seat => Frozen(stage, seat));
        var icicles = stage.Prop(Icicles, new Vector2(1.6f, 4.8f), order: -12);
        var board = stage.Board(800, 168, Wall, order: -9).Hidden();
        stage.Ending.Before.Fade(icicles, 0).Enters(board);
        stage.Exhibits(stage.Each(round => round.Right.Choice.Picture), Wall, step: 1.85f);
        // The star's resting place, above the play. The controller sets the trail's local position
        // to zero at each start, which brings the star back here.
        var rest = new SceneObject("Sky", stage.Play) { Position = new Vector2(0, 5.8f) };
        var star = stage.Prop(Controls.GoldStar, rest.Position, size: 0.7f, rest, order: 13).Animated(Melting).Hidden();
        var game = stage.Controller(
            new Game
            {
                TrailObject = Fx.AddTrail(star),
                optionObjects = [.. stage.Play.GetAllInChildren<FloatAnimation>(includeInactive: true)],
                iceCrack = Sounds.Snap,
                iceBlast = Sounds.Splash,
                trailHitClip = Sounds.Magic,
            }
        );
        // Undoes the dimming that GoAwayOption leaves on the wrong options after a right answer.
        stage.Every(round => round.Question.Before).Signal(game.resetOption);
        stage.Every(round => round.Correct.After).Signal(game.GoAwayOption).Wait(0.5);
    }

    private static SceneObject Frozen(Stage stage, Seat seat)
    {
        var option = new SceneObject($"Frozen {seat.Choice.Value}", seat.Round.Group) { Position = seat.At };
        stage.Prop(Ice, seat.At, parent: option, order: 10).Named(Game.Ice).Add(new Animator { States = IceStates });
        stage.Prop(seat.Choice.Picture, seat.At, size: 1.8f * Size, option, order: 11).Named(Game.Picture);
        stage.Prop(SnowHeap, seat.At with { Y = Floor }, parent: option, order: 12);
        Fx.Splash.CreateHidden(option).Owner.Named(Game.Glitter);
        // The collider sits on the option itself and measures 3.08 by 3.41, a little more than the
        // crystal, so a tap anywhere on the ice counts.
        option.Add(new BoxCollider { Size = Size * new Vector2(2.8f, 3.1f) });
        option.Add(new EE_Game_011_Refresh_Interaction_Manager());
        return option.Add(new FloatAnimation()).Owner;
    }

    private static Sprite Crystal(bool isCracked) =>
        Composed.Drawn(
            isCracked ? "cracked crystal" : "ice crystal",
            240 * Size,
            270 * Size,
            s =>
            {
                // The scale holds until the end of this lambda, so the crack lines grow with the
                // crystal. Shapes are therefore given unscaled, within 120 by 135 of the middle,
                // to fit the canvas.
                using var _ = s.At(0, 0, Size);
                s.Bold(Polygon(0, -124, 106, -62, 106, 62, 0, 124, -106, 62, -106, -62).Rounded(6), 0x9AD8F7, 6);
                s.Fade(Polygon(0, -102, 88, -51, 88, 51, 0, 102, -88, 51, -88, -51).Rounded(3), 0xE6F6FF, 0xB4DDF8);
                s.Line("M-96-24V-56L-40-89", Ink.White, 6);
                if (isCracked)
                    s.Line("M-10-120L8-74-24-34 6 8-20 60 4 120M8-74L60-60 104-20M-20 60L-70 44-104 56", 0x4F9BDD, 4);
            }
        );
}
