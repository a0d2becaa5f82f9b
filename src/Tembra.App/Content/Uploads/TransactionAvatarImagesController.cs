namespace Tembra.App.Content.Uploads;

/// <summary>Pictures of avatars. One that the backend has is kept on the device under the name that it was given there.</summary>
public sealed class TransactionAvatarImagesController()
    : PictureQueue<TransactionAvatarImageFiles, AvatarImageFile>(
        "transactionavatarimgfiles",
        record => record.transactionAvatarFiles,
        "TransactionAvatarImagesController: sendDataAndCleanQueueAvatarImgFiles ex: ",
        "TransactionAvatarImagesController: OnSendChildAvatarImageResponse ex: "
    )
{
    /// <summary>Follows the child's id in the name of a picture that the backend has not yet named.</summary>
    public const string UnsentSuffix = "_Child_Avatar.png";

    protected override string PathOf(AvatarImageFile entry) => entry.avatarFile;

    protected override AvatarImageFile? Claim(string path) =>
        Path.GetFileName(path) is var name
        && name.Split(UnsentSuffix) is [var id, ""]
        && int.TryParse(id, out var child)
            ? new() { child_id = child, avatarFile = name }
            : null;

    protected override async Task<bool> Upload(AvatarImageFile entry, string fileName, byte[] bytes)
    {
        Settings.DebugLog("in sendDataAndCleanQueueAvatarImgFiles", Settings.DEBUG_INFO2);
        var answer = await new ChildService().SendChildAvatarImage(entry.child_id, fileName, bytes);
        var child = answer.payload?.data;
        UploadQueues.Report($"Avatar picture of {child?.first_name}", answer);
        if (answer.success && child is not null && SafeFileName.InDataFolder(child.avatar_icon) is { } path)
        {
            await Background.Run(() => AtomicFile.Write(path, bytes));
            AvatarPictureUpload.SetIcon(entry.child_id, child.avatar_icon);
        }
        return answer.success;
    }
}
