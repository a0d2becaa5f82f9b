/*
 * Maps four small routes and builds the full addresses that belong to them from Root. Root must be
 * set before an address is read, while Map can run earlier because it uses only paths. Replies
 * writes the bodies and their lengths.
 */
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Tembra.Server.Web;

/// <summary>
/// The server's addresses, and what stands in for the outside world so that Tembra needs no internet.
/// </summary>
internal sealed class Site : IEndpoints
{
    public const string ApiPath = "/api";
    public const string ContentPath = "/content/";

    private const string AddressEchoPath = "/ip";
    private const string SpeedTestPath = "/speed";
    private const int SpeedTestBytes = 256 * 1024;

    /// <summary>Known once the server listens.</summary>
    public string Root { get; set; } = "";

    /// <summary>
    /// Put together at each read, so it follows Root; while Root is empty it is only "/api".
    /// </summary>
    public string Api => Root + ApiPath;

    public string Content => Root + ContentPath;

    public string Home => Root + "/";

    public string AddressEcho => Root + AddressEchoPath;

    public string SpeedTest => Root + SpeedTestPath;

    public void Map(Api api)
    {
        string[] reads = [HttpMethods.Get, HttpMethods.Head];
        api.Routes.MapMethods("/", reads, context => Send(context, GuidePage.Html, "text/html"));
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

    /// <summary>
    /// Encodes first, because the length that Replies announces counts bytes, not characters.
    /// </summary>
    private static Task Send(HttpContext context, string text, string type) =>
        Replies.Send(context, Encoding.UTF8.GetBytes(text), type);
}
