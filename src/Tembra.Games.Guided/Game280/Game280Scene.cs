/*
 * Runs a set of sums in which solved rounds fill the gauge of a rocket. Build places the sums and
 * the answers left of the launch pad, then gives each round a hidden bar of fuel that is shown
 * once the round is solved. Bars and flame are children of the rocket, so the final move and
 * scaling carry them along. The solved sums come back as cards in rows, and the steps before the
 * ending light the flame and send the rocket out of view. The delivery has to exist before the
 * controller, which takes its Load.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game280;

/// <summary>
/// On the moon, the child solves sums, and each answer fuels the rocket, which lifts off after the last.
/// </summary>
public sealed class Game280Scene() : GuidedScene(280, Setting.Moon, new Equations(level: 1))
{
    private const double LiftOffTime = 1.8;

    private static readonly Vector2 Pad = new(3.7f, -1.9f);
    /// <summary>
    /// The middle of the rows of solved sums, left of the rocket, whose pad is at x 3.7.
    /// </summary>
    private const float BesideRocket = -1.6f;

    /// <summary>Out of sight, where a rocket belongs.</summary>
    private static readonly Vector2 Space = new(1.5f, 7.5f);

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new(
            "This rocket needs numbers to fly. Let's fill it up!",
            "Este cohete funciona con números. ¡Hay que llenarlo!"
        );

    /// <summary>Only one sum makes two, so it is asked once.</summary>
    protected override bool Suits(Round round, int challenge) => challenge == 1 || !round.Right[0].Value.Equals(2);

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        stage.Controller(new GP_Game_280_ChallengeController { birdOption = delivery.Load });
        var sums = stage.Subjects(new() { Area = Bounds.Around(new Vector2(-1.3f, 2.2f), new Vector2(6.4f, 2.4f)) });
        // The row is 7.4 wide around x -1.55, so it runs from -5.25 to 2.15 and stays clear of the
        // rocket at 3.7.
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Layout = Layout.Row(y: -3.2f, width: 7.4f, x: -1.55f) with { Anchor = 0 },
                Children = OptionStyle.Cards,
            }
        );
        stage.KeepsWhatFollows();
        var rocket = stage.Prop(Rocket, Pad);
        // Answers fly to (3.7, 0), which is 1.9 above the pad's level of -1.9.
        delivery.Into(Pad + Vector2.UnitY * 1.9f);
        foreach (var round in stage.Rounds)
        {
            // The passage is taken to be present: a lesson without one would fail here, while the
            // scene is built.
            stage.FillsGap(round, sums[round.Index][0], Lettering.Of(round.Lesson.Passage![Language]));
            // The bars rise by 0.32 a round: the first is at -1.9 - 0.65 = -2.55, the second at
            // -2.23. With more rounds the top bars would leave the gauge, so the step and the
            // gauge's height in Rocket belong together.
            var fuel = stage
                .Prop(Fuel, Pad + Vector2.UnitY * (-0.65f + 0.32f * round.Index), parent: rocket, order: 1)
                .Hidden();
            round.Solved.After.Show(fuel).Sound(Sounds.Count(round.Number)).Play(rocket, Motions.Squash);
        }
        // Three sums to a row. The first row is at -2.7, and a fourth sum opens the next at -2.7 -
        // 1.2 = -3.9.
        foreach (var (row, solved) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(
                solved.Select(round =>
                    Cards.Blank(Hue.Orange, 340, 100).With(Lettering.Of(round.Lesson.Passage![Language]))
                ),
                level: -2.7f - 1.2f * row,
                step: 2.35f,
                size: 2.2f,
                middle: BesideRocket
            );
        var flame = stage.Prop(Flame, Pad - Vector2.UnitY * 1.6f, parent: rocket, order: -1).Hidden();
        // The moving and the shrinking share one duration, so the single wait at the end covers
        // both. Without it the ending could go on while the rocket is still in flight.
        stage
            .Ending.Before.Sound(Sounds.Rocket)
            .Show(flame)
            .Effect(Fx.Poof, Pad - Vector2.UnitY * 1.4f, 2)
            .Move(rocket, Space, LiftOffTime)
            .Scale(rocket, 0.5f, LiftOffTime)
            .Wait(LiftOffTime);
    }

    private static Sprite Flame => Drawn.Sprite("rocket flame", Art.Journey.Rocket.Flame);

    private static Sprite Fuel => Drawn.Sprite("rocket fuel bar", s => s.Flat(Box(-24, -10, 48, 20, 5), 0x6BEB6F));

    private static Sprite Rocket =>
        Drawn.Sprite(
            "number rocket",
            s =>
            {
                // The origin is the middle of the dark gauge, which reaches from -70 to 70. It is
                // 64 wide and a bar of fuel 48, which leaves 8 on either side.
                s.Rocket(0, 134, 142, 414, Paints.Cherry);
                s.Bold(Disc(0, -148, 32), new Ink(Palette.Sky), 4);
                s.Flat(Box(-32, -70, 64, 140, 10), 0x4B4F7C);
            }
        );
}
