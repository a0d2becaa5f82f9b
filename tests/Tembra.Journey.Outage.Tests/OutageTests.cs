using Tembra.App.Avatars;
using Tembra.Engine.Net;
using Tembra.Journey.Tests;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.Journey.Outage.Tests;

/// <summary>Half of the work of all journeys. It has a project to itself so that it runs beside the others.</summary>
public sealed class OutageTests
{
    private const int Mia = DemoSchool.EnglishChildId;
    private const string Nonsense = "<html>Guest Wi-Fi</html>";

    private static readonly Dictionary<string, Action<TestNetwork, string>> Faults = new()
    {
        ["refuses the connection"] = (network, endpoint) => network.Cut(endpoint),
        ["times out"] = (network, endpoint) => network.TimeOut(endpoint),
        ["answers 500"] = (network, endpoint) => network.Answer(endpoint, 500),
        ["answers nonsense"] = (network, endpoint) => network.Answer(endpoint, 200, Nonsense),
    };

    /// <summary>Whatever an undisturbed sitting asks for.</summary>
    private static readonly Lazy<string[]> Endpoints = new(() =>
    {
        using var app = Open();
        Sit(new Visitor(app) { Hurries = true });
        return [.. app.Network.Calls.Select(EndpointOf).Distinct().Order()];
    });

    public static TheoryData<string> FaultNames => [.. Faults.Keys];

    [Theory, MemberData(nameof(FaultNames))]
    public void Nobody_waits_for_ever_and_nothing_is_lost_when_any_one_endpoint(string fault) =>
        Assert.All(Endpoints.Value, endpoint => SitThrough(Faults[fault], [endpoint]));

    /// <summary>
    /// One sitting meets them all in turn. The site's root is left out, since it stands for every address.
    /// </summary>
    [Theory, MemberData(nameof(FaultNames))]
    public void Nobody_waits_for_ever_and_nothing_is_lost_when_every_endpoint(string fault) =>
        SitThrough(Faults[fault], [.. Endpoints.Value.Except(["/"])]);

    /// <summary>Each time that the user is told of a problem, the endpoint that failed last comes back.</summary>
    private static void SitThrough(Action<TestNetwork, string> spoil, List<string> down)
    {
        using var app = Open();
        down.ForEach(endpoint => spoil(app.Network, endpoint));
        var visitor = new Visitor(app) { Hurries = true, Told = MendOne };
        Sit(visitor);

        app.Network.Mend();
        app.FrameTime = 1;
        app.Run(Constants.reqTimeOut_fileOps);
        app.Store.FlushUploadQueues();
        app.Run(10);
        Assert.Equal(visitor.Played.Count, app.Db.Number($"SELECT COUNT(*) FROM sessions"));
        Assert.NotEqual(AvatarDataObject.Default().ToOutfit(), app.SavedLook(Mia).ToOutfit());
        Assert.Equal(1, app.Db.Number($"SELECT COUNT(*) FROM pictures WHERE user_id = {Mia} AND kind = 'avatar'"));
        Assert.DoesNotContain(Directory.GetFiles(Constants.appDataPath), file => File.ReadAllText(file) == Nonsense);

        void MendOne()
        {
            down.Remove(app.Network.Calls.Select(EndpointOf).LastOrDefault(down.Contains) ?? "");
            app.Network.Mend();
            down.ForEach(endpoint => spoil(app.Network, endpoint));
        }
    }

    private static TestApp Open() => new(ShortCurriculum.Use) { FrameTime = 0.2 };

    /// <summary>
    /// The doors open before the arrival has been reported, so the visitor stays to hear how that went.
    /// </summary>
    private static void Sit(Visitor visitor)
    {
        do visitor.GoOnUntil(() => visitor.Played.Count >= DataController.GamesPerReward && visitor.IsAtTheDoors());
        while (!visitor.StaysAtTheDoors());
        visitor.LeaveByTheGear();
    }

    /// <summary>All downloads of one kind count as one endpoint, as do addresses that differ only in an id.</summary>
    private static string EndpointOf(WebCall call)
    {
        var path = WebAddress.TryParse(call.Url, out var address) ? address.AbsolutePath : "";
        return Path.HasExtension(path) ? Path.GetExtension(path) : path.TrimEnd([.. "0123456789"]);
    }
}
