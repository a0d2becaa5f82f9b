/*
 * Builds the nested objects that are serialized as the reply to master/game. Of asks for the same
 * shapes twice, once over the teaching games and once over the check-ups: Tree nests domains,
 * strands and levels down to Game, and Groups lists strand ids under their group. Both are lazy
 * queries, which run when the reply is serialized. Domain and strand ids come from Curriculum
 * throughout, so the tree, the groups and the games agree on them.
 */
namespace Tembra.Server.Catalogue;

/// <summary>
/// The curriculum as the application reads it. There a strand is a subdomain, and a strand is a group of these.
/// </summary>
internal static class CurriculumReply
{
    public static object Of(Curriculum curriculum)
    {
        var checkUps = curriculum[GameKind.CheckUp];
        // Without check-up games, the entry sequence falls back on the first four teaching steps.
        return new
        {
            domains = Tree(curriculum.Teaching),
            entryexitdomains = Tree(checkUps),
            welcome_game = curriculum[GameKind.Welcome].Select(Game),
            tembra_strands = Groups(curriculum.Teaching, "tembra_strand_subdomains"),
            entry_exit_strands = Groups(checkUps, "entry_exit_strand_subdomains"),
            core_gameid_seq = Ids(curriculum.Sequence),
            ee_gameid_seq = Ids(checkUps.Any() ? curriculum.Entry : curriculum.Sequence.Take(Curriculum.Doors)),
        };
    }

    /// <summary>
    /// FillDoors repeats a short list from its start: ids 7, 9 become 7, 9, 7, 9. An empty list
    /// stays empty, and one of four or more is left as it is.
    /// </summary>
    private static IEnumerable<int> Ids(IEnumerable<Step> steps) =>
        Curriculum.FillDoors(steps).Select(step => step.Game.Id);

    /// <summary>
    /// Groups come in the order of their first game. Teaching lists core games before guided ones,
    /// so a domain with only guided games follows those that have a core game.
    /// </summary>
    private static IEnumerable<object> Tree(IEnumerable<CurriculumGame> games) =>
        from domain in games.GroupBy(Curriculum.DomainId)
        select new
        {
            id = domain.Key,
            name = domain.First().Domain,
            subdomains = domain
                .GroupBy(Curriculum.StrandId)
                .Select(strand => new
                {
                    id = strand.Key,
                    name = strand.First().Strand,
                    skill_levels = Levels(strand),
                }),
        };

    /// <summary>
    /// The id is just the level number, so it is unique within a strand but not across strands.
    /// </summary>
    private static IEnumerable<object> Levels(IEnumerable<CurriculumGame> games) =>
        from level in games.GroupBy(game => game.Level)
        orderby level.Key
        select new
        {
            id = level.Key,
            name = $"Level {level.Key}",
            games = level.Where(game => game.Kind != GameKind.Guided).Select(Game),
            gp_games = level.Where(game => game.Kind == GameKind.Guided).Select(Game),
        };

    /// <summary>
    /// Each game contributes its strand's id, hence the Distinct. The dictionary is needed because
    /// the last key is chosen by the caller.
    /// </summary>
    private static IEnumerable<object> Groups(IEnumerable<CurriculumGame> games, string subdomainsKey) =>
        from game in games
        where game.StrandGroup != ""
        group Curriculum.StrandId(game) by game.StrandGroup into strands
        select new Dictionary<string, object>
        {
            ["id"] = Curriculum.IdOf(strands.Key),
            ["name"] = strands.Key,
            [subdomainsKey] = strands.Distinct().Select(subdomain_id => new { subdomain_id }),
        };

    /// <summary>
    /// A guided game names as its parent the id of the core game with the same number, which works
    /// because GameKind.Core adds 0: guided game 12 has id 10012 and parent 12. Two keys depend on
    /// the kind, so this cannot be an anonymous object.
    /// </summary>
    private static Dictionary<string, object> Game(CurriculumGame game) =>
        new()
        {
            ["id"] = game.Id,
            ["name"] = game.Name,
            ["description"] = game.Name,
            ["is_active"] = 1,
            ["gametype_id"] = 1,
            ["skill_level_id"] = game.Level,
            ["domain_id"] = Curriculum.DomainId(game),
            ["subdomain_id"] = Curriculum.StrandId(game),
            ["skill_id"] = game.Number,
            ["core_parent_id"] = game.Kind == GameKind.Guided ? game.Number : 0,
            [game.Kind == GameKind.CheckUp ? "entry_exit_skill" : "tembra_skill"] = new { description = game.Name },
            [ScenesKey(game.Kind)] = Scenes(game),
        };

    private static string ScenesKey(GameKind kind) =>
        kind switch
        {
            GameKind.Guided => "tembra_guidedpractice_game_langinfos",
            GameKind.CheckUp => "entry_exit_game_langinfos",
            GameKind.Welcome => "tembra_welcome_game_langinfos",
            _ => "tembra_game_langinfos",
        };

    /// <summary>
    /// A scene "Count" gives "Count" and "ESP_Count", or only the first if the game has no Spanish.
    /// </summary>
    private static IEnumerable<object> Scenes(CurriculumGame game) =>
        from language in new[] { Language.English, Language.Spanish }
        where game.IsIn(language)
        select new
        {
            game_language = language,
            game_screen_name = language == Language.Spanish ? "ESP_" + game.Scene : game.Scene,
            has_closed_captions = true,
        };
}
