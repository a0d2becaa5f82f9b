namespace Tembra.App.Screens.SignIn;

/// <summary>Signing in, apart from its screen: by password, by a sign-on code, or from what the device has stored.</summary>
internal static class LoginController
{
    /// <summary>Nobody has accepted the licence on this device yet.</summary>
    public static bool IsNewUser => Preferences.GetInt(PlayerPrefsConstants.IsNewUser, 1) == 1;

    /// <summary>The address typed so far, which the form and the way to a new password share until somebody has signed in.</summary>
    public static string TypedEmail { get; set; } = "";

    /// <summary>Takes up the stored sign-in, and says whether there was one. A waiting sign-on code replaces it.</summary>
    public static bool CheckLoginStatus()
    {
        AppLogs.DebugWithTimestamp("Attempting to login");
        if (IsNewUser)
            return false;

        Settings.DebugLog("CheckLoginStatus || isLoggedIn:" + StoredSignIn.IsLoggedIn);
        Settings.DebugLog("CheckLoginStatus || teacher_id:" + StoredSignIn.TeacherId);
        if (!StoredSignIn.Exists)
            return false;

        var user = ProcessDeepLinkMngr.Instance.HasCode
            ? null
            : dataController.user ?? new TeacherService().LoadTeacherData(StoredSignIn.TeacherId);
        if (user is null)
        {
            dataController.LogOutCleanup(isDeepLinkLaunch: true);
            return false;
        }

        AppLogs.Debug("Silent Login ..........................................");
        Begin(user, isSilent: true);
        FetchablesManager.Instance?.GetLeastUsedGames();
        return true;
    }

    /// <summary>A waiting sign-on code goes before what was typed.</summary>
    public static Task<AuthResponse> OnLoginSubmit(string email, string password) =>
        ProcessDeepLinkMngr.Instance.HasCode ? SignInWithCode() : new AuthService().Auth(email, password);

    public static void OnSuccessfulLogin(Teacher user)
    {
        // The teacher area asks for a password while its last user is still signed in, and takes anybody's.
        if (StoredSignIn.TeacherId != user.id)
            StoredSignIn.Forget();
        Begin(user);
        new TeacherService().SaveTeacherData(user);
        Settings.DebugLog("in OnAuthResult set teacher details done");
        dataController.FlushUploadQueues();
    }

    /// <summary>Lets the next start sign in by itself.</summary>
    public static void Remember(string token, bool isWithCode = false)
    {
        Secrets.Set(PlayerPrefsConstants.Token, token);
        Preferences.SetInt(PlayerPrefsConstants.IsLoggedIn, 1);
        Preferences.SetInt(PlayerPrefsConstants.TeacherId, dataController.user?.id ?? 0);
        Preferences.SetInt(PlayerPrefsConstants.SignedInWithCode, isWithCode ? 1 : 0);
        Preferences.Save();
    }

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

    private static void Begin(Teacher user, bool isSilent = false)
    {
        dataController.SetUser(user);
        TypedEmail = "";

        // Later in a run only a real sign-in counts, or a detour from the form would get past the teacher area's check.
        if (!isSilent || dataController.userLastLogin == default)
            dataController.userLastLogin = Clock.Now;
        Settings.DebugLevel = user.debug_log;
    }
}
