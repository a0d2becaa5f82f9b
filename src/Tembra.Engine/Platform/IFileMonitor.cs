namespace Tembra.Engine.Platform;

public enum FileOperation
{
    Write,
    Replace,
    Delete,
}

/// <summary>
/// Hears of each step of <see cref="AtomicFile"/> before it happens, on any thread. Throwing fails the step.
/// </summary>
public interface IFileMonitor
{
    void Before(FileOperation operation, string path);
}
