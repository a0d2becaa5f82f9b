/*
 * Describes a kind of weather and asks what helps in it, or what can be done with it. FactLesson
 * makes the rounds, and the nine facts here give it the words, the things to choose from and the
 * weather that each question is about. The first five facts each have a different weather, and the
 * last four return to rain, wind, sun and snow with another need.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees the weather and finds what helps in it.</summary>
public sealed class ReadyForWeather(int level) : FactLesson(Strand.Earth, level)
{
    /// <summary>
    /// The first step is six months and the later ones four, so the second level comes relatively
    /// later than the rest.
    /// </summary>
    public override int Months => ByLevel(45, 51, 55, 59);
    /// <summary>
    /// The questions state the weather and go straight on to what helps, so the child should
    /// already know the kinds of weather. A new list and lesson are made on each read.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new KindsOfWeather(level: 1)];
    public override Line Title => new("Ready for the weather", "Listos para el clima");
    public override Line Invitation => new("Let's get ready for the weather!", "¡Vamos a prepararnos para el clima!");

    /// <summary>
    /// Built once for each lesson, on the first read. The same thing can be right in one weather
    /// and wrong in another: the fan answers the hot day but is wrong in rain and snow, and the
    /// scarf answers the cold wind but is wrong in the heat. Test each wrong thing against the
    /// weather and the need together. Mittens, wrong beside the sunglasses, would also warm the
    /// hands in the snow question, where only the clue about fingers would tell them from the
    /// gloves.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("It is raining. What keeps us dry?", "Está lloviendo. ¿Qué usamos para no mojarnos?"),
                new("Look for something to stand under.", "Busca algo que se abra y te tape la cabeza."),
                new("An umbrella keeps the rain off.", "El paraguas nos tapa de la lluvia."),
                Umbrella,
                Sandal,
                Fan,
                Sunglasses
            )
            {
                // The weather of the question, kept apart from the things to choose from, so that
                // it is never taken for an answer. It is set by name after the constructor's
                // arguments, because any further thing inside the parentheses would join the wrong
                // answers. When a question moves to another weather, this must move with it.
                About = Rain,
            },
            new(
                new(
                    "The sun is bright. What keeps the sun out of our eyes?",
                    "El sol brilla mucho. ¿Qué protege los ojos?"
                ),
                new("Look for something dark to wear on your face.", "Busca algo con vidrios oscuros."),
                new("Sunglasses keep the sun out of our eyes.", "Los lentes de sol protegen los ojos."),
                Sunglasses,
                Mitten,
                Boot,
                Sock
            )
            {
                About = Sun,
            },
            new(
                new("It is snowing. What keeps our hands warm?", "Está nevando. ¿Qué abriga las manos?"),
                new("Look for something with fingers.", "Busca algo con dedos."),
                new("Gloves keep our hands warm.", "Los guantes abrigan las manos."),
                Gloves,
                Sandal,
                Swimsuit,
                Fan
            )
            {
                About = Snow,
            },
            new(
                new("It is windy. What can we fly?", "Hace viento. ¿Qué podemos hacer volar?"),
                new("Look for something that flies on a string.", "Busca algo que vuele con un hilo."),
                new("The wind lifts a kite.", "El viento levanta el papalote."),
                Kite,
                Sled,
                Bucket,
                Drum
            )
            {
                About = Wind,
            },
            new(
                new("A storm is coming. Where are we safe?", "Viene una tormenta. ¿Dónde estamos a salvo?"),
                new("Look for walls and a roof.", "Busca paredes y un techo."),
                new("We are safe inside a house.", "Dentro de la casa estamos a salvo."),
                House,
                Tree,
                Canoe,
                Slide
            )
            {
                About = Storm,
            },
            new(
                new("There are puddles. What keeps our feet dry?", "Hay charcos. ¿Qué mantiene secos los pies?"),
                new("Look for tall shoes that keep the water out.", "Busca zapatos altos que no dejen entrar el agua."),
                new("Boots keep our feet dry.", "Las botas mantienen secos los pies."),
                Boot,
                Sandal,
                Sock,
                Cap
            )
            {
                About = Rain,
            },
            new(
                new("The wind is cold. What keeps our neck warm?", "El viento está frío. ¿Qué abriga el cuello?"),
                new("Look for something long and soft.", "Busca algo largo y suave."),
                new("A scarf keeps our neck warm.", "La bufanda abriga el cuello."),
                Scarf,
                Shorts,
                Sandal,
                Sunglasses
            )
            {
                About = Wind,
            },
            new(
                new("It is very hot. What cools us down?", "Hace mucho calor. ¿Qué nos refresca?"),
                new("Look for something that moves the air.", "Busca algo que mueva el aire."),
                new("A fan cools us down.", "El aire fresco nos quita el calor."),
                Fan,
                Coat,
                Scarf,
                Quilt
            )
            {
                About = Sun,
            },
            new(
                new("The snow is deep. What slides on it?", "Hay mucha nieve. ¿Qué se desliza sobre ella?"),
                new("Look for something without wheels.", "Busca algo sin ruedas."),
                new("A sled slides on snow.", "El trineo se desliza sobre la nieve."),
                Sled,
                Bike,
                Scooter,
                Skateboard
            )
            {
                About = Snow,
            },
        ];
}
