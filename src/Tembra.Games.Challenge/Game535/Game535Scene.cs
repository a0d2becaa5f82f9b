namespace Tembra.Games.Challenge.Game535;

/// <summary>A magic show of riddles: out of the hat with the answer leaps a rabbit.</summary>
public sealed class Game535Scene() : ChallengeScene(535, Setting.MagicalForest, new Riddles(level: 2))
{
    protected override Line Story => new("Welcome to the magic show!", "¡Bienvenidos al espectáculo de magia!");

    /// <summary>Rabbits sit below the hats, so no rabbit is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Rabbit);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_535_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.MagicHat,
                Size = new(3.4f),
                Layout = Layout.Table(y: -0.6f),
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        stage.Reunites(round => round.Answer, level: -0.6f, size: 2.5f);
        stage.Gathers(
            round =>
                stage.Standing(
                    Actor.Rabbit.Portrait,
                    new Vector2(stage.InRow(round, step: 1.9f), -3.7f),
                    size: 1.8f,
                    order: 30
                ),
            Sounds.Magic
        );
    }
}
