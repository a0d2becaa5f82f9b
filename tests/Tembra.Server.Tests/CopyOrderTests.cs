using System.Globalization;

namespace Tembra.Server.Tests;

/// <summary>Which copy of the database is the latest, on a computer whose clock is not to be trusted.</summary>
public sealed class CopyOrderTests : BackendTest
{
    /// <summary>Each run adds a class, is copied as it ends, and has its clock in another year.</summary>
    [Theory]
    [InlineData(2026, 2030, 2026)]
    [InlineData(2026, 2027, 2028, 2029, 2030, 2031, 2020)]
    [InlineData(2020, 2020, 2020)]
    public async Task The_copy_that_was_taken_last_is_restored_whatever_the_clock_said(params int[] years)
    {
        for (var run = 0; run < years.Length; run++)
        {
            SetClock(years[run]);
            await Restart();
            Backend.Database.Execute(
                $"INSERT INTO classrooms VALUES ({100 + run}, {DemoSchool.TeacherId}, 1, 'Bees', 1, 1, 6)"
            );
        }

        await Restart(() => File.WriteAllText(DatabaseFile, "noise"));

        Assert.Contains($"May 4, {years[^1]}", Assert.Single(Notices));
        Assert.Equal(years.Length, Backend.Database.Number($"SELECT COUNT(*) FROM classrooms WHERE id >= 100"));

        // What has just been mended is being copied. The next run begins when that is over.
        await Restart();
        Assert.InRange(Directory.GetFiles(Copies, "*.sqlite").Length, 1, 5);
    }

    [Fact]
    public async Task Copies_are_found_on_a_computer_with_another_calendar()
    {
        CultureInfo.CurrentCulture = new CultureInfo("ar-SA");

        await Restart(() => File.WriteAllText(DatabaseFile, "noise"));

        Assert.Contains("records were damaged", Assert.Single(Notices));
    }
}
