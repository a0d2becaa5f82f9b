/*
 * Adds books, writing tools and classroom instruments to Pictures. Static fields are set in the
 * order they are written within one file, but C# leaves the order between the files of a partial
 * class open. An initialiser added here must therefore not read a picture declared in another one.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Abacus = new(Topic.School, "abacus", "el ábaco");
    public static readonly Thing Book = new(Topic.School, "book", "el libro");
    /// <summary>
    /// A separate picture of several books, not the plural of Book, which would be made from that
    /// Thing's own name.
    /// </summary>
    public static readonly Thing Books = new(Topic.School, "some books", "los libros");
    public static readonly Thing Calendar = new(Topic.School, "calendar", "el calendario");
    public static readonly Thing Camera = new(Topic.School, "camera", "la cámara");
    public static readonly Thing Computer = new(Topic.School, "computer", "la computadora");
    public static readonly Thing Crayon = new(Topic.School, "crayon", "el crayón");
    public static readonly Thing Envelope = new(Topic.School, "envelope", "el sobre");
    public static readonly Thing Globe = new(Topic.School, "globe", "el globo terráqueo");
    public static readonly Thing Magnet = new(Topic.School, "magnet", "el imán");
    public static readonly Thing MagnifyingGlass = new(Topic.School, "magnifying glass", "la lupa");
    public static readonly Thing Map = new(Topic.School, "map", "el mapa");
    public static readonly Thing Notebook = new(Topic.School, "notebook", "el cuaderno");
    public static readonly Thing OpenBook = new(Topic.School, "open book", "el libro abierto");
    public static readonly Thing Paint = new(Topic.School, "some paint", "la pintura");
    public static readonly Thing Paintbrush = new(Topic.School, "paintbrush", "el pincel");
    /// <summary>
    /// Clip is a loanword that takes a plain s in Spanish, clips, where a word ending in a
    /// consonant would normally take es.
    /// </summary>
    public static readonly Thing PaperClip = new(Topic.School, "paper clip", "el clip/clips");
    /// <summary>
    /// Shares la pluma with Feather; the English name and the topic tell them apart.
    /// </summary>
    public static readonly Thing Pen = new(Topic.School, "pen", "la pluma");
    public static readonly Thing Pencil = new(Topic.School, "pencil", "el lápiz");
    public static readonly Thing Pin = new(Topic.School, "pin", "la tachuela");
    public static readonly Thing Ruler = new(Topic.School, "ruler", "la regla");
    public static readonly Thing Scale = new(Topic.School, "scale", "la balanza");
    /// <summary>
    /// One object with a plural name in both languages, so "some" goes with "las".
    /// </summary>
    public static readonly Thing Scissors = new(Topic.School, "some scissors", "las tijeras");
    public static readonly Thing Tag = new(Topic.School, "tag", "la etiqueta");
    public static readonly Thing Telescope = new(Topic.School, "telescope", "el telescopio");
}
