/*
 * Keeps the chosen experience, language, domain, strand, sub-domain and game consistent with the
 * catalogue. Every Choose method and RestoreFrom pass through Settle, which applies the change and
 * rebuilds the lists from the widest to the narrowest, since each list depends on the choices
 * before it. The launcher reads the results and writes only the game index directly.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Explore;

/// <summary>
/// Where an adult stands in the catalogue. Each change keeps as much of the narrower choices as still exists.
/// </summary>
public sealed class ExploreChoice(ExploreTembraDataHelper dataHelper)
{
    /// <summary>
    /// Stands in the list for display; the game filter receives an empty strand instead.
    /// </summary>
    public const string NoStrand = "None";

    public ExperienceType experienceType { get; private set; }

    public Language experienceLanguage { get; private set; }

    public string selectedDomain { get; private set; } = "";

    public string selectedStrand { get; private set; } = "";

    public string selectedSubDomain { get; private set; } = "";

    public int selectedGameIndex { get; set; }

    public List<string> Domains { get; private set; } = [];

    /// <summary>Just <see cref="NoStrand"/> for a domain that has none.</summary>
    public List<string> Strands { get; private set; } = [];

    public List<string> SubDomains { get; private set; } = [];

    /// <summary>In the natural order of their labels.</summary>
    public List<GameData> Games { get; private set; } = [];

    /// <summary>
    /// Null when there are no games or the index lies outside the list.
    /// </summary>
    public GameData? Game => Games.ElementAtOrDefault(selectedGameIndex);

    public bool Offers(ExperienceType type, Language language) =>
        dataHelper.GetGamesListForExperianceAndLanguage(type, language).Any();

    /// <summary>The only change that stays on the same level.</summary>
    public void Choose(Language language) => Settle(keepsLevel: true, () => experienceLanguage = language);

    public void Choose(ExperienceType type) => Settle(keepsLevel: false, () => experienceType = type);

    public void ChooseDomain(int index) => Settle(keepsLevel: false, () => selectedDomain = Domains[index]);

    public void ChooseStrand(int index) => Settle(keepsLevel: false, () => selectedStrand = Strands[index]);

    public void ChooseSubDomain(int index) => Settle(keepsLevel: false, () => selectedSubDomain = SubDomains[index]);

    public void SaveTo(ExploreTembraUserInputData memory) =>
        memory.SetVal(
            selectedDomain,
            selectedSubDomain,
            selectedStrand,
            experienceType,
            experienceLanguage,
            selectedGameIndex
        );

    /// <summary>
    /// The names and index are set first and Choose comes last, so Settle compares against the
    /// remembered place. The index survives only if all three names still exist and it is still
    /// within the list.
    /// </summary>
    public void RestoreFrom(ExploreTembraUserInputData memory)
    {
        (selectedDomain, selectedStrand, selectedSubDomain) = (memory.domain, memory.strand, memory.subDomain);
        (experienceType, selectedGameIndex) = (memory.experienceType, memory.index);
        Choose(memory.language);
    }

    /// <summary>
    /// Keeps the wanted name if it is offered, otherwise takes the first, or an empty string from
    /// an empty list.
    /// </summary>
    private static string Among(List<string> options, string wanted) =>
        options.Contains(wanted) ? wanted : options.FirstOrDefault() ?? "";

    /// <summary>
    /// The change runs before any list is rebuilt, so an index passed to ChooseDomain still refers
    /// to the list that was on show.
    /// </summary>
    private void Settle(bool keepsLevel, Action change)
    {
        var before = (selectedDomain, selectedStrand, selectedSubDomain);
        change();
        var (type, language) = (experienceType, experienceLanguage);

        Domains = dataHelper.GetDomainNamesforExperianceType(type, language);
        selectedDomain = Among(Domains, selectedDomain);
        var strands = dataHelper.GetStrandsForDomains(selectedDomain, type, language);
        Strands = strands.Count > 0 ? strands : [NoStrand];
        selectedStrand = Among(Strands, selectedStrand);
        // A domain without strands takes its sub-domains straight from the domain.
        SubDomains =
            strands.Count > 0
                ? dataHelper.GetSubdomainsForStrand(selectedStrand, type, language)
                : dataHelper.GetSubdomainNamesForDomain(selectedDomain, type, language);
        selectedSubDomain = Among(SubDomains, selectedSubDomain);

        var games = dataHelper.GetCurrentGamesList(
            language,
            type,
            selectedDomain,
            strands.Count > 0 ? selectedStrand : "",
            selectedSubDomain
        );
        // The sort is stable, so games with equal labels keep their catalogue order.
        Games = [.. games.OrderBy(game => game.skillLevel, Comparer<string>.Create(CommonUtils.Compare))];
        // With game index 4 and a new language that has the same three names but only three games,
        // Game is null and the index returns to 0.
        if (!keepsLevel || before != (selectedDomain, selectedStrand, selectedSubDomain) || Game is null)
            selectedGameIndex = 0;
    }
}
