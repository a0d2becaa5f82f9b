namespace Tembra.Games.Drawing.Game638;

/// <summary>In the cave the child draws shapes on a rock, and a dinosaur shows how.</summary>
public sealed class Game638Scene() : DrawingScene(638, Setting.Cave, new DrawShapes(level: 2))
{
    protected override Line Story =>
        new("Long ago, people drew on rocks.", "Hace mucho tiempo, la gente dibujaba en las rocas.");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.Rock, Easel.Narrow), new Reminders(stage));
        easel.Silence();
        easel.Add(new Game_638_PaintManager());
        var dinosaur = easel.Helper(Pictures.Dinosaur).Animated(Motions.Breathe);
        dinosaur.Name = "Diano";
        dinosaur.Add(new Override_Game_638_InteractionManager());
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_638_ChallengeController
            {
                DianoCollider = dinosaur.Require<Collider>(),
                dinoHighligter = stage.Glow(dinosaur),
                hintSpriteGameObject = easel.Guides(alpha: 0),
                hintTimeOnTimeline = reminders.Hints.Starts(),
                inactivityTimeOnTimeLine = reminders.ToDraw.Starts(),
                GreenButtonPromptTimeOnTimeline = reminders.ToPress.Starts(),
            },
            new Override_Game_638_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_638_ScreenshotHandler()
        );

        stage.Intro.Before.Signal(game.FadeInDiano).Sound(Sounds.Steps);
        stage
            .Every(round => round.Question.Before)
            .Signal(game.EnableBrushInputOnCanvas)
            .Signal(game.FadeInDiano)
            .Signal(() => game.DianoCollider.Enabled = true, "wake the dinosaur");
        stage.Introduce(dinosaur, Pictures.Dinosaur);
        stage.Ending.Before.Signal(game.EndGameMethod);
    }
}
