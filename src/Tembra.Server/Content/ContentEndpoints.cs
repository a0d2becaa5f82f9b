using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Tembra.Server.Web;

namespace Tembra.Server.Content;

/// <summary>
/// Serves the content catalogue, and makes each bundle when it is asked for. Neither needs a sign-in.
/// </summary>
internal sealed class ContentEndpoints : IEndpoints
{
    private const string Folder = Site.ContentPath + "{release}/{platform}/";
    private const string HashHeader = "X-Content-SHA256";

    private readonly Lazy<Task<ContentLibrary>> library;

    // Sought at once, off the starting thread: the application asks for it a moment after the backend is up.
    private readonly Task<byte[]> catalog;

    public ContentEndpoints(BackendOptions options)
    {
        library = new(() => Task.Run(() => new ContentLibrary([.. options.Content()])));
        catalog = Task.Run(() => FindCatalog(new SavedCatalog(options)));
    }

    public void Map(Api api)
    {
        api.Routes.MapGet(
            Folder + "catalog.json",
            async context => await Replies.Send(context, await catalog, "application/json")
        );
        api.Routes.MapGet(Folder + "{name}/{version}.bundle", SendBundle);
    }

    private async Task<byte[]> FindCatalog(SavedCatalog saved)
    {
        if (saved.Read() is { } known)
            return known;
        var made = (await library.Value).Catalog;
        saved.Write(made);
        return made;
    }

    private async Task SendBundle(HttpContext context)
    {
        string Part(string name) => (string)context.Request.RouteValues[name]!;

        if ((await library.Value).Find(Part("name"), Part("version"))?.Build() is not { } archive)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        // With its version named, a download that broke off goes on where it stopped.
        var hash = Convert.ToHexStringLower(SHA256.HashData(archive));
        context.Response.Headers[HashHeader] = hash;
        await TypedResults
            .Bytes(archive, "application/zip", enableRangeProcessing: true, entityTag: new($"\"{hash}\""))
            .ExecuteAsync(context);
    }
}
