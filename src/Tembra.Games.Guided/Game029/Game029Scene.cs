/*
 * Sets up letter cards on flowers and a bird that fetches the right answer. The bird's load is
 * handed to the controller as its bird option, and the controller's method for deactivating the
 * correct option is handed to the bird, so the two must be made in this order.
 */
namespace Tembra.Games.Guided.Game029;

/// <summary>In the meadow, the child finds a letter, and a bird flies off with it.</summary>
public sealed class Game029Scene() : GuidedScene(29, Setting.Meadow, new LetterNames(level: 1))
{
    protected override Line Story => new("This bird is collecting letters!", "¡Este pájaro está juntando letras!");

    public override Sprite Icon => Pictures.Bird;

    protected override void Build(Stage stage)
    {
        var bird = new Courier(stage, Creatures.FlyingBird, perch: new Vector2(3.6f, 3));
        var game = stage.Controller(new GP_Game_029ChallengeController { birdOption = bird.Load });
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Layout = Layout.Ground(),
                Size = new(3.2f, 4.2f),
                Children = OptionStyle.Cards,
            }
        );

        // The controller does not change speakers by itself; this signal after the intro does it.
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        bird.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Reunites(round => round.Answer, level: -3.3f, size: 2.4f);
    }
}
