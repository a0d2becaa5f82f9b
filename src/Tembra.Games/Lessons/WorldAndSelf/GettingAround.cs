/*
 * Asks which traveller goes by land, air or water. A round draws a way, then one of that way's
 * travellers as the right answer, and takes the wrong ones from the other two ways. Travellers
 * decides by level whether vehicles, animals or both take part, for right and wrong answers alike.
 * Each choice is made by its own way, so its sentence tells where that thing really travels.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child tells what travels on land, on water and in the air: vehicles first, and then animals.</summary>
public sealed class GettingAround(int level) : Lesson(Strand.Community, level)
{
    /// <summary>Land, air and water.</summary>
    public static readonly IReadOnlyList<Way> Ways =
    [
        new(
            new("on land", "por tierra"),
            new("Look for wheels or legs, and no wings.", "Busca algo con ruedas o patas, y sin alas."),
            [Car, Bus, Bike, Truck, Train, Tractor],
            [Camel, Giraffe, Zebra, Cat]
        ),
        new(
            new("in the air", "por el aire"),
            new("Look for something that flies.", "Busca algo que vuele."),
            [Airplane, Helicopter, Rocket],
            [Butterfly, Eagle, Bee, Bat]
        ),
        new(
            new("in the water", "por el agua"),
            new("Look for something that floats or swims.", "Busca algo que flote o que nade."),
            [Boat, Ship, Canoe],
            [Fish, Whale, Dolphin, Shark]
        ),
    ];

    public override int Months => ByLevel(43, 47, 51, 55);
    public override Line Title => new("Land, water and air", "Tierra, agua y aire");
    public override Line Invitation =>
        new("Let's see how things get around!", "¡Vamos a ver qué va por tierra, por agua y por aire!");

    protected override Round MakeRound(Dealer dealer)
    {
        var way = dealer.Fresh(Ways);
        // Drawn from the same set that the level allows for the wrong answers.
        var right = way.Choice(dealer.Fresh(Travellers(way)));
        // The wrong choices are made by their own way, not by the one asked for: beside a car, a
        // boat still "travels in the water".
        return new()
        {
            Question = Says($"Which one travels {way.Where.English}?", $"¿Cuál viaja {way.Where.Spanish}?"),
            Hint = way.Clue,
            Explanation = right.Naming,
            Reminder = Says(
                $"Look for one that travels {way.Where.English}.",
                $"Busca uno que viaje {way.Where.Spanish}."
            ),
            Right = [right],
            Wrong = dealer.Some(Ways.Except([way]).SelectMany(other => Travellers(other).Select(other.Choice))),
        };
    }

    /// <summary>
    /// For land, level 1 gives Car and Bus, level 2 all six vehicles, level 3 the four animals and
    /// level 4 all ten. The first two vehicles of a way are thus the ones for beginners. All four
    /// arguments are worked out at every level, so each way needs at least two vehicles.
    /// </summary>
    private Thing[] Travellers(Way way) =>
        ByLevel(way.Vehicles[..2], way.Vehicles, way.Animals, [.. way.Vehicles, .. way.Animals]);

    /// <summary>
    /// Where ends a sentence in both languages. Clue serves at all levels, so it has to suit
    /// vehicles and animals alike, as in "wheels or legs".
    /// </summary>
    public sealed record Way(Line Where, Line Clue, Thing[] Vehicles, Thing[] Animals)
    {
        public Choice Choice(Thing thing) =>
            new(
                thing,
                thing,
                Says($"{thing.English.The} travels {Where.English}.", $"{thing.Spanish.The} viaja {Where.Spanish}.")
            );
    }
}
