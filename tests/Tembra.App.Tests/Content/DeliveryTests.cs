/*
 * Runs the app against the bundles of SampleContent and checks how they are downloaded, cached,
 * loaded and released. A test usually starts the app, drives it through FetchablesManager or
 * ContentSystem, and reads the outcome from content.Played, from the calls that app.Network
 * counted, or from the bundles in the cache folder. Network faults are chosen by a part of the URL
 * and must be set before the step they are to disturb. Restart replaces the running app and leaves
 * the new one unstarted, so a test can still change its surroundings before calling Start.
 */
using Tembra.App.Content.Delivery;
using Tembra.App.Spares;
using Tembra.App.Tests.Core;
using Tembra.Art.Theme;
using Tembra.Engine.Net;
using Tembra.Engine.UI;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Content;

public sealed class DeliveryTests : IDisposable
{
    private const string Game = "Game_001";
    /// <summary>
    /// SpoiledBundles looks for this inside the whole URL; the slashes tie the match to one
    /// complete path segment.
    /// </summary>
    private const string GameUrl = "/Game_001/";

    private readonly SampleContent content = new();
    /// <summary>
    /// Not readonly, because Restart puts a new app here, and Dispose has to end the current one.
    /// </summary>
    private TestApp app;

    public DeliveryTests() => app = content.NewApp();

    private static FetchablesManager Manager => FetchablesManager.Instance;

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_game_is_downloaded_once_and_its_files_are_there_only_while_it_is_loaded()
    {
        app.Start();

        Play(Game);
        Play("Game_002");
        // The sample files exist only in bundles, so a missing file shows that loading Game_002
        // released the bundle of Game_001.
        Assert.False(Assets.Exists("sample/" + Game));
        Play(Game);

        Assert.Equal(
            ["Game_001 first, well done", "Game_002 first, well done", "Game_001 first, well done"],
            content.Played
        );
        // Game_001 was loaded twice and both games read the shared praise text, yet each bundle
        // was requested once: the third play came from the cache.
        Assert.Equal((1, 1), (app.Network.CallsTo(GameUrl).Count, app.Network.CallsTo("/shared_sample/").Count));
        Assert.Equal([Game, "Game_002"], CacheManager.Instance.tempCachedGames);
    }

    [Fact]
    public void The_catalogue_gives_a_bundles_size_without_building_it()
    {
        app.Start();
        // Asked before anything is downloaded, so the number can only come from the catalogue.
        var promised = app.Await(() => ContentSystem.Current.GetDownloadSize(Game));

        Play(Game);

        // Archives without a name covers the whole cache, so the promised size must include the
        // shared bundle that the game brings along.
        Assert.Equal(SampleContent.Archives().Sum(file => new FileInfo(file).Length), promised);
    }

    [Fact]
    public void A_cached_bundle_that_was_cut_short_is_fetched_again()
    {
        app.Start();
        app.Await(() => Manager.DownloadGamesAsync([Game]));
        var archive = SampleContent.Archives(Game).Single();
        // The file keeps its place and name and only loses what follows its first 100 bytes, so
        // its mere existence must not count as cached.
        File.WriteAllBytes(archive, File.ReadAllBytes(archive)[..100]);

        Play(Game);

        Assert.Equal(["Game_001 first, well done"], content.Played);
        Assert.Equal(2, app.Network.CallsTo(GameUrl).Count);
    }

    [Fact]
    public void A_download_that_fails_its_hash_is_never_used_and_is_tried_six_times()
    {
        app.Start();
        var spoiler = new SpoiledBundles(GameUrl);
        Host.Current.Provide<IHttpInterceptor>(spoiler);
        // Set only so that the assertion below can see the failed load clear it.
        app.Store.explore_game_mode = true;

        Manager.LoadScene(Game);
        app.Run(5);

        // Count rises once per spoiled reply, so 6 is the number of attempts.
        Assert.Equal((6, false), (spoiler.Count, app.Store.explore_game_mode));
        Assert.Empty(content.Played);
        // The shared bundle has another URL, arrives unspoiled and is kept although the game that
        // needed it failed.
        Assert.Equal(["shared_sample"], SampleContent.Cached);
        // The pattern takes in every file, so a partial download left under another ending would
        // fail here too.
        Assert.Empty(
            Directory.GetFiles(Path.Combine(FetchablesManager.cachePath, Game), "*", SearchOption.AllDirectories)
        );
    }

    [Fact]
    public void One_damaged_bundle_does_not_keep_the_others_from_coming()
    {
        app.Start();
        Host.Current.Provide<IHttpInterceptor>(new SpoiledBundles(GameUrl));

        // The result is false as soon as one bundle of the label is missing, even though the rest
        // are fetched.
        Assert.False(app.Await(() => ContentSystem.Current.Download(FetchablesManager.GameLabel)));

        Assert.Equal(
            SampleContent.Games.Except([Game]).Append("shared_sample").Order(StringComparer.Ordinal),
            SampleContent.Cached
        );
    }

