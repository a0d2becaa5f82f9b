using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game010.Game010_ChallengehandlerOverride;

namespace Tembra.Games.Challenge.Game010;

/// <summary>
/// In the city, the child finds the sign with as many dots as the numeral says, and a street grows on the billboard.
/// </summary>
public sealed class Game010Scene() : ChallengeScene(10, Setting.City, new MatchTheNumeral(level: 1))
{
    private static readonly Vector2 Billboard = new(1.6f, 2.4f);

    private static Sprite Post =>
        Drawn.Sprite(
            "sign post",
            s =>
            {
                s.Shadow(0, 150, 44);
                s.Bold(Box(-9, 84, 18, 62, 5) + Box(-30, 138, 60, 14, 6), Paints.Steel, 3);
            }
        );

    protected override Line Story =>
        new("Let's paint a new street on the big sign!", "¡Vamos a pintar una calle nueva en el cartel!");

    protected override void Build(Stage stage)
    {
        Sprite[] pictures = [.. Enumerable.Range(0, RoundCount + 2).Select(Street)];
        stage.Prop(stage.Furniture.Table(440, 220), Billboard - Vector2.UnitY * 2.9f, order: -15);
        var (now, next) = (
            stage.Prop(pictures[0], Billboard, order: -14),
            stage.Prop(pictures[1], Billboard, order: -13).Unseen().Hidden()
        );
        (now.Scale, next.Scale) = (new Vector2(FullSize), new Vector2(StartingSize));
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
                Area = Bounds.Around(new(-3.5f, 1.8f), new(2.6f, 4)),
            }
        );
        stage.Options(new() { Size = new(2.4f), Layout = Layout.Row(y: -1.9f) });
        foreach (var option in stage.Rounds[0].Options)
            stage
                .Prop(Post, option.Object.Position, parent: option.Object.Parent, order: 2)
                .Named(Companion)
                .Unseen()
                .Add(new FadesWith { Leader = option.Object.Picture() });
        stage.ClearsForEnding = false;
        foreach (var round in stage.Rounds)
        {
            var afterSkip = round.Section("opening after a skip");
            afterSkip.Speech.Say(new Line("Here is a new one.", "Aquí va otro."));
            afterSkip.Then(round.Question);
            game.timelineJumpTimeOnSkip[round.Index] = afterSkip.Start;
            Steps
                .Together([round.Correct.After, round.Skip.After])
                .Signal(game.FadeOutCorrectOptionImage)
                .Sound(Sounds.Magic)
                .Wait(TransitionTime);
        }
        foreach (var option in stage.Rounds[^1].Options)
            stage.Ending.Before.Fade(option.Object.Parent!, 0);
        stage.Ending.Before.Fade(stage.Rounds[^1].Group, 0);
    }

    /// <summary>The painting after so many steps: a house for each round, and at last a rainbow.</summary>
    private Sprite Street(int steps) =>
        Drawn.Sprite(
            $"painted street {steps}",
            s =>
            {
                var canvas = Box(-280, -160, 560, 320, 10);
                s.Bold(canvas.Rounded(14), Paints.Timber, 6);
                s.Fade(canvas, 0x9FDCFF, 0xE6F7FF);
                s.Flat(Disc(-220, -104, 32), Paints.Lemon);
                for (int band = 0; band < 4 && steps > RoundCount; band++)
                    s.Line(
                        $"M{-230 + 16 * band} 110A{230 - 16 * band} {240 - 16 * band} 0 0 1 {230 - 16 * band} 110",
                        Paints.Bright(band),
                        16
                    );
                s.Flat(Box(-280, 104, 560, 56, 10), Paints.Grass);
                for (int house = 0; house < Math.Min(steps, RoundCount); house++)
                {
                    var (x, height) = (106 * house - 212, 90 + house * 37 % 70);
                    s.Bold(Box(x - 42, 118 - height, 84, height, 4), Paints.Bright(house), 5);
                    s.Bold(Polygon(x - 50, 118 - height, x, 76 - height, x + 50, 118 - height), Paints.Bark, 4);
                    s.Flat(
                        Arch(x, 118, 26, 40)
                            + Box(x - 28, 132 - height, 20, 22, 3)
                            + Box(x + 8, 132 - height, 20, 22, 3),
                        Paints.Linen
                    );
                }
            }
        );
}
