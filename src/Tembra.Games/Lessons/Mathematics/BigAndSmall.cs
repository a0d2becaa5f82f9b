using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds the biggest or the smallest. The sizes draw closer with each level.</summary>
/// <param name="isPair">For a game that offers only two, of which neither is the biggest.</param>
public sealed class BigAndSmall(int level, Thing? subject = null, bool isPair = false)
    : Lesson(Strand.Measurement, level)
{
    private const int Sizes = 4;

    /// <summary>What two are offered, as steps down from the largest size. The larger always fills its place.</summary>
    private static readonly int[][] Pairs =
    [
        [0, 1],
        [0, 2],
        [0, 3],
    ];

    public override int Months => ByLevel(36, 39, 44, 50);
    public override Line Title => new("Big and small", "Grande y pequeño");
    public override Line Invitation => new("Let's look at sizes!", "¡Vamos a comparar tamaños!");

    /// <summary>The round, when only two of them are left to choose from.</summary>
    public static Round OfLastTwo(Round round, Thing thing) =>
        round with
        {
            Question = Says(
                $"Two {thing.English.Plural} are left. Which one is bigger?",
                $"Quedan dos {thing.Spanish.Plural}. ¿Cuál es más grande?"
            ),
            Hint = Says(
                "It is bigger than the other.",
                $"Es más grande que {thing.Spanish.Agree("el otro", "la otra")}."
            ),
            Explanation = Says(
                $"That {thing.English} is bigger.",
                $"{thing.Spanish.Agree("Ese", "Esa")} {thing.Spanish} es más grande."
            ),
        };

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // Of only two, bigger and smaller in turn would soon be answered by the pattern.
        var wantsBig = isPair ? dealer.Index is not (1 or 2) : dealer.Index % 2 == 0;
        var ratio = ByLevel(0.68f, 0.73f, 0.78f, 0.83f);
        var (more, spanish) = wantsBig ? ("bigger", "grande") : ("smaller", thing.Spanish.Agree("pequeño", "pequeña"));
        var most =
            isPair ? more
            : wantsBig ? "the biggest"
            : "the smallest";
        var others = isPair ? thing.Spanish.Agree("el otro", "la otra") : thing.Spanish.Agree("los otros", "las otras");
        var that = thing.Spanish.Agree("Ese", "Esa");
        var naming = Says($"That one is not {most}.", $"{that} no es {thing.Spanish.Agree("el", "la")} más {spanish}.");

        // The right one first, then one that differs plainly, for a scene that offers only two.
        var steps =
            isPair ? dealer.Fresh(Pairs).OrderBy(step => wantsBig ? step : -step).ToArray()
            : wantsBig ? [0, 2, 1, 3]
            : [Sizes - 1, 1, 2, 0];
        Choice[] choices =
        [
            .. steps.Select(step => new Choice(Sizes - step, thing.Sprite.Scaled(MathF.Pow(ratio, step)), naming)),
        ];
        var explanation = Says($"That {thing.English} is {most}.", $"{that} es {thing.Spanish.The} más {spanish}.");
        return new()
        {
            Question = Says($"Which {thing.English} is {most}?", $"¿Cuál es {thing.Spanish.The} más {spanish}?"),
            Hint = Says($"It is {more} than the {(isPair ? "other" : "others")}.", $"Es más {spanish} que {others}."),
            Compares = true,
            Explanation = explanation,
            Reminder = Says($"Look for a {more} one.", $"Busca {thing.Spanish.Agree("uno", "una")} más {spanish}."),
            Right = [choices[0] with { Naming = explanation }],
            Wrong = choices[1..],
        };
    }
}
