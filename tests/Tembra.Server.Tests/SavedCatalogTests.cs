/*
 * Checks when the server reuses the catalogue it saved in its folder and when it calls
 * Options.Content to list the content again. The constructor supplies a listing that counts its
 * calls, and the tests restart the backend with a changed file, version or time stamp in between.
 * They then compare the catalogue's text, the count and the bundles fetched by the names it gives.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;
using Tembra.Server.Content;

namespace Tembra.Server.Tests;

/// <summary>The content's catalogue outlives a run, as long as it is right.</summary>
public sealed class SavedCatalogTests : BackendTest
{
    /// <summary>
    /// Belongs to the test and not to the backend, so the count goes on across restarts.
    /// </summary>
    private int timesListed;

    public SavedCatalogTests() =>
        Options = Options with
        {
            ContentVersion = "first",
            Content = () =>
            {
                // The count is also the version of the one file listed, so every new listing
                // yields a different catalogue.
                timesListed++;
                return
                [
                    new(
                        "Game",
                        "games",
                        ["game"],
                        [new("voice/hello", 5, $"{timesListed}", () => "hello"u8.ToArray())]
                    ),
                ];
            },
        };

    private string Saved => Path.Combine(Options.Folder, "catalog");

    [Fact]
    public async Task Content_is_listed_again_only_when_it_has_to_be()
    {
        var first = await Catalogue();
        await Restart();
        // The same text and a count still at 1 show that the second run read the saved catalogue.
        Assert.Equal(first, await Catalogue());
        Assert.Equal(1, timesListed);

        // Cutting off the last byte leaves a damaged file, which must lead to a new listing and
        // not to a failure.
        await Restart(() => File.WriteAllBytes(Saved, File.ReadAllBytes(Saved)[..^1]));
        Assert.NotEqual(first, await Catalogue());
        Assert.Equal(2, timesListed);

        await Restart(() => Options = Options with { ContentVersion = "second" });
        await Catalogue();
        Assert.Equal(3, timesListed);

        // Without a version there is nothing to compare a saved catalogue with, so the content is
        // listed again.
        await Restart(() => Options = Options with { ContentVersion = null });
        await Catalogue();
        Assert.Equal(4, timesListed);
    }

    [Fact]
    public async Task What_a_saved_catalogue_names_can_be_fetched_also_in_parts()
    {
        await Catalogue();
        // Setting the count to 0 as part of the restart lets the check below prove that the
        // bundle's name comes from the saved catalogue.
        await Restart(() => timesListed = 0);
        var bundle = JsonNode.Parse(await Catalogue())!["bundles"]![0]!;
        Assert.Equal(0, timesListed);

        var address = $"/content/1/any/{bundle["name"]}/{bundle["version"]}.bundle";
        var whole = await Fetch(address);

        // The rest of a download may be asked for much later, so the time of day must not be in it.
        Assert.Equal(whole[10..], await Fetch(address, from: 10));
        // A zip entry can't hold a year before 1980, so this fixed date takes the place of the
        // time of day.
        Assert.Equal(1980, new ZipArchive(new MemoryStream(whole)).Entries.Single().LastWriteTime.Year);
    }

    /// <summary>As when a school copies the folder of the program, and the copies are younger.</summary>
    [Fact]
    public async Task What_a_saved_catalogue_names_can_be_fetched_from_a_copy_of_the_content()
    {
        var file = Path.Combine(Options.Folder, "hello");
        await Restart(() =>
        {
            File.WriteAllText(file, "hello");
            Options = Options with
            {
                ContentVersion = "copied",
                Content = () => [new("Game", "games", [], [ContentFile.OnDisk(Options.Folder, "hello", "copied")!])],
            };
        });
        var bundle = JsonNode.Parse(await Catalogue())!["bundles"]![0]!;

        // The catalogue was made while the file had another time stamp. The bundle must still be
        // found by its old name and version after the change.
        await Restart(() => File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch));

        Assert.NotEmpty(await Fetch($"/content/1/any/{bundle["name"]}/{bundle["version"]}.bundle"));
    }

    private async Task<string> Catalogue() => Encoding.UTF8.GetString(await Fetch("/content/1/any/catalog.json"));
}
