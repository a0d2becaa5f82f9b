/*
 * Flattens the curriculum tree once, in the constructor, into one entry per game and language,
 * grouped by experience and spoken language. Entries walks from domains down to scenes and uses
 * the private helpers for strand, label and session type; scenes that cannot be loaded are then
 * dropped. The public methods only filter these groups, and ExploreChoice calls them from domain
 * to game to fill its lists.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Explore;

/// <summary>The curriculum as flat lists of the game versions that can be loaded, and the filters over them.</summary>
public sealed class ExploreTembraDataHelper
{
    /// <summary>
    /// Games from a level's main list with this text in their name are left out of the catalogue.
    /// </summary>
    private const string Repeat = "Continued Practice";
    private const int Letters = 26;

    /// <summary>
    /// A lookup answers an unknown key with an empty sequence, so no query needs to check whether a
    /// combination exists.
    /// </summary>
    private readonly ILookup<(ExperienceType, Language), GameData> lists;

    /// <param name="exists">Whether a scene of that name can be loaded.</param>
    public ExploreTembraDataHelper(MasterGameCollection games, Func<string, bool> exists) =>
        lists = (
            from type in Enum.GetValues<ExperienceType>()
            from entry in Entries(games, type)
            where exists(entry.sceneName)
            select (type, entry)
        ).ToLookup(found => (found.type, found.entry.language), found => found.entry);

    /// <summary>The catalogue of this installation; an empty one when there is no curriculum.</summary>
    public static ExploreTembraDataHelper PrepareExploreTembraData()
    {
        var games = dataController.masterGameCollection;
        if (games is null)
            AppLogs.Debug("Unable to setup data helper");
        // The setting decides where names are looked up: among the fetchable scenes or in the
        // scene catalogue built into the loader.
        Func<string, bool> exists = Constants.use_addressable_editor
            ? FetchablesManager.Instance.sceneNames.Contains
            : name => SceneLoader.Catalog.Find(name) is not null;
        return new(games ?? new(), exists);
    }

    public IEnumerable<GameData> GetGamesListForExperianceAndLanguage(ExperienceType experience, Language language) =>
        lists[(experience, language)];

    /// <summary>
    /// Names appear once, in the order in which the curriculum first brings them.
    /// </summary>
    public List<string> GetDomainNamesforExperianceType(ExperienceType experience, Language language) =>
        [.. lists[(experience, language)].Select(game => game.domain).Distinct()];

    public List<string> GetSubdomainNamesForDomain(string domainName, ExperienceType experience, Language language) =>
        [
            .. lists[(experience, language)]
                .Where(game => game.domain == domainName)
                .Select(game => game.subDomain)
                .Distinct(),
        ];

    /// <summary>
    /// An empty result is how ExploreChoice learns that the domain has no strands; entries without
    /// a strand are therefore skipped.
    /// </summary>
    public List<string> GetStrandsForDomains(string domainName, ExperienceType experience, Language language) =>
        [
            .. lists[(experience, language)]
                .Where(game => game.domain == domainName && game.strand != "")
                .Select(game => game.strand)
                .Distinct(),
        ];

    public List<string> GetSubdomainsForStrand(string strand, ExperienceType experience, Language language) =>
        [
            .. lists[(experience, language)]
                .Where(game => game.strand != "" && game.strand == strand)
                .Select(game => game.subDomain)
                .Distinct(),
        ];

    /// <param name="strandName">Empty for any strand.</param>
    public List<GameData> GetCurrentGamesList(
        Language language,
        ExperienceType experience,
        string domainName,
        string strandName,
        string subDomainName
    ) =>
        [
            .. lists[(experience, language)]
                .Where(game =>
                    game.domain == domainName
                    && game.subDomain == subDomainName
                    && (strandName == "" || game.strand == strandName)
                ),
        ];

    /// <summary>
    /// A game with scenes in two languages gives two entries with the same label. Labels are made
    /// before unloadable scenes are dropped, so if game A cannot be loaded, the next one is still
    /// called B. Scenes whose language is not a defined value are passed over.
    /// </summary>
    private static IEnumerable<GameData> Entries(MasterGameCollection games, ExperienceType type) =>
        from domain in type == ExperienceType.skillCheck ? games.entryexitdomains : games.domains
        from subDomain in domain.subdomains
        let strand = StrandOf(games, type, subDomain.id)
        from level in subDomain.skill_levels
        let listed = Listed(level, type)
        from place in listed.Index()
        let game = place.Item
        let label = LabelOf(game, place.Index, listed)
        from scene in ScenesOf(game, type)
        where Enum.IsDefined(scene.game_language)
        select new GameData(
            game.id,
            SessionTypeOf(game, level, type),
            game.name,
            (type == ExperienceType.skillCheck ? game.entry_exit_skill : game.tembra_skill)?.description ?? "",
            label,
            domain.name,
            strand,
            subDomain.name,
            scene.game_language.Spoken,
            scene.game_screen_name
        );

    /// <summary>
    /// Guided practice takes games that are not clones and have at least one scene, each once. The
    /// other experiences take the main games followed by the alternates, so alternates get the
    /// later letters.
    /// </summary>
    private static List<Game> Listed(SkillLevel level, ExperienceType type) =>
        type == ExperienceType.GP
            ?
            [
                .. level
                    .gp_games.Where(game => game.is_clone == 0 && game.tembra_guidedpractice_game_langinfos.Count > 0)
                    .Distinct(),
            ]
            : [.. level.games.Where(game => !game.name.Contains(Repeat)), .. level.alternate_games];

    private static List<GameScene> ScenesOf(Game game, ExperienceType type) =>
        type switch
        {
            ExperienceType.Core => game.tembra_game_langinfos,
            ExperienceType.GP => game.tembra_guidedpractice_game_langinfos,
            _ => game.entry_exit_game_langinfos,
        };

    /// <summary>
    /// Listed has merged main and alternate games, so membership in the level's alternates is
    /// looked up again here.
    /// </summary>
    private static int SessionTypeOf(Game game, SkillLevel level, ExperienceType type) =>
        type switch
        {
            ExperienceType.Core => level.alternate_games.Contains(game) ? SessionType.Alternate : SessionType.Core,
            ExperienceType.GP => SessionType.Guided,
            _ => SessionType.Entry,
        };

    /// <summary>
    /// The level's number, with a letter where it holds several games of a kind. After Z come A2, B2 and so on.
    /// </summary>
    private static string LabelOf(Game game, int place, List<Game> listed)
    {
        // A label of the game's own overrides the computed one.
        if (game.game_label != "")
            return game.game_label;
        // The game counts itself, so more than one means that another of its type is listed.
        var needsLetter = listed.Count(other => other.gametype_id == game.gametype_id) > 1;
        // The letter follows the place among all listed games, not just those of the same type. In
        // level 5, types 1, 2, 2 give "5", "5B" and "5C". Place 26 divides into round 1 and letter
        // 0, which reads "5A2".
        var (round, letter) = Math.DivRem(place, Letters);
        return needsLetter
            ? $"{game.skill_level_id}{(char)('A' + letter)}{(round > 0 ? round + 1 : "")}"
            : $"{game.skill_level_id}";
    }

    /// <summary>
    /// If several strands name the sub-domain, the last one wins. With none the result is an empty
    /// string, which the filters treat as having no strand.
    /// </summary>
    private static string StrandOf(MasterGameCollection games, ExperienceType type, int subDomainId)
    {
        var isCheckUp = type == ExperienceType.skillCheck;
        var strands = isCheckUp ? games.entry_exit_strands : games.tembra_strands;
        return strands
                .FindLast(strand =>
                    (isCheckUp ? strand.entry_exit_strand_subdomains : strand.tembra_strand_subdomains).Exists(entry =>
                        entry.subdomain_id == subDomainId
                    )
                )
                ?.name
            ?? "";
    }
}
