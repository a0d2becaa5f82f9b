/*
 * Pins down the helpers in CommonUtils, and the EasternTime conversions, with tables of inputs and
 * expected results. The birthday test moves the host's clock and the serial test provides
 * DeviceFacts, and both must do so before they call the helper. xUnit builds the class anew for
 * each row, so a row gets its own TestHost, disposed when it ends.
 */
using System.Globalization;
using Tembra.Headless;

namespace Tembra.App.Tests.Core;

public sealed class CommonUtilsTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// An empty result means refused. Backslashes, colons and wildcards count as well as slashes,
    /// and so do names like TA.log, which the app's log uses; neither upper case nor a trailing dot
    /// gets such a name through.
    /// </summary>
    [Theory]
    [InlineData("http://server/pictures/a.png", "a.png")]
    [InlineData("plain.jpg", "plain.jpg")]
    [InlineData(@"http://server/..\..\evil.png", "")]
    [InlineData("http://server/..", "")]
    [InlineData("http://server/*.png", "")]
    [InlineData("http://server/C:evil.png", "")]
    [InlineData("http://server/TransactionSession.BIN", "")]
    [InlineData("http://server/user_1.bin.", "")]
    [InlineData("http://server/TA.log", "")]
    [InlineData("http://server/tembra_db-journal", "")]
    [InlineData("http://server/", "")]
    public void An_address_gives_a_file_name_only_when_that_is_harmless(string address, string name) =>
        Assert.Equal(name, CommonUtils.getOnlyFileName(address));

    /// <summary>
    /// A part weighs a thousand times the one after it, and text from the comma on is dropped:
    /// 1.2.3 is 1,000,000 + 2,000 + 3. Missing parts are not filled in, so 2.10 is 2010. Four parts
    /// would make 3,000,000,000, more than an int holds, and give 0.
    /// </summary>
    [Theory]
    [InlineData("1.2.3,45", 1_002_003)]
    [InlineData("2.10", 2010)]
    [InlineData("1.2.x", 0)]
    [InlineData("1..3", 0)]
    [InlineData("3.0.0.0", 0)]
    public void Versions_become_numbers(string version, int number) =>
        Assert.Equal(number, CommonUtils.getCombinedVersionNumber(version));

    [Theory]
    [InlineData(1, 0)]
    [InlineData(4, 2)]
    [InlineData(5, 3)]
    [InlineData(6, 7)]
    public void Age_picks_the_grade(int age, int index) =>
        Assert.Equal(index, CommonUtils.GetGradeValueIndexFromApi(Clock.Now.AddYears(-age).AddDays(-2)));

    /// <summary>
    /// Someone born on 29 February turns a year older on 28 February in a common year (2026), but
    /// only on the 29th in a leap year (2028).
    /// </summary>
    [Theory]
    [InlineData("2022-03-05", "2026-03-04", 3)]
    [InlineData("2022-03-05", "2026-03-05", 4)]
    [InlineData("2024-02-29", "2026-02-27", 1)]
    [InlineData("2024-02-29", "2026-02-28", 2)]
    [InlineData("2024-02-29", "2028-02-28", 3)]
    [InlineData("2024-02-29", "2028-02-29", 4)]
    public void A_child_is_a_year_older_on_the_birthday(string born, string today, int age)
    {
        var midnight = DateTime.Parse(today, CultureInfo.InvariantCulture);
        // The clock takes an instant in UTC, so local midnight is converted first. BaseUtcOffset
        // leaves out daylight saving, so a summer row would be an hour off in a zone that observes
        // it.
        host.WallClock.Now = new DateTimeOffset(midnight, host.WallClock.Zone.BaseUtcOffset).ToUniversalTime();

        Assert.Equal(age, CommonUtils.GetAgeFromToday(DateTime.Parse(born, CultureInfo.InvariantCulture)));
    }

    /// <summary>
    /// The array gives the positions of year, month and day in the split text: for 02/29/2020 these
    /// are parts 2, 0 and 1. "1/2" has no part 2 and must be refused, not throw.
    /// </summary>
    [Theory]
    [InlineData("02/29/2020", true)]
    [InlineData("02/29/2021", false)]
    [InlineData("01/01/2999", false)]
    [InlineData("1/2", false)]
    [InlineData("a/b/c", false)]
    public void A_birth_date_is_a_real_day_in_the_past(string text, bool isValid) =>
        Assert.Equal(isValid, CommonUtils.ValidateBirthDate(text, '/', [2, 0, 1]));

    [Fact]
    public void Class_names_sort_by_their_leading_number()
    {
        List<string> names = ["Room 2", "10B", "room 10", "10A", "2B Morning"];

        names.Sort(CommonUtils.Compare);

        // Names without a leading number come last and compare as plain text regardless of case,
        // so "room 10" precedes "Room 2".
        Assert.Equal(["2B Morning", "10A", "10B", "room 10", "Room 2"], names);
    }

    /// <summary>
    /// From works out daylight saving from the date and ignores the known offset. Estimate applies
    /// a known offset (12 - 6 = 6); given 0 it guesses, and on 9 March 2026, a day after the clocks
    /// changed, it still uses the winter offset.
    /// </summary>
    [Theory]
    [InlineData("2026-01-15 12:00:00", 0, 7, 7)]
    [InlineData("2026-07-15 12:00:00", 0, 8, 8)]
    [InlineData("2026-03-09 12:00:00", 0, 8, 7)]
    [InlineData("2026-03-10 12:00:00", -6, 8, 6)]
    public void The_backends_clock_is_eastern_time(string utc, int knownOffset, int hour, int estimatedHour)
    {
        var moment = DateTime.Parse(utc, CultureInfo.InvariantCulture);

        Assert.Equal(hour, EasternTime.From(moment, knownOffset).Hour);
        Assert.Equal(estimatedHour, EasternTime.Estimate(moment, knownOffset).Hour);
    }

    [Theory]
    [InlineData(28, " Kelbo 740-17 ", "740-17")]
    [InlineData(28, "UNKNOWN", null)]
    [InlineData(29, "740-17", null)]
    public void The_serial_is_the_makers_where_the_system_tells_it(int level, string reported, string? serial)
    {
        Host.Current.Provide(
            new DeviceFacts
            {
                AndroidSdkLevel = level,
                HardwareSerial = reported,
                Model = "Tab",
            }
        );

        // A null in the row stands for the fallback, made of the model and the unique id.
        Assert.Equal(serial ?? $"Tab:{DeviceFacts.UniqueId}", CommonUtils.GetDeviceSerialNumber());
    }
}
