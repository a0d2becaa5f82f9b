namespace Tembra.Games.Guided.Game581;

/// <summary>
/// At the lagoon, the child looks through photos of animals, and a sea turtle makes its way along the sand.
/// </summary>
public sealed class Game581Scene() : GuidedScene(581, Setting.Lagoon, new AnimalBodies(level: 4))
{
    public override Sprite Icon => Pictures.Camera;

    protected override Line Story => new("Here are our animal photos!", "¡Aquí están nuestras fotos de animales!");

    /// <summary>A turtle walks below the photos, so no turtle is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Turtle);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_581_ChallengeController());
        stage.FramedOptions(
            game,
            FrameProps.Photo,
            new()
            {
                Size = new(3.2f),
                Layout = Layout.WashingLine(3.1f),
                Motion = Motions.Sway,
            }
        );
        stage.RevealsAndHints(game);
        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: 1.1f, step: 2.3f, size: 2.1f);

        stage.Travels(
            stage.Standing(Pictures.Turtle, new Vector2(4, -3.2f), size: 2.1f, order: 2),
            new Vector2(-2.4f, -3.2f),
            Sounds.Steps
        );
    }
}
