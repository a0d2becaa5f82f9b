using Tembra.Art.Sketching;

namespace Tembra.Art.Children.Clothes;

/// <summary>The colours that clothes come in.</summary>
internal static class Dyes
{
    public static readonly (string Name, Ink Ink) Red = ("Red", 0xF2504F);
    public static readonly (string Name, Ink Ink) Orange = ("Orange", 0xFF9736);
    public static readonly (string Name, Ink Ink) Yellow = ("Yellow", 0xFFD43B);
    public static readonly (string Name, Ink Ink) Green = ("Green", 0x55C25A);
    public static readonly (string Name, Ink Ink) Teal = ("Teal", 0x22BFB4);
    public static readonly (string Name, Ink Ink) Blue = ("Blue", 0x3B93F5);
    public static readonly (string Name, Ink Ink) Denim = ("Denim", 0x4A6FB8);
    public static readonly (string Name, Ink Ink) Purple = ("Purple", 0xA46BE8);
    public static readonly (string Name, Ink Ink) Pink = ("Pink", 0xFF8CC0);
    public static readonly (string Name, Ink Ink) Tan = ("Tan", 0xD9AE72);
    public static readonly (string Name, Ink Ink) Brown = ("Brown", 0x9A6238);
    public static readonly (string Name, Ink Ink) Black = ("Black", 0x454058);
    public static readonly (string Name, Ink Ink) White = ("White", 0xF7F8FC);

    /// <summary>The ones that children can win every cut in.</summary>
    private static readonly (string Name, Ink Ink)[] Bright = [Red, Orange, Yellow, Green, Teal, Blue, Purple, Pink];

    /// <summary>
    /// One cut in several colours, numbered on from <paramref name="firstIndex"/>, and in every other bright colour.
    /// All but the first are rewards, of which a child wins one every few games for years.
    /// </summary>
    public static IEnumerable<T> InColors<T>(
        int firstIndex,
        string cut,
        (string Name, Ink Ink)[] colors,
        Func<int, string, Ink, T> make
    )
        where T : Garment
    {
        const int furtherIndexes = 100;
        const int indexesPerCut = 10;
        var further = furtherIndexes + indexesPerCut * firstIndex;
        return
        [
            .. colors.Select((color, place) => Make(color, firstIndex + place)),
            .. Bright.Index().ExceptBy(colors, one => one.Item).Select(one => Make(one.Item, further + one.Index)),
        ];

        T Make((string Name, Ink Ink) color, int index) =>
            make(index, $"{color.Name} {cut}", color.Ink) with
            {
                IsReward = index != firstIndex,
            };
    }
}
