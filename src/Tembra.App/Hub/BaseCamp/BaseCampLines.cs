/*
 * Pairs each English sentence of the base camp with its Spanish version. The delivery controller
 * reads Parts at the transition number minus one, so delivery 2 speaks the second entry, and the
 * order of the array must stay that of the deliveries. The other lines are prompts and reactions
 * that the controller places in its timeline segments.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Hub.BaseCamp;

/// <summary>What the friends say while they build the rocket.</summary>
internal static class BaseCampLines
{
    /// <summary>The part that each world gives, told by that world's host.</summary>
    public static readonly Line[] Parts =
    [
        new(
            "Welcome to our base camp! You won the engine for our rocket.",
            "¡Este es nuestro campamento! Ganaste el motor de nuestro cohete."
        ),
        new(
            "We found the fins at the beach! They keep the rocket straight.",
            "¡Encontramos las aletas en la playa! Mantienen derecho el cohete."
        ),
        new(
            "We found the window on the farm! Now we can see the stars.",
            "¡Encontramos la ventana en la granja! Ahora podemos ver las estrellas."
        ),
        new(
            "We found two more engines in the city! They make the rocket go fast.",
            "¡Encontramos dos motores más en la ciudad! Hacen que el cohete vaya rápido."
        ),
        new(
            "We found the rocket's pointy top in the forest! It is the very last part.",
            "¡Encontramos la punta en el bosque! Es la última pieza."
        ),
    ];

    /// <summary>
    /// Spoken for delivery 1 alone, where a tap on the rocket is enough to mount the part.
    /// </summary>
    public static readonly Line TapTheRocket = new("Tap the rocket to put it in.", "Toca el cohete para ponerlo.");
    /// <summary>
    /// Spoken from delivery 2 on, and repeated when the child taps the rocket instead of dragging.
    /// </summary>
    public static readonly Line DragThePart = new(
        "Drag the new part onto the rocket.",
        "Arrastra la pieza nueva hasta el cohete."
    );
    public static readonly Line ItFits = new("It fits! Thank you!", "¡Queda perfecto! ¡Gracias!");
    public static readonly Line MoreToFind = new("Let's look for the next part.", "Vamos a buscar la siguiente pieza.");
    /// <summary>
    /// Replaces MoreToFind once the last part is mounted.
    /// </summary>
    public static readonly Line Ready = new(
        "Our rocket is ready to fly to the moon!",
        "¡Nuestro cohete está listo para volar a la luna!"
    );
    public static readonly Line TapYourPicture = new(
        "Tap your picture to see the map.",
        "Toca tu foto para ver el mapa."
    );
}
