using Tembra.Games.Guided.Sets.Airlifts;

namespace Tembra.Games.Guided.Game262;

/// <summary>
/// In the city, the child finds what keeps us safe, and a rescue helicopter flies it to where it is needed.
/// </summary>
public sealed class Game262Scene() : GuidedScene(262, Setting.City, new Safety(level: 2))
{
    public override Sprite Icon => Pictures.Helicopter;

    protected override Line Story =>
        new(
            "The rescue helicopter is looking for what keeps us safe!",
            "¡El helicóptero de rescate busca lo que nos cuida!"
        );

    /// <summary>No helicopter flies in a thunderstorm.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Right[0].Value.Equals(Pictures.House);

    /// <summary>The sign that ends the game tells everybody to stop, too, but has no lights.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round.Right[0].Value.Equals(Pictures.TrafficLight)
            ? round with
            {
                Question = new(
                    "Which lights tell cars when to stop and go?",
                    "¿Qué luces les dicen a los carros cuándo parar y cuándo avanzar?"
                ),
            }
            : round;

    protected override void Build(Stage stage)
    {
        var helicopter = new Courier(stage, Aircraft.Lifter, perch: new Vector2(2.6f, 1.5f), size: 2.8f);
        var game = stage.Controller(new GP_Game_262_ChallengeController { birdOption = helicopter.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Layout = Layout.Ground(),
                Size = new(3.2f),
                Children = OptionStyle.Cards,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage
            .Every(round => round.Prompt.After)
            .Signal(game.WiggleLeftOption)
            .Wait(0.5)
            .Signal(game.WiggleRightOption)
            .Wait(0.5);
        stage.Every(round => round.Correct.After).Sound(Sounds.Motor);
        helicopter.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.LiftsAllCrates(helicopter);
    }
}
