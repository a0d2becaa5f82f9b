using Tembra.Server.Accounts;
using Tembra.Server.Storage;

namespace Tembra.Server;

/// <summary>
/// A real school as the settings name it, with a teacher who is yet to choose a password and to add a class.
/// </summary>
public sealed record NewSchool(string Name, string TeacherEmail)
{
    /// <summary>In place of a hash. No password fits it.</summary>
    private const string NoPassword = "";

    /// <summary>Gives the teacher an account, once: whoever has one may have changed its address since.</summary>
    internal void Admit(Database db, Outbox outbox)
    {
        var isNewlyNamed = db.Execute($"INSERT OR IGNORE INTO named_teachers VALUES ({TeacherEmail})") > 0;
        if (isNewlyNamed && !db.Exists($"SELECT 1 FROM users WHERE email = {TeacherEmail}") && !WasAdmitted(db, outbox))
            CreateAccount(db);
    }

    /// <summary>
    /// Sends the first password to a teacher who has none. The account has to be on the disk by then: whenever the
    /// computer fails, the next start sends another.
    /// </summary>
    internal void Invite(Database db, Credentials credentials, Outbox outbox)
    {
        var teacher = db.Number(
            $"""
            SELECT id FROM users JOIN credentials ON user_id = id
            WHERE email = {TeacherEmail} AND password_hash = {NoPassword} AND reset_hash IS NULL
            """
        );
        if (teacher > 0)
            db.InTransaction(() =>
                outbox.SendTemporaryPassword(TeacherEmail, credentials.IssueTemporaryPassword(teacher))
            );
    }

    /// <summary>
    /// Records of the first version do not list who was named. There, the mail with the first password shows it.
    /// </summary>
    private bool WasAdmitted(Database db, Outbox outbox) =>
        !db.Exists($"SELECT 1 FROM named_teachers WHERE email <> {TeacherEmail}")
        && db.Exists(
            $"SELECT 1 FROM schools JOIN users ON school_id = schools.id JOIN eula_logs ON user_id = users.id WHERE name = {Name}"
        )
        && outbox.HasMailTo(TeacherEmail);

    private void CreateAccount(Database db)
    {
        var teacher = db.Number(
            $"""
            INSERT INTO users (role, first_name, last_name, email, organization_id, school_id)
            VALUES ({Role.Teacher}, 'New', 'Teacher', {TeacherEmail}, 1, {FindOrCreate(db)}) RETURNING id
            """
        );
        db.Execute($"INSERT INTO credentials (user_id, password_hash) VALUES ({teacher}, {NoPassword})");
    }

    private int FindOrCreate(Database db) =>
        db.Number($"SELECT id FROM schools WHERE name = {Name} COLLATE NOCASE ORDER BY id") is > 0 and var known
            ? known
            : db.Number($"INSERT INTO schools (organization_id, name, image_id) VALUES (1, {Name}, 1) RETURNING id");
}
