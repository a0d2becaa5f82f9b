using Tembra.App.Core.Session;

namespace Tembra.App.Services.Records;

/// <summary>The backend's named settings, and the messages that it wants shown.</summary>
public sealed class MasterSettingsData
{
    public List<MasterSettings> masterSettings = [];
    public List<MasterMessageSetting> masterMessageSettings = [];

    /// <summary>The value of a setting; empty when there is none of exactly that name.</summary>
    public string getValFor(string key) => masterSettings.Find(setting => setting.name == key)?.value ?? "";

    /// <summary>
    /// The messages that a screen may show now, of those that the store holds for this run. The first is recorded as
    /// shown.
    /// </summary>
    public static List<MasterMessageSetting>? getCustomMessageScreenFor(
        int screenIndex,
        CustomMessageTypesToSend customMessageTypes
    ) => MessageChooser.Choose(screenIndex, customMessageTypes);
}

public sealed class MasterSettings
{
    public string name = "";
    public string value = "";
}

/// <summary>Which messages a screen asks for.</summary>
public enum CustomMessageTypesToSend
{
    all,
    postLogin,
    preLogin,
}
