/*
 * Tells a story of two pages and asks one question that has an answer on each of them. Tales holds
 * the stories, and MakeRound picks one by level and index, then turns the two pages into the right
 * choices and the story's strangers into wrong ones. Each right choice carries its page as its
 * value, so whoever handles the round can reach the picture and words from there. The words of the
 * pages are not part of the question itself; here they are spoken again in the hint and the
 * reminder.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child hears a story of two pages and finds one thing from each. A right answer's value is its page.
/// </summary>
public sealed class TwoPageStories(int level) : Lesson(Strand.Books, level)
{
    /// <summary>
    /// The one question has to fit both pages: "What did Bear eat?" is answered by the apple and by
    /// the honey. The second page leans on the first, with words such as "still" and "then", so the
    /// two can't be swapped. In each page the thing also appears in the picture and in the words,
    /// and all three must be changed together.
    /// </summary>
    private static readonly Tale[] Tales =
    [
        new(
            Bear,
            new("What did Bear eat?", "¿Qué comió Oso?"),
            new(
                Apple,
                new(Setting.Meadow, new Role(Bear, Deed.Holds, Apple)),
                new("Bear woke up hungry. He ate an apple.", "Oso despertó con hambre. Se comió una manzana.")
            ),
            new(
                Honey,
                new(Setting.Meadow, new Role(Bear, Deed.Holds, Honey)),
                new("He was still hungry, so he ate some honey.", "Seguía con hambre, así que comió miel.")
            ),
            [Cheese, Carrot, Pizza]
        ),
        new(
            Rabbit,
            new("What did Rabbit put on?", "¿Qué se puso Coneja?"),
            new(
                Scarf,
                new(Setting.Ice, new Role(Rabbit, Deed.Wears, Scarf)),
                new("It was cold, so Rabbit put on a scarf.", "Hacía frío, y Coneja se puso una bufanda.")
            ),
            new(
                Coat,
                new(Setting.Ice, new Role(Rabbit, Deed.Wears, Coat)),
                new("Then it snowed, and she put on a coat.", "Luego nevó, y se puso un abrigo.")
            ),
            [Crown, Sunglasses, Sandal]
        ),
        new(
            Fox,
            new("Who did Fox meet?", "¿A quiénes vio Zorro?"),
            new(
                Frog,
                new(Setting.Pond, new(Fox), new(Frog)),
                new(
                    "Fox went for a walk. At the pond he met a frog.",
                    "Zorro salió a pasear. En el estanque vio una rana."
                )
            ),
            new(
                Owl,
                new(Setting.Hills, new(Fox), new(Owl)),
                new("On the way home, he met an owl.", "De regreso a casa, vio un búho.")
            ),
            [Pig, Snake, Horse]
        ),
        new(
            Mouse,
            new("What did Mouse play?", "¿Qué tocó Ratón?"),
            new(
                Drum,
                new(Setting.Playroom, new Role(Mouse, Deed.Holds, Drum)),
                new("Mouse wanted music. He played a drum.", "Ratón quería música. Tocó un tambor.")
            ),
            new(
                Guitar,
                new(Setting.Playroom, new Role(Mouse, Deed.Holds, Guitar)),
                new("That was too loud, so he played a guitar.", "Sonaba muy fuerte, así que tocó una guitarra.")
            ),
            [Piano, Trumpet, Bell]
        ),
        new(
            Turtle,
            new("How did Turtle travel?", "¿En qué viajó Tortuga?"),
            new(
                Bus,
                new(Setting.City, new Role(Turtle, Deed.Rides, Bus)),
                new(
                    "Turtle went to see her grandma. She took a bus.",
                    "Tortuga fue a ver a su abuela. Tomó un autobús."
                )
            ),
            new(
                Boat,
                new(Setting.Coast, new Role(Turtle, Deed.Sails, Boat)),
                new("At the lake, she got into a boat.", "Al llegar al lago, se subió a un barquito.")
            ),
            [Airplane, Bike, Tractor]
        ),
    ];

    public override int Months => ByLevel(55, 59, 63, 67);
    public override IReadOnlyList<Lesson> After => [new PageByPage(level: 2)];
    public override Line Title => new("Two things from a story", "Dos cosas de un cuento");
    public override Line Invitation =>
        new("It's story time. Listen closely!", "Es la hora del cuento. ¡Escucha con atención!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The level shifts the starting point, so that different levels open with different
        // stories: at index 0, level 1 gets Bear and level 2 gets Rabbit. The remainder wraps
        // around, so level 4 at index 3 gives 6 % 5, which is Rabbit again.
        var (hero, question, first, second, strangers) = Tales[(Level - 1 + dealer.Index) % Tales.Length];
        // Retells both pages in story order. It serves as hint and as reminder, because the child
        // may have forgotten either page.
        var again = new Line("Listen again.", "Escucha otra vez.") + first.Words + second.Words;
        // The right choices are made in page order, and each is a copy of the plain choice with
        // its page added as the value.
        return new()
        {
            Question = question + new Line("Find both.", "Busca las dos respuestas."),
            Hint = again,
            Explanation = new("Both were in the story.", "Las dos cosas salen en el cuento."),
            Reminder = again,
            Shown = [first.Picture.Portrait],
            Right = [.. new[] { first, second }.Select(page => Choices.Of(page.Thing) with { Value = page })],
            Wrong = Choices.Of(dealer.Some(strangers)),
        };
    }

    /// <param name="Picture">Shows the thing: nothing is asked about it until the page is closed.</param>
    public sealed record Page(Thing Thing, Tableau Picture, Line Words);

    /// <summary>
    /// Strangers must hold neither page's thing, or a right answer would also be offered as a wrong
    /// one. They are close in kind to the answers, such as other instruments beside the drum and
    /// guitar, so knowing the kind is not enough.
    /// </summary>
    private sealed record Tale(Thing Hero, Line Question, Page First, Page Second, Thing[] Strangers);
}
