namespace Tembra.App.Services;

public sealed class AddEditClassroomResponse : ApiResult<ClassRoom>;

public sealed class AddChildResponse : ApiResult<Child>;

public sealed class EditChildResponse : ApiResult<Child>;

public sealed class EditProfileResponse : ApiResult<LoginUser>;

public sealed class TeacherNextGamesResponse : ApiResult<ChildNextGames, TeacherNextGamesResponse.Payload>
{
    public sealed class Payload : Payload<ChildNextGames>
    {
        public int allLangDelete = -1;
    }
}

/// <summary>The dashboard's reply, which carries a user in place of data.</summary>
public sealed class TeacherResponse : ApiResult<object, UserPayload<object, Teacher>>
{
    /// <summary>The teacher, when the call succeeded.</summary>
    public Teacher? User => success ? payload?.user : null;

    internal override bool IsComplete => User is not null;
}

/// <summary>The learning-track view of the dashboard's reply.</summary>
public static class CLTTeacherResponse
{
    public sealed class Teacher
    {
        public bool is_custom_learning_track_enabled;
        public List<ClassRoom> classrooms = [];
        public List<School> schools = [];
    }
}

/// <summary>A reply that reaches its caller as the backend sent it, with or without data.</summary>
public abstract class UncheckedResult<TData> : ApiResult<TData>
{
    internal override bool IsComplete => true;
}

public sealed class UploadChildImageResponse : UncheckedResult<UploadChildResponseData>;

public sealed class UploadChildResponseData
{
    public int child_id;
    public string picture_path = "";
}

public sealed class UploadDebugLogResponse : UncheckedResult<UploadDebugLogesponseData>;

public sealed class UploadDebugLogesponseData
{
    public string user_log = "";
}

public sealed class CustomLearningTrackGetResponse : UncheckedResult<CustomLearningTrack>;

public sealed class CustomLearningTrackPostResponse : UncheckedResult<bool>;

public sealed class SendLogsEmailResponse : UncheckedResult<string>;
