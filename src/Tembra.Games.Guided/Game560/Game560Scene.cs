/*
 * Sets up a game of comparing banners in the park. Build creates the controller first, because the
 * framed options and the wiggle after the hint are both wired to it. GoalLine ties the scenery
 * together: it places the goal, gives the ball its height and its destination, and anchors the
 * closing confetti, so changing it moves them together.
 */
using Tembra.Games.Sets.EvenGroups;

namespace Tembra.Games.Guided.Game560;

/// <summary>
/// In the park, the child compares the trophies on the teams' banners, and kicks the ball nearer to the goal.
/// </summary>
public sealed class Game560Scene() : GuidedScene(560, Setting.Park, new MostAndFewest(level: 3, Pictures.Trophy))
{
    private static readonly Vector2 GoalLine = new(3.6f, -3.2f);

    protected override Line Story => new("Can we score a goal?", "¿Podremos meter un gol?");

    protected override Round Adapted(Round round, int challenge) => round.WithEvenGroups(Pictures.Trophy, most: 9);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Override_GP_Game_560_ChallengeController { opp1CorrectAns = 0, Opp2CorrectAns = 2 }
        );
        stage.FramedOptions(game, FrameProps.Banner, new() { Size = new(3.4f), Layout = Layout.WashingLine(3.1f) });
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Prop(PlaygroundArt.SoccerGoal, GoalLine, order: -3);
        stage.Travels(
            stage.Standing(Pictures.SoccerBall, GoalLine with { X = -4.4f }, size: 1),
            GoalLine,
            Sounds.Thud,
            hop: 1.2f
        );
        stage.Reunites(
            stage.Found().Select(banner => banner.Resting(Posture.Floats)),
            level: 1.1f,
            step: 2.15f,
            size: 2
        );
        stage.Reunites([Pictures.Trophy], level: -3.3f, size: 2.4f, middle: -0.8f);
        // The index ^1 picks the last round, however many there are. The confetti bursts one unit
        // above GoalLine, at (3.6, -2.2).
        stage.Rounds[^1].Correct.After.Effect(Fx.Confetti, GoalLine + Vector2.UnitY).Sound(Sounds.Applause).Wait(1.2);
    }
}
