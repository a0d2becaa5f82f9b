/*
 * Tests which games the backend offers a child, judged by long sequences of play and by the doors
 * on offer. A SimulatedChild is given a rule for what it wins, and Games plays it lazily, so a
 * test decides how far play goes by how much it reads. Doors asks the child service directly,
 * SetTrack limits the class to some domains, and Record fills the sessions table without playing.
 * All of them share one signed-in app and its database, so whatever a test records or plays first
 * shapes what is offered next.
 */
using Tembra.App.Services;
using Tembra.App.Services.Records;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Server.Catalogue;
using Xunit.Abstractions;

namespace Tembra.Hosting.Tests;

/// <summary>
/// Simulated children walk through the real games, as the real backend hands them out. What they have played is printed
/// with a test that fails.
/// </summary>
public sealed class PathTests : IDisposable
{
    /// <summary>
    /// Both ages are in months: 47 is the last month before the fourth birthday, and 60 is the
    /// fifth birthday itself.
    /// </summary>
    private const int ThreeYearOld = 47;
    private const int FiveYearOld = 60;

    /// <summary>What a child plays in a month or so.</summary>
    private const int Month = 130;

    private readonly TestApp app = new(withScreens: false);
    private readonly ITestOutputHelper output;

    public PathTests(ITestOutputHelper output)
    {
        this.output = output;
        app.SignIn();
    }

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_child_who_can_do_everything_soon_gets_hard_games_and_goes_from_strand_to_strand_through_all_worlds()
    {
        List<CurriculumGame> played = [];
        List<CurriculumGame> games = [];
        List<int> arrivals = [];
        var child = new SimulatedChild(app, _ => true);
        // The condition is read anew for each game. Once the sixth world is reached, one more game
        // is drawn from the child and dropped, so it appears in the printout but not in the lists.
        foreach (var game in Games(child).TakeWhile(_ => arrivals.Count < 6))
        {
            played.Add(game);
            // A teaching game counts only when first played, whereas check-ups count each time, so
            // that their repeats can be limited below. A skipped repeat cannot bring an arrival
            // either.
            if (game.Kind != GameKind.CheckUp && games.Contains(game))
                continue;
            games.Add(game);
            // Worlds are tried strictly in order and at most one per game: with two arrivals so
            // far, only zone 3 is tried. The number stored is the count of games needed to get
            // there.
            if (child.Enter((Zone)(arrivals.Count + 1)))
            {
                arrivals.Add(games.Count);
                output.WriteLine($"World {arrivals.Count} after {games.Count} games");
            }
        }
        var teaching = games.Where(game => game.Kind != GameKind.CheckUp).ToList();

        AssertVaried(played);
        // Index 3 is the fourth game, so three teaching games come before the first check-up.
        Assert.Equal(3, games.FindIndex(game => game.Kind == GameKind.CheckUp));
        Assert.All(teaching.Take(10), game => Assert.InRange(game.Months, 36, ThreeYearOld));
        Assert.Contains(teaching.Take(2 * Month), game => game.Months >= FiveYearOld);
        // This looks at all plays, repeats included: from the 391st on, nothing for
        // three-year-olds may come back except as a check-up.
        Assert.DoesNotContain(
            played.Skip(3 * Month),
            game => game.Kind != GameKind.CheckUp && game.Months <= ThreeYearOld
        );
        foreach (var strand in games.Where(game => game.Kind == GameKind.CheckUp).GroupBy(game => game.Strand))
        {
            // Distinct keeps the order of first meetings, so this compares that order with the
            // order by age. The sort is stable, so check-ups for the same age may come in either
            // order.
            Assert.Equal(strand.Distinct().OrderBy(game => game.Months), strand.Distinct());
            Assert.All(strand.CountBy(game => game), checkUp => Assert.InRange(checkUp.Value, 1, 2));
        }
        // Groups keep the order of play, so First is the game that introduced the lesson. It has
        // to be a guided one exactly when the catalogue has a guided game for that lesson.
        foreach (var lesson in teaching.GroupBy(game => game.Lesson))
            Assert.Equal(
                GameCatalogue.Games.Any(game => game.Kind == GameKind.Guided && game.Lesson == lesson.Key),
                lesson.First().Kind == GameKind.Guided
            );

        Assert.Equal(6, arrivals.Count);
        Assert.InRange(arrivals[1], 6, 12);
        // The sixth world must not open before half of the counted games are played, or the last
        // stretch of the journey would come too early.
        Assert.InRange(arrivals[5], games.Count / 2, games.Count);
    }

