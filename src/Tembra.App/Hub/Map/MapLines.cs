/*
 * Holds the map's spoken lines as fixed pairs, English first and Spanish second. Directions is
 * read by position and leaves out the tree house, so its first entry belongs to the second world
 * and its last to the moon. Its order has to follow the journey.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Map;

/// <summary>What is said on the map.</summary>
internal static class MapLines
{
    public static readonly Line Intro = new(
        "This is the map of Tembra. Where would you like to play? Tap an island!",
        "Este es el mapa de Tembra. ¿Dónde quieres jugar? ¡Toca una isla!"
    );

    public static readonly Line Reminder = new(
        "Tap the place that you want to visit.",
        "Toca el lugar que quieres visitar."
    );

    /// <summary>
    /// Promises that an island will be picked, so whoever plays it has to keep that promise if no
    /// tap follows.
    /// </summary>
    public static readonly Line LastReminder = new(
        "Tap an island, or I will pick one for you.",
        "Toca una isla, o yo elegiré una por ti."
    );

    /// <summary>
    /// Tells the child what to do next as well as what went wrong, because a refused tap alone
    /// explains nothing.
    /// </summary>
    public static readonly Line Locked = new(
        "That place is still locked. Tap one without a lock.",
        "Ese lugar todavía está cerrado. Toca uno sin candado."
    );

    public static readonly Line Rocket = new(
        "That is our rocket. With all its parts, it can fly to the moon!",
        "Ese es nuestro cohete. ¡Con todas sus piezas puede volar a la luna!"
    );

    public static readonly Line Opened = new("A new place is open!", "¡Se abrió un lugar nuevo!");

    public static readonly Line BlastOff = new("Three, two, one, blast off!", "¡Tres, dos, uno, despegue!");

    /// <summary>The way to each world after the tree house.</summary>
    public static readonly Line[] Directions =
    [
        new("Tap the beach to meet Sovi.", "Toca la playa para conocer a Sovi."),
        new("Tap the farm to meet Borro.", "Toca la granja para conocer a Borro."),
        new("Tap the city to meet Tazlo.", "Toca la ciudad para conocer a Tazlo."),
        new("Tap the magical forest to meet Qaro.", "Toca el bosque mágico para conocer a Qaro."),
        new("Tap the moon to fly there!", "¡Toca la luna para volar hasta allá!"),
    ];
}
