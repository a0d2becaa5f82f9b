/*
 * Asks for a tower of rocks one step above or below a thing whose height is counted in rocks.
 * MakeRound picks the thing and its height by the same turn, takes the direction from the round
 * index, and offers towers at one rock above, level with and one rock below that height. The local
 * Tower draws each as a single column.
 */
namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child compares a tower of rocks with something that stands beside it.</summary>
public sealed class TallerAndShorter(int level) : Lesson(Strand.Measurement, level)
{
    private static readonly Thing[] Things =
    [
        Pictures.Bucket,
        Pictures.Flamingo,
        Pictures.Cactus,
        Pictures.Sandcastle,
        Pictures.Giraffe,
    ];

    public override int Months => ByLevel(48, 51, 55, 59);
    public override IReadOnlyList<Lesson> After => [new LongAndTall(level: 1)];
    public override Line Title => new("Taller and shorter", "Más alto y más bajo");
    public override Line Invitation => new("Let's build towers!", "¡Vamos a construir torres!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Each level starts one place further along Things, so the same round index brings a
        // different thing at the next level.
        var turn = dealer.Index + Level - 1;
        var thing = Things[turn % Things.Length];
        // Runs parallel to Things, so a change to one list needs the same change in the other: the
        // bucket is 2 rocks high, the flamingo 4. No height may fall below 2, since the lowest
        // tower is one rock less.
        var height = ((int[])[2, 4, 3, 3, 4])[turn % Things.Length];
        // For the bucket, a step of 1 makes 3 rocks right and 2 and 1 wrong; a step of -1 makes 1
        // right and 2 and 3 wrong. The tower of equal height is wrong both ways.
        var step = dealer.Index % 2 == 0 ? 1 : -1;
        var (english, spanish) = step > 0 ? ("taller", "más alta") : ("shorter", "más baja");
        return new()
        {
            Question = new(
                $"Build a tower that is {english} than {thing.English.The}.",
                $"Haz una torre {spanish} que {thing.Spanish.The}."
            ),
            Hint =
                step > 0
                    ? new("It must reach above the line.", "Tiene que pasar la línea.")
                    : new("It must stay below the line.", "Tiene que quedar debajo de la línea."),
            Explanation = new(
                $"The tower is {english} than {thing.English.The}.",
                $"La torre es {spanish} que {thing.Spanish.The}."
            ),
            Reminder =
                step > 0
                    ? new("Add more rocks.", "Pon más piedras.")
                    : new("Take some rocks away.", "Quita algunas piedras."),
            Shown = [thing],
            Quantities = [new(thing, height)],
            Right = [Tower(height + step)],
            Wrong = [Tower(height), Tower(height - step)],
        };

        Choice Tower(int rocks) =>
            new(
                rocks,
                Groups.Rows(Pictures.Rock, rocks, perRow: 1),
                new($"That tower is not {english}.", $"Esa torre no es {spanish}.")
            );
    }
}
