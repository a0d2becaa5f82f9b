using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Tembra.Server.Web;

/// <summary>The server's addresses, and what stands in for the outside world so that Tembra needs no internet.</summary>
internal sealed class Site : IEndpoints
{
    public const string ApiPath = "/api";
    public const string ContentPath = "/content/";

    private const string AddressEchoPath = "/ip";
    private const string SpeedTestPath = "/speed";
    private const int SpeedTestBytes = 256 * 1024;

    private const string Page = """
        <!doctype html>
        <meta charset="utf-8">
        <title>Tembra</title>
        <body style="font: 20px/1.5 sans-serif; max-width: 32em; margin: 15vh auto; color: #263238">
        <h1>Tembra is running on this computer</h1>
        <p>Classes, children and results are kept here, and there is no web portal or help site to go with them.</p>
        <p>To add or change a class, a child or a photo, close this page, go back to Tembra, and choose
        <b>Manage Children</b> on the dashboard.</p>
        """;

    /// <summary>Known once the server listens.</summary>
    public string Root { get; set; } = "";

    public string Api => Root + ApiPath;

    public string Content => Root + ContentPath;

    public string Home => Root + "/";

    public string AddressEcho => Root + AddressEchoPath;

    public string SpeedTest => Root + SpeedTestPath;

    public void Map(Api api)
    {
        string[] reads = [HttpMethods.Get, HttpMethods.Head];
        api.Routes.MapMethods("/", reads, context => Send(context, Page, "text/html"));
        api.Routes.MapMethods(ApiPath, reads, context => Send(context, "Tembra", "text/plain"));
        api.Routes.MapGet(
            AddressEchoPath,
            context => Send(context, $"{context.Connection.RemoteIpAddress}\n", "text/plain")
        );
        api.Routes.MapGet(
            SpeedTestPath,
            context => Replies.Send(context, new byte[SpeedTestBytes], "application/octet-stream")
        );
    }

    private static Task Send(HttpContext context, string text, string type) =>
        Replies.Send(context, Encoding.UTF8.GetBytes(text), type);
}
