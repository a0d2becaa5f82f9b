/*
 * Sets a story read page by page on the ice, with the answers in globes below the book. Build
 * makes the frames first, because the controller takes their green version, and then adds the book
 * and the signals that point out the options of round 1. WarmPenguin is painted for the closing
 * group only.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.PressedPictures;

namespace Tembra.Games.Guided.Game626;

/// <summary>On the ice, the child hears a story about a snow day, and answers questions about its pages.</summary>
public sealed class Game626Scene() : GuidedScene(626, Setting.Ice, new PageByPage(level: 1))
{
    /// <summary>She wears her scarf, as in the book, with her head above it.</summary>
    private static Sprite WarmPenguin =>
        Composed.Painted(
            "penguin in her scarf",
            180,
            250,
            canvas =>
            {
                var penguin = Actor.Penguin.In(Stance.Stands);
                // Bounds are in stage units with y upwards, while the canvas has pixels with y
                // downwards. They are scaled here, and negated and swapped in the rectangle below,
                // where the highest point becomes the top edge.
                var (low, high) = (
                    penguin.Bounds.Min * Screen.PixelsPerUnit,
                    penguin.Bounds.Max * Screen.PixelsPerUnit
                );
                var place = new SKRect(low.X, -high.Y, high.X, -low.Y);
                // The shift comes before all the drawing, so that penguin, scarf and clip move
                // together: the oval at -184 lands at -62, and the scarf at -92 lands at 30.
                canvas.Translate(0, 122);
                canvas.DrawFitted(penguin, place);
                canvas.DrawFitted(Pictures.Scarf, Composed.Around(2, -92, 124, 124));
                // The same penguin is drawn again in the same place, clipped to an oval around her
                // head, which brings the head back over the scarf.
                using (new Sketch(canvas).Within(Forms.Oval(0, -184, 71, 61)))
                    canvas.DrawFitted(penguin, place);
            }
        );

    protected override Line Story =>
        new("This book is about a day in the snow.", "Este libro trata de un día en la nieve.");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameProps.Globe,
            new()
            {
                Size = new(2.8f, 3.1f),
                Layout = Layout.Ground(-3.7f),
                RightAt = Frames.HintAt(1),
            },
            OptionPart.Picture
        );
        var game = stage.Controller(new Override_GP_Game_626_ChallengeController { greenFrame = frames.Green });
        stage.ReadsAlong(Hue.Blue);
        stage.RunsOnAfterQuestions(game);
        // Each option gets its own signal, 0.3 seconds after the one before: three options would
        // be pressed at about 0, 0.3 and 0.6 seconds.
        foreach (var place in Enumerable.Range(0, stage.Rounds[0].Options.Count))
            stage
                .Rounds[0]
                .Question.After.Signal(() => game.ApplyMouseOverEffect(place), "point out an option")
                .Wait(0.3);
        stage.Reunites([WarmPenguin, .. stage.Found()], level: -3.8f);
    }
}
