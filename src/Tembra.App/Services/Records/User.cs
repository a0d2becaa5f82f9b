/*
 * Holds the fields and role names that the kinds of account share: LoginUser adds nothing to User,
 * Parent adds its own id, and Teacher builds on LoginUser with classes and schools. The role is
 * plain text, to be compared with the UserRole constants.
 */
namespace Tembra.App.Services.Records;

/// <summary>What teachers, parents and children have in common.</summary>
public class User
{
    /// <summary>
    /// TeacherService.LoadTeacherData accepts a cached teacher only when this is above 0.
    /// </summary>
    public int id;
    public string first_name = "";
    public string last_name = "";
    public string email = "";
    public string birth_date = "";
    public string picture_path = "";
    public int organization_id;
    public int is_active;
    public string user_defined_id = "";
    public int school_id;
    public string phone = "";
    public string phone_ext = "";

    /// <summary>The language of the games: 1 English, 2 Spanish.</summary>
    public int user_language;
    public int classSize;
    public string mobile = "";
    public int gender;
    public int ethnicity;
    public int main_ethnicity;
    public int IFSP_id;
    public int grade;
    public int cognitive_age;
    /// <summary>
    /// Saving a teacher copies this into DebugLevel, and is_log_enabled into Constants.logToFile.
    /// </summary>
    public int debug_log;
    public bool is_roster;
    public bool is_log_enabled;
    public bool to_show_eula_to_child = true;
    public bool is_class_restricted;
    public string recentlyPlayedChildId = "";
    public bool continue_adding_child;

    /// <summary>One of <see cref="UserRole"/>.</summary>
    public string role = "";

    public string getName() => $"{first_name} {last_name}";
}

/// <summary>Someone who signs in.</summary>
public class LoginUser : User;

public sealed class Parent : LoginUser
{
    public int parent_id;
}

/// <summary>The values of <see cref="User.role"/>.</summary>
public static class UserRole
{
    public const string Teacher = "Teacher";
    public const string Parent = "Parent";
    public const string Admin = "Admin";
    /// <summary>
    /// The text differs from the constant's name, so compare roles with the constant.
    /// </summary>
    public const string HomeUser = "B2C";
    public const string Child = "Child";
}
