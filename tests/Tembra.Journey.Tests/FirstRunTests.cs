/*
 * Walks a new user through the app and then examines what the walk left behind: the order of
 * screens, the rows in the database, the files and log entries, and the requests sent. Walk does
 * the playing through a Visitor and stops after enough games for a reward. WhatIsLeft ends the run
 * and returns the console and all files as text, so a test must take what it needs from the
 * running app before calling it. StatusOf repeats a recorded request with another token.
 */
using System.Text;
using System.Text.Json.Nodes;
using Tembra.App.Avatars;
using Tembra.App.Screens.Pages;
using Tembra.Engine.Net;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using static Tembra.App.Screens.UIState;

namespace Tembra.Journey.Tests;

public sealed class FirstRunTests : IDisposable
{
    private readonly TestApp app = new(ShortCurriculum.Use) { FrameTime = 1 / 30.0 };

    public void Dispose() => app.Dispose();

    [Theory]
    [InlineData(DemoSchool.EnglishChildId, 1, false)]
    [InlineData(DemoSchool.SpanishChildId, 2, true)]
    public void A_new_user_gets_from_the_landing_page_through_a_sitting_to_the_dashboard(
        int child,
        int language,
        bool byKeyboard
    )
    {
        var speech = new SpeechCheck(app);
        var visitor = Walk(child, byKeyboard);

        Assert.Empty(speech.Faults);
        UIState[] stations =
        [
            landingPageState,
            loginState,
            eulaState,
            teacherNxtGamesLoadingState,
            splashAnimationState,
            classSelectionState,
            childLoginState,
            avatarCreationState,
            treeHouseState,
            gameState,
            rewardScreenState,
            dressingRoomState,
            dashboardState,
        ];
        // Intersect keeps the order of first visits and drops repeats, so returning to a screen or
        // passing through one that is not listed does not matter.
        Assert.Equal(stations, app.Store.SCREEN_FLOW_LIST.Select(Enum.Parse<UIState>).Intersect(stations));
        Assert.All(visitor.Played, scene => Assert.Equal(language == 2, scene.StartsWith("ESP_")));

        var sessions = app.Db.Query($"SELECT * FROM sessions WHERE child_id = {child} ORDER BY id");
        // Both sides are in order of play, so a result that is missing, doubled, out of order or
        // stored under another game or language fails here.
        Assert.Equal(
            visitor.Played.Select(scene => (Playtester.Find(scene).CurriculumId, language, 100, true)),
            sessions.Select(row => (row.Int("game_id"), row.Int("language"), row.Int("percent"), row.Flag("passed")))
        );
        // Distinct keeps the first order: welcome sessions come before core ones, and there are no
        // other types.
        Assert.Equal(
            [SessionType.Welcome, SessionType.Core],
            sessions.Select(row => row.Int("session_type")).Distinct()
        );
        Assert.NotEqual(AvatarDataObject.Default().ToOutfit(), app.SavedLook(child).ToOutfit());
        // The welcome game's hat, and the reward for three games.
        Assert.Equal(2, app.Await(() => new ChildService().GetAvatar(child)).Data![0].getAllRewardStyles().Count);
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM pictures WHERE user_id = {child} AND kind = 'avatar'"));
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM drawings WHERE child_id = {child}"));
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM eula_logs WHERE user_id = {DemoSchool.TeacherId}"));
    }

    [Fact]
    public void No_token_or_password_is_left_in_the_clear()
    {
        Walk(hurries: true);
        // The token is read while the app is still running and signed in.
        string[] secrets = [TestApp.Password, StoredSignIn.Token, Constants.API_SECURITY_KEY];
        // Contains is true for an empty text, so an empty secret would make all files look like
        // leaks.
        Assert.All(secrets, Assert.NotEmpty);
        var texts = WhatIsLeft();

        // Shows that a log with sign-in entries was really among the texts searched. Otherwise the
        // next check could pass for want of anything to find.
        Assert.Contains(texts, file => file.Key.EndsWith(".log") && file.Value.Contains("in Auth"));
        Assert.Empty(texts.Where(file => secrets.Any(file.Value.Contains)).Select(file => file.Key));
    }

