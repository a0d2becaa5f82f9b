/*
 * Fills a new database with a small school whose ids are fixed, so that other code can refer to
 * its people by constants. Create inserts the school, adults, classes and children in that order,
 * then links parent to child and stores a sign-on code for the teacher. CorrectAges can run at
 * later starts and touches only birth dates that have become implausible. Everything about a child
 * follows from its place in the Children list.
 */
using Tembra.Server.Accounts;
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;

namespace Tembra.Server;

/// <summary>
/// The school that a new backend starts with unless it is told of a real one: a teacher with two classes, a parent and
/// an administrator.
/// </summary>
public sealed class DemoSchool
{
    public const string TeacherEmail = "teacher@tembra.example";
    public const string ParentEmail = "parent@tembra.example";
    public const string AdminEmail = "admin@tembra.example";

    public const int TeacherId = 1;
    public const int ParentId = 2;
    public const int AdminId = 3;
    public const int SchoolId = 1;
    public const int FirstClassId = 1;
    public const int SecondClassId = 2;

    /// <summary>Mia, the parent's daughter, in the first class.</summary>
    public const int EnglishChildId = 11;

    /// <summary>Mateo, in the first class.</summary>
    public const int SpanishChildId = 12;

    private const int OrganizationId = 1;
    /// <summary>
    /// Twelve children in groups of six fill exactly the two classes that Create adds. A smaller
    /// size, or more children, would give class ids that have no class.
    /// </summary>
    private const int ClassSize = 6;
    private const int Age = 4;
    /// <summary>
    /// Used only by CorrectAges, as the limit beyond which a birth date is replaced.
    /// </summary>
    private const int OldestAge = 10;
    private const int PreKindergarten = 3;

    /// <summary>
    /// Order matters: the place decides id, class, portrait and birth date. Mia must stay first and
    /// Mateo second to match EnglishChildId and SpanishChildId, and new names belong at the end.
    /// </summary>
    private static readonly (string First, string Last)[] Children =
    [
        ("Mia", "Bennett"),
        ("Mateo", "García"),
        ("Amara", "Okafor"),
        ("Liam", "Walsh"),
        ("Priya", "Nair"),
        ("Kai", "Tanaka"),
        ("Zoe", "Carter"),
        ("Noah", "Fischer"),
        ("Layla", "Haddad"),
        ("Eli", "Brooks"),
        ("Mei", "Chen"),
        ("Omar", "Diallo"),
    ];

    private readonly Database db;
    private readonly Credentials credentials;
    private readonly Outbox outbox;
    private readonly BackendOptions options;

    internal DemoSchool(Database db, Credentials credentials, Outbox outbox, BackendOptions options) =>
        (this.db, this.credentials, this.outbox, this.options) = (db, credentials, outbox, options);

    /// <summary>
    /// Taken in UTC, so birth dates do not depend on the server's time zone.
    /// </summary>
    private DateOnly Today => DateOnly.FromDateTime(options.Time.GetUtcNow().Date);

    /// <summary>
    /// Meant for a database without these rows, since the ids are given and not generated. Rows
    /// that others refer to are inserted before them.
    /// </summary>
    internal void Create()
    {
        db.Execute(
            $"INSERT INTO schools (id, organization_id, name, image_id) VALUES ({SchoolId}, {OrganizationId}, 'Maple Grove Preschool', 1)"
        );
        AddAdults();
        AddClass(FirstClassId, "Ladybugs");
        AddClass(SecondClassId, "Sea Turtles");
        for (var place = 0; place < Children.Length; place++)
            AddChild(place);
        db.Execute($"INSERT INTO guardians (parent_id, child_id) VALUES ({ParentId}, {EnglishChildId})");
        AddSignOnCode();
    }

    /// <summary>Where the clock was wrong at an earlier start, the children are unborn or grown up by now.</summary>
    internal void CorrectAges()
    {
        var today = Today;
        // The last name is compared as well as the id, so a record that now carries another name
        // keeps its date. Both bounds are inclusive: a child is reset the day after turning ten,
        // or when born after today. A missing birth date stays missing, because NOT BETWEEN is not
        // true for NULL.
        for (var place = 0; place < Children.Length; place++)
            db.Execute(
                $"""
                UPDATE users SET birth_date = {BirthDate(place)}
                WHERE id = {EnglishChildId + place} AND last_name = {Children[place].Last}
                    AND birth_date NOT BETWEEN {today.AddYears(-OldestAge)} AND {today}
                """
            );
    }

    private void AddAdults()
    {
        // Hashed once, as the three adults share the demo password. Children get no credentials
        // row.
        var hash = credentials.Hash(options.DemoPassword);
        Add(TeacherId, Role.Teacher, "Rosa", "Alvarez", TeacherEmail);
        Add(ParentId, Role.Parent, "Sam", "Bennett", ParentEmail);
        Add(AdminId, Role.Admin, "Jordan", "Lee", AdminEmail);

        void Add(int id, string role, string first, string last, string email)
        {
            db.Execute(
                $"""
                INSERT INTO users (id, role, first_name, last_name, email, organization_id, school_id)
                VALUES ({id}, {role}, {first}, {last}, {email}, {OrganizationId}, {SchoolId})
                """
            );
            db.Execute($"INSERT INTO credentials (user_id, password_hash) VALUES ({id}, {hash})");
        }
    }

    /// <summary>
    /// The class id doubles as its image id, so the two classes show different pictures.
    /// </summary>
    private void AddClass(int id, string name) =>
        db.Execute(
            $"INSERT INTO classrooms (id, teacher_id, school_id, name, image_id, curriculum_id, size) VALUES ({id}, {TeacherId}, {SchoolId}, {name}, {id}, 1, {ClassSize})"
        );

    private void AddChild(int place)
    {
        // Place 7 gives id 18 and, as 7 / 6 is 1 in whole numbers, class 2.
        var id = EnglishChildId + place;
        var classId = FirstClassId + place / ClassSize;
        var (first, last) = Children[place];
        // With fewer portraits than children, the later ones get an empty path, which Portraits
        // treats as having no picture.
        var portrait = options.Pictures.Portraits.ElementAtOrDefault(place)?.Name ?? "";
        db.Execute(
            $"""
            INSERT INTO users (id, role, first_name, last_name, organization_id, school_id, classroom_id,
                               birth_date, grade, user_language, picture_path, has_closed_captions)
            VALUES ({id}, {Role.Child}, {first}, {last}, {OrganizationId}, {SchoolId}, {classId},
                    {BirthDate(place)}, {PreKindergarten},
                    {(id == SpanishChildId ? Language.Spanish : Language.English)}, {portrait}, 1)
            """
        );
    }

    /// <summary>
    /// Spreads the birthdays 23 days apart: the first child is 4 years and 23 days old, the twelfth
    /// 4 years and 276 days, so all are still four on the day they are made.
    /// </summary>
    private DateOnly BirthDate(int place) => Today.AddYears(-Age).AddDays(-23 * (place + 1));

    private void AddSignOnCode()
    {
        // A code from the options is stored without a message. A generated one is known to nobody
        // yet, so it is sent to the teacher as a link.
        var code = options.DemoSignOnCode ?? Credentials.NewSecret();
        // The same code is stored for both services, so either can sign the teacher in with it.
        credentials.AddSignOnCode(SignOnService.Clever, code, TeacherId);
        credentials.AddSignOnCode(SignOnService.ClassLink, code, TeacherId);
        if (options.DemoSignOnCode is null)
            outbox.Send(TeacherEmail, "Your single sign-on link", $"tembra://{SignOnService.Clever}?code={code}");
    }
}
