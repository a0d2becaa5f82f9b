/*
 * Rounds are drawn from two fixed arrays, one of living and one of lifeless things. MakeRound uses
 * FindOne as it stands when one answer is wanted, and otherwise replaces its question, explanation
 * and right answers while keeping its hint, reminder and wrong ones. Judged turns each thing into
 * a choice that says whether it is alive.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child tells what is alive from what is not. Later come plants, and lifeless things that move.</summary>
/// <param name="wanted">How many living things there are to find in each round.</param>
public sealed class LivingThings(int level, int wanted = 1) : Lesson(Strand.Life, level)
{
    /// <summary>
    /// Order matters: rounds with several answers draw from the first 6, 8, 10 or 12 entries, so
    /// the first six are animals and the cactus comes in only with all twelve. With fewer than
    /// twelve entries the longest range would throw.
    /// </summary>
    private static readonly Thing[] Living =
    [
        Dog,
        Cat,
        Horse,
        Bird,
        Fish,
        Rabbit,
        Butterfly,
        Snail,
        Worm,
        Tree,
        Sunflower,
        Cactus,
    ];
    private static readonly Thing[] Lifeless =
    [
        Chair,
        Ball,
        Shoe,
        Spoon,
        Rock,
        Book,
        Kite,
        Car,
        Pictures.Clock,
        Airplane,
        Robot,
        Cloud,
    ];

    public override int Months => ByLevel(51, 54, 57, 61);
    public override Line Title => new("Living and nonliving", "Con vida y sin vida");
    public override Line Invitation => new("Let's find out what is alive!", "¡Vamos a descubrir qué tiene vida!");

    /// <summary>Beside a host and a child, who are alive too, the question says which ones it is about.</summary>
    public static Round BetweenTwo(Round round) =>
        round with
        {
            Question = new("Which of these two is alive?", "¿Cuál de estos dos tiene vida?"),
        };

    protected override Round MakeRound(Dealer dealer) =>
        wanted == 1
            ? FindOne(dealer)
            : FindOne(dealer) with
            {
                Question = new("Which ones are alive?", "¿Cuáles tienen vida?"),
                Explanation =
                    wanted == 2
                        ? new("Both are living things.", "Los dos son seres vivos.")
                        : new("They are all living things.", "Todos son seres vivos."),
                Right =
                [
                    .. Enumerable
                        .Range(0, wanted)
                        .Select(_ => dealer.Fresh(Living[..ByLevel(6, 8, 10, 12)].Select(Judged))),
                ],
            };

    private Round FindOne(Dealer dealer)
    {
        // Level 1 and rounds with several answers always ask for the living; otherwise even
        // indexes do and odd ones ask for the lifeless. The test on wanted keeps the wrong choices
        // lifeless, which MakeRound relies on when it swaps in its own living answers.
        var wantsLiving = Level == 1 || wanted > 1 || dealer.Index % 2 == 0;
        var right = Judged(dealer.Rising(Share(wantsLiving ? Living : Lifeless)));
        return new()
        {
            Question = wantsLiving
                ? new("Which one is alive?", "¿Cuál tiene vida?")
                : new("Which one is not alive?", "¿Cuál no tiene vida?"),
            Hint = new("Living things grow, and they need water.", "Los seres vivos crecen y necesitan agua."),
            Explanation = right.Naming,
            Reminder = wantsLiving
                ? new("Look for one that grows.", "Busca uno que crezca.")
                : new("Look for one that never eats or drinks.", "Busca uno que nunca coma ni beba."),
            Right = [right],
            Wrong = [.. dealer.Some(Share(wantsLiving ? Lifeless : Living)).Select(Judged)],
        };
    }

    /// <summary>
    /// The verdict comes from the whole Living array, not from the part in play. Anything missing
    /// from it is called not alive, so a new living thing must be added there.
    /// </summary>
    private static Choice Judged(Thing thing) =>
        new(
            thing,
            thing,
            Living.Contains(thing)
                ? Says($"{thing.English.A} is alive.", $"{thing.Spanish.A} tiene vida.")
                : Says($"{thing.English.A} is not alive.", $"{thing.Spanish.A} no tiene vida.")
        );
}
