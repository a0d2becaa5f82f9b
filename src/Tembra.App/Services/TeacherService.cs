using System.Text;
using Tembra.Engine.Net;
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>The adults' side of the backend: classes, children, the profile, learning tracks and support.</summary>
public sealed class TeacherService
{
    private const string UploadFailure = "Please check your internet connection or contact administrator.";
    private const string RotatedLogs = "TMBLOG_*";
    private const double SecondsBetweenLogs = 1;

    private Task<TeacherResponse>? openFetch;

    /// <summary>Adds a class that has no id yet, and edits any other.</summary>
    public Task<AddEditClassroomResponse> AddEditClassroom(ClassRoom classRoom)
    {
        var isNew = classRoom.classroom_id < 1;
        DebugLog("in AddClass" + Json.Serialize(classRoom));
        DebugLog(isNew ? "in Add classroom" : "in Update classroom");
        var request = isNew
            ? ApiRequest.Post(Constants.ADD_CLASSROOM_URL, classRoom)
            : ApiRequest.Put(Constants.EDIT_CLASSROOM_URL, classRoom);
        return request.Then("in Then").Send<AddEditClassroomResponse>(Fault(nameof(AddEditClassroom)));
    }

    public Task<AddChildResponse> AddChild(Child child)
    {
        DebugLog("in AddChild:" + Json.Serialize(child));
        return ApiRequest
            .Post(Constants.ADD_CHILD_URL, child)
            .Then("in Then")
            .Send<AddChildResponse>(Fault(nameof(AddChild)));
    }

    public Task<EditChildResponse> EditChild(Child child)
    {
        DebugLog("in EditChild:" + Json.Serialize(child));
        return ApiRequest
            .Put(Constants.EDIT_CHILD_URL, child)
            .Then("in EditChild then")
            .Send<EditChildResponse>(Fault(nameof(EditChild)));
    }

    public Task<EditProfileResponse> EditProfile(LoginUser user)
    {
        DebugLog("in EditProfile : \n" + Json.Serialize(user));
        return ApiRequest
            .Put(Constants.UPDATE_USER_URL, user)
            .Then("in Then EditProfile")
            .Send<EditProfileResponse>(Fault(nameof(EditProfile)));
    }

    /// <summary>Uploads the photo of a child, or of the signed-in adult.</summary>
    public Task<UploadChildImageResponse> UploadChildImage(int childId, byte[] picture)
    {
        DebugLog("in UploadChildImage ChildId:" + childId);
        var form = new FormBody().File("picture_path", picture, "child_image.jpeg").Field("id", $"{childId}");
        return Upload<UploadChildImageResponse>(
            nameof(UploadChildImage),
            childId,
            Constants.UPLOAD_CHILD_IMAGE_URL,
            form
        );
    }

    public Task<UploadDebugLogResponse> UploadDebugLog(int userId, byte[] fileBytes, string fileName)
    {
        DebugLog("in UploadDebugLog UserId:" + userId);
        DebugLog("in UploadDebugLog File:" + fileName);
        var form = new FormBody().File("user_log", fileBytes, $"{userId}_{fileName}");
        return Upload<UploadDebugLogResponse>(nameof(UploadDebugLog), userId, Constants.UPLOAD_DEBUG_LOGS_URL, form);
    }

    /// <summary>Uploads the rotated log files one at a time, deleting each that the backend accepts.</summary>
    public async Task UploadAllDebugLogs(int userId)
    {
        foreach (var path in CommonUtils.GetFiles(DebugLogsPath, RotatedLogs))
        {
            if (await ReadLog(path) is { Length: > 0 } bytes)
            {
                var reply = await UploadDebugLog(userId, bytes, Path.GetFileName(path));
                DebugLog("UploadAllDebugLogs || filename || result success = " + reply.success);
                if (reply.success)
                    CommonUtils.DeleteFile(path);
            }

            await Wait.RealSeconds(SecondsBetweenLogs);
        }
    }

    /// <summary>
    /// Fetches the signed-in user's record. A call made while one is open shares its request and answer.
    /// </summary>
    /// <param name="teacherId">Only for the log: the backend knows the user by the token.</param>
    public Task<TeacherResponse> FetchTeacher(int teacherId)
    {
        // In a routine of its own, so that the fetch ends even when its first caller is stopped.
        if (openFetch is not { IsCompleted: false })
            Routine.Start(() => openFetch = FetchDashboard(teacherId));
        return openFetch!;
    }

    /// <summary>The games that the teacher's children will play next.</summary>
    public Task<TeacherNextGamesResponse> FetchTeacherNextGames(int teacherId, Action<float>? onProgress = null) =>
        FetchGames(nameof(FetchTeacherNextGames), Constants.TEACHER_NXT_AVAIL_GAMES_URL, teacherId, onProgress);

    /// <summary>The games that can best be spared when the cache is full.</summary>
    public Task<TeacherNextGamesResponse> FetchTeacherLeastNeededGames(
        int teacherId,
        Action<float>? onProgress = null
    ) =>
        FetchGames(
            nameof(FetchTeacherLeastNeededGames),
            Constants.TEACHER_LEAST_NEEDED_GAMES_URL,
            teacherId,
            onProgress
        );

