/*
 * Asks which thing helps with each of five jobs: litter, dry flowers, fallen leaves, a loose swing
 * and old paint. FactLesson makes the rounds from the facts given here. Each question states the
 * trouble first and then asks which one helps, so the child hears the reason before choosing.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what helps with each job that a playground needs done.</summary>
public sealed class PlaygroundJobs(int level) : FactLesson(Strand.Community, level)
{
    /// <summary>
    /// Level 1 must stay below the 53 months at which PlaygroundCare starts, since that lesson
    /// names this one as coming before it.
    /// </summary>
    public override int Months => ByLevel(51, 55, 59, 63);
    public override Line Title => new("Jobs at the playground", "Trabajos en el parque de juegos");
    /// <summary>
    /// PlaygroundCare invites the child with the same words, so a change here should be weighed
    /// there too.
    /// </summary>
    public override Line Invitation =>
        new("Let's make it a good place to play!", "¡Vamos a dejar el parque listo para jugar!");

    /// <summary>
    /// The jobs share one place and one aim, getting the playground ready, which is what the
    /// invitation promises.
    /// </summary>
    protected override bool IsStory => true;

    /// <summary>
    /// Made on the first read and then kept. The first two facts have the same clues and
    /// explanations as the first two needs in PlaygroundCare, but ask differently and offer partly
    /// other wrong things, so a change of wording may be due in both. Each job should have one tool
    /// among its four things: a broom offered with the wrench would still be wrong, but a bucket
    /// offered with the watering can would be a second right answer.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("There is trash on the ground. Which one helps?", "Hay basura en el suelo. ¿Cuál nos ayuda?"),
                new("Look for the place where we throw things away.", "Busca el lugar donde tiramos la basura."),
                new("Trash goes in the trash can.", "La basura va en el basurero."),
                TrashCan,
                Kite,
                Drum,
                Hat
            ),
            new(
                new("The flower bed is dry. Which one helps?", "La tierra de las flores está seca. ¿Cuál nos ayuda?"),
                new("Plants need water.", "Las plantas necesitan agua."),
                new("We water the flowers, and they bloom.", "Regamos las flores y florecen."),
                WateringCan,
                Hammer,
                Trumpet,
                SoccerBall
            ),
            new(
                new("Leaves are covering the path. Which one helps?", "Las hojas tapan el camino. ¿Cuál nos ayuda?"),
                new("Look for something to sweep with.", "Busca algo para barrer."),
                new("We sweep the leaves away with a broom.", "Barremos las hojas con la escoba."),
                Broom,
                Pillow,
                Teapot,
                Balloon
            ),
            new(
                new("A swing has come loose. Which one helps?", "Un columpio está suelto. ¿Cuál nos ayuda?"),
                new("Look for a tool.", "Busca una herramienta."),
                new(
                    "A grown-up fixes the swing with a wrench.",
                    "Un adulto arregla el columpio con una llave de tuercas."
                ),
                Wrench,
                Banana,
                Feather,
                Sock
            ),
            new(
                new(
                    "The playground needs new paint. Which one helps?",
                    "El parque necesita pintura nueva. ¿Cuál nos ayuda?"
                ),
                new("Look for something to paint with.", "Busca algo para pintar."),
                new("We paint with a paintbrush.", "Pintamos con el pincel."),
                Paintbrush,
                Spoon,
                Bell,
                Shoe
            ),
        ];
}
