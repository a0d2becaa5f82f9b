namespace Tembra.App.Services;

// Classes rather than records, so that no text form of them can carry a password into a log.

internal sealed class Auth
{
    public required string email;
    public required string password;
    public required string kelbo_asset_id;
}

internal sealed class SSOAuth
{
    public required string code;
}

internal sealed class ChangePassword
{
    public required string Newpassword;
    public required string Oldpassword;
}

internal sealed class ForgotPasswordEmail
{
    public required string emailormobile;
    public string flag = "email";
}

public sealed class ForgotPasswordValidateCode
{
    public required string emailormobile;
    public required string otp;
    public required string password;
}

internal sealed class LogoutRequest
{
    public required string kelbo_asset_id;
}

internal sealed class EulaLogRequestData
{
    public required string eula_version;
    public required string kelbo_asset_id;
}
