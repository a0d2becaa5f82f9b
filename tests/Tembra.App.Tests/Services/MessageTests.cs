/*
 * Checks which configured messages MasterSettingsData picks for a screen, user and day. Offer
 * places the messages in app.Store and Ids asks for those due. Asking has an effect: the first
 * message returned is recorded as seen, so the order and number of Ids calls decide the later
 * answers.
 */
using Tembra.Playtesting;

namespace Tembra.App.Tests.Services;

public sealed class MessageTests : IDisposable
{
    private readonly TestApp app = new TestApp(withScreens: false).Start();

    public MessageTests()
    {
        // User 5, organisation 8 and school 9 are the numbers the targeting test counts on: a
        // message for organisation 9 reaches this user through the school.
        var user = app.SignIn();
        (user.id, user.organization_id, user.school_id) = (5, 8, 9);
    }

    public void Dispose() => app.Dispose();

    /// <summary>
    /// With an interval of 10 days over days 0 to 40, the monthly kind stops after day 20, because
    /// day 30 is already too late.
    /// </summary>
    [Theory]
    [InlineData(MessageFrequency.OncePerUser, new[] { 0 })]
    [InlineData(MessageFrequency.AtIntervals, new[] { 0, 10, 20, 30, 40 })]
    [InlineData(MessageFrequency.AtIntervalsForAMonth, new[] { 0, 10, 20 })]
    public void A_message_keeps_to_its_frequency(int frequency, int[] days)
    {
        Offer(
            new MasterMessageSetting
            {
                id = 1,
                frequency_type_id = frequency,
                master_frequency_type = { value_days = 10 },
            }
        );

        List<int> shown = [];
        // AddRange runs the lazy Select at once, so each entry gets the current day, before the
        // loop header moves the clock.
        for (var day = 0; day <= 40; day++, app.WallClock.Advance(TimeSpan.FromDays(1)))
            shown.AddRange(Ids(screen: 1).Select(_ => day));

        Assert.Equal(days, shown);
    }

    [Fact]
    public void Only_the_first_message_counts_as_seen_and_a_damaged_record_as_none()
    {
        Offer(new() { id = 1, frequency_type_id = 2 }, new() { id = 2, frequency_type_id = 2 });
        // One key without a value and an index beyond both lists: the record has to be read as if
        // nothing had been seen.
        Preferences.SetString(PlayerPrefsConstants.ConfigurableScreensRecord, """{"key":["1,2"],"val":[],"index":7}""");

        // The answer here is null, not an empty list, and nothing is marked: the next call still
        // returns both messages.
        Assert.Null(MasterSettingsData.getCustomMessageScreenFor(2, CustomMessageTypesToSend.all));
        Assert.Equal([1, 2], Ids(screen: 1));
        Assert.Equal([2], Ids(screen: 1));
        Assert.Empty(Ids(screen: 1));
    }

    [Fact]
    public void A_message_reaches_only_its_screens_organisations_and_users()
    {
        Offer(
            new()
            {
                id = 1,
                frequency_type_id = 1,
                custom_message_detail_screens = [new() { master_screen_id = 4 }],
            },
            new()
            {
                id = 2,
                frequency_type_id = 1,
                custom_message_detail_organisations = [new() { organisation_id = 9 }],
            },
            new()
            {
                id = 3,
                frequency_type_id = 1,
                custom_message_detail_organisations = [new() { organisation_id = 7 }],
            },
            new()
            {
                id = 4,
                frequency_type_id = 1,
                custom_message_detail_users = [new() { user_id = 6 }],
            }
        );

        // Message 1 names master_screen_id 4 yet is due on screen 3, so the two numberings differ
        // by one. Message 2 came second here, does not count as seen, and is due again on screen
        // 5.
        Assert.Equal([1, 2], Ids(screen: 3));
        Assert.Equal([2], Ids(screen: 5));
    }

    private void Offer(params List<MasterMessageSetting> messages) =>
        (app.Store.masterMessagePreLoginListToShow, app.Store.masterMessagePostLoginListToShow) = ([], messages);

    private static List<int> Ids(int screen) =>
        MasterSettingsData
            .getCustomMessageScreenFor(screen, CustomMessageTypesToSend.all)!
            .ConvertAll(message => message.id);
}
