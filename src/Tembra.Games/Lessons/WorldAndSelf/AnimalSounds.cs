/*
 * Asks which animal makes a given sound, with a table of animals, their calls and a clue about
 * each. MakeRound narrows the table with Share, lets the dealer pick the animal to find, and draws
 * the wrong answers from the rest of the same narrowed list. Calling turns both the right and the
 * wrong animals into choices, so each one comes with a sentence that names its own sound.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child hears what an animal says and finds it.</summary>
public sealed class AnimalSounds(int level) : Lesson(Strand.Life, level)
{
    /// <summary>
    /// Each animal stands in one row only, because MakeRound drops the answer from the wrong
    /// choices by its animal. A call is put into the middle of a sentence, so it has no capital and
    /// no period; a clue is spoken alone and is a whole sentence. The clue must not give away the
    /// name or the sound.
    /// </summary>
    private static readonly (Thing Animal, Line Call, Line Clue)[] Calls =
    [
        (Cow, new("moo", "muu"), new("It gives us milk.", "Nos da leche.")),
        (
            Dog,
            new("woof, woof", "guau, guau"),
            new("It wags its tail.", "Este animal mueve la cola cuando está contento.")
        ),
        (Cat, new("meow", "miau"), new("It has whiskers, and it purrs.", "Tiene bigotes y ronronea.")),
        (
            Duck,
            new("quack, quack", "cuac, cuac"),
            new("It has feathers, and it swims.", "Tiene plumas y le gusta nadar.")
        ),
        (
            Pig,
            new("oink, oink", "[oinc=óink], [oinc=óink]"),
            new("It is pink, with a curly tail.", "Es de color rosa y tiene la cola rizada.")
        ),
        (Sheep, new("[baa=bah]", "bee"), new("It has soft wool.", "Tiene lana suave.")),
        (Chick, new("peep, peep", "pío, pío"), new("It is little and yellow.", "Es pequeño y amarillo.")),
        (Frog, new("ribbit", "croac"), new("It is green, and it hops.", "Es verde y salta.")),
        (
            Rooster,
            new("cock-a-doodle-doo", "quiquiriquí"),
            new("It wakes up the farm.", "Este animal despierta a toda la granja.")
        ),
        (Owl, new("hoot, hoot", "uh, uh"), new("It is awake at night.", "Está despierto de noche.")),
        (
            Turkey,
            new("gobble, gobble", "[glu=glú], [glu=glú]"),
            new("Its tail opens like a fan.", "Su cola se abre como un abanico.")
        ),
        (Donkey, new("hee-haw", "ía, ía"), new("It has long ears.", "Tiene las orejas largas.")),
    ];

    public override int Months => ByLevel(36, 40, 46, 50);
    public override Line Title => new("Animal sounds", "Los sonidos de los animales");
    public override Line Invitation => new("Let's listen to the animals!", "¡Vamos a escuchar a los animales!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The answer and the wrong choices both come from this list, so a round never offers an
        // animal from outside it.
        var known = Share(Calls);
        var (animal, call, clue) = dealer.Rising(known);
        // This line is also the reminder, so the child hears the sound again and not only the
        // clue.
        var question = Says($"Who says {call.English}?", $"¿Quién hace {call.Spanish}?");
        var right = Calling(animal, call);
        return new()
        {
            Question = question,
            Hint = clue,
            Explanation = right.Naming,
            Reminder = question,
            Right = [right],
            Wrong =
            [
                .. dealer
                    .Some(known.Where(other => other.Animal != animal))
                    .Select(other => Calling(other.Animal, other.Call)),
            ],
        };
    }

    /// <summary>
    /// The sentence built here becomes the explanation when the animal is the right one. For the
    /// cow it ends in "says moo." and "hace muu."
    /// </summary>
    private static Choice Calling(Thing animal, Line call) =>
        new(
            animal,
            animal,
            Says($"{animal.English.The} says {call.English}.", $"{animal.Spanish.The} hace {call.Spanish}.")
        );
}
