/*
 * Builds the account requests and hands them to ApiRequest, which turns failures into replies that
 * callers check instead of catching exceptions. The three sign-in calls meet in SignIn, which
 * takes up the token and time zone of a good answer. Logout and the password calls go through
 * Post, which adds the common log lines. The token lives in the shared default headers, so a
 * sign-in changes what later requests carry.
 */
using Tembra.Engine.Net;
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>Signing in and out, passwords, and the record of an accepted licence.</summary>
public sealed class AuthService
{
    /// <summary>
    /// Logged by ApiRequest when a readable reply arrives, even one that reports failure.
    /// </summary>
    private const string Then = "in Then";

    /// <summary>Makes later requests carry a token, without asking the backend.</summary>
    public void silentLogin(string token) => Http.DefaultHeaders[RequestHeadersConstants.Authorization] = token;

    public Task<AuthResponse> Auth(string email, string password)
    {
        // Only the address is logged, not the body, because the body holds the password.
        DebugLog("in Auth : " + Constants.LOGIN_URL);
        var body = new Auth
        {
            email = email,
            password = password,
            kelbo_asset_id = Constants.deviceSerialNumber,
        };
        return SignIn(ApiRequest.Post(Constants.LOGIN_URL, body).Then(Then), "AuthController:Auth ex: ");
    }

    /// <summary>
    /// The one-time sign-in code takes the place of email and password, and no device serial number
    /// is sent with it.
    /// </summary>
    public Task<AuthResponse> ClassLinkAuth(string code)
    {
        DebugLog("in ClassLinkAuth  " + Constants.CLASSLINK_LOGIN_URL);
        return SignIn(
            ApiRequest.Post(Constants.CLASSLINK_LOGIN_URL, new SSOAuth { code = code }),
            "AuthController:ClassLinkAuthAuth ex: "
        );
    }

    public async Task<AuthResponse> CleverAuth(string code)
    {
        DebugLog("in CleverAuth  " + Constants.CLEVER_LOGIN_URL);
        var reply = await SignIn(
            ApiRequest.Post(Constants.CLEVER_LOGIN_URL, new SSOAuth { code = code }),
            "AuthController:CleverAuth ex: "
        );
        // The error message starts out empty, so after a successful sign-in this line normally
        // ends without any text.
        DebugLog("in CleverAuth res : " + reply.error.message);
        return reply;
    }

    public Task<CheckAuthResponse> CheckAuth()
    {
        DebugLog("in CheckAuth");
        // The request has no body, so what identifies the user is the token that silentLogin put
        // in the default headers. A 401 answer makes ApiRequest call StoredSignIn.Doubt.
        return ApiRequest.Get(Constants.CHECK_AUTH_URL).Send<CheckAuthResponse>("AuthController:CheckAuth ex: ");
    }

    public Task<LogoutResponse> Logout() =>
        Post<LogoutResponse>(
            "in Auth",
            Constants.LOGOUT_URL,
            new LogoutRequest { kelbo_asset_id = CommonUtils.GetDeviceSerialNumber() },
            "Logout"
        );

    /// <summary>Asks for a temporary password to be mailed.</summary>
    public Task<WebBoolResponse> ForgotPasswordByEmail(string email) =>
        Post<WebBoolResponse>(
            "in ForgotPasswordByEmail",
            Constants.REQUEST_OTP_URL,
            new ForgotPasswordEmail { emailormobile = email },
            nameof(ForgotPasswordByEmail)
        );

    /// <summary>
    /// WebBoolResponse counts as a success only when its data is true, so a reply that says success
    /// but holds false comes back as failed.
    /// </summary>
    public Task<WebBoolResponse> ForgotPassword_ValidateCode(ForgotPasswordValidateCode request) =>
        Post<WebBoolResponse>(
            "in ForgotPassword_ValidateCode",
            Constants.REQUEST_OTP_VALIDATE_URL,
            request,
            nameof(ForgotPassword_ValidateCode)
        );

    /// <summary>
    /// Success needs a non-zero id in the answer. Unlike SetCreatePassword, this takes no token
    /// from the reply, so the default headers stay as they were.
    /// </summary>
    public Task<ChangePasswordResponse> ChangePassword(string oldPassword, string newPassword)
    {
        var body = new ChangePassword { Newpassword = newPassword, Oldpassword = oldPassword };
        return Post<ChangePasswordResponse>(
            "in ChangePassword",
            Constants.UPDATE_PASSWORD_URL,
            body,
            nameof(ChangePassword)
        );
    }

    /// <summary>Replaces a temporary password, and takes up the token of the answer.</summary>
    public async Task<SetCreatePasswordResponse> SetCreatePassword(string currentPassword, string newPassword)
    {
        // Uses the same address and body as ChangePassword; what differs is the reply type, which
        // carries a token.
        var body = new ChangePassword { Newpassword = newPassword, Oldpassword = currentPassword };
        var reply = await Post<SetCreatePasswordResponse>(
            "in Auth",
            Constants.UPDATE_PASSWORD_URL,
            body,
            "SetNewPassword"
        );
        // On failure the earlier token stays in place. Only the token is taken up here; the time
        // zone is left alone, unlike in SignIn.
        if (reply.HasData)
            silentLogin(reply.Data.token);
        return reply;
    }

    /// <summary>
    /// Here success needs only a payload with data in it; the fields inside are not checked.
    /// </summary>
    public Task<EulaLogResponse> LogEULA(string eula_version, string kelbo_asset_id)
    {
        DebugLog("in LogEULA : " + Constants.EULA_LOG_URL);
        return ApiRequest
            .Post(
                Constants.EULA_LOG_URL,
                new EulaLogRequestData { eula_version = eula_version, kelbo_asset_id = kelbo_asset_id }
            )
            .Then("in LogEULA Then")
            .Send<EulaLogResponse>("EULA Log ex: ");
    }

    /// <summary>Whether the backend answers at all.</summary>
    public async Task<bool> PingServer() => (await Http.Send(WebCall.Download(Constants.BASE_URL))).Succeeded;

    /// <summary>
    /// Shared end of the three sign-in calls. The reply is returned whether or not it succeeded, so
    /// callers must check it themselves.
    /// </summary>
    private async Task<AuthResponse> SignIn(ApiRequest request, string faultPrefix)
    {
        var reply = await request.Send<AuthResponse>(faultPrefix);
        // HasData needs both success and data, so a refused sign-in changes neither the token nor
        // the time zone.
        if (reply.HasData)
        {
            silentLogin(reply.Data.token);
            // The offset is kept twice, in the preferences and in dataController, and both copies
            // must be changed together.
            Preferences.SetInt(PlayerPrefsConstants.TimeZoneDifference, reply.Data.time_zone_difference);
            dataController.time_zone_difference = reply.Data.time_zone_difference;
        }

        return reply;
    }

    /// <summary>
    /// The operation name ends up only in the log line of a request that cannot be built; it has no
    /// effect on the request.
    /// </summary>
    private static Task<TReply> Post<TReply>(string entryLine, string url, object body, string operation)
        where TReply : ApiResult, new()
    {
        DebugLog(entryLine);
        return ApiRequest.Post(url, body).Then(Then).Send<TReply>($"AuthController:{operation} ex: ");
    }
}
