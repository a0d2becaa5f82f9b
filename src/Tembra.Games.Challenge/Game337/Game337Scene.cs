/*
 * Sets up an equation game on a workbench where a solved round adds a charge to the robot's
 * battery. The sums are placed first, because FillsGap needs a round's picture to put the
 * completed equation in. A wrong option's feedback ends with a signal to the controller, which
 * takes its marker away. The depth orders stack the props: cable and robot at -4, battery at -3,
 * charges at -2.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game337;

/// <summary>In the workshop, each solved sum charges the robot's battery a little more.</summary>
public sealed class Game337Scene() : ChallengeScene(337, Setting.LunarWorkshop, new Equations(level: 3))
{
    private const float Worktop = 0.12f;

    /// <summary>
    /// The step between neighbouring charges, not the width of one. Together with ChargeLevel it
    /// has to fit the dark panel drawn in Battery.
    /// </summary>
    private const float ChargeWidth = 0.9f;
    private const float ChargeLevel = Worktop + 0.55f;

    /// <summary>In seconds. The host has told the child to use her fingers.</summary>
    private const float CountingTime = 30;

    /// <summary>
    /// It lies on the worktop. Its level is one bar, so that nobody counts it.
    /// </summary>
    private static Sprite Battery =>
        Drawn.Sprite(
            "robot's battery",
            s =>
            {
                s.Flat(Oval(0, 1, 208, 5), Ink.Dusk.Alpha(0.2f));
                // Drawn before the case, which covers its left edge: this box starts at 186 and
                // the case ends at -196 + 392 = 196.
                s.Bold(Box(186, -62, 24, 36, 6), Paints.Steel, 4);
                s.Bold(Box(-196, -88, 392, 88, 18), Paints.Steel, 6);
                s.Flat(Box(-182, -72, 364, 56, 8), Ink.Dusk);
            }
        );

    /// <summary>
    /// Starts at -190, within the case that begins at -196, so the battery in front hides that end.
    /// </summary>
    private static Sprite Cable =>
        Drawn.Sprite("cable to the robot", s => s.Line("M-190-30C-240-30-236-8-290-8", Paints.Steel, 8));

    private static Sprite Charge =>
        Drawn.Sprite("charge", s => s.Flat(Box(-37, -26, 74, 52), new Ink(Hue.Green.Color)));

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Character Host => Character.Borro;

    protected override Line Story => new("This robot needs number puzzles to go!", "¡Este robot funciona con sumas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_337_Override_Script { host = stage.Cast.Host.Owner, avatar = stage.Cast.AvatarFront }
        );
        stage.Rules.maxDurationForChallenge = CountingTime;
        var sums = stage.Subjects(new() { Area = Bounds.Around(new(0, 2.8f), new(7, 2.2f)) });
        // The passage is required here: a round without one would fail while the scene is built.
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, sums[round.Index][0], Lettering.Of(round.Lesson.Passage![Language]));
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Size = new(2.1f),
                Layout = Layout.Table(),
                Mark = Marks.Chosen,
            }
        );
        stage.Reunites(stage.Found(), level: -2.5f, step: 1.75f, size: 1.6f);
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => !option.IsRight))
            option.Feedback.After.Signal(game.Deactivate_Wrong_option_child);

        stage.Prop(Battery, new Vector2(0, Worktop), order: -3);
        var cable = stage.Prop(Cable, new Vector2(0, Worktop), order: -4);
        // Stands 4.1 left of the battery's centre; the ending moves it right by 4.1, so the two
        // numbers change together.
        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(-4.1f, Worktop), size: 2.5f, order: -4);
        stage.Earns(
            round => stage.Prop(Charge, new Vector2(stage.InRow(round, ChargeWidth), ChargeLevel), order: -2),
            Sounds.Robot
        );
        stage.Every(round => round.Correct.Before).Play(robot, Motions.Wobble);
        // Fully charged, it needs no cable and hops onto the battery.
        stage
            .Ending.Before.Fade(cable, 0)
            .Move(robot, robot.Position + new Vector2(4.1f, 1.1f), seconds: 0.9, hop: 0.8f);
    }
}
