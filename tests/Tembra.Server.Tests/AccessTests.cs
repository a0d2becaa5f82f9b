/*
 * Sends hand-made requests to the backend and checks who may call what, and how bad input is
 * refused. The three lists sort the endpoints by the caller they require; one test holds them
 * against the backend's routes, and others go through them without a token or as a stranger.
 * Entries have the form of a verb, a space and a path. The status compared is mostly the one in
 * the reply's envelope.
 */
using System.Net;

namespace Tembra.Server.Tests;

/// <summary>Requests that the application would never make, sent over plain HTTP.</summary>
public sealed class AccessTests : BackendTest
{
    /// <summary>
    /// Names the demonstration teacher's profile, class and child in every way that an endpoint reads them.
    /// </summary>
    private const string TheirIds = """
        {"id":11,"child_id":11,"child_user_id":11,"classroom_id":1,"class_id":1,"class_school_id":1,"game_language":1,
         "world_zone_id":1,"name":"Mine","curriculum_id":1}
        """;

    /// <summary>
    /// These act on a class, child or profile named in the request, so a valid token is not enough:
    /// a teacher of another school gets 403.
    /// </summary>
    private static readonly string[] ForOwnersOnly =
    [
        "PUT user/update/",
        "POST user/sendlogemail",
        "POST classroom/add/",
        "PUT classroom/edit/",
        "POST classroom/customlearningtrack/add",
        "POST child/add/",
        "PUT child/edit/",
        "POST child/addimage",
        "POST child/addaccessibilitysetting",
        "GET child/getavatar/11",
        "POST child/addavatar/",
        "POST child/addavatarimage",
        "POST child/welcomegamestatus/",
        "POST child/getworldzonedetails",
        "POST child/savetransitioninfo",
        "POST child/norewardsavailblelog",
        "POST session/getnextgame/",
        "POST session/sessionsave",
        "POST session/saveactivitylogs",
    ];

    /// <summary>
    /// These need a token, but are left out of the stranger's test for 403. The dashboard, for one,
    /// answers a stranger with an empty list of classes.
    /// </summary>
    private static readonly string[] ForAnyoneSignedIn =
    [
        "GET checkauth",
        "POST logout",
        "POST user/changepassword",
        "POST user/addeulalog/",
        "GET user/dashboard/",
        "POST user/addlog/",
        "GET classroom/customlearningtrack/get",
        "POST child/savegamedrawing",
        "GET session/getnextavailalblegames/",
        "GET session/getleastavailablegames/",
        "POST device/adddeviceinfo/",
        "POST device/adddevicelogs/",
    ];

    private static readonly string[] ForEveryone =
    [
        "POST signin",
        "POST cleverauth",
        "POST classlinkauth",
        "POST user/sendotp",
        "POST user/otpvalidate",
        "GET master/settings",
        "GET master/game",
        "GET master/avatar",
        "GET master/milestones",
        "GET master/classroomimages",
        "GET master/childform",
        "POST device/getpackageinfo",
        "POST device/netspeed",
    ];

    /// <summary>Whoever adds an endpoint has to say here who may call it.</summary>
    [Fact]
    public void Every_endpoint_is_in_one_of_the_lists()
    {
        const string prefix = "/api/v3/tembra/";
        // Both sides are sorted and compared as whole lists, so a missing, surplus or doubly
        // listed endpoint fails. "GET child/getavatar/11" becomes "GET child/getavatar/{id}" to
        // match its route, and a trailing slash is dropped.
        var listed = ForOwnersOnly.Concat(ForAnyoneSignedIn).Concat(ForEveryone);

        Assert.Equal(
            listed.Select(endpoint => endpoint.TrimEnd('/').Replace("/11", "/{id}")).Order(),
            Backend.Routes.Where(route => route.Contains(prefix)).Select(route => route.Replace(prefix, "")).Order()
        );
    }

    [Fact]
    public async Task Without_a_token_only_the_public_endpoints_answer()
    {
        // The endpoint stands on both sides of the comparison so that a failure names it.
        foreach (var endpoint in ForOwnersOnly.Concat(ForAnyoneSignedIn))
            Assert.Equal((endpoint, 401), (endpoint, await Status(endpoint, TheirIds)));
        // Shows that the refusals above come from the missing token and not from a backend that
        // refuses everything.
        Assert.Equal(200, await Status("GET master/settings", ""));
    }