    /// <summary>
    /// Name and version both become folders below the cache. ".." climbs out by the name,
    /// "../../tembradata" climbs out by the version, and "/etc" is rooted, which makes Path.Combine
    /// drop the cache path before it.
    /// </summary>
    [Theory]
    [InlineData("..", "v1")]
    [InlineData("game", "../../tembradata")]
    [InlineData("/etc", "v1")]
    public void A_catalogue_whose_bundles_would_leave_the_cache_is_refused(string name, string version)
    {
        var catalog = new CatalogFile
        {
            id = "FetchablesMainContentCatalog",
            bundles = [new() { name = name, version = version }],
        };
        // The answer must be in place before Start, which is when the catalogue is fetched.
        app.Network.Answer("catalog.json", 200, Json.Serialize(catalog));

        app.Start();

        // One bad bundle is enough to refuse the whole catalogue.
        Assert.Null(ContentSystem.Current.Catalog);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Start_up_waits_for_a_slow_catalogue_only_when_it_has_no_earlier_one(bool hasEarlier)
    {
        // The extra run leaves a catalogue behind for the next one.
        if (hasEarlier)
            Restart(app.Start());
        app.Network.Delay("catalog.json", seconds: 3);

        app.Start();

        // Checks both directions: with an earlier catalogue the start takes less than a second,
        // and without one it has to last at least that long because of the delayed answer.
        Assert.Equal(hasEarlier, Clock.RealTime < 1);
        Assert.Contains(Game, Manager.sceneNames);
    }

    [Fact]
    public void A_catalogue_that_could_not_be_had_at_the_first_start_comes_with_the_first_download()
    {
        app.Network.Cut("catalog.json");
        app.Start();
        Assert.Null(ContentSystem.Current.Catalog);

        app.Network.Mend();
        // No catalogue is held at this point, so the routine has to fetch it before it can know
        // the zone's bundle.
        Assert.True(app.Await(() => Manager.DownloadZone_Routine(initialDownload: true)));

        Assert.Single(SampleContent.Archives("zone"));
    }

    [Fact]
    public void A_zone_stays_until_its_new_version_has_arrived_and_a_failure_is_not_finished()
    {
        app.Start();
        Assert.True(app.Await(() => Manager.DownloadZone_Routine(initialDownload: true)));
        app.Await(() => Manager.DownloadGamesAsync([Game]));
        var first = SampleContent.Archives("zone").Single();
        // The zone's text is the edition, so its bundle changes too. This has to come before the
        // restart, since the backend reads its content when it starts.
        content.Edition = "second";
        Restart(app);
        app.Start();

        app.Network.Cut("/zone/");
        Assert.False(app.Await(() => Manager.DownloadZone_Routine(initialDownload: false)));
        // The failed update leaves the old archive as the only one and does not report the zones
        // as finished.
        Assert.Equal((false, first), (Manager.finishedGetAllWotZones, SampleContent.Archives("zone").Single()));

        app.Network.Mend();
        Assert.True(app.Await(() => Manager.DownloadZone_Routine(initialDownload: false)));
        // Single also proves that the old version was removed once the new one had arrived.
        Assert.NotEqual(first, SampleContent.Archives("zone").Single());
    }

    [Fact]
    public void The_next_games_report_progress_after_each_that_is_listed()
    {
        app.Start();
        app.Network.Cut(GameUrl);
        List<float> progress = [];

        app.Await(() => Manager.DownloadGamesAsync([Game, "Unlisted", "Game_002", "Game_002"], progress.Add));

        // Progress is the position in the list of four: the cut Game_001 still reports 1/4,
        // "Unlisted" is passed over so that 50 is missing, and the two entries of Game_002 give
        // 3/4 and 4/4.
        Assert.Equal([25, 75, 100], progress);
        // The list on disk names only what arrived, and the repeated game once.
        Assert.Equal("Game_002\n", File.ReadAllText(Constants.appDataPath + "gameList.txt"));
    }

    /// <summary>
    /// The index passed in is 3. It comes back with the icon, a failed download gives -1, and a
    /// name without an icon gives 0. The picture's key is "game_001", so the name is matched
    /// regardless of case.
    /// </summary>
    [Theory]
    [InlineData("Game_001", false, true, 3)]
    [InlineData("Game_001", true, false, -1)]
    [InlineData("Game_777", false, false, 0)]
    public void A_door_icon_answers_with_its_index_or_with_why_there_is_none(
        string name,
        bool isCut,
        bool hasIcon,
        int index
    )
    {
        app.Start();
        app.Network.Cut(isCut ? ".bundle" : "nothing");
        List<(bool, int)> answers = [];

        Manager.LoadTreeHouseDoorIcon(name, null, (icon, at) => answers.Add((icon is not null, at)), 3);
        app.Run(1);

        // Comparing the whole list also checks that the callback ran exactly once.
        Assert.Equal([(hasIcon, index)], answers);
    }

    /// <summary>
    /// Only "001" has a picture. In the second row its answer is overtaken by the request for
    /// "002", so it must not appear late, and the loading text must still go away.
    /// </summary>
    [Theory]
    [InlineData("001", true)]
    [InlineData("002", false)]
    public void The_screenshot_asked_for_last_is_the_one_shown(string last, bool exists)
    {
        var (image, text) = (new Image(), new Paragraph(""));
        app.Start().Load(() => new SceneObject("Page").Add(new Canvas { Children = [image, text] }));

        Manager.LoadScreenShot("001", image, text);
        Assert.Equal("Loading...", text.Text);
        Manager.LoadScreenShot(last, image, text);
        app.Run(1);

        Assert.Equal((exists, ""), (image.Sprite is not null, text.Text));
    }

    [Fact]
    public void An_object_gets_its_referenced_assets_and_holds_them_until_it_is_destroyed()
    {
        // The picture is a sprite, so assigning it to the audio source has to fail; the error is
        // announced here because it is part of the case.
        app.Start().ExpectError("Error while assigning AudioClip");
        var picture = new ContentReference(
            "game_001",
            () => Sprite.FromImage("icon", ImageCodec.Decode(Assets.ReadBytes("p.png")!)!)
        );
        var door = new SceneObject("Door");
        var renderer = door.Add(new SpriteRenderer());

        door.Add(
            new GenericAssetReferenceScript
            {
                assetReferenceClasses =
                [
                    new(AssetsComponetToRefer.AudioSource, picture),
                    new(AssetsComponetToRefer.Spriterenderer, picture),
                ],
            }
        );
        app.Run(1);
        // The sprite is set although the reference before it in the list failed.
        Assert.Equal(("icon", 1), (renderer.Sprite?.Name, app.Logged.Errors.Count()));

        door.Destroy();
        // The picture's file is readable only while its bundle is loaded, so this shows that
        // destroying the object let go of it.
        Assert.False(Assets.Exists("p.png"));
    }

    [Theory]
    [InlineData(PermissionAnswer.Granted, "Game_001 shared_sample", "blocked")]
    [InlineData(PermissionAnswer.Denied, "", "Game_001 blocked shared_sample")]
    public void Side_loaded_content_is_moved_in_and_what_cannot_be_moved_is_kept(
        PermissionAnswer answer,
        string cached,
        string left
    )
    {
        app.Start().Await(() => Manager.DownloadGamesAsync([Game]));
        var shelf = Path.Combine(app.DataFolder, "shelf");
        // The downloaded cache itself becomes the side-loaded folder, which gives the next run
        // real bundles to move in.
        Directory.Move(FetchablesManager.cachePath, shelf);
        AtomicFile.WriteText(Path.Combine(shelf, "blocked", "file"), "");
        // A folder of the same name already in the cache is what keeps "blocked" from being moved.
        AtomicFile.WriteText(Path.Combine(FetchablesManager.cachePath, "blocked", "file"), "");
        Restart(app);
        Host.Current.Provide(new DeviceFacts { AndroidSdkLevel = 30 });
        Host.Current.Provide(new SideLoadedFolder(shelf));
        _ = new AskedPermissions { Answer = answer };

        app.Start();

        // Folders without files are left out, so an emptied folder does not count as content left
        // behind.
        var onShelf = new DirectoryInfo(shelf)
            .GetDirectories()
            .Where(folder => folder.GetFiles("*", SearchOption.AllDirectories).Length > 0);
        Assert.Equal(cached, string.Join(' ', SampleContent.Cached));
        Assert.Equal(left, string.Join(' ', onShelf.Select(folder => folder.Name).Order(StringComparer.Ordinal)));
    }

    private void Restart(TestApp old) => app = content.WithScenes(old.Restart());

    /// <summary>
    /// LoadScene only begins the load, so frames are run until the scene is active, and one more
    /// after that.
    /// </summary>
    private void Play(string scene)
    {
        Manager.LoadScene(scene);
        app.RunUntil(() => SceneLoader.Active.Name == scene);
        app.Step();
    }

    /// <summary>Adds a byte to each such bundle on its way.</summary>
    private sealed class SpoiledBundles(string urlPart) : IHttpInterceptor
    {
        public int Count { get; private set; }

        public async Task<WebReply> Intercept(WebCall call, Func<Task<WebReply>> send)
        {
            // The download must be finished first, because the extra byte is appended to the file
            // that it saved.
            var reply = await send();
            if (call.Url.Contains(urlPart))
            {
                Count++;
                File.AppendAllText(call.SaveTo!, "!");
            }
            return reply;
        }
    }
}
