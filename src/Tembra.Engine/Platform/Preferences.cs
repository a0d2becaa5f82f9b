/*
 * Keeps typed values as text in one Store, a service of the current game loop. Numbers are written
 * and parsed with the invariant culture, so a saved file reads the same under any regional
 * settings.
 */
using System.Globalization;

namespace Tembra.Engine.Platform;

/// <summary>
/// Small values that outlive the run. They reach the disk on <see cref="Save"/> and when the run ends.
/// </summary>
public static class Preferences
{
    private static Store Values => GameLoop.Current.Service<Store>();

    public static bool HasKey(string key) => Values.Get(key) is not null;

    public static string GetString(string key, string fallback = "") => Values.Get(key) ?? fallback;

    public static int GetInt(string key, int fallback = 0) => GetNumber(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => GetNumber(key, fallback);

    /// <summary>
    /// Null is stored as empty text, so HasKey is true afterwards; only DeleteKey makes a key
    /// absent.
    /// </summary>
    public static void SetString(string key, string? value) => Values.Set(key, value ?? "");

    public static void SetInt(string key, int value) => Values.Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) =>
        Values.Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void DeleteKey(string key) => Values.Remove(key);

    public static void Save() => Values.Save();

    /// <summary>
    /// A missing key and text that does not parse both give the fallback. A stored "2.5" read by
    /// GetInt yields the fallback, not 2.
    /// </summary>
    private static T GetNumber<T>(string key, T fallback)
        where T : IParsable<T> =>
        T.TryParse(Values.Get(key), CultureInfo.InvariantCulture, out var value) ? value : fallback;

    private sealed class Store() : KeyValueFile("preferences.json");
}
