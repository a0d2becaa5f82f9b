/*
 * Supplies the questions for packing a camping trip, and leaves the making of rounds to
 * FactLesson. Each fact pairs a need with one useful thing and three that do not meet it. The list
 * is built when Facts is first read and then kept for the life of the lesson, so later reads get
 * the same facts.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what to take on a camping trip, need by need. Each level starts at another.</summary>
public sealed class PlanningATrip(int level) : FactLesson(Strand.Wellbeing, level)
{
    public override int Months => ByLevel(50, 54, 58, 62);
    public override Line Title => new("Planning a trip", "Preparar un viaje");
    public override Line Invitation => new("Let's think about what we need!", "¡Pensemos en lo que necesitamos!");

    /// <summary>
    /// The needs follow one journey, from finding the way and eating to the dark, the cold and
    /// sleep. A new fact should fit into that course.
    /// </summary>
    protected override bool IsStory => true;

    /// <summary>
    /// A fact takes its question, clue and explanation, then the right thing, then the wrong ones,
    /// so the order of the things decides the answer. Some wrong things are close on purpose to the
    /// subject but fail the need: sunglasses are worn over the eyes but give no light, and a
    /// swimsuit is clothing but does not warm. Swapping in a blanket beside the coat would give
    /// that question two right answers.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("What will show us the way?", "¿Qué nos va a mostrar el camino?"),
                new("It is a picture of the land.", "Es un dibujo del lugar."),
                new("A map shows the way.", "El mapa muestra el camino."),
                Map,
                Spoon,
                Drum,
                Soap
            ),
            new(
                new("What will we eat on the way?", "¿Qué vamos a comer en el camino?"),
                new("Walking makes us hungry.", "Caminar nos da hambre."),
                new("A sandwich gives us energy.", "El sándwich nos da energía."),
                Sandwich,
                Crayon,
                Brick,
                Shoe
            ),
            new(
                new("What will help us see at night?", "¿Con qué vamos a ver de noche?"),
                new("We need some light.", "Necesitamos un poco de luz."),
                new("A flashlight lights up the dark.", "La linterna alumbra en la oscuridad."),
                Flashlight,
                Sunglasses,
                Comb,
                Fork
            ),
            new(
                new("What will keep us warm?", "¿Qué nos va a quitar el frío?"),
                new("Nights in the hills are cold.", "Las noches en el monte son frías."),
                new("A coat keeps us warm.", "El abrigo nos quita el frío."),
                Coat,
                Swimsuit,
                Fan,
                Sandal
            ),
            new(
                new("What will we sleep in?", "¿Dónde vamos a dormir?"),
                new("It folds up, so that we can carry it.", "Se dobla para poder llevarla."),
                new("A tent keeps us dry at night.", "La casa de campaña nos protege de noche."),
                Tent,
                Tub,
                Piano,
                Television
            ),
        ];
}
