/*
 * Sets up a two-card game on flowers, with a bee as courier for right answers. The options come
 * first, because the soil is placed from their homes. Then comes the courier, whose load the
 * controller takes, and last the controller, whose methods the pointing and the courier need.
 */
namespace Tembra.Games.Guided.Game439;

/// <summary>In the field, the child finds the picture that ends with a sound, and a bee carries it off.</summary>
public sealed class Game439Scene() : GuidedScene(439, Setting.Field, new LastSounds(level: 1))
{
    public override Sprite Icon => Pictures.Bee;

    protected override Line Story => new("The bee is buzzing from flower to flower!", "¡La abeja va de flor en flor!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Flower,
                Size = new(3.6f, 5),
                Layout = Layout.Ground(y: -3.7f),
                Children = OptionStyle.Cards,
            }
        );
        // The soil is laid once, at the x of the first round's flowers and under no round's group,
        // rather than again for each round.
        foreach (var flower in stage.Rounds[0].Options)
            stage.Prop(OutdoorArt.Soil, new Vector2(flower.Home.X, -3.55f), size: 2.4f, order: 21);
        stage.Reunites(round => round.Answer, level: -3.6f, step: 2.05f, size: 2.8f);
        stage.KeepsWhatFollows();
        var bee = new Courier(stage, Pictures.Bee, perch: new Vector2(0, 3.1f));
        var game = stage.Controller(new GP_Game_439_ChallengeController { birdOption = bee.Load });
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        bee.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
