/*
 * Tells one story in steps: catch the ants, tear the sponge, wet it, feed the ants, and move the
 * jar into the shade. MakeRound maps the dealer's index straight to a step, so the rounds make
 * sense only when they are played in rising order. Ask turns the lines and things of a step into a
 * round. The level is fixed at 2, and so is the age, so there is no easier or harder telling.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child catches three ants and gives them water, food and shade.</summary>
public sealed class CaringForAnts() : Lesson(Strand.Life, level: 2)
{
    public override int Months => 50;
    public override IReadOnlyList<Lesson> After => [new AnimalFood(level: 1)];
    public override Line Title => new("What ants need", "Lo que necesitan las hormigas");
    public override Line Invitation => new("Let's take good care of them!", "¡Vamos a cuidarlas muy bien!");

    /// <summary>
    /// The order of the cases is the plot. Step 1 makes the small piece of sponge that step 2 dips
    /// into the water, and step 0 fills the jar that step 4 moves. The last case takes index 4 and
    /// any other index, so a longer game would repeat the shade step. The first step lists the ant
    /// three times because three have to be found.
    /// </summary>
    protected override Round MakeRound(Dealer dealer) =>
        dealer.Index switch
        {
            0 => Ask(
                new("Find three ants for our jar.", "Busca tres hormigas para el frasco."),
                new("An ant is thin in the middle.", "La hormiga tiene la cintura delgada."),
                new("Three ants are in the jar!", "¡Hay tres hormigas en el frasco!"),
                [Ant, Ant, Ant],
                Snail,
                Ladybug,
                Spider
            ),
            1 => Ask(
                new(
                    "The sponge is too big for the jar. Tear off a piece.",
                    "La esponja no cabe en el frasco. Arranca un pedazo."
                ),
                new(
                    "Pull the piece along the arrow, onto the plate.",
                    "Sigue la flecha y jala el pedazo hasta el plato."
                ),
                new("Now the piece is small enough.", "Ahora el pedazo sí cabe."),
                [Sponge]
            ),
            2 => Ask(
                new(
                    "Ants need water. Dip the sponge into the bowl.",
                    "Las hormigas necesitan agua. Moja la esponja en el tazón."
                ),
                new("The water is in the bowl.", "El agua está en el tazón."),
                new("The ants can drink from the wet sponge.", "Las hormigas pueden beber de la esponja mojada."),
                [Sponge]
            ),
            3 => Ask(
                new("Ants need food. What can they eat?", "Las hormigas necesitan comida. ¿Qué pueden comer?"),
                new("Look for something that makes crumbs.", "Busca algo que haga migajas."),
                new("Ants love bread crumbs.", "A las hormigas les encantan las migajas de pan."),
                [Bread],
                Rock,
                Pictures.Key
            ),
            _ => Ask(
                new(
                    "The sun is too hot for the ants. Move the jar to a cool place.",
                    "Las hormigas tienen mucho calor. Lleva el frasco a un lugar fresco."
                ),
                new("It is cool under the tree.", "Debajo del árbol está fresco."),
                new("The shade keeps the ants cool.", "La sombra mantiene frescas a las hormigas."),
                [Ant]
            ),
        };

    /// <summary>
    /// The things after the right array are the wrong answers. Steps with only one thing to move,
    /// such as the sponge, pass none, and wrong is then an empty array and not null. The hint
    /// doubles as the reminder, so it has to make sense when it is heard a second time.
    /// </summary>
    private static Round Ask(Line question, Line hint, Line explanation, Thing[] right, params Thing[] wrong) =>
        new()
        {
            Question = question,
            Hint = hint,
            Explanation = explanation,
            Reminder = hint,
            Right = Choices.Of(right),
            Wrong = Choices.Of(wrong),
        };
}
