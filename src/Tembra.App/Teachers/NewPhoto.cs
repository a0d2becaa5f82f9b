using SkiaSharp;
using Tembra.App.Avatars.Photos;
using Tembra.App.Screens.Pages;

namespace Tembra.App.Teachers;

/// <summary>A photo from the photo screen that the backend does not have yet.</summary>
public sealed record NewPhoto(SKImage Picture)
{
    public Sprite Sprite => Sprite.FromImage("new photo", Picture);

    /// <summary>
    /// Makes it the photo of a child, or of the signed-in adult. A failure is reported, and gives false.
    /// </summary>
    public async Task<bool> UploadFor(int userId, string failureHeading = Prompts.ErrorHeading)
    {
        var failure = await Upload(userId);
        failure?.ReportFailure(failureHeading);
        return failure is null;
    }

    /// <returns>Null, or the answer when the backend has not stored the photo.</returns>
    internal async Task<ApiResult?> Upload(int userId)
    {
        var answer = await new TeacherService().UploadChildImage(userId, ImageCodec.ToPng(Picture));
        if (answer is not { success: true, Data: { child_id: not 0, picture_path.Length: > 0 } stored })
            return answer;

        OnUploadImageResponse(stored);
        return null;
    }

    private void OnUploadImageResponse(UploadChildResponseData stored)
    {
        if (dataController.user is not { } account)
            return;
        User? owner = stored.child_id == account.id ? account : account.getChild(stored.child_id);
        if (owner is null)
            return;

        owner.picture_path = stored.picture_path;
        StoredSignIn.SetUser(account);
        if (CachedPicture.PathOf(owner) is { } path)
            Cache(path);
    }

    /// <summary>When this fails, the dashboard downloads the photo later.</summary>
    private void Cache(string path)
    {
        try
        {
            PhotoFile.Write(path, Picture);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.LogException("NewPhoto || Cache ex: ", error);
        }
    }
}
