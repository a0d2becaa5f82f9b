/*
 * Lets the child pick among tall cards on the left while a robot on the right grows. The
 * controller is attached first because its methods are handed to the stage as callbacks, one to
 * point out options and one to fade the right answer after its feedback.
 */
namespace Tembra.Games.Challenge.Game540;

/// <summary>On the station, the child compares three towers, and each right one makes the robot grow.</summary>
public sealed class Game540Scene() : ChallengeScene(540, Setting.SpaceStation, new LongAndTall(level: 2))
{
    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Line Story =>
        new("This little robot wants to be as tall as a tower!", "¡Este robotito quiere ser tan alto como una torre!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_540_ChallengeController());
        // The row and the reunion are shifted left, to -1.35 and -1.5, which leaves the right side
        // to the robot at 3.8.
        stage.Options(
            new()
            {
                OnHue = hue => Cards.Blank(hue, 190, 360),
                Size = new(2.4f, 4.6f),
                Layout = Layout.Row(-3.2f, width: 7.9f, x: -1.35f) with { Anchor = 0 },
            }
        );
        stage.PointOutOptions(game.WiggleOptionObj);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAns);
        stage.Grows(stage.Standing(Actor.Robot.Portrait, new Vector2(3.8f, -3.1f), size: 4.1f), Sounds.Robot);
        stage.Reunites(
            round => round.Right.Choice.Picture,
            level: -3.1f,
            step: 1.4f,
            size: 4.1f,
            isToScale: true,
            middle: -1.5f
        );
    }
}
