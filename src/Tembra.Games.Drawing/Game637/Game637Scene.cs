/*
 * Sets up a letter-writing game in soil, with a ladybug that shows the letter when tapped. A tap
 * passes two gates: the timeline here switches BugInteractionActive, and the controller switches
 * the ladybug's collider. The collider goes off after a hint and comes back with the next reminder
 * or challenge.
 */
namespace Tembra.Games.Drawing.Game637;

/// <summary>In the orchard the child writes capital letters in a heap of soil, and a ladybug shows how.</summary>
public sealed class Game637Scene() : DrawingScene(637, Setting.Orchard, new WriteCapitals(level: 1))
{
    protected override Line Story => new("The soil is soft today!", "¡Hoy la tierra está blandita!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.Soil, Easel.Narrow), new Reminders(stage));
        easel.Silence();
        var ladybug = easel
            .Helper(Pictures.Ladybug, size: 1.5f)
            .Add(new Game_637_LadyBugInteraction { Sound = Sounds.Chirp });
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_637_ChallengeController { letters = easel.Guides(alpha: 0.6f), ladyBug = ladybug.Owner },
            new Override_Game_637_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_637_ScreenshotHandler()
        );

        stage.WriteLetterRounds(game, reminders, ladybug.Owner);
        stage.Introduce(ladybug.Owner, Pictures.Ladybug);
        stage.StaysForGallery(ladybug.Owner);
        // Taps count from the end of a round's question until just before its praise, so a hint
        // can't interrupt either of them.
        stage
            .Every(round => round.Question.After)
            .Signal(() => ladybug.BugInteractionActive = true, "wake the ladybug");
        stage
            .Every(round => round.Correct.Before)
            .Signal(() => ladybug.BugInteractionActive = false, "rest the ladybug");
        stage.Ending.Before.Signal(() => game.ChangeMouthSprite(0), "gesture again");
    }
}
