/*
 * Describes a thing in its own voice and lets the child pick it from pictures. Each riddle is a
 * Fact with a question, a clue, a spoken answer, the right picture and three wrong ones. The
 * Riddle helper puts these together, adding the closing question and the answer sentence, so the
 * entries hold only what differs. The base class takes the facts from here to make its rounds.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears something described and finds it.</summary>
public sealed class Riddles(int level) : FactLesson(Strand.Vocabulary, level)
{
    public override int Months => ByLevel(43, 49, 53, 57);
    /// <summary>
    /// Asks for the first level of the picture words beforehand, since the riddles are answered by
    /// picking pictures.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new PictureWords(level: 1)];
    public override Line Title => new("Riddles", "Adivinanzas");
    public override Line Invitation => new("I have some riddles for you!", "¡Tengo unas adivinanzas para ti!");

    /// <summary>
    /// Built when first read and then kept by this lesson object, so later reads return the same
    /// list. In each entry the riddle comes first, then the clue, the answer and the wrong
    /// pictures. A wrong picture may share a trait but must fail the riddle as a whole: Dog and Cow
    /// have four legs like the table, but they can walk, and Airplane and Bird fly like the kite,
    /// but not on a string. A thing may be the answer in one entry and wrong in another, as Book
    /// is.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Riddle(
                new("I am round, and I bounce.", "Tengo forma redonda y reboto."),
                new("You can throw me and catch me.", "Me puedes lanzar y atrapar."),
                Ball,
                Book,
                Chair,
                Shoe
            ),
            Riddle(
                new("I am long and yellow, and you peel me.", "Soy largo y amarillo, y tengo cáscara."),
                new("Monkeys love to eat me.", "A los monos les encanta comerme."),
                Banana,
                Apple,
                Cookie,
                Carrot
            ),
            Riddle(
                new("I have long ears, and I hop.", "Tengo orejas largas y doy saltos."),
                new("My tail is small and fluffy.", "Mi cola es pequeña y esponjosa."),
                Rabbit,
                Fish,
                Turtle,
                Snake
            ),
            Riddle(
                new("I am soft, and you sleep in me.", "Soy suave y duermes en mí."),
                new("I have a pillow and a blanket.", "Tengo almohada y cobija."),
                Bed,
                Table,
                Door,
                Bike
            ),
            Riddle(
                new("I shine in the sky all day.", "Brillo en el cielo todo el día."),
                new("I keep you warm.", "Te doy calor."),
                Sun,
                Tree,
                House,
                Umbrella
            ),
            Riddle(
                new("I have pages full of stories.", "Tengo páginas llenas de cuentos."),
                new("You open me and read.", "Me abres y me lees."),
                Book,
                Drum,
                Cup,
                Hat
            ),
            Riddle(
                new("I am small, and I open locks.", "Soy pequeña y abro candados."),
                new("You turn me to open the door.", "Me das vuelta para abrir la puerta."),
                Pictures.Key,
                Spoon,
                Crayon,
                Sock
            ),
            Riddle(
                new("I carry my house, and I go very slowly.", "Llevo mi casa en la espalda y voy muy despacio."),
                new("My shell has a swirl.", "Mi caparazón tiene forma de espiral."),
                Snail,
                Horse,
                Bee,
                Mouse
            ),
            Riddle(
                new("I fly in the wind, on a long string.", "Vuelo con el viento, atado a un hilo largo."),
                new("My tail is full of bows.", "Mi cola tiene moños."),
                Kite,
                Airplane,
                Bird,
                Boat
            ),
            Riddle(
                new("I have two hands, and I tell the time.", "Tengo dos manecillas y doy la hora."),
                new("I say tick, tock.", "Hago tic, tac."),
                Pictures.Clock,
                Lamp,
                Mirror,
                Basket
            ),
            Riddle(
                new("I come after the rain, in many colors.", "Salgo después de la lluvia, con muchos colores."),
                new("I curve across the sky.", "Formo un arco en el cielo."),
                Rainbow,
                Moon,
                Snowflake,
                Mountain
            ),
            Riddle(
                new("I have four legs, but I cannot walk.", "Tengo cuatro patas, pero no puedo caminar."),
                new("You put your plate on me.", "Pones tu plato sobre mí."),
                Table,
                Dog,
                Cow,
                Duck
            ),
        ];

    /// <summary>
    /// Everything after the answer is taken as wrong, so the order of the arguments matters:
    /// swapping the answer with a later picture would make a wrong one right. "What am I?" is added
    /// here and should not be repeated in an entry. The sun takes "the" in English because there is
    /// just one in the sky, while other answers take "a" or "an"; a new answer that needs "the",
    /// such as the moon, would have to be added to this test. Spanish uses the definite article
    /// throughout.
    /// </summary>
    private static Fact Riddle(Line riddle, Line clue, Thing answer, params Thing[] wrong) =>
        new(
            riddle + new Line("What am I?", "¿Qué soy?"),
            clue,
            Says($"It is {(answer == Sun ? answer.English.The : answer.English.A)}!", $"¡Es {answer.Spanish.The}!"),
            answer,
            wrong
        );
}
