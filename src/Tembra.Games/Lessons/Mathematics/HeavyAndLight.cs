using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells which real thing would be the heaviest or the lightest.</summary>
/// <param name="isPair">For a game that offers only two, of which neither is the heaviest.</param>
/// <param name="sizeMisleads">
/// For a game that draws small things small: at times the heavy things are small, and the light ones large.
/// </param>
public sealed class HeavyAndLight(int level, bool isPair = false, bool sizeMisleads = false)
    : Lesson(Strand.Measurement, level)
{
    /// <summary>Everything in one class weighs many times as much as anything in the class before.</summary>
    private static readonly Thing[][] Classes =
    [
        [Feather, Leaf, Butterfly, Ladybug, Ant],
        [Apple, Banana, Pear, Shoe, Carrot],
        [Chair, Bike, Table, Sheep, Pig],
        [Elephant, Bus, Truck, Whale, Train],
    ];

    private static readonly Thing[] LargeButLight = [Balloon, Kite, Umbrella, Pillow];
    private static readonly Thing[] SmallButHeavy = [Brick, TreasureChest, Pumpkin];

    /// <summary>All that a child could hold in one hand, or in both.</summary>
    public static IReadOnlyCollection<Thing> Small { get; } = [.. Classes[0], .. Classes[1], .. SmallButHeavy];

    public override int Months => ByLevel(42, 47, 55, 59);
    public override Line Title => new("Heavy and light", "Pesado y liviano");
    public override Line Invitation =>
        new("Let's think about how much things weigh!", "¡Vamos a pensar cuánto pesan las cosas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var wantsHeavy = Level == 1 || dealer.Index % 2 == 0;
        var apart = ByLevel(3, 3, 2, 1);
        var lighter = dealer.Between(0, Classes.Length - 1 - apart);
        var (light, heavy) =
            sizeMisleads && dealer.Index % 3 == 1
                ? (LargeButLight, SmallButHeavy)
                : (Classes[lighter], Classes[lighter + apart]);
        var others = wantsHeavy ? light : heavy;
        var (thing, other) = (dealer.Fresh(wantsHeavy ? heavy : light), dealer.Fresh(others));
        var (more, spanish) = wantsHeavy ? ("heavier", "más") : ("lighter", "menos");
        var most =
            isPair ? more
            : wantsHeavy ? "the heaviest"
            : "the lightest";
        return new()
        {
            // Not "lightest", which could also be the palest.
            Question = Says(
                wantsHeavy ? $"Which one is {most}?"
                    : isPair ? "Which one weighs less?"
                    : "Which one weighs the least?",
                $"¿Cuál pesa {spanish}?"
            ),
            Hint = wantsHeavy
                ? new(
                    $"Which would be {(isPair ? "harder" : "the hardest")} to lift?",
                    "¿Cuál sería más difícil de levantar?"
                )
                : new(
                    $"Which would be {(isPair ? "easier" : "the easiest")} to lift?",
                    "¿Cuál sería más fácil de levantar?"
                ),
            Compares = true,
            Explanation = Says($"{thing.English.The} is {most}.", $"{thing.Spanish.The} pesa {spanish}."),
            Reminder = Says($"Look for something {more}.", $"Busca algo que pese {spanish}."),
            Right = [Choices.Of(thing)],
            Wrong = Choices.Of([other, .. dealer.Some(others.Where(one => one != other))]),
        };
    }
}
