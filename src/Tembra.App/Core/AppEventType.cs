namespace Tembra.App.Core;

/// <summary>The kinds of application event that are kept in the device log.</summary>
public static class AppEventType
{
    public const string app_login_event = "App login";
    public const string teacher_panel_event = "Teacher Panel Login";
    public const string app_logout_event = "App logout";
    public const string app_exit_event = "App exit";
    public const string manual_update_event = "Manual Update";
    public const string control_panel_event = "Control Panel";
    public const string internet_event = "Internet";
    public const string sync_event = "Sync Event";
}

/// <summary>Announces an application event: one of <see cref="AppEventType"/>, and what happened.</summary>
public delegate void CaptureAppLogEvent(string eventType, string description);
