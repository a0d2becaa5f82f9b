namespace Tembra.App.Services.Records;

/// <summary>Asks which package is current for this application.</summary>
public sealed class AppPackage
{
    public string target = "";
    public string appVersion = "";
}

/// <summary>
/// The package that the backend offers. An empty <see cref="downloadURL"/> means that there is no update.
/// </summary>
public sealed class PackageDetails
{
    public int id;
    public string status = "";
    public int size;
    public string inventoryAppId = "";
    public string appVersion = "";
    public string sortId = "";
    public string windowspath = "";
    public int overrideLocalVersion;
    public string packageName = "";
    public int passwordProtected;
    public int lauchAfterUpdate;
    public int rebootAfterUpdate;
    public string downloadURL = "";
    public string mD5CheckSum = "";
    public string inventoryCommand = "";
    public string addDate = "";
    public string editDate = "";
    public string target = "";
    public int application_id;
    public string appcode = "";
    public string appLocation = "";
    public string fileIndicatingVersion = "";
    public string appExecutableName = "";
    public int active;
    public string inet_version = "";
    public int install_once;
}
