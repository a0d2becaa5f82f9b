/*
 * Supplies a fixed list of questions about how beavers, trees, rabbits and birds shape the place
 * around them. The class makes no rounds itself: it hands its facts to FactLesson, its base class,
 * and marks them as a story. Each fact holds a question, a clue, an explanation, the right thing
 * and then three wrong ones.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child learns how animals and plants change the place where they live, from a beaver's dam to a bird's nest.
/// </summary>
public sealed class ChangingTheLand(int level) : FactLesson(Strand.Life, level)
{
    public override int Months => ByLevel(63, 67, 71, 75);
    /// <summary>
    /// This is level 3 of the other lesson at every level of this one.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new AnimalHomes(level: 3)];
    public override Line Title => new("How living things change the land", "Cómo cambian su entorno los seres vivos");

    public override Line Invitation => new("Let's see how they do it!", "¡Vamos a ver cómo lo hacen!");

    /// <summary>
    /// The facts follow on from each other, so their order matters: the second asks about the
    /// beaver that the first one introduces, and its clue names the beaver outright.
    /// </summary>
    protected override bool IsStory => true;

    /// <summary>
    /// The list is built on the first read and kept in the property's own field, so later reads of
    /// this lesson get the same Fact objects. In each fact the first thing is the right one, and
    /// moving it would change the answer. The wrong things may come close but must fail the clue: a
    /// saw and an ax cut wood, but they are not in a beaver's mouth. The rabbit is wrong for the
    /// dam and right for the hole, so check each fact by itself.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Who builds a dam of sticks across a river?", "¿Quién hace una represa de palos en el río?"),
                new("It has a wide, flat tail.", "Tiene la cola ancha y plana."),
                new("The beaver's dam slows the river down.", "La represa del castor frena el río."),
                Beaver,
                Duck,
                Rabbit,
                Hen
            ),
            new(
                new("What does a beaver cut trees with?", "¿Con qué corta los árboles el castor?"),
                new("It is in the beaver's mouth.", "Está en la boca del castor."),
                new("A beaver bites through trees with its teeth.", "El castor corta los árboles con los dientes."),
                Tooth,
                Saw,
                Scissors,
                Ax
            ),
            new(
                new("What can grow from a buried acorn?", "¿Qué puede crecer de una bellota enterrada?"),
                new("Think about where acorns fall from.", "Piensa de dónde caen las bellotas."),
                new("A buried acorn can grow into a tree.", "De una bellota enterrada puede crecer un árbol."),
                Tree,
                Cactus,
                Carrot,
                Tulip
            ),
            new(
                new("What cracked the rock?", "¿Qué partió la roca?"),
                new("It has strong roots.", "Tiene raíces fuertes."),
                new("The roots of a tree can crack a rock.", "Las raíces de un árbol pueden partir una roca."),
                PineTree,
                Butterfly,
                Snail,
                Feather
            ),
            new(
                new("Who digs a hole in the ground to live in?", "¿Quién cava un hoyo en la tierra para vivir?"),
                new("It needs paws to dig with.", "Necesita uñas fuertes para cavar."),
                new("A rabbit digs a hole for its home.", "El conejo cava un hoyo para vivir."),
                Rabbit,
                Swan,
                Giraffe,
                Whale
            ),
            new(
                new("Who makes a nest out of twigs?", "¿Quién hace un nido con ramitas?"),
                new("It carries them in its beak.", "Las lleva en el pico."),
                new("A bird builds its nest of twigs.", "El pájaro hace su nido con ramitas."),
                Bird,
                Frog,
                Cow,
                Snail
            ),
        ];
}
