namespace Tembra.App.Screens.SignIn;

/// <summary>
/// Signing in, apart from its screen: by password, by a sign-on code, or from what the device has stored.
/// </summary>
internal static class LoginController
{
    /// <summary>Nobody has accepted the licence on this device yet.</summary>
    public static bool IsNewUser => Preferences.GetInt(PlayerPrefsConstants.IsNewUser, 1) == 1;

    /// <summary>
    /// The address typed so far, which the form and the way to a new password share until somebody has signed in.
    /// </summary>
    public static string TypedEmail { get; set; } = "";

    /// <summary>Whether somebody is past the form already. A waiting sign-on code replaces them.</summary>
    public static bool CheckLoginStatus()
    {
        AppLogs.DebugWithTimestamp("Attempting to login");
        if (StoredSignIn.Account is null || ProcessDeepLinkMngr.Instance.HasCode)
        {
            dataController.LogOutCleanup(isDeepLinkLaunch: true);
            return false;
        }

        AppLogs.Debug("Silent Login ..........................................");
        FetchablesManager.Instance?.GetLeastUsedGames();
        return true;
    }

    /// <summary>A waiting sign-on code goes before what was typed.</summary>
    public static Task<AuthResponse> OnLoginSubmit(string email, string password) =>
        ProcessDeepLinkMngr.Instance.HasCode ? SignInWithCode() : new AuthService().Auth(email, password);

    /// <summary>A code is good for one try. Only one that never reached the backend is kept.</summary>
    private static async Task<AuthResponse> SignInWithCode()
    {
        var link = ProcessDeepLinkMngr.Instance;
        var answer = link.deepLinkVia switch
        {
            ProcessDeepLinkMngr.Clever => await new AuthService().CleverAuth(link.cl_code),
            ProcessDeepLinkMngr.ClassLink => await new AuthService().ClassLinkAuth(link.cl_code),
            _ => new AuthResponse
            {
                statusCode = (int)System.Net.HttpStatusCode.BadRequest,
                error = { message = "This sign-in link is not valid." },
            },
        };
        if (answer.success || answer.statusCode != 0)
            link.DropCode();
        return answer;
    }
}
