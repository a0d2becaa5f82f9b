/*
 * Builds the counting game over the moon: one asteroid per round, three numerals in its craters,
 * and a beam from the telescope for the hit. Build sets the trigger areas and the lane first, then
 * has Launch make each round's asteroid, and hands the controller arrays in round order, which it
 * reads by challenge number less one. Launch also registers the options with their round. Tapping
 * opens only once the numerals have come into view, so flight, areas and colliders depend on each
 * other.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Asteroids;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Sets.Asteroids.AsteroidFlight;

namespace Tembra.Games.Challenge.Game467;

/// <summary>
/// Over the moon, the child spots a numeral on a passing asteroid, and a beam turns it into so many stars.
/// </summary>
public sealed class Game467Scene()
    : ChallengeScene(467, Setting.Moon.Without("dish", "planet", "crystals"), new NumeralNames(level: 3))
{
    /// <summary>The size of a lane's units on the stage.</summary>
    private const float Pace = 0.44f;
    /// <summary>
    /// Height of the lane above the middle of the stage. A lost asteroid also returns to this
    /// height, since the controller moves it to its parent's position.
    /// </summary>
    private const float Height = 1.7f;
    private const float NumeralSize = 1.6f;
    private const int PerRow = 4;

    private static readonly Vector2 Telescope = new(-3.9f, -3.7f);
    /// <summary>
    /// In the asteroid's own units, one place per option. Their number also decides how many
    /// choices Launch takes, so a fourth crater would ask each round for a fourth choice.
    /// </summary>
    private static readonly Vector2[] Craters = [new(-2.2f, -0.45f), new(0, 0.5f), new(2.2f, -0.4f)];
    private static readonly Sprite Crater = Drawn.Sprite("crater", s => s.Bold(Disc(0, 0, 76), 0xFFF6E2, 6));
    public override Sprite Icon => Asteroid(Hue.Orange);

    protected override Line Story => new("Here come the number asteroids!", "¡Ahí vienen los asteroides con números!");

    protected override int RoundCount => 8;

    protected override void Build(Stage stage)
    {
        stage.HowToPlay = Patter.TapIt;
        stage.Keyboard = new StageKeyboard(new() { SkipsPassingOptions = true });
        stage.Standing(Pictures.Telescope, Telescope, size: 2.2f).Picture().FlipX = true;
        // The asteroid flies leftwards, so it enters this area at x = 6 and leaves it at -4.3. The
        // gap from there to -8 lets it fly off before the exit area begins.
        Area(stage, Interactive, left: -4.3f, right: 6);
        Area(stage, ExitArea, left: -12, right: -8);
        var lane = new SceneObject("Lane", stage.Play) { Position = new(0, Height), Scale = new Vector2(Pace) };
        var game = stage.Controller(
            new Game_467ChallengeController
            {
                opportunityAsteroid = stage.Each(round => Launch(stage, round, lane)),
                CorrectAnsSprite = stage.Each(round =>
                    Groups.Of(Controls.GoldStar, (int)round.Lesson.Right[0].Value).Fitted(1.35f, 1.35f)
                ),
                TrailObject = SeekingTrail.Beam(stage, Telescope + new Vector2(0.6f, 1.9f)),
                TrailSound = Sounds.Magic,
                BurstSound = Sounds.Pop,
                PlimboMouthSprite = stage.Cast.Host.Mouth,
            }
        );
        stage.Intro.After.Signal(game.AssigningMouthSprite);
        // Eight rounds in chunks of four make two rows, at heights 2.6 and 0.7.
        foreach (var (row, numbers) in stage.Rounds.Chunk(PerRow).Index())
            stage.Exhibits(numbers.Select(Found), new Vector2(1.2f, 2.6f - 1.9f * row), step: 2.5f);
        foreach (var (round, asteroid) in stage.Rounds.Zip(game.opportunityAsteroid))
            round.Correct.After.Fade(asteroid, 0, seconds: 1);
    }

    private static Sprite Asteroid(Hue hue) =>
        Drawn.Sprite(
            $"{hue} asteroid",
            s =>
            {
                // Dusty brown tinted with the round's hue, so the asteroids differ in colour but
                // still look like stone.
                Ink dust = 0xA08A7E;
                var rock = dust.Mix(new Ink(hue.Color), 0.25f);
                var boulder = Curve(
                    "M-314 8Q-318-92-216-122Q-168-186-60-178Q50-208 142-160Q216-152 262-102Q318-74 312 8Q310 102 214 138Q150 190 40 176Q-70 200-164 150Q-290 132-314 8Z"
                );
                s.Bold(boulder, rock, 20);
                // Clips the highlight and the pits to the boulder's outline.
                using var within = s.Within(boulder);
                s.Flat(Oval(-196, -84, 74, 22).Turned(-28), rock.Light(0.3f));
                foreach (
                    var (x, y, size) in ((float, float, float)[])[(0, 110, 1), (-130, -96, 0.7f), (156, -98, 0.6f)]
                )
                    using (s.At(x, y, size))
                    {
                        // The darker oval lies 3 off the centre of the lighter one, which leaves a
                        // rim 9 wide on one side (30 - 21) and 3 on the other (24 - 21).
                        s.Flat(Oval(0, 3, 44, 27), rock.Light(0.3f));
                        s.Flat(Oval(0, 0, 37, 21), rock.Dark(0.28f));
                    }
            }
        );

    /// <summary>A small asteroid with the number that was spotted in this round.</summary>
    private static Sprite Found(StagedRound round)
    {
        var crater = new Holder(Crater, Composed.Around(0, 0, 100, 100)).With(round.Right.Choice.Picture);
        // The hue comes from the round number, as in Launch, so the exhibit matches the asteroid
        // that flew by.
        return new Holder(Asteroid(Hue.At(round.Number)), Composed.Around(0, 0, 260, 260)).With(crater);
    }

    private static SceneObject Launch(Stage stage, StagedRound round, SceneObject lane)
    {
        var asteroid = stage.Prop(Asteroid(Hue.At(round.Number)), lane.Position, parent: lane, order: -3).Hidden();
        // Dividing by Pace cancels the lane's scale: 0.88 / 0.44 = 2 in the lane, which is 0.88 on
        // the stage. Changing Pace alters the flight but not the asteroid's size.
        asteroid.Scale = new Vector2(0.88f / Pace);
        // A small box at the centre, so that the areas react to the middle of the asteroid and not
        // to its edge.
        asteroid.Add(new BoxCollider { Size = new(0.2f), TakesPointer = false });
        asteroid.Add(
            new Game_467OptionHandler
            {
                speed = 0.8f,
                arrivalSpeed = 12,
                slowsAt = 4.5f,
            }
        );
        var wiggle = new AnimationSet().OnTrigger(AsteroidController.WiggleTrigger, Motions.Wobble);
        foreach (var (choice, crater) in round.Mixed(Craters.Length).Zip(Craters))
        {
            // Mount, socket and numeral are nested because each has its own job: a wrong answer
            // wiggles the mount, and a hit enlarges the socket. The controller climbs two parents
            // from the numeral to find the animator, so this depth must stay.
            var mount = new SceneObject("Mount", asteroid) { LocalPosition = crater };
            mount.Add(new Animator { States = wiggle });
            var socket = new SceneObject("Socket", mount);
            var numeral = stage.Prop(choice.Picture, socket.Position, NumeralSize, socket);
            // The controller looks the crater up by this name, beside a wrong numeral, to shrink
            // both away.
            stage.Prop(Crater, socket.Position, parent: socket).Name = Game_467ChallengeController.Crater;
            stage
                .Prop(Lights.Halo(100), socket.Position, parent: numeral, order: -1)
                .AsHighlight()
                .Add(new FadesWith { Leader = numeral.Picture() });
            // Stays hidden under the numeral until the controller finds it by name and switches it
            // on at the end of a hit.
            var burst = Fx.StarBurst.CreateHidden(numeral);
            (burst.Owner.Name, burst.Order) = (AsteroidController.Burst, -1);
            // Takes no pointer yet; setting canClickAsteroids on the option turns this same
            // collider on.
            numeral.Add(new BoxCollider { Size = new(1.8f), TakesPointer = false });
            round.Offer(
                numeral.AsOption(new Game_467InteractionManager()),
                choice,
                round.Lesson.Right.Contains(choice)
            );
        }
        // The numerals sit side by side and come into view one after another, so the turn waits
        // until all of them can be tapped.
        round.TapsItsAnswer(turn =>
            turn with
            {
                When = () =>
                    StaticGameValues.CanClickGameOptions
                    && round.Options.All(option =>
                        option.Object.Require<Game_467InteractionManager>().canClickAsteroids
                    ),
            }
        );
        return asteroid;
    }
}
