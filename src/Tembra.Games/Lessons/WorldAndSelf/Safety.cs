/*
 * Twelve fixed questions about danger, protection and helpers are held as facts, each with one
 * right thing and three wrong ones. Facts supplies the questions, and ChoiceOf turns a thing into
 * a choice with a line of its own. That line comes from Dangers when the thing is listed there,
 * and otherwise only names the thing. The two are tied by the Thing values alone, so a new
 * dangerous thing in a question needs an entry in Dangers too, or the child is not told why it is
 * dangerous.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finds what keeps us safe, and what is safe to touch. The right answer is never the danger.
/// </summary>
public sealed class Safety(int level) : FactLesson(Strand.Wellbeing, level)
{
    /// <summary>
    /// Warnings, keyed by the thing they are about. The three questions that ask which thing is
    /// safe to play with, touch or eat draw their nine wrong answers from these nine keys, so each
    /// of those wrong answers has its reason. None of the keys is the right answer to any question,
    /// and it must stay so, or a right choice would carry a warning. A key written twice here would
    /// not fail: with this form of initializer the later line silently replaces the earlier one.
    /// </summary>
    private static readonly Dictionary<Thing, Line> Dangers = new()
    {
        [Knife] = new("A knife is sharp, and can cut you.", "El cuchillo tiene filo y te puede cortar."),
        [Saw] = new("A saw is sharp, and only for grown-ups.", "El serrucho tiene filo y es solo para adultos."),
        [Fire] = new("Fire is hot, and can burn you.", "El fuego es caliente y te puede quemar."),
        [Candle] = new("A candle's flame can burn you.", "La llama de la vela te puede quemar."),
        [Needle] = new("A needle can prick you.", "La aguja te puede picar."),
        [Cactus] = new("A cactus can prick you.", "El cactus te puede picar."),
        [Coin] = new(
            "A coin is not food. Never put one in your mouth.",
            "La moneda no es comida. Nunca te metas monedas a la boca."
        ),
        [Mushroom] = new("A wild mushroom can make you very sick.", "Un hongo del campo te puede enfermar mucho."),
        [Soap] = new("Soap is for washing, not for eating.", "El jabón es para lavar, no para comer."),
    };

    public override int Months => ByLevel(44, 50, 54, 58);
    /// <summary>
    /// The same for every level of this lesson. The second age listed in SafeOrNot is 42 months,
    /// just under the 44 that this lesson's own ages start from, so the earlier lesson is the
    /// easier one.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new SafeOrNot(level: 2)];
    public override Line Title => new("Staying safe", "Cuidarnos del peligro");
    public override Line Invitation => new("Let's learn how to stay safe!", "¡Vamos a aprender a cuidarnos!");

    /// <summary>
    /// Built on the first read and then kept for this lesson object, so later reads give the same
    /// list. Each fact goes question, hint, explanation, right thing, wrong things; the order
    /// matters, as the things share one type and a swap would still compile. The explanation names
    /// the right thing, so the two must change together. Wrong things need only be wrong for their
    /// own question: Ball is right for playing, and wrong for crossing the street. Both languages
    /// must lead to the same picture, even where they ask differently: English asks what you hold,
    /// Spanish what you give, and Hand answers both.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Which one is safe to play with?", "¿Con cuál puedes jugar sin peligro?"),
                new("Look for a toy.", "Busca un juguete."),
                new("A ball is safe to play with.", "Con la pelota puedes jugar sin peligro."),
                Ball,
                Knife,
                Candle,
                Saw
            ),
            new(
                new("Which one is safe to touch?", "¿Cuál puedes tocar sin peligro?"),
                new("Look for something soft.", "Busca algo suave."),
                new("A teddy bear is soft and safe.", "El osito de peluche es suave y no lastima."),
                TeddyBear,
                Fire,
                Cactus,
                Needle
            ),
            new(
                new("What protects your head from bumps?", "¿Qué te protege la cabeza de los golpes?"),
                new("It is hard, and has a strap.", "Es duro y tiene una correa."),
                new(
                    "A helmet protects your head. Wear one when you ride.",
                    "El casco te protege la cabeza. Úsalo cuando andes en bicicleta."
                ),
                Helmet,
                Bow,
                Sock,
                Scarf
            ),
            new(
                new("Which one is safe to eat?", "¿Cuál puedes comer sin peligro?"),
                new("Look for a fruit.", "Busca una fruta."),
                new("An apple is safe to eat.", "La manzana se puede comer sin peligro."),
                Apple,
                Coin,
                Soap,
                Mushroom
            ),
            new(
                new(
                    "What do you hold when you cross the street with a grown-up?",
                    "¿Qué le das a un adulto para cruzar la calle?"
                ),
                new("It has five fingers.", "Tiene cinco dedos."),
                new(
                    "Always hold a grown-up's hand to cross the street.",
                    "Dale siempre la mano a un adulto para cruzar la calle."
                ),
                Hand,
                Ball,
                Kite,
                Cookie
            ),
            new(
                new("Who comes to help when there is a fire?", "¿Quién viene a ayudar cuando hay un incendio?"),
                new("Look for a red helmet.", "Busca un casco rojo."),
                new(
                    "Firefighters help. If there is a fire, go outside, and never hide.",
                    "Los bomberos ayudan. Si hay un incendio, sal de la casa y nunca te escondas."
                ),
                Firefighter,
                Singer,
                Artist,
                Baby
            ),
            new(
                new(
                    "What tells cars when to stop and go?",
                    "¿Qué les dice a los carros cuándo parar y cuándo avanzar?"
                ),
                new("It is red, yellow and green.", "Es rojo, amarillo y verde."),
                new(
                    "A traffic light tells cars when to stop and go.",
                    "El semáforo les dice a los carros cuándo parar y cuándo avanzar."
                ),
                TrafficLight,
                Mailbox,
                Tree,
                Fountain
            ),
            new(
                new("Where is it safe to be in a thunderstorm?", "¿Dónde estás a salvo durante una tormenta?"),
                new("When thunder roars, go indoors.", "Si oyes truenos, busca paredes y techo."),
                new("Inside a house, you are safe from lightning.", "Dentro de una casa estás a salvo de los rayos."),
                House,
                Tree,
                Pond,
                Beach
            ),
            new(
                new("Who can help you if you are lost?", "¿Quién te puede ayudar si te pierdes?"),
                new("Look for a grown-up in a uniform.", "Busca a un adulto con uniforme."),
                new(
                    "A police officer can help you find your family.",
                    "Un policía te puede ayudar a encontrar a tu familia."
                ),
                PoliceOfficer,
                Baby,
                Cat,
                TeddyBear
            ),
            new(
                new("What do we use to call for help?", "¿Qué usamos para llamar y pedir ayuda?"),
                new("We press its numbers, and talk.", "Marcamos sus números y hablamos."),
                new("We use a phone to call for help.", "Usamos el teléfono para pedir ayuda."),
                Phone,
                Lamp,
                Teapot,
                Pillow
            ),
            new(
                new("What helps drivers see you at night?", "¿Qué ayuda a que los conductores te vean de noche?"),
                new("It is very bright, with shiny stripes.", "Es de color muy vivo, con franjas brillantes."),
                new("A bright vest helps drivers see you.", "Un chaleco brillante ayuda a que te vean."),
                Vest,
                Sunglasses,
                TopHat,
                Pillow
            ),
            new(
                new(
                    "What takes a hurt person to the hospital fast?",
                    "¿Qué lleva rápido al hospital a una persona herida?"
                ),
                new("It has a siren and flashing lights.", "Tiene sirena y luces."),
                new("An ambulance goes to the hospital.", "La ambulancia va al hospital."),
                Ambulance,
                Tractor,
                Canoe,
                Skateboard
            ),
        ];

    /// <summary>
    /// The line depends on the thing alone, not on the question, so it has to be true wherever the
    /// thing turns up. Knife is found in Dangers and gets "A knife is sharp, and can cut you.";
    /// Sock is not, so the lookup gives null and ThatIs names it instead. Tree, Pond and Beach, the
    /// wrong places in a thunderstorm, are also just named, since a tree is no danger in the
    /// question about the traffic light.
    /// </summary>
    protected override Choice ChoiceOf(Thing thing) =>
        new(thing, thing, Dangers.GetValueOrDefault(thing) ?? ThatIs(thing));
}
