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
        stage.KeepsWhatFollows();
        foreach (var (place, flower) in stage.Rounds[0].Options.Index())
        {
            stage.Prop(OutdoorArt.Soil, new Vector2(flower.Home.X, -3.55f), size: 2.4f, order: 21);
            // In the colors of the last round, and in full bloom.
            var bloom = Holders.Flower(Hue.At(Number + RoundCount + place)).With(Groups.Dot(Hue.Yellow));
            var grown = stage.Standing(bloom, new Vector2(flower.Home.X, -3.7f), 5).Hidden();
            stage.Ending.Before.Show(grown).Play(grown, Motions.PopIn);
        }
        var bee = new Courier(stage, Pictures.Bee, perch: new Vector2(0, 3.1f));
        var game = stage.Controller(new GP_Game_439_ChallengeController { birdOption = bee.Load });
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        bee.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
