/*
 * Sets up a game of comparing lengths and heights, with two cards on either side of a robot that
 * grows when a round is solved. The frames and the controller come first, since LeadsByHand joins
 * them. The robot then gets one scaling step in the solved timeline of a round, and a last move
 * and growth before the ending.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game540;

/// <summary>On the station, each tower that the child picks charges a robot, which grows and grows.</summary>
public sealed class Game540Scene() : GuidedScene(540, Setting.SpaceStation, new LongAndTall(level: 2, isPair: true))
{
    private const float GrowthPerRound = 0.08f;
    private const float TowerSize = 1.7f;
    private const double GrowingTime = 0.7;
    private const double SteppingAsideTime = 0.35;

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Line Story =>
        new("This little robot wants to be as tall as a tower!", "¡Este robotito quiere ser tan alto como una torre!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            hue => Cards.Blank(hue, 170, 250),
            new()
            {
                Count = 2,
                Size = new(2.9f, 4.3f),
                Layout = Layout.At(new(-3.3f, -3.5f), new(3.3f, -3.5f)) with { Anchor = 0 },
            }
        );
        var game = stage.Controller(new Override_GP_Game_540_ChallengeController());
        stage.LeadsByHand(game, frames, last: Hue.Pink);
        // The last options appear through the controller's own fade, which its rules set to 0.75
        // seconds.
        stage.RevealsLastApart(game.FadeInBigOptions);

        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(0, -3), size: 2.9f);
        // The target comes from the round's number and not from the robot's present scale, so
        // growth does not compound: number 1 gives 1.08 and number 3 gives 1.24.
        foreach (var round in stage.Rounds)
            round.Solved.Story.Sound(Sounds.Robot).Scale(robot, 1 + GrowthPerRound * round.Number, GrowingTime);
        // Between the cards there was no room for this.
        stage.Ending.Before.Move(robot, new Vector2(3.4f, -3), SteppingAsideTime).Scale(robot, TowerSize, GrowingTime);
        // The towers are centred on -1.9 and not on 0, because the robot has moved to x 3.4 by
        // then.
        stage.Reunites(
            round => round.Right.Choice.Picture,
            level: -3,
            step: 1.4f,
            size: 4.9f,
            isToScale: true,
            middle: -1.9f
        );
    }
}
