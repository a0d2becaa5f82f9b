using Tembra.Hosting;
using Tembra.Server;
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;

namespace Tembra.Tools.Benchmarks;

/// <summary>
/// Makes the demonstration school what a school has become after years: many classes, and the results of every day.
/// </summary>
internal static class UsedSchool
{
    public const int Results = 400_000;
    private const int Teachers = 12;
    private const int Classes = 30;
    private const int ChildrenInClass = 25;
    private const int ResultsOfChild = Results / (Classes * ChildrenInClass) + 1;

    /// <summary>Above those of the demonstration.</summary>
    private const int FirstId = 1000;

    /// <summary>One game in so many is failed.</summary>
    private const int Failures = 8;

    /// <summary>The last teacher has been given classes, but has played with nobody yet.</summary>
    public static string NewTeacher => AddressOf(Teachers);

    /// <summary>One whose children have played for years.</summary>
    public static string UsualTeacher => AddressOf(1);

    /// <summary>One of the usual teacher's.</summary>
    public static int FirstChild => FirstId + Teachers + 1;

    /// <param name="records">What the backend has stored of some games.</param>
    public static void Fill(Database db, IReadOnlyList<object> records)
    {
        for (var teacher = 1; teacher <= Teachers; teacher++)
        {
            db.Execute(
                $"""
                INSERT INTO users (id, role, first_name, last_name, email, organization_id, school_id)
                VALUES ({FirstId + teacher}, 'Teacher', 'Ana', 'Ruiz', {AddressOf(teacher)}, 1, {DemoSchool.SchoolId})
                """
            );
            db.Execute(
                $"""
                INSERT INTO credentials (user_id, password_hash)
                SELECT {FirstId + teacher}, password_hash FROM credentials WHERE user_id = {DemoSchool.TeacherId}
                """
            );
        }
        for (var room = 0; room < Classes; room++)
            AddClass(db, FirstId + room, teacher: FirstId + 1 + room % Teachers);

        var games = GameCatalogue
            .Games.Where(game => game.Kind is GameKind.Core or GameKind.Guided)
            .OrderBy(game => game.Months)
            .ToList();
        for (var round = 0; round < ResultsOfChild; round++)
            AddResults(db, round, games[round % games.Count], records[round % records.Count]);
    }

    private static string AddressOf(int teacher) => $"teacher{teacher}@tembra.example";

    private static void AddClass(Database db, int id, int teacher)
    {
        db.Execute(
            $"INSERT INTO classrooms VALUES ({id}, {teacher}, {DemoSchool.SchoolId}, {$"Class {id}"}, 1, 1, {ChildrenInClass})"
        );
        db.Execute(
            $"""
            WITH RECURSIVE places (place) AS (SELECT 1 UNION ALL SELECT place + 1 FROM places WHERE place < {ChildrenInClass})
            INSERT INTO users (role, first_name, last_name, organization_id, school_id, classroom_id, birth_date)
            SELECT 'Child', 'Mia', 'Child ' || place, 1, {DemoSchool.SchoolId}, {id}, '2021-03-04' FROM places
            """
        );
    }

    /// <summary>All children play a game in turn, as on one day, so that the results of each lie far apart.</summary>
    private static void AddResults(Database db, int round, CurriculumGame game, object record)
    {
        var passed = round % Failures != 0;
        var day = new DateOnly(2024, 1, 8).AddDays(round).ToString("yyyy-MM-dd");
        db.Execute(
            $"""
            INSERT INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date,
                                  duration, percent, passed, raw_data)
            SELECT users.id, CASE teacher_id WHEN {FirstId + Teachers} THEN {FirstId
                + 1} ELSE teacher_id END, {game.Id},
                   {(game.Kind == GameKind.Core ? 0 : 3)}, 1, {$"{day} 10:00:00"}, {$"{day} 10:02:00"}, 120,
                   {(passed ? 100 : 40)}, {passed}, {record}
            FROM users JOIN classrooms ON classrooms.id = classroom_id WHERE classroom_id >= {FirstId}
            """
        );
    }
}
