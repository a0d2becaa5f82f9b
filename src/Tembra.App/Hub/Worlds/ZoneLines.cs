/*
 * Holds the lines that ZoneGameController and RocketPartFind speak in whichever world is open.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Worlds;

/// <summary>What the hosts say in every world.</summary>
internal static class ZoneLines
{
    /// <summary>
    /// Joined to the end of the quest and of each greeting, so it has to make sense after any of
    /// them.
    /// </summary>
    public static readonly Line PickADoor = new("Tap a door to play a game!", "¡Toca una puerta para jugar!");

    public static readonly Line EarnAPart = new(
        "Play games here to find a new part for our rocket.",
        "Juega aquí para encontrar otra pieza de nuestro cohete."
    );

    /// <summary>
    /// Takes the place of a random greeting on a return visit when the lunar workshop is unlocked,
    /// except in the workshop itself.
    /// </summary>
    public static readonly Line BackFromTheMoon = new(
        "You came all the way from the moon to visit me!",
        "¡Viniste desde la luna para visitarme!"
    );

    public static readonly Line PartFound = new(
        "You did it! You found a rocket part! Tap it to pick it up.",
        "¡Lo lograste! ¡Encontraste una pieza del cohete! Tócala para recogerla."
    );

    public static readonly Line ToBaseCamp = new(
        "Hooray! Let's take it to the rocket.",
        "¡Bravo! Vamos a llevarla al cohete."
    );
}
