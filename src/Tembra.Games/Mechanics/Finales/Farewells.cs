namespace Tembra.Games.Mechanics;

/// <summary>For endings that end in a tap, which a child may also leave to the game.</summary>
public static class Farewells
{
    /// <summary>Seconds for which a tap is awaited.</summary>
    public const double Patience = 6;
}
