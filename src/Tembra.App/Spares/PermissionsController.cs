/*
 * Requests Android permissions through routines that can be started singly or as one sequence.
 * Every path ends in Ask, which requests one permission and polls until it is granted or a time
 * limit passes. The results are only logged, so callers learn nothing from the routine about what
 * was granted. One live instance is kept in Instance.
 */
namespace Tembra.App.Spares;

/// <summary>Asks for the camera, location, phone and profile permissions, one at a time.</summary>
public sealed class PermissionsController : Component
{
    private const double PatienceSeconds = 10;
    private const string Prefix = "android.permission.";

    public static PermissionsController? Instance { get; private set; }

    public Routine StartCamPermissionCoroutine() => StartRoutine(CamPermission);

    public Routine StartLocationPermissionCoroutine() => StartRoutine(LocationPermission);

    public Routine StartPhonestatePermissionCoroutine() => StartRoutine(PhoneStatePermission);

    public Routine StartProfilePermissionCoroutine() => StartRoutine(ProfilePermission);

    public Routine AskForAllPermissions() => StartRoutine(PermissionsOneAfterAother);

    public static void findWebCams()
    {
        // A host that offers no ICameras gives an empty list, so nothing is logged.
        foreach (var camera in Host.Current.Find<ICameras>()?.Devices ?? [])
            AppLogs.DebugWithTimestamp("Camer UICONTROLLER || Name: " + camera.Name);
    }

    protected override void OnCreate()
    {
        // IsAlive lets a new object take over once the earlier instance has been destroyed; while
        // that one lives, the newcomer destroys its own owner.
        if (Instance.IsAlive())
            Owner.Destroy();
        else
            Instance = this;
    }

    /// <summary>
    /// Each step is awaited so that requests do not overlap. Six permissions are asked for in all,
    /// so if none is answered the sequence takes about 60 seconds.
    /// </summary>
    private static async Task PermissionsOneAfterAother()
    {
        await CamPermission();
        await LocationPermission();
        await PhoneStatePermission();
        await ProfilePermission();
    }

    private static async Task CamPermission() =>
        AppLogs.DebugWithTimestamp(await Ask("CAMERA") ? "webcam found" : "webcam not found");

    private static async Task LocationPermission() =>
        AppLogs.DebugWithTimestamp(
            await Ask("ACCESS_FINE_LOCATION") ? "Location permission given." : "Location permission not given."
        );

    private static Task PhoneStatePermission() =>
        AskBoth(("READ_PHONE_STATE", "phone"), ("READ_PRIVILEGED_PHONE_STATE", "privilage"));

    private static Task ProfilePermission() => AskBoth(("READ_PROFILE", "Profile"), ("READ_CONTACTS", "READ_CONTACTS"));

    /// <summary>
    /// The first result is dropped: the second is requested either way, and the final log line
    /// reflects the second alone.
    /// </summary>
    private static async Task AskBoth((string Name, string LogName) first, (string Name, string LogName) second)
    {
        AppLogs.DebugWithTimestamp("Permisson Check");
        await Ask(first.Name, first.LogName);
        AppLogs.DebugWithTimestamp(await Ask(second.Name, second.LogName) ? "Permisson found" : "Permisson Not found");
    }

    /// <returns>Whether it is granted, once it is or the user has had long enough to answer.</returns>
    private static async Task<bool> Ask(string name, string? logName = null)
    {
        var permission = Prefix + name;
        if (Permissions.IsGranted(permission))
            return true;

        if (logName is not null)
            AppLogs.DebugWithTimestamp("Permisson requesting " + logName);
        Permissions.Request(permission);
        var givesUpAt = Clock.RealTime + PatienceSeconds;
        await Wait.Until(() => Permissions.IsGranted(permission) || Clock.RealTime > givesUpAt);
        // Asks again because the wait also ends on timeout, when the permission may still be
        // missing.
        return Permissions.IsGranted(permission);
    }
}
