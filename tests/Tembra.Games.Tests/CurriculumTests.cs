/*
 * Checks that the built scenes, the curriculum and the content bundles agree with each other. Some
 * tests compare lists of names, using a TestApp where the running app's store and content are
 * needed. Others compare the file list of a scene, read through SceneFiles, with what its
 * recordings and pictures require, or with what a Playtester sees and hears while playing it. Most
 * comparisons with Except look for gaps in one direction, so surplus entries do not fail them.
 */
using Tembra.App.Content.Delivery;
using Tembra.Hosting;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests;

public sealed class CurriculumTests
{
    [Fact]
    public void No_scene_is_missed_because_its_class_name_does_not_end_in_Scene() =>
        Assert.Equal(
            SceneCatalog.Discover(BuiltScenes.Assemblies).Select(scene => scene.Name),
            BuiltScenes.All.Select(scene => scene.Name)
        );

    [Fact]
    public void Every_game_is_in_the_curriculum_with_its_content_and_a_door_icon_under_both_names()
    {
        using var app = new TestApp(withScreens: false).Start();
        var content = FetchablesManager.Instance;
        // The welcome game is left out, so it may be missing from the curriculum.
        var games = Playtester.Games.Where(game => game.Kind != ExperianceGroup.WelcomeGame).Select(game => game.Name);

        Assert.Empty(games.Except(app.Store.sceneNames_InSeq));
        Assert.Empty(games.Except(content.sceneNames));
        // An icon is wanted under the scene's name in lower case and under the number filled up to
        // three digits, so that id 7 gives game_007.
        Assert.Empty(
            GameCatalogue
                .Games.SelectMany(game => new[] { game.Scene.ToLowerInvariant(), $"game_{game.Id:000}" })
                .Except(content.gameIconNames)
        );
    }

    /// <summary>The shipped folder would hide a gap here, but not on a device that has only the bundle.</summary>
    [Fact]
    public void Each_scenes_bundle_holds_the_recordings_and_pictures_that_it_uses()
    {
        List<string> stale = [];
        foreach (var scene in BuiltScenes.All.Where(scene => SceneFiles.LabelOf(scene) is not null))
            SpokenLines.Of(
                scene,
                whileLoaded: spoken =>
                {
                    // The order counts as well as the content: a list with the same files in
                    // another order is reported as stale.
                    if (!SceneFiles.Of(scene, spoken).SequenceEqual(SceneFiles.Read(scene.Name)))
                        stale.Add(scene.Name);
                }
            );

        Assert.True(stale.Count == 0, $"Run: {SceneFiles.ListCommand}. It lists anew {string.Join(", ", stale)}.");
    }

    /// <summary>Lists made anew would agree with whatever leaves out what later rounds need.</summary>
    [Theory]
    [InlineData("EE_Game_002")]
    [InlineData("Game_180")]
    [InlineData("Game_254")]
    public void What_a_played_game_shows_and_says_is_in_its_bundle(string scene)
    {
        HashSet<string> used = [];
        using var tester = new Playtester(scene);
        // Subscribed before the first round is played, so that the lines spoken on the way to each
        // turn are collected too. Clips that are not voice clips are passed over.
        AudioMixer.Current.Started += (_, clip) =>
        {
            if (clip is VoiceClip voice)
                used.UnionWith(Phrase.Of(voice.Line, voice.Language, voice.Speaker).Select(phrase => phrase.AssetPath));
        };
        for (var round = 1; round <= Playtester.Find(scene).Rounds.Count; round++)
        {
            tester.PlayToTurn(round);
            // Pictures are taken only at the moment a round's turn opens. One that comes and goes
            // between turns is not noticed here.
            var pictures = World.FindAll<SpriteRenderer>().Select(picture => picture.Sprite).OfType<Sprite>();
            used.UnionWith(pictures.SelectMany(picture => picture.ListAssets()));
        }

        Assert.Empty(used.Except(SceneFiles.Read(scene)));
    }

    /// <summary>
    /// Only the English games are compared, so a game in another language may carry the same id.
    /// </summary>
    [Fact]
    public void No_two_games_share_a_curriculum_id() =>
        Assert.Distinct(
            Playtester.Games.Where(game => game.Language == Language.English).Select(game => game.CurriculumId)
        );

    [Fact]
    public void A_games_voice_and_pictures_arrive_in_its_bundles()
    {
        const string scene = "ESP_GP_Game_016";
        using var app = new TestApp(withScreens: false).Start();

        // Kept until the end of the test, because the files below have to be opened while the
        // bundle is loaded.
        using var loaded = app.Await(() => ContentSystem.Current.Load(scene));
        var icon = app.Await(() => FetchablesManager.Instance.GetDoorIcon("GP_Game_016"));

        var listed = SceneFiles.Read(scene);
        Assert.Contains(listed, file => file.StartsWith("voice/es/"));
        // A MemoryStream shows that the file came out of memory, as from a loaded bundle, and was
        // not opened from a folder on disk.
        Assert.All(listed, file => Assert.IsType<MemoryStream>(Assets.Open(file)));
        Assert.NotNull(icon);
    }
}
