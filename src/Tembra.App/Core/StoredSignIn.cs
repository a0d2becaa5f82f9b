using Tembra.App.Core.Session;
using Tembra.App.Device.Capture;
using Tembra.App.Screens.SignIn;
using Tembra.App.Teachers;
using Tembra.Engine.Net;

namespace Tembra.App.Core;

/// <summary>
/// Decides who is signed in: nobody, or the store's <see cref="DataController.user"/>, whom the next start takes up again.
/// That record, the token and the files that tell of people come and go together, and only here.
/// </summary>
public static class StoredSignIn
{
    private static readonly string[] PreferencesOfTheUser =
    [
        PlayerPrefsConstants.TeacherId,
        PlayerPrefsConstants.IsLoggedIn,
        PlayerPrefsConstants.SignedInWithCode,
        PlayerPrefsConstants.RecentlyUsedChildID,
        PlayerPrefsConstants.WebglLoginDate,
        PlayerPrefsConstants.RecentlySelectedSchoolIdCLT,
        PlayerPrefsConstants.RecentlySelectedClassIdCLT,
    ];

    public static string Token => Secrets.Get(PlayerPrefsConstants.Token);

    public static int TeacherId => Preferences.GetInt(PlayerPrefsConstants.TeacherId);

    /// <summary>It came through a single sign-on link. So there may be no password, and the school keeps the class lists.</summary>
    public static bool IsWithCode => Preferences.GetInt(PlayerPrefsConstants.SignedInWithCode) == 1;

    /// <summary>
    /// Without its token, as after damage to the secrets, the backend would refuse everything. Where nobody has ever accepted
    /// the licence there is none.
    /// </summary>
    public static bool Exists => (IsLoggedIn == 1 || TeacherId >= 1) && Token != "" && !LoginController.IsNewUser;

    /// <summary>Who is signed in, or has only the licence left to accept.</summary>
    internal static Teacher? Account => dataController.newcomer?.User ?? dataController.user;

    private static int IsLoggedIn => Preferences.GetInt(PlayerPrefsConstants.IsLoggedIn);

    /// <summary>
    /// Signs in whoever has given the right password or code, and signs out anybody else. Before they have accepted the
    /// licence they stay a newcomer, of whom the device keeps nothing.
    /// </summary>
    public static void Begin(Newcomer newcomer)
    {
        var (user, token, isWithCode) = newcomer;
        var store = dataController;
        var isAccepted = EULAStateController.CheckEULAAcceptedState(user);
        if (!isAccepted || Account?.id != user.id)
            End(keepsCode: true, token);
        LoginController.TypedEmail = "";
        if (!isAccepted)
        {
            store.newcomer = newcomer;
            return;
        }

        Secrets.Set(PlayerPrefsConstants.Token, token);
        Preferences.SetInt(PlayerPrefsConstants.IsLoggedIn, 1);
        Preferences.SetInt(PlayerPrefsConstants.TeacherId, user.id);
        Preferences.SetInt(PlayerPrefsConstants.SignedInWithCode, isWithCode ? 1 : 0);
        Preferences.Save();
        Roster.Store(user);
        store.userLastLogin = Clock.UtcNow;
        store.FlushUploadQueues();
        store.SilentCaptureDeviceInfo();
    }

    /// <summary>At start-up. What is left of anybody who is not signed in goes, as after a log-out that was cut short.</summary>
    internal static void Resume()
    {
        Settings.DebugLog("DataController || isLoggedIn:" + IsLoggedIn);
        Settings.DebugLog("DataController || teacher_id:" + TeacherId);
        if (Account is not null)
            return;

        if (!Exists || new TeacherService().LoadTeacherData(TeacherId) is not { } user)
            End(keepsCode: true);
        else if (EULAStateController.CheckEULAAcceptedState(user))
            new AuthService().silentLogin(Token);
        else
            Begin(new(user, Token, IsWithCode));
    }

    /// <summary>Signs out, and has the device forget the people whom the sign-in has brought onto it.</summary>
    /// <param name="keepsCode">Keeps a single sign-on code that waits.</param>
    /// <param name="token">Lets somebody who is about to sign in choose a password or accept the licence.</param>
    internal static void End(bool keepsCode, string token = "")
    {
        Secrets.Delete(PlayerPrefsConstants.Token);
        Array.ForEach(PreferencesOfTheUser, Preferences.DeleteKey);
        Preferences.Save();
        Http.DefaultHeaders.Remove(RequestHeadersConstants.Authorization);
        if (token != "")
            new AuthService().silentLogin(token);
        if (!keepsCode)
            ProcessDeepLinkMngr.Instance.DropCode();

        var store = dataController;
        if (store.user is not null)
            store.StartRoutine(new DeviceUserService().CaptureAndSaveDeviceUserInfo);
        store.SetUser(null);
        PersonalFiles.KeepOnlyThoseOf(null);
        ShownMessages.Prune(store.masterDataController.LoadMasterSettingsData()?.masterMessageSettings, _ => false);
    }
}

/// <summary>Who has given the right password or code, but has yet to accept the licence.</summary>
public sealed record Newcomer(Teacher User, string Token, bool IsWithCode);
