namespace Tembra.Games.Kit;

/// <summary>What stands around every game: its buttons, captions, keyboard play and the star at its end.</summary>
internal static class Fixtures
{
    public static void AddTo(Stage stage) { }
}
