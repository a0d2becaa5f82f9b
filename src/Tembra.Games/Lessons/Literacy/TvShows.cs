/*
 * Names one kind of thing as the theme of a show and asks for two things that belong to it. Each
 * entry of Shows carries its own spoken lines and its things, and MakeRound takes the shows in
 * turn by the dealer's index. The right choices come from the current show and the wrong ones from
 * the others, so a thing must be listed in one show only.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>Each show is about one kind of thing, and the child finds the two things of that kind.</summary>
public sealed class TvShows() : Lesson(Strand.Vocabulary, level: 2)
{
    /// <summary>From the most familiar kind to the least.</summary>
    private static readonly Show[] Shows =
    [
        new(
            new("This is the animal show! Find two animals.", "¡Es el programa de animales! Busca dos animales."),
            new("Animals are alive. They eat and move.", "Los animales están vivos. Comen y se mueven."),
            new("Both of those are animals.", "Los dos son animales."),
            [Lion, Elephant, Monkey, Zebra]
        ),
        new(
            new("This is the cooking show! Find two foods.", "¡Es el programa de cocina! Busca dos alimentos."),
            new("Food is what we eat.", "Los alimentos son lo que comemos."),
            new("Both of those are foods.", "Los dos son alimentos."),
            [Carrot, Bread, Cheese, Banana]
        ),
        new(
            new(
                "This is the dress-up show! Find two things to wear.",
                "¡Es el programa de la ropa! Busca dos prendas de ropa."
            ),
            new("Look for things that we put on.", "Busca cosas que nos ponemos."),
            new("Both of those are clothes.", "Las dos son prendas de ropa."),
            [Shirt, Dress, Coat, Pants]
        ),
        new(
            new("This is the travel show! Find two vehicles.", "¡Es el programa de viajes! Busca dos vehículos."),
            new("Vehicles take us from place to place.", "Los vehículos nos llevan de un lugar a otro."),
            new("Both of those are vehicles.", "Los dos son vehículos."),
            [Bus, Airplane, Boat, Pictures.Car]
        ),
        new(
            new("This is the music show! Find two instruments.", "¡Es el programa de música! Busca dos instrumentos."),
            new("We play instruments to make music.", "Con los instrumentos hacemos música."),
            new("Both of those are instruments.", "Los dos son instrumentos."),
            [Drum, Guitar, Trumpet, Violin]
        ),
    ];

    /// <summary>
    /// A single number rather than one for each level, because the constructor fixes the level at
    /// 2.
    /// </summary>
    public override int Months => 42;
    public override IReadOnlyList<Lesson> After => [new FindBothOfAKind(level: 1)];
    public override Line Title => new("Words for kinds of things", "Palabras para grupos de cosas");

    public override Line Invitation =>
        new("Let's find what belongs in each show!", "¡Busquemos qué va en cada programa!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Walks through the table from the top and starts over after the last show: index 4 is the
        // music show, and index 5 is the animals again.
        var show = Shows[dealer.Index % Shows.Length];
        // Each other show that is picked gives one thing, so the wrong choices don't offer a
        // second pair to find. For the animal show, Lion and Zebra could stand beside Carrot,
        // Shirt and Bus.
        return new()
        {
            Question = show.Question,
            Hint = show.Hint,
            Explanation = show.Explanation,
            Reminder = new("It belongs in another show.", "Eso va en otro programa."),
            Right = Choices.Of(dealer.Shuffled(show.Things).Take(2)),
            Wrong = Choices.Of(dealer.Some(Shows.Except([show])).Select(other => dealer.Fresh(other.Things))),
        };
    }

    /// <summary>
    /// Things needs at least two entries: Take(2) would quietly give fewer, while the question
    /// still asks for two. The lines name the kind themselves, so they must be changed along with
    /// the things.
    /// </summary>
    private sealed record Show(Line Question, Line Hint, Line Explanation, Thing[] Things);
}
