/*
 * Checks what reaches the disk and what survives a restart. The test framework builds a new
 * instance for each case, so each gets its own temporary folder, which Dispose deletes with its
 * contents. A TestHost opened on that folder stands for one run of the program; opening a second
 * one after the first is disposed stands for a restart. Hosts are local to their tests and so are
 * closed before the folder goes.
 */
using Tembra.Headless;
using Tembra.Testing;

namespace Tembra.Engine.Tests.Platform;

public sealed class StorageTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tembra-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_save_that_fails_leaves_the_old_file_and_nothing_else(int failingStep)
    {
        using var host = new TestHost(folder);
        var path = Path.Combine(folder, "record");
        // The old file must be written before the failing disk is installed, or this write would
        // fail too.
        AtomicFile.WriteText(path, "old");
        _ = new FailingDisk(failsFrom: failingStep);

        Assert.Throws<IOException>(() => AtomicFile.WriteText(path, "new"));

        // Comparing the contents of the whole folder also catches a temporary file left behind by
        // the failed write.
        Assert.Equal(["old"], Directory.GetFiles(folder).Select(File.ReadAllText));
    }

    [Fact]
    public void Preferences_and_secrets_outlive_the_run_and_no_file_shows_the_secret()
    {
        string deviceId;
        // The block disposes the first host before the next one opens, so the later reads have to
        // come from the folder and not from a live host.
        using (new TestHost(folder))
        {
            Preferences.SetFloat("volume", 0.3f);
            Preferences.SetInt("gone", 1);
            Preferences.DeleteKey("gone");
            Secrets.Set("token", "open-sesame");
            deviceId = DeviceFacts.UniqueId;
        }

        using var restarted = new TestHost(folder);

        Assert.Equal((0.3f, -1), (Preferences.GetFloat("volume"), Preferences.GetInt("gone", -1)));
        Assert.Equal(("open-sesame", deviceId), (Secrets.Get("token"), DeviceFacts.UniqueId));
        Assert.All(
            Directory.GetFiles(folder, "*", SearchOption.AllDirectories),
            file => Assert.DoesNotContain("open-sesame", File.ReadAllText(file))
        );
    }

    [Fact]
    public void Damaged_preferences_and_secrets_read_as_none()
    {
        // Both files are written before the host starts: one is cut off in the middle of a value,
        // the other is valid JSON whose value cannot be decrypted.
        File.WriteAllText(Path.Combine(folder, "preferences.json"), """{"volume":""");
        File.WriteAllText(Path.Combine(folder, "secrets.json"), """{"token":"not encrypted!"}""");

        using var host = new TestHost(folder);

        Assert.Equal((false, ""), (Preferences.HasKey("volume"), Secrets.Get("token")));
    }

    [Fact]
    public void A_private_folder_is_closed_to_others_even_if_it_was_open_before()
    {
        // Unix file modes do not exist on Windows, so there the test passes without checking
        // anything.
        if (OperatingSystem.IsWindows())
            return;
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        // The folder exists already with read access for others, so Create has to tighten it and
        // not just make new folders correctly.
        var open = Directory.CreateDirectory(Path.Combine(folder, "open"), owner | UnixFileMode.OtherRead);

        Assert.Equal(owner, PrivateFolder.Create(open.FullName).UnixFileMode);
        Assert.Equal(owner, PrivateFolder.Create(Path.Combine(folder, "new")).UnixFileMode);
    }

    [Theory]
    [InlineData("https://example.org/help", true)]
    [InlineData("http://localhost:8080/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData(null, false)]
    public void Only_web_addresses_are_opened(string? address, bool opened)
    {
        using var host = new TestHost(folder);

        Assert.Equal(opened, Shell.OpenAddress(address));
    }
}