    [Fact]
    public void Once_the_teacher_has_signed_out_only_the_backend_knows_the_children()
    {
        // Gives the children names and birth dates that are easy to search for. It has to happen
        // before the walk, so that the app receives these values and has a chance to store them.
        app.Db.Execute(
            $"""
            UPDATE users SET first_name = 'Firstborn' || id, last_name = 'Lastborn' || id, birth_date = '2021-01-' || id
            WHERE role = {UserRole.Child}
            """
        );
        Walk(hurries: true);
        app.Run(3);
        app.Router.GoToDeviceInformationState(DeviceInfoCurrentState.admin);
        app.Reach(deviceInformationState);
        app.TapThrough("Device Logs", "Send Logs", "Message");
        app.Type("No sound");
        app.TapThrough("Send");
        // The mail with the logs must have arrived before signing out, since its copy in the
        // outbox is searched too.
        app.RunUntil(() => app.Mail is not []);
        // The paths come from the signed-in user, and the contents are needed for comparison
        // afterwards, so both are read before LogOut.
        var pictures = app
            .Store.user!.classrooms.SelectMany(room => room.childs)
            .SelectMany(child => new[] { CachedPicture.PathOf(child), CachedPicture.AvatarPathOf(child) })
            .Where(File.Exists)
            .Select(path => TextOf(path!))
            .ToList();
        app.Router.LogOut();
        app.Run(1);

        var texts = WhatIsLeft();
        // The backend may know the children, so its folder is left out, except for the outbox,
        // whose mails are meant to leave it.
        var outside = texts.Where(file => !file.Key.Contains("/backend/") || file.Key.Contains("/outbox/")).ToList();

        // The user log must hold the entry for the teacher's data, which shows that the place
        // where names could slip in was searched.
        Assert.Contains(
            outside,
            file => file.Key.Contains("user_log") && file.Value.Contains("OnFetchTeacherResponse")
        );
        Assert.True(pictures.Count > 12);
        // Names and dates are looked for anywhere in a file. A picture must match a whole file,
        // which finds a copy under any name.
        Assert.Empty(
            outside
                .Where(file =>
                    file.Value.Contains("Firstborn")
                    || file.Value.Contains("Lastborn")
                    || file.Value.Contains("2021-01-")
                    || pictures.Contains(file.Value)
                )
                .Select(file => file.Key)
        );
    }

    [Fact]
    public void Its_requests_are_refused_without_the_token_and_from_a_teacher_of_another_school()
    {
        Walk();
        var own = StoredSignIn.Token;
        // Takes one call per address that carried the teacher's token, without the master data and
        // the speed test.
        var calls = app
            .Network.Calls.Where(call => call.Headers.GetValueOrDefault(RequestHeadersConstants.Authorization) == own)
            .Where(call => !call.Url.Contains("/master/") && call.Url != Constants.NET_SPEED_URL)
            .DistinctBy(call => call.Url)
            .ToList();
        // The && binds tighter than ||: a child address always counts, a session address only if
        // the call had a body.
        var aboutTheChild = calls.FindAll(call =>
            call.Url.Contains("/child/") || call is { Body: not null } && call.Url.Contains("/session/")
        );
        app.Db.Execute($"INSERT INTO schools VALUES (2, 2, 'Elsewhere', 1)");
        // The role and school change before signing in, so the token belongs to a valid teacher of
        // school 2.
        app.Db.Execute($"UPDATE users SET role = 'Teacher', school_id = 2 WHERE id = {DemoSchool.AdminId}");
        var strangers = app.Await(() => new AuthService().Auth(DemoSchool.AdminEmail, TestApp.Password)).Data!.token;

        Assert.Contains(aboutTheChild, call => call.Url.Contains("savegamedrawing"));
        // No token must give 401, and a valid token from the wrong school 403. The second is asked
        // only of calls about the child.
        Assert.All(calls, call => Assert.Equal(401, StatusOf(call, token: "")));
        Assert.All(aboutTheChild, call => Assert.Equal(403, StatusOf(call, strangers)));
    }

    /// <summary>
    /// Stops only when enough games for a reward are played and the visitor is back at the doors,
    /// then leaves by the gear.
    /// </summary>
    private Visitor Walk(int child = DemoSchool.EnglishChildId, bool byKeyboard = false, bool hurries = false)
    {
        var visitor = new Visitor(app, child, byKeyboard) { Hurries = hurries };
        visitor.GoOnUntil(() => visitor.Played.Count >= DataController.GamesPerReward && visitor.IsAtTheDoors());
        visitor.LeaveByTheGear();
        return visitor;
    }

    /// <summary>Ends the run, and gives what the console and every file have kept of it.</summary>
    private Dictionary<string, string> WhatIsLeft()
    {
        var texts = new Dictionary<string, string> { ["the console"] = string.Join('\n', app.Logged.Entries) };
        // The files are read during the restart, after the run has ended. The app started by it is
        // not needed and is disposed on return.
        using var next = app.Restart(folder =>
        {
            foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
                texts[file] = TextOf(file);
        });
        return texts;
    }

    /// <summary>
    /// Latin-1 turns each byte into one character, so binary files can be searched and compared
    /// without loss. Records are Base64 and are decoded first, since a name or token would not be
    /// recognisable in them otherwise.
    /// </summary>
    internal static string TextOf(string file) =>
        Encoding.Latin1.GetString(
            file.EndsWith(DataSaver.RecordExtension)
                ? Convert.FromBase64String(File.ReadAllText(file))
                : File.ReadAllBytes(file)
        );

    /// <summary>
    /// Sends a copy of the call with only the token replaced. The status is taken from the
    /// statusCode field of the JSON reply, not from the HTTP status.
    /// </summary>
    private long StatusOf(WebCall call, string token)
    {
        var headers = new Dictionary<string, string>(call.Headers) { [RequestHeadersConstants.Authorization] = token };
        var reply = app.Await(() => Http.Send(call with { Headers = headers }));
        return (long)JsonNode.Parse(reply.Text)!["statusCode"]!;
    }
}
