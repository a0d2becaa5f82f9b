/*
 * Stages the waterfall: clouds carry the subjects, fish carry the options, and a Game_319
 * controller owns one hidden spray per fish of the first round. Before the intro the avatar sits
 * down and the fish leap. A solved round sends its fish into the water, where it fades as the
 * splash comes, and a swimmer with the same answer waits hidden for the ending. The ending brings
 * in the swimmers and then fires the sprays. The water level is shared by pool, sprays, dives and
 * swimmers, so they move together when it changes.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game319;

/// <summary>
/// By the waterfall, fish leap with numbers on their sides, and the one that comes next dives in with a splash.
/// </summary>
public sealed class Game319Scene() : ChallengeScene(319, Setting.Waterfall, new CountingOn(level: 3))
{
    private const float Water = -2.4f;
    private const double DiveTime = 0.5;

    private static readonly Sprite Spray = Drawn.Sprite(
        "spray of water",
        s =>
        {
            // Five drops fan out on a circle of radius 72, each turned by its own angle: 0 degrees
            // lands at (0, -72), and 44 degrees at about (50, -52).
            foreach (var degrees in (float[])[-44, -22, 0, 22, 44])
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
                s.Bold(Forms.Oval(72 * sin, -72 * cos, 7, 21).Turned(degrees), new Ink(Palette.Sky).Light(0.5f), 2);
            }
        }
    );

    /// <summary>
    /// Lasts 0.5 seconds, the same as SplashTime in Game_319, which hides the sprays after that
    /// time. Change both together, or the splash is cut short or lingers.
    /// </summary>
    private static readonly AnimationClip Splash = new AnimationClip("Splash", 0.5f).Scale("", (0, 0.2f), (0.5f, 1.4f));

    private static readonly Sprite Pool = Drawn.Sprite(
        "rock pool",
        s =>
        {
            s.Bold(Forms.Oval(0, 0, 450, 156), Paints.Stone, 5);
            s.Pool(0, -2, 416, 132, Paints.Water);
        }
    );

    protected override Line Story => new("The fish are jumping today!", "¡Hoy los peces están saltando!");

    protected override void Build(Stage stage)
    {
        var water = new SceneObject("Water");
        stage.Prop(Pool, new Vector2(0, Water), parent: water, order: -12);
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new(0, 2.7f), new(5, 2.8f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                OnHue = Holders.Fish,
                Size = new(2.7f, 2),
                Layout = Layout.Arc(-2.65f, rise: 0.7f, width: 9),
                Motion = Motions.Bounce,
            }
        );
        // The sprays take their x from the homes of the first round's fish and their y from the
        // water, and stay hidden until EndGameAnimation shows them.
        var game = stage.Controller(
            new Game_319
            {
                avatar = stage.Cast.AvatarFront,
                splash =
                [
                    .. stage
                        .Rounds[0]
                        .Options.Select(fish =>
                            stage
                                .Prop(Spray, fish.Home with { Y = Water }, parent: water)
                                .Animated(null, Splash)
                                .Hidden()
                        ),
                ],
            }
        );
        stage.Intro.Before.Signal(game.run_animation).Sound(Sounds.Splash);
        // Each fish leaps a little slower than the one before, at 0.7, 0.8 and 0.9 seconds a leap,
        // so they drift out of step.
        foreach (var (index, fish) in stage.Rounds[0].Options.Index())
            stage.Intro.Before.Signal(() => Leap(fish, 0.7 + 0.1 * index, times: 3), "leap");
        foreach (var round in stage.Rounds)
        {
            // Swimmers alternate between two depths, -2.0 for even rounds and -3.0 for odd ones,
            // so that neighbours in the row don't crowd each other.
            var place = new Vector2(stage.InRow(round, step: 1.9f), Water + (round.Index % 2 == 0 ? 0.4f : -0.6f));
            var swimmer = stage.Prop(round.Answer, place, size: 2, water).Animated(Motions.Bob).Hidden();
            stage.Ending.Before.Enters(swimmer);
            var entry = round.Right.Home with { Y = Water };
            // The fade lasts as long as the dive, 0.5 seconds, and the first wait keeps the splash
            // back until the fish reaches the water. The last wait gives the splash time to be
            // seen before play goes on.
            round
                .Solved.After.Move(round.Right.Object, entry, DiveTime, hop: 1)
                .Signal(game.FadeCorrectOption)
                .Wait(DiveTime)
                .Effect(Fx.Splash, entry, 2)
                .Sound(Sounds.Splash)
                .Wait(DiveTime);
        }
        stage.Ending.Before.Signal(game.EndGameAnimation).Sound(Sounds.Splash);
    }

    private static void Leap(StagedOption fish, double seconds, int times)
    {
        // The arc ends at the fish's own home, so it goes up and comes down in place. Each landing
        // starts the next leap with one fewer to go: 3, 2, 1, then it stops. The test comes after
        // the leap, so even a count of 0 leaps once.
        Fx.Splash.PlayAt(fish.Home - Vector2.UnitY);
        fish.Object.ArcTo(fish.Home, height: 2, seconds)
            .Ease(Ease.Linear)
            .Then(() =>
            {
                if (times > 1)
                    Leap(fish, seconds, times - 1);
            });
    }
}
