/*
 * Simulates a child's school days against the backend inside a TestApp, with a clock that is set
 * by hand. Play prepares the child's age and the optional track, then calls PlayOn for each school
 * day. PlayOn alternates between choosing at the doors and taking the game that follows, and
 * Finish decides the result, sends the session and returns the next games. The reward counter and
 * the world carry over from day to day. All luck comes from one seeded generator, so the order of
 * draws is part of the result.
 */
using Tembra.Hosting;
using Tembra.Playtesting;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.Tools.Playing;

/// <summary>One game that a child has played.</summary>
/// <param name="Day">The school day, from 1.</param>
/// <param name="Doors">What stood at the doors; empty where the game followed by itself.</param>
public sealed record PlayedGame(int Day, CurriculumGame Game, bool Passed, IReadOnlyList<CurriculumGame> Doors);

/// <summary>
/// A child's games on so many school days, as the real backend hands them out: the child chooses at the doors of a
/// world, and two more games follow by themselves.
/// </summary>
public sealed class SchoolYear
{
    public const int Days = 150;

    private const int GamesPerReward = 3;
    private const double MinutesAtDoors = 0.7;

    /// <summary>
    /// A Monday, which the step over weekends in Play counts on to give five school days a week.
    /// </summary>
    private static readonly DateTime FirstDay = new(2026, 9, 7, 9, 0, 0);
    private static readonly Dictionary<int, CurriculumGame> Games = GameCatalogue.Games.ToDictionary(game => game.Id);

    private readonly TestApp app;
    private readonly ChildService service = new();
    private readonly Learner learner;
    /// <summary>
    /// Drawn from for the day's length, the door, the game's length and the win, in this order. One
    /// more draw anywhere changes everything after it for the same seed.
    /// </summary>
    private readonly Random chance;
    private readonly int child;
    private readonly List<PlayedGame> played = [];
    private int reward;
    private int world = 1;

    private SchoolYear(TestApp app, Learner learner, int seed)
    {
        (this.app, this.learner, chance) = (app, learner, new Random(seed));
        child = learner.Language == 1 ? DemoSchool.EnglishChildId : DemoSchool.SpanishChildId;
    }

    /// <param name="track">A learning track of this domain or strand alone, for the whole time.</param>
    /// <param name="folder">Keeps the school's data; without it they go.</param>
    public static List<PlayedGame> Play(
        Learner learner,
        int seed,
        int days = Days,
        string? track = null,
        string? folder = null
    )
    {
        using var app = folder is null ? new TestApp(withScreens: false) : new TestApp(folder, withScreens: false);
        // The clock is set before the first sign-in, so that the session and the track belong to
        // the simulated year.
        app.WallClock.Now = FirstDay;
        app.SignIn();
        if (track is not null)
            SetTrack(app, track);
        var year = new SchoolYear(app, learner, seed);
        // The backend gets a birth date that fits the learner's age in months on the first day, so
        // that both reckon with the same age.
        var born = DateOnly.FromDateTime(FirstDay).AddMonths(-learner.Age);
        app.Db.Execute($"UPDATE users SET birth_date = {born} WHERE id = {year.child}");
        year.Enter(1);
        var date = FirstDay;
        for (var day = 1; day <= days; day++)
        {
            // Signing in anew each morning also renews what has expired.
            app.WallClock.Now = date;
            app.SignIn();
            year.PlayOn(day);
            // The date is kept apart from the clock, which games move on, so each day starts at
            // the same hour. Day 5 is a Friday, and three days later day 6 is a Monday.
            date = date.AddDays(date.DayOfWeek == DayOfWeek.Friday ? 3 : 1);
        }
        return year.played;
    }

