namespace Tembra.App.Hub.Reward;

/// <summary>
/// Notes on the device that a child has earned a prize, until they have it. Their stars are spent with the third
/// result, and the program may be closed before they have chosen.
/// </summary>
internal static class DuePrize
{
    public static bool Awaits(int child) => Preferences.HasKey(KeyOf(child));

    public static void Earn(int child)
    {
        Preferences.SetInt(KeyOf(child), 1);
        Preferences.Save();
    }

    public static void Settle(int child)
    {
        Preferences.DeleteKey(KeyOf(child));
        Preferences.Save();
    }

    private static string KeyOf(int child) => $"{child}_PrizeDue";
}
