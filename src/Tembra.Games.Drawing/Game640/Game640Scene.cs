/*
 * Builds a game in which the child writes the first letters of words in sand and may tap a dog for
 * help. Build makes the easel and the reminders, then hands the controller the easel's guides, the
 * dog's tap component and a glow around the dog. The returned game goes into the letter rounds,
 * and a signal is hung on each round's question. Scene and controller hold the same tap component,
 * so its flag is state that both of them change.
 */
namespace Tembra.Games.Drawing.Game640;

/// <summary>On the farm the child writes the first letters of words in a tray of sand, and a dog shows how.</summary>
public sealed class Game640Scene() : DrawingScene(640, Setting.Farm, new WriteFirstLetters(level: 1))
{
    protected override Line Story =>
        new("The dog has found a tray of sand!", "¡El perro encontró arena para escribir!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.SandTray, Easel.Narrow), new Reminders(stage));
        easel.Silence();
        easel.Add(new Game_640_PaintManager());
        var dog = easel.Helper(Pictures.Dog, size: 2.1f).Add(new Override_Game_640_DogInteraction());
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_640_ChallengeController
            {
                letters = easel.Guides(alpha: 0),
                game640DogInteraction = dog,
                dogHighLight = stage.Glow(dog.Owner),
            },
            new Override_Game_640_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_640_ScreenshotHandler()
        );

        stage.WriteLetterRounds(game, reminders, dog.Owner);
        stage.Introduce(dog.Owner, Pictures.Dog);
        stage.StaysForGallery(dog.Owner);
        // Showing the letter closes the dog to taps, so every round has to open it again once its
        // question is over.
        stage.Every(round => round.Question.After).Signal(() => dog.DogInteractionIsActive = true, "wake the dog");
    }
}
