namespace Tembra.App.Services.Records;

/// <summary>The signed-in adult, with their classes and schools and what the screens ask about them.</summary>
public sealed class Teacher : LoginUser
{
    public List<ClassRoom> classrooms = [];
    public List<School> schools = [];
    public bool is_custom_learning_track_enabled;

    private IEnumerable<Child> Children => classrooms.SelectMany(room => room.childs);

    public void addClassroom(ClassRoom classroom) => classrooms.Add(classroom);

    public ClassRoom? getClassroom(int classroom_id) => classrooms.Find(room => room.classroom_id == classroom_id);

    public ClassRoom? getClassroom(string classroomName) => classrooms.Find(room => room.name == classroomName);

    public ClassRoom? getClassroomForChild(int child_id) =>
        classrooms.Find(room => room.childs.Exists(child => child.id == child_id));

    public Child? getChild(int child_id) => getClassroomForChild(child_id)?.getChild(child_id);

    public List<ClassRoom> getClassroomForSchool(int class_school_id) =>
        classrooms.FindAll(room => room.class_school_id == class_school_id);

    public List<ClassRoom> getClassroomForSchool(string class_school_name) =>
        getSchool(class_school_name) is { } school ? getClassroomForSchool(school.school_id) : [];

    /// <summary>A copy of the school.</summary>
    public School? getSchool(int id) => schools.Find(school => school.school_id == id)?.Copy();

    /// <summary>A copy of the school.</summary>
    public School? getSchool(string name) => schools.Find(school => school.school_name == name)?.Copy();

    /// <summary>
    /// The schools that own a class; all of them for a teacher without classes; null without schools.
    /// </summary>
    public List<School>? getAllSchoolsWithClassNochild(bool showEmptySchools) =>
        schools.Count == 0 ? null
        : showEmptySchools || classrooms.Count == 0 ? [.. schools]
        : schools.FindAll(school => getClassroomForSchool(school.school_id).Count > 0);

    /// <summary>The schools that own a class; without the empty ones, a class in which a child has a photo.</summary>
    public List<School> getAllSchools(bool showEmptySchools) =>
        [
            .. schools
                .DistinctBy(school => school.school_id)
                .Where(school =>
                    getClassroomForSchool(school.school_id)
                        .Exists(room => showEmptySchools || room.childs.Exists(HasPhoto))
                ),
        ];

    public List<int> GetAllSchoolIDsWithAtLeastOneClass() =>
        getAllSchoolsWithClassNochild(false)?.ConvertAll(school => school.school_id) ?? [];

    public List<int> GetAllSchoolsWithAtleastOnePopulatedClass() =>
        GetAllSchoolIDsWithAtLeastOneClass().FindAll(school => getClassroomForSchool(school).Exists(HasChildren));

    /// <summary>The name of the chosen school; while none is chosen, of the first that owns a class.</summary>
    public string GetCurrentSchoolName()
    {
        const int none = -1;
        var id = dataController.currentSchoolSelected;
        return getSchool(id == none ? GetAllSchoolIDsWithAtLeastOneClass().FirstOrDefault(none) : id)?.school_name
            ?? "";
    }

    public List<ClassRoom> GetCurrentSelectedSchoolsClassroomsWithAtleastOneChild() =>
        getClassroomForSchool(dataController.currentSchoolSelected).FindAll(HasChildren);

    public List<ClassRoom> GetCurrentSelectedClassroomsWithAtLeastOneChildWithPhoto() =>
        GetCurrentSelectedSchoolsClassroomsWithAtleastOneChild().FindAll(room => room.childs.Exists(HasPhoto));

    public List<ClassRoom> GetAllClassroomsWithAtleastOneChild() => classrooms.FindAll(HasChildren);

    public bool IsAnyChildWithoutPhoto() => !Children.All(HasPhoto);

    public int GetChildCountWithoutPhoto() => Children.Count(child => !HasPhoto(child));

    public int GetChildCountForUser() => Children.Count();

    public ClassRoom? GetClassroomWithNoChildPresent() => classrooms.Find(room => !HasChildren(room));

    /// <summary>The id of the first class without a picture, or 0.</summary>
    public int GetClassroomHasNoImage() =>
        classrooms.Find(room => room.classroom_image_path == "" || room.classroom_image_id == 0)?.classroom_id ?? 0;

    /// <summary>True when no class holds a child.</summary>
    public bool CheckAllClassroomsForAnyChild() => !Children.Any();

    private static bool HasChildren(ClassRoom room) => room.childs.Count > 0;

    private static bool HasPhoto(Child child) => child.picture_path != "";
}