    [Fact]
    public async Task Another_teacher_reaches_none_of_the_classes_and_children()
    {
        Backend.Database.Execute($"INSERT INTO schools VALUES (2, 2, 'Elsewhere', 1)");
        // The administrator is turned into a teacher of the new school before signing in, so the
        // token belongs to somebody with valid rights but none over the ids in TheirIds.
        Backend.Database.Execute($"UPDATE users SET role = 'Teacher', school_id = 2 WHERE id = {DemoSchool.AdminId}");
        var token = await SignIn(DemoSchool.AdminEmail);

        foreach (var endpoint in ForOwnersOnly)
            Assert.Equal((endpoint, 403), (endpoint, await Status(endpoint, TheirIds, token)));
        Assert.Empty((await Send("GET user/dashboard", "", token))["payload"]!["user"]!["classrooms"]!.AsArray());
    }

    [Fact]
    public async Task A_class_whose_answer_got_lost_is_not_made_twice()
    {
        var token = await SignIn(DemoSchool.TeacherEmail);
        Task<int> Add(string name) =>
            Status(
                "POST classroom/add",
                $$"""{"name":"{{name}}","class_school_id":1,"curriculum_id":1,"children":6}""",
                token
            );

        // The tuple is evaluated from left to right, so the first class exists before the second
        // is asked for. The names differ in case only, which shows that the comparison ignores
        // case.
        Assert.Equal((200, 409), (await Add("Otters"), await Add("otters")));
    }

    /// <summary>
    /// The key is checked apart from the token: this endpoint asks for no token, yet answers 403
    /// when the key is wrong.
    /// </summary>
    [Fact]
    public async Task A_wrong_key_is_refused_even_for_public_data() =>
        Assert.Equal(403, (int)(await Send("GET master/settings", "", "", key: "another key"))["statusCode"]!);

    /// <summary>
    /// In turn: no body, JSON that breaks off, an array instead of an object, text where a number
    /// belongs, and a number that is not accepted as a language. The teacher may reach child 11, so
    /// the refusal is about the body and not about access.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"child_user_id\":")]
    [InlineData("[1]")]
    [InlineData("""{"child_user_id":"11 OR 1=1","game_language":1}""")]
    [InlineData("""{"child_user_id":11,"game_language":7}""")]
    public async Task Nonsense_gets_a_refusal_in_the_envelope(string body) =>
        Assert.Equal(400, await Status("POST session/getnextgame", body, await SignIn(DemoSchool.TeacherEmail)));

    [Fact]
    public async Task An_uploaded_name_cannot_leave_its_folder()
    {
        // The bytes do not matter here; the third value is the file name, which tries to climb out
        // of the upload folder.
        using var form = new MultipartFormDataContent
        {
            { new ByteArrayContent([1]), "user_log", "x/../../../escaped.txt" },
        };

        var reply = await Send("POST user/addlog", form, await SignIn(DemoSchool.TeacherEmail));

        Assert.Equal(400, (int)reply["statusCode"]!);
        // The same rule for reading: a path under updates must not lead to the database beside it.
        // The slash is encoded so that the client does not resolve the two dots before sending.
        Assert.Equal(HttpStatusCode.NotFound, await StatusOf("/updates/..%2Ftembra.sqlite"));
    }

    /// <summary>
    /// Compares the raw text, so renaming, reordering or dropping a field fails, even a null one.
    /// </summary>
    [Fact]
    public async Task A_refusal_keeps_its_wire_format() =>
        Assert.Equal(
            """{"success":false,"statusCode":401,"error":{"message":"Please sign in again."},"payload":{"message":"Please sign in again.","data":null,"user":null}}""",
            (await Send("GET checkauth", "", "a stale token")).ToJsonString()
        );

    [Fact]
    public async Task A_sign_on_link_ends_with_the_password_and_the_address_that_it_was_sent_to()
    {
        const string link = $$"""{"code":"{{SignOnCode}}"}""";
        // The text breaks off after the colon of the address, so each use has to add the quoted
        // address and the closing brace.
        const string profile = """{"first_name":"Rosa","last_name":"Alvarez","email":""";
        var token = await SignIn(DemoSchool.TeacherEmail);
        // Saving the profile with the address unchanged must leave the link working, so that the
        // refusal further down can only come from the new address.
        await Send("PUT user/update", $$"""{{profile}}"{{DemoSchool.TeacherEmail}}"}""", token);
        Assert.Equal(200, await Status("POST cleverauth", link));

        await Send("PUT user/update", $$"""{{profile}}"rosa@school.example"}""", token);
        Assert.Equal(401, await Status("POST cleverauth", link));

        // Deleting the folder brings back the demonstration data with the first address and
        // password, so the change of password is tested by itself. The earlier token went with the
        // old data, hence the new sign-in.
        await Restart(() => Directory.Delete(Options.Folder, recursive: true));
        token = await SignIn(DemoSchool.TeacherEmail);
        await Send(
            "POST user/changepassword",
            $$"""{"Oldpassword":"{{Password}}","Newpassword":"another one"}""",
            token
        );
        // The same code is tried at the other sign-on endpoint, so both are covered.
        Assert.Equal(401, await Status("POST classlinkauth", link));
    }
}
