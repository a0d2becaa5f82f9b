namespace Tembra.Games.Guided.Game497;

/// <summary>In the orchard, the child finds what belongs to each season among the pictures on a branch.</summary>
public sealed class Game497Scene() : GuidedScene(497, Setting.Orchard, new Seasons(level: 1))
{
    public override Sprite Icon => Pictures.FallLeaves;

    protected override Line Story =>
        new("These trees change all through the year.", "Estos árboles cambian durante todo el año.");

    protected override void Build(Stage stage)
    {
        stage.Controller(new GP_Game_497_ChallangeController());
        stage.Options(
            new()
            {
                On = Holders.Frame,
                Size = new(3),
                Layout = Layout.Branch(y: 2.4f),
                Motion = Motions.Sway,
            }
        );
        stage.Decoration(Pictures.Basket, new Vector2(-2.6f, -3.2f), size: 1.8f);
        var squirrel = stage.Decoration(Pictures.Squirrel, new Vector2(1.6f, -3.3f), size: 2);
        stage.Every(round => round.Correct.Before).Play(squirrel, Motions.Hop);
    }
}
