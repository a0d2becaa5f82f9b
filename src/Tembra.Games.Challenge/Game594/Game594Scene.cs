/*
 * Builds a measuring game in which four option objects serve all rounds and get new pictures dealt
 * onto them. Build places the options, the robot and its empty battery, and each round earns a bar
 * of charge that is laid on the battery. The options get their colliders here, and the controller
 * fits them to the dealt pictures when a challenge starts.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Pencils;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game594;

/// <summary>
/// In the workshop, the child measures the robot's pencils, and each answer charges its battery a little more.
/// </summary>
public sealed class Game594Scene() : ChallengeScene(594, Setting.LunarWorkshop, new MeasureWithCubes(level: 4))
{
    private const float OptionSize = 2.2f;
    private static readonly Vector2 BatteryPlace = new(0.9f, -1.02f);
    /// <summary>
    /// Indexed by round, so all four options of a round share one kind of holder and only their
    /// hues differ.
    /// </summary>
    private static readonly Func<Hue, Holder>[] Parts =
    [
        Holders.Gem,
        Holders.Block,
        FrameProps.Porthole,
        FrameProps.Monitor,
        FrameProps.Crate,
    ];

    private static readonly Sprite Battery = Drawn.Sprite(
        "empty battery of the robot",
        s =>
        {
            s.Shadow(6, 34, 124);
            s.Line("M-110 0Q-150 24-190 0", Ink.Dusk, 6);
            s.Bold(Box(-112, -34, 224, 68, 12) + Box(108, -14, 18, 28, 4), Paints.Steel, 3);
            s.Flat(Box(-103, -25, 206, 50, 6), Ink.Dusk);
        }
    );

    private static readonly Sprite Charge = Drawn.Sprite(
        "bar of charge",
        s => s.Flat(Box(-17, -20, 34, 40, 4), Paints.Mint)
    );

    public override Sprite Icon => Pictures.Ruler;

    protected override Line Story =>
        new("The robot needs help measuring its pencils!", "¡El robot necesita ayuda para medir sus lápices!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController_Game_594 { reward = Fixtures.Rewards() });
        stage.Subjects(new() { Area = new(new(-4.4f, 0.9f), new(4.4f, 3.8f)) });
        // The hue moves on with both round and place, so neighbouring options differ and a place
        // changes its colour from round to round.
        stage.DealsOnto(
            Array.ConvertAll(Layout.Row(y: -2.7f).Places(4, 0), at => Option(stage, at)),
            (round, number, place) =>
                Parts[round.Index](Hue.At(round.Index + place)).With(number.Picture).Fitted(OptionSize, OptionSize)
        );
        // The robot stands to the left of its battery, at (0.9 - 2.9, -1.02 - 0.43) = (-2, -1.45).
        var robot = stage.Standing(Actor.Robot.Portrait, BatteryPlace - new Vector2(2.9f, 0.43f), size: 2.2f, order: 1);
        stage.Prop(Battery, BatteryPlace);
        stage.Earns(
            round => stage.Prop(Charge, BatteryPlace + Vector2.UnitX * stage.InRow(round, 0.5f), order: 1),
            Sounds.Beep
        );
        stage.Every(round => round.Correct.After).Play(robot, Motions.Wobble).Sound(Sounds.Robot).Wait(0.6);
        stage.ExhibitsPencilsTogether(new Vector2(0, 2.5f));
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.8f, size: 1.6f);
    }

    private static SceneObject Option(Stage stage, Vector2 at)
    {
        // The blue block only gives the option a first picture and outline. It stays unseen until
        // the controller's RevealOptions sets its alpha to 1.
        var option = stage.Prop(Holders.Block(Hue.Blue), at, OptionSize, order: 10).Unseen();
        option.Add(PolygonCollider.Around(option.Picture().Sprite!));
        option.Add(new InteractionManager());
        return option;
    }
}