    /// <summary>
    /// The name may be that of a domain or of a strand. A domain of that name is taken even if no
    /// strand in it matches, and its list of strands is then empty. The track lasts a year, longer
    /// than the 150 school days, which take 30 weeks.
    /// </summary>
    private static void SetTrack(TestApp app, string name)
    {
        var track = new CustomLearningTrackPostRequest
        {
            class_id = DemoSchool.FirstClassId,
            start_date = FirstDay.ToString("yyyy-MM-dd"),
            end_date = FirstDay.AddYears(1).ToString("yyyy-MM-dd"),
            domains =
            [
                .. from domain in app.Store.masterGameCollection!.domains
                let strands = domain.subdomains.FindAll(strand => strand.name == name)
                where domain.name == name || strands.Count > 0
                select new DomainIds
                {
                    domain_id = domain.id,
                    subdomains = strands.ConvertAll(strand => new SubDomainIds { subdomain_id = strand.id }),
                },
            ],
        };
        if (!app.Await(() => new TeacherService().AddCustomLearningTrack(track)).Data)
            throw new InvalidOperationException("The backend refused the learning track.");
    }

    private void PlayOn(int day)
    {
        // A day has from 15 to just under 25 minutes. A game starts while any time is left, so the
        // last one may run over.
        var minutes = 15 + 10 * chance.NextDouble();
        List<NextGames> next = [];
        // Each day begins at the doors, whatever the counter says. If yesterday ended at 1,
        // today's first game makes it 2, one more follows by itself and makes it 3, and then the
        // doors come again.
        for (var isAtDoors = true; minutes > 0; isAtDoors = reward == GamesPerReward)
        {
            if (isAtDoors)
            {
                next = AtDoors();
                minutes -= MinutesAtDoors;
            }
            // The game that follows should differ from the one just played; if the backend offers
            // no other, the first is taken again.
            var game = isAtDoors
                ? next[chance.Next(next.Count)]
                : next.Find(other => other.game_id != played[^1].Game.Id) ?? next[0];
            var length = 2 + 2 * chance.NextDouble();
            minutes -= length;
            next = Finish(game, day, TimeSpan.FromMinutes(length), isAtDoors ? next : []);
        }
    }

    private List<NextGames> AtDoors()
    {
        var next = app.Await(() =>
            service.GetChildNextGames(new() { child_user_id = child, game_language = learner.Language })
        );
        // Tries one world after another until the backend refuses or the last is reached, so a
        // child may pass several at once.
        while (world < (int)Zone.LunarWorkshop && Enter(world + 1))
            world++;
        var doors = (Zone)world switch
        {
            Zone.TreeHouse => 2,
            < Zone.MagicalForest => 3,
            _ => 4,
        };
        // The child sees only as many games as the world has doors. The range throws if the
        // backend offers fewer.
        return next.Data!.games[..doors];
    }

    private bool Enter(int zone) =>
        app.Await(() => service.SaveTransitionInfo(new(child, learner.Language, zone, zone, 1))).success;

    private List<NextGames> Finish(NextGames next, int day, TimeSpan length, List<NextGames> doors)
    {
        var game = Games[next.game_id];
        // The chance is taken before Practise, so that a game does not count as practice for
        // itself.
        var passed = chance.NextDouble() < learner.Chance(game, day);
        played.Add(new(day, game, passed, doors.ConvertAll(door => Games[door.game_id])));
        learner.Practise(game, day);
        // Runs 1, 2, 3 and then 1 again, since 3 % 3 + 1 is 1. It starts from 0, which only the
        // time before the first game has.
        reward = reward % GamesPerReward + 1;
        // Read before the clock moves on, so that the session sent lasts exactly the drawn length.
        var start = Clock.Now;
        app.WallClock.Advance(length);
        var session = new TembraSession
        {
            child_user_id = child,
            game_id = next.game_id,
            game_session_type = next.game_type,
            game_language = learner.Language,
            percent = passed ? 100 : 0,
            reward_counter = reward,
            start_date = start.ToBackendText(),
            end_date = Clock.Now.ToBackendText(),
            raw_data = "{}",
        };
        return app.Await(() => service.SendSession(session)).Data!.games;
    }
}
