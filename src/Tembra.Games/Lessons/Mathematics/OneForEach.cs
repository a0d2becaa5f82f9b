/*
 * Hands out burgers over a run of rounds, with the burger as the sole choice. MakeRound works out
 * from the round's index how many friends are served and hungry, and words the first, the last and
 * the middle rounds differently.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child matches one burger to each friend, and counts how many have been served.</summary>
public sealed class OneForEach() : Lesson(Strand.Counting, level: 1)
{
    /// <summary>
    /// Equals the number of rounds the wording is made for: at index 4 one friend is hungry, and at
    /// index 5 none would be.
    /// </summary>
    public const int Friends = 5;

    public override int Months => 39;
    public override Line Title => new("One for each", "Uno para cada uno");

    public override Line Invitation => new("Let's give them one each!", "¡Vamos a darles una a cada uno!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Served counts the burger about to be given, but hungry still includes the friend who
        // gets it. Index 0 gives 1 and 5, index 4 gives 5 and 1, so the two add up to 6 and not 5.
        var (served, hungry) = (dealer.Index + 1, Friends - dealer.Index);
        var question =
            served == 1 ? new("Give one burger to the bear.", "Dale una hamburguesa al oso.")
            : hungry == 1
                ? new(
                    "Only one friend is still hungry. Give the last burger.",
                    "Solo un amigo tiene hambre. Dale la última hamburguesa."
                )
            : Says(
                $"{English(hungry)} friends are still hungry. Give one of them a burger.",
                $"{Spanish(hungry)} amigos todavía tienen hambre. Dale una hamburguesa a uno."
            );
        // Serves as the reminder in all rounds, but as the hint only from the second, since the
        // first question already names the bear.
        var hint = new Line("Look for a friend who is still awake.", "Busca a un amigo que siga despierto.");
        return new()
        {
            Question = question,
            Hint = served == 1 ? new("Slide it up to his mouth.", "Súbela hasta su boca.") : hint,
            Explanation =
                served == 1
                    ? new("One burger for one friend.", "Una hamburguesa para un amigo.")
                    : Says(
                        $"That makes {English(served)} burgers for {English(served)} friends.",
                        $"Ya son {Spanish(served)} hamburguesas para {Spanish(served)} amigos."
                    ),
            Reminder = hint,
            Right = [Choices.Of(Pictures.Burger)],
            Wrong = [],
        };
    }
}
