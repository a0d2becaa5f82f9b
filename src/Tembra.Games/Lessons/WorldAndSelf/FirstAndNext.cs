/*
 * Asks which of two linked things comes first. Each round draws one entry from a fixed table, by
 * way of Share and the dealer's Rising, and that entry fills the round: its link opens the
 * question, its earlier thing is the right answer, its later one the wrong answer, and its story
 * the explanation. The hint and the reminder are the same for all pairs, so they must fit growing
 * and making alike.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child tells which of two things comes first, as one grows or turns into the other. There is one wrong answer.
/// </summary>
public sealed class FirstAndNext(int level) : Lesson(Strand.Life, level)
{
    /// <summary>
    /// Links the five pairs in which a living thing grows or changes; Made links the five in which
    /// people make something.
    /// </summary>
    private static readonly Line Turns = new("One turns into the other.", "Al crecer, cambia mucho.");
    private static readonly Line Made = new("We use one to make the other.", "Una cosa se hace con la otra.");

    /// <summary>
    /// The earlier thing stands first in each entry, and that position alone decides which answer
    /// is right. Chick is wrong beside Egg but right beside Hen, and Sprout likewise changes sides,
    /// so an answer is right only within its pair.
    /// </summary>
    private static readonly Change[] Changes =
    [
        new(Egg, Chick, Turns, new("A chick hatches from the egg.", "El pollito sale del huevo.")),
        new(Strawberry, Jam, Made, new("We can make jam from strawberries.", "Con fresas podemos hacer mermelada.")),
        new(Chick, Hen, Turns, new("A chick grows into a hen.", "El pollito crece y se hace gallina.")),
        new(Sprout, Tree, Turns, new("A sprout grows into a tree.", "La plantita crece y se hace árbol.")),
        new(Seed, Sprout, Turns, new("A sprout grows from the seed.", "De la semilla nace una plantita.")),
        new(
            Caterpillar,
            Butterfly,
            Turns,
            new("A caterpillar turns into a butterfly.", "La oruga se convierte en mariposa.")
        ),
        new(
            Corn,
            Popcorn,
            Made,
            new("Popcorn is made from corn.", "Con los granos secos del elote se hacen palomitas.")
        ),
        new(Yarn, Scarf, Made, new("The scarf is made from yarn.", "La bufanda se teje con estambre.")),
        new(Milk, Cheese, Made, new("Cheese is made from milk.", "El queso se hace con leche.")),
        new(Wheat, Bread, Made, new("Bread is made from wheat.", "El pan se hace con trigo.")),
    ];

    public override int Months => ByLevel(48, 52, 56, 60);
    public override Line Title => new("What comes first", "Qué va primero");
    public override Line Invitation => new("Let's put things in order!", "¡Vamos a poner las cosas en orden!");

    protected override Round MakeRound(Dealer dealer)
    {
        // All parts of the round must come from this one draw. With Egg and Chick, the child hears
        // "One turns into the other. Which one comes first?", Egg is right and Chick wrong.
        var change = dealer.Rising(Share(Changes));
        return new()
        {
            Question = change.Link + new Line("Which one comes first?", "¿Cuál va primero?"),
            Hint = new("Think about how it all begins.", "Piensa en cómo empieza todo."),
            Compares = true,
            Explanation = change.Story,
            Reminder = new("That comes later. Look for what comes first.", "Eso va después. Busca lo que va primero."),
            IsInOrder = true,
            Right = [Choices.Of(change.First)],
            Wrong = [Choices.Of(change.Next)],
        };
    }

    /// <param name="Link">How the two belong together, without telling which is which.</param>
    private sealed record Change(Thing First, Thing Next, Line Link, Line Story);
}