    public async Task<CustomLearningTrackGetResponse> FetchCustomLearningTrack()
    {
        var reply = await ApiRequest
            .Get(Constants.CUSTOM_LEARNING_TRACK_URL_GET)
            .Send<CustomLearningTrackGetResponse>("couldnt fetch data");
        DebugLog(reply.ToString());
        return reply;
    }

    public Task<CustomLearningTrackPostResponse> AddCustomLearningTrack(CustomLearningTrackPostRequest request) =>
        ApiRequest
            .Post(Constants.CUSTOM_LEARNING_TRACK_URL_POST, request)
            .Send<CustomLearningTrackPostResponse>("TeacherService:AddCustomLearningTrack ex: ");

    public Task<SendLogsEmailResponse> SendEmailToKelboSupport(SendLogsEmailRequestBody request) =>
        ApiRequest
            .Post(Constants.SEND_LOG_EMAIL, request)
            .Send<SendLogsEmailResponse>(Fault(nameof(SendEmailToKelboSupport)));

    /// <summary>
    /// Caches the teacher, forgets whom the record no longer names, and switches the upload of debug logs as it says.
    /// </summary>
    public void SaveTeacherData(Teacher teacher)
    {
        DataSaver.SaveData(teacher, PersonalFiles.RecordOf(teacher.id));
        PersonalFiles.KeepOnlyThoseOf(teacher);
        (Constants.logToFile, DebugLevel) = (teacher.is_log_enabled, teacher.debug_log);
    }

    /// <summary>The cached teacher; null when there is no usable record.</summary>
    public Teacher? LoadTeacherData(int teacherId)
    {
        if (DataSaver.LoadData<Teacher>(PersonalFiles.RecordOf(teacherId)) is not { id: > 0 } teacher)
            return null;

        DebugLog("LoadTeacherData: " + teacher.id);
        return teacher;
    }

    /// <summary>Downloads photos, and gives those that failed.</summary>
    public Task<List<ImageUrl>> GetAndSaveAllUserImages(IEnumerable<ImageUrl> imageUrls) =>
        PictureDownloads.ForPhotos.Run(imageUrls);

    /// <summary>The same, measuring the speed and reporting (position, count) after each photo.</summary>
    public Task<List<ImageUrl>> GetAndSaveAllUserImages_TeacherLoading(
        IEnumerable<ImageUrl> imageUrls,
        Action<int, int>? progress = null
    ) => PictureDownloads.ForPhotos.RunMeasured(imageUrls, progress);

    /// <summary>
    /// What a log file sends, read off the main thread; null when it cannot be read. An earlier version of Tembra may
    /// have written it, and told more than it should.
    /// </summary>
    internal static async Task<byte[]?> ReadLog(string path)
    {
        try
        {
            return await Background.Run(() => Encoding.UTF8.GetBytes(Redaction.Apply(File.ReadAllText(path))));
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            DebugLog("|| Exception handled" + error);
            return null;
        }
    }

    private static async Task<TeacherResponse> FetchDashboard(int teacherId)
    {
        DebugLog("FetchTeacher Call API For Teacher: " + teacherId);
        var reply = await ApiRequest
            .Get(Constants.TEACHER_DASHBOARD_URL)
            .WhenUnbuildable(null)
            .Send<TeacherResponse>(Fault(nameof(FetchTeacher)));
        if (reply.User is { } teacher)
        {
            // Somebody else may have signed in while it was on its way.
            if (dataController.user?.id == teacher.id)
                dataController.CLT_user = new CLTTeacherResponse.Teacher
                {
                    is_custom_learning_track_enabled = teacher.is_custom_learning_track_enabled,
                    classrooms = teacher.classrooms,
                    schools = teacher.schools,
                };
            RaiseSyncEvent($"Teacher {teacher.id} data - fetch success");
            return reply;
        }

        if (reply.payload is null)
            RaiseSyncEvent("Teacher data - fetch failure");
        reply.error.message = reply.getError();
        RaiseSyncEvent("Teacher data failure msg - " + reply.error.message);
        return reply;
    }

    private static async Task<TeacherNextGamesResponse> FetchGames(
        string operation,
        string url,
        int teacherId,
        Action<float>? onProgress
    )
    {
        DebugLog($"{operation} Call API For Teacher: {teacherId}");
        var reply = await ApiRequest
            .Get(url)
            .Reporting(onProgress)
            .WhenUnbuildable(null)
            .Send<TeacherNextGamesResponse>(Fault(operation));
        if (!reply.success)
            reply.error.message = reply.getError();
        return reply;
    }

    private static async Task<TReply> Upload<TReply>(string operation, int userId, string url, FormBody form)
        where TReply : ApiResult, new()
    {
        DebugLog($"in {operation} RestClient :{userId}");
        var reply = await ApiRequest.Post(url, form).WhenUndelivered(UploadFailure).Send<TReply>(Fault(operation));
        if (reply.success)
            DebugLog($"in {operation} RestClient resukt :{Json.Serialize(reply)}");
        else
            DebugLog($"in {operation} RestClient error :{reply.getError()}", DEBUG_ERROR);
        return reply;
    }

    private static void RaiseSyncEvent(string description) =>
        dataController.logCaptureEvent?.Invoke(AppEventType.sync_event, description);

    private static string Fault(string operation) => $"TeacherController:{operation} ex: ";
}
