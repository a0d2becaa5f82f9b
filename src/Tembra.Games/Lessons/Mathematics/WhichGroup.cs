/*
 * Draws a kind and one of its members, then asks which group that member belongs to. MakeRound
 * turns the right kind and some others into answers through Group. Group reads the drawn thing and
 * kind from the round around it, and picks its pictures to suit them.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child sees one thing and finds the group that it belongs to.</summary>
public sealed class WhichGroup(int level) : Lesson(Strand.Classifying, level)
{
    public override int Months => ByLevel(42, 46, 50, 54);
    public override IReadOnlyList<Lesson> After => [new Sorting(level: 1)];
    public override Line Title => new("Sorting into groups", "Clasificar en grupos");

    public override Line Invitation =>
        new("Let's put things where they belong!", "¡Vamos a poner cada cosa en su lugar!");

    protected override Round MakeRound(Dealer dealer)
    {
        var kind = dealer.Rising(Share(Kind.All));
        var thing = dealer.Any(kind.Members);
        return new()
        {
            Question = Says(
                $"Which group does {thing.English.The} belong to?",
                $"¿En qué grupo va {thing.Spanish.The}?"
            ),
            Hint = new("Look for things of the same kind.", "Busca cosas del mismo tipo."),
            Explanation = kind.Includes(thing),
            Reminder = Says($"Look for the {kind.Many.English}.", $"Busca donde hay {kind.Many.Spanish}."),
            Shown = [thing],
            Right = [Group(kind)],
            Wrong = [.. dealer.Some(Kind.All.Except([kind])).Select(Group)],
        };

        // Shows up to two members, without the thing asked about, which would give the answer
        // away. In a wrong group, members that are alike to the thing sort last, since false comes
        // before true, so they appear only when fewer than two others exist. The sort is stable,
        // so ties keep their shuffled order.
        Choice Group(Kind of) =>
            new(
                of,
                Groups.Line([
                    .. dealer
                        .Shuffled(of.Members.Except([thing]))
                        .OrderBy(member => of != kind && Kind.AreAlike(thing, member))
                        .Take(2)
                        .Select(member => member.Sprite),
                ]),
                of.Naming
            );
    }
}
