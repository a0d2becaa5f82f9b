/*
 * Shows one animal at two sizes and asks for the longer, taller or shorter of them. MakeRound
 * works out from the round index which dimension and which direction to ask about, Comparative
 * turns that pair into agreeing words, and the local Naming puts those words into the feedback for
 * both answers. The two pictures come from one sprite, so the scale is what tells them apart.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child compares two animals of one kind, by turns in length and in height. There is one wrong answer.
/// </summary>
public sealed class TallAndLongAnimals(int level) : Lesson(Strand.Measurement, level)
{
    private static readonly Thing[] Long = [Pictures.Zebra, Pictures.Leopard, Pictures.Iguana, Pictures.Rhino];
    private static readonly Thing[] Tall = [Pictures.Giraffe, Pictures.Flamingo, Pictures.Llama];

    public override int Months => ByLevel(42, 46, 49, 53);
    public override IReadOnlyList<Lesson> After => [new BigAndSmall(level: 1)];
    public override Line Title => new("Longer, taller and shorter", "Más largo, más alto y más corto");

    public override Line Invitation => new("Let's compare some animals!", "¡Vamos a comparar animales!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The two patterns together give a cycle of four: index 0 asks for longer, 1 for taller, 2
        // for shorter in length and 3 for shorter in height.
        var (byLength, wantsMore) = (dealer.Index % 2 == 0, dealer.Index % 4 < 2);
        var animal = dealer.Fresh(byLength ? Long : Tall);
        var (wanted, other) = (Comparative(animal, byLength, wantsMore), Comparative(animal, byLength, !wantsMore));
        // The smaller copy grows from 0.55 to 0.82 of the larger as the level rises, which narrows
        // the difference to be seen.
        var (big, small) = (animal.Sprite.Scaled(1), animal.Sprite.Scaled(ByLevel(0.55f, 0.65f, 0.75f, 0.82f)));
        return new()
        {
            Question = Says(
                $"Which {animal.English} is {wanted.English}?",
                $"¿Qué {animal.Spanish} es {wanted.Spanish}?"
            ),
            Hint = byLength
                ? new("Look at each one from nose to tail.", "Mira desde la nariz hasta la cola.")
                : new("Look at each one from head to foot.", "Mira desde la cabeza hasta las patas."),
            Told = animal,
            Compares = true,
            Explanation = Naming(wanted),
            Reminder = Says($"Look for the {wanted.English} one.", $"Busca {animal.Spanish.The} {wanted.Spanish}."),
            Right = [new(wantsMore, wantsMore ? big : small, Naming(wanted))],
            Wrong = [new(!wantsMore, wantsMore ? small : big, Naming(other))],
        };

        // Takes the gender of "Ese" or "Esa" from the round's animal, so it must agree with the
        // ending that Comparative chose.
        Line Naming(Line size) =>
            Says($"That one is {size.English}.", $"{animal.Spanish.Agree("Ese", "Esa")} es {size.Spanish}.");
    }

    private static Line Comparative(Thing animal, bool byLength, bool isMore)
    {
        // English has one word for both kinds of "shorter", but Spanish needs "cort" for length
        // and "baj" for height, so the dimension matters even when less is wanted. The stems lack
        // their last vowel, which the animal's gender supplies below.
        var (english, stem) = (byLength, isMore) switch
        {
            (true, true) => ("longer", "larg"),
            (true, false) => ("shorter", "cort"),
            (false, true) => ("taller", "alt"),
            (false, false) => ("shorter", "baj"),
        };
        return new(english, $"más {stem}{animal.Spanish.Agree("o", "a")}");
    }
}
