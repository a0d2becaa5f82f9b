using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Challenge.Game504;

/// <summary>In the park, the child answers questions about the weather by tapping a balloon.</summary>
public sealed class Game504Scene()
    : ChallengeScene(504, Setting.Park.WithoutLookalikes([Pictures.Butterfly]), new KindsOfWeather(level: 2))
{
    public override Sprite Icon => Holders.Balloon(Hue.Red).With(Pictures.Rain);

    protected override Line Story => new("The wind has brought us some balloons!", "¡El viento nos trajo unos globos!");

    protected override void Build(Stage stage)
    {
        stage.OpensOnCover = true;
        var game = stage.Controller(new ChallengeController_Game_504());
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(3.2f, 4.6f),
                Layout = Layout.Arc(0, rise: 0.9f),
                Motion = Motions.Bob,
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        foreach (var round in stage.Rounds)
            stage.CloudsOver(round, Skies.Over(round.Right.Choice.Value)?.Sprite);
    }
}
