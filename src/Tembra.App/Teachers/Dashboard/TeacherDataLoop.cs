using Tembra.App.Screens.Opening;

namespace Tembra.App.Teachers.Dashboard;

/// <summary>While it is enabled, fetches the adult's record again and again, with the pictures that it names.</summary>
internal sealed class TeacherDataLoop : Component
{
    private const double SecondsBeforeFirstFetch = 2;
    private const double SecondsBetweenFetches = 15;
    private const double SecondsBoardStaysFresh = 45;

    private readonly TeacherService teacherController = new();
    private double lastBoardRefreshTime;

    /// <summary>Runs when a new record and its photos are in, and again when more pictures have come.</summary>
    public Action? Refreshed { get; set; }

    /// <summary>Runs when no new record is to be had for now.</summary>
    public Action? Failed { get; set; }

    public void Restart()
    {
        StopAllRoutines();
        StartRoutine(GetTeacherData);
    }

    /// <summary>A board that has just been built is left in peace for a while.</summary>
    public void NoteBoardRefresh() => lastBoardRefreshTime = Clock.RealTime;

    protected override void OnEnable() => Restart();

    protected override void OnDisable() => StopAllRoutines();

    private async Task GetTeacherData()
    {
        await Wait.Seconds(SecondsBeforeFirstFetch);
        while (dataController.user is { } user)
        {
            Settings.DebugLog("In DashBoard || GetTeacherData || Calling Teached Dashboard : \n");
            await OnFetchTeacherResponse(await teacherController.FetchTeacher(user.id));
            await Wait.Seconds(SecondsBetweenFetches);
            await Wait.Until(() => Clock.RealTime - lastBoardRefreshTime >= SecondsBoardStaysFresh);
        }
    }

    private async Task OnFetchTeacherResponse(TeacherResponse res)
    {
        Settings.DebugLog("In DashBoard || OnFetchTeacherResponse : \n" + res);
        DataController.RaiseAppEvent(
            AppEventType.sync_event,
            $"Teacher {(res.User ?? dataController.user)?.id} data - fetch {(res.User is null ? "failure" : "success")}"
        );
        if (res.User is not { } teacher)
        {
            Failed?.Invoke();
            res.ReportFailure(heading: "");
            return;
        }

        NoteBoardRefresh();
        if (teacher.id != 0)
            StoredSignIn.SetUser(teacher);
        dataController.FlushUploadQueues();
        dataController.SendDeviceLogs();
        dataController.SendDebugLogs();
        await SilentLoginDownloadTeacherFiles(teacher);
        await CheckAvatarPhotos(teacher);
    }

    /// <summary>A picture that fails is still missing at the next fetch, and is tried again then.</summary>
    private async Task SilentLoginDownloadTeacherFiles(Teacher teacher)
    {
        await teacherController.GetAndSaveAllUserImages(MissingPhotos.Of(teacher));
        Refreshed?.Invoke();
    }

    private async Task CheckAvatarPhotos(Teacher teacher)
    {
        if (MissingPhotos.AvatarsOf(teacher) is not [_, ..] avatarIamgeUrls)
            return;
        await teacherController.GetAndSaveAllUserImages(avatarIamgeUrls);
        Refreshed?.Invoke();
    }
}
