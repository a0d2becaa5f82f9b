using Tembra.Server.Catalogue;

namespace Tembra.Tools.Playing;

/// <summary>
/// How likely a child is to win a game: by age, by what the game asks, and by what was practised and not forgotten.
/// </summary>
public sealed class Learner
{
    private const double DaysInMonth = 21;

    /// <summary>So many months make a game clearly easier, as one more practice does.</summary>
    private const double Stride = 5;

    /// <summary>With help, and where nothing is wrong, nearly every game is won.</summary>
    private const double NearlyAlways = 0.97;

    private readonly Dictionary<string, List<(int Day, int Level)>> practice = [];

    /// <summary>How many months the child is behind their age.</summary>
    private int behind;

    /// <summary>How ready the child is for a new game of their age, on the scale of log odds.</summary>
    private double start;

    /// <summary>What each practice adds to that.</summary>
    private double gain;

    /// <summary>In school days.</summary>
    private double halfForgotten = 1000;

    private double highest = NearlyAlways;
    private double withHelp = NearlyAlways;
    private double? always;
    private double? inLiteracy;
    private int behindInMathematics;
    private double ability = 1;

    private Learner() { }

    public static IReadOnlyList<string> Names { get; } = ["typical", "quick", "young", "uneven", "guessing", "late"];

    /// <summary>By date of birth, in months at the start of the year.</summary>
    public int Age { get; private init; }

    /// <summary>1 for English, 2 for Spanish.</summary>
    public int Language { get; private init; } = 1;

    /// <param name="ability">Multiplies the odds of winning and what practice brings.</param>
    public static Learner Of(string name, double ability)
    {
        Learner learner = name switch
        {
            // Four years old. A skill of this age: 18 % at first, then 45, 75 and 92 %.
            "typical" => new()
            {
                Age = 48,
                start = -1.5,
                gain = 1.3,
            },
            // Nearly seven, and learns at the first try.
            "quick" => new() { Age = 82, gain = 2 },
            // Just three, finds most things hard, and forgets.
            "young" => new()
            {
                Age = 36,
                start = -0.5,
                gain = 0.7,
                halfForgotten = 4,
                highest = 0.75,
            },
            // Five, plays in Spanish, strong in language, and a year and a half behind in number.
            "uneven" => new()
            {
                Language = 2,
                Age = 61,
                gain = 1.3,
                behindInMathematics = 18,
                inLiteracy = 0.93,
            },
            // Taps at random.
            "guessing" => new()
            {
                Age = 54,
                always = 0.2,
                withHelp = 0.85,
            },
            // Six, but like a typical child of four.
            "late" => new()
            {
                Age = 72,
                behind = 24,
                start = -1.5,
                gain = 1.3,
            },
            _ => throw new ArgumentException($"No child is called {name}."),
        };
        learner.ability = ability;
        return learner;
    }

    public double Chance(CurriculumGame game, int day)
    {
        if (game.Kind == GameKind.Guided)
            return withHelp;
        if (game.IsDrawing)
            return NearlyAlways;
        if ((always ?? (game.Domain == "Literacy" ? inLiteracy : null)) is { } chance)
            return ability * chance / (ability * chance + 1 - chance);

        var (age, from, more) = (Age - behind + day / DaysInMonth, start, gain);
        if (behindInMathematics > 0 && game.Domain == "Mathematics")
            (age, from, more) = (age - behindInMathematics, -1, gain / 2);
        var practised = practice
            .GetValueOrDefault(game.Lesson, [])
            .Sum(one => (one.Level >= game.Level ? 1 : 0.5) * Math.Pow(0.5, (day - one.Day) / halfForgotten));
        var readiness =
            from + Math.Log(ability) + ability * more * Math.Min(practised, 4) + (age - game.Months) / Stride;
        return Math.Clamp(1 / (1 + Math.Exp(-readiness)), 1 - NearlyAlways, highest);
    }

    public void Practise(CurriculumGame game, int day)
    {
        if (game.Kind == GameKind.CheckUp)
            return;
        if (!practice.TryGetValue(game.Lesson, out var times))
            practice[game.Lesson] = times = [];
        times.Add((day, game.Level));
    }
}
