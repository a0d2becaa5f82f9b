/*
 * Checks the layer between the services and the network: how failures become replies, what headers
 * and bodies are sent, and how pictures and logs are transferred. app.Network stands between the
 * two; it can give prepared answers, cut the connection and record calls. The constructor signs in
 * before each test, so a test that goes by the position of calls has to clear the record first.
 */
using Tembra.Engine.Net;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Services;

public sealed class PipelineTests : IDisposable
{
    private readonly TestApp app = new(SampleCurriculum.Use, withScreens: false);
    private readonly ChildService children = new();
    private readonly TeacherService teachers = new();

    public PipelineTests() => app.SignIn();

    public void Dispose() => app.Dispose();

    /// <summary>
    /// Each row gives the HTTP status, the body, and the expected statusCode and message. An HTTP
    /// 500 outweighs a body that claims success, and a success without data still fails. A
    /// statusCode in the body replaces the HTTP one, even when written as the string "203". Bodies
    /// that cannot be read, or hold just null, end with statusCode 0.
    /// </summary>
    [Theory]
    [InlineData(500, """{"success":true,"payload":{"data":[]}}""", 500, "HTTP 500")]
    [InlineData(200, """{"success":true,"statusCode":200,"payload":{"message":"Nothing here"}}""", 200, "Nothing here")]
    [InlineData(
        200,
        """{"success":false,"statusCode":"203","error":{"message":"No"},"payload":{"data":[]}}""",
        203,
        "No"
    )]
    [InlineData(200, "<html>", 0, "invalid start")]
    [InlineData(200, "", 0, "does not contain any JSON")]
    [InlineData(200, "null", 0, "no record")]
    public void Whatever_goes_wrong_is_answered_as_a_failure(int status, string body, int statusCode, string message)
    {
        app.Network.Answer("getavatar", status, body);

        var reply = app.Await(() => children.GetAvatar(57));

        Assert.Equal((false, false, statusCode), (reply.success, reply.HasData, reply.statusCode));
        Assert.Contains(message, reply.getError());
        Assert.EndsWith("/api/v3/tembra/child/getavatar/57", Assert.Single(app.Network.CallsTo("getavatar")).Url);
    }

    /// <summary>
    /// The envelope says success each time, so the data alone decides. False, an id of 0, an empty
    /// string and a missing teacher are failures for the calls that expect them, while the last two
    /// calls need no data and accept null.
    /// </summary>
    [Fact]
    public void Each_reply_has_its_own_idea_of_success()
    {
        Assert.False(Answered("false", () => new AuthService().ForgotPasswordByEmail("a@b.example")));
        Assert.False(Answered("""{"id":0}""", () => new AuthService().ChangePassword("old", "new")));
        Assert.False(Answered("\"\"", () => children.SendGameFile("a.png", [1])));
        Assert.False(Answered("{}", () => teachers.FetchTeacher(1)));
        Assert.True(Answered("null", () => children.SaveTransitionInfo(new(1, 1, 1, 1, 1))));
        Assert.True(Answered("null", () => teachers.UploadChildImage(1, [1])));

        bool Answered<T>(string data, Func<Task<T>> call)
            where T : ApiResult
        {
            // With three dollar signs, three braces enclose the value and shorter runs are plain
            // text. The space after them keeps the JSON's own closing braces from joining that
            // run.
            app.Network.Answer("", 200, $$$"""{"success":true,"payload":{"data":{{{data}}} }}""");
            return app.Await(call).success;
        }
    }

    [Fact]
    public void A_lost_upload_asks_the_user_to_check_the_connection()
    {
        app.Network.Cut();
        // No HTTP answer exists, so statusCode is 0 and the message is one that a user can act on.
        var reply = app.Await(() => teachers.UploadChildImage(1, [1]));
        Assert.Equal(
            (0, "Please check your internet connection or contact administrator."),
            (reply.statusCode, reply.error.message)
        );
    }

    [Fact]
    public void A_request_id_is_new_for_each_session_and_stays_for_the_calls_after_it()
    {
        // Drops the calls made by signing in, so that indexes 0 to 2 below are the three calls
        // started here.
        app.Network.Calls.Clear();
        app.Await(() =>
            Task.WhenAll(children.SendSession(new()), children.SendSession(new()), new AuthService().CheckAuth())
        );

        var ids = app.Network.Calls.ConvertAll(call => Guid.Parse(call.Headers["client-request-id"]));
        // Each session takes a new id, and CheckAuth, started last, reuses that of the second
        // session. Guid.Parse also fails the test if a header is no GUID.
        Assert.NotEqual(ids[0], ids[1]);
        Assert.Equal(ids[1], ids[2]);
    }

    [Fact]
    public void Overlapping_fetches_of_the_teacher_share_one_request()
    {
        // Both fetches start before either has finished, so they share one request. Sharing ends
        // with that request: the later fetch below brings the count to 2.
        app.Await(() => Task.WhenAll(teachers.FetchTeacher(1), teachers.FetchTeacher(1)));
        Assert.Single(app.Network.CallsTo("dashboard"));
        Assert.True(app.Store.CLT_user!.is_custom_learning_track_enabled);

        app.Await(() => teachers.FetchTeacher(1));
        Assert.Equal(2, app.Network.CallsTo("dashboard").Count);

        (app.Store.user!.id, app.Store.CLT_user) = (2, null);
        // The store now holds user 2 while the reply is about teacher 1, so the reply must not
        // fill CLT_user again.
        app.Await(() => teachers.FetchTeacher(1));
        Assert.Null(app.Store.CLT_user);
    }

