namespace Tembra.Games.Kit.Options;

/// <summary>Where the options of each round lie.</summary>
/// <param name="Places">From the number of options and the round's index, the middle of each.</param>
public sealed record Layout(Func<int, int, Vector2[]> Places)
{
    /// <summary>The object layer of things that are meant to lie over one another.</summary>
    public const string PileLayer = "Pile";

    private const float WidestStep = 3.9f;

    /// <summary>Which part of an option lies on its place: 0 its feet, a half its middle, 1 its top.</summary>
    public float Anchor { get; init; } = 0.5f;

    /// <summary>Whether the options stand on the ground or on furniture, and so have a shadow under them.</summary>
    public bool Stands => Anchor < 0.1f;

    /// <summary>Whether they hang from a line or a branch.</summary>
    public bool Hangs => Anchor > 0.9f;

    /// <summary>Whether they have grown where they hang.</summary>
    public bool Ripens { get; init; }

    /// <summary>What the options stand on or hang from, with its pivot at the height of their places.</summary>
    public Func<Setting, Sprite>? Furniture { get; init; }

    /// <summary>What holds a card to its place, and is left there when the card is taken.</summary>
    public Sprite? Clip { get; init; }

    /// <summary>Lets options lie over one another.</summary>
    public bool IsPile { get; init; }

    public static Layout Row(float y = -2, float width = 10.2f, float x = 0) =>
        new((count, _) => [.. Spread(count, width).Select(offset => new Vector2(x + offset, y))]);

    public static Layout Column(float x, float height = 8, float y = 0.2f) =>
        new((count, _) => [.. Spread(count, height).Select(offset => new Vector2(x, y - offset))]);

    /// <summary>A rainbow, or a bowl when the rise is negative.</summary>
    public static Layout Arc(float y = -2, float rise = 1, float width = 10.2f) =>
        new(
            (count, _) =>
                [
                    .. Spread(count, width)
                        .Select(x => new Vector2(x, y + rise * (1 - MathF.Pow(x / Spread(count, width)[^1], 2)))),
                ]
        );

    public static Layout Grid(int columns, Bounds? area = null) =>
        new((count, _) => Cells(count, columns, area ?? Floor.Play));

    /// <summary>A different scattering in each round: side by side, at heights that change.</summary>
    public static Layout Scatter(Bounds? area = null, float optionHeight = 2.9f) =>
        new(
            (count, round) =>
            {
                var (room, dice) = (area ?? Floor.Play, new Random(31 * count + round));
                var (reach, side) = (Math.Max(0, room.Height - optionHeight) / 2, dice.Next(2));
                return
                [
                    .. Spread(count, room.Width)
                        .Select(
                            (x, i) =>
                                room.Center
                                + new Vector2(
                                    x,
                                    reach * (0.25f + 0.75f * dice.NextSingle()) * ((i + side) % 2 == 0 ? 1 : -1)
                                )
                        ),
                ];
            }
        );

    public static Layout Ground(float y = -3.4f, float width = 10.2f) => Row(y, width) with { Anchor = 0 };

    public static Layout Shelf(float y = -2.9f) =>
        Ground(y, 9.8f) with
        {
            Furniture = setting => setting.Shelf(820, y),
        };

    public static Layout Table(float y = -2.5f) =>
        Ground(y, 9.6f) with
        {
            Furniture = setting => setting.Furniture.Table(820, 120).WithPivot(0.5f, 0.93f),
        };

    public static Layout Branch(float y = 3.2f) =>
        Row(y) with
        {
            Anchor = 0.96f,
            Furniture = _ => Supports.Branch,
            Ripens = true,
        };

    public static Layout WashingLine(float y = 2.6f) =>
        Row(y) with
        {
            Anchor = 0.96f,
            Furniture = _ => Supports.Rope,
            Clip = WashingDayArt.Peg,
        };

    public static Layout At(params Vector2[] places) => new((_, _) => places);

    private static float[] Spread(int count, float width)
    {
        var step = Math.Min(WidestStep, width / count);
        return [.. Enumerable.Range(0, count).Select(i => step * (i - (count - 1) / 2f))];
    }

    private static Vector2[] Cells(int count, int columns, Bounds area) =>
        [
            .. Enumerable
                .Range(0, count)
                .Chunk(columns)
                .Zip(Spread((count + columns - 1) / columns, area.Height))
                .SelectMany(row =>
                    Spread(row.First.Length, area.Width * row.First.Length / columns)
                        .Select(x => area.Center + new Vector2(x, -row.Second))
                ),
        ];
}
