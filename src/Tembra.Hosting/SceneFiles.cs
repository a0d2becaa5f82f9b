using System.Text;
using Tembra.App.Content;
using Tembra.App.Core;
using Tembra.Art.Speech;
using Tembra.Games.Kit;

namespace Tembra.Hosting;

/// <summary>
/// Which scenes are downloaded, and which content files each of them uses. That is known only by building the scene,
/// so the recording tool lists them ahead, one file a scene.
/// </summary>
public static class SceneFiles
{
    public const string Folder = "scenes";
    public const string ListCommand = "dotnet run --project tools/Tembra.Tools -- scenes";

    private static readonly string[] Zones =
    [
        Constants.TREEHOUSE_SCENE,
        Constants.TREEHOUSE_BASECAMP_SCENE,
        Constants.SOVI_BEACH_SCENE,
        Constants.BORRO_FARM_SCENE,
        Constants.TAZLO_CITY_SCENE,
        Constants.QARO_MAGICAL_FOREST_SCENE,
        Constants.DR_PLIMBO_LUNAR_WORKSHOP_SCENE,
    ];

    /// <summary>The label under which the catalogue lists the scene; null for one that is part of the build.</summary>
    public static string? LabelOf(SceneRecipe scene) =>
        scene is GameRecipe ? FetchablesManager.GameLabel
        : Zones.Contains(scene.Name.Replace("ESP_", "")) ? FetchablesManager.wotZonesLabel
        : null;

    /// <summary>
    /// What a scene's list has to hold: its recordings, and the pictures of all its rounds. It has to be loaded.
    /// </summary>
    public static string[] Of(SceneRecipe scene, IEnumerable<Phrase> spoken) =>
        [
            .. OnStage()
                .Concat(InLaterRounds(scene))
                .Distinct()
                .SelectMany(sprite => sprite.ListAssets())
                .Concat(spoken.Select(phrase => phrase.AssetPath))
                .Distinct()
                .Order(StringComparer.Ordinal),
        ];

    /// <summary>The names of the scenes that have a list.</summary>
    public static string[] Listed() =>
        [
            .. Directory
                .EnumerateFiles(Path.Combine(Assets.Shipped.Folder, Folder), "*.txt")
                .Select(list => Path.GetFileNameWithoutExtension(list)),
        ];

    /// <summary>The path of the scene's list within the content.</summary>
    public static string ListOf(string scene) => $"{Folder}/{scene}.txt";

    /// <summary>The paths in the scene's list; none while it has no list.</summary>
    public static string[] Read(string scene) => [.. Read(scene, static path => path.ToString())];

    /// <summary>
    /// The same, each looked up by its letters: most files are in many lists, and need no new text for each.
    /// </summary>
    public static List<T> Read<T>(string scene, Func<ReadOnlySpan<char>, T> lookUp)
    {
        List<T> found = [];
        if (Path.Combine(Assets.Shipped.Folder, ListOf(scene)) is var list && !File.Exists(list))
            return found;

        ReadOnlySpan<char> text = Encoding.UTF8.GetString(File.ReadAllBytes(list));
        foreach (var line in text.Split('\n'))
            if (!text[line].IsEmpty)
                found.Add(lookUp(text[line]));
        return found;
    }

    private static IEnumerable<Sprite> OnStage() =>
        World.FindAll<SpriteRenderer>(includeInactive: true).Select(renderer => renderer.Sprite).OfType<Sprite>();

    private static IEnumerable<Sprite> InLaterRounds(SceneRecipe scene) =>
        from round in (scene as GameRecipe)?.Rounds ?? []
        from picture in round
            .Shown.Append(round.Answered)
            .Concat(round.Right.Concat(round.Wrong).Select(choice => choice.Picture))
        where picture is not null
        select picture;
}
