namespace Tembra.App.Device;

/// <summary>Uploads the debug logs one by one, and then asks the backend to mail support about them.</summary>
/// <param name="UpdateLoadingBar">Told the share of the files that has been uploaded.</param>
/// <param name="isWanted">False once the user has cancelled: the upload under way ends, and nothing follows it.</param>
internal sealed class SupportRequest(User user, Action<float> UpdateLoadingBar, Func<bool> isWanted)
{
    private const string UploadPrefix = "TMBLOG_";
    private const string Sent = "Thank you. Your message and logs are on their way to support.";
    private const string SentWithoutLogs =
        "Thank you. Your message is on its way to support, but some logs could not go.";
    private const string LeftIn = "Thank you. Your message and logs now lie in ";
    private const string LeftWithoutLogs = "Thank you, but some logs could not go. Your message now lies in ";
    private const string Queued = "Support cannot be reached now. Tembra keeps your message, and sends it later.";

    private readonly TeacherService service = new();
    private readonly List<string> uploadedFiles = [];

    /// <summary>A message that the backend does not take is queued, and goes with a later flush.</summary>
    /// <returns>What to tell the user.</returns>
    public async Task<string> Send(string comment)
    {
        // The running log tells of the trouble at hand, and would otherwise be finished only once it is full.
        await Background.Run(Settings.FinishForUpload);
        RenameAllLogFiles();
        var files = CommonUtils.GetFiles(Settings.DebugLogsPath);
        foreach (var file in files.TakeWhile(_ => isWanted()))
        {
            await Upload(file);
            UpdateLoadingBar((float)uploadedFiles.Count / files.Length);
        }

        if (!isWanted())
            return "";

        var userLogBody = GenerateEmailRequestBody(comment);
        var reply = await service.SendEmailToKelboSupport(userLogBody);
        AppLogs.Debug("Send email response : " + reply.success);
        if (reply.success)
            return Thanks(isComplete: uploadedFiles.Count == files.Length);

        dataController.transactionSendLogsController.SaveTransactionFile(userLogBody);
        return Queued;
    }

    private static string Thanks(bool isComplete) =>
        BackendAccess.CurrentOutbox is { Length: > 0 } folder ? (isComplete ? LeftIn : LeftWithoutLogs) + folder
        : isComplete ? Sent
        : SentWithoutLogs;

    private static void RenameAllLogFiles()
    {
        foreach (var path in CommonUtils.GetFiles(Settings.DebugLogsPath))
        {
            var name = Path.GetFileName(path);
            var forUpload = name.Contains("prev")
                ? name.Replace("prev", UploadPrefix + (name.Contains("plus") ? "Prev_plus" : "Prev"))
                : name.Replace("current", UploadPrefix);
            try
            {
                if (forUpload != name)
                    File.Move(path, Settings.DebugLogsPath + forUpload);
            }
            catch (Exception error) when (AtomicFile.IsDiskFailure(error))
            {
                // The file is uploaded under the name that it has.
            }
        }
    }

    private async Task Upload(string path)
    {
        var name = Path.GetFileName(path);
        if (
            await TeacherService.ReadLog(path) is not { } bytes
            || !(await service.UploadDebugLog(user.id, bytes, name)).success
        )
            return;

        var build = BuildSettings.Load();
        var storage = build.buildTypeTarget == BuildTypeTarget.PRODUCTION ? build.s3URLProd : build.s3URLStaging;
        uploadedFiles.Add($"{storage}{user.id}_{user.id}_{name}");
        CommonUtils.DeleteFile(path);
    }

    private SendLogsEmailRequestBody GenerateEmailRequestBody(string comment) =>
        new()
        {
            id = user.id,
            first_name = user.first_name,
            last_name = user.last_name,
            user_comment = comment,
            s3_bucket_link = uploadedFiles,
            email = user.email,
            organization_id = user.organization_id,
            device_model = DeviceFacts.Current.Model,
            serial_number = DeviceFacts.UniqueId,
            os_version = DeviceFacts.Current.Platform,
            version = Preferences.GetString(PlayerPrefsConstants.AppVersion),
        };
}
