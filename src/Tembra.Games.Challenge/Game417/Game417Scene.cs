/*
 * Stages three rounds with one robot each, where food is tapped, and then rounds with all three,
 * where food is dragged to the robot that needs it. The order of RobotKind.All ties everything
 * together: it sets the robots' places in line, the round each has alone, and the metres. A lone
 * robot's metre gains a light for each thing eaten, and the controller puts the lights out again
 * when the round is answered. The dragged rounds get their food from Meals and their right robot
 * from RobotKind.For, so these two have to agree.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game417.Game_417_ChallengeController;

namespace Tembra.Games.Challenge.Game417;

/// <summary>
/// On the space station, three robots run on sound, heat and light, and the child feeds each what it needs.
/// </summary>
public sealed class Game417Scene()
    : ChallengeScene(417, Setting.SpaceStation.Without("earth", "planet"), new SoundHeatAndLight(level: 1))
{
    private static readonly Vector2 Alone = new(-0.7f, -2.5f);
    private static readonly Vector2 MetreFeet = new(1.7f, -3);

    /// <summary>
    /// By round with all three robots: their food in the order of the options, and then what none of them wants.
    /// </summary>
    private static readonly Thing[][] Meals =
    [
        [Pictures.Flashlight, Kitchen.Steaming(Pictures.Soup), Pictures.Maracas, Pictures.Book],
        [Kitchen.Steaming(Pictures.Teapot), Pictures.Violin, Pictures.TrafficLight, Pictures.Banana],
    ];

    private static readonly Sprite Metre = Drawn.Sprite(
        "robot's metre",
        s =>
        {
            s.Shadow(0, 0, 50);
            s.Bold(Box(-18, -276, 36, 24, 6) + Box(-42, -260, 84, 260, 16), Paints.Steel, 5);
            s.Flat(Box(-32, -248, 64, 236, 10), Ink.Dusk);
        }
    );

    private static readonly Sprite SegmentPicture = Drawn.Sprite(
        "metre segment",
        s => s.Solid(Box(-26, -25, 52, 50, 8), 0x5BE36B)
    );

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Line Story => new("My robots have run out of energy!", "¡Mis robots se quedaron sin energía!");

    /// <summary>
    /// Challenges 4 and 5 use meals 0 and 1. The last thing of a meal is the wrong choice and those
    /// before it are right ones, so a further challenge would need a further meal.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge < FirstWithAllRobots
            ? round
            : round with
            {
                Question = new(
                    "Sound, heat or light? Drag one thing to each robot.",
                    "¿Sonido, calor o luz? Arrastra una cosa a cada robot."
                ),
                Hint = new(
                    "Look at the sign on each robot's head.",
                    "Mira la señal que tiene cada robot en la cabeza."
                ),
                Reminder = new("That robot needs something else.", "Ese robot necesita otra cosa."),
                Explanation =
                    challenge == FirstWithAllRobots
                        ? new("Now each robot has one green light!", "¡Ahora cada robot tiene una luz verde!")
                        : new("All three robots are full of energy!", "¡Los tres robots están llenos de energía!"),
                Right = Choices.Of(Meals[challenge - FirstWithAllRobots][..^1]),
                Wrong = Choices.Of(Meals[challenge - FirstWithAllRobots][^1..]),
            };

    protected override void Build(Stage stage)
    {
        HungryRobot[] robots = [.. RobotKind.All.Select(kind => new HungryRobot(stage, kind))];
        // The names hold only while RobotKind.All lists sound, heat and light in this order.
        var (sound, heat, light) = (robots[0], robots[1], robots[2]);
        // Zip stops at the shorter list, so only the rounds with a lone robot get a metre.
        SceneObject[] metres = [.. stage.Rounds.Zip(RobotKind.All, (round, kind) => MakeMetre(stage, round, kind))];
        // Gathers the lights of one level across the metres, so that the controller can put out a
        // whole level at once.
        SceneObject[] Lights(int level) => [.. metres.Select(metre => metre.Part(Segment(level)))];
        // The sound robot is added a second time at the end of the sparkles. Entries 0 to 2 then
        // match the first three challenges, while entries 1 to 3 still cover the three robots for
        // the ending.
        var game = stage.Controller(
            new Game_417_ChallengeController
            {
                greenMetre4 = Lights(4),
                greenMetre3 = Lights(3),
                greenMetre2 = Lights(2),
                greenMetre1 = Lights(1),
                soundPlatPar = sound.Platform,
                heatPlatPar = heat.Platform,
                lightPlatPar = light.Platform,
                robotParent = metres,
                sparkle = [.. robots.Append(sound).Select(robot => Fx.Sparkle.Create(robot.Mouth))],
                robotSound = sound.Animator,
                robotHeat = heat.Animator,
                robotLight = light.Animator,
                eatingSound = Sounds.Munch,
            }
        );
        stage.Intro.End = game.IntroFinished;
        stage.RevealOptions = game.FadeInAllOptions;
        // These six options, in two columns of three, serve only the rounds before
        // FirstWithAllRobots; SetOutMeal makes the food for the others.
        stage.Options(
            new()
            {
                Count = 6,
                On = Holders.Bubble,
                Size = new(2),
                Layout = Layout.At([
                    .. from y in (float[])[2.6f, 0.1f, -2.4f] from x in (float[])[-3.9f, 3.9f] select new Vector2(x, y),
                ]),
                Motion = Motions.Bob,
                Input = () => new Game_417_InteractionMnager(),
                In = round => round.Number < FirstWithAllRobots,
            }
        );

        void Fill(bool areFull) => Array.ForEach(robots, robot => robot.IsFull = areFull);
        // Once they have all been fed, they only want more.
        foreach (var round in stage.Rounds.Take(robots.Length))
        {
            // Set back before each of these rounds, because solving the one before made all the
            // robots look full.
            round.Prepare(() => Fill(false));
            round.Solved.Story.Signal(() => Fill(true), "smile");
        }

        foreach (var (place, robot) in robots.Index())
            robot.Platform.Position = InLine(place);
        foreach (var (round, robot) in stage.Rounds.Zip(robots))
        {
            // The other robots leave and this one comes forward enlarged; SetOutMeal later brings
            // them back to the line at size 1.
            round.Prepare(() =>
            {
                foreach (var other in robots.Where(other => other != robot))
                    other.RollAway();
                robot.RollTo(Alone, size: 1.25f);
            });
            // Every option gets the same mouth as its target, which is why the controller can read
            // the mouth from the first option alone.
            foreach (var option in round.Options)
                option.Record.targetObjData = [new() { targetObject = robot.Mouth }];
            // Putting out four levels at 0.1 seconds each takes 0.4 seconds, so the metre is dark
            // before the wait of 0.5 ends and the robot celebrates.
            round
                .Correct.After.Sound(Sounds.SlideDown)
                .Signal(game.DeactivateMetre)
                .Wait(0.5)
                .Sound(Sounds.Robot)
                .Trigger(robot.Zone, RobotKind.All[round.Index].Celebrates)
                .Wait(1);
            // When the round is skipped, the robot eats what is left, and the wait gives the food
            // time to fly and vanish.
            round.Skip.After.Signal(game.EatTheRest).Wait(0.8);
        }
        foreach (var round in stage.Rounds.Skip(robots.Length))
            SetOutMeal(stage, round, robots);
        // At last, before each robot lies what gives it energy.
        foreach (var (place, round) in stage.Rounds.Take(robots.Length).Index())
        foreach (var (row, things) in round.Lesson.Right.Chunk(2).Index())
            stage.Reunites(
                things.Select(thing => thing.Picture),
                level: -2.6f - 1.3f * row,
                step: 1.3f,
                size: 1.05f,
                middle: 3.3f * (place - 1)
            );
        stage
            .Ending.Before.Hide(stage.Rounds[^1].Group)
            .Signal(() => Fill(true), "smile")
            .Signal(game.PlayEndGameSparkle)
            .Signal(game.PlayCelebrationAnimation);
    }

    private static Vector2 InLine(int place) => new(3.3f * (place - 1), -0.75f);

    private static SceneObject MakeMetre(Stage stage, StagedRound round, RobotKind kind)
    {
        // As a child of the round's group, the metre belongs to that round alone.
        var metre = new SceneObject("Metre", round.Group);
        stage.Prop(Metre, MetreFeet, parent: metre, order: -4);
        stage.Prop(kind.Sign, MetreFeet + Vector2.UnitY * 3.8f, size: 0.7f, metre, order: -3);
        // The segments start hidden and are later found by the names given here. Their heights
        // above the feet are 0.55, 1.265, 1.98 and 2.695.
        for (var level = 1; level <= Segments; level++)
            stage
                .Prop(
                    SegmentPicture,
                    MetreFeet + Vector2.UnitY * (0.55f + 0.715f * (level - 1)),
                    parent: metre,
                    order: -3
                )
                .Named(Segment(level))
                .Hidden();
        return metre;
    }

    private static void SetOutMeal(Stage stage, StagedRound round, HungryRobot[] robots)
    {
        round.Prepare(() =>
        {
            foreach (var (place, robot) in robots.Index())
                robot.RollTo(InLine(place), size: 1);
        });
        // Has no words of its own; it answers a wrong drop of food that some robot does want,
        // while food that none wants brings its own feedback.
        var refused = round.Correction(Line.Empty);
        // Gives the place of each food by its index, not from left to right. In the first of these
        // rounds the flashlight starts at -3.6, below the sound robot, and the soup at 3.6.
        float[] places = round.Number == FirstWithAllRobots ? [-3.6f, 3.6f, 1.2f, -1.2f] : [-3.6f, 1.2f, -1.2f, 3.6f];
        foreach (var (index, choice) in round.Lesson.Right.Concat(round.Lesson.Wrong).Index())
        {
            var food = stage
                .Prop(Holders.Bubble.With(choice.Picture), new Vector2(places[index], -2.75f), size: 1.9f, round.Group)
                .Unseen();
            var option = round.OfferDragged(
                food,
                choice,
                new Game_417_InteractionMnager { optionType = GameCategory.DragDrop }
            );
            // For food that no robot wants, the kind is null, so the search gives -1 and
            // ElementAtOrDefault turns that into no eater.
            var seat = Array.IndexOf(RobotKind.All, RobotKind.For(round.Number, index));
            var eater = robots.ElementAtOrDefault(seat);
            // Every robot can be dropped on, but only the eater's zone counts as right; without an
            // eater none does.
            option.DropsOn(
                robots.Select(robot => robot.Zone),
                eater?.Zone,
                eater?.Mouth,
                eater is null ? option.Feedback : refused
            );
            // Marks the food as not yet eaten. The controller clears this when the food is
            // swallowed and looks for it when it serves what is left.
            option.Data.shouldStayVisible = true;
            // Pairs the right drag with a wrong one to the next robot in line; the remainder leads
            // from seat 2 back to seat 0.
            if (eater is not null)
                round.Turns.Add(
                    new Turn(Move.Drag(food, eater.Zone), Move.Drag(food, robots[(seat + 1) % robots.Length].Zone))
                );
        }
    }
}
