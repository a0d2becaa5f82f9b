namespace Tembra.App.Services.Records;

// What the upload queues keep on file until the backend has confirmed it.

public sealed class TransactionTembraSession
{
    public TembraSession tembraSession = new();
}

public sealed class TransactionGameFiles
{
    public List<string> gameFiles = [];
}

public sealed class TransactionAvatar
{
    public Avatar avatars = new();
}

public sealed class TransactionAvatarImageFiles
{
    public List<AvatarImageFile> transactionAvatarFiles = [];
}

public sealed class AvatarImageFile
{
    public int child_id;

    /// <summary>The picture's name inside the data folder.</summary>
    public string avatarFile = "";
}

public sealed class TransactionSendLogs
{
    public SendLogsEmailRequestBody sendLogsRequest = new();
}

public sealed class UnsentPhoto
{
    public int child_id;

    /// <summary>The name of the picture that the child had when this one was taken.</summary>
    public string? replaces;
    public byte[] picture = [];
}
