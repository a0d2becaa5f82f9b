/*
 * Sets up rounds in which four numbered lanterns are tapped in counting order, after a
 * demonstration with three others. The order of each round is worked out once as a list of option
 * indexes, and the controller, the hops, the spoken explanation, the expected taps and the final
 * line-up all use that list. A tap out of order leads to a section that repeats the question.
 * After the last round the lanterns stay, line up by number and hang there while the child picks a
 * star.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.OrderedLights;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Sets.OrderedLights.LightsController;

namespace Tembra.Games.Challenge.Game391;

/// <summary>
/// Under the night sky, the child lights paper lanterns in counting order, and at last wishes on a star.
/// </summary>
public sealed class Game391Scene()
    : ChallengeScene(391, Setting.NightSky.Without("cabin", "pines"), new OrderNumerals(level: 3, Lanterns))
{
    private const int Lanterns = 4;
    private const float Rope = 0.3f;

    /// <summary>
    /// The oval cut out of the glow repeats the outline drawn in Lantern, and the ring below
    /// repeats the edge of its paper. Change these shapes together, or the glow covers the
    /// lantern's colour.
    /// </summary>
    private static readonly Sprite Light = Composed.Drawn(
        "lantern light",
        260,
        260,
        s =>
        {
            // The lantern keeps its colour, and the number stays clear.
            using (s.Within(Box(-130, -130, 260, 260) - Oval(0, 4, 80, 66)))
                s.Glow(0, 0, 130, new Ink(Palette.Yellow));
            s.Edge(Oval(0, 4, 58, 54), new Ink(Palette.Yellow), 9);
            // None points at the wire or at the lanterns on either side.
            foreach (var degrees in (int[])[30, 60, 120, 150, 210, 240, 300, 330])
                s.Put(ray => ray.Line("M0-86V-102", new Ink(Palette.Yellow), 7), 0, 0, degrees: degrees);
        }
    );

    public override Sprite Icon => Lantern(Hue.Orange).With(1);

    protected override Character Host => Character.Zuvo;

    protected override Line Story =>
        new("It is dark. Let's light the lanterns!", "Está oscuro. ¡Hay que encender los faroles!");

    protected override void Build(Stage stage)
    {
        stage.HowToPlay = new("Tap the lanterns in order.", "Toca los faroles en orden.");
        stage.Options(
            new()
            {
                Count = Lanterns,
                OnHue = Lantern,
                Size = new(2.5f, 3),
                Layout = Layout.WashingLine(Rope),
                Motion = Motions.Sway,
                Mark = _ => Light.Scaled(1 / Lit),
                Input = () => new Game_391InteractionManager(),
            }
        );
        var (demo, poof) = (new SceneObject("Demonstration", stage.Play), Fx.Poof.CreateHidden());
        (poof.Area, poof.Burst) = (new Vector2(6, 1), 40);
        // For each round, the option indexes in the order of tapping. If the numbers to light are
        // 3, 5, 7, 9 and the lanterns hold 7, 3, 9, 5, the result is 1, 3, 0, 2. Each number must
        // be on a lantern: a missing one gives -1, which fails as an index below.
        var orders = stage.Each(round =>
            round.Lesson.Right.Select(number => round.Options.FindIndex(option => option.Choice == number)).ToArray()
        );
        var owl = stage.Decoration(Pictures.Owl, new Vector2(0, -3.9f), size: 1.6f).Animated(Motions.Breathe).Hidden();
        var game = stage.Controller(
            new Game_391ChallengeController
            {
                hostHelper = owl,
                avatar = stage.Cast.AvatarFront,
                host = stage.Cast.Host.Owner,
                poof = poof.Owner,
                demo = demo,
                stars = stage.WishingStars(
                    () => new Game_391InteractionManager(),
                    new(-2.6f, 2.8f),
                    new(0.4f, 3.5f),
                    new(3.4f, 2.8f)
                ),
                endGameWaitTime = 8,
                jumpToTime = stage.Ending.Start,
                endGameAudioToPlay = Sounds.Magic,
                SequenceIdOfOptions = Array.ConvertAll(orders, order => new optionIdOfOptions(order)),
            }
        );
        stage.Intro.End = game.IntroFinished;
        // The last lanterns shine on while the child makes a wish.
        stage.EndsWith(Kept.LastRound);
        stage.WaitsForAStar(game);
        // By then they hang in the order in which they were lit.
        var last = stage.Rounds[^1].Options;
        // Pairs the first lantern to light with the leftmost place, and so on to the right. With
        // the order 1, 3, 0, 2, option 1 moves to the far left and option 2 to the far right. The
        // parent is moved, so the lantern keeps its place within it.
        foreach (var (index, place) in orders[^1].Zip(last.Select(option => option.Home).OrderBy(home => home.X)))
            stage.Ending.Before.Move(last[index].Object.Parent!, place, 0.8);
        stage.Ending.Before.Sound(Sounds.Hoot);
        // Continues the steps of the demonstration. Its lanterns are all children of demo, so one
        // fade removes them together behind the puff.
        Demonstrate(stage, demo).Show(poof.Owner).Sound(Sounds.Poof).Fade(demo, 0).Wait(0.8);

        foreach (var (round, order) in stage.Rounds.Zip(orders))
        {
            var again = round.Section("out of order", flow => flow.IncorrectAnswerFinished);
            again.Speech.Say(Patter.TryAgain + round.Lesson.Question);
            // Any lantern can be the one tapped too early, so all of them carry the time of this
            // section.
            round.Options.ForEach(option => option.Data.overrideQuestionTimeOnTimeline = again.Start);
            // The turns already present are dropped, because this round needs one tap per lantern
            // in a fixed order.
            round.Turns.Clear();
            foreach (var index in order)
                round.Correct.Before.Play(round.Options[index].Object, Motions.Hop).Wait(0.2);
            round.Correct.Speech.PicksOut(
                [.. order.Select(index => round.Options[index].Object)],
                round.Lesson.Explanation
            );
            Move[] taps = [.. order.Select(index => Move.Tap(round.Options[index].Object))];
            // Only the second turn has a wrong alternative, the last lantern. With four lanterns
            // that is never the one due then, and by that time one is already lit, so the mistake
            // shows that the sequence starts over.
            round.Turns.AddRange(
                taps.Select((tap, step) => new Turn(tap, step == 1 ? taps[^1] : null) { WrongStartsOver = true })
            );
        }
    }

    private static Steps Demonstrate(Stage stage, SceneObject demo)
    {
        var steps = stage.Intro.After.Say(Patter.WatchMe);
        // The numbers 1, 2, 3 hang in the middle, on the right and on the left. Tapping them in
        // this order shows that the number counts and not the place.
        foreach (var (number, x) in ((int, float)[])[(1, 0), (2, 2.6f), (3, -2.6f)])
        {
            var lantern = stage.Prop(Lantern(Hue.At(number)).With(number), new Vector2(x, Rope - 1.15f), parent: demo);
            // The light is a child of its lantern and hidden at first; the step after the tap
            // shows it, and then the number is spoken.
            var light = stage.Prop(Light, lantern.Position, parent: lantern, order: 1).Hidden();
            steps.Demonstrate(Move.Tap(lantern)).Show(light).Say(Patter.Count(number));
        }
        return steps;
    }

    private static Holder Lantern(Hue hue) =>
        new(
            $"{hue} paper lantern",
            170,
            200,
            Composed.Around(0, 4, 92, 76),
            s =>
            {
                // The gold parts come first, so the coloured body covers their middle. The box
                // runs from -76 to 82 and the body from -62 to 70, which leaves a gold rim of 14
                // above and 12 below.
                s.Line("M0-98V-66M0 74V94", new Ink(Palette.Gold), 6);
                s.Bold(Box(-30, -76, 60, 158, 6), new Ink(Palette.Gold), 3);
                s.Bold(Oval(0, 4, 80, 66), new Ink(hue.Color), 7);
                s.Flat(Oval(0, 4, 58, 54), new Ink(Palette.Paper));
            },
            Posture.Floats
        );
}
