using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game1049;

/// <summary>
/// Under water, the child taps the letter that makes a sound, and the machine knocks it into Dr Plimbo's net.
/// </summary>
public sealed class Game1049Scene()
    : ChallengeScene(1049, Setting.UnderWater.Without("coral"), new LetterSounds(level: 2))
{
    protected override Line Story => new("Help me fill my net with letters!", "¡Ayúdame a llenar mi red de letras!");

    protected override Character Host => Character.DrPlimbo;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_49_2A_ChallengeController { net = stage.LetterNet(letters: 4) });
        // The letters make room for what the host speaks of.
        foreach (var round in stage.Rounds)
            round.Group.Position += Vector2.UnitX * 0.6f;
        stage.ShowsExamples();
        stage.DirectQuestionsAndSkips(game);
        stage.Every(round => round.Correct.Before).Signal(game.JellyFishLeave).Signal(game.FadeOutMiddleGrass);
        stage.Every(round => round.Correct.After).Signal(game.CatchLetter).Wait(LetterNetController.JourneyTime);
        stage.Ending.Before.Signal(game.FadeInMIddleGrass);
        stage.PufferFish(new Vector2(6.4f, 1.4f));
    }
}
