namespace Tembra.Games.Guided.Game563;

/// <summary>Kites fly over the orchard with pictures of the seasons, and each right one ripens an apple on the tree.</summary>
public sealed class Game563Scene() : GuidedScene(563, Setting.Orchard, new Seasons(level: 3))
{
    private static readonly Vector2[] Apples =
    [
        new(-0.8f, -1.4f),
        new(0.8f, -1.3f),
        new(0, -0.3f),
        new(0, -1.5f),
        new(-0.55f, -0.7f),
    ];

    protected override Line Story =>
        new("An apple tree changes all year long!", "¡El manzano cambia durante todo el año!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_563_ChallengeController());
        stage.FramedOptions(
            game,
            FrameProps.Kite,
            new()
            {
                Layout = Layout.Arc(y: 1.5f, rise: 0.9f),
                Size = new(3.8f),
                Motion = Motions.Sway,
            }
        );
        stage.RevealsAndHints(game);
        stage.Standing(Pictures.Tree, new Vector2(0, -3.6f), size: 4);
        stage.Earns(round => stage.Prop(Pictures.Apple, Apples[round.Index], size: 0.65f, order: 1), Sounds.Pop);
    }
}
