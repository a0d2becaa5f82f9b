namespace Tembra.Games.Guided.Game522;

/// <summary>
/// At the harbour, the child finds the crate that goes with the ship's cargo, and the ship steams on.
/// </summary>
public sealed class Game522Scene()
    : GuidedScene(522, Setting.Harbour.Without("lighthouse"), new AllOfAKind(level: 2, oneAtATime: true))
{
    protected override Line Story => new("Look at all the crates by the sea!", "¡Mira cuántas cajas hay junto al mar!");

    /// <summary>The ship is a vehicle, and everybody on the pier has a nose and ears. They are no answers.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value is not Thing { Topic: Topic.Vehicles or Topic.Body };

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_522_ChallengeController());
        stage.Subjects(new() { On = Holders.SpeechBubble, Area = Bounds.Around(new(-3.9f, 1.4f), new(3, 2.6f)) });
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
        stage.Reunites(round => round.Answer, level: -3.6f, size: 1.75f);
        stage.Reunites(round => Holders.Crate.With(round.Lesson.Shown[0]), level: -1.95f, size: 1.75f);
        var ship = stage.Prop(Pictures.Ship, new Vector2(3.6f, 1.45f), size: 3).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(2.76f), ship.Position - Vector2.UnitY * 1.36f, parent: ship, order: 1);
        stage.Travels(ship, new Vector2(0, 1.45f), Sounds.ShipHorn);
    }
}
