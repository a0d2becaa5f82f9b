using Tembra.Art.Sketching;
using Tembra.Games.Guided.Hinting;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game560;

/// <summary>In the park, the child compares the balls on the teams' banners, and kicks a ball nearer to the goal.</summary>
public sealed class Game560Scene() : GuidedScene(560, Setting.Park, new MostAndFewest(level: 3, Pictures.SoccerBall))
{
    private static readonly Vector2 GoalLine = new(3.6f, -3.2f);

    private static readonly Sprite Goal = Drawn.Sprite(
        "soccer goal",
        s =>
        {
            s.Shadow(0, 0, 130);
            s.Flat(Box(-110, -150, 220, 146), Ink.White.Alpha(0.3f));
            for (var x = -88; x <= 88; x += 22)
                s.Line($"M{x}-150V-4", Ink.White, 2);
            for (var y = 18; y < 150; y += 22)
                s.Line($"M-110-{y}H110", Ink.White, 2);
            s.Bold(Tube("M-110 0V-150H110V0", 12), Ink.White, 2);
        }
    );

    protected override Line Story => new("Can we score a goal?", "¿Podremos meter un gol?");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Override_GP_Game_560_ChallengeController { opp1CorrectAns = 0, Opp2CorrectAns = 2 }
        );
        stage.FramedOptions(game, FrameProps.Banner, new() { Size = new(3.4f), Layout = Layout.WashingLine(3.1f) });
        stage.PointsOutAfterHint(game.WiggleOption);
        stage.Prop(Goal, GoalLine, order: -3);
        stage.Travels(
            stage.Standing(Pictures.SoccerBall, GoalLine with { X = -4.4f }, size: 1),
            GoalLine,
            Sounds.Thud,
            hop: 1.2f
        );
        stage.Rounds[^1].Correct.After.Effect(Fx.Confetti, GoalLine + Vector2.UnitY).Sound(Sounds.Applause).Wait(1.2);
    }
}
