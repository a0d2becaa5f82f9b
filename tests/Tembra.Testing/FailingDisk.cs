namespace Tembra.Testing;

/// <summary>Makes steps of saving, moving and deleting files fail, from the moment it is made.</summary>
public sealed class FailingDisk : IFileMonitor
{
    private int operations;

    public FailingDisk() => Host.Current.Provide<IFileMonitor>(this);

    /// <summary>Only files whose path contains this are counted or failed.</summary>
    public string Watching { get; init; } = "";

    /// <summary>The first step that fails, counting from 1. All after it fail too, as after a crash.</summary>
    public int FailsFrom { get; set; } = 1;

    public void Before(FileOperation operation, string path)
    {
        if (path.Contains(Watching) && Interlocked.Increment(ref operations) >= FailsFrom)
            throw new IOException($"{operation} failed: {path}");
    }
}
