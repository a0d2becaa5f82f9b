namespace Tembra.Art.Sound;

/// <summary>A loop for the title and for each world. Play it on a source with <c>Loop</c> set.</summary>
public static class Music
{
    public const string Folder = "music";

    private const double StandInSeconds = 1;

    public static AudioClip Title => field ??= Load(nameof(Title));
    public static AudioClip TreeHouse => field ??= Load(nameof(TreeHouse));
    public static AudioClip Beach => field ??= Load(nameof(Beach));
    public static AudioClip Farm => field ??= Load(nameof(Farm));
    public static AudioClip City => field ??= Load(nameof(City));
    public static AudioClip MagicalForest => field ??= Load(nameof(MagicalForest));
    public static AudioClip LunarWorkshop => field ??= Load(nameof(LunarWorkshop));

    public static string AssetPath(string name) => $"{Folder}/{name}.opus";

    private static AudioClip Load(string name)
    {
        if (AudioClip.Load(AssetPath(name)) is { } clip)
            return clip;
        Log.Error($"The music {AssetPath(name)} is missing.");
        return AudioClip.Silence(name, StandInSeconds);
    }
}
