/*
 * Writes the child form, the photo and the caption settings to the child's row in users. Add and
 * Edit differ in how they settle the row and the class; both then hand over to Fill, which reads
 * the form, asks about namesakes, updates the row and reads the child back as the reply. The
 * roster decides whom and which class the caller may touch, so its checks come before the writes
 * they guard.
 */
using Tembra.Server.Accounts;
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Classes;

/// <summary>Adults add and edit children, with their photos and caption settings.</summary>
internal sealed class ChildEndpoints(Database db, Roster roster, PictureStore pictures, Portraits portraits)
    : IEndpoints
{
    /// <summary>The application asks the adult, and sends the child again with "continue_adding_child".</summary>
    private const int SimilarChild = 299;
    private const int SmallestCaptions = 3;
    /// <summary>
    /// Becomes part of the picture's name, after the user's id: "17_user_image_" and then a secret.
    /// </summary>
    private const string PhotoKind = "user_image";

    public void Map(Api api)
    {
        api.Post("child/add", Add);
        api.Put("child/edit", Edit);
        api.Post("child/addimage", SetPhoto);
        api.Post("child/addaccessibilitysetting", SetCaptions);
    }

    /// <summary>
    /// The class is checked first, so a refusal there leaves no row behind. The new row takes its
    /// organization and school from the caller and has blank names until Fill writes the form; Fill
    /// also replaces the school with that of the class.
    /// </summary>
    private Row Add(Call call)
    {
        var room = roster.OwnClass(call.Caller, call.Body.Int("classroom_id"));
        var id = db.Number(
            $"""
            INSERT INTO users (role, first_name, last_name, organization_id, school_id)
            SELECT {Role.Child}, '', '', organization_id, school_id FROM users WHERE id = {call.Caller.Id}
            RETURNING id
            """
        );
        return Fill(id, room, call);
    }

    private Row Edit(Call call)
    {
        if (call.Caller.Role == Role.Child)
            throw new Refusal(403, "Only a grown-up can change this.");

        var id = roster.OwnChild(call.Caller, call.Body.Int("id"));
        var room = call.Body.Int("classroom_id");
        // A class is checked only if the child moves to it. An adult who may edit the child but
        // does not own its present class can thus still save the form.
        var stays = room == db.Number($"SELECT classroom_id FROM users WHERE id = {id}");
        return Fill(id, stays ? room : roster.OwnClass(call.Caller, room), call);
    }

    /// <summary>Takes over what the child form holds. A photo is left alone: it changes only by upload.</summary>
    private Row Fill(int id, int room, Call call)
    {
        var body = call.Body;
        var (first, last) = (body.Name("first_name", "first name"), body.Name("last_name", "last name"));
        var born = body.Date("birth_date", "date of birth");
        // Names and birth date are compared exactly. If they are as stored, the question about
        // namesakes is skipped, so editing only the grade of a child who has a namesake does not
        // raise it again.
        var changed = !db.Exists(
            $"SELECT 1 FROM users WHERE id = {id} AND first_name = {first} AND last_name = {last} AND birth_date = {born}"
        );
        if (changed && !body.Flag("continue_adding_child") && HasNamesake(call.Caller, id, first, last, born))
            throw new Refusal(SimilarChild, "A child with this name and date of birth already exists. Continue?");

        // The school is looked up from the class, which keeps the two in step when a child moves.
        // The choices are numbered from 1, and the lower limit of 0 admits a value outside the
        // lists.
        db.Execute(
            $"""
            UPDATE users SET first_name = {first}, last_name = {last}, birth_date = {born}, classroom_id = {room},
                school_id = (SELECT school_id FROM classrooms WHERE id = {room}),
                user_language = {body.Int("user_language", Language.English, Language.Spanish)},
                grade = {body.Int("grade", 0, Choices.Grades.Length)},
                gender = {body.Int("gender", 0, Choices.Genders.Length)},
                ethnicity = {body.Int("ethnicity", 0, Choices.Ethnicities.Length)},
                main_ethnicity = {body.Int("main_ethnicity", 0, Choices.MainEthnicities.Length)},
                IFSP_id = {body.Int("IFSP_id", 0, Choices.SupportPlans.Length)}
            WHERE id = {id}
            """
        );
        portraits.Give(id);
        return roster.Child(id);
    }

    /// <summary>
    /// Looks only among the children within the caller's reach, and leaves out the child being
    /// saved, who would otherwise match itself. NOCASE in SQLite folds ASCII letters only: "ANA"
    /// matches "Ana", but "É" does not match "é".
    /// </summary>
    private bool HasNamesake(Caller caller, int id, string first, string last, DateOnly born) =>
        db.Exists(
            $"""
            SELECT 1 FROM reach JOIN users ON id = child_id
            WHERE user_id = {caller.Id} AND id <> {id} AND birth_date = {born}
              AND first_name = {first} COLLATE NOCASE AND last_name = {last} COLLATE NOCASE
            """
        );

    /// <summary>The profile screen sends an adult's own photo the same way.</summary>
    private object SetPhoto(Call call)
    {
        var id = call.Body.Int("id");
        // Users may set their own photo without being anybody's child in the roster; for another
        // id, the roster has to agree.
        if (id != call.Caller.Id)
            roster.OwnChild(call.Caller, id);

        // Each upload gets a new name, so the application, which caches pictures by name, fetches
        // the new one. The user's row has to be pointed at it, as the earlier picture is replaced.
        var name = pictures.Replace(id, PhotoKind, call.File("picture_path"));
        db.Execute($"UPDATE users SET picture_path = {name} WHERE id = {id}");
        return new { child_id = id, picture_path = pictures.Url(name) };
    }

    private object SetCaptions(Call call)
    {
        // The locals are spelt like the reply's fields because the anonymous object below takes
        // its property names from them.
        var child_user_id = roster.OwnChild(call.Caller, call.Body.Int("child_user_id"));
        var has_closed_captions = call.Body.Flag("has_closed_captions");
        var font_size = call.Body.Int("font_size", 0, SmallestCaptions);
        db.Execute(
            $"UPDATE users SET has_closed_captions = {has_closed_captions}, font_size = {font_size} WHERE id = {child_user_id}"
        );
        return new
        {
            child_user_id,
            has_closed_captions,
            font_size,
            updated_by = call.Caller.Id,
        };
    }
}
