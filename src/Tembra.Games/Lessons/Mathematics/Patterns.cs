/*
 * Turns a unit of letters, such as ABB, into a row of things and asks for its last piece.
 * MakeRound gathers the things, picks the unit by progress, and maps letters to things; the
 * pictures, the chant and the answer all come from that one unit.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees a pattern three times over, with its last piece missing.</summary>
public sealed class Patterns(int level, Thing? subject = null) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// Also the number of letters a unit may use, A to D. The things left over become wrong
    /// choices, so there are three of those in a round.
    /// </summary>
    private const int Pieces = 4;

    public override int Months => ByLevel(45, 51, 56, 60);
    public override IReadOnlyList<Lesson> After => [new CopyThePattern(level: 1)];
    public override Line Title => new($"Patterns: {string.Join(", ", Units)}", $"Patrones: {string.Join(", ", Units)}");
    public override Line Invitation => new("Let's finish some patterns!", "¡Vamos a completar patrones!");
    private string[] Units => ByLevel<string[]>(["AB"], ["AB", "AAB", "ABB"], ["ABB", "ABC"], ["ABC", "AABB", "ABAC"]);

    protected override Round MakeRound(Dealer dealer)
    {
        List<Thing> things = [dealer.Counter(subject)];
        while (things.Count < Pieces)
            things.Add(dealer.CounterBesides([.. things]));
        // Lets the first thing drawn play A in even rounds and B in odd ones.
        if (dealer.Index % 2 == 1)
            (things[0], things[1]) = (things[1], things[0]);

        // Progress 0.5 with three units gives 1.5, cut to index 1. A progress of 1 would give 3,
        // past the end, so the index is held at 2.
        var letters = Units[Math.Min((int)(dealer.Progress * Units.Length), Units.Length - 1)];
        Thing[] unit = [.. letters.Select(letter => things[letter - 'A'])];
        Sprite[] pictures = [.. unit.Select(thing => thing.Sprite)];
        var chant = Says(
            string.Join(", ", unit.Select(thing => thing.English)) + ".",
            string.Join(", ", unit.Select(thing => thing.Spanish)) + "."
        );
        // GapAt is the middle of the last piece as a share of the row: 2.5 / 3, about 0.83, for a
        // unit of three.
        return new()
        {
            Question = new("Look at the pattern. What comes next?", "Mira el patrón. ¿Qué sigue?"),
            Hint = new("Say the pattern out loud.", "Di el patrón en voz alta."),
            Explanation = chant + new Line("The pattern repeats.", "El patrón se repite."),
            Reminder = new Line("Listen.", "Escucha.") + chant + chant,
            Shown =
            [
                Groups.Line(pictures),
                Groups.Line(pictures),
                Groups.Line([.. pictures[..^1], Choices.GapFor(pictures[^1])]),
            ],
            GapAt = (unit.Length - 0.5f) / unit.Length,
            Right = [Choices.Of(unit[^1])],
            Wrong = Choices.Of(things.Except([unit[^1]])),
        };
    }
}
