/*
 * Loads a ferry with one crate for each round and sends it off at the end. Delivery and controller
 * are tied both ways: the controller takes cargo.Load, and Becomes takes the controller's
 * DeactivateCorrectOption. So the delivery is made first, then the controller, then the crates.
 */
namespace Tembra.Games.Guided.Game154;

/// <summary>At the harbour, the child finds the word that is called out, and it is loaded onto a ship.</summary>
public sealed class Game154Scene() : GuidedScene(154, Setting.Harbour, new SightWords(level: 2))
{
    private const float CrateSize = 1;
    private const float AtHorizon = 0.65f;
    private const double SailingTime = 5;

    public override Sprite Icon => Pictures.Ship;
    protected override Line Story =>
        new("This ship takes words across the sea!", "¡Este barco lleva palabras por el mar!");

    protected override void Build(Stage stage)
    {
        var ship = stage.Prop(Ships.Ferry, new Vector2(0.2f, 0.95f)).Animated(Motions.Bob);
        var cargo = new Delivery(stage, withHolder: true);
        var game = stage.Controller(new GP_Game_154_ChallengeController { birdOption = cargo.Load });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Layout = Layout.Ground(y: -3.7f),
                Children = OptionStyle.Cards,
            }
        );
        // The crates stand 1.05 apart along the deck: index 0 is 2.8 to the left of the ship's
        // position, index 1 is 1.75.
        Vector2 Place(StagedRound round) => ship.Position + new Vector2(1.05f * round.Index - 2.8f, 0.45f);
        foreach (var round in stage.Rounds)
        {
            // The ship is the parent, so the crates shrink and sail with it in the ending.
            var crate = stage.Prop(round.Answer, Place(round), CrateSize, ship, order: -1).Hidden();
            cargo.Becomes(crate, round, game.DeactivateCorrectOption, CrateSize).Sound(Sounds.ShipHorn);
        }
        stage
            .Ending.Before.Sound(Sounds.ShipHorn)
            .Scale(ship, AtHorizon, SailingTime)
            .Move(ship, ship.Position + new Vector2(-1.5f, -0.25f), SailingTime);
    }
}
