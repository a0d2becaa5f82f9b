/*
 * Writes a settings.json with one fault per row and expects HostSettings.Load to throw an
 * InvalidDataException whose message names the file and the setting, line or form at fault.
 */
using System.Text;

namespace Tembra.Hosting.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tembra-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("[]", "{")]
    [InlineData("{ \"schoolName\": \"Hillside\"\n  \"apiKey\": \"\" }", "line 2")]
    [InlineData("""{ "gamesPerZone": "many" }""", "gamesPerZone")]
    [InlineData("""{ "schoolName": 5 }""", "schoolName")]
    [InlineData("""{ "masterSettings": ["GET_HELP_FAQ"] }""", "masterSettings")]
    [InlineData("""{ "schoolName": "Hillside" }""", "teacherEmail")]
    [InlineData("""{ "schoolName": "Hillside", "teacherEmail": "ana@hillside" }""", "name@example.com")]
    [InlineData("""{ "schoolName": "Jardín Niño", "teacherEmail": "ana@hillside.example" }""", "UTF-8")]
    [InlineData("""{ "apiKey": "pasted\n" }""", "apiKey")]
    public void A_setting_that_cannot_be_used_is_named_with_its_file(string json, string named)
    {
        // Latin-1 stores the accented letters as single bytes that are not valid UTF-8, which is
        // the fault of the row that expects that word. The other rows are plain ASCII and come out
        // the same in both encodings.
        File.WriteAllText(Path.Combine(folder, "settings.json"), json, Encoding.Latin1);

        var refusal = Assert.Throws<InvalidDataException>(() => HostSettings.Load(folder));

        Assert.Contains("settings.json", refusal.Message);
        Assert.Contains(named, refusal.Message);
    }
}
