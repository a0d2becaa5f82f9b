/*
 * Follows the making of a book about ducks in five steps: finding a source, choosing pages,
 * looking at the duck's parts, asking an expert and picking the pictures. The class supplies only
 * the ages, the wording and the facts; it makes no rounds itself and leaves that to FactLesson.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child finds out about ducks for a book, from the first source to the last picture. Each level starts at another
/// step.
/// </summary>
public sealed class FindingOut(int level) : FactLesson(Strand.Books, level)
{
    public override int Months => ByLevel(62, 66, 70, 74);
    public override IReadOnlyList<Lesson> After => [new BookParts(level: 1)];
    public override Line Title => new("Finding out for a book", "Investigar para un libro");
    public override Line Invitation =>
        new("Let's find out all about ducks!", "¡Vamos a aprender todo sobre los patos!");

    /// <summary>
    /// The facts are steps that build on each other, from the first source to the finished book,
    /// and not a loose set of questions.
    /// </summary>
    protected override bool IsStory => true;

    /// <summary>
    /// Built when first read and then kept in this lesson object, so later reads give the same
    /// list. Each fact has its question, clue and explanation, then the thing that fits, then three
    /// that do not: Books come before Boot, Teapot and Drum. A new fact must keep that order, or a
    /// wrong thing would take the place of the right one. The last explanation says that the book
    /// is ready, so that fact has to stay at the end.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Where can we read about ducks?", "¿Dónde podemos leer sobre los patos?"),
                new("Look for something with words.", "Busca algo que se pueda leer."),
                new(
                    "Books and computers are full of facts.",
                    "Los libros y las computadoras nos enseñan muchas cosas."
                ),
                Books,
                Boot,
                Teapot,
                Drum
            ),
            new(
                new("Which pages tell about ducks?", "¿Qué páginas hablan de los patos?"),
                new("Think of how a duck lives.", "Piensa en cómo vive un pato."),
                new("Ducks swim on ponds.", "Los patos nadan en los estanques."),
                Pond,
                Car,
                Piano,
                Hammer
            ),
            new(
                new("Which parts does a duck have?", "¿Qué partes del cuerpo tiene un pato?"),
                new("Look closely at the duck.", "Mira bien al pato."),
                new("A duck flies with its wings.", "El pato vuela con las alas."),
                Wing,
                Hand,
                Tooth,
                Wheel
            ),
            new(
                new("Who can we call to learn more?", "¿A quién llamamos para saber más?"),
                new("Her job is to study animals.", "Su trabajo es estudiar a los animales."),
                new("A scientist knows a lot about ducks.", "La científica sabe mucho de patos."),
                Scientist,
                Baby,
                Pilot,
                Builder
            ),
            new(
                new("Which pictures belong in our duck book?", "¿Qué dibujos van en nuestro libro de patos?"),
                new("Every picture must be about ducks.", "Busca dibujos que tengan que ver con los patos."),
                new("Our book is ready!", "¡Nuestro libro está listo!"),
                Duck,
                Rocket,
                Pizza,
                Bike
            ),
        ];
}
