/*
 * Sets out a letter-sound game with cards on stones and joins its controller to the stage's cues.
 * The courier is made before the controller, which takes the courier's load as its birdOption, and
 * the cues that call the controller come after both.
 */
namespace Tembra.Games.Guided.Game409;

/// <summary>In the forest, the child finds the letter that makes a sound, and an owl flies off with it.</summary>
public sealed class Game409Scene()
    : GuidedScene(409, Setting.MagicalForest.Without("mushrooms"), new LetterSounds(level: 1))
{
    public override Sprite Icon => Pictures.Owl;

    protected override Line Story => new("The owl is listening for letters.", "El búho está escuchando las letras.");

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.85f),
                Children = OptionStyle.Cards,
            }
        );

        stage.Reunites(round => round.Answer, level: -3.4f, step: 2.1f, size: 1.9f);
        stage.KeepsWhatFollows();
        var owl = new Courier(stage, Pictures.Owl, perch: new Vector2(0, 2.4f), sits: true);
        var game = stage.Controller(new GP_Game_409ChallengeController { birdOption = owl.Load });
        // The second mouth resolver serves from the end of the intro until the start of the
        // ending, where the next cue hands back to the first.
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        owl.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
