/*
 * Shows a letter in one case and asks for the same letter in the other. MakeRound draws a small
 * letter, derives its capital, and then decides which of the two is shown and which is wanted. The
 * spoken lines and the choices all follow from that decision, so they can't disagree about the
 * case.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child sees a letter and finds its partner in the other case.</summary>
public sealed class UpperAndLowerCase(int level) : Lesson(Strand.Letters, level)
{
    /// <summary>From those whose two forms look the same to those whose forms are least alike.</summary>
    private const string EasyToHard = "cosvxzwkpumjytfilhnearbdgq";

    public override int Months => ByLevel(53, 56, 59, 62);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 1)];
    public override Line Title => new("Capital and lowercase letters", "Mayúsculas y minúsculas");
    public override Line Invitation =>
        new("Every capital letter has a little partner!", "¡Cada mayúscula tiene su minúscula!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The letters are handed on in their order of difficulty, so reordering the string changes
        // what the child meets.
        var small = dealer.Rising(Share([.. EasyToHard]));
        // The invariant form keeps i paired with a plain I, even on a device set to Turkish.
        var capital = char.ToUpperInvariant(small);
        // By itself, a small l could be a capital I.
        var wantsSmall = Level <= 2 || small == 'l' || dealer.Index % 2 == 0;
        // Levels 1 and 2 show the capital each time. Above them the direction alternates: with g,
        // an even index shows G and wants g, and an odd one shows g and wants G.
        var (shown, wanted) = wantsSmall ? (capital, small) : (small, capital);
        var find = wantsSmall
            ? Says($"Find lowercase {Letter(small)}.", $"Busca la {Letter(small)} minúscula.")
            : Says($"Find capital {Letter(capital)}.", $"Busca la {Letter(capital)} mayúscula.");
        var given = wantsSmall
            ? Says($"This is capital {Letter(capital)}.", $"Esta es la {Letter(capital)} mayúscula.")
            : Says($"This is lowercase {Letter(small)}.", $"Esta es la {Letter(small)} minúscula.");
        return new()
        {
            Question = given + find,
            Hint = new("Both letters have the same name.", "Las dos letras se llaman igual."),
            Explanation = Says(
                $"Capital {Letter(capital)} goes with lowercase {Letter(small)}.",
                $"La {Letter(capital)} mayúscula va con la {Letter(small)} minúscula."
            ),
            Reminder = find,
            Shown = [Lettering.Of($"{shown}")],
            Right = [Choices.Letter(wanted)],
            Wrong = [.. Alphabet.Of(dealer).Besides(dealer, wanted, Level == TopLevel).Select(Choices.Letter)],
        };
    }
}
