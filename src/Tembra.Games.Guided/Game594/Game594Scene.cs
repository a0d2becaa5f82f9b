/*
 * Sets up a pencil measuring game in a workshop, with a robot that crosses the scene. The
 * controller has to come first, since the framed options take it and its WiggleOptions is what is
 * passed on for pointing out after a hint.
 */
using Tembra.Games.Sets.Pencils;

namespace Tembra.Games.Guided.Game594;

/// <summary>In the workshop, the child measures pencils, and a robot rolls on towards its charger.</summary>
public sealed class Game594Scene() : GuidedScene(594, Setting.LunarWorkshop, new MeasureWithCubes(level: 3))
{
    public override Sprite Icon => Pictures.Ruler;

    protected override Line Story =>
        new("The robot needs help measuring its pencils!", "¡El robot necesita ayuda para medir sus lápices!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_594_ChallengeController());
        stage.FramedOptions(
            game,
            FrameProps.Monitor,
            new() { Size = new(2), Layout = Layout.Ground(-3.8f, width: 8.4f) }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Subjects(new() { Area = new(new(-4, 1), new(4, 4.1f)) });
        // Start and goal have the same height and lie 3.9 to either side of the middle, so the
        // robot's way is level and 7.8 units long.
        stage.Travels(
            stage.Prop(RobotArt.OnWheels, new Vector2(-3.9f, -1.6f), order: -10),
            new Vector2(3.9f, -1.6f),
            Sounds.Motor
        );
        stage.ExhibitsPencilsTogether(new Vector2(0, 2.5f));
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.8f, size: 1.6f);
    }
}
