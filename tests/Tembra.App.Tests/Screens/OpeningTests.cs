/*
 * Covers the way from a sign-in to the title and what may interrupt it: published messages, the
 * loading of games and photos, server errors and accounts that lack something. Most tests sign in,
 * prepare an answer or a file, enter the loading or title state through the router and then wait
 * for the title. Publish writes messages straight into the backend's database and is called before
 * the sign-in. The account check is called directly, with classes built from short strings.
 */
using Tembra.App.Screens.Opening;
using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Screens;

/// <summary>From a finished sign-in to the title: messages, loading and the account check.</summary>
public sealed class OpeningTests : ScreenTest
{
    [Fact]
    public void A_message_waits_opens_only_web_links_says_which_it_cannot_open_and_leads_on()
    {
        // With no browser, tapping a link brings up a notice, which is what the taps on Okay
        // close.
        HasBrowser = false;
        Publish(1, MessagePoint.Title, "Read more|~|https://tembra.example/a|~|b", buttonType: 1);
        Publish(2, MessagePoint.ControlPanel, "Read more|~|file:///etc/passwd", buttonType: 0);
        App.SignIn();

        App.Router.GoToSplashAnimationState();
        App.Step();
        App.Tap("Read more");
        App.Tap("Okay");
        App.Tap("Go on");
        ReachTitle();

        App.Router.GoToTeacherControlPanelState();
        App.Step();
        App.Tap("Read more");
        App.Tap("Okay");
        App.Tap("Go on");
        // The message with button type 0 ends the program when its button is tapped; the one with
        // type 1 led on to the title.
        Assert.True(HasQuit);
        // The file address is missing from the list, since only web links are handed on to be
        // opened.
        Assert.Equal(["https://tembra.example/a|~|b"], Opened);

        App.Tap("Log Out");
        App.Reach(UIState.loginState);
    }

    [Fact]
    public void Loading_fetches_each_photo_once_and_none_whose_name_is_unsafe()
    {
        var children = App.SignIn().classrooms[0].childs;
        var picture = ImageCodec.ToPng(StandIns.Child.ToImage(32, 32));
        // A real upload gives the child a new path, so the calls to it can be counted from zero.
        children[0].picture_path = App.Await(() =>
            new TeacherService().UploadChildImage(children[0].id, picture)
        ).Data!.picture_path;
        children[1].picture_path = "http://localhost/*_image_2.png";
        App.Network.Cut("classroomimages");

        // The second visit must find the photo on disk; a count of 2 calls would mean that it was
        // fetched again.
        for (var visit = 0; visit < 2; visit++)
        {
            App.Router.GoToTeacherNxtGamesLoadingState();
            ReachTitle();
        }

        Assert.True(File.Exists(CachedPicture.PathOf(children[0])));
        Assert.Single(App.Network.CallsTo(children[0].picture_path));
        Assert.Empty(App.Network.CallsTo(children[1].picture_path));
        // Downloads must be running again at the end, although the class images failed.
        Assert.False(FetchablesManager.Instance.DownloadPauseToken.IsPaused);
    }

    [Fact]
    public void A_server_that_keeps_refusing_shows_its_message_and_leaves_time_to_log_out()
    {
        App.SignIn();
        App.Network.Answer("getnextavailalblegames", 500);
        App.Router.GoToTeacherNxtGamesLoadingState();

        // The request is refused again after the first Okay, so the message has to come twice and
        // be closed twice.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            App.RunUntil(() => World.FindByName("Okay") is not null);
            App.Run(2);
            App.Tap("Okay");
        }

