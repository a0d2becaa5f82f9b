namespace Tembra.Games.Guided.Game522;

/// <summary>At the harbour, the child finds the crate that goes with the ship's cargo, and the ship steams on.</summary>
public sealed class Game522Scene() : GuidedScene(522, Setting.Harbour, new AllOfAKind(level: 2, oneAtATime: true))
{
    protected override Line Story =>
        new("Let's pack some boxes for the ship!", "¡Vamos a llenar unas cajas para el barco!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new GP_Game_522_ChallengeController());
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = new(new(-2, 1.9f), new(2, 4.4f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.5f),
                Layout = Layout.Ground(-3.7f),
                Children = [OptionPart.Mark, OptionPart.PicturePerRound],
            }
        );
        stage.RevealOptions = game.FadeInOptions;
        var ship = stage.Prop(Pictures.Ship, new Vector2(4, 0.9f), size: 1.9f).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(1.75f), ship.Position - Vector2.UnitY * 0.86f, parent: ship, order: 1);
        stage.Travels(ship, new Vector2(-4, 0.9f), Sounds.ShipHorn);
    }
}
