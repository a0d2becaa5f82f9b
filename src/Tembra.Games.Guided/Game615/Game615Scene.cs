/*
 * Sets up riddles with two options framed as monitors, left and right, and a rocket that travels
 * upwards as they are solved. The controller supplies the rules, including a demonstration of the
 * second option, which the scene starts by a signal.
 */
using Tembra.Games.Sets.Launches;

namespace Tembra.Games.Guided.Game615;

/// <summary>On the moon, the child solves riddles between two screens, and a rocket climbs higher with each.</summary>
public sealed class Game615Scene() : GuidedScene(615, Setting.Moon, new Riddles(level: 4))
{
    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story => new("Riddles make this rocket fly!", "¡Este cohete vuela con adivinanzas!");
    /// <summary>
    /// Adds one round to the graded ones, which leaves room for the demonstration.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_615_ChallenegeController());
        stage.FramedOptions(
            game,
            FrameProps.Monitor,
            new()
            {
                Count = 2,
                Size = new(3.2f),
                Layout = Layout.At(new(-3.2f, -3.4f), new(3.2f, -3.4f)) with { Anchor = 0 },
            }
        );
        stage.DemonstratesBySignal(game);

        var rocket = stage.RocketAt(new Vector2(0, -1.4f), size: 2.4f);
        stage.Every(round => round.Solved.Story).Show(stage.Flame(rocket));
        stage.Travels(rocket, new Vector2(0, 1.8f), Sounds.Rocket);
        stage.Reunites(round => FrameProps.Monitor(Hue.Green).With(round.Right.Choice.Picture), level: -3.4f);
    }
}
