/*
 * Checks that what a teacher enters about classes and children is validated, stored and still
 * there after a restart. The constructor signs the teacher in, so every test starts with a
 * session, and the tests then send changes through TeacherService. Fetch asks the backend again,
 * so the checks see stored data and not objects changed locally. Jose supplies a valid child that
 * a test can spoil or send twice.
 */
using Tembra.Engine.Net;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Services;

public sealed class ClassTests : IDisposable
{
    private static readonly byte[] Photo = [0x89, 0x50, 0x4E, 0x47, 1, 2, 3];

    private readonly TeacherService service = new();
    /// <summary>
    /// Not readonly, because the restart test puts the restarted app here for Dispose to close.
    /// </summary>
    private TestApp app = new(SampleCurriculum.Use, withScreens: false);
    private readonly Teacher teacher;

    public ClassTests() => teacher = app.SignIn();

    public void Dispose() => app.Dispose();

    [Fact]
    public void What_a_teacher_enters_is_there_after_a_restart()
    {
        var room = app.Await(() =>
            service.AddEditClassroom(
                new()
                {
                    name = "Owls",
                    class_school_id = DemoSchool.SchoolId,
                    classroom_image_id = 4,
                    curriculum_id = 2,
                    children = 9,
                }
            )
        ).Data!;
        // The first call had no classroom id and added the room. The reply carries the id, so
        // sending it back edits that room.
        room.name = "Night Owls";
        Assert.True(app.Await(() => service.AddEditClassroom(room)).success);

        var child = app.Await(() => service.AddChild(Jose(DemoSchool.FirstClassId))).Data!;
        // The photo is uploaded before the edit, and the edit then sends a picture_path that
        // exists nowhere on the backend. The download after the restart must still give the
        // uploaded bytes, so an edit may not overwrite the stored picture. The same edit moves the
        // child from the first class to the new room.
        Assert.True(app.Await(() => service.UploadChildImage(child.id, Photo)).HasData);
        (child.classroom_id, child.last_name, child.picture_path) = (room.classroom_id, "O'Neill", "/a/local/path.png");
        Assert.True(app.Await(() => service.EditChild(child)).success);
        Assert.True(
            app.Await(() =>
                new CloseCaptionService().CloseCaptionRequest(
                    new()
                    {
                        child_user_id = child.id,
                        has_closed_captions = true,
                        font_size = 1,
                    }
                )
            ).success
        );
        teacher.first_name = "Rosalía";
        Assert.True(app.Await(() => service.EditProfile(teacher)).success);

        app = app.Restart();
        var again = app.SignIn();

        // Finding exactly one child here shows both the new room name and the move. The accent and
        // the apostrophe in the names must survive storage as well.
        var kept = Assert.Single(again.getClassroom("Night Owls")!.childs);
        Assert.Equal(
            ("Rosalía", "José O'Neill", 2, true, 1),
            (again.first_name, kept.getName(), kept.user_language, kept.has_closed_captions, kept.font_size)
        );
        Assert.Equal(Photo, app.Await(() => Http.Send(WebCall.Download(kept.picture_path))).Bytes);
        Assert.Equal("José", service.LoadTeacherData(again.id)!.getChild(kept.id)!.first_name);
    }

    [Fact]
    public void A_namesake_is_added_only_after_confirmation()
    {
        var child = Jose(DemoSchool.FirstClassId);
        Assert.True(app.Await(() => service.AddChild(child)).success);
        // 299 asks for confirmation and stores nothing: the school's 12 children are 13 after the
        // first call and still 13 after this one. With continue_adding_child set, the same child
        // is stored again and makes 14.
        Assert.Equal(299, app.Await(() => service.AddChild(child)).statusCode);
        Assert.Equal(13, Fetch().GetChildCountForUser());

        child.continue_adding_child = true;
        Assert.True(app.Await(() => service.AddChild(child)).success);
        Assert.Equal(14, Fetch().GetChildCountForUser());
    }

    [Fact]
    public void Bad_input_is_refused_and_changes_nothing()
    {
        // The whole teacher is compared as JSON before and after, so a partial write by any
        // refused call would show.
        var before = Json.Serialize(Fetch());
        // Each entry spoils a single field. The loop applies it to a new child, so faults do not
        // pile up and each 400 can be traced to one cause.
        Action<Child>[] faults =
        [
            child => child.first_name = "  ",
            child => child.birth_date = "soon",
            child => child.user_language = -1,
            child => child.grade = 99,
        ];
        foreach (var spoil in faults)
        {
            var child = Jose(DemoSchool.FirstClassId);
            spoil(child);
            Assert.Equal(400, app.Await(() => service.AddChild(child)).statusCode);
        }

        // This address belongs to another account, so the profile may not take it.
        teacher.email = DemoSchool.ParentEmail;
        Assert.Equal(400, app.Await(() => service.EditProfile(teacher)).statusCode);
        Assert.Equal(
            400,
            app.Await(() => service.UploadChildImage(DemoSchool.EnglishChildId, "<script>"u8.ToArray())).statusCode
        );
        Assert.Equal(
            400,
            app.Await(() =>
                service.AddEditClassroom(
                    new()
                    {
                        name = "",
                        class_school_id = DemoSchool.SchoolId,
                        curriculum_id = 1,
                    }
                )
            ).statusCode
        );
        Assert.Equal(before, Json.Serialize(Fetch()));
    }

    [Fact]
    public void A_parent_sees_only_their_own_child_and_has_no_learning_tracks()
    {
        var parent = app.SignIn(DemoSchool.ParentEmail);

        // The nested Single calls demand one classroom holding one child, so classmates may not
        // appear even by count.
        Assert.Equal(DemoSchool.EnglishChildId, Assert.Single(Assert.Single(parent.classrooms).childs).id);
        var tracks = app.Await(service.FetchCustomLearningTrack);
        Assert.Equal((203, "Class room not assign"), (tracks.statusCode, tracks.error.message));
    }

    [Fact]
    public void The_forms_get_lists_numbered_from_one()
    {
        var master = new MasterDataService();
        var form = app.Await(master.FetchMasterChildForm).Data!;

        // Compares ids in order, so a gap or another order fails as well as a wrong count.
        Assert.Equal(Enumerable.Range(1, 8), form.grades.Select(grade => grade.id));
        Assert.Equal(
            1,
            app.Await(master.FetchMasterClassroom).Data!.ToCollection().getCurriculumIdFromName("Play-based")
        );
        Assert.Equal(6, app.Store.masterMilestonesCollection!.worldZones.Count);
    }

    private Teacher Fetch() => app.Await(() => service.FetchTeacher(teacher.id)).User!;

    /// <summary>
    /// Builds a new object on each call, so a test may change its child without affecting another.
    /// </summary>
    private static Child Jose(int classId) =>
        new()
        {
            first_name = "José",
            last_name = "Ruiz",
            birth_date = "2022-01-05",
            grade = 3,
            user_language = 2,
            classroom_id = classId,
        };
}
