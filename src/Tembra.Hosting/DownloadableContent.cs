/*
 * Works out one list of downloadable items, on first request, and hands out the same list
 * afterwards. Scenes with a label get the files named in their lists on disk, which FindFiles
 * reads in parallel. Games add pictures that have no file: Picture describes them by path, rough
 * size and stamp, and passes a delegate that draws them when their bytes are wanted.
 */
using System.Collections.Concurrent;
using SkiaSharp;
using Tembra.App.Content;
using Tembra.Art.Backdrops;
using Tembra.Games.Kit;
using Tembra.Server.Catalogue;
using Tembra.Server.Content;

namespace Tembra.Hosting;

/// <summary>
/// What the local backend offers for download: each scene's files, and each game's door icon and screenshot.
/// </summary>
public static class DownloadableContent
{
    /// <summary>
    /// Listing draws nothing, so the real length of a picture is unknown and these estimates stand
    /// in for it.
    /// </summary>
    private const int UsualIconBytes = 17_000;
    private const int UsualScreenshotBytes = 60_000;

    /// <summary>
    /// A module version id changes when its assembly is rebuilt from different code. Picture puts
    /// the id of the game's own assembly in front.
    /// </summary>
    private static readonly string KitAndArtStamp =
        typeof(GameRecipe).Module.ModuleVersionId.ToString() + typeof(Setting).Module.ModuleVersionId;

    /// <summary>
    /// Has to stay above Version, because static initialisers run in textual order and Version
    /// reads this path.
    /// </summary>
    private static readonly string VersionFile = Path.Combine(Assets.Shipped.Folder, "version");

    /// <summary>
    /// Filled once, so lists that change on disk later are not noticed during the run.
    /// </summary>
    private static readonly Lazy<Dictionary<string, ContentFile[]>> FilesByScene = new(FindFiles);

    private static readonly Lazy<IReadOnlyList<ContentItem>> Listed = new(() =>
        [.. Scenes(), .. GameCatalogue.Recipes.SelectMany(PicturesOf)]
    );

    /// <summary>A published folder has a version of its own; a checkout has none.</summary>
    public static string? Version { get; } = File.Exists(VersionFile) ? File.ReadAllText(VersionFile) : null;

    /// <summary>Listing opens no content file and draws no picture.</summary>
    public static IEnumerable<ContentItem> Items() => Listed.Value;

    /// <summary>
    /// A labelled scene without a list is still offered, with no files. The scene's name must match
    /// the list's file name exactly.
    /// </summary>
    private static IEnumerable<ContentItem> Scenes() =>
        from scene in BuiltScenes.All
        let label = SceneFiles.LabelOf(scene)
        where label is not null
        select new ContentItem(scene.Name, label, [scene.Name], FilesByScene.Value.GetValueOrDefault(scene.Name, []));

    private static Dictionary<string, ContentFile[]> FindFiles()
    {
        // Shared by the parallel readers. A null is kept as well, so a path that yielded no file
        // is not tried again; OfType drops it below.
        var found = new ConcurrentDictionary<string, ContentFile?>();
        // Lets a path be looked up as a slice of the list's text, so a string is made only for a
        // path not yet known.
        var byLetters = found.GetAlternateLookup<ReadOnlySpan<char>>();
        ContentFile? Find(ReadOnlySpan<char> path) =>
            byLetters.TryGetValue(path, out var known)
                ? known
                : found.GetOrAdd(
                    path.ToString(),
                    static path => ContentFile.OnDisk(Assets.Shipped.Folder, path, Version)
                );

        return SceneFiles
            .Listed()
            .AsParallel()
            .Select(scene => new { scene, files = SceneFiles.Read(scene, Find).OfType<ContentFile>().ToArray() })
            .ToDictionary(list => list.scene, list => list.files);
    }

    private static IEnumerable<ContentItem> PicturesOf(GameRecipe game)
    {
        var entry = GameCatalogue.Describe(game);
        // The number is padded to three digits: id 42 gives "game_042".
        string[] iconKeys = [game.Name.ToLowerInvariant(), $"game_{entry.Id:000}"];
        yield return Picture(
            game,
            "icon",
            FetchablesManager.gameIconLabel,
            iconKeys,
            UsualIconBytes,
            () => game.DoorPicture
        );

        // For number 7 the key is "007" for a core game, "7GP" for a guided one and "EE007" for a
        // check-up; other kinds get no screenshot.
        if (ScreenshotKey(entry) is { } key)
            yield return Picture(
                game,
                "screenshot",
                FetchablesManager.screenshotsLabel,
                [key],
                UsualScreenshotBytes,
                () => game.Poster
            );
    }

    /// <summary>As the explore screen and the game picker work it out from the scene's name.</summary>
    private static string? ScreenshotKey(CurriculumGame game) =>
        game.Kind switch
        {
            GameKind.Core => $"{game.Number:000}",
            GameKind.Guided => $"{game.Number}GP",
            GameKind.CheckUp => $"EE{game.Number:000}",
            _ => null,
        };

    /// <summary>
    /// The picture is drawn by code, so it may have changed whenever the game's assembly or the art's has.
    /// </summary>
    private static ContentItem Picture(
        GameRecipe game,
        string kind,
        string label,
        string[] keys,
        int size,
        Func<Sprite> picture
    )
    {
        var path = $"{kind}s/{game.Name}.png";
        var stamp = game.GetType().Module.ModuleVersionId + KitAndArtStamp;
        return new($"{kind}_{game.Name}", label, keys, [new(path, size, stamp, () => ToPng(picture()))])
        {
            Asset = path,
        };
    }

    private static byte[] ToPng(Sprite picture)
    {
        using SKImage image = picture.ToImage((int)picture.PixelSize.X, (int)picture.PixelSize.Y);
        return ImageCodec.ToPng(image);
    }
}
