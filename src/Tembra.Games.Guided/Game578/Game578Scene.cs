namespace Tembra.Games.Guided.Game578;

/// <summary>
/// In the hills, the child answers questions about the seasons, and one tree goes through a whole year.
/// </summary>
public sealed class Game578Scene() : GuidedScene(578, Setting.Hills.Cleared, new Seasons(level: 4))
{
    private const int Fall = 2;
    private const int Winter = 3;

    /// <summary>What is found in each season, from one fall to the next.</summary>
    private static readonly Thing[] Finds =
    [
        Pictures.Pumpkin,
        Pictures.Bear,
        Pictures.Nest,
        Pictures.Sandcastle,
        Pictures.Acorn,
    ];

    public override Sprite Icon => Pictures.Tree;

    protected override Line Story =>
        new("Watch this tree change all through the year!", "¡Mira cómo cambia este árbol durante el año!");

    /// <summary>The tree stands in the season that the question is about.</summary>
    protected override bool Suits(Round round, int challenge) => round.Right[0].Value.Equals(Finds[challenge - 1]);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_578_ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Frame,
                Size = new(2.4f),
                Layout = Layout.Ground(-3.85f),
            }
        );
        stage.RocksHint(game.InfiniteWiggleObject);
        stage.PointsOutAfterHint(game.WiggleObject);
        stage.Hinted().Skip.Before.Signal(game.StopInfinteWiggle);

        var tree = stage.Prop(SeasonTrees.Year[Fall], new Vector2(0, -1.1f), order: -12);
        stage.TakesAnswers(tree);
        var snow = stage.Prop(SeasonTrees.Snowfield, Vector2.Zero, order: -30).Hidden();
        foreach (var round in stage.Rounds)
        {
            var season = (Fall + round.Number) % SeasonTrees.Year.Count;
            round
                .Solved.After.Effect(Fx.Poof, new Vector2(0, 1.8f), scale: 2)
                .Sound(Sounds.Wind)
                .Signal(
                    () => (tree.Picture().Sprite, snow.Active) = (SeasonTrees.Year[season], season == Winter),
                    "the next season"
                )
                .Wait(0.6);
        }
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.8f);
    }
}
