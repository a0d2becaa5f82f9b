namespace Tembra.App.Framework;

/// <summary>The tags by which the framework finds the fixtures of a game scene.</summary>
public static class GameTags
{
    public const string MainTimeline = "MainTimeline";
    public const string CharacterAudioSource = "CharacterAudioSource";
    public const string StarSet = "Star";
    public const string HeaderPanel = "HeaderPanel_SBP";
}
