/*
 * Builds the night scene, in which a shadow on a moonlit sheet is matched to its thing and each
 * solved round offers a rocket to tap. WriteFirework adds a rocket, a star and the sections for
 * the flight to every round, and links them to Game_014OverrideScript. The controller is created
 * first, because each call stores a time in its challengeSpecialSkipTime array. The flight is
 * written into two sections at once, so it also plays when a round is skipped.
 */
using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game014;

/// <summary>
/// At night, the child finds what makes a shadow, and may then send up a firework whose sparks stay in the sky.
/// </summary>
public sealed class Game014Scene() : ChallengeScene(14, Setting.NightSky, new Shadows(level: 1))
{
    private const double FlightTime = 0.9;

    private static readonly Vector2 Pad = new(4.2f, -2.6f);
    private static readonly Vector2 Middle = new(-1.1f, 1.6f);
    /// <summary>
    /// Has to stay below Middle: static fields are set in the order in which they are written, and
    /// the sheet's length is measured from Middle.Y.
    /// </summary>
    private static readonly Sprite Sheet = Drawn.Sprite(
        "moonlit sheet",
        s => s.ShadowSheet(0, 0, 336, 296, Setting.NightSky.DownToGround(Middle.Y) - 22, Paints.Timber)
    );

    private static Sprite Sparks(int number) =>
        Drawn.Sprite(
            $"sparks {number}",
            s =>
            {
                var ink = Paints.Bright(number).Light(0.2f);
                s.Glow(0, 0, 60, ink.Alpha(0.5f));
                for (var ray = 0; ray < 12; ray++)
                {
                    // Twelve rays, 30 degrees apart, with every second one at 0.7 of the size. The
                    // transform is undone at the end of each pass, so the angles do not add up.
                    using var _ = s.At(0, 0, ray % 2 == 0 ? 1 : 0.7f, 30 * ray);
                    s.Line("M0-14V-34", ink, 5);
                    s.Flat(Disc(0, -46, 5), Paints.Linen);
                }
            },
            Posture.Floats
        );

    /// <summary>Without the dark rim of its picture, which would make it plump.</summary>
    private static Sprite KeyShadow =>
        Composed.Painted(
            "slim shadow of the key",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                SKColor dark = Palette.Text;
                // The first three rows ignore the picture's own color and give the text color. The
                // last sets alpha to 10 * red - 7.5: red of 0.75 or less becomes clear and 0.85 or
                // more becomes solid, so the bright gold stays and the dark rim drops out.
                using var gold = SKColorFilter.CreateColorMatrix([
                    .. (float[])[0, 0, 0, 0, dark.Red / 255f],
                    .. (float[])[0, 0, 0, 0, dark.Green / 255f],
                    .. (float[])[0, 0, 0, 0, dark.Blue / 255f],
                    .. (float[])[10, 0, 0, 0, -7.5f],
                ]);
                using var paint = new SKPaint { ColorFilter = gold };
                // The filter works on the finished layer when it is restored, not on each stroke
                // of the key.
                canvas.SaveLayer(paint);
                canvas.DrawFitted(Pictures.Key, Composed.Around(0, 0, Thing.Size, Thing.Size));
                canvas.Restore();
            }
        );

    protected override Line Story =>
        new("The moon is shining, and we have fireworks!", "¡La luna brilla y tenemos fuegos artificiales!");

    /// <summary>
    /// Only a round whose right answer is the key gets the slim shadow; the others keep what they
    /// show.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round.Right[0].Value.Equals(Pictures.Key) ? round with { Shown = [KeyShadow] } : round;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_014OverrideScript
            {
                challengeSpecialAnimWaitTime = 10,
                challengeSpecialSkipTime = new double[RoundCount],
            }
        );
        stage.Prop(Sheet, Middle, order: -12).OnlyHolds(stage);
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Middle, new(2.9f)) });
        stage.Options(
            new() { Size = new(2.05f), Layout = Layout.Row(y: -3.7f, width: 8, x: -1.1f) with { Anchor = 0 } }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.8f, size: 1.65f);
        stage.Rules.isSpecialAnimAfterChallenge = stage.Rules.isInputRequiredForSpecialAnimation = true;
        // One bucket serves all the rounds, so it is made outside WriteFirework. It has no round's
        // group as its parent, and therefore the ending fades it separately.
        var bucket = stage.Standing(Pictures.Bucket, Pad - Vector2.UnitY * 1.2f, size: 1.2f, order: 2);
        stage.Ending.Before.Fade(bucket, 0);
        foreach (var round in stage.Rounds)
            WriteFirework(stage, game, round);
    }

    private static void WriteFirework(Stage stage, Game_014OverrideScript game, StagedRound round)
    {
        // The stars move to the right and alternate between low and high, so that they do not
        // cover each other: index 0 gives (2.2, 1.6), 1 gives (2.9, 2.85) and 2 gives (3.6, 1.7).
        var sky = new Vector2(2.2f + 0.7f * round.Index, 1.6f + round.Index % 2 * 1.2f + 0.05f * round.Index);
        var rocket = stage.Prop(Fairground.Firework, Pad + Vector2.UnitY * 0.5f, parent: round.Group);
        // Unlike the rocket, the star is not put under the round's group, so it can stay in the
        // sky when the round is over. It starts at scale 2 and shrinks to 0.6 as it bursts.
        var star = stage.Prop(Sparks(round.Index), sky).Animated(Motions.Breathe).Hidden();
        star.Scale = new Vector2(2);
        // The condition is read when it is needed, not now, so the rocket reacts only once
        // SpecialAnimStarted has been signaled after the right answer.
        rocket.Touchable().Add(new Rocket { Tapped = game.SpecialAnsGiven, When = () => game.specialAnimStarted });
        round.Turns.Add(new Turn(Move.Tap(rocket)) { When = () => game.specialAnimStarted });
        round
            .Correct.After.Play(rocket, Motions.Hop)
            .Signal(game.SpecialAnimStarted)
            .Say(new Line("Tap the rocket!", "¡Toca el cohete!"));
        // The same steps go to the special section and to the end of a skip, so both leave a star
        // behind. The wait matches the flight time, because the burst must come when the rocket
        // has arrived.
        Steps
            .Together([round.Special.Speech, round.Skip.After])
            .Sound(Sounds.Rocket)
            .Move(rocket, sky, FlightTime)
            .Wait(FlightTime)
            .Hide(rocket)
            .Effect(Fx.Firework, sky, 1.5f)
            .Sound(Sounds.Pop)
            .Show(star)
            .Play(star, Motions.PopIn)
            .Scale(star, 0.6f, 1.3)
            .Wait(1.3);

        // The way on without a flight: it holds only a line of speech and then runs into
        // SkipAnimFinished. Its start is kept by round index for the controller to jump to.
        var later = round.Section("no firework", flow => flow.SkipAnimFinished);
        later.Speech.Say(Patter.MoveOn);
        game.challengeSpecialSkipTime[round.Index] = later.Start;
    }
}
