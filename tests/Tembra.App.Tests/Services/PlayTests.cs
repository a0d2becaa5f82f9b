/*
 * Plays games as one child against the local backend and checks what is offered next, how sessions
 * count, when worlds open and what the avatar keeps. Open starts an app with a small catalogue in
 * which a world needs two games. Next only asks for the coming games, while Play sends a finished
 * session and returns the games that follow, so only Play moves the child on. Session advances the
 * clock by a minute for each session it builds, so the order of building, not of sending, decides
 * which one is older.
 */
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.App.Tests.Services;

public sealed class PlayTests : IDisposable
{
    private const int Mia = DemoSchool.EnglishChildId;
    private const int Shirts = 3;

    private static readonly byte[] Png = [0x89, 0x50, 0x4E, 0x47, 1];
    /// <summary>
    /// The number 3 has two meanings here: it is the category Shirts and also the style Gold. Only
    /// Gold is a reward, and only Red has a colour to choose, number 7.
    /// </summary>
    private static readonly WardrobeCategory[] Wardrobe =
    [
        new(
            Shirts,
            "Shirts",
            [
                new(1, "Red", 1, null) { Colours = [new(7, "Dark", "#800000", "#900000")] },
                new(2, "Blue", 2, null),
                new(3, "Gold", 3, null) { IsReward = true },
            ]
        ),
    ];

    private readonly ChildService service = new();
    /// <summary>
    /// Filled for each test with the standard games; the test of guided games closes it and opens
    /// another.
    /// </summary>
    private TestApp app = Open(SampleCurriculum.Games);

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_child_alternates_between_strands_and_takes_each_check_up_twice_after_three_other_games()
    {
        List<(int Id, int Type)> played = [];
        // The loop header plays the game just noted before it tests the count, so all 17 noted
        // games have been sent when the loop ends.
        for (var next = Next(); played.Count < 17; next = Play(next[0]).games)
        {
            Assert.Equal(4, next.DistinctBy(game => game.game_id).Count());
            // A game that is offered must have a scene in English, or the child could not start
            // it.
            Assert.NotNull(
                app.Store.masterGameCollection!.getGame(next[0].game_id, next[0].game_type)!
                    .getLanguageScenePresent(GameSceneLang.ENGLISH, next[0].game_type)
            );
            played.Add((next[0].game_id, next[0].game_type));
        }

        // Check-ups stand at places 5, 9, 13 and 17, so three other games lie between one and the
        // next. 20001 and 20002 take turns, first with type 1 and then with type 2. The other
        // places alternate between two groups: 1, 3, 10002 and 2 in one, 4, 5 and 6 in the other.
        Assert.Equal(
            [
                (1, 0),
                (4, 0),
                (3, 0),
                (6, 0),
                (20001, 1),
                (5, 0),
                (10002, 3),
                (2, 0),
                (20002, 1),
                (4, 0),
                (1, 0),
                (6, 0),
                (20001, 2),
                (5, 0),
                (3, 0),
                (4, 0),
                (20002, 2),
            ],
            played
        );
        // Asked at the same point but in language 2, the backend offers no check-up among the
        // four.
        Assert.Equal([4, 5, 10002, 2], Ids(Next(language: 2)));
    }

    [Fact]
    public void A_failed_game_is_followed_by_its_guided_practice_where_there_is_one()
    {
        // Game 1 has no guided practice, so failing it leads to game 4, just as passing it does.
        Assert.Equal(4, Play(Core(1), passed: false).games[0].game_id);

        // The guided practice of a game has its number plus 10,000: game 2 leads to 10002. Failing
        // the practice does not repeat it; the child moves on to game 4.
        var practice = Play(Core(2), passed: false).games[0];
        Assert.Equal((10002, SessionType.Guided), (practice.game_id, practice.game_type));
        Assert.Equal([4, 20001, 5, 6], Ids(Play(practice, passed: false).games));
    }

