/*
 * Builds a game in which things float in a window, the child taps how many there are, and a rocket
 * takes them. Supplies makes one group of things per round, in round order, because the controller
 * finds the current group by challenge number. At the start of a challenge the controller shrinks
 * the options to nothing and locks the things, so the steps that Build hangs on each round's
 * timeline must undo both.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SpaceStations;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game605;

/// <summary>
/// On the space station, the child counts what floats past the window, and it is packed into a rocket.
/// </summary>
public sealed class Game605Scene() : ChallengeScene(605, Portholes.Station, new CountingSupplies(level: 3))
{
    private const int PerRow = 5;
    private const double PackingTime = 0.7;
    private static readonly Vector2 Middle = new(0, 1.55f);

    private static readonly Sprite Window = Drawn.Sprite(
        "cargo window",
        s =>
        {
            s.Bold(Box(-312, -186, 624, 372, 50), Paints.Steel, 6);
            s.Fade(Box(-296, -170, 592, 340, 38), 0x27356B, 0x4B3F9E);
        }
    );

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("Look at everything that goes into the rocket!", "¡Mira todo lo que va en el cohete!");

    /// <summary>The last number is one that has not been counted yet.</summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount || round.Quantities[0].Count == 11;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The things to count look this up in the world to register their sparkles, and the
        // controller to destroy them when a challenge ends; without it, both steps are skipped.
        stage.Play.Add(new Game_605_SparkleManager());
        stage.Prop(Window, Middle, order: -12).HeldUp(stage);
        var rocket = stage.FloatsOutside(Spacecraft.SmallRocket.WithPivot(0.5f, 0.5f));
        var game = stage.Controller(
            new Game_605_ChallengeController { countingObjects = stage.Each(round => Supplies(stage, round)) }
        );
        stage.Options(
            new()
            {
                OnHue = FrameProps.Monitor,
                Size = new(2.7f, 2.4f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.Keyboard = new Game_605_KeyboardAccessibility();
        // This shows the options without a fade, but their parents keep a scale of zero until the
        // signal below gives each its size.
        stage.RevealOptions = game.FadeOptions;
        stage.HowToPlay =
            new Line("You can touch each one as you count.", "Puedes tocar cada cosa mientras cuentas.") + Patter.TapIt;

        foreach (var (round, group) in stage.Rounds.Zip(game.countingObjects))
        {
            round.Question.Before.Sound(Sounds.Sparkle).Wait(0.6);
            foreach (var option in round.Options)
                round
                    .Question.Before.Signal(
                        () =>
                        {
                            option.Object.Parent!.Scale = Vector2.One;
                            option.Object.Play(Motions.SetDown(option.Object.Picture().LocalBounds.Min.Y));
                        },
                        "show an option"
                    )
                    .Wait(0.15);
            round.Question.After.Signal(() => game.CountingOptionInteraction(true), "let things be counted");
            round.Correct.Before.Gesture(stage.Cast.AvatarFront.Require<Rig>(), Gestures.Cheer);
            // Each thing shrinks over the same 0.7 seconds as it flies, and so is gone when it
            // reaches the rocket.
            foreach (var thing in group.Children)
                round
                    .Solved.After.Move(thing, rocket.Position, PackingTime, hop: 1)
                    .Signal(() => thing.ScaleTo(0, PackingTime).Ease(Ease.InQuad), "pack")
                    .Wait(0.06);
            // The wait is as long as one flight, so that the rocket does not pulse before the last
            // thing is in.
            round.Solved.After.Sound(Sounds.Whoosh).Wait(PackingTime).Trigger(rocket, Motions.Pulse.Name);
        }
        stage.Ending.Before.Sound(Sounds.Rocket).Hide(rocket);
        stage.Exhibits([Spacecraft.SmallRocket], Middle, step: 3.6f);
        stage.Reunites(
            stage.Rounds.OrderBy(round => round.Right.Choice.Value).Select(round => round.Answer),
            level: -3.7f
        );
    }

    private static SceneObject Supplies(Stage stage, StagedRound round)
    {
        var (thing, count) = round.Lesson.Quantities[0];
        var group = new SceneObject("Things to count", round.Group);
        // The place of the first thing, chosen so that a grid five wide is centred on Middle. For
        // 11 things, (11 - 1) / 5 is 2 in whole numbers, so the corner lies 2 targets to the left
        // and 1 up, and the three rows run from 1 above to 1 below. A row of fewer than five still
        // starts at the left.
        var corner = Middle + Scenery.SmallestTarget * new Vector2(1 - PerRow, (count - 1) / PerRow) / 2;
        for (var index = 0; index < count; index++)
            stage
                .Prop(
                    thing,
                    corner + Scenery.SmallestTarget * new Vector2(index % PerRow, -(index / PerRow)),
                    size: 1.1f,
                    group
                )
                .Touchable()
                .Animated(Motions.Sway)
                .Add(new Game_605_CountingObject_InteractionManager { particlePrefab = Fx.Sparkle });
        return group;
    }
}