    [Fact]
    public void Bodies_keep_their_wire_format()
    {
        var track = new CustomLearningTrackPostRequest
        {
            class_id = 5,
            start_date = "2026-03-01",
            end_date = "2026-04-01",
            userId = 1,
            school_id = 2,
            domains = [new() { domain_id = 3, subdomains = [new() { subdomain_id = 7 }] }],
        };
        // Comparing the whole text fixes names, their order and the unset values: organization_id
        // was never given and is still sent as 0.
        Assert.Equal(
            """{"class_id":5,"start_date":"2026-03-01","end_date":"2026-04-01","domains":[{"domain_id":3,"subdomains":[{"subdomain_id":7}]}],"userId":1,"organization_id":0,"school_id":2}""",
            Sent(() => teachers.AddCustomLearningTrack(track))
        );
        Assert.Equal(
            """{"Newpassword":"new","Oldpassword":"old"}""",
            Sent(() => new AuthService().ChangePassword("old", "new"))
        );
        Assert.Equal(
            """{"emailormobile":"a@b.example","flag":"email"}""",
            Sent(() => new AuthService().ForgotPasswordByEmail("a@b.example"))
        );
        // raw_data travels as a string of escaped JSON, not as a nested object, and unset numbers
        // and texts are written out too.
        Assert.Equal(
            """{"device_uid":"0","id":0,"device_id":0,"user_id":0,"game_id":7,"game_language":0,"domain_id":0,"subdomain_id":0,"application":"","version":"","serial_no":"","device_type":"","child_user_id":0,"raw_data":"{\"a\":1}","start_date":"","end_date":"","percent":0,"duration":0,"isFreePlay":false,"BiosSerialNumber":"","reward_counter":0,"game_session_type":0}""",
            Sent(() => children.SendSession(new() { game_id = 7, raw_data = """{"a":1}""" }))
        );

        // Takes the last call that has a body, so any later call without one does not get in the
        // way.
        string Sent(Func<Task> call)
        {
            app.Await(call);
            return ((JsonBody)app.Network.Calls.Last(sent => sent.Body is not null).Body!).Text;
        }
    }

    [Fact]
    public void Pictures_are_saved_in_order_and_the_failed_ones_handed_back()
    {
        var catalogue = app.Await(new MasterDataService().FetchMasterClassroom).Data!;
        // Places 0 and 2 are real pictures, place 1 does not exist on the backend, and place 3 is
        // an address that is not a picture's.
        ImageUrl[] pictures =
        [
            Into(catalogue.classroomImages[0].url),
            Into(app.Backend.Url + "/pictures/none.png"),
            Into(catalogue.schoolImages[0].url),
            Into(app.Backend.Url + "/master_games.bin"),
        ];
        List<(int, int)> progress = [];

        var failed = app.Await(() =>
            teachers.GetAndSaveAllUserImages_TeacherLoading(pictures, (place, count) => progress.Add((place, count)))
        );

        Assert.Equal([pictures[1], pictures[3]], failed);
        // Progress is reported for saved pictures only, with their place counted from zero and the
        // full total, so places 1 and 3 leave gaps.
        Assert.Equal([(0, 4), (2, 4)], progress);
        Assert.NotNull(ImageCodec.Decode(File.ReadAllBytes(pictures[2].path)));
        Assert.False(File.Exists(pictures[1].path));
        // The last address is turned down before any request is made, whereas the missing picture
        // is known only from its answer.
        Assert.Empty(app.Network.CallsTo("master_games.bin"));
        // Picture requests carry no headers at all, so the session token is not sent with them.
        Assert.All(app.Network.CallsTo("/pictures/"), call => Assert.Empty(call.Headers));

        static ImageUrl Into(string url) => new(url, Settings.LocalDataPath + url.Split('/')[^1]);
    }

    [Fact]
    public void Rotated_logs_are_deleted_only_when_the_backend_has_them()
    {
        string[] logs =
        [
            .. new[] { "TMBLOG_1.txt", "TMBLOG_2;.txt", "prev_1.txt" }.Select(name => Settings.DebugLogsPath + name),
        ];
        Array.ForEach(logs, path => File.WriteAllText(path, "a line"));

        app.Await(() => teachers.UploadAllDebugLogs(DemoSchool.TeacherId));

        // Only the first log reached the backend, so only that one is deleted; the name with a
        // semicolon and the name with another prefix stay. The next check finds its content in the
        // outbox, so deleting it lost nothing.
        Assert.Equal([false, true, true], logs.Select(File.Exists));
        Assert.Equal("a line", File.ReadAllText(Path.Combine(app.Backend.Outbox, "user_log", "1_1_TMBLOG_1.txt")));
    }
}
