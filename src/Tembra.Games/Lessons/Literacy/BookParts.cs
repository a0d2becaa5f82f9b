/*
 * Teaches the sides of a book at levels 1 and 2 and the parts of its cover at levels 3 and 4.
 * MakeRound picks a Part from the table for the level, then makes one BookPictures from a story
 * and a colour. Each answer is a Part applied to that same book through Part.Of, so the answers
 * differ in the side or part they show and not in title, hero or colour.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child finds the sides of a book and then the parts of its cover, by name or by what they are for.
/// </summary>
public sealed class BookParts(int level) : Lesson(Strand.Books, level)
{
    /// <summary>
    /// The title is a Line in both languages, and MakeRound takes the text for the dealer's
    /// language, since it is painted on the book.
    /// </summary>
    private static readonly (Thing Hero, Line Title)[] Stories =
    [
        (Pictures.Cat, new("My Cat", "Mi gato")),
        (Pictures.Duck, new("The Duck", "El pato")),
        (Pictures.Moon.With(ReadingArt.Moon), new("The Moon", "La luna")),
        (Pictures.Train, new("The Train", "El tren")),
        (Pictures.Frog, new("The Frog", "La rana")),
        (Pictures.Bear, new("Big Bear", "El oso")),
    ];

    /// <summary>
    /// Each entry holds a name, a clue, a riddle and the view of the book that shows it. The view
    /// is a function because the table is built once, before there is a book to draw.
    /// </summary>
    private static readonly Part[] Sides =
    [
        new(
            new("the front cover", "la portada"),
            new("It shows the title and a picture.", "Muestra el título y un dibujo."),
            new("What do we look at first, before we open a book?", "¿Qué miramos primero, antes de abrir un libro?"),
            book => book.Front
        ),
        new(
            new("the inside of the book", "la parte de adentro del libro"),
            new("It has the pages that we read.", "Tiene las páginas que leemos."),
            new("Where do we read the story?", "¿Dónde leemos el cuento?"),
            book => book.Pages
        ),
        new(
            new("the back cover", "la contraportada"),
            new("It comes after the last page.", "Está después de la última página."),
            new(
                "What do we see when we turn the whole book over?",
                "¿Qué vemos si le damos la vuelta a todo el libro?"
            ),
            book => book.Back
        ),
        new(
            new("the spine", "el lomo"),
            new("It is the thin edge of the book.", "Es el borde delgado del libro."),
            new(
                "Many books stand close together on a shelf. Which part do we see?",
                "Hay muchos libros bien juntos en un estante. ¿Qué parte vemos?"
            ),
            book => book.Spine
        ),
    ];

    /// <summary>
    /// The clues describe what BookPictures paints: the title at the top in the taller box, the
    /// author at the bottom in the lower one. They must change along with that layout.
    /// </summary>
    private static readonly Part[] CoverParts =
    [
        new(
            new("the title", "el título"),
            new("It is at the top, in big letters.", "Está arriba, en letras grandes."),
            new("Which part tells the name of the book?", "¿Qué parte dice el nombre del libro?"),
            book => book.TitleRinged
        ),
        new(
            new("the illustration", "la ilustración"),
            new("It is a drawing.", "Es un dibujo."),
            new("Which part did the illustrator draw?", "¿Qué parte dibujó el ilustrador?"),
            book => book.PictureRinged
        ),
        new(
            new("the author's name", "el nombre de la autora"),
            new("It is at the bottom, in small letters.", "Está abajo, en letras pequeñas."),
            new("Which part tells who wrote the book?", "¿Qué parte dice quién escribió el libro?"),
            book => book.AuthorRinged
        ),
    ];

    public override int Months => ByLevel(48, 56, 60, 63);
    public override Line Title =>
        Level <= 2
            ? new("Parts of a book", "Las partes del libro")
            : new("Parts of a book's cover", "Las partes de la portada");
    public override Line Invitation => new("Let's look at some books!", "¡Vamos a mirar libros!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Two choices make the four levels: the table changes after level 2, and odd levels ask by
        // name while even ones ask by riddle. So level 3 asks for a cover part by its name, and
        // level 4 for one by its riddle.
        var parts = Level <= 2 ? Sides : CoverParts;
        var part = dealer.Fresh(parts);
        var (hero, title) = dealer.Fresh(Stories);
        // One book serves the whole round. None of the four colours is yellow, the colour of the
        // frames that the question mentions and BookPictures draws.
        var book = new BookPictures(
            title[dealer.Language],
            hero,
            dealer.Any([Hue.Blue, Hue.Red, Hue.Green, Hue.Purple])
        );
        // Few children know these words yet, so a name comes with its clue, and the riddle is the hint.
        var (question, hint) =
            Level % 2 == 1
                ? (Says($"Find {part.Name.English}.", $"Busca {part.Name.Spanish}.") + part.Clue, part.Riddle)
                : (part.Riddle, part.Clue);
        // On the cover levels the question first sends the child to the frames, because each
        // answer there is the same cover with another part ringed. Told is the plain front at
        // every level, with no ring that could point to a part.
        return new()
        {
            Question =
                (
                    Level <= 2
                        ? Line.Empty
                        : new Line("Look inside the yellow frames.", "Mira dentro de los marcos amarillos.")
                ) + question,
            Hint = hint,
            Explanation = part.Of(book).Naming + part.Clue,
            Reminder = Says($"Look for {part.Name.English}.", $"Busca {part.Name.Spanish}.") + part.Clue,
            Told = book.Front,
            Right = [part.Of(book)],
            Wrong = [.. dealer.Some(parts.Except([part])).Select(other => other.Of(book))],
            // A part of the cover has its place only among the others.
            Compares = Level > 2,
        };
    }

    /// <summary>
    /// Picture is called anew for each book, so an entry holds no drawing of its own and can stay
    /// in a static table.
    /// </summary>
    private sealed record Part(Line Name, Line Clue, Line Riddle, Func<BookPictures, Sprite> Picture)
    {
        /// <summary>
        /// The name both identifies the answer and is spoken in its naming sentence; the
        /// explanation uses that sentence again for the right answer.
        /// </summary>
        public Choice Of(BookPictures book) =>
            new(Name, Picture(book), Says($"That is {Name.English}.", $"Es {Name.Spanish}."));
    }
}
