/*
 * Sets up the moon stage: three saucers to choose from, star groups to add, asteroids as options
 * and an equation above them. Build makes the saucers before the pilots, then the pictures for
 * each round, and hands them all to the controller in arrays ordered by alien, round or option.
 * Direct then ties the controller's methods to the script. The script stops twice for a tap on a
 * saucer, once after the intro and once before the ending, and goes on when the controller resumes
 * the timeline.
 */
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Challenge.Game600;

/// <summary>
/// Over the moon, the child adds up stars, and an alien of their choice clears the asteroids from its way home.
/// </summary>
public sealed class Game600Scene() : ChallengeScene(600, Setting.Moon, new AddingToTwenty(level: 4, Pictures.Star))
{
    /// <summary>
    /// Shared by the equation and its answer, which must lie exactly on top of each other for the
    /// answer to fade in over the question.
    /// </summary>
    private static readonly Vector2 Board = new(0, 3.3f);
    private static readonly Vector2[] InTheWay = [new(-3.5f, 2.75f), new(-0.2f, 3.6f), new(3.2f, 2.8f)];

    /// <summary>Once an asteroid has burst, its number is seen in the sum alone.</summary>
    private static readonly Sprite Burst = Composed.Drawn("burst asteroid", 2, 2, _ => { });

    public override Sprite Icon => Pictures.Alien;
    /// <summary>
    /// Comes from the controller's constant. The equations and answers are made one per round, and
    /// the controller looks them up by challenge number.
    /// </summary>
    protected override int RoundCount => Game_600_ChallengeController.Challenges;
    protected override Line Story =>
        new(
            "Asteroids are blocking the aliens' way home!",
            "¡Los extraterrestres quieren volver a casa! Hay asteroides en el camino."
        );

    protected override void Build(Stage stage)
    {
        // The arrays below are indexed by (int)alien, so the enum's values must stay 0, 1, 2
        // without gaps.
        var aliens = Enum.GetValues<Aliens>();
        var saucers = Array.ConvertAll(aliens, alien => Saucers.Saucer(stage, alien));
        // The first saucer doubles as the ship for whichever alien is chosen, so all three pilots
        // are placed in it.
        var ship = saucers[0].Owner;
        var pilots = Array.ConvertAll(aliens, alien => Saucers.Pilot(stage, alien, ship));
        // Hides the second and third pilots in the ship, leaving the first in view until a choice
        // is made. Each also gets a second figure in its own saucer, which would otherwise look
        // empty.
        foreach (var alien in aliens[1..])
        {
            pilots[(int)alien].Hidden();
            Saucers.Pilot(stage, alien, saucers[(int)alien].Owner);
        }
        stage.Options(
            new()
            {
                Count = 4,
                On = Saucers.Asteroid,
                Size = new(2.1f),
                Layout = Layout.Arc(-2.35f, rise: -0.35f),
                Children = [OptionPart.Holder],
                Motion = Motions.Bob,
            }
        );
        foreach (var round in stage.Rounds)
            round.Right.ExplainedAs = Burst;
        // The boards of all rounds come back in one flat array, so boards[0] is the left board of
        // the first round.
        var boards = ShowStars(stage);
        // Kept in a variable because its first entry also serves as the starting picture of both
        // renderers. The controller puts in the right one as each challenge starts.
        var equations = stage.Each(round => Equation(round, "?"));
        var game = stage.Controller(
            new Game_600_ChallengeController
            {
                ufoAnimations = saucers,
                aliens = pilots,
                equations = equations,
                equation = stage.Prop(equations[0], Board).HeldUp(stage, boards[0]).Unseen().Picture(),
                answers = stage.Each(round => Equation(round, $"{round.Right.Choice.Value}")),
                answer = stage.Prop(equations[0], Board, order: 1).Unseen().Picture(),
                rainbowPoof = [.. stage.Rounds[0].Options.Select(option => RainbowPoof.Over(stage, option))],
                trailObject = SeekingTrail.Star(stage, Saucers.Middle, lifetime: 1.5f),
                trailHitClip = Sounds.Whoosh,
                keyboardAccessiblitiyOverride_ = new(),
            }
        );
        stage.Keyboard = game.keyboardAccessiblitiyOverride_;
        // Must follow the creation of the controller, whose methods the script signals.
        Direct(stage, game);
        foreach (var alien in aliens)
            Saucers.FliesHome(stage, alien);
        stage.PutsUpSigns("+", stage.Each(NumbersOf), level: -3.7f);
        // The same flag marks both waits, so each turn has its own place: the last saucer is
        // tapped in the intro, the ship in the ending.
        stage.Key.Intro.Add(new Turn(Move.Tap(saucers[^1].Owner)) { When = () => game.AwaitsSaucer });
        stage.Key.Ending.Add(new Turn(Move.Tap(ship)) { When = () => game.AwaitsSaucer });
    }

