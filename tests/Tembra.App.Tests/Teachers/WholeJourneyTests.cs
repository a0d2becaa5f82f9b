/*
 * Plays one long story, from adding a class to saving its learning track, then restarts the app
 * and checks that everything was stored. Later steps rely on earlier ones: the child needs the
 * class, and the track needs a child with a photo.
 */
using Tembra.App.Screens.Pages;
using Tembra.Engine.UI;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Teachers;

public sealed class WholeJourneyTests : TeacherTest
{
    [Fact]
    public void A_class_a_child_captions_and_a_track_are_all_there_after_a_restart()
    {
        App.OpenDashboard().TapThrough("Manage Children", "Add Class");
        App.Fill("Class name", "Bees");
        // 7 picks the class's picture and returns below as its classroom_image_id.
        App.TapThrough(7, "Create Class", "Add Children");
        FillNames("  Jose ", "de   la Cruz");
        App.TapThrough("Spanish", "Next");
        App.TakePhoto();
        App.TapThrough("Edit Child", "Captions", "Show captions in games", "Large", "Save and Exit");
        App.Fill("First name", "José");
        // 3 is the id of the class just created, and tiles are tapped by id.
        App.TapThrough("Save and Exit", "Edit Class", 3);
        App.Fill("Class name", " Busy   Bees");
        App.TapThrough("Curriculum", "Our own", "Save Changes", "Continue");
        App.TapThrough("Learning Track", "Continue", "End date", "2026-03-27", "Mathematics", "Save Track");
        Assert.Equal("Your selections for Busy Bees will be active until 03-27-26!", PopUp);
        App.Answer("Got It");

        // From here on, Account holds what was loaded after the restart, so the checks can't be
        // met by values left in memory.
        Restart().Start();
        ReachTitle();
        var room = Account.classrooms[^1];
        var child = Assert.Single(room.childs);
        Assert.Equal(("Busy Bees", 7, 4), (room.name, room.classroom_image_id, room.curriculum_id));
        // The spaces typed around and within the names are gone. Nobody entered the birth date, so
        // it is the form's own default.
        Assert.Equal(
            ("José de la Cruz", "2023-03-10", 2, 2),
            (child.getName(), child.birth_date, child.grade, child.user_language)
        );
        Assert.Equal((true, CaptionSize.Big), (child.has_closed_captions, child.font_size));
        Assert.NotNull(CachedPicture.Read(CachedPicture.PathOf(child)));

        var next = App.Await(() =>
            new ChildService().GetChildNextGames(new() { child_user_id = child.id, game_language = 1 })
        );
        Assert.Equal([4, 5, 6], next.Data!.games.Take(3).Select(game => game.game_id));

        App.OpenTeacherArea().TapThrough("Learning Track", "Continue");
        Assert.Equal(
            ("Busy Bees", "03/27/2026", false),
            (TextOf("Class"), TextOf("End date"), App.Find("Mathematics").Get<Toggle>()!.IsOn)
        );
    }
}
