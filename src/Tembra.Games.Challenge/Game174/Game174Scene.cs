/*
 * Stages a shape hunt in which the child must spin a wheel before the question is asked. Each
 * round has a question and a spin prompt section, which both offer the wheel and then pause the
 * timeline, and an asking section, to which the controller jumps once the wheel is tapped. The
 * asking section spins the wheel, reveals the thing and pops in the rack. Whether the wheel can be
 * spun is held in one place, the Enabled flag of its collider, which the controller sets and the
 * scene reads.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game174;

/// <summary>
/// In the barn, the child spins up an everyday thing and finds its solid shape. The things gather on a shelf.
/// </summary>
public sealed class Game174Scene() : ChallengeScene(174, Setting.Barn, new ShapesAroundUs(level: 3))
{
    private const float ThingSize = 2.1f;
    /// <summary>
    /// Shared by the shelf and the things on it, so that they move together when it is changed.
    /// </summary>
    private const float ShelfTop = 2.5f;
    private const float CrateStep = 1.85f;

    private static readonly Vector2 Hub = new(-2.7f, 0.7f);
    /// <summary>
    /// The x lies midway between the two columns of crates, at 1.4 and 3.95.
    /// </summary>
    private static readonly Vector2 RackFoot = new(2.68f, -3.7f);
    private static readonly Line SpinIt = new("Tap the wheel to spin it.", "Toca la rueda para hacerla girar.");

    protected override Line Story =>
        new("Round and round goes the shape wheel!", "¡Gira y gira la rueda de las figuras!");

    /// <summary>Where the answers will lie, in two rows of two.</summary>
    private static Sprite Rack =>
        Drawn.Sprite(
            "rack for four crates",
            s =>
            {
                s.Shadow(0, 8, 236);
                s.Flat(Box(-208, -362, 416, 366), Paints.Timber.Light(0.5f));
                s.Bold(Box(202, -372, 16, 388, 4).Paired, Paints.Bark, 3);
                foreach (var board in (float[])[-372, -178, -2])
                    s.Bold(Box(-222, board, 444, 14, 4), Paints.Timber, 3);
            }
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Fairground.ShapeWheelStand, Hub, order: -9);
        var wheel = stage.Prop(Fairground.ShapeWheel, Hub, order: -8);
        // Starts disabled, so the wheel ignores taps until AllowSpin enables it.
        var rim = wheel.Add(new CircleCollider { Radius = 2.3f, Enabled = false });
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Crate,
                Size = new(2.2f),
                Layout = Layout.At(new(1.4f, -3.7f), new(3.95f, -3.7f), new(1.4f, -1.5f), new(3.95f, -1.5f)) with
                {
                    Anchor = 0,
                },
            }
        );

        // These sections have to exist before the controller, which takes their start times by
        // round index.
        var asking = stage.Each(round => stage.AskAfterActivity(round));
        var prompts = stage.Each(round => round.Section("spin prompt"));
        var game = stage.Controller(
            new Game_174_ChallengeController
            {
                beforeSpinPromptTimings = [.. prompts.Select(section => section.Start)],
                afterSpinContinueTimings = [.. asking.Select(section => section.Start)],
                tutorialHand = DemoHand.Repeating(Move.Tap(wheel)),
                spinWheel = wheel,
            }
        );
        // SpinTheWheel disables the collider, so a second tap does nothing until the wheel is
        // offered again.
        wheel.Add(new Tappable { Tapped = game.SpinTheWheel, When = () => rim.Enabled });

        foreach (var round in stage.Rounds)
        {
            // Both sections are treated alike, so a replayed spin prompt offers the wheel and
            // pauses just as the first question does.
            foreach (var section in (Section[])[round.Question, prompts[round.Index]])
            {
                // The signal comes before the line, so the child may spin while it is still being
                // spoken.
                section.Speech.Signal(game.AllowSpin).Say(SpinIt);
                section.End = game.PauseForSpinInput;
            }
            // The rack and the thing stay hidden until the asking section shows them, so neither
            // gives the answer away before the spin.
            var rack = stage.Prop(Rack, RackFoot, parent: round.Group, order: -9).Hidden();
            var mark = stage.Prop(Choices.Gap, Hub, ThingSize, round.Group);
            var thing = stage.Prop(round.Lesson.Shown[0], Hub, ThingSize, round.Group).Hidden();
            // Two spins with 0.8 seconds after each leave about 1.6 seconds before the thing takes
            // the place of the mark on the hub.
            asking[round.Index]
                .Before.Hide(mark)
                .Sound(Sounds.Spin)
                .Play(wheel, Motions.Spin)
                .Wait(0.8)
                .Play(wheel, Motions.Spin)
                .Wait(0.8)
                .Show(thing)
                .Play(thing, Motions.PopIn)
                .Sound(Sounds.Ding)
                .Show(rack)
                .Play(rack, Motions.PopIn);
            stage.ComesFirst(round, [Move.Tap(wheel)], () => rim.Enabled);
        }
        var star = stage.Prop(Controls.GoldStar, Hub, ThingSize).Hidden();
        stage.Ending.Before.Enters(star);
        stage.Shelf(360, new Vector2(2.6f, ShelfTop), order: -9);
        // Kept by round index because two later steps use the same objects: the gathering on the
        // shelf and the closing hop onto the crates.
        var things = stage.Each(round =>
            stage.Prop(
                round.Lesson.Shown[0],
                new Vector2(2.6f + stage.InRow(round, 0.85f), ShelfTop + 0.38f),
                size: 0.75f
            )
        );
        stage.Gathers(round => things[round.Index], Sounds.Hop);
        // The closing hop spaces the things by CrateStep as well, so each one comes down at the x
        // of its own crate. A different step here would make them miss.
        stage.Reunites(round => round.Answer, level: -4.05f, CrateStep, size: 1.5f);

        // In the end, each thing hops onto the crate with its solid.
        foreach (var round in stage.Rounds)
            stage.Ending.Before.Move(
                things[round.Index],
                new Vector2(stage.InRow(round, CrateStep), -2.2f),
                seconds: 0.8,
                hop: 1.2f
            );
    }
}
