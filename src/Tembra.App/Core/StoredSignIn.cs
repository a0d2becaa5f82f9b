using System.Net;
using Tembra.App.Core.Session;
using Tembra.App.Device.Capture;
using Tembra.App.Screens.SignIn;
using Tembra.Engine.Net;

namespace Tembra.App.Core;

/// <summary>
/// Decides who is signed in: nobody, or <see cref="User"/>, whom the next start takes up again. That record, the token
/// and the files that tell of people come and go together, and only here: by <see cref="Begin"/>,
/// <see cref="Resume()"/> and <see cref="End"/>.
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

    /// <summary>An adult whose password is their own, and who has accepted the licence.</summary>
    public static Teacher? User => Now.User;

    /// <summary>
    /// Who has only the licence left to accept. They are in memory alone, unless a new version asks them again.
    /// </summary>
    public static Newcomer? Newcomer => Now.Newcomer;

    public static string Token => Secrets.Get(PlayerPrefsConstants.Token);

    public static int TeacherId => Preferences.GetInt(PlayerPrefsConstants.TeacherId);

    /// <summary>
    /// It came through a single sign-on link. So there may be no password, and the school keeps the class lists.
    /// </summary>
    public static bool IsWithCode => Preferences.GetInt(PlayerPrefsConstants.SignedInWithCode) == 1;

    /// <summary>
    /// Without its token, as after damage to the secrets, the backend would refuse everything. Where nobody has ever
    /// accepted the licence there is none.
    /// </summary>
    public static bool Exists => (IsLoggedIn == 1 || TeacherId >= 1) && Token != "" && !LoginController.IsNewUser;

    internal static Teacher? Account => Newcomer?.User ?? User;

    private static int IsLoggedIn => Preferences.GetInt(PlayerPrefsConstants.IsLoggedIn);

    private static Presence Now => GameLoop.Current.Service<Presence>();

    /// <summary>
    /// Signs in whoever has given the right password or code, or has accepted the licence. Anybody else is signed out.
    /// </summary>
    public static void Begin(Newcomer newcomer)
    {
        var (user, token, isWithCode) = newcomer;
        if (Account?.id != user.id)
            End(keepsCode: true);
        new AuthService().silentLogin(token);
        LoginController.TypedEmail = "";
        if (!Admit(newcomer))
            return;

        Secrets.Set(PlayerPrefsConstants.Token, token);
        Preferences.SetInt(PlayerPrefsConstants.IsLoggedIn, 1);
        Preferences.SetInt(PlayerPrefsConstants.TeacherId, user.id);
        Preferences.SetInt(PlayerPrefsConstants.SignedInWithCode, isWithCode ? 1 : 0);
        Preferences.Save();
        new TeacherService().SaveTeacherData(user);
        dataController.userLastLogin = Clock.UtcNow;
        dataController.FlushUploadQueues();
        dataController.SilentCaptureDeviceInfo();
    }

    /// <summary>
    /// At every start, before the first request: takes up who is stored, or clears away whatever is left of anybody, as
    /// after a log-out that was cut short.
    /// </summary>
    internal static void Resume()
    {
        Settings.DebugLog("DataController || isLoggedIn:" + IsLoggedIn);
        Settings.DebugLog("DataController || teacher_id:" + TeacherId);
        if (Account is not null)
            return;
        if (!Exists)
        {
            End(keepsCode: true);
            return;
        }

        new AuthService().silentLogin(Token);
        if (new TeacherService().LoadTeacherData(TeacherId) is { } user)
            Admit(new(user, Token, IsWithCode));
    }

    /// <summary>
    /// Goes on with the record that the backend has, since the stored one may be old or damaged. One that comes too
    /// late must not bring back a user who has signed out, or made way for another, meanwhile.
    /// </summary>
    /// <param name="token">With which it was asked for.</param>
    public static void Resume(Teacher user, string token)
    {
        if (token == "" || token != Token)
            return;
        new TeacherService().SaveTeacherData(user);
        Admit(new(user, token, IsWithCode));
    }

    /// <summary>Signs out, and has the device forget the people whom the sign-in has brought onto it.</summary>
    /// <param name="keepsCode">Keeps a single sign-on code that waits.</param>
    internal static void End(bool keepsCode)
    {
        Secrets.Delete(PlayerPrefsConstants.Token);
        Array.ForEach(PreferencesOfTheUser, Preferences.DeleteKey);
        Preferences.Save();
        Http.DefaultHeaders.Remove(RequestHeadersConstants.Authorization);
        if (!keepsCode)
            ProcessDeepLinkMngr.Instance.DropCode();

        var store = dataController;
        Take(null);
        PersonalFiles.KeepOnlyThoseOf(null);
        ShownMessages.Prune(store.masterDataController.LoadMasterSettingsData()?.masterMessageSettings, _ => false);
        store.StartRoutine(new DeviceUserService().CaptureAndSaveDeviceUserInfo);
    }

    /// <summary>Keeps a newer record of whoever is signed in. Nobody signs in or out by it.</summary>
    internal static void SetUser(Teacher record)
    {
        if (record.id != User?.id)
            return;
        Now.User = record;
        new TeacherService().SaveTeacherData(record);
    }

    /// <summary>
    /// The backend has refused a request for want of a sign-in. It does so for a wrong password as well, and is asked
    /// which it was: a sign-in that has been revoked ends at once.
    /// </summary>
    internal static void Doubt()
    {
        if (Account is not { } doubted || Now.IsInDoubt)
            return;

        Now.IsInDoubt = true;
        Routine.Start(async () =>
        {
            var answer = await new AuthService().CheckAuth();
            Now.IsInDoubt = false;
            if (answer.statusCode != (int)HttpStatusCode.Unauthorized || Account != doubted)
                return;

            End(keepsCode: true);
            uiController?.LeaveRevoked(answer.getError());
        });
    }

    /// <returns>Whether they are signed in now. Otherwise they have yet to accept the licence.</returns>
    private static bool Admit(Newcomer newcomer)
    {
        var isAccepted = EULAStateController.CheckEULAAcceptedState(newcomer.User);
        Take(isAccepted ? newcomer.User : null);
        Now.Newcomer = isAccepted ? null : newcomer;
        return isAccepted;
    }

    private static void Take(Teacher? user)
    {
        if (user?.id != User?.id)
            dataController.StartAfresh(user);
        (Now.User, Now.Newcomer) = (user, null);
    }

    private sealed class Presence : LoopService
    {
        public Teacher? User { get; set; }

        public Newcomer? Newcomer { get; set; }

        public bool IsInDoubt { get; set; }
    }
}

/// <summary>Who has given the right password or code, but may have yet to accept the licence.</summary>
public sealed record Newcomer(Teacher User, string Token, bool IsWithCode);