    [Fact]
    public void Guided_games_stand_in_for_kinds_that_are_not_built()
    {
        // The app opened by the field is closed before its replacement is stored, since Dispose
        // reaches only the one held last.
        app.Dispose();
        app = Open([
            .. new[] { 7, 9 }.Select(number => new CurriculumGame(
                GameKind.Guided,
                number,
                $"GP_Game_00{number}",
                "Game",
                "Mathematics",
                "Counting"
            )),
        ]);

        // Two games have to fill four places, so they repeat. After a failure of 10007 the list
        // starts with 10009, so the same game does not come twice running.
        Assert.Equal([10007, 10009, 10007, 10009], Ids(Next()));
        Assert.Equal([10009, 10007, 10009, 10007], Ids(Play(Next()[0], passed: false).games));
        Assert.Equal(
            (4, 4),
            (app.Store.masterGameCollection!.core_gameid_seq.Count, app.Store.masterGameCollection.ee_gameid_seq.Count)
        );
        // This catalogue has no welcome game, so none may be announced.
        Assert.False(Welcome().showWelcomeGame);
    }

    [Fact]
    public void A_learning_track_comes_first_from_its_first_day_to_its_last()
    {
        var teachers = new TeacherService();
        var literacy = app.Store.masterGameCollection!.domains.Single(domain => domain.name == "Literacy").id;
        var track = new CustomLearningTrackPostRequest
        {
            class_id = DemoSchool.FirstClassId,
            start_date = "2026-03-11",
            end_date = "2026-03-12",
            domains = [new() { domain_id = literacy }],
        };
        Assert.True(app.Await(() => teachers.AddCustomLearningTrack(track)).Data);
        var stored = app.Await(teachers.FetchCustomLearningTrack)
            .Data!.customLearningTrackData.Single()
            .classes.Single();
        Assert.Equal(("2026-03-12", literacy), (stored.end_date, stored.domains.Single().domain_id));

        // In the evening, another day has begun elsewhere.
        app.WallClock.Advance(TimeSpan.FromHours(10));
        List<int> firstGames = [];
        // No session is sent, so the date alone changes the answer: game 4 leads on the 11th and
        // 12th, the first and last days of the track, and game 1 on the days around them.
        for (var day = 10; day <= 13; day++, app.WallClock.Advance(TimeSpan.FromDays(1)))
            firstGames.Add(Next()[0].game_id);
        Assert.Equal([1, 4, 4, 1], firstGames);

        // The loop ended on the 14th, so two days back is the 12th, when the track still applies.
        app.WallClock.Advance(TimeSpan.FromDays(-2));
        Assert.Equal([4, 5, 6, 1], Ids(Next()));
        Assert.Equal([4, 5, 1, 10002], Ids(Next(language: 2)));
    }

    [Fact]
    public void A_session_that_is_sent_again_counts_once()
    {
        var first = Session(Core(1), passed: true, rewardCounter: 1);
        app.Await(() => service.SendSession(first));
        app.Await(() => service.SendSession(Session(Core(2), passed: false, rewardCounter: 2)));

        // The repeated session is answered with the current counter, 2, and not with its own 1.
        Assert.Equal(2, app.Await(() => service.SendSession(first)).Data!.reward_counter);
        Assert.Equal(2, app.Db.Number($"SELECT COUNT(*) FROM sessions"));
        // One passed game out of the two that a world needs makes 50. The failed game adds
        // nothing, and counting the repeated one again would give 100.
        Assert.Equal(50, Zones().zone_progress_information[0].progress_bar_percentage);
    }

    [Fact]
    public void An_older_result_that_comes_late_leaves_the_stars_but_a_clock_set_back_does_not_stop_them()
    {
        // Built first and so dated a minute before the next session, but sent after it. Its
        // counter of 1 must not replace the 2.
        var late = Session(Core(1), passed: true, rewardCounter: 1);
        Assert.Equal(2, Send(Session(Core(2), passed: true, rewardCounter: 2)));
        Assert.Equal(2, Send(late));

        // Both sessions after this are dated about a year before the stored ones. The last one's
        // counter of 1 must still win, so comparing dates alone would not do.
        app.WallClock.Advance(TimeSpan.FromDays(-365));
        Send(Session(Core(3), passed: true, rewardCounter: 3));
        Assert.Equal(1, Send(Session(Core(4), passed: true, rewardCounter: 1)));

        int Send(TembraSession session) => app.Await(() => service.SendSession(session)).Data!.reward_counter;
    }

