/*
 * Offers three groups, each pictured by two sample members, and asks where another thing belongs.
 * The level alone picks the kinds, so the groups stay the same while the index moves the right
 * answer from one to the next. MakeRound draws the thing from the members that Group does not
 * picture.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sorts things into the same three groups throughout. Each group gets one in every three rounds.
/// </summary>
public sealed class SortIntoThree(int level) : Lesson(Strand.Classifying, level)
{
    private const int GroupCount = 3;

    /// <summary>How many of a kind's members stand for it.</summary>
    private const int Samples = 2;

    public override int Months => ByLevel(43, 48, 53, 57);
    public override IReadOnlyList<Lesson> After => [new WhichGroup(level: 1)];
    public override Line Title => new("Sorting into three groups", "Clasificar en tres grupos");
    public override Line Invitation =>
        new("Let's put things where they belong!", "¡Vamos a poner cada cosa en su lugar!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Depends on the order of Kind.All: level 1 takes the first three kinds, level 4 the
        // eighth to tenth. With fewer than ten kinds, the index below could run past the list.
        var kinds = Kind.All.Skip(ByLevel(0, 1, 6, 7)).Take(GroupCount).ToList();
        var kind = kinds[dealer.Index % GroupCount];
        var others = kinds.Except([kind]).ToList();
        // Skips the samples, so the answer is not already in the picture, and drops members that
        // another group could hold as well. Each kind needs at least one member left after that.
        var thing = dealer.Fresh(kind.Members[Samples..].Where(member => !others.Exists(of => of.CouldHold(member))));
        return new()
        {
            Question = Says($"Where does {thing.English.The} belong?", $"¿Dónde va {thing.Spanish.The}?"),
            Hint = new("Look for things of the same kind.", "Busca cosas del mismo tipo."),
            Explanation = kind.Includes(thing),
            Reminder = Says($"Look for the {kind.Many.English}.", $"Busca donde hay {kind.Many.Spanish}."),
            Shown = [thing],
            Right = [Group(kind)],
            Wrong = [.. others.Select(Group)],
        };
    }

    private static Choice Group(Kind kind) =>
        new(kind, Groups.Line([.. kind.Members[..Samples].Select(member => member.Sprite)]), kind.Naming);
}
