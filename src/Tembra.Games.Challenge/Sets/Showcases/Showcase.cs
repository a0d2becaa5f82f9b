/*
 * Stages a quiz that opens on a showpiece under a glass case and covers each option with glass of
 * its own. The constructor places showpiece and case and creates the opening and finale sections;
 * Script then fills them in and must run after the options are staged, because it reads their
 * looks and positions. The button first plays the opening, which lifts the case, shows the options
 * and ends the intro. Its later use leads to the finale.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Showcases;

/// <summary>
/// The glass case that a game opens on, the glass over each option, and the button that lifts the case.
/// </summary>
public sealed class Showcase
{
    private const float Ground = -3.7f;

    private readonly Stage stage;

    /// <param name="showpiece">What stands in the case until the first question.</param>
    public Showcase(Stage stage, Sprite showpiece)
    {
        this.stage = stage;
        Showpiece = stage.Standing(showpiece, new Vector2(-1, Ground + 0.1f), size: 3);
        Case = stage.Prop(Dome(new Vector2(3.8f)), new Vector2(-1, Ground + 1.9f), order: 5);
        (Opening, Finale) = (stage.Script.Section("open the case"), stage.Script.Section("finale"));
        // Wrong options stay after a right answer; the step Script adds after each correct answer
        // clears all options together.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
    }

    public SceneObject Showpiece { get; }
    public SceneObject Case { get; }
    public Section Opening { get; }

    /// <summary>What the second tap on the button brings, before the ending.</summary>
    public Section Finale { get; }

    public double[] Times => [Opening.Start, Finale.Start];

    /// <summary>Call it once the options are staged.</summary>
    public void Script(GlassController game, StoryButton button, Action increaseIndex, Line invitation)
    {
        // Only the first round's options get glass, yet the steps below repeat in every round, so
        // this relies on the rounds sharing those option objects.
        foreach (var option in stage.Rounds[0].Options)
        {
            var glass = stage.Prop(
                Dome(option.Look!.Whole.Size),
                option.Object.Position,
                parent: option.Object,
                order: 3
            );
            glass.Name = GlassController.GlassChild;
            glass.Add(new FadesWith { Leader = option.Object.Picture() });
            // The glass is made once and reused, so each question must start by making it opaque
            // again.
            stage.Every(round => round.Question.Before).Signal(() => glass.Picture().Alpha = 1, "cover an option");
        }
        // Added after the loop, so the covers are restored first and the glass starts to come off
        // 0.7 seconds later.
        stage.Every(round => round.Question.Before).Wait(0.7).Signal(game.StartGlassOff);
        stage
            .Every(round => round.Correct.After)
            .Signal(() => game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the options");

        button.PlaceOn(stage, Controls.GreenButton, new Vector2(2.8f, -2.6f));
        button.EndsIntro(
            stage,
            new("Tap the button to lift the glass.", "Toca el botón para levantar el cristal."),
            Opening
        );
        // The wait matches the 0.9 seconds of the move, so the options' glass and the poof follow
        // once the case has risen.
        Opening
            .Speech.Sound(Sounds.SlideUp)
            .Move(Case, Case.Position + new Vector2(0, 9), seconds: 0.9)
            .Wait(0.9)
            .Signal(game.GlassOff)
            .Effect(Fx.Poof, Showpiece.Position + Vector2.UnitY, scale: 2)
            .Signal(game.VisibleAllOptions)
            .Wait(0.5);
        Opening.End = game.IntroFinished;

        button
            .BeginsEnding(stage, invitation, Finale)
            .Before.Signal(increaseIndex)
            .Signal(() => button.interactionButtonCollider.Enabled = true, "unlock the button");
    }

    /// <summary>Goes over something of that size in units.</summary>
    private static Sprite Dome(Vector2 size)
    {
        var (width, height) = (
            MathF.Round(size.X * Screen.PixelsPerUnit) + 16,
            MathF.Round(size.Y * Screen.PixelsPerUnit) + 36
        );
        return Drawn.Sprite(
            $"glass dome {width}x{height}",
            s =>
            {
                Ink frost = 0xD6F3FF;
                var foot = height / 2 - 16;
                // The second box squares off the lower corners that the radius of 70 would round.
                // With a height of 136, foot is 52: the tall box runs from -84 to 52 and the lower
                // one from 0 to 52.
                var bell = Box(-width / 2, foot - height, width, height, 70) + Box(-width / 2, 0, width, foot, 4);
                s.Bold(Disc(0, foot - height - 10, 12), frost, 2);
                s.Flat(bell, frost.Alpha(0.25f));
                s.Edge(bell, Ink.White, 5);
                s.Flat(Box(18 - width / 2, foot - height + 64, 10, height / 3, 5), Ink.White);
            }
        );
    }
}
