namespace Tembra.App.Framework.Gear;

/// <summary>Where the gear's gate leads from each screen.</summary>
internal static class GateExit
{
    public static bool IsChildScreen => true;

    public static bool TakesArrowKeys => false;

    public static void Leave() { }
}
