using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace Tembra.Server.Tests;

/// <summary>Requests that the application would never make, sent over plain HTTP.</summary>
public sealed class AccessTests : IAsyncLifetime
{
    private const string Key = "the key";
    private const string Password = "the password";

    /// <summary>Names the demonstration teacher's profile, class and child in every way that an endpoint reads them.</summary>
    private const string TheirIds = """
        {"id":11,"child_id":11,"child_user_id":11,"classroom_id":1,"class_id":1,"class_school_id":1,"game_language":1,
         "world_zone_id":1,"name":"Mine","curriculum_id":1}
        """;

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

    private readonly string folder = Directory.CreateTempSubdirectory("tembra-").FullName;
    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });
    private LocalBackend backend = null!;

    public async Task InitializeAsync() =>
        backend = await LocalBackend.StartAsync(
            new()
            {
                Folder = folder,
                ApiKey = Key,
                DemoPassword = Password,
                PasswordIterations = 1,
            }
        );

    public async Task DisposeAsync()
    {
        http.Dispose();
        await backend.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Without_a_token_only_the_public_endpoints_answer()
    {
        foreach (var endpoint in ForOwnersOnly.Concat(ForAnyoneSignedIn))
            Assert.Equal((endpoint, 401), (endpoint, await Status(endpoint, TheirIds, token: "")));
        Assert.Equal(200, await Status("GET master/settings", "", token: ""));
    }

    [Fact]
    public async Task Another_teacher_reaches_none_of_the_classes_and_children()
    {
        backend.Database.Execute($"INSERT INTO schools VALUES (2, 2, 'Elsewhere', 1)");
        backend.Database.Execute($"UPDATE users SET role = 'Teacher', school_id = 2 WHERE id = {DemoSchool.AdminId}");
        var token = await SignIn(DemoSchool.AdminEmail);

        foreach (var endpoint in ForOwnersOnly)
            Assert.Equal((endpoint, 403), (endpoint, await Status(endpoint, TheirIds, token)));
        Assert.Empty((await Send("GET user/dashboard", Body(""), token))["payload"]!["user"]!["classrooms"]!.AsArray());
    }

    [Fact]
    public async Task A_wrong_key_is_refused_even_for_public_data() =>
        Assert.Equal(403, (int)(await Send("GET master/settings", Body(""), "", key: "another key"))["statusCode"]!);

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
        using var form = new MultipartFormDataContent
        {
            { new ByteArrayContent([1]), "user_log", "x/../../../escaped.txt" },
        };

        var reply = await Send("POST user/addlog", form, await SignIn(DemoSchool.TeacherEmail));

        Assert.Equal(400, (int)reply["statusCode"]!);
        Assert.Equal(
            HttpStatusCode.NotFound,
            (await http.GetAsync(backend.Url + "/updates/..%2Ftembra.sqlite")).StatusCode
        );
    }

    [Fact]
    public async Task A_refusal_keeps_its_wire_format() =>
        Assert.Equal(
            """{"success":false,"statusCode":401,"error":{"message":"Please sign in again."},"payload":{"message":"Please sign in again.","data":null,"user":null}}""",
            (await Send("GET checkauth", Body(""), "a stale token")).ToJsonString()
        );

    private async Task<string> SignIn(string email) =>
        (string)
            (await Send("POST signin", Body($$"""{"email":"{{email}}","password":"{{Password}}"}"""), ""))["payload"]![
                "data"
            ]!["token"]!;

    private static StringContent Body(string json) => new(json, Encoding.UTF8, "application/json");

    private async Task<int> Status(string endpoint, string json, string token) =>
        (int)(await Send(endpoint, Body(json), token))["statusCode"]!;

    private async Task<JsonNode> Send(string endpoint, HttpContent content, string token, string key = Key)
    {
        var (method, path) = (endpoint.Split(' ')[0], endpoint.Split(' ')[1]);
        using var request = new HttpRequestMessage(new HttpMethod(method), $"{backend.ApiUrl}/v3/tembra/{path}")
        {
            Content = content,
        };
        request.Headers.Add("secret_key", key);
        request.Headers.TryAddWithoutValidation("Authorization", token);
        using var response = await http.SendAsync(request);
        Assert.Equal(HttpStatusCode.OK, response.StatusCode);
        return JsonNode.Parse(await response.Content.ReadAsStringAsync())!;
    }
}
