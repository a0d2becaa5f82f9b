/*
 * Stages rounds in which a wheel is spun before the things to choose from appear. Each question
 * first invites a tap on the wheel, and a tap or the end of the waiting time leads to the special
 * part, where the wheel turns, the options fade in and the real question is spoken. Only then does
 * the controller accept answers. Odd rounds ask for heavy things and even rounds for light ones,
 * and the wheel's resting angle, the spoken words and the adapted questions all follow that one
 * rule. Right things are thrown into the rocket once the round is solved.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Loads;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game416;

/// <summary>
/// In the workshop, the child spins a wheel that stops on heavy or on light, and finds such things for the rocket.
/// </summary>
public sealed class Game416Scene() : ChallengeScene(416, Setting.LunarWorkshop, new HeavyAndLight(level: 2))
{
    /// <summary>
    /// Must be even, so that the two pictures alternate all the way round; six segments make 60
    /// degrees each.
    /// </summary>
    private const int Segments = 6;
    private const float Segment = 360f / Segments;
    private const double SpinTime = 2;

    private static readonly Vector2 Hub = new(0, 1.9f);
    private static readonly Vector2 LaunchPad = new(0, -1.5f);
    private static readonly Line SpinIt = new("Tap the wheel to spin it!", "¡Toca la ruleta para girarla!");

    private static readonly Sprite Stand = Drawn.Sprite(
        "spinner's stand",
        s =>
        {
            var ground = Setting.LunarWorkshop.DownToGround(Hub.Y);
            s.Shadow(0, ground, 110);
            s.Bold(Polygon(-20, 0, 20, 0, 76, ground - 4, -76, ground - 4).Rounded(4), Paints.Steel, 8);
        }
    );

    private static readonly Sprite Needle = Drawn.Sprite(
        "spinner's needle",
        s => s.Bold(Polygon(-22, -200, 22, -200, 0, -150).Rounded(4), Paints.Cherry, 3)
    );

    public override Sprite Icon => Pictures.Scale;

    protected override Line Story =>
        new(
            "Our rocket needs heavy things and light things!",
            "¡Nuestro cohete necesita cosas pesadas y cosas ligeras!"
        );

    /// <summary>The last two rounds want two answers.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        if (challenge < 4)
            return round.WithSmallLightThings();
        // Two candidates are enough to find a second answer that differs from the lesson's own. If
        // the lesson already has the elephant, the truck is added; if it has anything else, the
        // elephant is.
        Thing[] alike = WantsHeavy(challenge) ? [Pictures.Elephant, Pictures.Truck] : [Pictures.Feather, Pictures.Leaf];
        var (english, spanish) = WantsHeavy(challenge) ? ("heavy", "mucho") : ("light", "poco");
        var adapted = round with
        {
            Question = new($"Which two are {english}?", $"¿Qué dos cosas pesan {spanish}?"),
            Explanation = new($"They are both very {english}.", $"Las dos pesan {spanish}."),
            Right = [round.Right[0], Choices.Of(alike.First(thing => thing != round.Right[0].Value))],
        };
        return adapted.WithSmallLightThings();
    }

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Crate,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        // The orders stack the stand at -9, the wheel at -8, the round's coloured face at -7 and
        // the needle at -2, so the needle stays in front of the turning wheel.
        stage.Prop(Stand, Hub, order: -9);
        stage.Prop(Needle, Hub, order: -2);
        // Each round's face is a hidden child of this wheel and so turns with it; the controller
        // shows the one that belongs to the challenge.
        var wheel = stage.Prop(Face(0), Hub, order: -8).Touchable();
        wheel.Add(new Game_416_InteractionManager());
        var game = stage.Controller(
            new Game_416_ChallengeController
            {
                sparkles = stage.SparklesAtOptions(),
                oppSpinnerPic = stage.Each(round =>
                    stage.Prop(Face(round.Number), Hub, parent: wheel, order: -7).Hidden()
                ),
                spinnerCol = wheel.Require<Collider>(),
            }
        );
        // The collider starts disabled, so the wheel can't be tapped until the first question
        // activates it, and the options wait for the spin to bring them in.
        stage.Intro.End = game.IntroFinished;
        (game.spinnerCol.Enabled, stage.Effects.shouldOptionsFadeInOnStart) = (false, false);
        stage.HowToPlay = Line.Empty;

        // What the rocket takes along stands before it at last.
        stage.Reunites(round => round.Options.Last(option => option.IsRight).Look!.Whole, level: -3.8f, size: 1.7f);
        stage.KeepsWhatFollows();
        var rocket = stage.Standing(Spacecraft.SmallRocket, new Vector2(3.8f, -1.1f), size: 3);
        stage.Ending.Before.Move(rocket, LaunchPad, Tossing.Time, hop: 1).Wait(Tossing.Time).Sound(Sounds.Thud);
        foreach (var round in stage.Rounds)
        {
            // Left alone, the wheel spins by itself.
            round.Question.Before.Signal(game.ActivateWheelByItself).Play(wheel, Motions.Pulse);
            round.Question.Speech.Clear().Say(SpinIt);
            // Activating the wheel again after the speech starts its waiting time afresh. The
            // pause is 0.1 seconds longer than that time, so the wheel has stopped taking taps
            // before the timeline moves on to the spin by itself.
            round.Question.After.Signal(game.ActivateWheelByItself).Wait(Game_416_ChallengeController.SpinWindow + 0.1);
            // The tap on the wheel comes before the round's other turns, and it applies only while
            // the wheel can be tapped.
            round.Turns.Insert(0, new Turn(Move.Tap(wheel)) { When = () => game.spinnerCol.Enabled });

            var spin = round.Question.Then(round.Special);
            // An anchor is on top at 0 degrees, and one segment further a balloon is.
            var rest = WantsHeavy(round.Number) ? 0 : Segment;
            // The angles keep falling from round to round, so the wheel turns the same way each
            // time: round 1 ends at -720, round 2 at 60 - 1440 = -1380, and round 3 at -2160.
            // Whole turns don't change which picture is on top.
            spin.Before.Sound(Sounds.Spin)
                .Signal(() => wheel.RotateTo(rest - 720 * round.Number, SpinTime).Ease(Ease.OutQuad), "spin")
                .Wait(SpinTime)
                .Sound(Sounds.Ding)
                .Signal(game.FadeInAllOptions);
            spin.Speech.Say(
                    WantsHeavy(round.Number)
                        ? new Line("Heavy!", "¡Cosas que pesan mucho!")
                        : new Line("Light!", "¡Cosas que pesan poco!")
                )
                .Say(round.Lesson.Question);
            // Answers are accepted only after the kind and the question have been spoken, though
            // the options are visible from the end of the spin.
            spin.After.Signal(game.AcceptInteraction);
            spin.End = game.QuestionFinished;

            // ToList makes the throws here and now. Left lazy, they would be made only in the loop
            // that hides the cargo, after the wait and the thud had been added to the timeline.
            var cargo = round
                .Options.Where(option => option.IsRight)
                .Select(option =>
                    stage.Toss(
                        round.Solved.After,
                        option,
                        rocket.Position + Vector2.UnitY,
                        size: 0.8f,
                        round.Group,
                        order: -1
                    )
                )
                .ToList();
            round.Solved.After.Wait(Tossing.Time).Sound(Sounds.Thud).Play(rocket, Motions.Squash);
            // The cargo is hidden when it has landed, as if it were now inside the rocket.
            cargo.ForEach(thing => round.Solved.After.Hide(thing));
        }
    }

    private static bool WantsHeavy(int challenge) => challenge % 2 == 1;

    /// <summary>Anchors and balloons by turns, with an anchor at the top.</summary>
    private static Sprite Face(int variety) =>
        Composed.Painted(
            $"heavy and light spinner {variety}",
            360,
            360,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Disc(0, 0, 175), Paints.Lemon, 0);
                // Places 0, 2 and 4 hold anchors at 0, 120 and 240 degrees, and the odd places
                // hold balloons between them.
                for (var place = 0; place < Segments; place++)
                    using (s.At(0, 0, degrees: Segment * place))
                    {
                        // The triangle is 115.5 wide to each side at a height of 200, which is the
                        // tangent of 30 degrees. Cut with the disc, it makes a wedge of 60
                        // degrees, so it has to change if Segments does.
                        s.Flat(
                            Disc(0, 0, 163) & Polygon(0, 0, -115.5f, -200, 115.5f, -200),
                            place % 2 == 0 ? Paints.Bright(variety).Light(0.55f) : Ink.White
                        );
                        canvas.DrawFitted(
                            place % 2 == 0 ? Pictures.Anchor.Sprite : Pictures.Balloon.Sprite,
                            Composed.Around(0, -108, 82, 82)
                        );
                    }
                s.Bold(Disc(0, 0, 22), Paints.Steel, 3);
            }
        );
}