    /// <summary>
    /// Birth dates in 2027 and in 1919 have to give the same 36 to 41 months as one in December
    /// 2022, so an implausible age leads to the easiest games.
    /// </summary>
    [Theory]
    [InlineData("2019-04-15", 56, 72)]
    [InlineData("2021-03-10", 44, 54)]
    [InlineData("2022-12-01", 36, 41)]
    [InlineData("2027-04-15", 36, 41)]
    [InlineData("1919-04-15", 36, 41)]
    [InlineData("", 36, 41)]
    public void The_first_games_suit_the_age_on_record_also_once_it_is_corrected(string born, int youngest, int oldest)
    {
        var months = GameCatalogue.Games.ToDictionary(game => game.Id, game => game.Months);
        // The result is dropped on purpose. Asking before the update means that games were already
        // chosen for the old birth date, and the doors must follow the new one all the same.
        AwaitedGames();

        app.Db.Execute($"UPDATE users SET birth_date = {born} WHERE id = {DemoSchool.EnglishChildId}");

        var doors = Doors().ConvertAll(door => door.game_id);
        Assert.All(doors, door => Assert.InRange(months[door], youngest, oldest));
        // The first argument is the larger set: each door must be among the games that the teacher
        // is told to expect, but the teacher's list may hold more.
        Assert.Subset(AwaitedGames(), doors.ToHashSet());

        HashSet<int> AwaitedGames() =>
            [
                .. app.Await(() => new TeacherService().FetchTeacherNextGames(DemoSchool.TeacherId))
                    .Data!.games.Select(game => game.game_id),
            ];
    }

    [Fact]
    public void A_child_who_fails_everything_gets_practice_and_other_easy_games_and_never_a_loop()
    {
        var games = Games(new SimulatedChild(app, _ => false)).Take(200).ToList();

        // A failed check-up must not return within the 200 games, so a strand has at most one.
        Assert.All(
            games.Where(game => game.Kind == GameKind.CheckUp).CountBy(game => game.Strand),
            strand => Assert.Equal(1, strand.Value)
        );
        // Practice is demanded only while some fitting guided game has not been played before the
        // failure. Once all have been, the next game is free. Take(place) leaves out the failed
        // game itself.
        foreach (var (place, (failed, next)) in games.Zip(games.Skip(1)).Index())
            if (failed.Kind == GameKind.Core)
                if (GameCatalogue.Games.Any(game => IsPracticeFor(game, failed) && !games.Take(place).Contains(game)))
                    Assert.True(IsPracticeFor(next, failed), $"{next.Scene} after {failed.Scene}");
        // A failed core game must return 15 to 40 places after its first play. The last 40 places
        // are left out because the return might lie beyond the end. A game that never returns
        // gives -1 from IndexOf, and so a negative distance that fails.
        foreach (var (place, game) in games.SkipLast(40).Index().DistinctBy(game => game.Item))
            if (game.Kind == GameKind.Core)
                Assert.InRange(games.IndexOf(game, place + 1) - place, 15, 40);
        for (var start = 0; start < games.Count - 15; start++)
            Assert.Distinct(games.Slice(start, 15));
        // Failing everything must keep the games at 53 months or less, which is 47 + 6.
        Assert.DoesNotContain(games, game => game.Months > ThreeYearOld + 6);

        // Within the same lesson the level decides, and in another lesson of the strand the age
        // does. A guided game of level 2 helps with a core game of level 2 or 3 of its lesson, but
        // not with one of level 1.
        static bool IsPracticeFor(CurriculumGame game, CurriculumGame failed) =>
            game.Kind == GameKind.Guided
            && game.Strand == failed.Strand
            && (game.Lesson == failed.Lesson ? game.Level <= failed.Level : game.Months <= failed.Months);
    }

