/*
 * Checks what is loaded when a child begins to play: door icons, avatar, dressing room access and
 * the welcome game. Most tests prepare a returning child, disturb one network answer or one piece
 * of stored state, load into a screen and compare the result with the store. Children are switched
 * on one device to show that nothing passes from one to the next. The second class changes the
 * curriculum so that a welcome game exists, but not in Spanish.
 */
using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.App.Tests.Hub;

public sealed class ChildLoadingTests : HubTest
{
    /// <summary>
    /// Each run holds back a different one of the three answers for 3 seconds, so that it arrives
    /// after the others. The icons must match their doors whichever order the answers come in.
    /// </summary>
    [Theory]
    [InlineData("getworldzonedetails")]
    [InlineData("getnextgame")]
    [InlineData("getavatar")]
    public void Whichever_answer_comes_last_each_door_gets_its_own_icon(string late)
    {
        App.PlayReturningChild(Zone.MagicalForest).Network.Delay(late, 3);

        App.LoadInto(UIState.qaroMagicalForestState);

        Assert.Equal(Enumerable.Range(0, 4).Select(IconOf), Doors.Select(door => door.Icon));
    }

    [Fact]
    public void A_missing_icon_leaves_only_its_own_door_bare()
    {
        App.PlayReturningChild(Zone.Farm).Network.Answer($"icon_{Games[1].Scene}", 404);
        App.ExpectError("door icon");

        App.LoadInto(UIState.borroFarmState).Run(1);

        // Makes sure that the second door really leads to the game whose icon is refused, as the
        // bare door would otherwise prove nothing.
        Assert.Equal(Games[1].Scene, SceneBehind(1));
        Assert.Equal([IconOf(0), null, IconOf(2)], Doors.Select(door => door.Icon));
    }

    /// <summary>
    /// Access is tied to the child and not to the device. It is false for the second child after
    /// the first has won, and it is true again for the first once she returns, even though another
    /// prize was won in between.
    /// </summary>
    [Fact]
    public void A_visit_to_the_dressing_room_stays_with_the_child_who_has_earned_it()
    {
        App.PlayReturningChild();
        Play(DemoSchool.EnglishChildId);
        WinPrize();

        Play(DemoSchool.SpanishChildId);
        Assert.False(App.Router.canAccesDressingRoom);
        WinPrize();
        Play(DemoSchool.EnglishChildId);
        Assert.True(App.Router.canAccesDressingRoom);

        void WinPrize()
        {
            App.Router.GoToRewardScreenState();
            App.Reach(UIState.rewardScreenState);
        }

        void Play(int child)
        {
            App.Router.GoToTimeToPlayState(child);
            App.Step(2);
            App.Tap("Play");
        }
    }

    [Fact]
    public void A_child_who_begins_to_play_finds_nothing_of_the_one_before()
    {
        App.PlayReturningChild(Zone.Farm).LoadInto(UIState.borroFarmState);
        // Leaves traces of the first child in the avatar, the store and the dressing room, each
        // different from the value expected after BeginPlay.
        AvatarDataObject.AvatarData2.AvatarGlasses = 3;
        (App.Store.play_child_reward_counter, App.Store.IsMirrorButtonPressed) = (2, true);
        DressingRoomStateNew.rewardId = App.Style("Crown").id;

        App.Store.BeginPlay(DemoSchool.SpanishChildId);

        Assert.Equal(
            (GameSceneLang.SPAINSH, 0, false, DressingRoomStateNew.NoReward, 0),
            (
                (GameSceneLang)App.Store.play_child_lang,
                App.Store.play_child_reward_counter,
                App.Store.IsMirrorButtonPressed,
                DressingRoomStateNew.rewardId,
                AvatarDataObject.AvatarData2.AvatarGlasses
            )
        );
        Assert.Equal((null, null), (App.Store.play_child_avatar, App.Store.play_child_next_games[0]));
        Assert.False(journey.IsTransitionCompleted((int)Zone.Farm));
    }

