/*
 * Restarts one school under clocks that jump forwards and back, and expects twelve users born
 * three to six years before each, so for 2026 between "2020" and "2023".
 */
namespace Tembra.Server.Tests;

public sealed class DemoSchoolTests : BackendTest
{
    [Fact]
    public async Task Its_children_are_small_again_once_a_wrong_clock_has_been_put_right()
    {
        foreach (var year in new[] { 2099, 2026, 1970, 2026 })
        {
            SetClock(year);
            await Restart();
            Assert.Equal(
                12,
                Backend.Database.Number(
                    $"SELECT COUNT(*) FROM users WHERE birth_date BETWEEN {$"{year - 6}"} AND {$"{year - 3}"}"
                )
            );
        }
    }
}
