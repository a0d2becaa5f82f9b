using System.Text;
using System.Text.Json;
using Tembra.Server.Accounts;

namespace Tembra.Hosting;

/// <summary>
/// What whoever runs Tembra can set: the shipped "settings.json", overridden by one in the data folder.
/// </summary>
public sealed class HostSettings
{
    public const string FileName = "settings.json";

    /// <summary>
    /// Older editors save in other encodings, in which "Niño" would become a school with a blot in its name.
    /// </summary>
    private static readonly UTF8Encoding StrictUtf8 = new(false, throwOnInvalidBytes: true);

    /// <summary>The key that the backend expects. When it is empty, the local backend makes one for the run.</summary>
    public string apiKey = "";

    /// <summary>A real school and its first teacher, for which a start makes an account when there is none.</summary>
    public string schoolName = "";
    public string teacherEmail = "";

    /// <summary>Given to the demonstration accounts when the local backend first starts.</summary>
    public string demoPassword = "";

    /// <summary>
    /// The demonstration teacher's single sign-on code. When it is empty, a random one goes to the outbox.
    /// </summary>
    public string demoSignOnCode = "";

    /// <summary>How many games a child passes to complete the first world. Each later one takes longer.</summary>
    public int gamesPerZone;

    /// <summary>
    /// In place of the computer's own model and name, which decide whether Tembra looks for updates at start.
    /// </summary>
    public string deviceModel = "";
    public string deviceName = "";

    /// <summary>Master settings of the local backend by name, such as the addresses of help pages.</summary>
    public Dictionary<string, string> masterSettings = [];

    internal bool NamesSchool => schoolName.Trim() is not "" && EmailAddress.IsUsable(teacherEmail);

    /// <exception cref="InvalidDataException">The data folder's file cannot be used. The message says why.</exception>
    public static HostSettings Load(string dataFolder)
    {
        var settings = Json.Parse<HostSettings>(File.ReadAllText(Path.Combine(Assets.Shipped.Folder, FileName)));
        try
        {
            if (Path.Combine(dataFolder, FileName) is var own && File.Exists(own))
                Json.Populate(File.ReadAllText(own, StrictUtf8), settings);
        }
        catch (DecoderFallbackException)
        {
            throw Unusable("it is not saved as UTF-8. Please choose that encoding when you save it.");
        }
        catch (JsonException syntax) when (syntax is { Path: null, LineNumber: { } line })
        {
            throw Unusable(
                $"line {line + 1} cannot be read. A comma or a quotation mark may be missing there or just before."
            );
        }
        catch (Exception problem) when (problem is JsonException || AtomicFile.IsDiskFailure(problem))
        {
            throw Unusable(problem.Message);
        }

        if (settings.apiKey.Any(char.IsControl))
            throw Unusable("the \"apiKey\" may not hold a line break.");
        return (settings.schoolName is "" && settings.teacherEmail is "") || settings.NamesSchool
            ? settings
            : throw Unusable("a school needs both its \"schoolName\" and a \"teacherEmail\" such as name@example.com.");
    }

    private static InvalidDataException Unusable(string reason) =>
        new($"'{FileName}' in the data folder cannot be used: {reason}");
}
