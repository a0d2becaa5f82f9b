/*
 * Sets up a counting scene in which each round shows some stars and keeps one more hidden until
 * the child has found the total. The cards with the numbers are carried to a robot through a
 * Delivery, whose Load is handed to the controller and which is later told whom it feeds. Each
 * solved round also earns a bar on the robot's battery, so progress can be seen on its body.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game170;

/// <summary>On the space station, the child tells what one more makes, and a robot powers up on the answers.</summary>
public sealed class Game170Scene() : GuidedScene(170, Setting.SpaceStation, new OneMoreOneLess(level: 1, Pictures.Star))
{
    private const float Height = 3.9f;

    private static readonly Vector2 Feet = new(3.9f, -3.5f);
    /// <summary>
    /// Measured from the feet, so the screen and its bars move along if the robot is placed
    /// elsewhere.
    /// </summary>
    private static readonly Vector2 Battery = Feet + new Vector2(0.05f, 1.21f);
    private static readonly Vector2 Board = new(0, 2.15f);
    private static readonly Vector2[] Places = Layout.Grid(3, Bounds.Around(Board, new(5.1f, 2.7f))).Places(6, 0);

    private static readonly Sprite Screen = Drawn.Sprite(
        "battery screen",
        s => s.Flat(Forms.Box(-29, -18, 58, 36, 5), 0x35466E)
    );
    private static readonly Sprite Charge = Drawn.Sprite(
        "bar of charge",
        s => s.Flat(Forms.Box(-4, -13, 8, 26, 3), Paints.Lemon)
    );

    public override Sprite Icon => Actor.Robot.Portrait;
    protected override Line Story => new("This robot needs numbers to go!", "¡Este robot funciona con números!");

    protected override void Build(Stage stage)
    {
        var robot = stage.Standing(Actor.Robot.Portrait, Feet, Height).Animated(Motions.Breathe);
        var fuel = new Delivery(stage);
        // Where stars are counted, no others fly about.
        var game = stage.Controller(
            new GP_Game_170_ChallengeController { birdOption = fuel.Load, sparkle = Fx.Confetti.Create() }
        );
        stage.OwnSubjects();
        stage.Board(500, 250, Board, order: -9);
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Layout = Layout.Row(y: -3.5f, width: 7.4f, x: -1.4f) with { Anchor = 0 },
                Children = OptionStyle.Cards,
            }
        );
        stage.Exhibits(stage.Found(), Board, step: 1.15f);
        foreach (var round in stage.Rounds)
        {
            // Lays out as many stars as the right answer says, and there are places for six at
            // most. For an answer of 4, three are seen and the fourth waits. The answer must be at
            // least 1, since the last star is taken as the newcomer.
            var stars = Places
                .Take((int)round.Right.Choice.Value)
                .Select(place => stage.Prop(Pictures.Star, place, size: 1.3f, round.Group))
                .ToList();
            var newcomer = stars[^1].Hidden();
            round.FillsGap(() => newcomer.Active = true);
            round.Solved.Before.Play(newcomer, Motions.Pulse);
        }
        fuel.Feeds(robot, game.DeactivateCorrectOption, Sounds.Robot);
        stage.Prop(Screen, Battery, parent: robot, order: 1);
        // Bars are 0.14 apart and centred on the third round: five rounds put them from -0.28 to
        // 0.28.
        stage.Earns(
            round => stage.Prop(Charge, Battery + new Vector2(0.14f * (round.Index - 2), 0), parent: robot, order: 2),
            Sounds.Beep
        );
        // It is fully charged.
        stage.Ending.Before.Sound(Sounds.Robot).IsGlad(robot);
    }
}
