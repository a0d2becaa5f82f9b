/*
 * Gives the child one puzzle per round, in which an animal must be joined to its goal. MakeRound
 * takes the puzzle at the dealer's index and words the round around its animal and goal. The
 * puzzle itself travels as the value of the one right choice, and there are no wrong ones.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child joins an animal to what it wants, round more and more obstacles. The right choice's value is the puzzle.
/// </summary>
public sealed class PlanningAPath() : Lesson(Strand.Geometry, level: 4)
{
    /// <summary>
    /// Played in this order, with 3, 4, 5, 5 and 6 obstacles (#). Each board has four rows of six
    /// characters, with one S and one G.
    /// </summary>
    private static readonly PathPuzzle[] Puzzles =
    [
        new(Rabbit, Carrot, Rock, "....#.", ".S..G.", "......", "#....#"),
        new(Turtle, Lettuce, Rock, "..#...", "S..#..", "#..G..", ".....#"),
        new(Dog, Bone, Pictures.Log, "#...#.", "...#.S", "G.....", "..#.#."),
        new(Squirrel, Acorn, Mushroom, "...#..", "S#...G", "..#.#.", "#....."),
        new(Duck, Nest, Rock, "..#...", "G.#.#S", "#.....", "..#..#"),
    ];

    private static readonly Line Hint = new(
        "Each piece must join the one before it.",
        "Cada pieza tiene que tocar la de antes."
    );

    public override int Months => 62;
    public override IReadOnlyList<Lesson> After => [new RouteWords(level: 1)];
    public override Line Title => new("Planning a path", "Planear un camino");
    public override Line Invitation => new("Let's build paths for them!", "¡Vamos a hacerles caminos!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The index is not wrapped round, so a round past the fifth would throw. The number of
        // rounds must not exceed the number of puzzles.
        var puzzle = Puzzles[dealer.Index];
        // The animal also chooses the wording below: the duck gets a stream, the others a path.
        // Another swimmer would need its own test in both the question and the explanation.
        var (animal, goal) = (puzzle.Animal, puzzle.Goal);
        return new()
        {
            Question =
                Says(
                    $"{animal.English.The} is looking for {goal.English.The}.",
                    $"{animal.Spanish.The} busca {goal.Spanish.The}."
                )
                + (
                    animal == Duck
                        ? new Line("Make a stream to get there.", "Haz un arroyo para que llegue.")
                        : new Line("Build a path to get there.", "Haz un camino para que llegue.")
                ),
            Hint = Hint,
            Explanation =
                new Line("All the pieces join.", "Todas las piezas se unen.")
                + (
                    animal == Duck
                        ? new Line("What a good stream!", "¡Qué buen arroyo!")
                        : new Line("What a good path!", "¡Qué buen camino!")
                ),
            Reminder = Hint,
            Right = [new(puzzle, animal, Line.Empty)],
            Wrong = [],
        };
    }
}
