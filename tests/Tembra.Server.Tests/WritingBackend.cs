using Tembra.Server.Storage;

namespace Tembra.Server.Tests;

/// <summary>A school that is changed and copied all the time, in a process of its own that can be killed.</summary>
internal static class WritingBackend
{
    /// <summary>Prints the number of each change once it is confirmed.</summary>
    private static async Task Main(string[] arguments)
    {
        var options = BackendTest.OptionsFor(arguments[0]) with { Time = new CopyingClock() };
        var backend = await LocalBackend.StartAsync(options);
        for (var change = 1; ; change++)
        {
            Change(backend.Database, change);
            Console.WriteLine(change);
        }
    }

    /// <summary>Adds, changes, replaces and removes rows of many tables, some of them along with others.</summary>
    public static void Change(Database db, int number) =>
        db.Execute(
            $"""
            INSERT INTO no_reward_events VALUES ({DemoSchool.EnglishChildId}, {$"Niño's\r\n{{0}} -- ; {number}"});
            UPDATE users SET first_name = {$"Ada {number}"}, classroom_id = NULL WHERE id = {DemoSchool.EnglishChildId};
            UPDATE credentials SET password_hash = {number};
            INSERT OR REPLACE INTO pictures VALUES ({$"{number}"}, {DemoSchool.TeacherId}, 'photo', {new byte[number]});
            DELETE FROM tracks;
            INSERT INTO tracks VALUES (1, {number}, 'tomorrow'), (2, 'today', 'tomorrow');
            INSERT INTO track_topics VALUES (1, 2, {number}), (2, 3, 4)
            """
        );

    private sealed class CopyingClock : TimeProvider
    {
        private static readonly TimeSpan Often = TimeSpan.FromMilliseconds(50);

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
            base.CreateTimer(callback, state, Often, Often);
    }
}
