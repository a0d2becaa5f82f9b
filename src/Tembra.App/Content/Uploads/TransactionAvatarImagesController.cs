namespace Tembra.App.Content.Uploads;

/// <summary>Pictures of avatars. One that the backend has is kept on the device under the name that it was given there.</summary>
public sealed class TransactionAvatarImagesController()
    : PictureQueue<TransactionAvatarImageFiles, AvatarImageFile>(
        "transactionavatarimgfiles",
        record => record.transactionAvatarFiles,
        "TransactionAvatarImagesController: sendDataAndCleanQueueAvatarImgFiles ex: "
    )
{
    protected override string PathOf(AvatarImageFile entry) => entry.avatarFile;

    protected override async Task<bool> Upload(AvatarImageFile entry, string fileName, byte[] bytes)
    {
        Settings.DebugLog("in sendDataAndCleanQueueAvatarImgFiles", Settings.DEBUG_INFO2);
        var answer = await new ChildService().SendChildAvatarImage(entry.child_id, fileName, bytes);
        var child = answer.payload?.data;
        UploadQueues.Report($"Avatar picture of {child?.first_name}", answer);
        if (answer.success && SafeFileName.InDataFolder(child?.avatar_icon) is { } path)
            await Background.Run(() => AtomicFile.Write(path, bytes));
        return answer.success;
    }
}
