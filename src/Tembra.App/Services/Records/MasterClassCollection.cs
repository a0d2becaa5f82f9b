namespace Tembra.App.Services.Records;

/// <summary>The pictures and curricula that a class can have, as the backend sends them.</summary>
public class MasterClassdata
{
    public List<ClassroomImage> classroomImages = [];
    public List<Curriculum> classroomCurriculum = [];
    public List<SchoolImage> schoolImages = [];

    public MasterClassCollection ToCollection() =>
        new()
        {
            classroomImages = classroomImages,
            classroomCurriculum = classroomCurriculum,
            schoolImages = schoolImages,
        };
}

/// <summary>The classroom catalogue as the application keeps it.</summary>
public sealed class MasterClassCollection : MasterClassdata
{
    /// <summary>The id of the curriculum of exactly that name, or -1.</summary>
    public int getCurriculumIdFromName(string curriculum) =>
        classroomCurriculum.Find(one => one.name == curriculum)?.id ?? -1;
}

public sealed class ClassroomImage
{
    public int id;
    public string url = "";
}

public sealed class SchoolImage
{
    public int id;
    public string url = "";
}

public sealed class Curriculum : FormChoice;
