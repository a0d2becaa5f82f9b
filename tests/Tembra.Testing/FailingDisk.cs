namespace Tembra.Testing;

/// <summary>Makes steps of saving, moving and deleting files fail, from the moment it is made.</summary>
public sealed class FailingDisk : IFileMonitor
{
    private readonly string watching;
    private int operations;

    /// <param name="watching">Only files whose path contains this are counted or failed.</param>
    /// <param name="failsFrom">
    /// The first step that fails, counting from 1. All after it fail too, as after a crash.
    /// </param>
    public FailingDisk(string watching = "", int failsFrom = 1)
    {
        (this.watching, FailsFrom) = (watching, failsFrom);
        Host.Current.Provide<IFileMonitor>(this);
    }

    public int FailsFrom { get; set; }

    public void Before(FileOperation operation, string path)
    {
        if (path.Contains(watching) && Interlocked.Increment(ref operations) >= FailsFrom)
            throw new IOException($"{operation} failed: {path}");
    }
}
