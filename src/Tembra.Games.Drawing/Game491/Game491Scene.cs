/*
 * Stages drawing rounds in which the child's picture is swapped for a real plant. Build makes the
 * game, then the glow and the button component, which both pulse while the child is told to press.
 * The loop writes each round's sequence: open the canvas and show a dim button, and after a
 * correct answer hide the canvas and pop the plant in. Canvas and button are shared by the rounds,
 * so what one round hides the next has to show again.
 */
namespace Tembra.Games.Drawing.Game491;

/// <summary>
/// On the farm the child draws a plant's life in the soil, and each drawing turns into the real thing.
/// </summary>
public sealed class Game491Scene() : DrawingScene(491, Setting.Farm, new DrawPictures(level: 2, Motifs.Garden))
{
    private static readonly Surface SeedBed = Surfaces.Soil with
    {
        Name = "seed bed",
        Ground = Color.Hex("#DDB383"),
        Squareness = 3.4f,
    };

    protected override Line Story =>
        new(
            "This soil is magic. What you draw in it will grow!",
            "Esta tierra es mágica. ¡Lo que dibujes va a crecer!"
        );

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, SeedBed), new Reminders(stage));
        (easel.Canvas.InputTresholdMargin, easel.Line.Brush) = (0, StockBrushes.Grainy(size: 100));
        easel.Add(new Game_491_Override_PaintManger());
        var manager = new Game_491_Override_DrawingGameManager { gameData = stage.Rules };
        var game = stage.Opportunities(
            easel,
            reminders,
            new Game_491_Override_ChallengeController(),
            manager,
            new Game_491_Override_ScreenshotHandler(),
            buttonScale: Game_491_Override_ChallengeController.normalButtonScale
        );
        // The glow is made before the button component because that component holds it and
        // switches it off in its own StopPulse.
        var glow = stage.Glow(game.greenbutton.Owner).Add(new Game_491_ButtonPulseManager());
        var button = game.greenbutton.Owner.Add(
            new Game_491_ButtonManager { g_491_cc = game, interruptGreenButton = glow.Owner }
        );

        reminders.PromptToDraw();
        reminders.TurnToButton(game);
        foreach (var round in stage.Rounds)
        {
            var dots = easel.Guide(round, alpha: 0.8f).Owner;
            // Sits in the middle of the easel at nine tenths of the figure's side, hidden until
            // the drawing has been accepted.
            var plant = stage
                .Prop(round.Lesson.Shown[0], easel.Area.Center, easel.FigureSide * 0.9f, round.Group, order: 5)
                .Hidden();
            // Undoes the end of the round before, which left the canvas at alpha 0 and the button
            // faded out. The button returns at DimAlpha, not at full strength.
            round
                .Question.Before.Signal(manager.ShowTheDrawingCanvas)
                .Signal(game.EnableBrushInputOnCanvas)
                .Signal(() => game.FadeInGreenButton(DrawingChallengeController.DimAlpha), "show the green button");
            // The glow has to be shown as well as started, since the button's StopPulse makes it
            // inactive each time.
            reminders.ToPress[round.Index].Before.Show(glow.Owner).Signal(glow.StartPulse).Signal(button.StartPulse);
            reminders.ToPress[round.Index].After.Signal(glow.StopPulse).Signal(button.StopPulse);
            // Clear drops what the speech held so far, so this sequence replaces it. The puff and
            // the sound come before the swap and cover it: canvas and dots go, and then the plant
            // pops in at the same spot.
            round
                .Correct.Speech.Clear()
                .Say(DrawingPatter.Praise(round.Number))
                .Signal(game.FadeOutGreenButton)
                .Effect(Fx.Poof, easel.Area.Center, scale: 2.5f)
                .Sound(Sounds.Magic)
                .Signal(manager.HideTheDrawingCanvas)
                .Hide(dots)
                .Show(plant)
                .Play(plant, Motions.PopIn)
                .Say(round.Lesson.Explanation);
            // The drawing is cleared only here, while the canvas is still invisible, so the child
            // doesn't see it wiped; the next round then opens on an empty bed.
            round.Correct.After.Signal(game.ClearDirtOnGreenButtonClick).Fade(plant, 0, 0.6);
        }
    }
}