    /// <summary>
    /// Lists the counts and then their sum, so groups of 9 and 4 give 9, 4, 13. The right choice's
    /// value must be a boxed int.
    /// </summary>
    private static int[] NumbersOf(StagedRound round) =>
        [.. round.Lesson.Quantities.Select(group => group.Count), (int)round.Right.Choice.Value];

    private static void Direct(Stage stage, Game_600_ChallengeController game)
    {
        // A common parent lets a single fade clear all the asteroids in the way.
        var belt = new SceneObject("Asteroids in the way", stage.Play);
        foreach (var place in InTheWay)
            stage.Prop(Saucers.Asteroid, place, size: 1.9f, belt).Animated(Motions.Bob);
        // HandleAlienSelect pauses the timeline, so the sound and the fade wait until an alien is
        // chosen or the controller picks one itself. The last wait is 1.2 + 0.4 = 1.6 seconds,
        // long enough for the chosen saucer to reach the middle.
        stage
            .Intro.After.Say(new("Tap the alien that you want to help.", "Toca al extraterrestre que quieras ayudar."))
            .Signal(game.HandleAlienSelect)
            .Wait(0.1)
            .Sound(Sounds.SlideUp)
            .Fade(belt, 0)
            .Wait(Saucers.FlightTime + 0.4);
        // Asteroids are opened for taps once the question has been asked.
        stage.Every(round => round.Question.After).Signal(game.AcceptOptionInput);
        stage.Every(round => round.Correct.Before).Wait(0.5).Signal(game.DisplayAnswer).Sound(Sounds.Poof);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutEquation);
        var encore = stage.InvitesAfterwards(
            new("Tap the ship to send it home.", "Toca la nave para mandarla a casa.")
        );
        // The end of the intro turned off the saucers' colliders, so the ship's must be on again
        // before a tap on it is awaited. HandleExitSpaceship then pauses the timeline, and the
        // closing wait of 1.8 seconds covers the 1.2 seconds of flight.
        encore
            .After.Signal(game.EnableSpaceShipCollider)
            .Signal(game.HandleExitSpaceship)
            .Wait(0.1)
            .Sound(Sounds.Rocket)
            .Wait(Saucers.FlightTime + 0.6);
        encore.Then(stage.Ending);
    }

    /// <summary>The two groups lie to either side of the ship, on boards that carry the equation too.</summary>
    private static SceneObject[] ShowStars(Stage stage)
    {
        stage.OwnSubjects();
        // SelectMany flattens the rounds, so with two groups each, round r has its boards at 2r
        // and 2r + 1. Side 0 lands at (-3.5, 0.8) and side 1 at (3.5, 0.8). The round's group is
        // the parent, which ties the stars to their round.
        return
        [
            .. stage.Rounds.SelectMany(round =>
                Mounting
                    .All(round.Lesson.Shown, _ => Cards.Blank(Hue.Purple, 256, 220))
                    .Select(
                        (group, side) =>
                            stage
                                .Prop(
                                    group.Whole,
                                    Saucers.Middle + new Vector2(side == 0 ? -3.5f : 3.5f, 0.1f),
                                    parent: round.Group
                                )
                                .HeldUp(stage)
                    )
            ),
        ];
    }

    /// <summary>
    /// Called with "?" for the question and with the number for the answer, so both share one
    /// layout: "8 + 5 = ?" and "8 + 5 = 13". It reads the first two quantities, so a round needs at
    /// least two.
    /// </summary>
    private Sprite Equation(StagedRound round, string sum) =>
        Mounting.Compose(
            // Its posts are hidden by those of the stars.
            Setting.Furniture.Board(590, 116),
            Lettering
                .Of($"{round.Lesson.Quantities[0].Count} + {round.Lesson.Quantities[1].Count} = {sum}")
                .Fitted(4.6f, 1.1f),
            1,
            Vector2.Zero
        );
}
