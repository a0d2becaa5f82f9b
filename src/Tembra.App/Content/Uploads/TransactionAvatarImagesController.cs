namespace Tembra.App.Content.Uploads;

/// <summary>
/// Pictures of avatars. One that the backend has is kept on the device under the name that it was given there.
/// </summary>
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

    /// <summary>Whether the file may be the only copy of a picture.</summary>
    public static bool IsUnsent(string path) => path.EndsWith(UnsentSuffix, StringComparison.Ordinal);

    /// <summary>Shows the child by a new picture from now on, and sends it as soon as the backend takes it.</summary>
    public void AddAndSend(int childId, string fileName)
    {
        SetIcon(childId, fileName);
        AddAndSave(new() { child_id = childId, avatarFile = fileName });
        FlushData();
    }

    protected override string PathOf(AvatarImageFile entry) => entry.avatarFile;

    protected override AvatarImageFile? Claim(string path) =>
        Path.GetFileName(path) is var name
        && name.Split(UnsentSuffix) is [var id, ""]
        && int.TryParse(id, out var child)
            ? new() { child_id = child, avatarFile = name }
            : null;

    protected override async Task<string?> Upload(AvatarImageFile entry, string fileName, byte[] bytes)
    {
        Settings.DebugLog("in sendDataAndCleanQueueAvatarImgFiles");
        var answer = await new ChildService().SendChildAvatarImage(entry.child_id, fileName, bytes);
        Settings.DebugLog("OnSendChildAvatarImageResponse || res : " + answer.success);
        UploadQueues.Report($"Avatar picture of {entry.child_id}", answer);
        return answer.HasData ? answer.Data.avatar_icon : null;
    }

    protected override void Settle(AvatarImageFile entry, string path, string name)
    {
        if (dataController.user?.getChild(entry.child_id) is not null && SafeFileName.InDataFolder(name) is { } renamed)
        {
            AtomicFile.Move(path, renamed);
            SetIcon(entry.child_id, name);
        }
        else
            base.Settle(entry, path, name);
    }

    /// <summary>Points the child's stored record at the picture's file.</summary>
    private static void SetIcon(int childId, string icon)
    {
        var user = dataController.user;
        if (user?.getChild(childId) is not { } child)
            return;

        child.avatar_icon = icon;
        new TeacherService().SaveTeacherData(user);
    }
}
