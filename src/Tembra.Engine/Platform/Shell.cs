namespace Tembra.Engine.Platform;

/// <summary>The host's <see cref="IShell"/>. Where a host has none, these do nothing.</summary>
public static class Shell
{
    /// <summary>Opens an http or https address. Anything else could start a program, and is refused.</summary>
    public static bool OpenAddress(string? address) =>
        Net.WebAddress.TryParse(address, out var uri) && Host.Current.Find<IShell>()?.OpenAddress(uri) != false;

    public static void KeepAwake(bool awake = true) => Host.Current.Find<IShell>()?.KeepAwake(awake);

    public static void Quit() => Host.Current.Find<IShell>()?.Quit();
}
