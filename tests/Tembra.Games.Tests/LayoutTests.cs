using System.Reflection;
using System.Text.RegularExpressions;
using Tembra.Games.Guided.Game029;
using Tembra.Hosting;

namespace Tembra.Games.Tests;

/// <summary>Keeps what games share where everybody finds it.</summary>
public sealed partial class LayoutTests
{
    private const int DeepestChain = 3;

    private static IEnumerable<Assembly> Families =>
        BuiltScenes.Assemblies.Where(assembly =>
            assembly.GetName().Name!.StartsWith("Tembra.Games.", StringComparison.Ordinal)
        );

    /// <summary>Folders named after a game in place of its number, and the canvas that all drawing games share.</summary>
    private static readonly string[] NamedFolders =
    [
        "Balloons",
        "Bees",
        "Birthday",
        "Burgers",
        "CarRace",
        "Painting",
        "RotatePuzzle",
        "Train",
        "Welcome",
    ];

    [Fact]
    public void A_family_holds_the_folders_of_its_games_and_nothing_else()
    {
        var strays =
            from family in Families
            from type in family.GetExportedTypes()
            let folder = type.Namespace![family.GetName().Name!.Length..].Split('.').ElementAtOrDefault(1) ?? ""
            where !GameFolder().IsMatch(folder) && !NamedFolders.Contains(folder)
            select type.FullName;

        Assert.Empty(strays);
    }

    [Fact]
    public void No_controller_stands_deeper_than_a_template_and_a_set()
    {
        static int Depth(Type type) => type == typeof(ChallengeController) ? 0 : 1 + Depth(type.BaseType!);

        var deep =
            from assembly in BuiltScenes.Assemblies
            from type in assembly.GetExportedTypes()
            where type.IsSubclassOf(typeof(ChallengeController)) && Depth(type) > DeepestChain
            select type.FullName;

        Assert.Empty(deep);
    }

    [Fact]
    public void No_game_derives_from_another_but_for_one_family_of_cards()
    {
        var borrowed =
            from family in Families
            from type in family.GetExportedTypes()
            let parent = type.BaseType
            where parent?.Assembly == family && parent.Namespace != type.Namespace
            where
                !parent.Namespace!.Contains(".Painting")
                && parent.Namespace != typeof(GP_Game_029ChallengeController).Namespace
            select $"{type.FullName} from {parent.FullName}";

        Assert.Empty(borrowed);
    }

    [GeneratedRegex(@"^Game\d+$")]
    private static partial Regex GameFolder();
}