    [Fact]
    public void Something_new_comes_after_four_known_games_and_what_was_won_often_rests_longer_unless_it_helps()
    {
        // A child who wins only with help is the first to run out of games.
        var games = Games(new SimulatedChild(app, game => game.Kind == GameKind.Guided)).Take(250).ToList();

        // DistinctBy keeps the first play of each game, so these are the places at which something
        // new came.
        var firstTimes = games.Index().DistinctBy(play => play.Item).Select(play => play.Index).ToList();
        // A distance of 5 leaves four known games between two new ones, which is the most allowed.
        Assert.All(firstTimes.Zip(firstTimes.Skip(1)), next => Assert.InRange(next.Second - next.First, 1, 5));
        foreach (var (place, game) in games.Index().Where(play => play.Item.Kind == GameKind.Guided))
        {
            // This child fails all core games, so a guided game straight after one counts as help.
            var isHelp = place > 0 && games[place - 1].Kind == GameKind.Core;
            // The child wins each guided game, so its earlier plays are also its wins.
            var wins = games.Take(place).Count(game.Equals);
            // After one win a game must be absent from the last 60 games, after two from the last
            // 90. As help it need only be absent from the last 15.
            Assert.DoesNotContain(game, games.Take(place).TakeLast(isHelp ? 15 : 30 + 30 * wins));
        }
    }

    [Fact]
    public void A_child_who_is_weak_in_letters_goes_on_in_everything_else()
    {
        var games = Games(new SimulatedChild(app, game => !game.IsAboutLanguage)).Take(300).ToList();

        var (weak, strong) = (games.Where(game => game.IsAboutLanguage), games.Where(game => !game.IsAboutLanguage));
        // Of 300 games, 30 to 120 are about language: the weak side is neither dropped nor allowed
        // to crowd out the rest.
        Assert.InRange(weak.Count(), 30, 120);
        Assert.DoesNotContain(weak, game => game.Months >= 56);
        Assert.Contains(strong, game => game.Domain == "Mathematics" && game.Months >= 54);
    }

    [Fact]
    public void Only_what_is_about_the_language_starts_again_in_another_one()
    {
        // The same child changes language halfway. The second call of Games starts a new run of
        // play, but the app still holds the sessions of the first.
        var child = new SimulatedChild(app, _ => true, DemoSchool.SpanishChildId) { Language = 2 };
        var spanish = Games(child).Take(60).ToList();
        child.Language = 1;
        var english = Games(child).Take(30).ToList();

        AssertVaried(spanish);
        // Games met in both languages must exist and must all be Literacy. A shared game of
        // another domain would mean that progress there was lost with the change of language.
        Assert.Equal(["Literacy"], spanish.Intersect(english).Select(game => game.Domain).Distinct());
        Assert.InRange(english.First(game => game.IsAboutLanguage).Months, 36, 40);
    }

    [Fact]
    public void No_two_doors_show_the_same_picture()
    {
        // The dictionary holds functions, and the pictures themselves are fetched only for the
        // doors being compared.
        var pictures = GameCatalogue.Games.ToDictionary(game => game.Id, game => game.Picture!);
        foreach (var _ in Games(new SimulatedChild(app, _ => true)).Take(100))
            Assert.Distinct(Doors().Select(door => pictures[door.game_id]()));
    }

