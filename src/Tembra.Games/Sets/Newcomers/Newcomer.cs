using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Newcomers;

public static class Newcomer
{
    /// <summary>
    /// What a round counts at first, with its things as large as they will be when one has come or gone.
    /// </summary>
    public static Sprite GroupBefore(this Round round) => GroupOf(round, round.Quantities[0].Count);

    /// <summary>The same things once there is one more or one less.</summary>
    public static Sprite GroupAfter(this Round round)
    {
        var count = (int)round.Right[0].Value;
        var group = GroupOf(round, count);
        return count > round.Quantities[0].Count ? group.WithNewcomer(count) : group;
    }

    /// <summary>A group whose last thing, which is the one more, has a glow around it.</summary>
    private static Sprite WithNewcomer(this Sprite group, int count)
    {
        var (size, place) = (group.PixelSize, LastOf(group, count));
        return Composed.Painted(
            $"{group.Name}, the last one new",
            size.X,
            size.Y,
            canvas =>
            {
                new Sketch(canvas).Flat(place, new Ink(Hue.Pink.Color).Light(0.3f));
                canvas.DrawFitted(group, Composed.Around(0, 0, size.X, size.Y));
            }
        );
    }

    /// <summary>A group whose last thing, which is the one less, is on its way out.</summary>
    public static Sprite WithLeaver(this Sprite group, int count)
    {
        var (size, place) = (group.PixelSize, LastOf(group, count));
        return Composed.Painted(
            $"{group.Name}, the last one leaving",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(group, Composed.Around(0, 0, size.X, size.Y));
                new Sketch(canvas).Flat(place, new Ink(Palette.Paper).Alpha(0.8f));
            }
        );
    }

    private static Sprite GroupOf(Round round, int count)
    {
        var (thing, before) = round.Quantities[0];
        return Groups.Of(thing, count, roomFor: Math.Max(before, (int)round.Right[0].Value));
    }

    private static Form LastOf(Sprite group, int count)
    {
        var columns = (int)Math.Ceiling(Math.Sqrt(count));
        var rows = (count + columns - 1) / columns;
        var cell = group.PixelSize.X / columns;
        return Forms.Disc((count - (rows - 1) * columns - 1) / 2f * cell, (rows - 1) / 2f * cell, 0.5f * cell);
    }
}
