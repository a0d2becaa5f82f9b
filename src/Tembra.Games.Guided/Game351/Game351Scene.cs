namespace Tembra.Games.Guided.Game351;

/// <summary>On the coast, the child finds the picture whose word ends with a sound, and a helicopter flies it away.</summary>
public sealed class Game351Scene() : GuidedScene(351, Setting.Coast, new LastSounds(level: 2))
{
    public override Sprite Icon => Pictures.Helicopter;
    protected override Line Story =>
        new("The helicopter is taking things to the island!", "¡El helicóptero lleva cosas a la isla!");

    /// <summary>Nobody packs an arm in a crate.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Arm);

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding(clearsAnswers: true);
        var helicopter = new Courier(stage, Pictures.Helicopter, perch: new Vector2(1.5f, 2.9f));
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Size = new(3.2f),
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );
        var crates = stage.Rounds[0].Options.ConvertAll(option => option.Object.Parent!);
        var game = stage.Controller(
            new GP_Game_351_ChallangeController
            {
                leftOption = crates[0],
                rightOption = crates[1],
                birdOption = helicopter.Load,
            }
        );
        stage.PointsLeftAndRightWith(game.LeftOptionWiggle, game.RightOptionWiggle);
        helicopter.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
