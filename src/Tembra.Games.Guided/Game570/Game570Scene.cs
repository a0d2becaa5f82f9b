using Tembra.Games.Sets.Given;

namespace Tembra.Games.Guided.Game570;

/// <summary>On the moon, the child finds the planet with the teen number, and lights a great star point by point.</summary>
public sealed class Game570Scene() : GuidedScene(570, Setting.Moon, new TenAndSomeMore(level: 3))
{
    private static readonly Vector2 Sky = new(0, 3.3f);

    protected override Line Story => new("A star has lost its light!", "¡Una estrella perdió su luz!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        stage.Subjects(new() { Area = new(new(-4.4f, -0.2f), new(4.4f, 2)) });
        var frames = stage.FramesDemonstrating(
            1,
            FrameProps.Monitor,
            new() { Size = new(2.7f), Layout = Layout.Ground(y: -3.7f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_570_ChallengeController
            {
                greenBackground = frames.Green,
                backGroundColor =
                [
                    .. frames.ByRound.Select(frame => new GP_Game_570_BackGroundSprite { backgroudimg = frame }),
                ],
            }
        );
        stage.Direct(game);
        foreach (var round in stage.Rounds)
            stage.Prop(Lights.StarPoint(round.Index, isLit: false), Sky);
        stage.Earns(round => stage.Prop(Lights.StarPoint(round.Index, isLit: true), Sky, order: 1), Sounds.Star);
    }
}
