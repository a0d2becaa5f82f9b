namespace Tembra.App.Services.Records;

/// <summary>Names a child and their language: 1 English, 2 Spanish.</summary>
public sealed class ChildNextGamesRequest
{
    public int child_user_id;
    public int game_language;
}

/// <summary>The games that wait behind a child's doors.</summary>
public sealed class ChildNextGames
{
    public List<NextGames> games = [];
    public int reward_counter;
}

public sealed class NextGames
{
    /// <summary>One of <see cref="SessionType"/>.</summary>
    public int game_type;
    public int game_id;
    public int game_lang;
}
