using System.Runtime.CompilerServices;

namespace Tembra.App.Device.Views;

/// <summary>Counts how often the cache controls were used in this run, for the debug log.</summary>
internal static class CacheCounter
{
    public static void Step(
        string view,
        ref byte counter,
        [CallerMemberName] string action = "",
        [CallerArgumentExpression(nameof(counter))] string name = ""
    ) =>
        Settings.DebugLog(
            $"CACHECHECKER :: {view} || {action} || DataController.dataController.{name.Split('.')[^1]} :: {++counter}"
        );
}
