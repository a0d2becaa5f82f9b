/*
 * Describes a game whose scenes lie in separate lists by session type, with a language on each
 * scene. A lookup picks the list in ScenesOf and then the language in getLanguageScenePresent.
 * GameSceneLangs converts between spoken languages and record numbers, and ToGame turns a welcome
 * entry into a Game that the same lookup can serve.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Services.Records;

/// <summary>One game of the curriculum, with its scene for each language.</summary>
public sealed class Game : Property
{
    public string game_icon = "";
    public string description = "";
    public int gametype_id;
    public int skill_level_id;
    public int domain_id;
    public int subdomain_id;
    public int skill_id;
    public TembraSkill? tembra_skill;
    public string extra_prerequisites = "";

    /// <summary>The <see cref="SessionType"/> under which the game was last looked up.</summary>
    public int game_session_type;
    public List<GameScene> tembra_game_langinfos = [];
    public int is_clone;
    public string game_label = "";
    public int core_parent_id;
    public List<GameScene> entry_exit_game_langinfos = [];
    public TembraSkill? entry_exit_skill;
    public List<GameScene> tembra_guidedpractice_game_langinfos = [];
    public List<GameScene> tembra_welcome_game_langinfos = [];

    /// <summary>
    /// Gives the first scene whose language matches exactly, or null. A scene marked ENGLISH_US is
    /// not found when ENGLISH is asked for.
    /// </summary>
    public GameScene? getLanguageScenePresent(GameSceneLang gameSceneLang, int gameType) =>
        ScenesOf(gameType).Find(scene => scene.game_language == gameSceneLang);

    /// <summary>
    /// Goes by the argument and not by game_session_type. Any type not listed falls to the entry
    /// and exit scenes, and the caller gets the game's own list, so changes to it change the game.
    /// </summary>
    internal List<GameScene> ScenesOf(int gameType) =>
        gameType switch
        {
            SessionType.Core or SessionType.Alternate => tembra_game_langinfos,
            SessionType.Guided => tembra_guidedpractice_game_langinfos,
            SessionType.Welcome => tembra_welcome_game_langinfos,
            _ => entry_exit_game_langinfos,
        };
}

/// <summary>The scene of a game in one language.</summary>
public sealed class GameScene
{
    public GameSceneLang game_language;
    public string game_screen_name = "";
    public bool has_closed_captions;
    public bool display_keyboard;
}

/// <summary>A language as records number it.</summary>
public enum GameSceneLang
{
    /// <summary>
    /// The members count from 0, so SPAINSH is 2; reordering them would change the meaning of
    /// stored numbers and of the comparison in Spoken.
    /// </summary>
    ENGLISH_US,
    ENGLISH,
    SPAINSH,
}

/// <summary>Between the language that is spoken and its number in the backend's records.</summary>
public static class GameSceneLangs
{
    extension(GameSceneLang lang)
    {
        // Numbers 0 and 1 give English, and 2 or more give Spanish.
        public Language Spoken => lang >= GameSceneLang.SPAINSH ? Language.Spanish : Language.English;
    }

    extension(Language language)
    {
        // Never yields ENGLISH_US, so 0 turned into a spoken language and back becomes 1.
        public GameSceneLang InRecords => language == Language.Spanish ? GameSceneLang.SPAINSH : GameSceneLang.ENGLISH;
    }
}

public sealed class TembraSkill
{
    public string description = "";
}

/// <summary>The game that a child plays first.</summary>
public sealed class WelcomeGameModel : Property
{
    public string game_icon = "";
    public string description = "";
    public int gametype_id;
    public string from_version = "";
    public int from_version_number;
    public int is_active;
    public List<GameScene> tembra_welcome_game_langinfos = [];

    /// <summary>
    /// The new game shares this entry's scene list rather than copying it. Its other scene lists
    /// stay empty, so only a lookup as SessionType.Welcome can find a scene.
    /// </summary>
    public Game ToGame() =>
        new()
        {
            id = id,
            name = name,
            game_icon = game_icon,
            description = description,
            gametype_id = gametype_id,
            game_session_type = SessionType.Welcome,
            tembra_welcome_game_langinfos = tembra_welcome_game_langinfos,
        };
}
