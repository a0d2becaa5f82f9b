namespace Tembra.App.Services.Records;

/// <summary>The kinds of game, as next games, sessions and catalogue lookups number them.</summary>
public static class SessionType
{
    public const int Core = 0;
    public const int Entry = 1;
    public const int Exit = 2;
    public const int Guided = 3;
    public const int Welcome = 4;
    public const int Alternate = 5;
}
