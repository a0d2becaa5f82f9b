using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Tembra.Server.Catalogue;

/// <summary>The kinds of session, as the application numbers them.</summary>
internal enum SessionType
{
    Core,
    Entry,
    Exit,
    Guided,
    Welcome,
    Alternate,
}

/// <summary>A game as it comes up for a child: a check-up game is played once on entry and once on exit.</summary>
internal sealed record Step(CurriculumGame Game, SessionType Type)
{
    /// <summary>Steps are looked up thousands of times to choose one.</summary>
    public bool Equals(Step? other) => Game.Id == other?.Game.Id && Type == other.Type;

    public override int GetHashCode() => HashCode.Combine(Game.Id, Type);

    public static Step Teaching(CurriculumGame game) =>
        new(game, game.Kind == GameKind.Core ? SessionType.Core : SessionType.Guided);
}

/// <summary>The games in the order in which children typically grow into them.</summary>
internal sealed class Curriculum(IReadOnlyList<CurriculumGame> games)
{
    /// <summary>The most doors that a world has, and so the number of next games.</summary>
    public const int Doors = 4;

    private static readonly ConcurrentDictionary<string, int> Ids = new();

    /// <summary>Two games with one id would share their results, so that fails at once.</summary>
    private readonly Dictionary<int, CurriculumGame> byId = games.ToDictionary(game => game.Id);

    public IReadOnlyList<CurriculumGame> Games { get; } = [.. games.OrderBy(game => game.Months)];

    public IEnumerable<CurriculumGame> this[GameKind kind] => Games.Where(game => game.Kind == kind);

    /// <summary>The games that teach, as opposed to those that check.</summary>
    public IEnumerable<CurriculumGame> Teaching => this[GameKind.Core].Concat(this[GameKind.Guided]);

    /// <summary>The teaching games in the order in which a child meets them.</summary>
    public IEnumerable<Step> Sequence => SequenceOf(Games);

    public IEnumerable<Step> Guided => this[GameKind.Guided].Select(game => new Step(game, SessionType.Guided));

    /// <summary>One strand after another, each from its easiest check-up to its hardest.</summary>
    public IEnumerable<Step> Entry =>
        from strand in StrandsOf(Games)
        from game in strand
        where game.Kind == GameKind.CheckUp
        select new Step(game, SessionType.Entry);

    public CurriculumGame? Find(int id) => byId.GetValueOrDefault(id);

    // Domains and strands take their ids from their names, so a stored learning track keeps its meaning when games are
    // added, and loses it when one is renamed.
    public static int DomainId(CurriculumGame game) => IdOf(game.Domain);

    public static int StrandId(CurriculumGame game) => IdOf($"{game.Domain}/{game.Strand}");

    public static int IdOf(string name) =>
        Ids.GetOrAdd(
            name,
            name => Math.Max(1, BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(name))) & int.MaxValue)
        );

    /// <summary>The core games, and a guided one for each level of a lesson that has no core game.</summary>
    public static IEnumerable<Step> SequenceOf(IEnumerable<CurriculumGame> games) =>
        games
            .Where(game => game.Kind is GameKind.Core or GameKind.Guided)
            .GroupBy(game => (game.Lesson, game.Level))
            .SelectMany(level =>
                level.Any(game => game.Kind == GameKind.Core)
                    ? level.Where(game => game.Kind == GameKind.Core)
                    : level.Take(1)
            )
            .OrderBy(game => game.Months)
            .Select(Step.Teaching);

    /// <summary>The games of each strand, in the order in which a child opens them.</summary>
    public static IEnumerable<IEnumerable<CurriculumGame>> StrandsOf(IEnumerable<CurriculumGame> games) =>
        from strand in games.Where(game => game.Kind != GameKind.Welcome).GroupBy(game => game.StrandKey)
        orderby SequenceOf(strand).FirstOrDefault()?.Game.Months, strand.Count(game => game.Kind == GameKind.CheckUp)
        select strand;

    /// <summary>Repeats a short list until every door has a game.</summary>
    public static List<Step> FillDoors(IEnumerable<Step> steps)
    {
        var list = steps.ToList();
        for (var i = 0; list.Count is > 0 and < Doors; i++)
            list.Add(list[i]);
        return list;
    }
}
