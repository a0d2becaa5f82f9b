namespace Tembra.Engine.Platform;

/// <summary>
/// A file being written beside its destination. Committing puts it in place; disposing first discards it.
/// </summary>
public sealed class FileDraft : IDisposable
{
    private readonly string destination;
    private readonly FileStream stream;

    public FileDraft(string destination)
    {
        AtomicFile.Announce(FileOperation.Write, destination);
        AtomicFile.CreateFolderOf(destination);
        this.destination = destination;
        stream = new FileStream($"{destination}.{Guid.NewGuid():N}{AtomicFile.TemporaryExtension}", FileMode.CreateNew);
    }

    public Stream Stream => stream;

    public void Commit()
    {
        stream.Flush(flushToDisk: true);
        stream.Dispose();
        AtomicFile.Move(stream.Name, destination);
    }

    public void Dispose()
    {
        try
        {
            stream.Dispose();
        }
        finally
        {
            File.Delete(stream.Name);
        }
    }
}
