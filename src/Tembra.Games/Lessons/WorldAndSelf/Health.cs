/*
 * Holds twelve questions on washing, eating, sleeping, moving and getting well, each with one
 * right answer and three wrong ones. The class only supplies these facts and its own titles and
 * ages; making rounds of them is left to the base class FactLesson. The facts do not depend on the
 * level, which in this class affects the age alone. None of them sets a picture for its question,
 * so the words have to say everything that the child needs.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds what keeps a body clean, fed, rested and strong.</summary>
public sealed class Health(int level) : FactLesson(Strand.Wellbeing, level)
{
    /// <summary>
    /// Four values set by hand, one for a level. They rise by 5, 7 and 4 months, so none can be
    /// worked out from its neighbours.
    /// </summary>
    public override int Months => ByLevel(39, 44, 51, 55);
    public override Line Title => new("Healthy habits", "Hábitos saludables");
    /// <summary>
    /// Speaks of the body in general, since the facts range from teeth and hair to sleep and
    /// exercise.
    /// </summary>
    public override Line Invitation => new("Let's take care of our bodies!", "¡Vamos a cuidar nuestro cuerpo!");

    /// <summary>
    /// Built at the first read and then kept by this lesson. Each fact takes the question, the
    /// hint, the explanation, the right answer and then three wrong ones, so in the first fact
    /// Toothbrush is right, and Crayon, Spoon and Broom are wrong. The hint describes the right
    /// thing without naming it. A thing may be right in one fact and wrong in another: Bed answers
    /// the question about sleep but is wrong for the used tissue, and Bike is wrong for sleep but
    /// right for exercise. A new wrong answer therefore has to be checked against its own question.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("What do we use to clean our teeth?", "¿Qué usamos para lavarnos los dientes?"),
                new("We put toothpaste on it.", "Le ponemos pasta dental."),
                new(
                    "We brush our teeth every morning and night.",
                    "Nos cepillamos los dientes por la mañana y por la noche."
                ),
                Toothbrush,
                Crayon,
                Spoon,
                Broom
            ),
            new(
                new("What do we use to wash our hands?", "¿Qué usamos para lavarnos las manos?"),
                new("It makes bubbles.", "Hace burbujas."),
                new("Soap washes germs away.", "El jabón quita los gérmenes."),
                Soap,
                Paint,
                Cookie,
                Ball
            ),
            new(
                new("Where do we get a good night's sleep?", "¿Dónde dormimos bien por la noche?"),
                new("It has a pillow and a blanket.", "Tiene almohada y cobija."),
                new("Sleeping in bed helps us grow.", "Dormir en la cama nos ayuda a crecer."),
                Bed,
                Table,
                Slide,
                Bike
            ),
            new(
                new("Which one is a healthy snack?", "¿Cuál es un refrigerio saludable?"),
                new("Look for a fruit.", "Busca una fruta."),
                new("An apple is a healthy snack.", "La manzana es un refrigerio saludable."),
                Apple,
                Lollipop,
                Doughnut,
                Cupcake
            ),
            new(
                new("Where do we take a bath?", "¿Dónde nos bañamos?"),
                new("We fill it with warm water.", "La llenamos de agua tibia."),
                new("We get clean in the tub.", "Nos bañamos en la tina."),
                Tub,
                Couch,
                Box,
                Car
            ),
            new(
                new("What keeps our hair neat?", "¿Qué usamos para peinarnos?"),
                new("It has a row of long teeth.", "Tiene una fila de dientes largos."),
                new("A comb keeps our hair neat.", "Nos peinamos con el peine."),
                Comb,
                Spoon,
                Pictures.Key,
                Sock
            ),
            new(
                new("Which food is good to eat every day?", "¿Qué es bueno comer todos los días?"),
                new("Look for a vegetable.", "Busca una verdura."),
                new("Vegetables like broccoli keep us healthy.", "Las verduras como el brócoli nos mantienen sanos."),
                Broccoli,
                Candy,
                Fries,
                Cake
            ),
            new(
                new("Which one helps us exercise?", "¿Con cuál hacemos ejercicio?"),
                new("It makes our legs work hard.", "Nos hace mover las piernas."),
                new("Riding a bike is good exercise.", "Andar en bicicleta es un buen ejercicio."),
                Bike,
                Television,
                Couch,
                Pillow
            ),
            new(
                new("Who do we visit when we are sick?", "¿A quién visitamos cuando estamos enfermos?"),
                new("Look for a white coat.", "Busca una bata blanca."),
                new("A doctor helps us get well.", "La doctora nos ayuda a sanar."),
                Doctor,
                Pilot,
                Builder,
                Farmer
            ),
            new(
                new("Which one helps build strong bones?", "¿Qué ayuda a tener huesos fuertes?"),
                new("It is a white drink.", "Es blanca y se toma en un vaso."),
                new("Milk helps build strong bones.", "La leche ayuda a tener huesos fuertes."),
                Milk,
                Lollipop,
                Fries,
                Candy
            ),
            new(
                new("Where does a used tissue go?", "¿Dónde ponemos un pañuelo de papel usado?"),
                new("We throw it away.", "Lo tiramos."),
                new("It goes in the trash, so germs do not spread.", "Va al basurero, para no pasar gérmenes."),
                TrashCan,
                Table,
                Bed,
                Bowl
            ),
            new(
                new("What shows if we have a fever?", "¿Qué nos dice si tenemos fiebre?"),
                new("It measures how warm we are.", "Nos toma la temperatura."),
                new("A thermometer shows if we have a fever.", "El termómetro nos dice si tenemos fiebre."),
                Thermometer,
                Ruler,
                Pictures.Clock,
                Toothbrush
            ),
        ];
}
