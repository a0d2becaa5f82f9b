/*
 * Guards the layout of the game projects with two kinds of check. Some tests walk the exported
 * types of the built assemblies by reflection, and others search the source text, which also shows
 * uses that leave no trace in a base type. Each test gathers the offenders by name and asserts
 * that there are none, so a failure lists what has to move. The text checks need the source tree
 * to be present at the path where the tests were compiled.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Tembra.Games.Guided.Game029;
using Tembra.Hosting;

namespace Tembra.Games.Tests;

/// <summary>Keeps what games share where everybody finds it.</summary>
public sealed partial class LayoutTests
{
    /// <summary>
    /// Counted in steps below ChallengeController: a template is 1, a set built on it 2, and a game
    /// built on that set 3.
    /// </summary>
    private const int DeepestChain = 3;

    /// <summary>
    /// The dot at the end of the prefix keeps an assembly called just "Tembra.Games" out of the
    /// families.
    /// </summary>
    private static IEnumerable<Assembly> Families =>
        BuiltScenes.Assemblies.Where(assembly =>
            assembly.GetName().Name!.StartsWith("Tembra.Games.", StringComparison.Ordinal)
        );

    /// <summary>
    /// Folders named after a game in place of its number, and those for what several games of one family share.
    /// </summary>
    private static readonly string[] NamedFolders =
    [
        "Balloons",
        "Bees",
        "Birthday",
        "Burgers",
        "CarRace",
        "Painting",
        "RotatePuzzle",
        "Sets",
        "Train",
        "Welcome",
    ];

    [Fact]
    public void A_family_holds_the_folders_of_its_games_and_what_they_share()
    {
        // The assembly name is cut off the namespace and the next part is the folder:
        // "Tembra.Games.Guided.Game157" leaves ".Game157", which splits into "" and "Game157". A
        // type directly in the family's root namespace gives "" and so counts as a stray.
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
        // The recursion ends only at ChallengeController, so the query must ask IsSubclassOf
        // before it calls this; another type would run past object to a null base.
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
        // Only parents from the same assembly are looked at, so templates that come from elsewhere
        // are allowed.
        var borrowed =
            from family in Families
            from type in family.GetExportedTypes()
            let parent = type.BaseType
            where parent?.Assembly == family && parent.Namespace != type.Namespace
            where
                !parent.Namespace!.Contains(".Painting")
                && !parent.Namespace.Contains(".Sets.")
                && parent.Namespace != typeof(GP_Game_029ChallengeController).Namespace
            select $"{type.FullName} from {parent.FullName}";

        Assert.Empty(borrowed);
    }

    [Fact]
    public void No_game_names_the_folder_of_another_either()
    {
        var borrowed =
            from source in GameSources()
            from Match use in FolderInUse().Matches(source.Text)
            let folder = use.Groups["folder"].Value
            where folder != source.Folder && folder is not ("Painting" or "Sets" or "Game029")
            select $"{source.File}: {use.Value}";

        Assert.Empty(borrowed);
    }

    [Fact]
    public void Parts_of_a_thing_are_found_by_name_and_not_by_their_place_among_its_children() =>
        Assert.Empty(GameSources().Where(source => source.Text.Contains(".Children[")).Select(source => source.File));

    private static IEnumerable<(string File, string Folder, string Text)> GameSources([CallerFilePath] string here = "")
    {
        // The compiler fills in the path of this source file. It is used as if it were a folder,
        // so the first ".." drops the file name and the other two climb out of the project and
        // tests folders. Files lying directly in a project, outside any folder, are not read.
        var root = Path.GetFullPath("../../../src", here);
        return from project in Directory.GetDirectories(root, "Tembra.Games*")
            from folder in Directory.GetDirectories(project)
            let name = Path.GetFileName(folder)
            where name is not ("bin" or "obj")
            from file in Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories)
            select (Path.GetRelativePath(root, file), name, File.ReadAllText(file));
    }

    [GeneratedRegex(@"^Game\d+$")]
    private static partial Regex GameFolder();

    /// <summary>By its full name, as a using line has it, or by the short one that its neighbours can use.</summary>
    [GeneratedRegex(
        @"Tembra\.Games\.(Assessment|Challenge|Drawing|Guided|Named)\.(?<folder>\w+)|\b(?<folder>Game\d+)\."
    )]
    private static partial Regex FolderInUse();
}
