namespace Tembra.App.Services.Records;

/// <summary>The curriculum: one tree of core, guided and alternate games, and one of check-up games.</summary>
public sealed class MasterGameCollection
{
    public List<Domain> domains = [];
    public List<Domain> entryexitdomains = [];
    public List<WelcomeGameModel> welcome_game = [];
    public List<Strand> tembra_strands = [];
    public List<Strand> entry_exit_strands = [];
    public List<int> core_gameid_seq = [];
    public List<int> ee_gameid_seq = [];

    /// <summary>Finds a game, and notes on it the session type asked for and the domain that holds it.</summary>
    public Game? getGame(int game_id, int game_type)
    {
        if (Locate(game_id, game_type) is not { } place)
            return null;

        place.Game.game_session_type = game_type;
        place.Game.domain_id = place.Domain.id;
        return place.Game;
    }

    /// <summary>Where a game stands in the tree. The welcome game stands in neither.</summary>
    public GamePlace? Locate(int game_id, int game_type) =>
        Places(game_type).FirstOrDefault(place => place.Game.id == game_id);

    /// <summary>
    /// The scenes of the listed games, in every language. A game that is not in the curriculum has none.
    /// </summary>
    public List<GameScene> ScenesOf(ChildNextGames listed) =>
        [.. listed.games.SelectMany(next => Locate(next.game_id, next.game_type)?.Game.ScenesOf(next.game_type) ?? [])];

    public List<Game> getAllCoreGame() => Games(SessionType.Core);

    public List<Game> getAllGPGame() => Games(SessionType.Guided);

    public List<Game> getAllGamesEE() =>
        Games(SessionType.Entry).FindAll(game => !Constants.ee_skipGameList.Contains(game.id));

    private List<Game> Games(int game_type) => [.. Places(game_type).Select(place => place.Game)];

    private IEnumerable<GamePlace> Places(int game_type) =>
        from domain in game_type is SessionType.Entry or SessionType.Exit ? entryexitdomains : domains
        from subdomain in domain.subdomains
        from level in subdomain.skill_levels
        from game in game_type switch
        {
            SessionType.Core or SessionType.Entry or SessionType.Exit => level.games,
            SessionType.Guided => level.gp_games,
            SessionType.Alternate => level.alternate_games,
            _ => [],
        }
        select new GamePlace(domain, subdomain, level, game);
}

public sealed record GamePlace(Domain Domain, SubDomain SubDomain, SkillLevel SkillLevel, Game Game);