        App.Run(10);
        App.Tap("Log Out");
        App.Reach(UIState.loginState);
    }

    [Fact]
    public void An_answer_without_next_games_leads_to_the_title_all_the_same()
    {
        App.SignIn();
        // The answer reports success but carries no games, so a check of the status alone would
        // not notice that they are missing.
        App.Network.Answer("getnextavailalblegames", 200, """{ "success": true, "statusCode": 200 }""");
        App.Router.GoToTeacherNxtGamesLoadingState();
        ReachTitle();
    }

    [Fact]
    public void A_damaged_photo_is_fetched_again()
    {
        var child = App.SignIn().classrooms[0].childs[0];
        var path = CachedPicture.PathOf(child)!;
        File.WriteAllText(path, "no picture");
        // A file that is no picture is treated like a missing one: the child gets the same picture
        // as a user without a photo.
        Assert.Same(CachedPicture.Of(new User()), CachedPicture.Of(child));

        App.Router.GoToTeacherNxtGamesLoadingState();
        ReachTitle();

        Assert.NotNull(CachedPicture.Read(path));
    }

    [Fact]
    public void A_photo_that_could_not_be_had_comes_with_the_next_title()
    {
        var path = CachedPicture.PathOf(App.SignIn().classrooms[0].childs[0])!;
        File.Delete(path);
        // The status is 200 but the body is a web page, as a guest network may send it. It must
        // not be taken for a picture, so Read still gives null below.
        App.Network.Answer("/pictures/", 200, "<html>Welcome, guest!</html>");
        App.Router.GoToTeacherNxtGamesLoadingState();
        ReachTitle();
        Assert.Null(CachedPicture.Read(path));

        App.Network.Mend();
        // Goes to the title without the loading screen, so the photo has to be fetched by the
        // title itself.
        App.Router.GoToSplashAnimationState();
        App.RunUntil(() => CachedPicture.Read(path) is not null);
    }

    [Fact]
    public void What_fails_in_the_background_takes_nobody_out_of_a_game()
    {
        App.SignIn();
        App.Router.GoToGameState();
        // Cut only once the game screen is asked for, so the failures below fall into the game and
        // not into the sign-in.
        App.Network.Cut();

        FetchablesManager.Instance.GetLeastUsedGames();
        App.Store.FetchMasterData(shouldDownloadExperiances: false);
        // A failed download must come back as false and not as an exception or a change of screen.
        Assert.False(App.Await(() => FetchablesManager.Instance.DownloadGenericAssetsAsync(initialDownload: true)));
        App.Run(30);

        Assert.Equal(UIState.gameState, App.State());
    }

    /// <summary>
    /// Each class is a letter for each child, P with a photo and n without; "-" is empty and "?" has no picture.
    /// </summary>
    [Theory]
    [InlineData("Parent", false, "P -", "parentsChildValidationState")]
    [InlineData("B2C", false, "P -", null)]
    [InlineData("Parent", false, "Pn", "parentMissingChildInfo")]
    [InlineData("Parent", false, "PP", null)]
    [InlineData("Teacher", false, "", "addChildState")]
    [InlineData("Teacher", false, "- ?P", "createClassState")]
    [InlineData("Teacher", false, "- -", "addChildState")]
    [InlineData("Teacher", false, "n", "addChildState")]
    [InlineData("Teacher", false, "nn", null)]
    [InlineData("Teacher", true, "nn", "addChildState")]
    [InlineData("Teacher", true, "nP", null)]
    [InlineData("Admin", false, "n", null)]
    [InlineData("Admin", false, "", "adminState")]
    public void An_unfinished_account_is_sent_to_the_screen_that_completes_it(
        string role,
        bool roster,
        string classes,
        string? detour
    )
    {
        var user = App.SignIn();
        (user.role, user.is_roster) = (role, roster);
        // Spaces part the classes, and an empty string gives none. For \"- ?P\" the first class
        // has no children, and the second has image id 0 and one child with a photo. Neither \"-\"
        // nor \"?\" is a letter, so neither becomes a child.
        user.classrooms =
        [
            .. classes
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(
                    (room, i) =>
                        new ClassRoom
                        {
                            classroom_id = i + 1,
                            classroom_image_path = "picture.png",
                            classroom_image_id = room.Contains('?') ? 0 : 1,
                            childs =
                            [
                                .. room.Where(char.IsLetter)
                                    .Select(child => new Child { picture_path = child == 'P' ? "photo.png" : "" }),
                            ],
                        }
                ),
        ];
        // Removes the screens visited during the sign-in, so the first entry afterwards can only
        // be the detour.
        App.Store.SCREEN_FLOW_LIST.Clear();

        // The check returns true only if it sends nobody away, in which case the list stays empty
        // and its first entry is null. It has to run before the list is read.
        Assert.Equal(detour is null, AccountCheck.Passes(user, validatePhotos: true, App.Router));
        Assert.Equal(detour, App.Store.SCREEN_FLOW_LIST.FirstOrDefault());
    }

    [Fact]
    public void The_title_falls_silent_when_nobody_comes_and_is_heard_again_in_the_gear()
    {
        var music = App.OpenTitle().Router.cpBGAudioSource;
        var usual = music.Volume;
        App.FrameTime = 1;
        // At 170 the music still plays as usual and at 190 it is silent, so the limit lies between
        // them without being fixed here.
        App.Run(170);
        Assert.Equal(usual, music.Volume);
        App.Run(20);
        Assert.Equal(0, music.Volume);

        App.Press(Key.LeftControl);
        Assert.Equal(usual, music.Volume);
    }

    [Fact]
    public void The_title_can_be_asked_for_from_another_scene()
    {
        App.OpenTitle();
        App.Router.GoToGameState();
        // Loads an empty scene in place of the game, which leaves the router's own object
        // inactive. The title must be reachable even so.
        App.Load(() => { });
        Assert.False(App.Router.Owner.Active);

        App.Router.GoToSplashAnimationState();
        ReachTitle();
        Assert.Equal(("CP", true), (SceneLoader.Active.Name, App.Overlay.isGamePlaying));
        // Inactive states are counted too, so a screen left over from before the change of scene
        // would be found.
        Assert.Single(World.FindAll<BaseState>(includeInactive: true));
    }

    private void Publish(int id, int point, string link, int buttonType)
    {
        var message = new MasterMessageSetting
        {
            id = id,
            hyperlink_txt = link,
            button_txt = "Go on",
            button_type = buttonType,
            is_active = 1,
            frequency_type_id = MessageFrequency.Always,
            custom_message_detail_screens = [new() { master_screen_id = point }],
        };
        // The whole message is stored as JSON beside its id, and its place of display lies in the
        // list of screens within it.
        App.Db.Execute($"INSERT INTO messages VALUES ({id}, {Json.Serialize(message)})");
    }
}
