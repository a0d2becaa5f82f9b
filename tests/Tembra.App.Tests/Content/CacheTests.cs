/*
 * Checks how downloaded games are kept, listed and evicted when room runs short, using sample
 * content and a TestApp. FetchablesManager downloads, CacheManager holds the limit and the list of
 * cached games, and the results are read from the cache folder or from that list. HaveRoomForGames
 * fakes the free space by the number of games on disk, so eviction and refusal happen at a known
 * point. Some tests restart the app to see what the next run makes of the files left behind.
 */
using Tembra.Playtesting;

namespace Tembra.App.Tests.Content;

public sealed class CacheTests : IDisposable
{
    private const long Megabyte = 1_000_000;

    private static readonly string[] Three = ["Game_001", "Game_002", "Game_003"];

    private readonly SampleContent content = new();
    /// <summary>
    /// Not readonly, since a restart returns a new app, and Dispose has to end the latest one.
    /// </summary>
    private TestApp app;

    public CacheTests() => app = content.NewApp().Start();

    private static FetchablesManager Manager => FetchablesManager.Instance;

    private static CacheManager Cache => CacheManager.Instance;

    private static string ListFile => Constants.appDataPath + "gameList.txt";

    /// <summary>
    /// Keeps the order of Cached and leaves out shared content.
    /// </summary>
    private static IEnumerable<string> CachedGames => SampleContent.Cached.Intersect(SampleContent.Games);

    public void Dispose() => app.Dispose();

    [Theory]
    [InlineData(2000, 1790, 1, true, false)]
    [InlineData(2000, 1791, 1, true, true)]
    [InlineData(2000, 1791, 1, false, false)]
    [InlineData(1005, 905, 0, true, false)]
    [InlineData(1015, 914, 0, true, true)]
    public void A_download_needs_ten_times_its_size_under_the_limit(
        int limit,
        int used,
        int size,
        bool lower,
        bool isFull
    )
    {
        // With lower set, a tenth of the limit stays free: 1790 plus ten times 1 just reaches 1800
        // of 2000, and 1791 passes it. The cases of 1005 and 1015 fit a tenth rounded half to
        // even, 100 and 102, which allows 905 and refuses 914.
        Cache.SetCacheSize(limit);
        Cache.SetGameDirectorySize(used * Megabyte);

        Assert.Equal(isFull, Room.IsCacheFull(size * Megabyte, lower));
    }

    [Theory]
    [InlineData(999_999_999, "999 MB")]
    [InlineData(1_000_000_000, "1 GB")]
    [InlineData(1_234_000_000, "1.23 GB")]
    public void Sizes_are_shown_in_decimal_units(long bytes, string text) =>
        Assert.Equal(text, CacheManager.ConvertCacheSizeInMbGb(bytes));

    [Fact]
    public void The_background_download_waits_while_paused_and_stops_at_the_first_game_that_does_not_fit()
    {
        HaveRoomForGames(2);
        Manager.PauseFetchablsGamesDownload(true);
        Manager.DownloadAllGamesAsync(Three);
        app.Run(1);
        Assert.Empty(CachedGames);

        Manager.PauseFetchablsGamesDownload(false);
        app.RunUntil(() => !Manager.progressionOngoing);

        Assert.Equal(Three[..2], CachedGames);
    }

    [Fact]
    public void A_game_that_is_wanted_now_evicts_the_least_needed_one_and_leaves_shared_content()
    {
        app.Await(() => Manager.DownloadGamesAsync(Three));
        app.SignIn();
        // Games 77 and 5 are not cached, so the first one that can be evicted is Game_002.
        app.Network.Answer(
            "getleastavailablegames",
            200,
            """{"success":true,"payload":{"data":{"games":[{"game_id":77},{"game_id":5},{"game_id":2}]}}}"""
        );
        Manager.GetLeastUsedGames();
        app.Run(1);
        HaveRoomForGames(3);

        Manager.LoadScene("Game_004");
        app.RunUntil(() => content.Played.Count == 1);

        Assert.Equal(["Game_001", "Game_003", "Game_004", "shared_sample"], SampleContent.Cached);
        // Shared content was fetched with the first games and must not be fetched again for
        // Game_004.
        Assert.Single(app.Network.CallsTo("/shared_sample/"));
    }

