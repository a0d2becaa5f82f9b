/*
 * Builds the city scene: a billboard with two picture props on the same spot, a subject balloon,
 * the options on their posts, and the extra timeline sections. Build first draws RoundCount + 2
 * pictures with Drawing, then hands them and both props to Game010_ChallengehandlerOverride, which
 * swaps them during play. The controller has to exist before the loop over the rounds, because
 * that loop fills its timelineJumpTimeOnSkip array and hooks FadeOutCorrectOptionImage to each
 * solved round. The sizes and TransitionTime come from the controller's constants, so the timeline
 * and the picture change keep the same pace.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game010.Game010_ChallengehandlerOverride;

namespace Tembra.Games.Challenge.Game010;

/// <summary>
/// In the city, the child finds the sign with as many dots as the numeral says, and a drawing on the billboard gets its
/// colors.
/// </summary>
public sealed class Game010Scene() : ChallengeScene(10, Setting.City, new MatchTheNumeral(level: 1))
{
    private static readonly Vector2 Billboard = new(2.4f, 2.2f);

    private static Sprite Post =>
        Drawn.Sprite(
            "sign post",
            s =>
            {
                s.Shadow(0, 108, 44);
                s.Bold(Box(-9, 72, 18, 30, 5) + Box(-30, 96, 60, 14, 6), Paints.Steel, 3);
            }
        );

    protected override Line Story =>
        new("Let's color the picture on the big sign!", "¡Vamos a colorear el dibujo del cartel!");

    protected override void Build(Stage stage)
    {
        // The index is the number of colored steps, so entry 0 is still without color. With five
        // rounds there would be seven pictures, 0 to 6, and only number 6 would exceed RoundCount
        // and get the rainbow.
        Sprite[] pictures = [.. Enumerable.Range(0, RoundCount + 2).Select(Drawing)];
        stage.Board(380, 220, Billboard, order: -15);
        // The second prop lies one order above the first, so it can grow over it. It starts
        // unseen, hidden and small, the same state in which ChangePicture leaves it after each
        // swap.
        var (now, next) = (
            stage.Prop(pictures[0], Billboard, order: -14),
            stage.Prop(pictures[1], Billboard, order: -13).Unseen().Hidden()
        );
        (now.Scale, next.Scale) = (new Vector2(FullSize), new Vector2(StartingSize));
        // The array of jump times holds only zeros here; the loop over the rounds below writes
        // into this same array.
        var game = stage.Controller(
            new Game010_ChallengehandlerOverride
            {
                BGSprites = pictures,
                BGObject = now,
                BGObjectNext = next,
                timelineJumpTimeOnSkip = new double[RoundCount],
            }
        );
        stage.Subjects(
            new()
            {
                On = Holders.Balloon(Hue.Red),
                Motion = Motions.Bob,
                Area = Bounds.Around(new(-2.5f, 1.9f), new(2.6f, 4)),
            }
        );
        stage.Options(new() { Size = new(2.1f), Layout = Layout.Row(y: -2.45f) });
        // Only the first round's options are walked. Each post hangs on the parent of its option,
        // beside the option rather than under it, so FadesWith is what ties its fading to the
        // option's picture.
        foreach (var option in stage.Rounds[0].Options)
            stage
                .Prop(Post, option.Object.Position, parent: option.Object.Parent, order: 2)
                .Add(new FadesWith { Leader = option.Object.Picture() });
        foreach (var round in stage.Rounds)
        {
            // A round that follows a skipped one opens here, with its own line, and then joins the
            // normal question. The start is stored under the zero-based round index, and
            // OpeningTime reads it back with ChallengeId - 1.
            var afterSkip = round.Section("opening after a skip");
            afterSkip.Speech.Say(new Line("Here is a new one.", "Aquí va otro."));
            afterSkip.Then(round.Question);
            game.timelineJumpTimeOnSkip[round.Index] = afterSkip.Start;
            // ChangePicture runs on its own once signaled, so the timeline waits the same
            // TransitionTime to keep from moving on before the picture has been swapped.
            round.Solved.After.Signal(game.FadeOutCorrectOptionImage).Sound(Sounds.Magic).Wait(TransitionTime);
        }
        stage.Reunites(
            round =>
            {
                // The reunion card shows the numeral and its dots side by side; Beside gives both
                // the same height so that they line up.
                var dots = round.Right.Choice.Picture;
                return Cards.Picture(Groups.Line(Beside(round.Lesson.Shown[0], dots), dots));
            },
            level: -3.7f,
            size: 1.75f
        );
        foreach (var option in stage.Rounds[^1].Options)
            stage.Ending.Before.Fade(option.Object.Parent!, 0);
    }

    /// <summary>A numeral at the height of the middle of its dots.</summary>
    private static Sprite Beside(Sprite numeral, Sprite dots)
    {
        // Only the canvas takes the height of the dots. The numeral is drawn into a box of its own
        // size, so it is not stretched.
        var (width, height) = (numeral.PixelSize.X, dots.PixelSize.Y);
        return Composed
            .Painted(
                $"{numeral.Name} {height} high",
                width,
                height,
                canvas => canvas.DrawFitted(numeral, Composed.Around(0, 0, width, numeral.PixelSize.Y))
            )
            .Resting(Posture.Floats);
    }

    /// <summary>The drawing with so many of its parts colored in, and at last with a rainbow.</summary>
    private Sprite Drawing(int steps) =>
        Drawn.Sprite(
            $"drawing with {steps} colors",
            s =>
            {
                // A part has its ink once steps has reached the part's number, and is linen before
                // that. With steps = 2 the background and the grass are colored, while the disc of
                // step 3 is still pale.
                Ink Colored(int step, Ink ink) => steps >= step ? ink : Paints.Linen;
                var canvas = Box(-230, -140, 460, 280, 10);
                s.Bold(canvas.Rounded(14), Paints.Timber, 6);
                s.Flat(canvas, Colored(1, 0x9FDCFF));
                // The radius shrinks by 16 per band, from 200 to 152, which equals the line width,
                // so the four bands touch without gaps. The arcs end at y = 90 and are drawn
                // before the grass, which spans 76 to 136 and covers their ends.
                for (int band = 0; band < 4 && steps > RoundCount; band++)
                    s.Line(
                        $"M{-200 + 16 * band} 90A{200 - 16 * band} {200 - 16 * band} 0 0 1 {200 - 16 * band} 90",
                        Paints.Bright(band),
                        16
                    );
                s.Bold(Disc(-160, -80, 32), Colored(3, Paints.Lemon), 4);
                s.Bold(Box(-226, 76, 452, 60, 8), Colored(2, Paints.Grass), 4);
                s.Bold(Box(122, 20, 24, 84, 4), Colored(4, Paints.Bark), 4);
                s.Bold(Disc(134, -12, 56), Colored(4, Paints.Leaves), 4);
                s.Bold(Box(-80, 0, 130, 104, 4), Colored(5, Paints.Lemon), 4);
                s.Bold(Polygon(-100, 4, -15, -74, 70, 4).Rounded(4), Colored(5, Paints.Cherry), 4);
                s.Bold(Arch(-15, 104, 36, 62), Colored(5, Paints.Cobalt), 4);
            }
        );
}
