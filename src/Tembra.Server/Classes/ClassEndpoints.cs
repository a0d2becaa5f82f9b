/*
 * Creates and edits classes through one method, Save, where a null id means a new class. For an
 * edit, the roster confirms that the caller owns the class before Save starts. Save then checks
 * role and school, writes the class, brings its children's school into line and reads the class
 * back as the reply.
 */
using Tembra.Server.Accounts;
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Classes;

/// <summary>A teacher creates and edits their classes.</summary>
internal sealed class ClassEndpoints(Database db, Roster roster, PictureStore pictures) : IEndpoints
{
    private const int LargestClass = 1000;

    public void Map(Api api)
    {
        api.Post("classroom/add", call => Save(call, id: null));
        api.Put("classroom/edit", call => Save(call, roster.OwnClass(call.Caller, call.Body.Int("classroom_id"))));
    }

    private Row Save(Call call, int? id)
    {
        var (caller, body) = (call.Caller, call.Body);
        if (caller.Role != Role.Teacher)
            throw new Refusal(403, "Only a teacher can create a class.");

        var school = body.Int("class_school_id");
        // The school comes from the request, so it has to be among those the roster lists for this
        // teacher.
        if (!roster.Schools(caller.Id).Exists(own => own.Int("school_id") == school))
            throw Refusal.NotYours("school");

        // Where the answer got lost, the teacher does not know that the class is there already.
        var name = body.Name("name", "class name");
        if (
            id is null
            && db.Exists(
                $"SELECT 1 FROM classrooms WHERE teacher_id = {caller.Id} AND school_id = {school} AND name = {name} COLLATE NOCASE"
            )
        )
            throw new Refusal(409, $"You already have a class named {name}.");

        // With a null id SQLite assigns a new one; with an existing id the insert conflicts and
        // becomes an update. The update leaves teacher_id out, so a class keeps its teacher.
        // RETURNING gives the id either way.
        var saved = db.Number(
            $"""
            INSERT INTO classrooms (id, teacher_id, school_id, name, image_id, curriculum_id, size)
            VALUES ({id}, {caller.Id}, {school}, {name},
                    {body.Int("classroom_image_id", 0, pictures.Classes.Count)},
                    {body.Int("curriculum_id", 1, Choices.Curricula.Length)}, {body.Int("children", 0, LargestClass)})
            ON CONFLICT DO UPDATE SET school_id = excluded.school_id, name = excluded.name, image_id = excluded.image_id,
                                      curriculum_id = excluded.curriculum_id, size = excluded.size
            RETURNING id
            """
        );
        // Children carry a copy of their class's school, which must follow when the class changes
        // schools. A new class has no children yet, so nothing changes.
        db.Execute($"UPDATE users SET school_id = {school} WHERE classroom_id = {saved}");
        return roster.Class(saved, caller.Id);
    }
}
