/*
 * Takes from the settings the addresses on this backend that have a fragment, and looks for each
 * fragment as an id in the page at the root.
 */
using System.Text;

namespace Tembra.Server.Tests;

public sealed class GuidePageTests : BackendTest
{
    [Fact]
    public async Task Every_link_to_the_guide_leads_to_a_part_that_it_has()
    {
        var settings = (await Send("GET master/settings", ""))["payload"]!["data"]!["masterSettings"]!.AsArray();
        var sections = settings
            .Select(setting => (string)setting!["value"]!)
            .Where(address => address.StartsWith(Backend.Url) && address.Contains('#'))
            .Select(address => address.Split('#')[1])
            .Distinct()
            .ToList();
        var page = Encoding.UTF8.GetString(await Fetch("/"));

        // Assert.All passes on an empty list, so this keeps the test from succeeding without any
        // link.
        Assert.NotEmpty(sections);
        Assert.All(sections, section => Assert.Contains($"id=\"{section}\"", page));
    }
}