    [Fact]
    public void The_welcome_game_is_due_until_it_is_played_and_the_introduction_until_the_game_after_it()
    {
        Assert.Equal((true, false), (Welcome().showWelcomeGame, Welcome().hasSeenIntroAnimation));
        Play(new() { game_id = 30001, game_type = SessionType.Welcome });
        Assert.Equal((false, false), (Welcome().showWelcomeGame, Welcome().hasSeenIntroAnimation));
        // The welcome game does not count towards a world.
        Assert.Equal(0, Zones().child_average_progress);
        Play(Core(1));
        Assert.True(Welcome().hasSeenIntroAnimation);
    }

    /// <summary>The third game was one more than it needed, and so counts for the next world.</summary>
    [Fact]
    public void A_world_opens_when_the_one_before_it_is_complete()
    {
        Play(Core(1));
        Assert.True(Arrive(1));
        // Game 1 is one of the two that world 1 needs, so world 2 is still closed. Games 2 and 3
        // complete world 1 and open world 2, but not world 3.
        Assert.False(Arrive(2));
        Play(Core(2));
        Play(Core(3));
        Assert.False(Arrive(3));
        Assert.True(Arrive(2));
        Play(Core(4));
        // Arriving a second time is accepted, yet the count of played transitions below stays at
        // 2.
        Assert.True(Arrive(2));

        var zones = Zones().zone_progress_information;
        Assert.Equal([100, 25, 0, 0, 0, 0], zones.Select(zone => zone.progress_bar_percentage));
        Assert.Equal(
            (1, 2),
            (zones.Count(zone => zone.is_zone_completed), zones.Count(zone => zone.is_transition_anim_played))
        );
        Assert.Equal(1, Zones().last_played_world_zone);

        new AnalyticsService().LogInGameStopButton(new() { child_user_id = Mia, tmb_last_played_world_zone = 0 });
        new AnalyticsService().LogActivity(new() { child_user_id = Mia, tmb_last_played_world_zone = 4 });
        // The two log calls are not awaited, so the test runs the app until both rows are stored.
        // The stop button's zone 0 then stands as the last one played, and the 4 from LogActivity
        // does not.
        app.RunUntil(() => app.Db.Number($"SELECT COUNT(*) FROM activities") == 2);
        Assert.Equal(0, Zones().last_played_world_zone);
    }

    [Fact]
    public void Saving_what_is_worn_keeps_the_styles_that_were_won()
    {
        Assert.Empty(app.Await(() => service.GetAvatar(Mia)).Data!);
        Save(
            new()
            {
                master_avatar_style_id = 1,
                is_selected = 1,
                avatarSubStyle = [new() { master_avatar_sub_style_id = 7, is_selected = 1 }],
            }
        );
        // Adds the reward without selecting it. The shirt being worn, style 1 with colour 7, must
        // stay selected.
        var rewarded = Save(new() { master_avatar_style_id = 3 }).Data!.Single().getAvatarItemByMasterId(Shirts)!;
        Assert.Equal(7, rewarded.getAvatarStyleSelected()!.getAvatarSubStyleSelected()!.master_avatar_sub_style_id);
        Save(new() { master_avatar_style_id = 2, is_selected = 1 });
        // Style 99 is not in the catalogue, so it is refused, and the selection of style 2 must
        // survive.
        Assert.False(Save(new() { master_avatar_style_id = 99, is_selected = 1 }).success);

        var avatar = app.Await(() => service.GetAvatar(Mia)).Data!.Single();
        Assert.Equal(
            2,
            avatar.avatarItem.Single().avatarStyle.Single(style => style.is_selected == 1).master_avatar_style_id
        );
        // The later saves never mentioned Gold, so a save has to leave unmentioned styles in place
        // instead of replacing the list.
        Assert.Equal(3, avatar.getAllRewardStyles().Single().master_avatar_style_id);

        SetAvatarResponse Save(AvatarStyle style) =>
            app.Await(() =>
                service.SetAvatar(
                    new()
                    {
                        child_id = Mia,
                        avatarItem = [new() { master_avatar_item_id = Shirts, avatarStyle = [style] }],
                    }
                )
            );
    }

