namespace Tembra.App.Content.Uploads;

/// <summary>The support e-mail that could not be sent. Its file is the only copy, so any such object sees it.</summary>
public sealed class TransactionSendLogsController
{
    private const string Key = "TransactionSendLogsEmail";
    private const float waitSeconds = 0.1f;

    private bool inFlushMode;

    public SendLogsEmailRequestBody? Pending =>
        DataSaver.LoadData<TransactionSendLogs>(Key)?.sendLogsRequest is { id: not 0 } request ? request : null;

    public void SaveTransactionFile(SendLogsEmailRequestBody? request)
    {
        if (request is not null)
            DataSaver.SaveData(new TransactionSendLogs { sendLogsRequest = request }, Key);
    }

    public void FlushData()
    {
        if (!inFlushMode && Pending is not null)
            Routine.Start(sendDataAndCleanSendLogsRequest);
    }

    private async Task sendDataAndCleanSendLogsRequest()
    {
        inFlushMode = true;
        try
        {
            await Wait.Seconds(waitSeconds);
            await (Pending is { } request ? Send(request) : UploadQueues.RefreshTeacher());
        }
        finally
        {
            inFlushMode = false;
        }
    }

    private async Task Send(SendLogsEmailRequestBody request)
    {
        Settings.DebugLog("in sendDataAndCleanQueueSendLogsRequest", Settings.DEBUG_INFO2);
        onSendEmailResponse(await new TeacherService().SendEmailToKelboSupport(request), request);
    }

    private void onSendEmailResponse(SendLogsEmailResponse answer, SendLogsEmailRequestBody request)
    {
        var wasReplacedMeanwhile = Json.Serialize(Pending) != Json.Serialize(request);
        if (answer.success && !wasReplacedMeanwhile)
            DataSaver.SaveData(null, Key);
    }
}
