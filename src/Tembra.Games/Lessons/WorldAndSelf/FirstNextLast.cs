/*
 * Has the child put three stages of growing or making in order. A round draws one sequence from a
 * fixed table and hands its three things over as the right answers, in the order in which the
 * table lists them. The sequence's story serves twice, as the explanation and inside the reminder.
 * Where the last thing could also be taken for the first, the sequence brings a sentence of its
 * own, which is put before the common question.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child orders three stages: how things grow, and later how they are made. The right answers come in order.
/// </summary>
public sealed class FirstNextLast(int level) : Lesson(Strand.Life, level)
{
    /// <summary>
    /// The things in each entry must stand in the order of its story, since nothing sorts them
    /// later. Sprout and Tree occur in several places: Tree ends the acorn's sequence but begins
    /// those of the pie and the chair. Two entries, those ending in Sunflower and in Tree, pass a
    /// third argument that names the end, as both can be seen as circles.
    /// </summary>
    private static readonly Stages[] Sequences =
    [
        // Not a hen, since she might as well come first, and lay the egg.
        new(
            [Egg, Chick, Rooster],
            new(
                "A chick hatches from the egg, and grows into a rooster.",
                "Del huevo sale un pollito, que crece y se hace gallo."
            )
        ),
        new(
            [Baby, Girl, Grandma],
            new(
                "A baby grows into a big girl, and one day into a grandma.",
                "La bebé crece y se hace niña. Un día será abuela."
            )
        ),
        new(
            [Seed, Sprout, Sunflower],
            new(
                "A seed sprouts, and grows into a flower.",
                "De la semilla sale una plantita, y la plantita da una flor."
            ),
            new("How does a sunflower grow?", "¿Cómo crece un girasol?")
        ),
        new(
            [Acorn, Sprout, Tree],
            new(
                "An acorn sprouts, and grows into a tree.",
                "De la bellota sale una plantita, que crece y se hace árbol."
            ),
            new("How does a tree grow?", "¿Cómo crece un árbol?")
        ),
        new(
            [Baby, Boy, Grandpa],
            new(
                "A baby grows into a big boy, and one day into a grandpa.",
                "El bebé crece y se hace niño. Un día será abuelo."
            )
        ),
        new(
            [Cow, Milk, Cheese],
            new(
                "The cow gives milk, and we make cheese from the milk.",
                "La vaca da leche, y con la leche se hace queso."
            )
        ),
        new(
            [Tree, Apple, Pie],
            new(
                "The tree grows apples, and we make a pie from the apples.",
                "El árbol da manzanas, y con las manzanas hacemos un pay."
            )
        ),
        new(
            [Sheep, Yarn, Scarf],
            new(
                "We make yarn from the sheep's wool, and then a scarf from the yarn.",
                "La oveja da lana, y con la lana se teje una bufanda."
            )
        ),
        new(
            [Wheat, Bread, Sandwich],
            new(
                "We make bread from wheat, and then a sandwich from the bread.",
                "Con el trigo hacemos pan, y con el pan hacemos un sándwich."
            )
        ),
        new(
            [Tree, Pictures.Log, Chair],
            new(
                "The tree gives wood, and we make a chair from the wood.",
                "El árbol da madera, y con la madera hacemos una silla."
            )
        ),
    ];

    public override int Months => ByLevel(54, 56, 58, 60);
    /// <summary>
    /// Names the lesson with two things at level 2, whatever the level of this one. The body runs
    /// at each read, so every call makes a new list and a new lesson.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new FirstAndNext(level: 2)];
    public override Line Title => new("First, next and last", "Primero, después y al final");
    public override Line Invitation => new("Let's put things in order!", "¡Vamos a poner las cosas en orden!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The question, the story and the right answers all come from this one sequence, so they
        // cannot contradict each other.
        var sequence = dealer.Rising(Share(Sequences));
        // About is null for most sequences, and Line.Empty then takes its place in the sum. With
        // the acorn the child hears "How does a tree grow?" before the common question; with the
        // egg, the common question alone. The reminder tells the whole story again, which gives
        // the order away. Rock is the one wrong answer, and it occurs in none of the sequences, so
        // it can never be a stage of the one drawn.
        return new()
        {
            Question =
                (sequence.About ?? Line.Empty)
                + new Line("What comes first, next and last?", "¿Qué va primero, después y al final?"),
            Hint = new("Think about how it all begins.", "Piensa en cómo empieza todo."),
            Explanation = sequence.Story,
            Reminder = new Line("Listen.", "Escucha.") + sequence.Story,
            Right = Choices.Of(sequence.Things),
            Wrong = [Choices.Of(Rock)],
        };
    }

    /// <param name="About">Tells where it ends, if the last thing might as well come first: a tree bears acorns.</param>
    private sealed record Stages(Thing[] Things, Line Story, Line? About = null);
}
