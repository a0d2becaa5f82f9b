namespace Tembra.Games.Guided.Game513;

/// <summary>In the city, the child picks vehicles from signs, and fills a poster with them.</summary>
public sealed class Game513Scene() : GuidedScene(513, Setting.City, new GettingAround(level: 2))
{
    private const float PosterHeight = 2.4f;

    public override Sprite Icon => Pictures.Bus;

    protected override Line Story =>
        new("Let's make a poster of ways to travel!", "¡Hay que hacer un cartel de cómo viajamos!");

    /// <summary>What is on the poster already may travel that way too.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new Line("Look at the three signs.", "Mira los tres vehículos.") + round.Question,
        };

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.7f, 3.6f),
                Layout = Layout.Ground(-3.6f),
                Children = [OptionPart.PicturePerRound, OptionPart.Mark],
                // On the very corner of the sign, clear of what is shown.
                Mark = size => Marks.Star(1.25f * size),
            }
        );
        Fixtures.SharedRewards();
        var game = stage.Controller(new Override_GP_Game_513_ChallengeController());
        stage.PointOutOptions(game.WiggleObject);

        stage.Line(PosterHeight + 0.9f);
        stage.Prop(stage.Furniture.Board(640, 150), new Vector2(0, PosterHeight), order: -9).Pegged();
        foreach (var round in stage.Rounds)
            stage.Prop(stage.Furniture.Slot(), PlaceOf(round), size: 1.35f, order: -8);
        stage.Gathers(
            round => stage.Prop(round.Right.Choice.Picture, PlaceOf(round), size: 1.1f, order: 30),
            Sounds.Whoosh
        );

        Vector2 PlaceOf(StagedRound round) => new(stage.InRow(round, step: 1.5f), PosterHeight);
    }
}
