/*
 * Holds docs/backend-api.md against the code, so that a change to either alone makes a test fail.
 * One test compares the addresses in its headings with those in Constants and sends each to the
 * local backend; the other compares its colour table with Wardrobe. The document is found from the
 * path this source file had when it was compiled, so the tests need the source tree still in that
 * place.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Tembra.Art.Children;
using Tembra.Engine.Net;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Services;

/// <summary>Whoever writes a backend of their own goes by docs/backend-api.md, so it has to say what is so.</summary>
public sealed class BackendDocumentTests
{
    private static readonly string Document = File.ReadAllText(Path.Combine(Here(), "../../../docs/backend-api.md"));

    [Fact]
    public void It_lists_every_address_that_the_application_uses_as_the_local_backend_answers_it()
    {
        using var app = new TestApp(withScreens: false).Start();
        var root = $"{Constants.BASE_URL}/v3/tembra/";
        // Reflection sees public static string properties only; an address kept in a field would
        // be missed.
        var used =
            from property in typeof(Constants).GetProperties(BindingFlags.Public | BindingFlags.Static)
            where property.PropertyType == typeof(string)
            let address = (string)property.GetValue(null)!
            where address.StartsWith(root, StringComparison.Ordinal)
            select address[root.Length..].TrimEnd('/');

        var listed = (
            from heading in Regex.Matches(Document, "^### .+$", RegexOptions.Multiline)
            from route in Regex.Matches(heading.Value, "`([A-Z]+) ([^`]+)`")
            select (Method: new HttpMethod(route.Groups[1].Value), Path: route.Groups[2].Value)
        ).ToList();

        // Both sides are sorted, so order is free but a missing, extra or repeated address fails.
        // "child/getavatar/{id}" is compared as "child/getavatar".
        Assert.Equal(used.Order(), listed.Select(route => route.Path.Replace("{id}", "").TrimEnd('/')).Order());
        // The path goes out with "{id}" still in it, and only the HTTP status is checked.
        Assert.All(
            listed,
            route => Assert.Equal(200, app.Await(() => Http.Send(new WebCall(route.Method, root + route.Path))).Status)
        );
    }

    [Fact]
    public void It_names_the_colours_that_avatars_come_in()
    {
        // A missing row gives an empty string, hence no colours, and the comparison fails.
        string Row(string name) => Regex.Match(Document, $"^\\| {name} \\|.+$", RegexOptions.Multiline).Value;
        static IEnumerable<string> ColoursIn(string row) =>
            Regex.Matches(row, "#\\w{6}").Select(colour => colour.Value);

        Assert.Equal(Wardrobe.SkinTones, ColoursIn(Row("Skin")));
        Assert.Equal(
            Wardrobe.HairColors.SelectMany(hair => new[] { hair.Main, hair.Highlight }),
            ColoursIn(Row("Hair"))
        );
    }

    private static string Here([CallerFilePath] string path = "") => Path.GetDirectoryName(path)!;
}
