namespace Tembra.Games.Challenge.Game563;

/// <summary>
/// Four kites fly over the orchard with pictures of the seasons, and each right one drops an apple into the basket.
/// </summary>
public sealed class Game563Scene() : ChallengeScene(563, Setting.Orchard.Without("apple trees"), new Seasons(level: 3))
{
    private static readonly Vector2 Crown = new(-1.6f, -1.5f);
    private static readonly Vector2 Basket = new(2, -3);

    protected override Line Story => new("The apples are ripe!", "¡Las manzanas están maduras!");

    /// <summary>The apple tree is in leaf, so no round asks how trees look.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Tree);

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_563_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Kite,
                Size = new(3.6f),
                Layout = Layout.Arc(y: 1.7f, rise: 0.7f, width: 12),
                Motion = Motions.Sway,
            }
        );
        stage.Reunites(round => round.Answer, level: 1.2f, step: 2.2f, size: 2.5f);
        var tree = stage.Standing(Pictures.Tree, new Vector2(Crown.X, -3.7f), size: 3.7f);
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: 2.4f, order: 1);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: 2.4f, order: 3);
        foreach (var round in stage.Rounds)
        {
            round.RunsIntoHint();
            // From the middle of the basket to its sides.
            var place = round.Number / 2 * (round.Number % 2 == 0 ? -0.4f : 0.4f);
            var apple = stage.Prop(
                Pictures.Apple,
                Crown + new Vector2(stage.InRow(round, step: 0.45f), 0.6f * (round.Index % 2) - 0.2f),
                size: 0.6f,
                order: 2
            );
            round
                .Solved.Story.Play(tree, Motions.Squash)
                .Sound(Sounds.Rustle)
                .Move(apple, Basket + new Vector2(place, 0.12f), seconds: 0.8, hop: 1.2f);
        }
    }
}
