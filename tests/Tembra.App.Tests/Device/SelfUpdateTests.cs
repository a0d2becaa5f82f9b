/*
 * Checks how the app updates itself over several starts: one start downloads the newest package,
 * and the next checks and installs it. Launch restarts the app with a given installer, free space
 * and offer, while files and preferences carry over from the run before. Tests therefore call it
 * twice to reach the installing stage. HasStarted tells whether start-up went on to its scene or
 * was held up by an update.
 */
using Tembra.Playtesting;

namespace Tembra.App.Tests.Device;

public sealed class SelfUpdateTests : IDisposable
{
    /// <summary>
    /// Its 21 characters are also its size in bytes, on which the free-space limits below rest.
    /// </summary>
    private const string Package = "a package of 21 bytes";

    private TestApp app = new(withScreens: false);

    public SelfUpdateTests()
    {
        Directory.CreateDirectory(app.Backend.Updates);
        // As text "1.9" sorts after "1.10", so the right choice needs the parts compared as
        // numbers.
        File.WriteAllText(Path.Combine(app.Backend.Updates, "tembra-1.9.apk"), "older");
        File.WriteAllText(Path.Combine(app.Backend.Updates, "tembra-1.10.apk"), Package);
    }

    private static string PackagePath => Settings.LocalDataPath + "tembra-1.10.apk";

    private static bool HasStarted => SceneLoader.Active.Name == Constants.CP_SCENE_NAME;

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_package_is_downloaded_at_one_start_and_installed_at_the_next_once_that_is_allowed()
    {
        Assert.Empty(Launch(new()).Installed);
        Assert.True(HasStarted);

        var installer = Launch(new() { HasPermissionForAppInstall = false });
        app.Tap("Go to Settings");
        // Losing the focus to the settings must not be taken for the installer taking over; losing
        // it after the install must, and then the app quits.
        WindowFocus.Current.Report(gained: false);
        Assert.False(installer.HasQuit);
        WindowFocus.Current.Report(gained: true);
        app.Run(2);

        Assert.Equal([Package], installer.Installed);
        Assert.False(HasStarted);
        WindowFocus.Current.Report(gained: false);
        Assert.True(installer.HasQuit);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void An_installer_that_fails_or_does_not_take_over_lets_start_up_go_on(bool broken, bool takesOver)
    {
        Launch(new());
        var installer = Launch(new() { IsBroken = broken, TakesOver = takesOver });
        WindowFocus.Current.Report(gained: false);

        Assert.Equal((true, false), (HasStarted, installer.HasQuit));
    }

    [Fact]
    public void A_waiting_package_that_was_damaged_is_fetched_again_and_not_installed()
    {
        Launch(new());
        // Upper case keeps the length of 21 bytes, so the damage shows in the content alone.
        File.WriteAllText(PackagePath, Package.ToUpperInvariant());

        Assert.Empty(Launch(new()).Installed);
        Assert.Equal((true, Package), (HasStarted, File.ReadAllText(PackagePath)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Where_nothing_updates_itself_a_package_goes_once_another_version_runs(bool isAnother)
    {
        File.WriteAllText(PackagePath, Package);
        Preferences.SetString(PlayerPrefsConstants.AppVersion, isAnother ? "0.9" : TembraApp.Version);
        Preferences.Save();

        // Restarted without the helper, so no installer is provided. The package then goes or
        // stays by the version noted at the last run.
        app = app.Restart();
        app.Launch();
        app.Run(1);

        Assert.Equal(!isAnother, File.Exists(PackagePath));
    }

    [Theory]
    [InlineData(52, false)]
    [InlineData(53, true)]
    public void A_download_needs_two_and_a_half_times_its_size(long freeBytes, bool downloaded)
    {
        Launch(new(), freeBytes);
        Assert.Equal((true, downloaded), (HasStarted, File.Exists(PackagePath)));
    }

    [Theory]
    [InlineData("master_games.bin")]
    [InlineData("..\\\\evil.apk")]
    [InlineData("run.exe")]
    public void An_offer_with_an_unfit_name_is_not_downloaded(string name)
    {
        Launch(
            new(),
            offer: $$$$"""{"success":true,"payload":{"data":{"downloadURL":"http://127.0.0.1:1/offer/{{{{name}}}}","size":1}}}"""
        );
        Assert.True(HasStarted);
        Assert.Empty(app.Network.CallsTo("/offer/"));
    }

    private FakeInstaller Launch(FakeInstaller installer, long freeBytes = long.MaxValue, string? offer = null)
    {
        // The restart comes first, because what is provided and answered below must belong to the
        // new app and be in place before it launches.
        app = app.Restart();
        Host.Current.Provide(
            new DeviceFacts
            {
                Model = "Kelbo Tab",
                Name = "Kelbo_740K",
                FreeBytes = _ => freeBytes,
            }
        );
        installer.Provide();
        if (offer is not null)
            app.Network.Answer("getpackageinfo", 200, offer);
        app.Launch();
        app.Run(3);
        return installer;
    }
}
