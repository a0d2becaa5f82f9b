using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game636;

/// <summary>
/// Under water, the child finds the letter for each sound among four, and the machine rams it into the net.
/// </summary>
public sealed class Game636Scene()
    : ChallengeScene(636, Setting.UnderWater.Without("coral"), new LetterSounds(level: 4))
{
    protected override Line Story => new("Help me fill my net with letters!", "¡Ayúdame a llenar mi red de letras!");
    protected override Character Host => Character.DrPlimbo;

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        var (fish, bubbles) = stage.RestingPufferFish(new Vector2(6.5f, 1.9f));
        fish.Owner.Name = Override_Game_636_InteractionManager.Fish;
        var script = fish.Owner.Add(new Override_Game_636_InteractionManager());
        var game = stage.Controller(
            new Override_Game_636_ChallengeController
            {
                net = stage.LetterNet(letters: 4),
                pufferFishItems = new()
                {
                    pufferFish = fish,
                    pufferFishBubbles = bubbles,
                    bubble = Sounds.Bubbles,
                },
                scaleAfterRelease = new(0.9f),
                scaleAfterRamm = new(0.4f),
            }
        );
        stage.Keyboard = new Override_Game_636_KeyboardAccessibility(game.pufferFishItems);
        stage.Direct(game);
        foreach (var round in stage.Rounds)
        {
            // In the net it is too small to be read while it is explained.
            var caught = stage.Prop(round.Answer, new Vector2(0, 1), parent: round.Group).Hidden();
            round.Correct.Before.Signal(game.FadeInMIddleGrass).Enters(caught);
        }
        stage.Intro.Before.Signal(script.PlayIdle).Signal(script.INteractionIsTrue);
        stage.Every(round => round.Question.Before).Hide(bubbles);
    }
}
