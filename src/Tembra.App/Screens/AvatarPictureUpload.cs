/*
 * Uploads an avatar picture for the child who is logged in and keeps file, stored record and
 * backend in step. The record points at the local name first. If the backend answers with data,
 * the picture is saved under the name it returns; otherwise the upload is queued by file name.
 */
namespace Tembra.App.Screens;

/// <summary>Sends the picture of a child's avatar, which then takes the name that the backend gives it.</summary>
internal static class AvatarPictureUpload
{
    private static DataController Session => DataController.dataController;

    public static async Task Send(string localFile)
    {
        if (!File.Exists(localFile))
        {
            Settings.DebugLog("SendAvatarPicture file does not exist at " + localFile, Settings.DEBUG_WARNING);
            return;
        }

        if (Session.getLoginChild() is not { } child)
            return;

        try
        {
            // The bytes are read once and kept, so they can be compared later with whatever the
            // file holds after the upload.
            var (fileName, picture) = (Path.GetFileName(localFile), File.ReadAllBytes(localFile));
            // Set before the upload, so the child has the new picture even if the sending fails.
            SetIcon(child.id, fileName);
            var answer = await new ChildService().SendChildAvatarImage(child.id, fileName, picture);
            Settings.DebugLog("OnSendChildAvatarImageResponse || res : " + answer.success, Settings.DEBUG_INFO2);

            if (!answer.HasData)
                Session.transactionAvatarImagesController.AddAndSave(
                    new() { child_id = child.id, avatarFile = fileName }
                );
            else if (IsLatest(localFile, picture) && SafeFileName.InDataFolder(answer.Data.avatar_icon) is { } renamed)
            {
                // Written before the record changes and before the old file goes, so a failed
                // write leaves both as they were.
                AtomicFile.Write(renamed, picture);
                SetIcon(child.id, answer.Data.avatar_icon);
                // When the backend keeps the name, old and new path can be one file, and deleting
                // it would lose the picture.
                if (Path.GetFileName(renamed) != fileName)
                    CommonUtils.DeleteFile(localFile);
            }

            var outcome = answer.success ? "success" : "failure";
            DataController.RaiseAppEvent(
                AppEventType.sync_event,
                $"Avatar picture of {child.first_name} - send {outcome}"
            );
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            // Only disk failures end here; other exceptions reach whoever awaits the task.
            Settings.LogException("UIController : OnSendChildAvatarImageResponse ex: ", error);
        }
    }

    /// <summary>A child's pictures share one file, and a newer one that came during the upload is still to be sent.</summary>
    private static bool IsLatest(string localFile, byte[] picture) =>
        File.Exists(localFile) && File.ReadAllBytes(localFile).AsSpan().SequenceEqual(picture);

    /// <summary>Points the child's stored record at the picture's file.</summary>
    public static void SetIcon(int childId, string icon)
    {
        // With no user, or no such child under that user, nothing is changed or saved.
        if (Session.user?.getChild(childId) is not { } child)
            return;

        child.avatar_icon = icon;
        new TeacherService().SaveTeacherData(Session.user);
    }
}
