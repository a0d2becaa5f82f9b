/*
 * Holds the five categories of the sorting game and the wording of its round. The scene and its
 * helpers refer to a category by its index in Kinds, and Sorting turns the dealt round into the
 * drag task.
 */
namespace Tembra.Games.Challenge.Game633;

/// <summary>
/// What is sorted, in the order of the categories. The last member of each is the picture on its header.
/// </summary>
internal static class Belongings
{
    /// <summary>
    /// The index also sets a category's hue, column, header name and type number, so reordering
    /// moves all of these together. Index 2, school, stands in the middle column. The members
    /// before the last are the things to sort, so each list must hold one more than the scene's
    /// count per category.
    /// </summary>
    public static readonly Kind[] Kinds =
    [
        new(
            new("something to wear", "ropa"),
            new("Clothes.", "Ropa."),
            new("We put on clothes to get dressed.", "La ropa sirve para vestirnos."),
            [Pictures.Dress, Pictures.Coat, Pictures.Sock, Pictures.Scarf, Pictures.Shirt]
        ),
        new(
            new("something to eat", "algo de comer"),
            new("Food.", "Comida."),
            new("Food is what we eat.", "La comida es lo que comemos."),
            [Pictures.Banana, Pictures.Carrot, Pictures.Sandwich, Pictures.Pizza, Pictures.Apple]
        ),
        new(
            new("for school", "para la escuela"),
            new("School supplies.", "Útiles escolares."),
            new("We use them to write, draw and learn.", "Sirven para escribir, dibujar y aprender."),
            [Pictures.Crayon, Pictures.Notebook, Pictures.Pencil, Pictures.Book, Pictures.Backpack]
        ),
        new(
            new("a piece of furniture", "un mueble"),
            new("Furniture.", "Muebles."),
            new("We sit, eat and sleep on furniture.", "Los muebles sirven para sentarse, comer y dormir."),
            [Pictures.Chair, Pictures.Table, Pictures.Bed, Pictures.Couch, Pictures.Couch]
        ),
        new(
            new("a tool", "una herramienta"),
            new("Tools.", "Herramientas."),
            new("Tools help us build and fix things.", "Las herramientas sirven para construir y arreglar."),
            [Pictures.Hammer, Pictures.Saw, Pictures.Screwdriver, Pictures.Wrench, Pictures.Toolbox]
        ),
    ];

    private static readonly Line SortThem = new("Drag each thing to its group.", "Arrastra cada cosa a su grupo.");

    /// <summary>
    /// Returns a changed copy and leaves the rest of the dealt round as it was. Hint and
    /// explanation are emptied. The reminder's light is the highlight on the group's slots, which
    /// the scene signals in the correction of a thing.
    /// </summary>
    public static Round Sorting(Round dealt) =>
        dealt with
        {
            Question = SortThem,
            Hint = Line.Empty,
            Explanation = Line.Empty,
            Reminder = new("It goes where the light is.", "Va donde está la luz."),
        };
}
