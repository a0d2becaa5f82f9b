namespace Tembra.Games.Challenge.Game337;

/// <summary>In the workshop, each solved sum lights one more lamp of the robot's charger.</summary>
public sealed class Game337Scene() : ChallengeScene(337, Setting.LunarWorkshop, new Equations(level: 3))
{
    private const float Lamps = 0.6f;
    private const float Worktop = 0.12f;

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Character Host => Character.Borro;

    protected override Line Story => new("This robot needs number puzzles to go!", "¡Este robot funciona con sumas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_337_Override_Script { host = stage.Cast.Host.Owner, avatar = stage.Cast.AvatarFront }
        );
        stage.Subjects(new() { Area = Bounds.Around(new(0, 2.8f), new(7, 2.2f)) });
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
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => !option.IsRight))
            option.Feedback.After.Signal(game.Deactivate_Wrong_option_child);

        stage.Board(480, 110, new Vector2(0, Lamps), order: -3);
        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(-4.1f, Worktop), size: 2.5f, order: -4);
        stage.Sprouts(Socket, Sounds.Robot);
        stage.Every(round => round.Correct.Before).Play(robot, Motions.Wobble);

        SceneObject Socket(StagedRound round)
        {
            var at = new Vector2(stage.InRow(round, 1.05f), Lamps);
            stage.Prop(Groups.Dot(Hue.Gray), at, size: 0.8f, order: -2);
            return stage.Prop(Groups.Dot(Hue.Green), at, size: 0.85f);
        }
    }
}
