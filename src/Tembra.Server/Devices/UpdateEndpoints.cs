/*
 * Compares the version an application reports with the packages in a folder, and describes the
 * newest one if it is later. The address in that offer leads back to the download route registered
 * here. The folder is listed again on every request, so a package added or removed while the
 * server runs counts at once.
 */
using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Tembra.Server.Web;

namespace Tembra.Server.Devices;

/// <summary>Offers the newest "tembra-VERSION.apk" of the updates folder to an application that is older.</summary>
internal sealed class UpdateEndpoints(string folder, Site site) : IEndpoints
{
    private const string Prefix = "tembra-";
    private const string Route = "/updates/";

    public void Map(Api api)
    {
        api.PostOpen("device/getpackageinfo", Offer);
        // The requested name is only compared with the listed packages and never becomes part of a
        // path.
        api.Routes.MapGet(
            Route + "{name}",
            context =>
                Replies.SendFile(
                    context,
                    Packages().FirstOrDefault(file => file.Name == (string?)context.Request.RouteValues["name"]),
                    "application/octet-stream"
                )
        );
    }

    private object Offer(Call call)
    {
        var running = VersionOf(call.Body.Text("appVersion"));
        // Compared as versions, not as text, so 1.10.0 beats 1.9.0.
        var newest = Packages().MaxBy(file => VersionOf(VersionText(file)));
        if (newest is null || VersionOf(VersionText(newest)) <= running)
            return new { downloadURL = "" };

        using var content = newest.OpenRead();
        return new
        {
            downloadURL = site.Root + Route + newest.Name,
            appVersion = VersionText(newest),
            size = newest.Length,
            mD5CheckSum = Convert.ToHexStringLower(MD5.HashData(content)),
            target = call.Body.Text("target"),
            active = 1,
        };
    }

    private FileInfo[] Packages() =>
        Directory.Exists(folder) ? new DirectoryInfo(folder).GetFiles(Prefix + "*.apk") : [];

    private static string VersionText(FileInfo package) =>
        Path.GetFileNameWithoutExtension(package.Name)[Prefix.Length..];

    /// <summary>
    /// Unreadable text counts as 0.0: such an application is offered any package above that, and
    /// such a package is never offered.
    /// </summary>
    private static Version VersionOf(string text) => Version.TryParse(text, out var version) ? version : new Version();
}
