using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Machines;

/// <summary>A machine on legs, whose cogs turn at every right answer.</summary>
public sealed class Machine
{
    public static readonly Vector2 Middle = new(0, 1.6f);
    private const float Rim = 0.4f;

    private readonly Stage stage;

    /// <param name="size">Of its casing, in pixels.</param>
    public Machine(Stage stage, Hue hue, Vector2 size)
    {
        this.stage = stage;
        stage.OwnSubjects();
        Body = stage.Prop(Casing(hue, size), Middle, order: -12);
        var rightAnswers = stage.Every(round => round.Correct.Before);
        foreach (var side in (int[])[-1, 1])
        {
            var axle = Middle + new Vector2(side * size.X / 2 / Screen.PixelsPerUnit, -0.8f);
            rightAnswers.Play(stage.Prop(WorkshopArt.Cog, axle, size: 1.7f, order: -13), Motions.Spin);
        }
    }

    public SceneObject Body { get; }

    /// <summary>A pane with a picture for every round.</summary>
    public SpriteRenderer Window(Vector2 offset, Vector2 size, Func<StagedRound, Sprite> picture)
    {
        var pixels = size * Screen.PixelsPerUnit;
        stage.Prop(stage.Furniture.Board((int)pixels.X, (int)pixels.Y), Middle + offset, order: -11);
        return Changing(Middle + offset, order: -10, round => Fit(picture(round), size));
    }

    /// <summary>A part that looks different in every round.</summary>
    public SpriteRenderer Changing(Vector2 at, int order, Func<StagedRound, Sprite> look)
    {
        var part = stage.Prop(look(stage.Rounds[0]), at, order: order).Picture();
        foreach (var round in stage.Rounds)
            round.Prepare(() => part.Sprite = look(round));
        return part;
    }

    /// <summary>Three windows side by side, for each round's pictures. The right answer goes into their gap.</summary>
    public void Row(Vector2 pane)
    {
        var row = Enumerable
            .Range(0, 3)
            .Select(place => Window(new((place - 1) * (pane.X + Rim / 2), 0), pane, round => Shown(round, place)))
            .ToArray();
        foreach (var round in stage.Rounds)
        {
            var gap = row[round.Lesson.Shown.ToList().FindIndex(picture => picture.Name == Choices.Gap.Name)];
            round.FillsGap(() => gap.Sprite = Fit(round.Right.Choice.Picture, pane), at: gap.Owner);
        }
    }

    public static Sprite Fit(Sprite picture, Vector2 window) => picture.Fitted(window.X - Rim, window.Y - Rim);

    /// <summary>Has the machine do its work at each right answer. Call it once the options are staged.</summary>
    public void Runs(MachineController game)
    {
        game.sparkle = Fx.Sparkle.Create();
        stage.PointOutOptions(game.WiggleOption);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Spin).Play(Body, Motions.Squash);
        stage.Every(round => round.Correct.After).Signal(game.PlayRandomRewardAnimation).Wait(0.1);
    }

    /// <summary>The answer lands in a gap of its own size.</summary>
    private static Sprite Shown(StagedRound round, int place) =>
        round.Lesson.Shown[place] is var shown && shown.Name == Choices.Gap.Name
            ? Choices.GapFor(round.Lesson.Right[0].Picture)
            : shown;

    private static Sprite Casing(Hue hue, Vector2 size) =>
        Drawn.Sprite(
            $"{hue} machine {size.X}x{size.Y}",
            s =>
            {
                const float Ground = 230;
                var leg = size.X * 0.3f;
                foreach (var foot in (float[])[-leg - 15, leg + 15])
                    s.Shadow(foot, Ground, 48);
                s.Bold((Box(leg, 0, 30, Ground) + Box(leg - 22, Ground - 14, 74, 20, 8)).Paired, Paints.Steel, 4);
                s.Bold(Box(-size.X / 2, -size.Y / 2, size.X, size.Y, 36), new Ink(hue.Color), 10);
                s.Flat(
                    (Disc(size.X / 2 - 20, size.Y / 2 - 20, 6) + Disc(size.X / 2 - 20, 20 - size.Y / 2, 6)).Paired,
                    Paints.Linen
                );
            }
        );
}
