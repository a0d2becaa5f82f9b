using System.Security.Cryptography;

namespace Tembra.App.Content.Delivery;

/// <summary>
/// The bundles on the device: a folder for each, and in it one for each version. A bundle stays the archive it came as,
/// named by its SHA-256 hash, and is never unpacked. These operations touch the disk: call them on a worker.
/// </summary>
internal sealed class BundleCache(string folder)
{
    private const string Extension = ".bundle";

    public bool Has(BundleInfo bundle) => Archives(bundle).Length > 0;

    /// <summary>Where a download waits until it has been checked.</summary>
    public string IncomingPath(BundleInfo bundle) => Path.Combine(FolderOf(bundle), "incoming");

    /// <summary>
    /// Takes a download in when it has the promised hash. Only then do the bundle's other versions go.
    /// </summary>
    public bool Accept(BundleInfo bundle, string promisedHash)
    {
        var incoming = IncomingPath(bundle);
        var hash = HashOf(incoming);
        if (!string.Equals(hash, promisedHash, StringComparison.OrdinalIgnoreCase))
        {
            AtomicFile.Delete(incoming);
            return false;
        }

        AtomicFile.Move(incoming, Path.Combine(FolderOf(bundle), hash + Extension));
        foreach (var version in new DirectoryInfo(Path.Combine(folder, bundle.name)).GetDirectories())
        {
            if (version.Name != bundle.version)
                FileOperationsUtilities.TryDeleteDirectory(version.FullName);
        }
        return true;
    }

    /// <summary>The path of the bundle's archive, or null. One that no longer has its hash is deleted.</summary>
    public string? FindIntact(BundleInfo bundle)
    {
        foreach (var archive in Archives(bundle))
        {
            if (HashOf(archive) == Path.GetFileNameWithoutExtension(archive))
                return archive;
            CommonUtils.DeleteFile(archive);
        }
        return null;
    }

    public void Remove(BundleInfo bundle) => FileOperationsUtilities.DeleteDirectory(Path.Combine(folder, bundle.name));

    private string FolderOf(BundleInfo bundle) => Path.Combine(folder, bundle.name, bundle.version);

    private string[] Archives(BundleInfo bundle) =>
        Directory.Exists(FolderOf(bundle)) ? CommonUtils.GetFiles(FolderOf(bundle), "*" + Extension) : [];

    /// <summary>Null when the file cannot be read.</summary>
    private static string? HashOf(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            return Convert.ToHexStringLower(SHA256.HashData(file));
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            return null;
        }
    }
}
