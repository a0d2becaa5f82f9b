using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>A list of schools, and a list of classes that follows it.</summary>
public sealed class ClassPicker
{
    public readonly ListBox<School> schoolDropDown = new(school => school.school_name)
    {
        Name = "School",
        Placeholder = "No school",
    };
    public readonly ListBox<ClassRoom> classDropDown = new(room => room.name)
    {
        Name = "Class",
        Placeholder = "No class",
    };

    private readonly Func<int, IEnumerable<ClassRoom>> classesOf;

    /// <param name="classesOf">The classes to offer for a school's id.</param>
    public ClassPicker(Func<int, IEnumerable<ClassRoom>> classesOf)
    {
        this.classesOf = classesOf;
        schoolDropDown.Changed = _ => OfferClasses(classId: -1);
        classDropDown.Changed = _ => OnClassShown();
    }

    /// <summary>Runs whenever another class may be showing, also after <see cref="Offer"/>.</summary>
    public Action? Changed { get; set; }

    /// <summary>Whether the class that shows here is the one with which other pages open.</summary>
    public bool LeadsOtherPages { get; init; } = true;

    public School? School => schoolDropDown.Chosen;
    public ClassRoom? Class => classDropDown.Chosen;

    /// <summary>A picker of the working school, among its classes that have children.</summary>
    public static ClassPicker OfWorkingSchool() =>
        new(schoolId =>
        {
            var session = dataController;
            session.currentSchoolSelected = schoolId;
            return session.user?.GetCurrentSelectedSchoolsClassroomsWithAtleastOneChild() ?? [];
        });

    /// <summary>A school or a class that is not on offer gives way to the first that is.</summary>
    /// <param name="classId">Below 1 for the class that the adult looked at last.</param>
    public void Offer(IEnumerable<School>? schools, int schoolId, int classId)
    {
        schoolDropDown.Offer(schools ?? [], school => school.school_id == schoolId);
        OfferClasses(classId > 0 ? classId : dataController.user?.RecentClass()?.classroom_id ?? 0);
    }

    /// <summary>Both lists side by side, under their labels.</summary>
    public Row Fields() => Layout.Pair(new FormField("School", schoolDropDown), new FormField("Class", classDropDown));

    private void OfferClasses(int classId)
    {
        classDropDown.Offer(School is null ? [] : classesOf(School.school_id), room => room.classroom_id == classId);
        OnClassShown();
    }

    private void OnClassShown()
    {
        if (LeadsOtherPages && Class is { } room)
            dataController.classroom_id = room.classroom_id;
        Changed?.Invoke();
    }
}
