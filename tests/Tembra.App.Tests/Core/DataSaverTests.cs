/*
 * Checks the file format of DataSaver and what callers see when reading or writing goes wrong. The
 * tests save and load under the name "child" and look at the same record on disk through
 * RecordFile.
 */
using System.Text;
using Tembra.Headless;
using Tembra.Testing;

namespace Tembra.App.Tests.Core;

public sealed class DataSaverTests : IDisposable
{
    private readonly TestHost host = new();

    private static string RecordFile => Constants.appDataPath + "child.bin";

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_record_is_base64_of_ascii_json_and_keeps_its_accents()
    {
        // Saved as .json first, so the last assertion proves that a later save as .bin leaves no
        // second file of that name.
        DataSaver.SaveData(new Child(), "child", ".json");
        DataSaver.SaveData(new Child { first_name = "José" }, "child");

        var json = Convert.FromBase64String(File.ReadAllText(RecordFile));
        Assert.True(Ascii.IsValid(json));
        Assert.Contains("\"first_name\": \"Jos\\u00e9\"", Encoding.ASCII.GetString(json));
        Assert.Equal("José", DataSaver.LoadData<Child>("child")!.first_name);
        Assert.Equal([RecordFile], Directory.GetFiles(Constants.appDataPath));
    }

    /// <summary>
    /// The second text is not Base64 at all; the third decodes, so there it is the JSON that must
    /// fail.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("not base64!")]
    [InlineData("eyJpZCI6")]
    public void A_damaged_file_reads_as_no_record(string content)
    {
        AtomicFile.WriteText(RecordFile, content);

        Assert.Null(DataSaver.LoadData<Child>("child"));
    }

    [Fact]
    public void A_failed_save_says_so_and_keeps_the_earlier_record()
    {
        DataSaver.SaveData(new Child { id = 1 }, "child");
        // Set up only after the first save, so that record 1 is already on disk.
        _ = new FailingDisk(failsFrom: 2);

        Assert.False(DataSaver.SaveData(new Child { id = 2 }, "child"));
        Assert.Equal(1, DataSaver.LoadData<Child>("child")!.id);
    }
}
