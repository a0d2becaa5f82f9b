using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.SignalFlags;

/// <summary>Signal flags for a ship, which hang on a rope by their upper edges in a pattern.</summary>
public static class SignalFlag
{
    /// <summary>The things of which a round's pattern is made, once through.</summary>
    public static Thing[] Unit(StagedRound round) =>
        [.. round.Lesson.Quantities.SelectMany(run => Enumerable.Repeat(run.Thing, run.Count))];

    /// <summary>A square flag that is cut out below. Each thing of a pattern has its own color.</summary>
    public static Sprite Of(StagedRound round, Thing thing, float side)
    {
        var hue = Hue.At(round.Number + Array.IndexOf(Unit(round), thing));
        return Composed
            .Painted(
                $"{hue} flag with {thing.English.Name}",
                120,
                120,
                canvas =>
                {
                    var s = new Sketch(canvas);
                    s.Bold(Polygon(-55, -56, 55, -56, 55, 56, 0, 34, -55, 56).Rounded(3), new Ink(hue.Color), 5);
                    s.Flat(Polygon(-45, -46, 45, -46, 45, 38, 0, 21, -45, 38).Rounded(3), Ink.White);
                    canvas.DrawFitted(thing, Composed.Around(0, -10, 74, 74));
                }
            )
            .Fitted(side, side);
    }

    /// <summary>When the game ends, the patterns of the earlier rounds lie on the pier, two in a row.</summary>
    public static void LaysOutPatterns(this Stage stage, float side)
    {
        foreach (var (row, rounds) in stage.Rounds.SkipLast(1).Chunk(2).Reverse().Index())
        {
            var patterns = rounds
                .Select(round => Groups.Line([.. Unit(round).Select(thing => Of(round, thing, side))]))
                .ToList();
            var widest = patterns.Max(pattern => pattern.Size.X);
            stage.Reunites(patterns, level: -3.85f + 1.45f * row, step: widest + 0.6f, size: widest, isToScale: true);
        }
    }
}
