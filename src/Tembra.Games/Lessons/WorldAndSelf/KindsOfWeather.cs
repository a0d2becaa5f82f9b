/*
 * Two sorts of question share one list of facts. Day builds those that ask which picture shows a
 * kind of weather, from the picture, an adjective and a clue. The others are written out in full
 * and ask what goes with the weather: what to wear or hold, what the wind lifts, what measures
 * heat, what water freezes into. Both sorts end up as a Fact with a question, a clue, an
 * explanation, one right thing and three wrong ones, and FactLesson reads them through Facts.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child names kinds of weather and finds what goes with them.</summary>
public sealed class KindsOfWeather(int level) : FactLesson(Strand.Earth, level)
{
    public override int Months => ByLevel(43, 49, 54, 60);
    public override Line Title => new("The weather", "El tiempo");
    public override Line Invitation => new("Let's check the weather!", "¡Vamos a ver cómo está el clima!");

    /// <summary>
    /// Built once per lesson object, on the first read. The wrong pictures must not fit the
    /// question as well as the right one does, which takes care where kinds of weather overlap. The
    /// rainy day is therefore not set against Storm, the windy day leaves Storm out too, and the
    /// stormy day offers Sun, Rainbow and Cloud but neither Rain nor Wind. Keep to this when adding
    /// or changing an entry, since nothing in this class checks it.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Day(
                Sun,
                new("sunny", "soleado"),
                new("The sky is bright and clear.", "El cielo está claro y brillante."),
                Rain,
                Snow,
                Storm
            ),
            Day(
                Rain,
                new("rainy", "lluvioso"),
                new("Drops of water fall from the clouds.", "Caen gotas de agua de las nubes."),
                Sun,
                Snow,
                Wind
            ),
            Day(
                Snow,
                new("snowy", "de nieve"),
                new("Cold flakes fall from the clouds.", "Caen copos fríos de las nubes."),
                Sun,
                Rain,
                Rainbow
            ),
            new(
                new("It is raining. What will keep us dry?", "Está lloviendo. ¿Qué usamos para no mojarnos?"),
                new("We hold it over our heads.", "Lo llevamos sobre la cabeza."),
                new("An umbrella keeps us dry.", "Con el paraguas no nos mojamos."),
                Umbrella,
                Sunglasses,
                Sock,
                Ball
            ),
            new(
                new("It is snowing. What will keep our hands warm?", "Está nevando. ¿Qué nos calienta las manos?"),
                new("They cover our fingers.", "Nos cubren los dedos."),
                new("Gloves keep our hands warm.", "Los guantes nos calientan las manos."),
                Gloves,
                Sandal,
                Shorts,
                Sunglasses
            ),
            new(
                new("It is very sunny. What will protect our eyes?", "Hace mucho sol. ¿Qué nos protege los ojos?"),
                new("They are dark, and we see through them.", "Son oscuros y vemos a través de ellos."),
                new("Sunglasses protect our eyes.", "Los lentes de sol nos protegen los ojos."),
                Sunglasses,
                Mitten,
                Boot,
                Sock
            ),
            Day(
                Wind,
                new("windy", "de viento"),
                new("The air blows hard.", "El aire sopla fuerte."),
                Sun,
                Rainbow,
                Moon
            ),
            new(
                new("It is windy. What can we fly?", "Hace viento. ¿Qué podemos hacer volar?"),
                new("The wind lifts it up high.", "El viento lo levanta muy alto."),
                new("The wind makes a kite fly.", "El viento hace volar el papalote."),
                Kite,
                Drum,
                Bike,
                Book
            ),
            Day(
                Storm,
                new("stormy", "de tormenta"),
                new("There is thunder and lightning.", "Hay truenos y relámpagos."),
                Sun,
                Rainbow,
                Cloud
            ),
            new(
                new(
                    "What can we see when the sun shines through the rain?",
                    "¿Qué podemos ver cuando llueve y hace sol a la vez?"
                ),
                new("It has many colors.", "Tiene muchos colores."),
                new("Sun and rain together make a rainbow.", "El sol y la lluvia juntos forman un arcoíris."),
                Rainbow,
                Snowman,
                Tornado,
                Planet
            ),
            new(
                new("What tells us how hot or cold it is?", "¿Qué nos dice si hace frío o calor?"),
                new("Its red line goes up when it is hot.", "Su línea roja sube cuando hace calor."),
                new("A thermometer tells us how hot or cold it is.", "El termómetro nos dice si hace frío o calor."),
                Thermometer,
                Pictures.Clock,
                Ruler,
                Scale
            ),
            new(
                new("What does water turn into when it freezes?", "¿En qué se convierte el agua cuando se congela?"),
                new("It is hard and very cold.", "Es duro y muy frío."),
                new("Water freezes into ice.", "El agua se convierte en hielo."),
                Ice,
                Fire,
                Rock,
                Milk
            ),
        ];

    /// <summary>
    /// The clue is used twice, as the hint and again at the end of the explanation, so it has to
    /// make sense both before and after the answer is known. For Sun the question is "Which one
    /// shows a sunny day?", the hint is "The sky is bright and clear.", and the explanation says
    /// "That is a sunny day." followed by that same sentence. The English word stands right after
    /// "a", so it must begin with a consonant sound. The Spanish one follows "día", which lets it
    /// be an adjective such as "soleado" or a phrase such as "de nieve".
    /// </summary>
    private static Fact Day(Thing weather, Line kind, Line clue, params Thing[] wrong) =>
        new(
            Says($"Which one shows a {kind.English} day?", $"¿Cuál muestra un día {kind.Spanish}?"),
            clue,
            Says($"That is a {kind.English} day.", $"Es un día {kind.Spanish}.") + clue,
            weather,
            wrong
        );
}
