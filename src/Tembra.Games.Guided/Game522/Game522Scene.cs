namespace Tembra.Games.Guided.Game522;

/// <summary>At the harbour, the child finds the crate that goes with the ship's cargo, and the ship steams on.</summary>
public sealed class Game522Scene()
    : GuidedScene(522, Setting.Harbour.Without("lighthouse"), new AllOfAKind(level: 2, oneAtATime: true))
{
    protected override Line Story =>
        new("Let's pack some boxes for the ship!", "¡Vamos a llenar unas cajas para el barco!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new GP_Game_522_ChallengeController());
        stage.Subjects(
            new() { On = Holders.SpeechBubbleOf(0), Area = Bounds.Around(new(-6.3f, 1.1f), new(2.8f, 2.3f)) }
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
        var ship = stage.Prop(Pictures.Ship, new Vector2(3.6f, 1.45f), size: 3).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(2.76f), ship.Position - Vector2.UnitY * 1.36f, parent: ship, order: 1);
        stage.Travels(ship, new Vector2(-3, 1.45f), Sounds.ShipHorn);
    }
}