    /// <summary>Schools have these ids in their records. Who renames a strand has to renew them there too.</summary>
    [Fact]
    public void Stored_learning_tracks_still_find_their_domains_and_strands()
    {
        // The whole sorted list is compared, so a strand that is added, removed or moved to
        // another domain fails here as well as a changed id.
        Assert.Equal(
            [
                (648164776, "Literacy", 26718590, "Books and stories"),
                (648164776, "Literacy", 369820601, "Letters"),
                (648164776, "Literacy", 328595056, "Phonics and reading"),
                (648164776, "Literacy", 1300097922, "Sounds in words"),
                (648164776, "Literacy", 1822996838, "Vocabulary"),
                (648164776, "Literacy", 242020414, "Writing and drawing"),
                (1131264717, "Mathematics", 516896508, "Adding and taking away"),
                (1131264717, "Mathematics", 570271328, "Comparing and ordering"),
                (1131264717, "Mathematics", 1005423605, "Counting"),
                (1131264717, "Mathematics", 1536910956, "Measurement and data"),
                (1131264717, "Mathematics", 1195004209, "Patterns and sorting"),
                (1131264717, "Mathematics", 711559731, "Shapes"),
                (1565557336, "World and self", 1662830799, "Animals and plants"),
                (1565557336, "World and self", 1644460697, "Body, health and safety"),
                (1565557336, "World and self", 2069707225, "Feelings and community"),
                (1565557336, "World and self", 1457346979, "Weather and seasons"),
            ],
            from domain in app.Store.masterGameCollection!.domains
            from strand in domain.subdomains
            orderby domain.name, strand.name
            select (domain.id, domain.name, strand.id, strand.name)
        );
    }

    [Fact]
    public void No_door_leaves_the_learning_track_of_the_class()
    {
        SetTrack("Literacy");

        var domains = GameCatalogue.Games.ToDictionary(game => game.Id, game => game.Domain);
        // The loop is there to move play on. What is checked at each step is the full set of
        // doors, not just the game the child took.
        foreach (var _ in Games(new SimulatedChild(app, _ => true)).Take(30))
            Assert.All(Doors(), door => Assert.Equal("Literacy", domains[door.game_id]));
    }

    /// <summary>Apart from letters against food groups, and groups of 17 apples against a game for fours.</summary>
    [Fact]
    public void A_core_game_and_the_guided_one_of_its_number_teach_the_same_lesson()
    {
        // ToDictionary throws on a duplicate key, so this also requires that no two guided games
        // share a number.
        var guided = GameCatalogue.Games.Where(game => game.Kind == GameKind.Guided).ToDictionary(game => game.Number);

        // The two numbers are the known exceptions. A core game without a guided twin is passed
        // over, and a new mismatch would show up as an extra number.
        Assert.Equal(
            [343, 434],
            from game in GameCatalogue.Games
            where
                game.Kind == GameKind.Core
                && guided.TryGetValue(game.Number, out var twin)
                && twin.Lesson != game.Lesson
            orderby game.Number
            select game.Number
        );
    }

    [Fact]
    public void A_track_of_everything_hands_out_every_game_that_teaches()
    {
        SetTrack("Literacy", "Mathematics", "World and self");
        // Nothing is played yet: the thousand games are played when Except reads them. Reading
        // this sequence a second time would play on from there.
        var met = Games(new SimulatedChild(app, _ => true)).Take(1000);

        Assert.DoesNotContain(GameCatalogue.Games.Except(met), game => game.Kind is GameKind.Core or GameKind.Guided);
    }

    /// <summary>After each failure comes help, but not for ever by the same few games.</summary>
    [Fact]
    public void A_track_hands_out_all_its_games_before_one_comes_for_the_fourth_time()
    {
        SetTrack("World and self");
        var tries = 0;
        // The counter moves only for games that are not guided, because || stops early. Of those
        // the child fails the first, passes the second, fails the third, and so on.
        var child = new SimulatedChild(app, game => game.Kind == GameKind.Guided || ++tries % 2 == 0);

        Dictionary<CurriculumGame, int> times = [];
        foreach (var game in child.Play())
            if ((times[game] = times.GetValueOrDefault(game) + 1) > 3)
                break;

        Assert.DoesNotContain(
            GameCatalogue.Games.Except(times.Keys),
            game => game is { Domain: "World and self", Kind: GameKind.Core or GameKind.Guided }
        );
    }

