/*
 * Remembers in Preferences, by user id, which licence version was accepted, and tells whether that
 * is enough for the current one. OnEULAAccetptEvent sends the acceptance and hands the answer to
 * OnEULALogResult, which writes the version. CheckEULAAcceptedState later reads it under the same
 * key from KeyOf and has Covers compare the two.
 */
namespace Tembra.App.Screens.SignIn;

/// <summary>Which version of the licence each user of this device has accepted.</summary>
public static class EULAStateController
{
    /// <summary>
    /// Children, and users whose to_show_eula_to_child is off, pass without a look at Preferences.
    /// For the others, an empty stored version counts as not accepted.
    /// </summary>
    public static bool CheckEULAAcceptedState(User user) =>
        user.role == UserRole.Child
        || !user.to_show_eula_to_child
        || (
            Preferences.GetString(KeyOf(user.id)) is { Length: > 0 } accepted
            && Covers(accepted, Constants.current_EULA_Version)
        );

    /// <summary>Compares number by number, so "1.10" comes after "1.9" and before "2.0".</summary>
    public static bool Covers(string accepted, string current)
    {
        var (have, need) = (NumbersOf(accepted), NumbersOf(current));
        // A version that cannot be read covers nothing, so the user is asked again and not let
        // through by mistake.
        if (have is null || need is null)
        {
            AppLogs.DebugWithTimestamp(
                have is null ? "Couldn't parse users saved accepted version" : "Couldn't parse current_EULA_Version"
            );
            return false;
        }

        // The first pair that differs decides. "1.10" against "1.9" compares 10 with 9 and is
        // enough. Missing numbers count as 0, so "2" covers "2.0", and when no pair differs the
        // result is 0, which also passes.
        return Enumerable
                .Range(0, Math.Max(have.Count, need.Count))
                .Select(i => have.ElementAtOrDefault(i).CompareTo(need.ElementAtOrDefault(i)))
                .FirstOrDefault(order => order != 0) >= 0;
    }

    /// <summary>Tells the backend, and notes the acceptance here only when the backend has.</summary>
    internal static async Task<EulaLogResponse> OnEULAAccetptEvent()
    {
        var answer = await new AuthService().LogEULA(
            Constants.current_EULA_Version,
            CommonUtils.GetDeviceSerialNumber()
        );
        OnEULALogResult(answer);
        return answer;
    }

    private static void OnEULALogResult(EulaLogResponse answer)
    {
        Settings.DebugLog("in OnEULALogResult" + answer);
        if (!answer.HasData)
        {
            Settings.DebugLog("in OnEulaLogResult Error: " + answer.error.message, Settings.DEBUG_ERROR);
            return;
        }

        Settings.DebugLog("in OnEulaLogResult Success");
        Preferences.SetInt(PlayerPrefsConstants.IsNewUser, 0);
        // Both the id and the version come from the backend's answer, not from the user or the
        // constant on this device.
        Preferences.SetString(KeyOf(answer.Data.user_id), answer.Data.eula_version);
        Preferences.Save();
        // Follows the save, so that the sign-in begins with the acceptance already on record.
        if (StoredSignIn.Newcomer is { } newcomer)
            StoredSignIn.Begin(newcomer);
    }

    private static string KeyOf(int userId) => $"{userId}_EULAVersion";

    /// <summary>
    /// One bad part spoils the whole: "1.x" and "1..2" both give null, not a shortened list.
    /// </summary>
    private static List<ulong>? NumbersOf(string version)
    {
        var parts = version.Split('.');
        return parts.All(part => ulong.TryParse(part, out _)) ? [.. parts.Select(ulong.Parse)] : null;
    }
}
