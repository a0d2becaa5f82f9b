/*
 * Holds what Zuvo says in the tree house, each line as a pair with the English first and the
 * Spanish second. TreeHouseNarration strings them into talks.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Hub.TreeHouse;

/// <summary>What Zuvo says in the tree house.</summary>
internal static class TreeHouseLines
{
    public static readonly Line Welcome = new(
        "This is our tree house! Tap me to say hello.",
        "¡Esta es nuestra casa del árbol! Toca mi mano para saludar."
    );

    public static readonly Line Quest = new(
        "Hello, friend! We are building a rocket to fly to the moon. Every game you play helps us.",
        "¡Hola! Estamos construyendo un cohete para volar a la luna. Cada juego nos ayuda."
    );

    public static readonly Line WelcomeBack = new("Welcome back to the tree house!", "¡Volviste a la casa del árbol!");

    /// <summary>
    /// Opens both the second and the third talk of the first day, so it must lead equally well into
    /// OneMore and Surprise.
    /// </summary>
    public static readonly Line GiveMeFive = new("Well done! Tap me for a high five.", "¡Muy bien! ¡Choca los cinco!");

    public static readonly Line OneMore = new("Let's play one more game.", "Vamos a jugar otro juego.");

    /// <summary>
    /// Heard when the count of stars is 3 or more, just before the reward screen loads, so the
    /// number spoken here must agree with that choice.
    /// </summary>
    public static readonly Line Surprise = new(
        "You won three stars! I have a surprise for you.",
        "¡Ganaste tres estrellas! Tengo una sorpresa para ti."
    );
}
