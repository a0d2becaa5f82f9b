namespace Tembra.Desktop;

/// <param name="Scene">A scene to open in place of the start scene.</param>
/// <param name="Link">The link by which the system started the application.</param>
/// <param name="Server">Another backend, in place of the local one.</param>
internal sealed record LaunchOptions(
    bool Fullscreen,
    string DataFolder,
    string? Scene,
    string? Link,
    string? Server,
    bool Verbose
);
