/*
 * Sets up free painting in which the child chooses tools and colours, with one drawing for each
 * opportunity. The paint manager is made first because both the easel and the scripted turns use
 * it, and the drawing manager is kept so that the timeline can signal it.
 */
namespace Tembra.Games.Drawing.Game299;

/// <summary>In the playroom the child paints five things that the host names, with any tools and colours.</summary>
public sealed class Game299Scene() : DrawingScene(299, Setting.Playroom, new DrawPictures(level: 2, Motifs.Everyday))
{
    protected override Line Story => new("Our walls need new pictures!", "¡Nuestras paredes necesitan dibujos nuevos!");

    protected override void Build(Stage stage)
    {
        var paint = new PaintManager { isDrawingTreatedAsOpportunity = true };
        var (easel, reminders) = (stage.PaintingEasel(paint), new Reminders(stage));
        easel.Silence();
        var manager = new Game_299_DrawingGameManager { gameData = stage.Rules };
        stage.Opportunities(
            easel,
            reminders,
            new Game_299_ChallengeController { buttonPromptTime = reminders.ToPress.Starts() },
            manager,
            new Game_299_ScreenshotHandler()
        );

        reminders.PromptToDraw();
        stage.HowToPlay = DrawingPatter.PickColors;
        // The finished picture is cleared, and input blocked, only after the solved section.
        stage.Every(round => round.Solved.After).Sound(Sounds.PageTurn).Signal(manager.ClearCanvasAndBlockInput);
        foreach (var round in stage.Rounds)
        {
            // The remainder keeps the index inside the group: with ten colours, number 8 would
            // give 11 % 10 = 1. Inserting at 0 puts the tool tap, then the colour tap, ahead of
            // the turns already there.
            var color = paint.colorToggleGroup[(round.Number + 3) % paint.colorToggleGroup.Count];
            round.Turns.InsertRange(0, [new(Move.Tap(paint.toolsToggleGroup[1].Owner)), new(Move.Tap(color.Owner))]);
        }
    }
}
