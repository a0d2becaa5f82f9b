namespace Tembra.App.Teachers.Controls;

internal static class Names
{
    /// <summary>Tells classes or schools of one name apart: "Ladybugs", "Ladybugs (2)".</summary>
    public static List<string> Numbered(this IReadOnlyCollection<string> names) =>
        [
            .. names.Select(
                (name, place) =>
                    names.Take(place).Count(name.Equals) is > 0 and var earlier ? $"{name} ({earlier + 1})" : name
            ),
        ];
}
