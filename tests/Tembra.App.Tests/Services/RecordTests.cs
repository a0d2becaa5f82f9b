/*
 * Checks plain records with no app on screen: objects are built in memory or parsed from JSON,
 * queried, and compared with the expected answers. The cases cover a teacher's schools, games
 * looked up by id and session type, the scenes of a list of games, and the log of raw data. The
 * tests share no state; the log test alone opens a TestHost, before it creates its RawData.
 */
using Tembra.Headless;

namespace Tembra.App.Tests.Services;

public sealed class RecordTests
{
    [Fact]
    public void Schools_are_offered_by_what_their_classes_hold()
    {
        // School 1 has no class, school 2 a class without children, school 3 a child without a
        // picture, and school 4 a child with id and picture.
        var teacher = new Teacher
        {
            schools = [.. new[] { 1, 2, 3, 4 }.Select(id => new School { school_id = id })],
            classrooms =
            [
                new() { class_school_id = 2 },
                new() { class_school_id = 3, childs = [new()] },
                new()
                {
                    class_school_id = 4,
                    classroom_id = 40,
                    childs = [new() { id = 12, picture_path = "me.png" }],
                },
            ],
        };

        Assert.Equal([2, 3, 4], teacher.getAllSchools(true).Select(school => school.school_id));
        Assert.Equal([4], teacher.getAllSchools(false).Select(school => school.school_id));
        Assert.Equal([3, 4], teacher.GetAllSchoolsWithAtleastOnePopulatedClass());
        Assert.Equal(40, teacher.getChild(12)!.classroom_id);

        // With no classes left, the lookup answers with all four schools, not with an empty list.
        teacher.classrooms.Clear();
        Assert.Equal([1, 2, 3, 4], teacher.GetAllSchoolIDsWithAtLeastOneClass());
        Assert.Null(new Teacher().getAllSchoolsWithClassNochild(true));
    }

    [Theory]
    [InlineData(SessionType.Core, "core")]
    [InlineData(SessionType.Exit, "check-up")]
    [InlineData(SessionType.Guided, "guided")]
    [InlineData(SessionType.Alternate, "alternate")]
    [InlineData(SessionType.Welcome, null)]
    [InlineData(-1, null)]
    public void One_id_names_a_different_game_for_each_session_type(int type, string? name)
    {
        // Four games share id 1, so the session type alone decides which list is searched; Exit
        // reads entryexitdomains. The first skill level has null for games, which the search must
        // step over.
        var games = Json.Parse<MasterGameCollection>(
            """
            {"domains": [{"id": 7, "subdomains": [{"skill_levels": [{"games": null},
                {"games": [{"id": 1, "name": "core"}], "gp_games": [{"id": 1, "name": "guided"}], "alternate_games": [{"id": 1, "name": "alternate"}]}]}]}],
             "entryexitdomains": [{"id": 7, "subdomains": [{"skill_levels": [{"games": [{"id": 1, "name": "check-up"}]}]}]}]}
            """
        );

        var game = games.getGame(1, type);

        Assert.Equal(name, game?.name);
        // The domain id stands on the domain, not on the game, so a found game must have received
        // it.
        Assert.True(game is null || (game.domain_id, game.game_session_type) == (7, type));
    }

    [Fact]
    public void An_alternate_game_is_downloaded_by_the_scenes_that_it_is_played_in()
    {
        var games = Json.Parse<MasterGameCollection>(
            """
            {"domains": [{"subdomains": [{"skill_levels": [{"alternate_games": [{"id": 1, "tembra_game_langinfos":
                [{"game_screen_name": "Game_001"}, {"game_screen_name": "ESP_Game_001"}]}]}]}]}]}
            """
        );

        // Game 2 is not in the collection and adds no scene.
        var scenes = games.ScenesOf(
            new() { games = [new() { game_id = 2 }, new() { game_id = 1, game_type = SessionType.Alternate }] }
        );

        Assert.Equal(["Game_001", "ESP_Game_001"], scenes.Select(scene => scene.game_screen_name));
    }

    [Fact]
    public void Raw_data_keeps_one_touch_of_a_run_and_writes_times_to_the_second()
    {
        using var host = new TestHost();
        var raw = new RawData();
        // Five records become four: the first two touches merge, both answers stay, and the last
        // touch starts a new run. The 800 milliseconds are cut, not rounded up.
        foreach (var name in new[] { "TouchMoved", "TouchMoved", "Answer", "Answer", "TouchMoved" })
            raw.RecordData(name, ["1"], new DateTime(2026, 3, 4, 15, 6, 7, 800));

        Assert.Equal(
            ["TouchMoved", "Answer", "Answer", "TouchMoved"],
            raw.sessions.statistics.Select(entry => entry.Name)
        );
        Assert.Equal(
            """{"timeStamp":{"_dateTime":"2026-03-04 15:06:07"},"Name":"Answer","Values":["1"]}""",
            Json.Serialize(raw.sessions.statistics[1])
        );
        Assert.DoesNotContain("started", Json.Serialize(raw));
        // The month comes first in this older form: 03/04 is the fourth of March.
        Assert.Equal("2026-03-04 15:06:07", Json.Parse<UDateTime>("""{"_dateTime":"03/04/2026 15:06:07"}""")._dateTime);
    }
}
