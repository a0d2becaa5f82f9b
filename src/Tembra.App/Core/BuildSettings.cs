namespace Tembra.App.Core;

public enum BuildTypeTarget
{
    NONE,
    PRODUCTION,
    STAGING,
    QA,
    DEVELOPMENT,
}

/// <summary>What differs between builds, read from the packaged resource unless the host provides its own.</summary>
public sealed class BuildSettings
{
    public const string ResourceName = "TembraBuildSettings";

    public BuildTypeTarget buildTypeTarget;
    public bool is_playstore;
    public bool use_addressable_editor = true;
    public string addressable_catalog_version = "1.2";
    public bool logToFile;
    public string EULA_Version = "2.0";
    public int requestTimeOut_fileOps = 25;
    public int requestTimeOut_webOps = 20;

    /// <summary>The content cache's limit, in megabytes.</summary>
    public int cacheSize = 2000;

    /// <summary>The sender shown for reset codes when the backend names none.</summary>
    public string defaultEmailFrom = "";

    /// <summary>
    /// The order in which a grown-up presses the numbers 1 to 4 to get past the settings gear or the grown-up gate.
    /// </summary>
    public int[] gatePressOrder = [3, 1, 4, 2];

    /// <summary>
    /// Where uploaded logs are found, as support mail links to them: for production builds, and for all others.
    /// </summary>
    public string s3URLProd = "user_log/";
    public string s3URLStaging = "user_log/";

    private static BuildSettings? packaged;

    /// <summary>The order of <see cref="gatePressOrder"/>; the usual one when that could not be pressed.</summary>
    public int[] GateOrder()
    {
        var usual = new BuildSettings().gatePressOrder;
        if (gatePressOrder.Order().SequenceEqual(usual.Order()))
            return gatePressOrder;
        Log.Error("gatePressOrder must hold each of the numbers 1 to 4 once; the usual order is used instead.");
        return usual;
    }

    public static BuildSettings Load() =>
        Host.Current.Find<BuildSettings>()
        ?? (
            packaged ??=
                CommonUtils.ReadFromJSON<BuildSettings>(ResourceName)
                ?? throw new FileNotFoundException($"The resource {ResourceName} is missing.")
        );
}
