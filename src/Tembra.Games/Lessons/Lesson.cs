using System.Reflection;

namespace Tembra.Games.Lessons;

/// <summary>
/// What a game teaches, apart from how it is played. The constructor of a lesson that suits many games takes its level
/// first, and whatever follows is optional: that is how <see cref="All"/> finds it.
/// </summary>
public abstract class Lesson(Strand strand, int level)
{
    public const int TopLevel = 4;

    /// <summary>Every lesson at every level, but for those that are made for one game.</summary>
    public static IEnumerable<Lesson> All =>
        from type in typeof(Lesson).Assembly.GetTypes()
        where !type.IsAbstract && type.IsSubclassOf(typeof(Lesson))
        let constructor = type.GetConstructors().Single()
        where constructor.GetParameters() is [{ IsOptional: false }, .. var rest] && rest.All(more => more.IsOptional)
        orderby type.FullName
        from level in Enumerable.Range(1, TopLevel)
        select Create(constructor, level);

    public Strand Strand { get; } = strand;
    public Domain Domain => Strand.Domain;

    /// <summary>From 1, the easiest, to <see cref="TopLevel"/>.</summary>
    public int Level { get; } =
        level is >= 1 and <= TopLevel ? level : throw new ArgumentOutOfRangeException(nameof(level));

    /// <summary>The age in months at which children typically manage it.</summary>
    public abstract int Months { get; }

    /// <summary>What a child has to have learnt first, apart from the same lesson's easier levels.</summary>
    public virtual IReadOnlyList<Lesson> After => [];

    /// <summary>What a teacher reads in a list, such as "Counting to 5".</summary>
    public abstract Line Title { get; }

    /// <summary>Tells the child what this is about, without saying how to answer: "Let's count!"</summary>
    public abstract Line Invitation { get; }

    /// <summary>The same arguments always give the same rounds, and later ones are harder.</summary>
    /// <param name="suits">
    /// Whether a game can use a round as that challenge, from 1. It must be able to use some.
    /// </param>
    public IReadOnlyList<Round> Rounds(Language language, int count, int seed, Func<Round, int, bool>? suits = null) =>
        Dealer.Deal(MakeRound, language, count, seed, suits ?? ((_, _) => true));

    public override string ToString() => Title.English;

    protected abstract Round MakeRound(Dealer dealer);

    protected T ByLevel<T>(T first, T second, T third, T fourth) =>
        Level switch
        {
            1 => first,
            2 => second,
            3 => third,
            _ => fourth,
        };

    /// <summary>This level's half of a list that runs from easy to hard. Neighbouring levels overlap.</summary>
    protected List<T> Share<T>(IReadOnlyList<T> easyToHard)
    {
        var size = (easyToHard.Count + 1) / 2;
        return [.. easyToHard.Skip((easyToHard.Count - size) * (Level - 1) / (TopLevel - 1)).Take(size)];
    }

    private static Lesson Create(ConstructorInfo constructor, int level) =>
        (Lesson)constructor.Invoke([level, .. constructor.GetParameters().Skip(1).Select(rest => rest.DefaultValue)]);
}
