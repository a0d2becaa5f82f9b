/*
 * Checks which portrait each child of a class is given, and that a child's own photo is kept. The
 * constructor offers eight empty pictures, a.png to h.png, so an assignment can be read as a
 * letter. The tests add, move or photograph a child through requests and then read the class's
 * picture paths straight from the database.
 */
using Tembra.Server.Catalogue;

namespace Tembra.Server.Tests;

public sealed class PortraitTests : BackendTest
{
    public PortraitTests() =>
        Options = Options with
        {
            Pictures = new([], [], [.. "abcdefgh".Select(letter => new ServedPicture($"{letter}.png", () => []))]),
        };

    /// <summary>
    /// The demonstration's first class has portraits a to f, and its second g, h and four children without.
    /// </summary>
    [Fact]
    public async Task Every_child_has_a_portrait_that_no_classmate_has()
    {
        Assert.Equal(["a", "b", "c", "d", "e", "f"], Pictures(DemoSchool.FirstClassId));
        // The four without a portrait get the first letters that g and h leave free.
        Assert.Equal(["a", "b", "c", "d", "g", "h"], Pictures(DemoSchool.SecondClassId));

        var token = await SignIn(DemoSchool.TeacherEmail);
        // The id 0 stands for a child yet to be created. Its class holds a to f, so g is the next
        // free letter and sorts last.
        Assert.Equal(200, await Status("POST child/add", Child(id: 0, DemoSchool.FirstClassId), token));
        Assert.Equal("g", Pictures(DemoSchool.FirstClassId)[^1]);

        // The second class holds a to d, g and h, which leaves e and f; the child that moves in
        // must end up with e.
        Assert.Equal(200, await Status("PUT child/edit", Child(id: 23, DemoSchool.SecondClassId), token));
        Assert.Equal(["a", "b", "c", "d", "e", "g", "h"], Pictures(DemoSchool.SecondClassId));
    }

    /// <summary>Its name begins with the child, or the application would drop the classmates' photos for it.</summary>
    [Fact]
    public async Task A_photo_stays_the_child_s_own()
    {
        const int mia = DemoSchool.EnglishChildId;
        var token = await SignIn(DemoSchool.TeacherEmail);
        await Send("POST child/addimage", Photo(mia), token);

        // Both a change of class and a restart are occasions to hand out portraits, and neither
        // may replace the photo.
        Assert.Equal(200, await Status("PUT child/edit", Child(mia, DemoSchool.SecondClassId), token));
        await Restart();

        Assert.Contains(Pictures(DemoSchool.SecondClassId), name => name.StartsWith($"{mia}_user_image"));
    }

    private static string Child(int id, int room) =>
        $$"""
            {"id":{{id}},"classroom_id":{{room}},"first_name":"Ana","last_name":"Ruiz","birth_date":"2022-05-01","user_language":1}
            """;

    /// <summary>
    /// Sorting by path makes the result independent of row order, and cutting at the first dot
    /// turns "a.png" into "a".
    /// </summary>
    private string[] Pictures(int room) =>
        [
            .. Backend
                .Database.Query($"SELECT picture_path FROM users WHERE classroom_id = {room} ORDER BY picture_path")
                .Select(child => child.Text("picture_path").Split('.')[0]),
        ];
}
