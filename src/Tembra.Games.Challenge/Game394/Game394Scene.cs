/*
 * Builds the rounds of a guessing game about floating and sinking, and plays out each right answer
 * in a tank. Adapted changes the find-them-all round and those after it, and Build sets up the
 * controller, the option cards and the tank. It then adds to each solved round a toss for every
 * right option, which drops into the water and comes to rest at the surface or the bottom.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game394.Game394_ChallengeController;

namespace Tembra.Games.Challenge.Game394;

/// <summary>In the workshop, the child tells what will float or sink, and each guess is tried out in a tank.</summary>
public sealed class Game394Scene() : ChallengeScene(394, Setting.LunarWorkshop, new SinkOrFloat(level: 1))
{
    private const float Surface = 2.45f;
    private const float Bottom = 0.85f;

    /// <summary>
    /// A right answer that is not listed here is shown floating, so a new one that sinks must be
    /// added, along with a place in the sunk queue.
    /// </summary>
    private static readonly Thing[] Sinkers = [Pictures.Anchor, Pictures.Key];
    /// <summary>
    /// These are turned by -40 once they are in the tank.
    /// </summary>
    private static readonly Thing[] Flat = [Pictures.Leaf, Pictures.Feather];

    /// <summary>Glass and water, to be drawn over what is in them.</summary>
    private static readonly Sprite Tank = Drawn.Sprite(
        "water tank",
        s =>
        {
            // Intersecting the water with the glass keeps it inside the rounded corners.
            var glass = Box(-330, -270, 660, 250, 18);
            s.Flat(glass & Box(-330, -184, 660, 184), Paints.Water.Alpha(0.3f));
            s.Line("M-326-184H326", Ink.White, 5);
            s.Edge(glass, 0xE8F7FF, 9);
            s.Bold(Box(280, -10, 26, 116, 6).Paired, Paints.Steel, 4);
            s.Bold(Box(-346, -24, 692, 28, 10), Paints.Cobalt, 5);
        }
    );

    private static readonly Sprite BackPane = Drawn.Sprite(
        "back of the tank",
        s => s.Flat(Box(-330, -270, 660, 250, 18), 0xF2FAFF)
    );

    public override Sprite Icon => Pictures.Anchor;

    protected override Line Story => new("I have filled my tank with water!", "¡Llené mi tanque de agua!");

    /// <summary>
    /// The question speaks of five things, so Right must hold exactly five. Earlier rounds pass
    /// through unchanged.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge switch
        {
            FindThemAllChallenge => round with
            {
                Question = new("Five of these will float. Find them all.", "Cinco de estas cosas flotan. Búscalas."),
                Explanation = new("They all float.", "Todas flotan."),
                Right = Choices.Of([Pictures.Apple, Pictures.Leaf, Pictures.Boat, Pictures.Feather, Pictures.Duck]),
            },
            // The usual ones float in the tank by now.
            > FindThemAllChallenge => round with { Wrong = Choices.Of([Pictures.Orange, Pictures.Canoe]) },
            _ => round,
        };

    protected override void Build(Stage stage)
    {
        var smoke = Fx.Poof.At(new Vector2(0, -2.3f));
        (smoke.Area, smoke.Burst) = (new Vector2(8, 1.2f), 40);
        // Behind what comes out of it.
        (smoke.SortingLayer, smoke.Order) = (SortingLayer.Default, -1);
        stage.Controller(
            new Game394_ChallengeController
            {
                smokePuff = smoke,
                objectsPop = Sounds.Pop,
                opp5CorrectSound = Sounds.Ding,
                plimbo = stage.Cast.Host.Owner,
            }
        );
        // The two option sets have opposite conditions, so a round gets either the large cards in
        // a row or the eight small ones in a grid.
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.4f),
                Layout = Layout.Ground(-3.7f),
                In = round => round.Number != FindThemAllChallenge,
            }
        );
        stage.Options(
            new()
            {
                Count = 8,
                OnHue = Holders.Block,
                Size = new(1.42f),
                Layout = Layout.Grid(4, Bounds.Around(new(0, -2.6f), new(8.6f, 3.1f))),
                In = round => round.Number == FindThemAllChallenge,
            }
        );
        // The pane is at order 4, the tossed things at 5 and the tank at 6, so things appear
        // inside, seen through the water.
        stage.Prop(BackPane, Vector2.UnitY * 0.1f, order: 4);
        stage.Prop(Tank, Vector2.UnitY * 0.1f, order: 6);

        // Each thing has a place of its own along the surface or the bottom.
        var (afloat, sunk) = (
            new Queue<float>([0, -3.3f, 3.3f, -2.2f, 2.2f, -1.1f, 1.1f]),
            new Queue<float>([-1.6f, 1.6f])
        );
        foreach (var round in stage.Rounds)
        {
            // The trials are added before the solved section's own content.
            var trial = round.Solved.Before;
            foreach (var option in round.Options.Where(option => option.IsRight))
            {
                // Places are used up across all rounds, so no two things share one. Dequeue throws
                // on an empty queue: there is room for seven floating and two sinking things, and
                // more right answers need more places.
                var place = Sinkers.Contains(option.Choice.Value)
                    ? new Vector2(sunk.Dequeue(), Bottom)
                    : new Vector2(
                        afloat.Dequeue(),
                        Surface + (option.Choice.Value.Equals(Pictures.Boat) ? 0.15f : 0.04f)
                    );
                // Everything first lands at 2.6, just above the surface, and splashes there. An
                // anchor then sinks to 0.85, an apple settles at 2.49, and the boat stays at 2.6.
                var thing = stage.Toss(trial, option, place with { Y = Surface + 0.15f }, size: 1, order: 5);
                trial.Wait(Tossing.Time).Sound(Sounds.Splash).Effect(Fx.Splash, thing).Move(thing, place, 1.2);
                if (Flat.Contains(option.Choice.Value))
                    thing.Rotation = -40;
                // Only floating things rest above Surface, so the sunken ones lie still.
                if (place.Y > Surface)
                    thing.Animated(Motions.Bob);
            }
        }
    }
}
