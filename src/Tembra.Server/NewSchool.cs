using Tembra.Server.Accounts;
using Tembra.Server.Storage;

namespace Tembra.Server;

/// <summary>A real school on its first day: a teacher who is yet to choose a password and to add a class.</summary>
public sealed record NewSchool(string Name, string TeacherEmail)
{
    /// <summary>Whether its teacher has an account. Whoever has accepted the licence may have changed the address since.</summary>
    internal bool Exists(Database db) =>
        db.Exists(
            $"""
            SELECT 1 FROM users JOIN schools ON schools.id = school_id
            WHERE email = {TeacherEmail} OR (name = {Name} AND users.id IN (SELECT user_id FROM eula_logs))
            """
        );

    internal void Create(Database db, Credentials credentials, Outbox outbox)
    {
        var school = db.Number(
            $"INSERT INTO schools (organization_id, name, image_id) VALUES (1, {Name}, 1) RETURNING id"
        );
        var teacher = db.Number(
            $"""
            INSERT INTO users (role, first_name, last_name, email, organization_id, school_id)
            VALUES ({Role.Teacher}, 'New', 'Teacher', {TeacherEmail}, 1, {school}) RETURNING id
            """
        );
        db.Execute(
            $"INSERT INTO credentials (user_id, password_hash) VALUES ({teacher}, {credentials.Hash(Credentials.NewSecret())})"
        );
        outbox.SendTemporaryPassword(TeacherEmail, credentials.IssueTemporaryPassword(teacher));
    }
}
