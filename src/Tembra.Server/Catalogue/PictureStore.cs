using Microsoft.AspNetCore.Builder;
using Tembra.Server.Accounts;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Catalogue;

/// <summary>
/// Serves the catalogue's pictures and the uploaded ones. The application fetches pictures without its token,
/// so an uploaded picture is protected by a name that cannot be guessed.
/// </summary>
internal sealed class PictureStore(Database db, Site site, BackendOptions options) : IEndpoints
{
    private const string Folder = "/pictures/";

    public IReadOnlyList<ServedPicture> Classes => options.Pictures.Classes;

    public IReadOnlyList<ServedPicture> Schools => options.Pictures.Schools;

    public void Map(Api api) =>
        api.Routes.MapGet(
            Folder + "{name}",
            context =>
            {
                var name = (string)context.Request.RouteValues["name"]!;
                return Replies.Send(context, Read(name), "image/" + Path.GetExtension(name).TrimStart('.'));
            }
        );

    /// <summary>A picture's address; empty for no picture.</summary>
    public string Url(string? name) => string.IsNullOrEmpty(name) ? "" : site.Root + Folder + name;

    /// <summary>
    /// Keeps a picture in place of the user's earlier one of that kind, and gives its new name. That begins with the
    /// user, by which the application knows whose picture it is.
    /// </summary>
    public string Replace(int userId, string kind, Call.Upload upload)
    {
        var name = $"{userId}_{kind}_{Credentials.NewSecret()}.{upload.PictureType}";
        db.Execute(
            $"INSERT OR REPLACE INTO pictures (name, user_id, kind, bytes) VALUES ({name}, {userId}, {kind}, {upload.Bytes})"
        );
        return name;
    }

    private byte[]? Read(string name) =>
        Catalogue().FirstOrDefault(picture => picture?.Name == name) is { } picture
            ? picture.Draw()
            : db.First($"SELECT bytes FROM pictures WHERE name = {name}")?["bytes"] as byte[];

    private IEnumerable<ServedPicture?> Catalogue()
    {
        var styles = options.Wardrobe.SelectMany(category => category.Styles);
        return Classes.Concat(Schools).Concat(options.Pictures.Portraits).Concat(styles.Select(style => style.Icon));
    }
}
