using Tembra.Server.Accounts;
using Tembra.Server.Storage;

namespace Tembra.Server;

/// <summary>A real school on its first day: a teacher who is yet to choose a password and to add a class.</summary>
public sealed record NewSchool(string Name, string TeacherEmail)
{
    private const int Id = 1;

    internal void Create(Database db, Credentials credentials, Outbox outbox)
    {
        db.Execute($"INSERT INTO schools (id, organization_id, name, image_id) VALUES ({Id}, {Id}, {Name}, 1)");
        db.Execute(
            $"""
            INSERT INTO users (id, role, first_name, last_name, email, organization_id, school_id)
            VALUES ({Id}, {Role.Teacher}, 'New', 'Teacher', {TeacherEmail}, {Id}, {Id})
            """
        );
        db.Execute(
            $"INSERT INTO credentials (user_id, password_hash) VALUES ({Id}, {credentials.Hash(Credentials.NewSecret())})"
        );
        outbox.SendTemporaryPassword(TeacherEmail, credentials.IssueTemporaryPassword(Id));
    }
}
