using Tembra.App.Hub.Explore;
using Tembra.Art.Speech;

namespace Tembra.App.Framework.Picker;

/// <summary>A game as the picker names it, by an entry of its list and a number, and the names of its files.</summary>
public sealed record PickedGame(Language Language, ExperienceType Kind, string Number)
{
    private const string SpanishPrefix = "ESP_";
    private const string CheckUpPrefix = "EE";
    private const int LeastDigits = 3;

    private static readonly (string Entry, Language Language, ExperienceType Kind)[] Types =
    [
        ("English", Language.English, ExperienceType.Core),
        ("Spanish", Language.Spanish, ExperienceType.Core),
        ("English_EE", Language.English, ExperienceType.skillCheck),
        ("Spanish_EE", Language.Spanish, ExperienceType.skillCheck),
        ("English_GP", Language.English, ExperienceType.GP),
        ("Spanish_GP", Language.Spanish, ExperienceType.GP),
    ];

    public static IReadOnlyList<string> gameTypes { get; } = [.. Types.Select(type => type.Entry)];

    public string GetSceneNameToLoad() => (Language == Language.Spanish ? SpanishPrefix : "") + EnglishSceneName;

    /// <summary>Both languages share a door.</summary>
    public string DoorIconName => EnglishSceneName.ToLowerInvariant();

    /// <summary>Check-ups have a screenshot here, though not on the explore screen.</summary>
    public string? GetScreenShotName() =>
        Kind == ExperienceType.skillCheck
            ? CheckUpPrefix + string.Concat(Number.Where(char.IsAsciiDigit))
            : ExploreLauncher.ScreenshotName(GetSceneNameToLoad(), Kind);

    private string EnglishSceneName =>
        Kind switch
        {
            ExperienceType.GP => "GP_Game_",
            ExperienceType.skillCheck => "EE_Game_",
            _ => "Game_",
        } + Number;

    /// <summary>Null for an entry that is none of <see cref="gameTypes"/>.</summary>
    public static PickedGame? From(string entry, string number) =>
        Array.FindIndex(Types, type => type.Entry == entry) is >= 0 and var index
            ? new(Types[index].Language, Types[index].Kind, number.Trim().PadLeft(LeastDigits, '0'))
            : null;
}
