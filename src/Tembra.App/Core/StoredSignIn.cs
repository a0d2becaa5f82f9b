namespace Tembra.App.Core;

/// <summary>The sign-in that outlives the run. Its token is kept encrypted.</summary>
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

    public static int IsLoggedIn => Preferences.GetInt(PlayerPrefsConstants.IsLoggedIn);

    /// <summary>It came through a single sign-on link. So there may be no password, and the school keeps the class lists.</summary>
    public static bool IsWithCode => Preferences.GetInt(PlayerPrefsConstants.SignedInWithCode) == 1;

    /// <summary>Without its token, as after damage to the secrets, the backend would refuse everything.</summary>
    public static bool Exists => (IsLoggedIn == 1 || TeacherId >= 1) && Token != "";

    internal static void Forget()
    {
        Secrets.Delete(PlayerPrefsConstants.Token);
        Array.ForEach(PreferencesOfTheUser, Preferences.DeleteKey);
        Preferences.Save();
    }
}
