using Tembra.Games.Guided.Keepsakes;

namespace Tembra.Games.Guided.Game170;

/// <summary>On the space station, the child tells what one more makes, and a robot powers up on the answers.</summary>
public sealed class Game170Scene() : GuidedScene(170, Setting.SpaceStation, new OneMoreOneLess(level: 1, Pictures.Star))
{
    public override Sprite Icon => Pictures.Robot;
    protected override Line Story => new("This robot runs on numbers!", "¡Este robot funciona con números!");

    protected override void Build(Stage stage)
    {
        var robot = stage.Standing(Pictures.Robot, new Vector2(3.9f, -3.5f), size: 2.6f).Animated(Motions.Breathe);
        var fuel = new Delivery(stage);
        var game = stage.Controller(new GP_Game_170_ChallengeController { birdOption = fuel.Load });
        stage.Subjects(new() { Area = new(new(-4, 0.6f), new(4, 3.8f)) });
        stage.Options(new() { OnHue = Holders.Block, Layout = Layout.Row(y: -3.5f, width: 7.4f, x: -1.4f) with { Anchor = 0 }, Children = OptionStyle.Cards });
        fuel.Feeds(robot, game.DeactivateCorrectOption, Sounds.Robot);
        stage.Earns(round => stage.Prop(Pictures.LightBulb, new Vector2(0.55f * (round.Index - 2), 1.15f + 1.8f - 0.09f * MathF.Pow(round.Index - 2, 2)) + robot.Position, size: 0.7f), Sounds.Beep);
    }
}
