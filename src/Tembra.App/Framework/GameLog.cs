using System.Globalization;

namespace Tembra.App.Framework;

/// <summary>The local time as games write it into their records and console lines.</summary>
public static class GameLog
{
    public static string Now => Clock.Now.ToString(CultureInfo.InvariantCulture);

    public static void Write(string text) => Log.Info($"{Now}|| || {text}");
}
