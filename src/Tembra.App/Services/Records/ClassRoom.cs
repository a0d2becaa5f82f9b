namespace Tembra.App.Services.Records;

/// <summary>A class and its children.</summary>
public sealed class ClassRoom
{
    /// <summary>Below 1 until the class has been saved.</summary>
    public int classroom_id;
    public string name = "";
    public string? user_defined_id;
    public int class_school_id;
    public int class_organization_id;
    public string classroom_image_path = "";
    public int classroom_image_id;
    public string? classroom_type_id;
    public bool is_active;

    /// <summary>The size that the class form states; it is not kept in step with <see cref="childs"/>.</summary>
    public int children;
    public int curriculum_id;
    public List<Child> childs = [];

    public void addChild(Child child) => childs.Add(child);

    /// <summary>Finds a child and marks them as belonging to this class.</summary>
    public Child? getChild(int child_id)
    {
        var child = childs.Find(child => child.id == child_id);
        child?.classroom_id = classroom_id;
        return child;
    }
}

public sealed class School
{
    public int school_id;
    public string school_name = "";
    public int school_image_id;
    public string school_mage_path = "";

    public School Copy() => (School)MemberwiseClone();
}