    [Fact]
    public void A_track_still_goes_round_all_its_games_when_each_has_been_played_often()
    {
        SetTrack("World and self");
        // With three plays of each game on record nothing is new any more, yet the next 60 games
        // must still all differ.
        Record(GameCatalogue.Games.Where(game => game.Domain == "World and self"), times: 3);

        Assert.Distinct(Games(new SimulatedChild(app, _ => true)).Take(60));
    }

    /// <summary>In milliseconds of the processor's time, whatever else keeps the machine busy.</summary>
    [Fact]
    public void Choosing_is_quick_even_after_two_thousand_games()
    {
        Record(GameCatalogue.Games, times: 3);

        // The measurements run when Min reads them, one after another.
        var times = Enumerable
            .Range(0, 10)
            .Select(_ =>
            {
                var before = Environment.CpuUsage.TotalTime;
                Doors();
                return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
            });
        // The quickest of ten counts, since the first call may include one-time work and other
        // threads of the process add to its processor time.
        Assert.InRange(times.Min(), 0, 20);
    }

    /// <summary>
    /// The line is written before the game is handed over, so the printout also names the game on
    /// which a test fails. Play goes on only as the caller asks for more, so callers have to limit
    /// it with Take or break.
    /// </summary>
    private IEnumerable<CurriculumGame> Games(SimulatedChild child)
    {
        foreach (var (place, game) in child.Play().Index())
        {
            output.WriteLine($"{place + 1}. {game.Scene}: {game.Strand}, {game.Name}, {game.Months} months");
            yield return game;
        }
    }

    /// <summary>Has the child play all of the games, one after another, and pass two in three.</summary>
    private void Record(IEnumerable<CurriculumGame> games, int times)
    {
        // The whole list is gone through before it starts again. The running place serves as start
        // date, so later plays have higher values. Places 0, 3, 6 and so on are failures, and the
        // two after each are passes.
        foreach (var (place, game) in Enumerable.Repeat(games, times).SelectMany(all => all).Index())
            app.Db.Execute(
                $"""
                INSERT INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date, duration, percent, passed, raw_data)
                VALUES ({DemoSchool.EnglishChildId}, 1, {game.Id}, {(
                    game.Kind == GameKind.Guided ? SessionType.Guided : SessionType.Core
                )}, 1, {place}, '', 0, 0, {place % 3 > 0}, '')
                """
            );
    }

    /// <summary>
    /// Domains are looked up by name in the loaded collection. A name that matches none is left out
    /// without an error, which would leave the track narrower than the test intends.
    /// </summary>
    private void SetTrack(params string[] domains)
    {
        var track = new CustomLearningTrackPostRequest
        {
            class_id = DemoSchool.FirstClassId,
            start_date = "2026-03-10",
            end_date = "2026-03-12",
            domains =
            [
                .. from domain in app.Store.masterGameCollection!.domains
                where domains.Contains(domain.name)
                select new DomainIds { domain_id = domain.id },
            ],
        };
        // A refused track fails the test here, before its absence could be mistaken for a wrong
        // choice of games.
        Assert.True(app.Await(() => new TeacherService().AddCustomLearningTrack(track)).Data);
    }

    /// <summary>
    /// The child and the language are fixed, so a test that compares doors with play has to play as
    /// the English child in language 1.
    /// </summary>
    private List<NextGames> Doors() =>
        app.Await(() =>
            new ChildService().GetChildNextGames(new() { child_user_id = DemoSchool.EnglishChildId, game_language = 1 })
        ).Data!.games;

    /// <summary>Never the same lesson twice running, three games of one strand, or three check-ups.</summary>
    private static void AssertVaried(List<CurriculumGame> games)
    {
        // Each step looks at a game and the two before it, so place 2 covers games 0 to 2. A list
        // of fewer than three passes unchecked.
        for (var place = 2; place < games.Count; place++)
        {
            Assert.NotEqual(games[place - 1].Lesson, games[place].Lesson);
            var latest = games.Slice(place - 2, 3);
            Assert.True(latest.DistinctBy(game => game.Strand).Count() > 1, $"{place}: {games[place].Scene}");
            Assert.Contains(latest, game => game.Kind != GameKind.CheckUp);
        }
    }
}
