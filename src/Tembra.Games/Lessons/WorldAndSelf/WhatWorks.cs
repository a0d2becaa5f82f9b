/*
 * Lists five small problems, each with one thing that solves it and one that does not. The facts
 * are plain data for FactLesson: the question tells the problem, the clue names the property that
 * matters, and the explanation says why the right thing works. About holds the person, animal or
 * plant that the question speaks of.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child helps somebody by choosing the thing whose shape suits the job. The wrong answer is one worth trying.
/// </summary>
public sealed class WhatWorks(int level) : FactLesson(Strand.Community, level)
{
    public override int Months => ByLevel(49, 53, 57, 61);
    public override IReadOnlyList<Lesson> After => [new Helping(level: 1)];
    public override Line Title => new("Choosing what works", "Elegir lo que sirve");

    public override Line Invitation => new("Let's try things out!", "¡Vamos a ver qué sirve!");

    protected override bool IsStory => true;

    /// <summary>
    /// Made at the first read and kept for this lesson. The right thing stands before the wrong
    /// one, and both have the same type, so the compiler does not notice if they are swapped. The
    /// clue has to decide between the two without naming either: "Water runs out through holes"
    /// rules out the basket and leaves the bucket.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new(
                    "The plant is thirsty. What can carry water to it?",
                    "La planta tiene sed. ¿En qué le llevamos agua?"
                ),
                new("Water runs out through holes.", "El agua se sale por los agujeros."),
                new("A bucket holds the water.", "La cubeta sirve para llevar agua."),
                Bucket,
                Basket
            )
            {
                // The picture has to agree with the words of the question, so the thirsty plant is
                // given its dry drawing, as the sleepy dog further down is given a sleepy one. The
                // bear, the tree and the cat appear as they are.
                About = Plant.With(Greenery.DryPlant),
            },
            new(
                new(
                    "The bear's cart is stuck. What will make it roll?",
                    "El carrito del oso no avanza. ¿Con qué puede rodar?"
                ),
                new("Only round things roll well.", "Solo lo redondo rueda bien."),
                new("Round wheels let it roll.", "Con ruedas redondas puede rodar."),
                Wheel,
                Box
            )
            {
                About = TeddyBear,
            },
            new(
                new("The dog is sleepy. What makes a good bed?", "El perro tiene sueño. ¿Qué le sirve de cama?"),
                new("A good bed is soft.", "Una buena cama es suave."),
                new("A pillow is soft to lie on.", "La almohada es suave y sirve de cama."),
                Pillow,
                Rock
            )
            {
                About = Dog.With(Creatures.SleepyDog),
            },
            new(
                new(
                    "The apples are too high. What will help us reach them?",
                    "Las manzanas están muy altas. ¿Con qué las alcanzamos?"
                ),
                new("Look for something tall and steady.", "Busca algo alto y firme."),
                new("We can climb up the ladder.", "Podemos subir por la escalera."),
                Ladder,
                Ball
            )
            {
                About = Tree,
            },
            new(
                new("Rain is coming. What will keep the cat dry?", "Va a llover. ¿Qué usa el gato para no mojarse?"),
                new("Rain falls through holes.", "La lluvia pasa por los agujeros."),
                new("An umbrella keeps the rain off.", "El paraguas no deja pasar la lluvia."),
                Umbrella,
                Net
            )
            {
                About = Cat,
            },
        ];
}
