using System.Reflection;

namespace Tembra.Art.Things;

/// <summary>
/// Every thing that lessons can show and name, one file a topic in Catalogue/. The <c>picture</c> tool adds one.
/// </summary>
public static partial class Pictures
{
    private static Thing[]? all;

    /// <summary>The whole catalogue, by topic and English name.</summary>
    public static IReadOnlyList<Thing> All =>
        all ??= [
            .. typeof(Pictures)
                .GetFields(BindingFlags.Public | BindingFlags.Static)
                .Select(entry => (Thing)entry.GetValue(null)!)
                .OrderBy(thing => thing.Topic)
                .ThenBy(thing => thing.English.Name, StringComparer.Ordinal),
        ];
}
