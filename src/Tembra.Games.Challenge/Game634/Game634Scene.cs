/*
 * Sets up the moon stage for Game_634_Override_ChallengeController and supplies the rounds.
 * Adapted redraws the choices as ten frames of stars, and Build places the radio, the waves on its
 * antenna, the options and the rewards. The controller switches the waves through the names Glow,
 * On and Stop, which the animation set here must answer to. Build also hands the controller's
 * keyboard manager and its reveal method to the stage, so both sides work with the same objects.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game634;

using Game = Game_634_Override_ChallengeController;

/// <summary>
/// On the moon, the child radios teen numbers into space, and each message calls a star into the sky.
/// </summary>
public sealed class Game634Scene() : ChallengeScene(634, Setting.Moon, new TeenNumbers(level: 4))
{
    private static readonly Vector2 Foot = new(0, -1.2f);
    private static readonly Vector2 Screen = Foot + new Vector2(-0.58f, 1.33f);
    /// <summary>
    /// Both points hang on Foot, so moving the radio takes its screen and waves along. This one
    /// comes to (0, 3.1).
    /// </summary>
    private static readonly Vector2 Tip = Foot + new Vector2(0, 4.3f);

    private static readonly Sprite Waves = Drawn.Sprite(
        "radio waves",
        s =>
        {
            s.Glow(0, 0, 90, Paints.Lemon);
            s.Flat(Disc(0, 0, 22), Paints.Lemon);
            s.Line("M44-28Q62 0 44 28M72-48Q102 0 72 48M-44-28Q-62 0-44 28M-72-48Q-102 0-72 48", Paints.Lemon, 9);
        }
    );

    /// <summary>
    /// At rest the waves are faded to 0. Glow grows them from 0.3 to full size in 0.4 seconds, and
    /// while On holds they swell to 1.25 and back every 1.2 seconds.
    /// </summary>
    private static readonly AnimationSet Glowing = new AnimationSet(
        new AnimationClip("dark", 1, ClipEnd.Loop).Fade("", (0, 0), (1, 0))
    )
        .With(new AnimationClip(Game.Glow, 0.4f).Scale("", (0, 0.3f), (0.4f, 1)))
        .While(Game.On, new AnimationClip("sending", 1.2f, ClipEnd.Loop).Scale("", (0, 1), (0.6f, 1.25f), (1.2f, 1)))
        .OnTrigger(Game.Stop, null);

    public override Sprite Icon => Pictures.Radio;

    /// <summary>
    /// Taken from the controller, which compares the challenge number with the same constant to
    /// spot the last round.
    /// </summary>
    protected override int RoundCount => Game.Challenges;

    protected override Line Story =>
        new("Let's send messages to the stars!", "¡Vamos a mandar mensajes a las estrellas!");

    /// <summary>Every frame holds stars.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(Starry)],
            Wrong = [.. round.Wrong.Select(Starry)],
        };

    protected override void Build(Stage stage)
    {
        stage.Prop(Gadgets.Radio, Foot, order: -12);
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Screen, new Vector2(2.2f, 1.9f)) });
        // The stars have got the messages.
        stage.Exhibits([Pictures.Star], Screen, step: 1.7f);
        var game = stage.Controller(
            new Game
            {
                anteenaAnimator = stage.Prop(Waves, Tip).Add(new Animator { States = Glowing }),
                avatarFront = stage.Cast.AvatarFront,
                avatarSide = stage.Cast.AvatarSide,
                keyboardAccessibilityManager = new(),
            }
        );
        stage.Options(new() { Size = new(3.1f, 2.5f), Layout = Layout.Ground(-3.95f, width: 10.4f) });
        var found = stage.Each(Numbered);
        // Eight cards make two rows: rounds 0 to 3 at level -2.6 and rounds 4 to 7 below them at
        // -4.
        stage.Reunites(found[..4], level: -2.6f, step: 2.5f, size: 2.4f, middle: 0.2f);
        stage.Reunites(found[4..], level: -4, step: 2.5f, size: 2.4f, middle: 0.2f);
        (stage.Keyboard, stage.RevealOptions) = (game.keyboardAccessibilityManager, game.FadeInAllOptions);
        stage.Effects.isMouseOverEffect = false;
        stage.Every(round => round.Correct.Before).Sound(Sounds.Beep).Wait(0.5);
        // Earned stars alternate right and left, and each pair stands 0.65 further out, at heights
        // of 3.2 and 2.3 in turn. Round 0 gives (2.2, 3.2), round 1 (-2.2, 3.2), round 2 (2.85,
        // 2.3) and round 7 (-4.15, 2.3).
        stage.Earns(
            round =>
                stage
                    .Prop(
                        Pictures.Star,
                        new Vector2(
                            (round.Index % 2 == 0 ? 1 : -1) * (2.2f + 0.65f * (round.Index / 2)),
                            3.2f - 0.9f * (round.Index / 2 % 2)
                        ),
                        size: 0.65f
                    )
                    .Animated(Motions.Sway),
            Sounds.Star
        );
    }

    /// <summary>The number and its stars on one card.</summary>
    private static Sprite Numbered(StagedRound round) =>
        Cards
            .Blank(Hue.At(round.Index), 330, 175)
            .With(
                Composed.Painted(
                    $"{round.Lesson.Right[0].Value} beside its stars",
                    286,
                    128,
                    canvas =>
                    {
                        // The number is fitted on the left and the frame on the right. The boxes
                        // end at -15 and begin at -5, so 10 units stay free between them.
                        canvas.DrawFitted(round.Lesson.Shown[0], Composed.Around(-76, 0, 122, 100));
                        canvas.DrawFitted(round.Lesson.Right[0].Picture, Composed.Around(68, 0, 146, 128));
                    }
                )
            );

    /// <summary>
    /// The picture is drawn anew from Value, which therefore has to be a whole number, as the cast
    /// drops any fraction. The other properties of the choice are kept.
    /// </summary>
    private static Choice Starry(Choice frames) =>
        frames with
        {
            Picture = Groups.TenFrame((int)frames.Value, Pictures.Star),
        };
}