    [Fact]
    public void Drawings_avatar_pictures_and_empty_rewards_are_kept()
    {
        Assert.True(app.Await(() => service.SendGameFile($"DrawingImage{Mia}_299_abc.png", Png)).success);
        // Sending the same file name again succeeds but stores no second drawing. The number after
        // "DrawingImage" names the child, and 999 is refused.
        Assert.True(app.Await(() => service.SendGameFile($"DrawingImage{Mia}_299_abc.png", Png)).success);
        Assert.False(app.Await(() => service.SendGameFile("DrawingImage999_299_abc.png", Png)).success);
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM drawings"));

        Assert.NotNull(
            SafeFileName.Of(app.Await(() => service.SendChildAvatarImage(Mia, "me.png", Png)).Data!.avatar_icon)
        );
        Assert.True(
            app.Await(() =>
                service.SendNoRewardEventSession(new() { child_user_id = Mia, event_date = "2026-03-10 09:00:00" })
            ).success
        );
    }

    [Fact]
    public void The_teacher_keeps_what_the_children_play_next_and_can_spare_the_rest()
    {
        var teachers = new TeacherService();
        // Distinct and Order leave repeats and order out of this check. None of these games
        // appears in the least needed list that follows.
        Assert.Equal(
            [1, 3, 4, 5, 6, 10002],
            Ids(app.Await(() => teachers.FetchTeacherNextGames(1)).Data!.games).Distinct().Order()
        );
        Assert.Equal([2, 20002, 20001], Ids(app.Await(() => teachers.FetchTeacherLeastNeededGames(1)).Data!.games));
    }

    private static TestApp Open(IReadOnlyList<CurriculumGame> games)
    {
        var app = new TestApp(
            options => options with { Games = games, Wardrobe = Wardrobe, GamesPerZone = 2 },
            withScreens: false
        );
        app.SignIn();
        return app;
    }

    /// <summary>
    /// Leaves game_type at 0, the type of the ordinary games in the long sequence above.
    /// </summary>
    private static NextGames Core(int id) => new() { game_id = id };

    private static IEnumerable<int> Ids(List<NextGames> games) => games.Select(game => game.game_id);

    private List<NextGames> Next(int language = 1) =>
        app.Await(() => service.GetChildNextGames(new() { child_user_id = Mia, game_language = language })).Data!.games;

    private ChildNextGames Play(NextGames game, bool passed = true) =>
        app.Await(() => service.SendSession(Session(game, passed, rewardCounter: 1))).Data!;

    /// <summary>
    /// Builds a session without sending it, so a test can hold it back or send it twice. percent is
    /// 70 either way; only gameStatus inside raw_data tells a pass from a failure.
    /// </summary>
    private TembraSession Session(NextGames game, bool passed, int rewardCounter)
    {
        app.WallClock.Advance(TimeSpan.FromMinutes(1));
        return new()
        {
            child_user_id = Mia,
            game_id = game.game_id,
            game_session_type = game.game_type,
            game_language = 1,
            reward_counter = rewardCounter,
            percent = 70,
            start_date = Clock.Now.ToBackendText(),
            end_date = Clock.Now.ToBackendText(),
            raw_data = Json.Serialize(new RawData { progressData = { gameStatus = passed ? "Passed" : "Failed" } }),
        };
    }

    private WelcomeGameResponse.ResultData Welcome() =>
        app.Await(() => service.WelcomeGameStatus(new() { child_user_id = Mia, game_language = 1 })).Data!;

    private ChildWorldZones Zones() => app.Await(() => service.GetWorldZoneStatus(new(Mia, 1))).Data!;

    /// <summary>
    /// Reports the arrival of the child in a world and returns whether the backend accepted it, so
    /// a closed world gives false.
    /// </summary>
    private bool Arrive(int zone) => app.Await(() => service.SaveTransitionInfo(new(Mia, 1, zone, zone, 1))).success;
}
