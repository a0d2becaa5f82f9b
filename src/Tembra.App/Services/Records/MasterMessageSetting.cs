namespace Tembra.App.Services.Records;

/// <summary>
/// A message from the backend. An empty list of screens, platforms, organisations or users means all of them.
/// </summary>
public sealed class MasterMessageSetting
{
    public int id;
    public string header_txt = "";
    public string sub_header_txt = "";
    public string body_txt = "";

    /// <summary>The link's text, followed by "|~|" and its address when it has one.</summary>
    public string hyperlink_txt = "";
    public string button_txt = "";
    public int button_type;
    public int is_active;
    public string from_version = "";
    public int from_version_number;
    public string to_version = "";
    public int to_version_number;

    /// <summary>One of <see cref="MessageFrequency"/>.</summary>
    public int frequency_type_id;
    public string start_date = "";
    public string end_date = "";
    public List<MasterMessageScreen> custom_message_detail_screens = [];
    public List<MasterMessagePlatform> custom_message_detail_platforms = [];
    public MasterFrequencyType master_frequency_type = new();
    public List<CustomMessageDetailOrganisation> custom_message_detail_organisations = [];
    public List<CustomMessageDetailUser> custom_message_detail_users = [];
}

/// <summary>How often a message is shown.</summary>
public static class MessageFrequency
{
    public const int Always = 1;
    public const int OncePerUser = 2;
    public const int AtIntervals = 3;
    public const int AtIntervalsForAMonth = 4;
}

public sealed class MasterFrequencyType
{
    public int value_days;
    public string description = "";
}

public sealed class MasterMessagePlatform
{
    public int master_platform_id;
    public MasterPlatform master_platform = new();
}

public sealed class MasterPlatform
{
    public string platform_name = "";
}

public sealed class MasterMessageScreen
{
    public int master_screen_id;
    public MasterScreen master_screen = new();
}

public sealed class MasterScreen
{
    public string screen_name = "";
}

public sealed class CustomMessageDetailOrganisation
{
    public int custom_message_detail_id;
    public int organisation_id;
}

public sealed class CustomMessageDetailUser
{
    public int custom_message_detail_id;
    public int user_id;
}
