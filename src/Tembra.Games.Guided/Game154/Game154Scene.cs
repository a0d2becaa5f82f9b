namespace Tembra.Games.Guided.Game154;

/// <summary>At the harbour, the child finds the word that is called out, and it is loaded onto a ship.</summary>
public sealed class Game154Scene() : GuidedScene(154, Setting.Harbour, new SightWords(level: 2))
{
    public override Sprite Icon => Pictures.Ship;
    protected override Line Story =>
        new("This ship takes words across the sea!", "¡Este barco lleva palabras por el mar!");

    protected override void Build(Stage stage)
    {
        var ship = stage.Prop(Pictures.Ship, new Vector2(0.6f, 1.85f), size: 4).Animated(Motions.Sway);
        stage.Prop(Ships.Foam(3.6f), ship.Position - Vector2.UnitY * 1.8f, parent: ship, order: 1);
        var cargo = new Delivery(stage);
        var game = stage.Controller(new GP_Game_154_ChallengeController { birdOption = cargo.Load });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Layout = Layout.Ground(y: -3.7f),
                Children = OptionStyle.Cards,
            }
        );
        cargo.Feeds(ship, game.DeactivateCorrectOption, Sounds.ShipHorn);
        stage.Rounds[^1].Correct.After.Move(ship, ship.Position with { X = -11 }, 2.5).Wait(2);
    }
}
