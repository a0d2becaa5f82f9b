/*
 * Checks the screen on which adults browse the curriculum and try a game. The first class builds
 * 825 entries from four real games, with domain, strand, topic and level derived from the entry's
 * index, and both walks the filters in code and uses the screen itself. The second class builds a
 * tiny curriculum by hand to pin down how games are lettered and found again by their id.
 */
using Tembra.App.Hub.Explore;
using Tembra.Art.Speech;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;

namespace Tembra.App.Tests.Hub;

/// <summary>A curriculum of full size, whose entries share the scenes of four games.</summary>
public sealed class ExploreTests()
    : HubTest(games =>
        Enumerable
            .Range(0, GameCount)
            .Select(n =>
                games[n % 4] with
                {
                    Number = n + 1,
                    Domain = $"Domain {n % 3}",
                    StrandGroup = n % 3 == 0 ? "" : $"Strand {n % 6}",
                    Strand = $"Topic {n % 12}",
                    Level = 1 + n % 11,
                }
            )
    )
{
    private const int GameCount = 825;

    private static string[] Choices => [.. World.FindAll<Dropdown>().Select(box => box.Text)];

    // Walks each combination of domain, strand and topic and gathers the games listed. Equal
    // totals show that none is missing, and equal distinct totals that none is listed twice.
    [Fact]
    public void The_filters_lead_to_every_game_once()
    {
        App.SignIn();
        var choice = new ExploreChoice(ExploreTembraDataHelper.PrepareExploreTembraData());
        List<int> found = [];

        choice.Choose(ExperienceType.GP);
        foreach (var domain in Enumerable.Range(0, choice.Domains.Count))
        {
            choice.ChooseDomain(domain);
            // The counts are read after the choice above them, because the strands depend on the
            // domain and the topics on the strand.
            foreach (var strand in Enumerable.Range(0, choice.Strands.Count))
            {
                choice.ChooseStrand(strand);
                foreach (var topic in Enumerable.Range(0, choice.SubDomains.Count))
                {
                    choice.ChooseSubDomain(topic);
                    found.AddRange(choice.Games.Select(game => game.gameID));
                }
            }
        }

        Assert.Equal((GameCount, GameCount), (found.Count, found.Distinct().Count()));
    }

    [Fact]
    public void A_game_is_played_unrecorded_and_the_screen_reopens_on_it()
    {
        App.SignIn();
        App.Router.GoToExploreTembraState(ExploreState.parentTeacher);
        App.Step(2);
        App.Tap("Spanish");
        App.Tap("Guided Practice");
        // One step down picks the second domain, and the strand and topic below it then settle on
        // their first entries, Strand 1 and Topic 1.
        App.Tap(World.FindAll<Dropdown>()[0]);
        App.Press(Key.Down);
        App.Press(Key.Enter);
        // Level 2 of Topic 1 holds the entries with index 1, 133, 265 and so on up to 793, so its
        // games need letters to be told apart.
        App.Tap("2B");
        Assert.Equal(["Domain 1", "Strand 1", "Topic 1"], Choices);

        App.Tap("Play");
        Assert.StartsWith("ESP_", AwaitGame());
        new Playtester(App, Playtester.Find(AwaitGame())).PlayToEnd();
        App.Reach(UIState.exploreTembraState);

        Assert.Equal(["Domain 1", "Strand 1", "Topic 1"], Choices);
        Assert.True(App.Shows("Topic 1 2B"));
        // Playing from this screen must leave no session in the database.
        Assert.Equal(0, App.Db.Number($"SELECT COUNT(*) FROM sessions"));
        // The place is measured once and tapped twice, as in a double click. That must go back a
        // single step: the dropdowns are gone, but the screen is the same and Spanish is still
        // selected.
        var back = TestHost.PlaceOf(App.Find("Back"));
        App.TapAt(back);
        App.TapAt(back);
        Assert.Equal((UIState.exploreTembraState, 0), (App.State(), Choices.Length));
        Assert.True(App.Find("Spanish").Get<Toggle>()!.IsOn);
    }
}

public sealed class ExploreCatalogueTests
{
    /// <summary>
    /// Games 1, 3, 4 and 5 share a kind and take the letters A to D in that order. Game 3 is left
    /// out as continued practice and game 4 because its scene does not exist, yet both use up their
    /// letters, so the alternate is 3D. Game 2 is alone in its kind and gets no letter.
    /// </summary>
    [Fact]
    public void Games_of_one_kind_are_lettered_and_an_alternate_is_found_again_as_one()
    {
        var level = new SkillLevel
        {
            games =
            [
                Game(1, kind: 7),
                Game(2, kind: 9),
                Game(3, kind: 7, "Counting Continued Practice"),
                Game(4, kind: 7),
            ],
            alternate_games = [Game(5, kind: 7)],
        };
        var curriculum = new MasterGameCollection
        {
            domains = [new() { subdomains = [new() { skill_levels = [level] }] }],
        };

        var listed = new ExploreTembraDataHelper(curriculum, exists: scene => scene != "Game_4")
            .GetGamesListForExperianceAndLanguage(ExperienceType.Core, Language.English)
            .ToList();

        Assert.Equal(["3A", "3", "3D"], listed.Select(game => game.skillLevel));
        // The type must be passed along with the id, so that the alternate, game 5, is found too.
        Assert.Equal([1, 2, 5], listed.Select(game => curriculum.getGame(game.gameID, game.gameType)?.id));
    }

    private static Game Game(int id, int kind, string name = "") =>
        new()
        {
            id = id,
            name = name,
            gametype_id = kind,
            skill_level_id = 3,
            tembra_game_langinfos = [new() { game_language = GameSceneLang.ENGLISH, game_screen_name = $"Game_{id}" }],
        };
}
