namespace Tembra.App.Teachers;

/// <summary>
/// Takes what the backend has accepted into the signed-in adult's record, and keeps that record on file.
/// </summary>
internal static class Roster
{
    /// <summary>A class that is already there keeps its place and its children.</summary>
    public static void Accept(this Teacher account, ClassRoom saved)
    {
        DataController.RaiseAppEvent(AppEventType.control_panel_event, $"Classroom {saved.classroom_id} added");
        if (account.getClassroom(saved.classroom_id) is { } room)
        {
            (room.name, room.children, room.curriculum_id) = (saved.name, saved.children, saved.curriculum_id);
            (room.classroom_image_id, room.classroom_image_path) = (
                saved.classroom_image_id,
                saved.classroom_image_path
            );
        }
        else
            account.addClassroom(saved);
        StoredSignIn.SetUser(account);
    }

    /// <summary>The caption setting is saved apart, so an edited child keeps it.</summary>
    public static void Accept(this Teacher account, Child saved)
    {
        if (account.getChild(saved.id) is { } before)
        {
            (saved.has_closed_captions, saved.font_size) = (before.has_closed_captions, before.font_size);
            account.getClassroomForChild(saved.id)!.childs.Remove(before);
        }
        account.getClassroom(saved.classroom_id)?.addChild(saved);
        StoredSignIn.SetUser(account);
    }

    /// <summary>The class that the adult looked at last, or else that of the child who was chosen last.</summary>
    public static ClassRoom? RecentClass(this Teacher account) =>
        account.getClassroom(dataController.classroom_id) is { } looked ? looked
        : int.TryParse(dataController.recentlyUsedChildId, out var id) ? account.getClassroomForChild(id)
        : null;

    /// <summary>
    /// The school that a screen was opened for, or 0. Of two with one name, the class or the working school decides.
    /// </summary>
    public static int SchoolIdOf(this Teacher account, string name, int classId = -1)
    {
        var likeliest = account.getClassroom(classId)?.class_school_id ?? dataController.currentSchoolSelected;
        return account.getSchool(likeliest)?.school_name == name
            ? likeliest
            : account.getSchool(name)?.school_id ?? account.getClassroom(classId)?.class_school_id ?? 0;
    }

    /// <summary>A name with single blanks between its words and none around them.</summary>
    public static string Collapsed(this string name) =>
        string.Join(' ', name.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Trim();
}
