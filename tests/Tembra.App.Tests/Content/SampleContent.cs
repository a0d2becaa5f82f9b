using System.Text;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Server.Content;

namespace Tembra.App.Tests.Content;

/// <summary>
/// Content for the sample curriculum. Its files exist only in bundles, so a scene that reads one has loaded them.
/// </summary>
internal sealed class SampleContent
{
    public const int GameBytes = 1000;

    public static readonly string[] Games = [.. SampleCurriculum.Games.Select(game => game.Scene)];

    /// <summary>Changing it gives every game's bundle a new version at the backend's next start.</summary>
    public string Edition { get; set; } = "first";

    /// <summary>What each scene that was loaded found in its own file and in the shared one.</summary>
    public List<string> Played { get; } = [];

    /// <summary>The names of the bundles that are whole in the cache.</summary>
    public static List<string> Cached =>
        [.. Archives().Select(file => new FileInfo(file).Directory!.Parent!.Name).Order(StringComparer.Ordinal)];

    public static string[] Archives(string bundle = "") =>
        Directory.GetFiles(
            Directory.CreateDirectory(Path.Combine(FetchablesManager.cachePath, bundle)).FullName,
            "*.bundle",
            SearchOption.AllDirectories
        );

    public TestApp NewApp(bool withScreens = false) => WithScenes(new TestApp(Use, withScreens));

    /// <summary>The sample scenes stand in for the real games of the same names.</summary>
    public TestApp WithScenes(TestApp app)
    {
        foreach (var name in Games)
            SceneLoader.Catalog.Replace(
                SceneRecipe.Of(
                    name,
                    () => Played.Add($"{Assets.ReadText($"sample/{name}")?.Trim()}, {Assets.ReadText("sample/praise")}")
                )
            );
        return app;
    }

    private static ContentFile Text(string path, string text) =>
        new(path, text.Length, text, () => Encoding.ASCII.GetBytes(text));

    private static ContentItem Picture(string label, string key) =>
        new(
            $"picture_{key}",
            label,
            [key],
            [new("p.png", 100, "", () => ImageCodec.ToPng(Sprite.Painted(key, 8, 8, _ => { }).ToImage(8, 8)))]
        )
        {
            Asset = "p.png",
        };

    private BackendOptions Use(BackendOptions options) => SampleCurriculum.Use(options) with { Content = Items };

    private IEnumerable<ContentItem> Items() =>
        [
            .. Games.Select(name => new ContentItem(
                name,
                FetchablesManager.GameLabel,
                [name],
                [Text($"sample/{name}", $"{name} {Edition}".PadRight(GameBytes)), Text("sample/praise", "well done")]
            )),
            new("zone", FetchablesManager.wotZonesLabel, ["Zone"], [Text("zones/map", Edition)]),
            Picture(FetchablesManager.gameIconLabel, "game_001"),
            Picture(FetchablesManager.screenshotsLabel, "001"),
        ];
}
