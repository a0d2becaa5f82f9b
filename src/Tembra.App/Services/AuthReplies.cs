namespace Tembra.App.Services;

public sealed class AuthData
{
    public int id;
    public string token = "";
    public string role = "";
    public string tmp_login = "";

    /// <summary>1 when the user must create a new password before going on.</summary>
    public int resetRequired;

    /// <summary>Hours from UTC to the user's time zone.</summary>
    public int time_zone_difference;
}

public class AuthResponse : ApiResult<AuthData, UserPayload<AuthData, Teacher>>;

public sealed class SetCreatePasswordResponse : AuthResponse;

public sealed class CheckAuthResponse : ApiResult<string>;

public sealed class LogoutResponse : ApiResult<string>;

/// <summary>A reply that counts as a success only when its data is true.</summary>
public class WebBoolResponse : ApiResult<bool>
{
    internal override bool IsComplete => Data;
}

public sealed class ChangePasswordResponse : ApiResult<ChangePasswordResponseData>
{
    internal override bool IsComplete => Data is { id: not 0 };
}

public sealed class ChangePasswordResponseData
{
    public int id;
}

public sealed class EulaLogResponse : ApiResult<EulaLogResponseData>;

public sealed class EulaLogResponseData
{
    public int id;
    public int user_id;
    public string eula_version = "";
    public string kelbo_asset_id = "";
    public int created_by;
    public string createdAt = "";
}
