/*
 * Guards access to classes and children, and assembles the nested records that describe a user.
 * OwnChild and OwnClass pass an id through or throw, so callers can check and use it in one
 * expression. Dashboard builds on Schools, User and Class, Class on Child, and Child on User; what
 * a user sees of a class is limited by the reach table. The record builders do not check
 * permission themselves, and they expect ids that exist.
 */
using Tembra.Server.Accounts;
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Classes;

/// <summary>Who may reach which classes and children, and their records as the application reads them.</summary>
internal sealed class Roster(Database db, PictureStore pictures)
{
    /// <summary>The id again, when it is one of the caller's children.</summary>
    public int OwnChild(Caller caller, int childId) =>
        db.Exists($"SELECT 1 FROM reach WHERE user_id = {caller.Id} AND child_id = {childId}")
            ? childId
            : throw Refusal.NotYours("child");

    /// <summary>The id again, when the caller teaches that class.</summary>
    public int OwnClass(Caller caller, int classId) =>
        db.Exists($"SELECT 1 FROM classrooms WHERE id = {classId} AND teacher_id = {caller.Id}")
            ? classId
            : throw Refusal.NotYours("class");

    /// <summary>The schools that a user belongs to or has a class in.</summary>
    public List<Row> Schools(int userId) =>
        db.Query(
            $"""
            SELECT id AS school_id, name AS school_name, image_id AS school_image_id FROM schools
            WHERE id IN (SELECT school_id FROM users WHERE id = {userId}
                         UNION SELECT school_id FROM classrooms WHERE teacher_id = {userId}
                         UNION SELECT school_id FROM reach JOIN users ON id = child_id WHERE user_id = {userId})
            ORDER BY id
            """
        );

    public Row User(int id) => WithPictures(db.First($"SELECT * FROM users WHERE id = {id}")!);

    public Row Child(int id)
    {
        var child = User(id);
        child["child_user_id"] = id;
        // Filters by child alone, so sessions started under different users add up.
        child["play_time"] = db.Number($"SELECT SUM(duration) FROM sessions WHERE child_id = {id}");
        child["parents"] = db.Query(
            $"SELECT id, parent_id, first_name, last_name FROM guardians JOIN users ON id = parent_id WHERE child_id = {id}"
        );
        return child;
    }

    /// <summary>A class, holding those of its children whom the user may see.</summary>
    public Row Class(int id, int userId)
    {
        // The children field is the stored class size, not a count of the childs list below, which
        // may be shorter because it holds only those within the user's reach.
        var room = db.First(
            $"""
            SELECT classrooms.id AS classroom_id, classrooms.name, school_id AS class_school_id, curriculum_id,
                   organization_id AS class_organization_id, classrooms.image_id AS classroom_image_id, size AS children
            FROM classrooms JOIN schools ON schools.id = school_id WHERE classrooms.id = {id}
            """
        )!;
        room["is_active"] = true;
        room["classroom_image_path"] = Url(pictures.Classes, room.Int("classroom_image_id"));
        // Child runs three queries of its own, so a class with six visible children takes 18 on
        // top of the two here.
        room["childs"] = db.Query(
                $"SELECT id FROM reach JOIN users ON id = child_id WHERE user_id = {userId} AND classroom_id = {id} ORDER BY id"
            )
            .ConvertAll(child => Child(child.Int("id")));
        return room;
    }

    /// <summary>A user with all their schools, classes and children.</summary>
    public Row Dashboard(int id)
    {
        var schools = Schools(id);
        foreach (var school in schools)
            school["school_mage_path"] = Url(pictures.Schools, school.Int("school_image_id"));

        // The latest session is the one with the highest id; its date is not looked at.
        var lastPlayed = db.Number($"SELECT child_id FROM sessions WHERE user_id = {id} ORDER BY id DESC LIMIT 1");
        var user = User(id);
        user["is_custom_learning_track_enabled"] = user.Text("role") == Role.Teacher;
        // Sent as text, and as empty text when there is no session to name a child.
        user["recentlyPlayedChildId"] = lastPlayed > 0 ? lastPlayed.ToString() : "";
        user["schools"] = schools;
        // UNION drops duplicates, so a class that the user teaches and also reaches through its
        // children is listed once. A parent gets the classes of their children this way.
        user["classrooms"] = db.Query(
                $"""
                SELECT id FROM classrooms WHERE teacher_id = {id}
                UNION SELECT classroom_id FROM reach JOIN users ON id = child_id WHERE user_id = {id}
                ORDER BY 1
                """
            )
            .ConvertAll(room => Class(room.Int("id"), id));
        return user;
    }

    /// <summary>
    /// Changes the row in place and overwrites stored picture names with their URLs, so it must run
    /// only once on a freshly read row.
    /// </summary>
    private Row WithPictures(Row user)
    {
        user["classroom_id"] ??= 0;
        user["picture_path"] = pictures.Url(user.Text("picture_path"));
        user["avatar_icon"] = pictures.Url(user.Text("avatar_icon"));
        return user;
    }

    /// <summary>
    /// Image ids count from 1: id 1 takes the first picture. Id 0, or one past the end, finds none
    /// and passes null on.
    /// </summary>
    private string Url(IReadOnlyList<ServedPicture> list, int id) =>
        pictures.Url(list.ElementAtOrDefault(id - 1)?.Name);
}
