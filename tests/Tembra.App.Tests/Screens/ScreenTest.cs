/*
 * Builds a TestApp for a test and registers the test itself as the IShell, so that opened
 * addresses and a quit are recorded in Opened and HasQuit.
 */
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Screens;

/// <summary>
/// The whole application against its local backend, with a browser that only remembers what it was given.
/// </summary>
public abstract class ScreenTest : IDisposable, IShell
{
    protected ScreenTest(Func<BackendOptions, BackendOptions>? adjustBackend = null)
    {
        App = new(adjustBackend);
        Host.Current.Provide<IShell>(this);
    }

    protected TestApp App { get; private set; }

    protected List<string> Opened { get; } = [];

    protected bool HasBrowser { get; set; } = true;

    protected bool HasQuit { get; private set; }

    public void Dispose() => App.Dispose();

    bool IShell.OpenAddress(Uri address)
    {
        // OriginalString is the text as it was given, without the normalising that Uri does, so
        // tests can compare it exactly.
        Opened.Add(address.OriginalString);
        return HasBrowser;
    }

    void IShell.KeepAwake(bool awake) { }

    void IShell.Quit() => HasQuit = true;

    /// <summary>
    /// App is another object afterwards; a Store or Overlay taken from it earlier belongs to the
    /// previous run.
    /// </summary>
    protected TestApp Restart() => App = App.Restart();

    protected void ReachTitle() => App.RunUntil(() => World.FindByName("Touch to Play") is not null);

    protected void AssertShown(string text) => Assert.True(App.Shows(text), $"No label reads \"{text}\".");
}
