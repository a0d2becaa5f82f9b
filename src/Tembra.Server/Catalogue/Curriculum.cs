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
internal sealed record Step(CurriculumGame Game, SessionType Type);

/// <summary>The order in which the games are played. Guided games stand in while there are no core games.</summary>
internal sealed class Curriculum(IReadOnlyList<CurriculumGame> games)
{
    /// <summary>The most doors that a world has, and so the number of next games.</summary>
    public const int Doors = 4;

    private readonly ILookup<GameKind, CurriculumGame> byKind = games.ToLookup(game => game.Kind);

    public IEnumerable<CurriculumGame> this[GameKind kind] => byKind[kind];

    /// <summary>The games that teach, as opposed to those that check.</summary>
    public IEnumerable<CurriculumGame> Teaching => this[GameKind.Core].Concat(this[GameKind.Guided]);

    public IEnumerable<Step> Sequence =>
        byKind.Contains(GameKind.Core) ? Steps(GameKind.Core, SessionType.Core) : Guided;

    public IEnumerable<Step> Guided => Steps(GameKind.Guided, SessionType.Guided);

    public IEnumerable<Step> Entry => Steps(GameKind.CheckUp, SessionType.Entry);

    public IEnumerable<Step> Exit => Steps(GameKind.CheckUp, SessionType.Exit);

    public CurriculumGame? Find(int id) => games.FirstOrDefault(game => game.Id == id);

    // Topics take their ids from their names, so a stored learning track keeps its meaning when games are added.
    public static int DomainId(CurriculumGame game) => IdOf(game.Domain);

    public static int SubdomainId(CurriculumGame game) => IdOf($"{game.Domain}/{game.Subdomain}");

    public static int IdOf(string name) =>
        Math.Max(1, BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(name))) & int.MaxValue);

    /// <summary>Repeats a short list until every door has a game.</summary>
    public static List<Step> FillDoors(IEnumerable<Step> steps)
    {
        var list = steps.ToList();
        for (var i = 0; list.Count is > 0 and < Doors; i++)
            list.Add(list[i]);
        return list;
    }

    private IEnumerable<Step> Steps(GameKind kind, SessionType type) => this[kind].Select(game => new Step(game, type));
}
