using System.Web;

namespace Tembra.App.Screens.SignIn;

/// <summary>Keeps the single sign-on code of the last deep link, until the sign-in screen uses it.</summary>
public sealed class ProcessDeepLinkMngr : LoopService
{
    public const string Clever = "clever";
    public const string ClassLink = "classlink";

    public ProcessDeepLinkMngr()
    {
        LaunchLinks.Current.Arrived += onDeepLinkActivated;
        if (LaunchLinks.Current.Latest != "")
            onDeepLinkActivated(LaunchLinks.Current.Latest);
    }

    public static ProcessDeepLinkMngr Instance => GameLoop.Current.Service<ProcessDeepLinkMngr>();

    public string cl_code { get; private set; } = "";

    /// <summary>The service that sent the code, or nothing.</summary>
    public string deepLinkVia { get; private set; } = "";

    public bool HasCode => cl_code != "";

    public void DropCode() => cl_code = "";

    private void onDeepLinkActivated(string url)
    {
        var parts = url.Split('#')[0].Split('?', 2);
        AppLogs.DebugWithTimestamp("ProcessDeepLinkMngr || url := " + parts[0].Split('=')[0]);

        // A plus sign belongs to the code, and is no blank.
        var query = parts.ElementAtOrDefault(1) ?? "";
        cl_code = HttpUtility.ParseQueryString(query.Replace("+", "%2B")).GetValues("code")?[0] ?? "";
        deepLinkVia =
            Array.Find([Clever, ClassLink], service => url.Contains(service, StringComparison.OrdinalIgnoreCase)) ?? "";
    }
}