    [Fact]
    public void A_game_that_was_downloaded_to_be_played_is_listed_by_the_next_run()
    {
        Manager.LoadScene("Game_004");
        app.RunUntil(() => content.Played.Count == 1);

        app = app.Restart().Start();

        Assert.Equal(["Game_004"], Cache.cachedGames);
    }

    [Fact]
    public void Eviction_ends_when_no_game_is_left()
    {
        app.Await(() => Manager.DownloadGamesAsync(Three));
        // There is no room even with an empty cache, so all three games go, Game_004 is not
        // stored, and the download must still return.
        HaveRoomForGames(0);

        app.Await(() => Manager.DownloadGamesAsync(["Game_004"]));

        Assert.Empty(CachedGames);
    }

    [Fact]
    public void Lowering_the_limit_trims_the_oldest_games_until_the_measured_cache_is_small_enough()
    {
        app.Await(() => Manager.DownloadGamesAsync(Three));
        foreach (var game in Three)
        {
            using var sparse = File.Create(Path.Combine(FetchablesManager.cachePath, game, "ballast"));
            // Setting the length makes each game measure over 800 MB without writing that much.
            // Three exceed the new limit of 2000 MB, and the oldest has to go.
            sparse.SetLength(800 * Megabyte);
        }
        Manager.progressionOngoing = false;
        app.Store.sceneNames_InSeq.Clear();

        app.Await(() => Cache.SetCurrentCacheSetting(2, isDowngrade: true));

        Assert.Equal(
            (2000, true, false),
            (Cache.cacheSize, Cache.revaluationCompleted, Manager.DownloadPauseToken.IsPaused)
        );
        Assert.True(Cache.CompletedDeletingScenes());
        Assert.Equal(CachedGames, File.ReadAllLines(ListFile));
        Assert.DoesNotContain("Game_001", CachedGames);
    }

    [Theory]
    [InlineData(true, "Game_001 Game_002 Game_003 retired shared_sample", "")]
    [InlineData(false, "Game_001 Game_002 Game_003 shared_sample", "Game_001 Game_002 Game_003")]
    public void Clean_up_keeps_what_the_catalogue_lists_and_without_one_keeps_everything(
        bool noCatalogue,
        string kept,
        string listed
    )
    {
        app.Await(() => Manager.DownloadGamesAsync(Three));
        AtomicFile.WriteText(Path.Combine(FetchablesManager.cachePath, "retired", "v1", "old.bundle"), "");
        AtomicFile.WriteText(Path.Combine(FetchablesManager.cachePath, "Game_001", "0", "note"), "");
        File.Delete(ListFile);
        // Without the stored copy, the restarted app can get a catalogue only from the network,
        // which one case cuts.
        File.Delete(Constants.appDataPath + "content_catalog.json");
        app = app.Restart();
        app.Network.Cut(noCatalogue ? "catalog.json" : "nothing");

        app.Start();
        Manager.DeleteUnwantedFilesFromCache();
        app.Step();

        // With a catalogue, "retired" is deleted and the missing game list is rebuilt. Without
        // one, nothing is deleted and the list stays empty.
        Assert.Equal(kept, string.Join(' ', SampleContent.Cached));
        Assert.Equal(listed, string.Join(' ', Cache.cachedGames.Order()));
    }

    /// <summary>
    /// Free space is worked out again at each question, so evicting a game makes room at once. From
    /// the given count on, the space reported is too little for another game.
    /// </summary>
    private static void HaveRoomForGames(int count) =>
        Host.Current.Provide(
            new DeviceFacts
            {
                FreeBytes = _ => CachedGames.Count() < count ? long.MaxValue : 10 * SampleContent.GameBytes,
            }
        );
}
