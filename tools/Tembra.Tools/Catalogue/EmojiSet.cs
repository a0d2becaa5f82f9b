/*
 * Looks up emoji drawings by name in an icon package that is read straight from its compressed
 * archive. Creating an instance does all the slow work: Fetch returns the path of the archive,
 * running npm if it is not there yet, and Read takes the icons out of it. Names and Svg then work
 * from memory.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;
using System.Text.Json;

namespace Tembra.Tools.Catalogue;

/// <summary>The Noto Emoji pictures, fetched with npm on first use and kept among the user's local data.</summary>
public sealed class EmojiSet
{
    private const string Package = "@iconify-json/noto@1.2.9";
    /// <summary>
    /// The name npm gives the packed file, version included. It must change together with Package,
    /// or Fetch looks for a file that npm does not write.
    /// </summary>
    private const string Archive = "iconify-json-noto-1.2.9.tgz";

    private readonly JsonElement icons = Read(Fetch());

    public IEnumerable<string> Names => icons.EnumerateObject().Select(icon => icon.Name);

    /// <summary>The picture as the text of an SVG file, or null when the set has none of that name.</summary>
    public string? Svg(string name) =>
        icons.TryGetProperty(name, out var icon)
            ? $"""
                <!-- Noto Emoji: {name} -->
                <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128">{icon.GetProperty(
                        "body"
                    ).GetString()}</svg>

                """
            : null;

    private static string Fetch()
    {
        var local = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.Create
        );
        var folder = Directory.CreateDirectory(Path.Combine(local, "tembra-tools")).FullName;
        var archive = Path.Combine(folder, Archive);
        if (File.Exists(archive))
            return archive;

        Console.WriteLine($"Fetching {Package}…");
        // On Windows npm is a batch file, which Process.Start finds only by its full name.
        var command = OperatingSystem.IsWindows() ? "npm.cmd" : "npm";
        try
        {
            using var npm = Process.Start(command, ["pack", Package, "--silent", "--pack-destination", folder]);
            npm.WaitForExit();
        }
        catch (Win32Exception)
        {
            throw new InvalidOperationException("Please install npm, which fetches the pictures.");
        }
        // The archive's presence decides whether the fetch worked, whatever npm's exit code.
        return File.Exists(archive) ? archive : throw new IOException($"npm could not fetch {Package}.");
    }

    private static JsonElement Read(string archive)
    {
        using var tar = new TarReader(new GZipStream(File.OpenRead(archive), CompressionMode.Decompress));
        while (tar.GetNextEntry() is { } entry)
        {
            // npm packs everything below a folder named "package". The deserialized element holds
            // its own data, so it stays usable after the reader is disposed.
            if (entry is { Name: "package/icons.json", DataStream: { } json })
                return JsonSerializer.Deserialize<JsonElement>(json).GetProperty("icons");
        }
        throw new InvalidDataException($"{archive} holds no pictures. Delete it and try again.");
    }
}
