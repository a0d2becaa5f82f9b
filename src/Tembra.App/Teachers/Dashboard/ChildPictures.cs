using SkiaSharp;
using Tembra.App.Screens.Pages;

namespace Tembra.App.Teachers.Dashboard;

/// <summary>The cached pictures of a child. Either may be missing.</summary>
internal sealed record ChildPictures(SKImage? Photo, SKImage? Avatar) : IDisposable
{
    /// <summary>Reads those of a whole class off the main thread.</summary>
    public static async Task<List<ChildPictures>> Read(List<Child> children)
    {
        var paths = children.ConvertAll(child =>
            (Photo: CachedPicture.PathOf(child), Avatar: CachedPicture.AvatarPathOf(child))
        );
        return await Background.Run(() =>
            paths.ConvertAll(path => new ChildPictures(CachedPicture.Read(path.Photo), CachedPicture.Read(path.Avatar)))
        );
    }

    public void Dispose()
    {
        Photo?.Dispose();
        Avatar?.Dispose();
    }
}
