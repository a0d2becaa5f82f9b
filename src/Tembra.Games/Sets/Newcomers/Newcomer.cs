using SkiaSharp;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Newcomers;

/// <summary>
/// Groups that one joins or leaves. The others stay where they are, so that nothing is seen to change but the one.
/// </summary>
public static class Newcomer
{
    /// <summary>How much of a board the group on it takes up.</summary>
    private const float Filled = 0.8f;

    /// <summary>What a round counts at first.</summary>
    public static Sprite GroupBefore(this Round round) => GroupOf(round, round.Quantities[0].Count);

    /// <summary>The same things once there is one more or one less.</summary>
    public static Sprite GroupAfter(this Round round)
    {
        var count = (int)round.Right[0].Value;
        var group = GroupOf(round, count);
        return count > round.Quantities[0].Count ? group.WithNewcomer(count) : group;
    }

    /// <summary>Where its things are on a board. The last of them is the one that joins or leaves.</summary>
    public static Vector2[] PlacesOn(this Round round, Bounds board)
    {
        var count = MostOf(round);
        var (columns, rows) = GridOf(count);
        var cell = Filled * Math.Min(board.Width / columns, board.Height / rows);
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(index =>
                {
                    var (row, inRow) = (index / columns, Math.Min(columns, count - index / columns * columns));
                    return board.Center + cell * new Vector2(index % columns - (inRow - 1) / 2f, (rows - 1) / 2f - row);
                }),
        ];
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

    private static int MostOf(Round round) => Math.Max(round.Quantities[0].Count, (int)round.Right[0].Value);

    private static Sprite GroupOf(Round round, int count)
    {
        var most = MostOf(round);
        var group = Groups.Of(round.Quantities[0].Thing, most, roomFor: most);
        if (count == most)
            return group;
        var (size, last) = (group.PixelSize, LastOf(group, most));
        return Composed.Painted(
            $"{group.Name}, without the last one",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.ClipRect(last.Bounds, SKClipOperation.Difference);
                canvas.DrawFitted(group, Composed.Around(0, 0, size.X, size.Y));
            }
        );
    }

    private static (int Columns, int Rows) GridOf(int count)
    {
        var columns = (int)Math.Ceiling(Math.Sqrt(count));
        return (columns, (count + columns - 1) / columns);
    }

    private static Form LastOf(Sprite group, int count)
    {
        var (columns, rows) = GridOf(count);
        var cell = group.PixelSize.X / columns;
        return Forms.Disc((count - (rows - 1) * columns - 1) / 2f * cell, (rows - 1) / 2f * cell, 0.5f * cell);
    }
}
