/*
 * Holds the table of six things with their light pictures, and builds each round's question from
 * it. A thing's position in Things is its identity: the constants, the choice values and the
 * controller's light sprites all rely on it. For picks the texts and the right indexes by
 * challenge, and Ask turns those indexes into right and wrong choices, so that each round covers
 * the whole table.
 */
namespace Tembra.Games.Challenge.Game585;

/// <summary>The things that can be held up to the flashlight, and the five questions about them.</summary>
internal static class Experiments
{
    /// <summary>
    /// These are positions in Things, and also the values of the choices there. Position 1 is the
    /// controller's SecondLight. Moving an entry means changing its number and whatever is indexed
    /// by it.
    /// </summary>
    private const int Tissue = 0;
    private const int Book = 2;
    private const int Brick = 4;
    private const int RedGlass = 3;
    private const int ClearGlass = 5;

    /// <summary>
    /// This clue and the explanation below serve both challenges about blocking the light, 2 and 4.
    /// </summary>
    private static readonly Line Dark = new(
        "Look for one that you cannot see through.",
        "Busca algo que no deje ver al otro lado."
    );
    private static readonly Line Shadow = new(
        "Where the light cannot go, there is a shadow.",
        "Donde no llega la luz, hay sombra."
    );

    /// <summary>In the order of the options, each with the light that it leaves.</summary>
    public static IReadOnlyList<(Choice Thing, Sprite Light)> Things { get; } =
    [
        (new(Tissue, LightArt.TissueBox, new("The box blocks the light.", "La caja tapa la luz.")), LightArt.Blocked),
        (
            new(
                Game_585_ChallengeController.SecondLight,
                LightArt.Flashlight,
                new("That makes the light brighter.", "Así hay más luz.")
            ),
            LightArt.Bright
        ),
        (new(Book, Pictures.Book, new("The book blocks the light.", "El libro tapa la luz.")), LightArt.Blocked),
        (new(RedGlass, LightArt.RedGlass, new("That turns the light red.", "Así la luz se ve roja.")), LightArt.Red),
        (
            new(Brick, LightArt.StandingBrick, new("The brick blocks the light.", "El ladrillo tapa la luz.")),
            LightArt.Blocked
        ),
        (
            new(ClearGlass, LightArt.ClearGlass, new("The light goes right through.", "La luz pasa igual que antes.")),
            LightArt.Plain
        ),
    ];

    /// <summary>
    /// Challenges count from 1, and any number outside 1 to 4 gets the last question. Challenges 2
    /// and 4 accept the same three things but list them in a different order, because the scene
    /// demonstrates the first right one: the book in 2, the brick in 4. The controller takes the
    /// one found in 2 out of the right answers of 4.
    /// </summary>
    public static Round For(int challenge) =>
        challenge switch
        {
            1 => Ask(
                new("Which one lets all the light through?", "¿Cuál deja pasar toda la luz?"),
                new("Look for one that is clear and has no color.", "Busca algo transparente y sin color."),
                new("Light shines through clear glass.", "La luz pasa por el vidrio transparente."),
                ClearGlass
            ),
            2 => Ask(
                new("Find something that blocks the light.", "Busca algo que tape la luz."),
                Dark,
                Shadow,
                Book,
                Brick,
                Tissue
            ),
            3 => Ask(
                new("Which one changes the color of the light?", "¿Cuál cambia el color de la luz?"),
                new("Look for glass that has a color.", "Busca un vidrio de color."),
                new("Red glass turns the light red.", "Con el vidrio rojo, la luz se ve roja."),
                RedGlass
            ),
            4 => Ask(
                new("Find something else that blocks the light.", "Busca otra cosa que tape la luz."),
                Dark,
                Shadow,
                Brick,
                Book,
                Tissue
            ),
            _ => Ask(
                new("Which one makes the light brighter?", "¿Con cuál hay más luz?"),
                new("Look for one that gives light.", "Busca algo que dé luz."),
                new("Two flashlights are brighter than one.", "Dos linternas alumbran más que una."),
                Game_585_ChallengeController.SecondLight
            ),
        };

    /// <summary>
    /// Right keeps the order of the arguments, and Wrong the order of the table. For 2, 4, 0 the
    /// right ones are book, brick and tissue box, and the wrong ones flashlight, red glass and
    /// clear glass. The clue serves as both hint and reminder.
    /// </summary>
    private static Round Ask(Line question, Line clue, Line explanation, params int[] right) =>
        new()
        {
            Question = question,
            Hint = clue,
            Explanation = explanation,
            Reminder = clue,
            Right = [.. right.Select(index => Things[index].Thing)],
            Wrong = [.. Things.Where((_, index) => !right.Contains(index)).Select(entry => entry.Thing)],
        };
}