    /// <summary>
    /// Cuts one request at a time. The final Stay also compares the length of the screen history,
    /// so a second failure must not push another screen on top.
    /// </summary>
    [Theory]
    [InlineData("welcomegamestatus")]
    [InlineData("getworldzonedetails")]
    [InlineData("getnextgame")]
    [InlineData("getavatar")]
    public void A_request_that_fails_ends_on_the_no_internet_screen(string request)
    {
        App.PlayReturningChild().Network.Cut(request);
        App.Router.GoToTimeToPlayState(DemoSchool.EnglishChildId);
        App.Step(2);

        App.Tap("Play");

        App.Reach(UIState.noInternetState);
        Stay(1);
    }

    [Fact]
    public void A_piece_of_the_avatar_that_cannot_be_found_is_logged_and_the_default_worn_instead()
    {
        App.PlayReturningChild();
        var (catalogue, usual) = (App.Catalogue(), AvatarDataObject.Default());
        var look = AvatarDataObject.Default();
        foreach (var category in AvatarRecords.Categories)
        {
            // Takes a style that the default avatar does not wear in each category, so that a
            // fallback to the default can be told from a value read correctly.
            var style = catalogue.Styles(category).First(style => !usual.Wears(style));
            look.SetAvatarObj(style, style.masterAvatarSubStyle.FirstOrDefault());
        }
        var record = look.ToRecord(DemoSchool.EnglishChildId, catalogue);
        record.avatarItem.Remove(record.getAvatarItemByMasterId((int)AvatarCategory.Shoes)!);
        // The record now lacks its shoes altogether, and the items that remain have a style but no
        // sub-style.
        foreach (var item in record.avatarItem)
            item.avatarStyle[0].avatarSubStyle.Clear();

        var read = new AvatarDataObject();
        read.ReadRecord(record, catalogue);

        (look.AvatarShoe, look.AvatarBodyColor) = (usual.AvatarShoe, usual.AvatarBodyColor);
        (look.AvatarHairMainColor, look.AvatarHairSubColor) = ("#ffffff", "#240D01");
        // Shoes and body colour fall back to the default avatar, and the two hair colours to fixed
        // values. Everything else must survive the reading.
        Assert.Equal(look.ToOutfit(), read.ToOutfit());
        // The log has to be flushed before the file is read, or the messages may not be in it yet.
        Settings.Flush();
        var logged = File.ReadAllText(Settings.LocalDataPath + "TA.log")
            .Split("Did not find the avatar gear for index ");
        // The first piece is the text before any message, so it is skipped. Eight characters are
        // enough to hold the index and the name. The missing hair colours are replaced without
        // being logged.
        Assert.Equal(["4 : Skin", "6 : shoe"], logged.Skip(1).Select(rest => rest[..8]));
    }

    private Sprite IconOf(int door) =>
        App.Await(() => FetchablesManager.Instance.GetDoorIcon(SceneBehind(door)))
        ?? throw new InvalidOperationException($"{SceneBehind(door)} has no icon.");
}

/// <summary>
/// The fourth game becomes the welcome game without a Spanish version, and the first three remain
/// for the doors.
/// </summary>
public sealed class WelcomeTests()
    : HubTest(games => [games[3] with { Kind = GameKind.Welcome, HasSpanish = false }, .. games[..3]])
{
    [Fact]
    public void A_child_for_whose_language_there_is_no_welcome_game_is_welcomed_by_the_doors()
    {
        App.PlayAs(DemoSchool.SpanishChildId);
        App.GiveAvatar();

        App.LoadInto(UIState.treeHouseState);
        // Three quiet seconds show that no welcome game starts for this child, after which a door
        // must work as usual.
        Stay(3);
        App.Touch("Door 2");
        AwaitGame();
    }

    // No door is touched here: loading leads straight into the game, whose session is marked as a
    // welcome.
    [Fact]
    public void The_welcome_game_starts_by_itself_for_a_child_who_has_not_played_it()
    {
        App.PlayAs();
        App.GiveAvatar();

        App.LoadInto(UIState.gameState);

        Assert.Equal(
            App.Store.masterGameCollection!.welcome_game[0].tembra_welcome_game_langinfos[0].game_screen_name,
            AwaitGame()
        );
        Assert.Equal(SessionType.Welcome, TembraGameController.Instance.curGameItem.game_session_type);
    }
}
