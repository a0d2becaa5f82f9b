/*
 * Makes rounds in which one thing is shown in several places and only the place tells the pictures
 * apart. The level and the round's index choose a set of positions, one of them becomes the
 * answer, and the rest of the same set supply the wrong choices. Words, clue and picture come from
 * the Position, so the question always agrees with what is drawn.
 */
using static Tembra.Games.Lessons.Literacy.Position;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child finds the picture in which something is on, under, in, behind or next to something else.
/// </summary>
public sealed class PositionWords(int level, Thing? subject = null) : Lesson(Strand.Vocabulary, level)
{
    private static readonly Thing[] Hiders =
    [
        Pictures.Cat,
        Pictures.Dog,
        Pictures.Ball,
        Pictures.Rabbit,
        Pictures.Chick,
        Pictures.TeddyBear,
    ];
    /// <summary>
    /// Each set keeps to one piece of furniture, so the choices of a round differ by place and not
    /// by what stands there.
    /// </summary>
    private static readonly Position[] AtTable = [OnTable, UnderTable, NextToTable],
        AtBox = [InBox, OnBox, NextToBox];

    /// <summary>What is behind or in front of a box is also rather next to it, so those never meet.</summary>
    private static readonly Position[] AroundBox = [BehindBox, InFrontOfBox, InBox, OnBox];

    public override int Months => ByLevel(40, 45, 51, 55);
    public override Line Title =>
        Level <= 2
            ? new("On, under, in, next to", "Encima, debajo, dentro, al lado")
            : new("Behind and in front", "Detrás y delante");
    public override Line Invitation => new("Let's see where things are!", "¡Vamos a ver dónde están las cosas!");

    protected override Round MakeRound(Dealer dealer)
    {
        // A subject given to the constructor is used in every round; without one the dealer picks
        // from Hiders.
        var thing = subject ?? dealer.Fresh(Hiders);
        var sets = ByLevel<Position[][]>([AtTable], [AtBox, AtTable], [AtTable, AroundBox], [AroundBox]);
        // Rounds take turns between the sets of the level. At level 2, index 0 gives the box, 1
        // the table and 2 the box again; a level with one set stays with it.
        var places = sets[dealer.Index % sets.Length];
        var place = dealer.Fresh(places);

        // Builds right and wrong choices alike. Its naming sentence for the right place also
        // serves as the explanation.
        Choice At(Position position) =>
            new(
                position,
                position.Showing(thing),
                Says(
                    $"There, {thing.English.The} is {position.Where.English}.",
                    $"Ahí está {thing.Spanish.The}, {position.Where.Spanish}."
                )
            );

        return new()
        {
            Question = Says(
                $"Find {thing.English.The} {place.Where.English}.",
                $"Busca {thing.Spanish.The} que está {place.Where.Spanish}."
            ),
            Hint = place.Clue,
            Explanation = At(place).Naming,
            Reminder = Says($"Look {place.Where.English}.", $"Busca {place.Where.Spanish}."),
            Right = [At(place)],
            Wrong = [.. dealer.Some(places.Except([place])).Select(At)],
        };
    }
}
